using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// Where a card is fused with others: the card as it is and as it will be, what goes into it, and what that costs. The
/// server decides; the page shows the card that it sends back.
/// </summary>
public abstract class MemoriaFusionMenuView : SubPageContent
{
    // Cards that one may regret to lose.
    const int RareRarity = 3;
    const int RareGrade = 3;

    public MemoriaCardView MemoriaBefore = null!;
    public MemoriaCardView MemoriaAfter = null!;
    public MemoriaMaterialFrameView MaterialView = null!;
    public Text NecessaryElec = null!;
    public ButtonSA _FusionButton = null!;

    /// <summary>Why the cards can't be fused now.</summary>
    public Text _Reason = null!;

    protected static MenuGameData Cache => MenuGameData.Instance!;

    protected static List<Memorial> Materials => Cache.SelectedMaterialMemoriaList;

    public abstract MemoriaFusionMode Mode { get; }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.EnterFusionView(MemoriaFusionViewType.Main);
        TakeCardsAnew();
        UpdateView();
    }

    public abstract FusionAvailableType CheckFusionAvailable();

    public abstract int CostOf(Memorial memoria);

    /// <summary>The card as it will be; null when there is nothing to show yet.</summary>
    public abstract Memorial? MakePreview(Memorial memoria);

    public abstract void OnButton_BaseSelect();

    public abstract void OnButton_MaterialSelect();

    public void OnButton_BaseMemoriaDetail() => MemoriaDetailDialog.Open(Cache.SelectedMemoria, Node, nameof(Callback_UpdateMemoriaLock));

    /// <summary>Cards whose fusion had no answer may be gone.</summary>
    public override void OnRefresh() => Callback_UpdateMemoriaLock();

    /// <summary>A card that was locked meanwhile is no material any more.</summary>
    [Handler]
    public void Callback_UpdateMemoriaLock()
    {
        TakeCardsAnew();
        UpdateView();
    }

    public void OnButton_Fusion()
    {
        if (CheckFusionAvailable() == FusionAvailableType.OK)
            MemoriaFusionCheckDialog.Open(Mode, Materials, CostOf(Cache.SelectedMemoria!), WarningFor(Materials), Node, nameof(Callback_CheckDialog_Ok));
    }

    [Handler]
    public void Callback_CheckDialog_Ok()
    {
        if (Cache.SelectedMemoria is not { } memoria || CheckFusionAvailable() != FusionAvailableType.OK) return;

        var before = MemoriaManager.MakeMemoria(memoria);
        Log.Info($"翠環録 {Mode} baseMstId:{before.mst_id} fusion_MstId:{Materials[0].mst_id}");
        InputLock.Lock(MenuNetworkManager.Post_Fusion_memoriaStart((int)Mode, before.id, [.. Materials.Select(static material => material.id)], response =>
        {
            var after = MemoriaManager.GetMemoria(before.id) ?? response.memoria!;
            Cache.SelectFusionBase(after);
            if (Mode == MemoriaFusionMode.Evolution) TelemetryCall.Event("skill_evolution", "evolve");
            else TelemetryCall.Event("skill_enhancement", "enhance");
            if (!this.Alive()) return;

            UpdateView();
            MemoriaFusionResultDialog.Open(Mode, response.success, before, after, Node, nameof(Callback_ResultDialog));
        }));
    }

    /// <summary>On with the same card, as long as there is something to be done with it.</summary>
    [Handler]
    public void Callback_ResultDialog()
    {
        if (Cache.SelectedMemoria is not { } memoria || CanGoOn(memoria)) return;

        Cache.SelectFusionBase(null);
        OnButton_BaseSelect();
    }

    /// <summary>What is said before cards are lost that the player may value; empty for none.</summary>
    public static string WarningFor(IReadOnlyCollection<Memorial> materials)
    {
        var warning = "";
        if (materials.Any(static card => MemoriaManager.GetRarity(card) >= RareRarity || MemoriaManager.GetGrade(card) >= RareGrade))
            warning += "★3以上の翠環録が含まれています";
        if (materials.Any(MemoriaManager.IsEquippedMemoria)) warning += "\n編成中の翠環録が含まれています";
        return warning;
    }

    protected abstract bool CanGoOn(Memorial memoria);

    protected virtual void UpdateView()
    {
        var memoria = Cache.SelectedMemoria;
        MemoriaBefore.SetMemoriaData(memoria);
        MemoriaAfter.SetMemoriaData(memoria is null ? null : MakePreview(memoria), memoria);
        MaterialView.SetMemorialData(Materials);
        NecessaryElec.Value = memoria is not null && Materials.Count > 0 ? $"{CostOf(memoria):N0}" : "-";

        var state = CheckFusionAvailable();
        _FusionButton.Interactable = state == FusionAvailableType.OK;
        _Reason.Value = state switch
        {
            FusionAvailableType.OK => "",
            FusionAvailableType.NOT_SELECT_BASE => "翠環録をえらんでください",
            FusionAvailableType.NOT_SELECT_MATERIAL => "素材をえらんでください",
            FusionAvailableType.SHORTAGE_ELEC => "雲嶺ポイントが足りません",
            FusionAvailableType.NEEDLES_ENHANCEMENT => "最大レベルです",
            FusionAvailableType.NEEDLES_EVOLUTION => "これ以上は進化しません",
            _ => "この素材は使えません",
        };
    }

    protected static bool CanPay(int cost) => Player.GetUser() is { } user && user.zec >= cost;

    // An answer of the server brings new records of the cards: finds the chosen ones again by their ids.
    static void TakeCardsAnew()
    {
        Cache.SelectedMemoria = Cache.SelectedMemoria is { } chosen ? MemoriaManager.GetMemoria(chosen.id) : null;
        Cache.SelectedMaterialMemoriaList = [.. Materials.Select(static card => MemoriaManager.GetMemoria(card.id)).OfType<Memorial>().Where(static card => card.protect < 1)];
    }
}
