using System.Globalization;

namespace Tomoshibi;

/// <summary>A unit in its frame, with the line that its list is sorted by.</summary>
public sealed class UnitIcon : IconBase
{
    /// <summary>Who holds an icon for so long sees the unit's details.</summary>
    public const float HoldSeconds = 0.45f;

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
            IconManager.LoadIcon(_Icon, UnitManager.GetIconResourceName(unit), OnLoadIcon);
            return;
        }

        // Gives up a picture that is still being loaded for the unit from before.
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

    /// <summary>Lights the heart if that unit is the one that is seen, and remembers it for when its list scrolls.</summary>
    public void ShowFavorite(long unitId, bool isFavorite)
    {
        if (Unit?.id != unitId) return;

        Unit.is_favorite = isFavorite;
        _Icon.overrideOverTalentIndex = isFavorite ? 1 : 0;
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
        SetMarks(_Icon, Unit);
        _Icon.overrideOverTalentIndex = Unit.is_favorite ? 1 : 0;
    }

    /// <summary>Frames a picture of the unit, and shows its class and how far it has grown.</summary>
    public static void SetMarks(UISA.Icon icon, Unit unit)
    {
        icon.overrideFrameIndex = UnitManager.GetSphereBoardRank(unit) + 1;
        icon.overrideClassIndex = (int)UnitManager.GetClass(unit.mst_id);
        icon.overrideRarityIndex = UnitManager.GetRarityGradeIndex(unit.mst_id);
        icon.overrideOverTalentIndex = 0;
        icon.overrideAwakeIndex = UnitManager.GetAwakeRank(unit) + 1;
    }

    /// <summary>A unit of a list: chosen or not, with the line and the marks.</summary>
    /// <param name="isOwn">Units of other players don't say how they could grow.</param>
    public static UnitIcon Build(float size, bool isOwn = true)
    {
        var icon = IconTemplate.Icon(size).Filling();
        icon.RaycastTarget = false;
        var label = IconTemplate.Line(size);
        // Behind the icon, whose stars and marks stay on top.
        var selected = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        selected.RaycastTarget = false;
        var notice = Theme.Picture("BadgeDot").Sized(18, 18).At(Point.TopRight, 5, 5);
        var unit = new UnitIcon { _Icon = icon, _Label = label, _Info = label.Node, _Selected = selected.Node };
        if (!isOwn) return new UINode("Unit").Add(unit).Filling().With(selected, icon.With(label));

        unit._NoticeIcon = notice.Node;
        return new UINode("Unit").Add(unit).Filling().With(selected, icon.With(label), notice);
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
