using System.Globalization;

namespace Tomoshibi;

/// <summary>A unit in its frame, with the line that its list is sorted by.</summary>
public sealed class UnitIcon : IconBase
{
    const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Holds the line; gone where none applies.</summary>
    public Node? _Info;

    public Text? _Label;
    public Node? _Selected;

    /// <summary>The unit can grow: an evolution, an awakening or a place on its board.</summary>
    public Node? _NoticeIcon;

    public Unit? Unit { get; private set; }

    /// <summary>There is somebody to be seen.</summary>
    public bool IsEnabledIcon { get; private set; }

    public void LoadUnitIcon(Unit? unit)
    {
        Unit = unit;
        IsEnabledIcon = unit is { mst_id: > 0 };
        if (IsEnabledIcon)
        {
            IconManager.LoadIcon(UnitManager.GetIconResourceName(unit), OnLoadIcon);
            return;
        }

        // A picture that is still on its way belongs to somebody else.
        IconManager.DelegateUnlink(OnLoadIcon);
        _Icon.IconDataRef = null;
    }

    public void LoadUnitIcon(int mst_unit_id) => LoadUnitIcon(UnitManager.MakeDummyUnit(mst_unit_id));

    /// <summary>Fills an icon of a list of the player's units.</summary>
    public void SetItemData(Unit? unit, UnitSort.Type sortType, int index)
    {
        SetItem(unit, index);
        if (unit is null || !_Label.Alive()) return;

        if (LabelOf(unit, sortType) is { } label) _Label.Value = label;
        else Show(_Info, false);
        Show(_NoticeIcon, CanGrow(unit));
    }

    public void SetSelectedMask(bool isSelected) => Show(_Selected, isSelected);

    /// <param name="filter">The unit can't be chosen.</param>
    public void SetFilterMask(bool filter)
    {
        if (Node.Get<Button>() is { } button) button.Interactable = !filter;
    }

    public override void Release()
    {
        IsEnabledIcon = false;
        SetSelectedMask(false);
        base.Release();
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (Unit is null)
        {
            icondata?.Dispose();
            return;
        }

        _Icon.IconDataRef = icondata;
        _Icon.overrideFrameIndex = UnitManager.GetSphereBoardRank(Unit) + 1;
        _Icon.overrideClassIndex = (int)UnitManager.GetClass(Unit.mst_id);
        _Icon.overrideRarityIndex = UnitManager.GetRarityGradeIndex(Unit.mst_id);
        _Icon.overrideOverTalentIndex = Unit.is_favorite ? 1 : 0;
        _Icon.overrideAwakeIndex = UnitManager.GetAwakeRank(Unit) + 1;
    }

    static string? LabelOf(Unit unit, UnitSort.Type sortType) => sortType switch
    {
        UnitSort.Type.New => DateOf(unit),
        UnitSort.Type.Rarity or UnitSort.Type.Level or UnitSort.Type.Favorite => $"Lv. {unit.level}",
        UnitSort.Type.FavoriteLevel => $"貢献度Lv. {unit.favorite_level}",
        UnitSort.Type.AdditionalLevel => $"解放Lv. {UnitManager.GetOpenSphereBoardNum(unit) / 10}",
        UnitSort.Type.Awake => $"覚醒Lv. {unit.awake_level}",
        UnitSort.Type.HP => $"HP {UnitManager.GetTotalHP(unit, 0)}",
        UnitSort.Type.Attack => $"ATK {UnitManager.GetTotalAttack(unit, 0)}",
        UnitSort.Type.Defense => $"DEF {UnitManager.GetTotalDefence(unit, 0)}",
        UnitSort.Type.Speed => $"SPD {UnitManager.GetTotalAgility(unit, 0)}",
        _ => null,
    };

    static string DateOf(Unit unit) =>
        DateTime.TryParseExact(unit.created_at, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? $"{date.Year}/{date.Month}/{date.Day}"
            : "";

    static bool CanGrow(Unit unit) =>
        (UnitManager.IsEvolution(unit) >= 1 && !UnitManager.IsCheckElecCostOver(unit))
        || UnitManager.GetIsAbleToAwake(unit) || UnitManager.GetIsAbleToSphereBoardOpen(unit);

    static void Show(Node? part, bool isShown)
    {
        if (part.Alive()) part.Active = isShown;
    }

    void SetItem(Unit? unit, int index)
    {
        Index = index;
        LoadUnitIcon(unit);
        SetSelectedMask(false);
        SetFilterMask(false);
        Show(_NoticeIcon, false);
        Show(_Info, unit is not null);
    }
}
