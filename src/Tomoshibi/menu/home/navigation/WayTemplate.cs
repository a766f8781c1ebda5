using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Small ways out, in a row at the right above the shelf: at home, and beside the shelf that is raised over other pages.</summary>
static class WayTemplate
{
    const float Width = 88;
    const float Height = 96;
    const float Gap = 16;

    /// <summary>Puts the ways onto the node of what they belong to.</summary>
    public static T Row<T>(T owner, params ReadOnlySpan<ButtonSA> ways) where T : Component
    {
        new UINode(typeof(T).Name).Add(owner).Sized(ways.Length * (Width + Gap) - Gap, Height).At(Point.BottomRight, -24, ShelfTemplate.Height + Gap);
        for (var i = 0; i < ways.Length; i++) owner.With(ways[i].At(Point.Left, i * (Width + Gap)));
        return owner;
    }

    public static ButtonSA Way(string sign, string name, Action pressed, NoticeType? notice = null)
    {
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Picture("Icon" + sign, Theme.Gold).Sized(40, 40).At(Point.Top, 0, -16),
            Theme.Caption(name, name.Length > 3 ? Theme.SmallText : Theme.ButtonText).Sized(Width, 28).At(Point.Bottom, 0, 6));
        if (notice is { } type) glass.With(UserNoticeIcon.Badge(type));
        var way = Theme.TapArea(pressed, glass.UINode).Sized(Width, Height).With(glass);
        way.Node.Name = name;
        return way;
    }

    /// <summary>Locks a way until the player has reached its feature.</summary>
    public static ButtonSA Locked(ButtonSA way, ViewType feature) => FeatureUnlockView.Cover(way, way.Name, feature, Theme.Frame("Glass"));
}
