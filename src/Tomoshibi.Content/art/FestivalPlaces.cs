/*
 * Makes two bundles with page templates, one with the river and one with the market, both under
 * fireworks. Each Make method has a tree of nodes built and packs it under the name of its bundle.
 * Both trees get their background from BuildPlace, which paints a scene through MenuPlaces with
 * its blur and darkness; the stall adds a component with voices around it.
 */
using SkiaSharp;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Where the event's pages stand: the river and the market on the night of the festival.</summary>
static class FestivalPlaces
{
    /// <summary>
    /// The name serves for the bundle, its content and the painted picture alike; for the stall
    /// also for the root node.
    /// </summary>
    public const string River = "PrefabEventBg";
    public const string Stall = "PrefabEventShopBg";

    public static byte[] MakeRiver() => Bundles.Of(River, Templates.Build(BuildRiver));

    public static byte[] MakeStall() => Bundles.Of(Stall, Templates.Build(BuildStall));

    static Node BuildRiver() => BuildPlace(River, 2, 0.2f, static canvas => MenuPlaces.At(canvas, 700, 560, 2.4f, PaintRiver)).Node;

    static Component BuildPlace(string name, float blur, float night, Action<SKCanvas> paint)
    {
        // The sheet holds only this one picture, so its sprite is the first. The sprite has to be
        // set before SetNativeSize, which takes the size from it.
        var picture = new UINode("Picture").Add(new Image { Sprite = SheetMaker.Separate([MenuPlaces.Place(name, blur, night, paint)]).Sprites[0], RaycastTarget = false });
        picture.SetNativeSize();
        return PageTemplate.Place(picture);
    }

    static Node BuildStall()
    {
        var stall = new EventShopBg
        {
            VoicesOpen = KeeperVoices.AtFestival("001"),
            VoicesClose = KeeperVoices.AtFestival("003"),
            VoicesPurchase = KeeperVoices.AtFestival("004"),
        };
        var place = BuildPlace(Stall, 4, 0.34f, static canvas => MenuPlaces.At(canvas, 800, 560, 1.36f, PaintMarket));
        // The component sits on a root that fills its parent, and the place hangs below it. The
        // river needs no such root, as it has no component of its own.
        return new UINode(Stall).Add(stall).Filling().With(place).Node;
    }

    static void PaintRiver(SKCanvas canvas)
    {
        // The scenery comes first, or it would cover the bursts. Their coordinates are those of
        // the scene, which is enlarged 2.4 times: a radius of 24 becomes 57.6 in the picture.
        HomePictures.RiverOfLanterns(canvas);
        Burst(canvas, -112, -16, 24, Palette.Flame);
        Burst(canvas, -66, -84, 22, new(0x7c, 0xc8, 0xff));
        Burst(canvas, 116, -86, 26, new(0xff, 0x7c, 0x8c));
    }

    static void PaintMarket(SKCanvas canvas)
    {
        Market.Paint(canvas);
        Burst(canvas, -330, -216, 60, new(0xff, 0x7c, 0x8c));
        Burst(canvas, 40, -222, 76, Palette.Flame);
        Burst(canvas, 390, -206, 56, new(0x7c, 0xc8, 0xff));
    }

    static void Burst(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 1.8f, color, 0.45f);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 26);
            // Long and short rays alternate, which needs an even number of them. With a radius of
            // 60 they end at 60 and 43.2, and begin at 24 and 17.3.
            var length = radius * (i % 2 == 0 ? 1 : 0.72f);
            Scenery.Line(canvas, FormattableString.Invariant($"M{x + cos * length * 0.4f} {y + sin * length * 0.4f} L{x + cos * length} {y + sin * length}"), radius / 15, color.Lighter(0.3f));
        }
    }
}
