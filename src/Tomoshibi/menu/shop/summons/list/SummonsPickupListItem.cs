/*
 * Fills one page of the pickup viewport: CallUpdate looks up the entry in the owning panel's list,
 * hides the page if there is none, and otherwise writes the unit's details and requests a banner,
 * which arrives through OnLoadPicture.
 */
namespace Tomoshibi;

/// <summary>Who or what a summons features, on a page of its own.</summary>
public sealed class SummonsPickupListItem : ScrollItem
{
    public SummonsScrollItem _Item = null!;
    public UnitElementIcon? _ElementIcon;
    public Text? _JobName;
    public Text? _Name;
    public UISA.Icon _PickupImage = null!;

    public PickUp? PickUp { get; private set; }

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Null before the panel has its list, or when the index lies outside it;
        // SummonsScrollItem.Initialize therefore sets the list before it refreshes the viewport.
        PickUp = _Item.SummonsListItem?.PickupList.ElementAtOrDefault(index);
        Node.Active = PickUp is not null;
        if (PickUp is null) return;

        if (PickUp.type == GachaItemType.MstUnit && MstUnit.instance.Search(PickUp.mst_id) is { } unit) ShowUnit(unit);
        // Banners are numbered from 1, so index 0 asks for banner 1.
        IconManager.LoadIcon(_PickupImage, ResourceNames.SummonsPickupBanner(_Item.SummonsListItem!.GroupID, index + 1), OnLoadPicture);
    }

    /// <summary>
    /// Must name the same method that LoadIcon was given, so that a late picture doesn't reach a
    /// destroyed page.
    /// </summary>
    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadPicture);

    void ShowUnit(MstUnit.Param unit)
    {
        _ElementIcon?.SetIcon(unit.battleType);
        if (_Name.Alive()) _Name.Value = UnitManager.GetFullName(unit.id);
        if (_JobName.Alive()) _JobName.Value = MstJob.instance.Search(unit.jobId1)?.name ?? "";
    }

    void OnLoadPicture(IconDataRef? picture) => _PickupImage.IconDataRef = picture;
}
