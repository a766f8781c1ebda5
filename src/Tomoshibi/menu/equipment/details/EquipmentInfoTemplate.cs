/*
 * Builds the node tree of an EquipmentInfoView and fills the view's fields, which the view reads
 * without null checks except for the comment. Both Build methods first make the lock, since it
 * differs between them, and hand it to a new view. Arrange then adds the parts they have in common
 * and returns the view, to which they attach what is their own. Nothing is shown until the caller
 * runs Show, SetItemData or Clear on the view.
 */
namespace Tomoshibi;

/// <summary>The layout of a piece of equipment at a glance, for the paper of dialogs.</summary>
static class EquipmentInfoTemplate
{
    public const float Width = 352;

    /// <summary>
    /// The lower plate hangs at -200 and is 44 high, so it ends at 244 and leaves 8 below it.
    /// </summary>
    const float Height = 252;
    const float IconSize = 96;
    /// <summary>
    /// 96 + 16 = 112, which leaves 352 - 112 = 240 for the name beside the icon.
    /// </summary>
    const float Column = IconSize + 16;

    /// <summary>With its marks only.</summary>
    public static EquipmentInfoView Build()
    {
        var locked = Theme.Picture("IconLock", Theme.Brass).Sized(26, 26).At(Point.TopRight, 0, -4);
        var view = new EquipmentInfoView { _SwitchLock = new UINode("Lock").Add(new SwitchUI { _OnTarget = locked.Node }).Filling().With(locked) };
        // Without a button the lock's own node is the root, which the view hides when the piece's
        // id isn't above 0.
        view._LockRoot = view._SwitchLock.Node;
        return Arrange(view, Height).With(view._SwitchLock);
    }

    /// <summary>With room for what is told of it, and a button to lock it.</summary>
    /// <param name="height">Room for all.</param>
    public static EquipmentInfoView Build(float height, Action lockPressed)
    {
        // The whole button becomes the lock root, so it goes together with the lock when the view
        // shows a piece that nobody owns.
        var button = LockTemplate.Build(lockPressed, out var switched).At(Point.BottomLeft);
        // The comment keeps clear of the rows above (252 + 4) and of the button below (68); a
        // height of 384 leaves it 60.
        var comment = Theme.Label("", Theme.ButtonText, Theme.FaintInk, Alignment.TopLeft).Filling(0, 68, 0, Height + 4);
        var view = new EquipmentInfoView { _SwitchLock = switched, _LockRoot = button.Node, _CommentText = comment };
        return Arrange(view, height).With(comment, button);
    }

    static EquipmentInfoView Arrange(EquipmentInfoView view, float height)
    {
        var icon = IconTemplate.Icon(IconSize).Sized(IconSize, IconSize).At(Point.TopLeft);
        var face = IconTemplate.Icon(44).At(Point.TopRight, 10, 10);
        view._EquipIcon = icon.Node.Add(new EquipmentIcon { _Icon = icon, _EquipUnitRoot = face.Node, _EquipUnitIcon = face });
        view._PartIcon = IconTemplate.Part().At(Point.TopLeft, Column, -6);
        view._TypeName = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(150, 28).At(Point.TopLeft, Column + 40, -8);
        view._EquipmentName = Theme.Label("", alignment: Alignment.Left).Sized(Width - Column, 34).At(Point.TopLeft, Column, -46);
        view._EquipmentName.Bold = true;
        view._Level = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Sized(140, 28).At(Point.TopLeft, 0, -110);
        // Hung at the right and 352 - 136 = 216 wide, the gauge begins at 136, just behind the
        // level.
        view._Gauge = GaugeTemplate.Easing(GaugeLook.Experience, Width - 136, 14).At(Point.TopRight, 0, -117);
        view._EffectType = Name();
        view._EffectNumber = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Filling();
        view._EffectNumber.Bold = true;
        view._DetailText = Theme.Label("", Theme.ButtonText, alignment: Alignment.Right).Filling(left: 80);
        // This heading never changes, so the view needs no field for it.
        var ability = Name();
        ability.Value = "能力";
        return new UINode("Info").Add(view).Sized(Width, height).With(
            icon.With(face), view._PartIcon, view._TypeName, view._EquipmentName, view._Level, view._Gauge,
            Line(-152, view._EffectType, view._EffectNumber), Line(-200, ability, view._DetailText));
    }

    static Text Name() => Theme.Label("", Theme.ButtonText, Theme.FaintInk, Alignment.Left).Filling();

    static Component Line(float y, Text name, Text value) =>
        Theme.Frame("PanelInset").Sized(Width, 44).At(Point.Top, 0, y).With(new UINode("Line").Add(new CanvasGroup()).Filling(14, 0, 14, 2).With(name, value));
}
