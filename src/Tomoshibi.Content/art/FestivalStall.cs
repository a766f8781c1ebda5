/*
 * Makes the bundle with the template of an event's shop: the market at night as a blurred picture,
 * below a root node that carries the voices. Make writes what Build returns, and Build has Paint
 * draw the scene once, into a sprite. The bursts are part of that picture and do not move.
 */
using SkiaSharp;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>What an event's stall stands in: the market on the night of the festival.</summary>
static class FestivalStall
{
    public const string Name = "PrefabEventShopBg";

    public static byte[] Make()
    {
        var bundle = new BundleWriter();
        bundle.Add(Name, Templates.Build(Build));
        return bundle.ToArray();
    }

    static Node Build()
    {
        // The scene's origin lies at 800, 560 of the 1600 by 960 picture, so the burst at -330,
        // -216 lands at about 351, 266.
        var sprite = SheetMaker.Separate([MenuPlaces.Place(Name, 4, 0.34f, static canvas => MenuPlaces.At(canvas, 800, 560, 1.36f, Paint))]).Sprites[0];
        // The picture is no target for raycasts, as it is only a background.
        var picture = new UINode("Picture").Add(new Image { Sprite = sprite, RaycastTarget = false });
        picture.SetNativeSize();
        var stall = new EventShopBg
        {
            VoicesOpen = KeeperVoices.AtFestival("001"),
            VoicesClose = KeeperVoices.AtFestival("003"),
            VoicesPurchase = KeeperVoices.AtFestival("004"),
        };
        return new UINode(Name).Add(stall).Filling().With(PageTemplate.Place(picture)).Node;
    }

    static void Paint(SKCanvas canvas)
    {
        Market.Paint(canvas);
        Burst(canvas, -330, -216, 60, new(0xff, 0x7c, 0x8c));
        Burst(canvas, 40, -222, 76, Palette.Flame);
        Burst(canvas, 390, -206, 56, new(0x7c, 0xc8, 0xff));
    }

    static void Burst(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 1.8f, color, 0.45f);
        // Every second ray has 0.72 of the length, and each leaves the inner 0.4 of its own length
        // empty, so the middle shows only the glow.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 26);
            var length = radius * (i % 2 == 0 ? 1 : 0.72f);
            // The path is text with points as decimal signs. Formatted by the culture of the
            // machine, a comma could stand there and change the numbers.
            Scenery.Line(canvas, FormattableString.Invariant($"M{x + cos * length * 0.4f} {y + sin * length * 0.4f} L{x + cos * length} {y + sin * length}"), 4, color.Lighter(0.3f));
        }
    }
}
