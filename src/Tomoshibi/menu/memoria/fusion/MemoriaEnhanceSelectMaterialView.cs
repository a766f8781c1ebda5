/*
 * Lets the player choose the materials and shows at once their price and gain. UpdateInfo works
 * out the texts and also sets _IsReachedLvMax, which CanPick reads to stop further picking.
 * Arrange settles what is listed and in which order.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What is to be fused into a card: up to ten others, with what they cost and give.</summary>
public sealed class MemoriaEnhanceSelectMaterialView : MemoriaSelectMaterialListView
{
    public Text _RequiredElec = null!;
    public Text _PossesionElec = null!;
    public Text _GainExp = null!;
    public Text _NextExp = null!;
    public Button _ClearButton = null!;

    /// <summary>Further cards would be wasted.</summary>
    bool _IsReachedLvMax;

    protected override string UserSettingKey => "MemoriaEnhanceMaterialList";

    public override void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_MemoriaEnhanceMain();

    /// <summary>The card itself and what is chosen for it, whatever the filter hides; then the cards that only serve to enhance others.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted)
    {
        // Taken from the cache and not from the sorted list, so a filter can't hide them. Without
        // a base nothing is put in front.
        List<Memorial> first = Base is { } memoria ? [memoria, .. Cache.SelectedMaterialMemoriaList] : [];
        // Cards already in front are left out by id, so that none appears twice, and cards that
        // serve only to evolve are dropped. True sorts above false, so descending order brings the
        // cards only for enhancing forward.
        return
        [
            .. first,
            .. sorted
                .Where(card => !MemoriaManager.IsEvolveOnly(card) && !first.Exists(other => other.id == card.id))
                .OrderByDescending(MemoriaManager.IsStrengthOnly),
        ];
    }

    /// <summary>
    /// Bars new picks once the cap is reached; until then the rules of the base class decide.
    /// </summary>
    protected override bool CanPick(Memorial memoria) => !_IsReachedLvMax && base.CanPick(memoria);

    protected override void UpdateInfo()
    {
        // Cleared before the early returns, so that picking opens again when the chosen cards are
        // put back.
        _IsReachedLvMax = false;
        _ClearButton.Interactable = _NowSelectMemoriaList.Count > 0;
        (_RequiredElec.Value, _GainExp.Value) = ("-", "-");
        _PossesionElec.Value = $"{UserManager.Format_Zec:N0}";
        if (Base is not { } memoria) return;

        // Depends on the card alone, so it is shown even while nothing is chosen.
        _NextExp.Value = $"{MemoriaManager.GetRemainNextLvExp(memoria)}";
        if (_NowSelectMemoriaList.Count == 0) return;

        _RequiredElec.Value = $"{GameCalculation.GetStrengthenCost(memoria, [.. _NowSelectMemoriaList]):N0}";
        // Also sets the flag, so the limit on picking follows the same sum as the text.
        _GainExp.Value = MemoriaEnhanceMenuView.TextOfGain(memoria, _NowSelectMemoriaList, out _IsReachedLvMax);
    }

    [Template(MenuPage.Folder + nameof(MenuPage.MemoriaEnhanceMaterial))]
    static Node Build()
    {
        // The texts are made first because the lines below take them in as parts.
        var page = new MemoriaEnhanceSelectMaterialView { _RequiredElec = Value(), _PossesionElec = Value(), _GainExp = Value(), _NextExp = Value() };
        page._ClearButton = MemoriaListTemplate.PutBack(page.OnButton_SelectCancel);
        return MemoriaListTemplate.Page(page, 7, "素材がありません", hasMaterials: true,
            MemoriaListTemplate.Side(296,
                Line("次のLvまで", page._NextExp, 0), Line("獲得経験値", page._GainExp, 1),
                Line("必要な雲嶺ポイント", page._RequiredElec, 2), Line("所持する雲嶺ポイント", page._PossesionElec, 3)),
            page._ClearButton,
            Theme.GoButton("決定", page.OnButton_Decision).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }

    static Text Value() => Theme.Caption("", Theme.NormalText, alignment: Alignment.Right).Sized(256, 32).At(Point.BottomRight);

    /// <summary>
    /// Lines are 64 high and 84 apart, which leaves 20 between them: places 0 to 3 start at 20,
    /// 104, 188 and 272 below the top. The name takes the upper 26, the value the lower 32.
    /// </summary>
    static Component Line(string name, Text value, int place) => new UINode(name).Add(new CanvasGroup()).Sized(256, 64).At(Point.Top, 0, -20 - place * 84)
        .With(Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(256, 26).At(Point.TopLeft), value);
}
