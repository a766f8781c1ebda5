namespace Tomoshibi;

/// <summary>
/// Dresses a unit in the player's weapons and clothes. Only the developers' tools open it: players have no equipment, and what
/// is decided here lasts as long as the page.
/// </summary>
public sealed partial class AvatarChangeMenuView : SubPageContent
{
    public enum Page
    {
        /// <summary>What the unit wears, and what that is worth.</summary>
        Default,

        /// <summary>The pieces for one place.</summary>
        EquipSelect,

        /// <summary>The figure alone.</summary>
        UnitOnlyView,
    }

    public const string Template = MenuPage.Folder + nameof(AvatarChangeMenuView);

    /// <summary>How near the camera comes when nothing lies beside the figure.</summary>
    const float NearDistance = 3.4f;

    public StagePicture _Stage = null!;

    /// <summary>Slides away what lies around the figure.</summary>
    public TweenGroup _Windows = null!;

    public Node[] _UI_Default = [];
    public Node[] _UI_EquipSelect = [];
    public Node _ButtonUnitOnlyViewOff = null!;
    public OutfitStatus _Status = null!;
    public OutfitPlaces _Places = null!;

    Unit _unit = null!;
    MstUnit.Param _row = null!;
    TriedOutfit _decided = null!;
    TriedOutfit _tried = null!;
    Page _OldPage;

    public Page NowPage { get; private set; }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _unit = MenuGameData.Instance!.GetSelectedUnit();
        _row = MstUnit.instance.Search(_unit.mst_id)!;
        _decided = TriedOutfit.Of(_unit);
        _Stage.Stand.SetRarity(_row.rarity);
        _Places.UpdateMask(_row);
        ShowDecided();
    }

    public override void OnBackMenu()
    {
        if (NowPage == Page.EquipSelect) OnButtonCancel();
        else base.OnBackMenu();
    }

    public void OnButtonDecide()
    {
        _decided = _tried;
        ShowDecided();
    }

    public void OnButtonCancel() => ShowDecided();

    public void OnButtonAutoEquip()
    {
        _decided.PutBest(_row);
        ShowDecided();
        NotificationMessage.Open("最強装備を設定しました。");
    }

    public void OnButtonUnitOnlyView()
    {
        UpdateUIView(Page.UnitOnlyView);
        _Windows.PlayForward();
        _Stage.Viewport.SwitchMove();
        _Stage.Orbit.IdealDistance = NearDistance;
    }

    /// <summary>Back to the screen from before.</summary>
    public void OnButtonUnitOnlyViewOff()
    {
        UpdateUIView(_OldPage);
        _Windows.PlayBackward();
        _Stage.Viewport.SwitchMove();
        _Stage.Orbit.Initialize();
    }

    void ShowDecided()
    {
        var unit = _decided.Dress(_unit);
        ModelCreate(unit);
        _Status.Show(unit, _decided);
        _Places.Show(_decided);
        MenuGameData.Instance!.SelectedEquipment = new();
        UpdateUIView(Page.Default);
    }

    void ModelCreate(Unit unit) => _Stage.Manager.CreateOnlyUnit(GetUnitModelData(unit), UnitMotionType.IdleRelax, autoIdle: false);

    void UpdateUIView(Page page)
    {
        (_OldPage, NowPage) = (NowPage, page);
        _ButtonUnitOnlyViewOff.Active = page == Page.UnitOnlyView;
        // _Windows slides the parts away, so they must stay visible.
        if (page == Page.UnitOnlyView) return;

        foreach (var part in _UI_Default) part.Active = page == Page.Default;
        foreach (var part in _UI_EquipSelect) part.Active = page == Page.EquipSelect;
        if (page == Page.Default) _Status.Spread();
    }
}
