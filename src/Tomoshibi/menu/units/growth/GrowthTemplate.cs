using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What the pages have in common on which a unit grows.</summary>
static class GrowthTemplate
{
    /// <summary>Above the pages, below their mask.</summary>
    public const int PresentationOrder = DialogTemplate.SortingOrder - 15;

    /// <summary>The unit on its pedestal, at the left.</summary>
    public static Component Figure(out FigurePicture figure)
    {
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(372, 500).At(Point.BottomLeft, 38, 118);
        figure = picture.Node.Add(new FigurePicture { _Picture = picture, _HasStand = true });
        return picture;
    }

    /// <summary>The page's flame, with what it costs.</summary>
    public static ButtonSA Go(string verb, Action pressed, out Text price)
    {
        price = Theme.Caption("", color: Color.White).Sized(0, 30);
        price.Bold = true;
        return Theme.GoButton(verb, pressed, new UINode("Price").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Center })
            .Sized(200, 30).With(Theme.PictureInLine("CurrencyGold", 30), price));
    }

    /// <summary>A name with its number at the end of the line.</summary>
    public static Component Line(string name, Text number, float width) => new UINode(name).Add(new CanvasGroup()).Sized(width, 32).With(
        Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(), number.Filling());

    /// <summary>Lies over the whole page while a unit grows, and takes all taps.</summary>
    public static Component Blocker(Action? skip = null)
    {
        var blocker = new UINode("InputLock").Add(new ButtonInvisibleCollider()).Filling(-400, -400, -400, -400);
        // Also covers the sign and the menu button, which would lead away from the page.
        blocker.Node.Add(new Canvas { OverrideSorting = true, SortingOrder = PresentationOrder });
        var button = blocker.Node.Add(new Button { Transition = SelectableTransition.None }).OnBackKey(PresentationOrder);
        if (skip is not null) button.Clicked.Bind(skip);
        blocker.Node.Add(new Ceremony());
        blocker.Node.Active = false;
        return blocker;
    }
}
