using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// Fusing a card on one page: the card and what becomes of it stay at the left, and the steps are panels beside them. Only the
/// testers have it, with cards that no server knows; in the game's menu each step is a page.
/// </summary>
public abstract class MemoriaFusionView : SubPageContent
{
    // Cards that are warned of here.
    const int RareRarity = 4;

    public MemoriaSelectBaseView _SelectBasePanel = null!;
    public MemoriaFusionMenuView _MenuPanel = null!;
    public MemoriaEnhanceMaterialSelect _SelectMaterialPanel = null!;

    /// <summary>The back button has led out of the view.</summary>
    public readonly Signal Left = new();

    readonly Stack<MemoriaFusionViewType> _PageStack = [];
    WinMoniker _moniker = null!;

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>What the page begins with.</summary>
    protected abstract MemoriaFusionViewType FirstView { get; }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _moniker = thisMoniker;
        Cache.ForgetFusion();
        _MenuPanel.BeginPageIn(_moniker, _moniker);
        UpdateView(FirstView);
    }

    /// <summary>Shows a step as things are now.</summary>
    public void UpdateView(MemoriaFusionViewType type)
    {
        _PageStack.Push(type);
        SubPageContent[] panels = [_SelectBasePanel, _MenuPanel, _SelectMaterialPanel];
        var shown = panels[type - MemoriaFusionViewType.SelectBase];
        foreach (var panel in panels) panel.Node.Active = panel == shown;
        shown.BeginPageIn(_moniker, _moniker);
    }

    public void Callback_SelectBase() => UpdateView(MemoriaFusionViewType.Main);

    public void Callback_SelectMaterial() => UpdateView(MemoriaFusionViewType.Main);

    public void OnButton_BaseSelect() => UpdateView(MemoriaFusionViewType.SelectBase);

    public void OnButton_MaterialSelect() => UpdateView(MemoriaFusionViewType.SelectMaterial);

    /// <summary>From a list back to the result, if that was shown before; from anywhere else out of the view.</summary>
    public override void OnBackMenu()
    {
        if (_PageStack.Peek() != MemoriaFusionViewType.Main && _PageStack.Contains(MemoriaFusionViewType.Main))
        {
            UpdateView(MemoriaFusionViewType.Main);
            return;
        }

        Cache.ForgetFusion();
        Left.Invoke();
    }

    public void OnButton_Fusion()
    {
        if (_MenuPanel.CheckFusionAvailable() != FusionAvailableType.OK) return;

        var materials = Cache.SelectedMaterialMemoriaList;
        MemoriaFusionCheckDialog.Open(
            _MenuPanel.Mode, materials, _MenuPanel.CostOf(Cache.SelectedMemoria!), WarningFor(materials), Node, nameof(Callback_CheckDialog_Ok));
    }

    /// <summary>What a server would do with the cards. It costs nothing.</summary>
    [Handler]
    public void Callback_CheckDialog_Ok()
    {
        var before = MemoriaManager.MakeMemoria(Cache.SelectedMemoria);
        var after = _MenuPanel.MakePreview(before)!;
        Player.ConsumeFusionMemorias([.. Cache.SelectedMaterialMemoriaList.Select(static card => (int)card.id)]);
        Player.EnhanceMemoria(after);
        MemoriaFusionResultDialog.Open(_MenuPanel.Mode, 0, before, after, Node, nameof(Callback_ResultDialog));
    }

    [Handler]
    public void Callback_ResultDialog()
    {
        Cache.SelectFusionBase(null);
        UpdateView(MemoriaFusionViewType.Main);
    }

    public static string WarningFor(IReadOnlyCollection<Memorial> materials)
    {
        var warning = "";
        if (materials.Any(static card => MemoriaManager.GetRarity(card) >= RareRarity)) warning += "\n★4以上の翠環録が含まれています";
        if (materials.Any(static card => card.level > 1)) warning += "\nLv２以上の翠環録が含まれています";
        return warning;
    }
}
