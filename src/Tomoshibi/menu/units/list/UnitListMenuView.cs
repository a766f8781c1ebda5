namespace Tomoshibi;

/// <summary>All people of the player, and the chosen one as a figure. From here they grow.</summary>
public sealed partial class UnitListMenuView : SubPageContent
{
    public const int _IconCount = 6;

    /// <summary>Names the setting that keeps how the player has sorted and filtered this list.</summary>
    const string PageName = "UnitList";

    public StagePicture _Stage = null!;

    /// <summary>Glimmers on the stage while a figure is being loaded.</summary>
    public Node _LoadingModel = null!;

    public TweenGroup _LoadEffect = null!;
    public SimpleSoundPlayer _Voice = null!;

    public ItemScrollLimited _ScrollLimited = null!;
    public Text _UnitCountNumber = null!;
    public Text _SortTypeText = null!;

    /// <summary>On: descending.</summary>
    public SwitchUI _OrderSwitch = null!;

    /// <summary>The classes that are shown, in their order.</summary>
    public SwitchUI[] _Masks = [];

    /// <summary>Stands in the place of icons where there are none.</summary>
    public Node _UnitEmpty = null!;

    public UnitViewDetailInfo _UnitView = null!;
    public UnitViewDetailParam _UnitViewDetailParam = null!;
    public UnitListButtonController _ButtonController = null!;
    public FavoriteSwitch _FavoriteSwitch = null!;
    public Button _UnitDetailButton = null!;

    /// <summary>Slides away what lies around the figure.</summary>
    public TweenGroup _Windows = null!;

    public ModelZoomSlider _ModelZoomSlider = null!;

    // Whom the stage shows; 0 for nobody.
    long _NowSelectUnitID;
    bool _IsViewMode;

    static UnitFilterList List => MenuGameData.Instance!.UnitList;

    static SelectUnitElement Selection => MenuGameData.Instance!.SelectedUnit;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        (_ModelZoomSlider._ModelController, _ModelZoomSlider._Figures) = (_Stage.Orbit, _Stage.Manager);
        SoundManager.PlayBGM((int)BGM.HOME);
        UpdateUnitList();
        ResetSelectedUnit();
    }

    // The list has started at its first row: scrolls to the chosen unit again.
    public override void EndPageIn(WinMoniker thisMoniker) => ForceScrollCursor();

    // Gives up a figure that is still being loaded.
    public override void EndPageOut(WinMoniker thisMoniker) => _Stage.Manager.Release();

    public override void OnRefresh()
    {
        UpdateUnitList();
        ResetSelectedUnit();
    }

    public override void OnBackMenu()
    {
        if (_IsViewMode) OnButton_ViewMode();
        else base.OnBackMenu();
    }

    /// <summary>Chooses somebody of the list.</summary>
    public void SelectUnitElement(Unit unit, int index)
    {
        Selection.Set(index, unit);
        ShowSelectedUnit();
    }

    void UpdateUnitList()
    {
        List.Filtering();
        List.Sorting();
        _UnitCountNumber.Value = $"{List.Count}人";
        _SortTypeText.Value = UnitSort.ToTypeText(List.Index);
        _OrderSwitch.SetSwitchOn(List.Order == GameSort.OrderType.DESC);
        for (var i = 0; i < _Masks.Length; i++) _Masks[i].SetSwitchOn(List.Filter.Shows((UnitElementType)(i + 1)));
        _UnitEmpty.Active = List.Count == 0;
        _ScrollLimited.RefreshAll((List.Count + _IconCount - 1) / _IconCount);
    }

    /// <summary>Finds the chosen unit in the list again, by its series: after an evolution its master id is another one.</summary>
    void ResetSelectedUnit()
    {
        var series = UnitManager.GetSeriesID(Selection.mst_id);
        var index = Math.Max(0, List.Items.FindIndex(unit => UnitManager.GetSeriesID(unit.mst_id) == series));
        if (List.Items.ElementAtOrDefault(index) is { } unit) Selection.Set(index, unit);
        else Selection.id = 0;
        ForceScrollCursor();
        ShowSelectedUnit();
    }

    void ForceScrollCursor() => _ScrollLimited.SetScroll(Math.Max(0, Selection.index / _IconCount));

    void ShowSelectedUnit()
    {
        var unit = UnitManager.GetUnit(Selection.id);
        _UnitView.SetUnitData(unit);
        _UnitViewDetailParam.SetUnitData(unit);
        _ButtonController.UpdateView(unit);
        _FavoriteSwitch.SetUnit(unit);
        _UnitDetailButton.Interactable = unit is not null;
        foreach (var cell in Node.GetAllInChildren<UnitListCell>()) cell.ShowMark();
        if (Change(ref _NowSelectUnitID, unit?.id ?? 0)) UpdateUnitModel(unit);
    }

    void UpdateUnitModel(Unit? unit)
    {
        _LoadingModel.Active = unit is not null;
        if (unit is null)
        {
            _Stage.Manager.Release();
            _Stage.Stand.Clear();
            return;
        }

        // Whoever is there stays, on their own pedestal, until the next one comes.
        var rarity = UnitManager.GetRarity(unit.mst_id);
        if (_Stage.Manager.UnitList.Count == 0) _Stage.Stand.Show(rarity);
        _Stage.Manager.CreateOnlyUnit(AvatarChangeMenuView.GetUnitModelData(unit), UnitMotionType.EmoCelebration, autoIdle: true, onComplete: _ =>
        {
            _LoadingModel.Active = false;
            _LoadEffect.JumpToStart();
            _LoadEffect.PlayForward();
            _Stage.Stand.Show(rarity);
            UnitVoiceManager.PlayVoiceRandom(_Voice, unit.mst_id, UnitVoiceCategoryType.QuestStart, null);
        });
    }
}
