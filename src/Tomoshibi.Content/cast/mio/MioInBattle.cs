/*
 * Paints Mio in battle, with one stream of water behind her and another before her. The overrides
 * each add drawing callbacks to the layered picture, and both streams go through Flow, which
 * differs only in the curve and the width function it is given. Water takes its colour from Light,
 * so the streams and drops match.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>澪 stands still, and the water follows her two fingers.</summary>
sealed class MioInBattle() : PersonInBattle(Cast.Mio, new(0x6c, 0xd8, 0xff), new(0x2c, 0x7c, 0xd0), new(898, 218, 1, 0.9f))
{
    // So little that no side of the water is dark: it has a light of its own.
    const float Shine = 0.5f;

    protected override Face Face { get; } = new(Mouth.Calm, 0.86f, 0.12f);

    Tone Water => new(Light, new(0x34, 0x8c, 0xe0));

    /// <summary>
    /// The stream starts at 6.8 wide, is full at 34 from t = 0.5 to about 0.69, and closes to a
    /// point at t = 1.
    /// </summary>
    protected override void Behind(LayeredPicture picture) => picture.Add(canvas =>
        Flow(canvas, "M1030 40 C850 0 640 70 708 334", t => 34 * MathF.Min(1, 0.2f + 1.6f * t) * MathF.Min(1, 3.2f * (1 - t))), Shine);

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        PaintArm(canvas, new(new(1050, 430), new(1126, 560), new(1106, 474)));
        Fist(canvas, new(1092, 420, 13, 78), Skin, held =>
        {
            held.Scale(0.86f);
            Weapons.Staff(held, Light);
        });
    });

    protected override void InFront(LayeredPicture picture)
    {
        picture.Add(canvas =>
        {
            // This one opens from a point, is widest near t = 0.29 at about 26, and thins to 8.5.
            Flow(canvas, "M640 220 C600 470 860 550 1090 438", t => 34 * MathF.Min(1, 3.4f * t) * (1 - 0.75f * t));
            foreach (var (x, y, size) in ((float, float, float)[])[(606, 190, 11), (634, 226, 17), (662, 168, 13), (590, 420, 10), (1094, 434, 13), (1122, 410, 8)]) canvas.Ball(x, y, size, Water);
        }, Shine);
        picture.Add(canvas =>
        {
            Forearm(canvas, new(812, 580), new(770, 486), 28, Costume.Cloth, Looks.Trim);
            canvas.Place(736, 430, 62, 1.06f);
            Hands.Pointing(canvas, Skin, withSecond: true);
        });
    }

    void Flow(SKCanvas canvas, string curve, Func<float, float> width)
    {
        using var water = Ribbon.Along(curve, width);
        canvas.Form(water, Water, 6, 5);
        // The sine makes the gleam vanish at both ends, so it stays inside the water.
        using var gleam = Ribbon.Along(curve, t => width(t) * 0.34f * MathF.Sin(MathF.PI * t));
        canvas.Fill(gleam, SKColors.White.WithAlpha(200));
    }
}
