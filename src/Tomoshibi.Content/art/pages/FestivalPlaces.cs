using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Where the event's pages stand: the river and the market on the night of the festival.</summary>
static class FestivalPlaces
{
    public const string River = "PrefabEventBg";
    public const string Stall = "PrefabEventShopBg";

    public static byte[] MakeRiver() => Bundles.Of(River, Templates.Build(BuildRiver));

    public static byte[] MakeStall() => Bundles.Of(Stall, Templates.Build(BuildStall));

    // Sharp and bright, unlike other places: half of the page leaves it uncovered.
    static Node BuildRiver() => BuildPlace(new(River, 1600, 960, 0, static (canvas, _) => canvas.At(540, 607, 2, Festival.River)) { Scale = 1 }).Node;

    static Component BuildPlace(Picture place)
    {
        var picture = new UINode("Picture").Add(new Image { Sprite = SheetMaker.Separate([place]).Sprites[0], RaycastTarget = false });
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
        var place = BuildPlace(MenuPlaces.Place(Stall, 2, 0.16f, FestivalStall.Paint));
        return new UINode(Stall).Add(stall).Filling().With(place).Node;
    }
}
