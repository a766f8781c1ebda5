using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>Tabs of pages and dialogs. A tap only calls the page, which switches the tabs when it shows their contents.</summary>
public static class TabTemplate
{
    static readonly Color s_locked = Color.FromHex("#a8aed0");

    /// <summary>On a page: the tab that is on is paper, the others are glass.</summary>
    public static SwitchUI OnPlace(string text, float width, Action pressed) => Build(width, 40, pressed, Paper(text), Glass(text));

    /// <summary>The same as a toggle, whose look changes at once.</summary>
    /// <param name="group">Turns the others off, if there is one.</param>
    public static SwitchToggle OnPlace(string text, float width, Action pressed, SwitchToggleController? group)
    {
        var (on, off) = (Paper(text), Glass(text));
        return Place(width, 40, pressed, new SwitchToggle { onTarget = on.Node, offTarget = off.Node, switchToggleController = group }, on, off);
    }

    /// <summary>In a dialog, which is paper itself: the tab that is on is a dark plate.</summary>
    public static SwitchUI OnPaper(string text, float width, Action pressed) => Build(width, 44, pressed,
        Theme.Frame("Signboard").Filling().With(Bold(Theme.Caption(text, Theme.ButtonText))),
        Theme.Frame("PanelInset").Filling().With(Theme.Label(text, Theme.ButtonText, Theme.FaintInk).Filling(top: -2)));

    /// <summary>The direction of a list, written on it. Both are glass: on paper it would look like a tab that is on.</summary>
    public static SwitchUI Order(Action pressed, bool isOnWhenAscending)
    {
        var (ascending, descending) = (Direction("昇順"), Direction("降順"));
        return isOnWhenAscending ? Build(72, 40, pressed, ascending, descending) : Build(72, 40, pressed, descending, ascending);

        static Component Direction(string name) => Theme.Frame("Glass").Filling().With(Theme.Caption(name, Theme.ButtonText).Filling(top: -2));
    }

    /// <summary>The seal of a class, which shines while its units are shown.</summary>
    public static SwitchUI Class(int element, Action pressed)
    {
        var seal = $"Element{element}";
        var tab = Build(44, 44, pressed, Theme.Picture(seal), Theme.Picture(seal, Color.White.WithAlpha(0.28f)));
        Area(tab).Node.Name = $"Class{element}";
        return tab;
    }

    /// <summary>Tabs side by side.</summary>
    /// <param name="pitch">From the left end of one to that of the next.</param>
    public static Component Row(Component[] tabs, float pitch)
    {
        var row = new UINode("Tabs").Add(new CanvasGroup()).Sized(pitch * tabs.Length, 40);
        for (var i = 0; i < tabs.Length; i++) row.With(Area(tabs[i]).At(Point.Left, i * pitch));
        return row;
    }

    /// <summary>What is tapped, and has the tab's place and size.</summary>
    public static Button Area(Component tab) => tab.Node.Parent!.Get<Button>()!;

    /// <summary>What stands in the place of a tab on a page that can't be opened yet.</summary>
    public static Component Locked(string text) => Theme.Frame("Glass").Filling().With(
        Theme.Picture("IconLock", s_locked).Sized(20, 20).At(Point.Left, 8), Theme.Label(text, Theme.SmallText, s_locked).Filling(left: 24, top: -2));

    /// <summary>A mark on a tab: something waits behind it.</summary>
    public static Node Attention(Component tab)
    {
        var dot = Theme.Picture("BadgeDot").Sized(18, 18).At(Point.TopRight, 5, 5);
        Area(tab).With(dot);
        return dot.Node;
    }

    static SwitchUI Build(float width, float height, Action pressed, Component on, Component off) =>
        Place(width, height, pressed, new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }, on, off);

    static T Place<T>(float width, float height, Action pressed, T tab, Component on, Component off) where T : Component
    {
        new UINode("Look").Add(tab).Filling().With(on, off);
        Theme.TapArea(pressed, tab.UINode).Sized(width, height).With(tab);
        return tab;
    }

    static Component Paper(string text) => Theme.Frame("PanelRow").Filling().With(Bold(Theme.Label(text, Theme.ButtonText)));

    static Component Glass(string text) =>
        Theme.Frame("Glass").Filling().With(Theme.Label(text, Theme.ButtonText, Theme.Moonlight).Filling(top: -2));

    static Text Bold(Text text)
    {
        text.Bold = true;
        return text.Filling(top: -2);
    }
}
