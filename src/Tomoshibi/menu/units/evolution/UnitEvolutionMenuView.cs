namespace Tomoshibi;

/// <summary>Turns a unit into the next form of its line, for items and gold.</summary>
public sealed class UnitEvolutionMenuView : SubPageContent
{
    public FigurePicture _Figure = null!;
    public UnitIcon _UnitIcon = null!;
    public Text _UnitName = null!;
    public Text _UnitRuby = null!;
    public EvolutionValues _Values = null!;
    public GrowthMaterial[] _Items = [];
    public Text _UseElec_Number = null!;
    public Text _HaveElec_Number = null!;
    public Button _ButtonEvolution = null!;

    /// <summary>In the place of the items when there is no further form.</summary>
    public Node _AlreadyMax = null!;

    Unit _WorkUnit = null!;

    MstUnitEvolution.Param? Evolution => MstUnitEvolution.instance.Search(_WorkUnit.mst_id) is { newUnitId: not 0 } row ? row : null;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        UpdateAll(MenuGameData.Instance!.GetSelectedUnit());
        _Figure.Show(_WorkUnit);
    }

    public override void EndPageOut(WinMoniker thisMoniker) => _Figure.Clear();

    /// <summary>An evolution that had no answer may have been made.</summary>
    public override void OnRefresh()
    {
        var form = _WorkUnit.mst_id;
        UpdateAll(MenuGameData.Instance!.GetSelectedUnit());
        if (_WorkUnit.mst_id != form) _Figure.Show(_WorkUnit);
    }

    public void OnButtonConfirmation() =>
        UnitMaterialDialog.Open(UnitMaterialDialog.Evolution, Node, nameof(OnButtonEvolution), Evolution!.Materials, Evolution.needZec);

    /// <summary>The player agrees to the price.</summary>
    [Handler]
    public void OnButtonEvolution(int _)
    {
        Log.Info("OnButtonEvolution");
        // The page may already show the next form when the screen is dark.
        var unit = _WorkUnit;
        InputLock.Lock(MenuNetworkManager.Post_Fusion_unitStart(unit.id, answer =>
        {
            Log.Info("ユニット進化　成功");
            MainMenuController.Instance?.RefreshHeader();
            if (this.Alive()) ScreenMask.instance?.FadeOut(() => UnitEvolutionEffect.Open(unit, answer.reward_list, this));
        }));
    }

    /// <summary>The player is back from the result.</summary>
    public void OnEvolutionFinish()
    {
        if (UnitManager.GetUnitFromSeriesID(UnitManager.GetSeriesID(_WorkUnit.mst_id)) is not { } unit) return;

        var selected = MenuGameData.Instance!.SelectedUnit;
        selected.Set(selected.index, unit);
        UpdateAll(unit);
        _Figure.Show(unit);
    }

    void UpdateAll(Unit unit)
    {
        _WorkUnit = unit;
        _UnitIcon.LoadUnitIcon(unit);
        _UnitName.Value = UnitManager.GetFullName(unit.mst_id);
        _UnitRuby.Value = UnitManager.GetRuby(unit.mst_id);
        _HaveElec_Number.Value = $"{UserManager.Format_Zec:N0}";
        _Values.Show(unit, Evolution?.newUnitId ?? unit.mst_id);
        _AlreadyMax.Active = Evolution is null;
        GrowthMaterial.ShowAll(_Items, [.. Evolution?.Materials ?? []]);
        _UseElec_Number.Value = $"{Evolution?.needZec ?? 0:N0}";
        _UseElec_Number.Color = UnitManager.IsCheckElecCostOver(unit) ? Theme.Missing : Color.White;
        _ButtonEvolution.Interactable = UnitManager.IsEvolution(unit) >= 1 && !UnitManager.IsCheckElecCostOver(unit);
    }
}
