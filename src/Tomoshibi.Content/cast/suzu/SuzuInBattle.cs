using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>鈴 winks over the firework that has just left her barrel.</summary>
sealed class SuzuInBattle() : PersonInBattle(Cast.Suzu, new(0xff, 0x6a, 0x4a), new(0xc8, 0x2c, 0x30), new(908, 214, 5, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Smirk, 0.9f, 0.4f) { Far = Lid.Arch };

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
        PaintArm(canvas, new(new(1050, 430), new(1176, 566), new(1080, 650))));

    protected override void InFront(LayeredPicture picture)
    {
        picture.Add(canvas =>
        {
            Forearm(canvas, new(836, 590), new(826, 506), 28, Looks.Cloth, Looks.Trim);
            Fist(canvas, new(806, 462, -26, 92), Skin, held =>
            {
                held.Scale(0.88f);
                Weapons.Gun(held, Light);
            });
        });
        Firework(picture.Canvas, new(646, 128));
    }

    static void Firework(SKCanvas canvas, SKPoint mouth)
    {
        canvas.Glow(mouth.X, mouth.Y, 150, Palette.Flame, 0.7f);
        SKColor[] colors = [new(0xff, 0x7c, 0x28), new(0xff, 0xd0, 0x60), SKColors.White];
        for (var i = 0; i < colors.Length; i++)
        {
            using var star = Brush.Star(mouth.X, mouth.Y, 92 - 26 * i, 30 - 7 * i, 12);
            canvas.Fill(star, colors[i]);
        }

        var random = new Random(3);
        for (var i = 0; i < 16; i++)
        {
            // Upwards and to the sides: below is the barrel.
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.9f + 1.25f * (i * 0.618f % 1)));
            var far = 108 + random.NextSingle() * 70;
            using var spark = Brush.Circle(mouth.X + cos * far * (cos < 0 ? 0.75f : 1), mouth.Y + sin * far * 0.9f, 3 + random.NextSingle() * 5);
            canvas.Fill(spark, i % 3 == 0 ? new(0x90, 0xf0, 0xe0) : new SKColor(0xff, 0xd8, 0x70));
        }
    }
}
