/*
 * Compares a piece before and after its enhancement and shows the later state. Open is given both
 * pieces and calculates only the rises and the bar; it changes neither piece and stores nothing.
 * The common view at the left gets the whole piece, while the plate at the right gets level, value
 * and experience, with Mark setting off what has risen. Closing the dialog calls the owner's
 * handler, which goes on from there.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Shows what has become of an enhanced piece, and marks what has risen.</summary>
public sealed class EquipmentEnhanceResult : EquipmentEnhancePanel
{
    const string PrefabName = "PrefabEquipmentEnhanceResult";
    const float Width = 360;
    /// <summary>
    /// Leaves room behind the level for the slash and the highest level. The value's line has the
    /// same gap, so both numbers end at the same place.
    /// </summary>
    const float RightOfValue = 100;

    public EquipmentInfoView _EquipmentInfoView = null!;
    public Text _LevelBaseText = null!;
    public Text _LevelMaxText = null!;
    public Text _EnhancedParamText = null!;
    public Image _EnhancedLvArrowIcon = null!;
    public Image _EnhancedParamArrowIcon = null!;
    public GaugeChange _ExpBar = null!;

    /// <param name="missing">The experience up to the next level; 0 at the highest.</param>
    /// <param name="methodClose">The owner's handler that goes on from here.</param>
    public static void Open(EquipmentCommon before, EquipmentCommon after, int missing, Node owner, string methodClose)
    {
        if (Open<EquipmentEnhanceResult>(PrefabName, PrefabController.DirType.Common) is not { } panel) return;

        // Both values are taken by the same rule, so they can be compared as long as both pieces
        // are of one kind.
        var (from, to) = (ValueOf(before), ValueOf(after));
        panel.SetCallBack(owner, "", methodClose);
        panel.SetUnimplementedMessage("：結果は保存されません。");
        // Show takes the piece as it is given. SetItemData would look up the player's own piece
        // and show its state from before the enhancement.
        panel._EquipmentInfoView.Show(after);
        panel._EnhancedParamText.Value = $"{to}";
        // An unchanged value counts as not raised: it stays white and has no arrow.
        panel.SetDisplayParam(to > from);
        panel.SetDisplayLevels(after.level, EquipmentManager.GetLevelCap(after), after.level > before.level);
        var gained = MstEquipmentLevelExp.instance.list.GainedOf(after.exp);
        // Gained and missing together make up the whole level: 30 gained and 70 missing show as 30
        // of 100. With nothing missing, 0 is passed on, which SetExpGauage turns into 1 of 1, a
        // full bar.
        panel.SetExpGauage(gained, missing == 0 ? 0 : gained + missing);
    }

    public void SetDisplayParam(bool raised) => Mark(raised, _EnhancedParamText, _EnhancedParamArrowIcon);

    public void SetDisplayLevels(int level, int max, bool raised)
    {
        Mark(raised, _LevelBaseText, _EnhancedLvArrowIcon);
        (_LevelBaseText.Value, _LevelMaxText.Value) = ($"{level}", $"{max}");
    }

    /// <param name="max">0 where nothing more can be gained: the bar is full.</param>
    public void SetExpGauage(int now, int max) => _ExpBar.SetValue(max == 0 ? 1 : now, max == 0 ? 1 : max);

    static int ValueOf(EquipmentCommon piece) => piece.IsWeapon ? piece.base_attack : piece.base_defence;

    /// <summary>
    /// Sets colour and arrow in both cases, so a mark from an earlier call doesn't linger.
    /// </summary>
    static void Mark(bool raised, Text value, Image arrow)
    {
        value.Color = raised ? Theme.Gold : Color.White;
        arrow.Node.Active = raised;
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var panel = new EquipmentEnhanceResult
        {
            _DialogTitle = DialogTemplate.Title(out var plate),
            _DialogText = Theme.Label("", Theme.ButtonText).Sized(700, 36).At(Point.Top, 0, -46),
            _EquipmentInfoView = EquipmentInfoTemplate.Build().At(Point.TopLeft, 44, -100),
            _LevelBaseText = Value(),
            _LevelMaxText = Theme.Caption("", Theme.NormalText, Theme.Moonlight, Alignment.Left).Filling(left: Width - 122),
            _EnhancedParamText = Value(),
            _EnhancedLvArrowIcon = Rise(),
            _EnhancedParamArrowIcon = Rise(),
            _ExpBar = GaugeTemplate.Easing(GaugeLook.Experience, Width - 48).At(Point.Bottom, 0, 34),
        };
        // The line is 360 - 48 = 312 wide and the number ends at 212. The slash begins at 222 and
        // the highest level at 238, which leaves that 74.
        var slash = Theme.Caption("/", Theme.NormalText, Theme.Moonlight, Alignment.Left).Filling(left: Width - 138);
        // The view spans 44 to 396 and the plate 436 to 796, so 40 lie between them on the paper
        // of 840.
        return DialogTemplate.Popup(PrefabName, panel, DialogTemplate.Paper(
            840, 470, plate, panel._DialogText, panel._EquipmentInfoView,
            Theme.Frame("Glass").Sized(Width, 252).At(Point.TopRight, -44, -100).With(
                Line("レベル", -16, panel._LevelBaseText, slash, panel._LevelMaxText, panel._EnhancedLvArrowIcon),
                Line("性能", -76, panel._EnhancedParamText, panel._EnhancedParamArrowIcon),
                Theme.Caption("経験値", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(120, 28).At(Point.BottomLeft, 24, 62), panel._ExpBar),
            Theme.Button("OK", panel.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey()));
    }

    /// <summary>
    /// Name and values fill the same line and are kept apart by their alignment alone. At -16 and
    /// -76 the lines, 52 high, have 8 between them.
    /// </summary>
    static Component Line(string name, float y, params ReadOnlySpan<Component> parts) => new UINode(name).Add(new CanvasGroup()).Sized(Width - 48, 52).At(Point.Top, 0, y)
        .With(Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Filling()).With(parts);

    static Text Value()
    {
        var value = Theme.Caption("", Theme.LargeText, alignment: Alignment.Right).Filling(right: RightOfValue);
        value.Bold = true;
        return value;
    }

    /// <summary>
    /// Stands 64 to the left of the number's right end. The number grows to the left, so a wider
    /// one would run into the arrow.
    /// </summary>
    static ImageSA Rise()
    {
        var arrow = Theme.Picture("IconDown", Theme.Flame).Sized(28, 28).At(Point.Right, -RightOfValue - 64);
        // The negative height turns the picture upside down, so that it points up.
        arrow.Node.LocalScale = new(1, -1, 1);
        return arrow;
    }
}
