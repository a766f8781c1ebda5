using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The first steps out of the village, as whoever comes last sees them: one carries the fire, one the pot, one the rest.</summary>
static class Departure
{
    static readonly SKColor s_moonlight = new(0xd0, 0xd0, 0xff);

    // Moonlight along both edges of those who walk towards the moon.
    static readonly Light s_ahead = Light.Ahead(s_moonlight);

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        VillageGate.Open(canvas);
        Still(canvas, new(-110, -60, 150, 200), static company =>
        {
            Shade(company, 44, 104, 40, new(0x14, 0x10, 0x38));
            FromBehind.Draw(company, Cast.Gen, 44, 104, 0.66f, s_ahead, Reach.Down, Reach.Out);
            company.At(78, 82, 0.34f, static pot =>
            {
                // Without the hook that it hangs on at home.
                pot.ClipRect(new(-60, -62, 60, 20));
                Household.Pot(pot);
            });
            Shade(company, -34, 122, 40, new(0x14, 0x10, 0x38));
            FromBehind.Draw(company, Cast.Akari, -34, 122, 0.78f, s_ahead, Reach.Out, Reach.Up, 4);
        });
        canvas.Glow(-66, 84, 90, Palette.Flame, 0.7f);
        canvas.At(-66, 96, 0.5f, static lantern => Wayside.HandLantern(lantern, Palette.FlameHeart, Palette.Flame, new(0xf0, 0xb0, 0x60)));
        canvas.Glow(-66, 88, 16, SKColors.White, 0.8f);
        Porter(canvas);
    });

    /// <summary>シフ, who carries most. He stands nearest, cut off by the lower edge.</summary>
    static void Porter(SKCanvas canvas)
    {
        SKRect whole = new(60, -60, 330, 260);
        canvas.SaveLayer(whole, null);
        canvas.Save();
        canvas.Place(196, 178, 4, 0.84f);
        Household.Luggage(canvas);
        canvas.Restore();
        Portraits.Draw(canvas, new(92, 68, 268, 260), Cast.Shifu, new(760, 240, 0), Expression.Surprised);
        using (var night = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Across(whole, new(0xf4, 0xe8, 0xff), new(0xb8, 0xa0, 0xd0), new(0x80, 0x70, 0xa8)) }) canvas.DrawRect(whole, night);
        canvas.Restore();
    }
}
