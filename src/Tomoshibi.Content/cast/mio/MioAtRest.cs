using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>澪 holds her staff upright beside her, a palm on her sash.</summary>
sealed class MioAtRest() : PersonPortrait(Cast.Mio, new(0xc8, 0xdc, 0xff),
    new(432, 317, -2, 0.95f, 1.02f), new(450, 505, 1.5f, 1.02f),
    new(new(334, 588), new(264, 776), new(380, 800)), new(new(604, 590), new(668, 806), new(704, 690)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.84f, -0.1f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Hold(canvas, 698, 684, 5, 84, isLeft: false, staff => Weapons.Staff(staff, Cast.Mio.InBattle.Light), 0.87f));
        Add(picture, Left, canvas => Rest(canvas, Left, -6));
        Strands(picture, "112 60 176 392 -26 52 -30 / 100 70 136 330 -18 44 -20 / -96 60 -124 300 20 38 22");
    }
}
