using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>灯 holds up her lantern, the sword on her back: nobody sits at a fire with a bare blade.</summary>
sealed class AkariInStories() : PersonAtRest(100100, new(0xff, 0xb0, 0x68),
    new(438, 318, -3, 0.95f), new(455, 505, -3, 1.04f),
    new(new(342, 584), new(236, 748), new(376, 862)), new(new(610, 590), new(726, 712), new(634, 560)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.98f, -0.05f);

    protected override void Behind(LayeredPicture picture)
    {
        Cape(picture, Looks.Trim, Looks.Cloth);
        picture.Add(canvas => canvas.At(650, 540, 196, 0.9f, sword => Weapons.Sword(sword, BattleLight)), 0.8f);
    }

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Rest(canvas, Left, -14, 0.14f, hasThumb: false));
        Shoulders(picture);
        Add(picture, Right, canvas =>
        {
            canvas.At(588, 616, 0, 1.35f, Props.Lantern);
            Hold(canvas, 592, 512, 96, 84, isLeft: false);
        });
    }

    // Her lantern shines up to her chin.
    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(588, 616, 240, Palette.Flame, 0.4f);
}
