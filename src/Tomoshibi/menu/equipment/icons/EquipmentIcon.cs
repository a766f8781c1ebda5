/*
 * Draws one weapon or costume piece and can be given another at any time. SetItemData drops the
 * old piece through Release, stores the new one and asks IconManager for the pictures; OnLoadIcon
 * and OnLoadWearer take them when they arrive, and dispose of them if no piece is held by then.
 * Label, lock, wearer and masks are optional parts, so they are checked with Alive before use.
 * SetItemData does not set the masks itself: a list does that afterwards through SetFilter,
 * SetMaskLabel and SetCheckMark.
 */
namespace Tomoshibi;

/// <summary>A weapon or a costume piece. Of the marks each place has those that it needs.</summary>
public class EquipmentIcon : IconBase
{
    static readonly Color s_atCap = Color.FromHex("#f0aa00");

    public Text? _Name;

    /// <summary>The line that the list is sorted by.</summary>
    public Text? _Label;

    /// <summary>The wearer's face.</summary>
    public Node? _EquipUnitRoot;

    public UISA.Icon? _EquipUnitIcon;
    public Node? _Lock;

    /// <summary>Lies over pieces that can't be chosen, with the reason.</summary>
    public Image? _MaskFillter;

    public Text? _MaskLabel;
    public Image? _CheckMask;

    public EquipmentCommon? Item { get; private set; }

    /// <param name="item">Null for an empty place.</param>
    public void SetItemData(EquipmentCommon? item, EquipmentSort.Type sortType = EquipmentSort.Type.Level, int index = 0)
    {
        // Has to come before the assignment, because it sets Item to null. It also unlinks
        // OnLoadWearer, so that a face still on its way for the previous piece does not land on
        // this one.
        Release();
        (Item, Index) = (item, index);
        if (_Name.Alive()) _Name.Value = item?.name ?? "";
        ShowLabel(sortType);
        // An empty place is finished here: name and label are blank, and Release has hidden the
        // lock and the wearer.
        if (item is null) return;

        IconManager.LoadIcon(item.IsWeapon ? ResourceNames.WeaponIcon(item.model_id) : ResourceNames.AvatarIcon(item.model_id), OnLoadIcon);
        Show(_Lock, item.IsProtected);
        // A unit_id of 0 or less means that nobody wears the piece, so the face stays hidden as
        // Release left it.
        if (item.unit_id <= 0 || !_EquipUnitIcon.Alive()) return;

        Show(_EquipUnitRoot, true);
        IconManager.LoadIcon(ResourceNames.UnitIcon(UnitManager.GetSeriesID(item.unit_id)), OnLoadWearer);
    }

    /// <summary>Shows the piece that is worn at a place.</summary>
    /// <param name="id">0 for none.</param>
    public void SetWorn(EquipmentPosition position, long id) => SetItemData(
        TriedOutfit.IsForWeapons(position) && Player.SearchWeapon(id) is { } weapon ? new EquipmentCommon().Set(weapon)
        : !TriedOutfit.IsForWeapons(position) && Player.SearchCloth(id) is { } cloth ? new EquipmentCommon().Set(cloth)
        : null);

    public void SetFilter(bool isOn) => Show(_MaskFillter?.Node, isOn);

    public void SetCheckMark(bool isOn) => Show(_CheckMask?.Node, isOn);

    public void SetMaskLabel(string text)
    {
        if (_MaskLabel.Alive()) _MaskLabel.Value = text;
    }

    /// <summary>Holding the icon shows all about the piece.</summary>
    public void OnLongPressIcon()
    {
        Log.Info("OnLongPressIcon");
        if (Item is not null) EquipmentDetailDialog.Open(Node, Item, nameof(OnButton_ItemLock));
    }

    /// <summary>The piece was locked or unlocked in its details.</summary>
    [Handler]
    public void OnButton_ItemLock()
    {
        // Reads the lock state from Item again, then tells the page, whose choice may no longer be
        // allowed.
        Show(_Lock, Item is { IsProtected: true });
        Node.GetInParents<SubPageContent>()?.OnRefresh();
    }

    public override void Release()
    {
        Item = null;
        Show(_Lock, false);
        Show(_EquipUnitRoot, false);
        IconManager.DelegateUnlink(OnLoadWearer);
        if (_EquipUnitIcon.Alive()) _EquipUnitIcon.IconDataRef = null;
        base.Release();
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        // The picture can arrive after Release. No icon would hold it then, so it is disposed of
        // here.
        if (Item is null)
        {
            icondata?.Dispose();
            return;
        }

        _Icon.IconDataRef = icondata;
        (_Icon.overrideRarityIndex, _Icon.overrideFrameIndex) = (Item.rarity, 1);
    }

    /// <summary>
    /// A piece at level 12 with a cap of 40 gives "Lv. 12/40".
    /// </summary>
    public static string GetLevelText(EquipmentCommon item) => $"Lv. {item.level}/{EquipmentManager.GetLevelCap(item)}";

    /// <summary>Gold where nothing more can be gained.</summary>
    public static Color GetLevelTextColor(EquipmentCommon item) => item.level == EquipmentManager.GetLevelCap(item) ? s_atCap : Color.White;

    /// <summary>The day of a time that the server tells.</summary>
    public static string NormalizedCreateAt(string createdAt) => createdAt.Split(' ')[0].Replace('-', '/');

    /// <summary>
    /// The text follows the sorting, so that the player sees the value that decides the order. Sort
    /// types without an arm of their own show the level.
    /// </summary>
    static string LabelOf(EquipmentCommon item, EquipmentSort.Type sortType) => sortType switch
    {
        EquipmentSort.Type.New => NormalizedCreateAt(item.created_at ?? ""),
        EquipmentSort.Type.Attack => $"ATK {item.base_attack}",
        EquipmentSort.Type.Def => $"DEF {item.base_defence}",
        EquipmentSort.Type.MDef => $"MDEF {item.base_mdef}",
        _ => GetLevelText(item),
    };

    protected static void Show(Node? part, bool isShown)
    {
        if (part.Alive()) part.Active = isShown;
    }

    void ShowLabel(EquipmentSort.Type sortType)
    {
        if (!_Label.Alive()) return;

        _Label.Value = Item is null ? "" : LabelOf(Item, sortType);
        // Keep in step with LabelOf: these types fall to its default arm and show a level, and
        // gold is meant for a level at its cap. Attack, defence and dates stay white.
        var isLevel = sortType is EquipmentSort.Type.Rarity or EquipmentSort.Type.Type or EquipmentSort.Type.Level;
        _Label.Color = Item is not null && isLevel ? GetLevelTextColor(Item) : Color.White;
    }

    void OnLoadWearer(IconDataRef? icondata)
    {
        // As in OnLoadIcon, a face that comes too late is disposed of, and so is one whose place
        // is gone.
        if (Item is null || !_EquipUnitIcon.Alive())
        {
            icondata?.Dispose();
            return;
        }

        _EquipUnitIcon.IconDataRef = icondata;
        (_EquipUnitIcon.overrideRarityIndex, _EquipUnitIcon.overrideFrameIndex) = (-1, -1);
    }
}
