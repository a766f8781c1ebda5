namespace Tomoshibi;

/// <summary>All about one unit: who it is, what it can do, and what it has to say. There is only one at a time.</summary>
public sealed class UnitDetailDialog : DialogBase
{
    static UnitDetailDialog? _Instance;

    public UnitViewDetailInfo _UnitViewDetailInfo = null!;
    public UnitViewDetailParam _UnitViewDetailParam = null!;
    public UnitViewDatailStatus _UnitViewDetailStatus = null!;
    public UnitSkillView _UnitViewDetailSkill = null!;
    public UnitLargeIcon _UnitIcon = null!;
    public Text _ActorName = null!;
    public Text _FlavorText = null!;
    public FavoriteSwitch _FavoriteSwitch = null!;
    public UnitDetailVoiceList _DetailVoiceList = null!;

    /// <summary>The whole picture, over the dialog.</summary>
    public Node _PictureView = null!;

    public UnitFullIcon _FullPicture = null!;
    public UnitProfileView _Profile = null!;

    // Values, skills, voices.
    public SwitchUI[] _Tabs = [];
    public Node[] _Pages = [];

    Unit? _Unit;
    bool _IsDictionary;

    static UnitDetailDialog? Instance => _Instance.Alive() && !_Instance.IsClosing ? _Instance : null;

    /// <param name="methodCloseCB">The owner's handler that hears when the dialog closes; empty for none.</param>
    /// <param name="isDictionary">Shows the unit as it is at its highest level, whether the player has it or not.</param>
    public static void Open(Unit? unit, Node? owner, string methodCloseCB, bool isDictionary = false)
    {
        if (unit is not { mst_id: > 0 }) return;

        _Instance = Instance ?? Open<UnitDetailDialog>(UnitDetailTemplate.PrefabName, PrefabController.DirType.Dialog);
        if (_Instance is null) return;

        _Instance._IsDictionary = isDictionary;
        _Instance.SetDetailData(isDictionary ? AtItsBest(unit) : unit);
        _Instance.SetCallBack(owner, "", methodCloseCB);
        if (isDictionary) NewItemInfoManager.instance.Check(unit);
    }

    public void OnTabStatus() => ShowPage(0);

    public void OnTabSkill() => ShowPage(1);

    public void OnTabVoiceList() => ShowPage(2);

    public void OnButton_UnitPictureView()
    {
        _FullPicture.LoadIcon(_Unit!.mst_id);
        _Profile.SetParams(_Unit);
        _PictureView.Active = true;
    }

    public void OnButton_ClosePicture() => _PictureView.Active = false;

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    void SetDetailData(Unit unit)
    {
        _Unit = unit;
        _UnitViewDetailInfo.SetUnitData(unit);
        _UnitViewDetailParam.SetUnitData(unit);
        _UnitViewDetailSkill.SetParams(unit);
        _UnitIcon.LoadUnitIcon(unit);
        _ActorName.Value = $"CV：{UnitManager.GetVoiceActor(unit.mst_id)}";
        _FlavorText.Value = UnitManager.GetFlavorText(unit.mst_id);

        var owned = _IsDictionary ? null : UnitManager.GetUnit(unit.id);
        _FavoriteSwitch.SetUnit(owned);
        _FavoriteSwitch.Node.Active = TabTemplate.Area(_Tabs[2]).Node.Active = owned is not null;
        OnButton_ClosePicture();
        OnTabStatus();
        _UnitViewDetailStatus.SetUnitData(unit);
    }

    void ShowPage(int shown)
    {
        for (var i = 0; i < _Pages.Length; i++)
        {
            _Tabs[i].SetSwitchOn(i == shown);
            _Pages[i].Active = i == shown;
        }

        // Made anew each time, as lines that the player hears can unlock others.
        if (shown == 2) _DetailVoiceList.SetList(UnitVoiceList.Of(_Unit!.mst_id, UnitManager.GetUnit(_Unit.id)));
    }

    static Unit AtItsBest(Unit unit)
    {
        var bond = UnitManager.GetTargetFriendshipExpTables(unit.mst_id);
        return new()
        {
            id = unit.id,
            mst_id = unit.mst_id,
            job_id = unit.job_id,
            level = MstUnit.instance.Search(unit.mst_id)?.levelCap ?? unit.level,
            exp = unit.exp,
            favorite_level = bond.Count > 0 ? bond[^1].level : unit.favorite_level,
            favorite_exp = bond.Count > 0 ? bond.Sum(static row => row.exp) : unit.favorite_exp,
            sphere_panels = [],
        };
    }
}
