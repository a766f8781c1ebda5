using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// What the pages of the menu are put together from. A page is a place with a few lit things in front of it; the header
/// takes the uppermost 64 units, and the page's name hangs below it, down to 122.
/// </summary>
public static class PageTemplate
{
    /// <summary>Places are drawn for tall and wide windows, with all that matters in the lower middle.</summary>
    static readonly Vector2 s_placeSize = new(1600, 960);

    /// <summary>How far a list's glass reaches beyond the list, whose rows would otherwise cover its rim.</summary>
    static readonly Vector2 s_rim = new(0, 4);

    const float FromHeader = 138;

    /// <summary>A whole page: its component, its place, and its parts, tied to the edges and corners of the screen.</summary>
    /// <param name="place">Name of a picture among the menu's places.</param>
    public static Node Page(SubPageContent page, string place, params ReadOnlySpan<Component> parts) => Page(page, Place(place), parts);

    /// <summary>The same in a place that the page itself has chosen.</summary>
    public static Node Page(SubPageContent page, Component place, params ReadOnlySpan<Component> parts) =>
        new UINode(page.GetType().Name).Add(page).Filling().With(place).With(parts).Node;

    /// <summary>What a page stands in.</summary>
    public static Component Place(string name)
    {
        Artwork.Open(name);
        return Place(Theme.Picture(name));
    }

    /// <summary>Where the player is, at the upper left: the sign above says only what kind of page it is.</summary>
    public static Text PlaceName()
    {
        var name = Theme.Caption("", Theme.TitleText, alignment: Alignment.Left).Sized(400, 50).At(Point.TopLeft, 24, -142);
        name.Bold = true;
        return name;
    }

    /// <summary>Ties a place to the bottom, where it keeps its size: taller windows see more of the sky.</summary>
    public static Component Place(Component picture)
    {
        var place = new UINode(picture.Node.Name).Add(new CoverScreen { Drawn = s_placeSize }).Filling().With(picture.At(Point.Bottom));
        place.UINode.Pivot = Point.Bottom;
        return place;
    }

    /// <summary>Has the pictures of all places decoded while the player looks at the first page, so that none keeps them waiting.</summary>
    public static void PreparePlaces()
    {
        foreach (var place in Places()) Artwork.Prepare(place);
    }

    /// <summary>Frees the pictures of all places: the next scene needs the memory.</summary>
    public static void ClosePlaces()
    {
        foreach (var place in Places()) Artwork.Close(place);
    }

    /// <summary>A list of wide rows in the middle of the page. Tall windows show more of them.</summary>
    /// <param name="toEdge">What stays free below it.</param>
    public static ScrollListManager LongList(UINode row, float toEdge = 24, bool isLeft = false)
    {
        var list = ListTemplate.Vertical(row, row.Size.X + 24, Canvas.DesignHeight - FromHeader - toEdge);
        // Rows are made for the tallest window: 4:3.
        list._InfiniteScroll.instantateItemCount = (int)(s_placeSize.Y / row.Size.Y) + 2;
        var side = isLeft ? 0 : 0.5f;
        var place = list.At(new(side, 0.5f), isLeft ? 24 : 0).UINode;
        (place.AnchorMin, place.AnchorMax) = (new(side, 0), new(side, 1));
        (place.OffsetMin, place.OffsetMax) = (place.OffsetMin with { Y = toEdge }, place.OffsetMax with { Y = -FromHeader });
        return list;
    }

    /// <summary>Joins the icons of a list, which would be lost on a lively place.</summary>
    public static Component GlassBehind(ScrollListManager list)
    {
        var (glass, place) = (Theme.Frame("Glass"), list.UINode);
        (glass.UINode.AnchorMin, glass.UINode.AnchorMax) = (place.AnchorMin, place.AnchorMax);
        (glass.UINode.OffsetMin, glass.UINode.OffsetMax) = (place.OffsetMin - s_rim, place.OffsetMax + s_rim);
        return glass;
    }

    /// <summary>Makes a panel at the right edge as high as the list that it stands beside.</summary>
    public static T AsHighAsList<T>(T panel, float toEdge) where T : Component
    {
        var place = panel.UINode;
        (place.AnchorMin, place.AnchorMax) = (new(1, 0), new(1, 1));
        (place.OffsetMin, place.OffsetMax) = (place.OffsetMin with { Y = toEdge - s_rim.Y }, place.OffsetMax with { Y = s_rim.Y - FromHeader });
        return panel;
    }

    /// <summary>What a list is sorted by, and in which direction: at the upper right corner.</summary>
    public static Component Sorting(Text name, Action changeSort, SwitchUI order, float width = 180)
    {
        var glass = Theme.Frame("Glass").Filling().With(name);
        return new UINode("Sorting").Add(new CanvasGroup()).Sized(width + 80, 40).At(Point.TopRight, -24, -78).With(
            Theme.TapArea(changeSort, glass.UINode).Sized(width, 40).At(Point.Left).With(glass), TabTemplate.Area(order).At(Point.Right));
    }

    static IEnumerable<string> Places() => Directory.Exists(Files.Shipped)
        ? Directory.GetFiles(Files.Shipped, "Place*.bundle").Select(static file => Path.GetFileNameWithoutExtension(file))
        : [];
}
