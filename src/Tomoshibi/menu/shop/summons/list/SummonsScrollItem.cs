namespace Tomoshibi;

/// <summary>The panel of a summons: its banner, whom it features, what the player has, and the buttons that draw.</summary>
public sealed class SummonsScrollItem : ScrollItem
{
    // A part that a panel doesn't need is missing from its template.
    public ItemScrollLimited? _PickupViewport;
    public PageScroll_2? _PageScroll;

    public Text? _ChargeStone;
    public Text? _FreeStone;
    public Text? _ZecPoint;
    public Text? _TicketCount;

    public UISA.Icon _BannerImage = null!;
    public SummonsButton[] _Buttons = [];

    /// <summary>The dot of a page, to copy.</summary>
    public SwitchUI _PrefabToggle = null!;

    /// <summary>Holds dots and cursors; one page needs none.</summary>
    public Node _Arrows = null!;

    public Node _NextCursor = null!;
    public Node _PrevCursor = null!;

    /// <summary>Shows the featured person.</summary>
    public FigurePicture? _Figure;

    /// <summary>Plays when another person comes.</summary>
    public TweenGroup? _UnitChangeEffect;

    readonly List<SwitchUI> _ToggleInstances = [];
    SummonsScrollList? _MessageReceiver;

    public SummonsListItem? SummonsListItem { get; private set; }

    /// <param name="receiver">Hears of the draw buttons.</param>
    public void Initialize(SummonsListItem item, SummonsScrollList receiver)
    {
        (SummonsListItem, _MessageReceiver) = (item, receiver);
        _PickupViewport?.RefreshAll(item.PickupList.Length);
        MakeDots(item.PickupList.Length);
        SetParameter();
    }

    /// <summary>Sends the featured person away.</summary>
    public void Release() => _Figure?.Clear();

    /// <param name="isParamOnly">Only amounts and prices have changed.</param>
    public void RefleshView(bool isParamOnly)
    {
        var item = SummonsListItem!;
        if (!isParamOnly)
        {
            LoadBanner(item);
            if (item.PickupList.Length == 0) Log.Info("ピックアップが設定されていません。");
            else UpdateModelView(CurrentPage);
        }

        ShowOptions();
        _PickupViewport?.ReFresh();
        SetParameter();
    }

    /// <summary>Takes over what can be drawn now. A summons that has ended stays, but can't be pressed any more.</summary>
    public void UpdateSummonsListItem(List<SummonsListItem> items)
    {
        if (items.Find(item => item.GroupID == SummonsListItem!.GroupID) is { } current) SummonsListItem = current;
        else foreach (var option in SummonsListItem!.GachaDetails) (option.is_draw, option.remain) = (false, Math.Min(option.remain, 0));
        ShowOptions();
    }

    /// <summary>Bound to the paging of the featured ones.</summary>
    public void OnChangeCurrentPickupUnit(PageScroll_2 pages)
    {
        var page = pages.GetScrollIndex();
        if (SummonsListItem is null || page < 0 || page >= SummonsListItem.PickupList.Length) return;

        UpdateModelView(page);
        Log.Info($"+++++ UpdateModelView = {page}");
    }

    /// <summary>Bound to the button that tells more of the featured person.</summary>
    public void OnButton_PickupDetail()
    {
        if (SummonsListItem?.PickupList.ElementAtOrDefault(_PageScroll?.GetScrollIndex() ?? 0) is not { type: GachaItemType.MstUnit } pickup) return;

        Log.Info("ユニット詳細Dialogを開きます。");
        UnitDetailDialog.Open(UnitManager.MakeDummyUnit(pickup.mst_id), Node, "");
    }

    /// <summary>Bound to the button that tells the chances.</summary>
    public void OnButton_Terms()
    {
        Log.Info("特定商取引法");
        if (SummonsListItem is { GachaType: not GachaType.Respect } item) UrlManager.OpenWebViewDialog("召喚詳細", item.RateURL);
    }

    public void OnButtonSummonsStart(SummonsButton button)
    {
        var option = button.GachaDetail!;
        Log.Info($"ScrollItem::OnButtonSummonsStart / price = {option.use_count} numberOfTimes = {option.number_of_times} gachaID : {option.id} gachaType : {button.GachaType}");
        _MessageReceiver?.OnButtonSummonsStart(button);
    }

    protected override void OnHidden() => Release();

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadBanner);

    int CurrentPage => _PageScroll.Alive() ? Math.Clamp(_PageScroll.GetScrollIndex(), 0, SummonsListItem!.PickupList.Length - 1) : 0;

    // A single button takes a single option, whatever their types.
    GachaDetail? FindOption(SummonsListItem item, SummonsButton button) => _Buttons.Length == 1 && item.GachaDetails.Length == 1
        ? item.GachaDetails[0]
        : Array.Find(item.GachaDetails, option => option.btn_type == button.ButtonType);

    void ShowOptions()
    {
        foreach (var button in _Buttons)
        {
            if (FindOption(SummonsListItem!, button) is { } option) button.SetParams(option, SummonsListItem!.GachaType);
            else button.Reset();
        }
    }

    static void ShowAmount(Text? text, int amount)
    {
        if (text.Alive()) text.Value = $"{amount:#,0}";
    }

    void SetParameter()
    {
        ShowAmount(_ChargeStone, UserManager.Format_ChargeStone);
        ShowAmount(_FreeStone, UserManager.Format_FreeStone);
        ShowAmount(_ZecPoint, UserManager.Format_Zec);
        ShowAmount(_TicketCount, UserManager.SummonTicket);
    }

    void MakeDots(int count)
    {
        _PrefabToggle.Node.Active = false;
        for (var i = 0; i < count; i++)
        {
            var dot = Util.Instantiate(_PrefabToggle.Node, _PrefabToggle.Node.Parent, reverse: false).Get<SwitchUI>()!;
            dot.Node.Active = true;
            _ToggleInstances.Add(dot);
        }

        _Arrows.Active = count > 1;
    }

    void LoadBanner(SummonsListItem item)
    {
        if (_BannerImage.IconDataRef is null) IconManager.LoadIcon(ResourceNames.SummonsPanelBanner(item.GroupID), OnLoadBanner);
    }

    void OnLoadBanner(IconDataRef? banner) => _BannerImage.IconDataRef = banner;

    void UpdateModelView(int page)
    {
        var pickups = SummonsListItem!.PickupList;
        if (page < _ToggleInstances.Count) _ToggleInstances[page].SetSynchronizationSwitchOn();
        _PrevCursor.Active = page > 0;
        _NextCursor.Active = page == 0 || page < pickups.Length - 1;
        if (!_Figure.Alive()) return;

        if (UnitManager.MakeDummyUnit(pickups[page].mst_id) is not { } unit)
        {
            _Figure.Clear();
            return;
        }

        _Figure.Manager.CreateOnlyUnit(
            AvatarChangeMenuView.GetUnitModelData(unit), UnitMotionType.EmoCelebration, autoIdle: true, onComplete: OnModelLoadComplete);
    }

    void OnModelLoadComplete(UnitControllerPose model)
    {
        Log.Info("+++ OnModelLoadComplete");
        _UnitChangeEffect?.JumpToStart();
        _UnitChangeEffect?.PlayForward();
    }
}
