namespace Tomoshibi;

/// <summary>The units that others lend for the next quest. Its filter is one element's tab, or "Ten" for all elements.</summary>
public sealed class SupportFilterList : SortedFilterList<SupportCandidate, SupportSort.Type, UnitFilterType>
{
    public SupportFilterList() : base(SupportSort.Type.Login, GameSort.OrderType.ASC, UnitFilterType.DefaultALL) =>
        Filter = UnitFilterType.Ten;

    protected override IEnumerable<SupportCandidate> Source =>
        MenuGameData.Instance?.CommonSupportLists[BitOperations.Log2((uint)Filter)] ?? [];

    // Sorting is stable: friends move up and keep their order.
    public override List<SupportCandidate> Sorting() =>
        Items = [.. base.Sorting().OrderByDescending(candidate => candidate.support_user?.is_friend)];

    protected override long IdOf(SupportCandidate candidate) => UnitOf(candidate)?.id ?? 0;

    protected override bool Passes(SupportCandidate candidate) =>
        UnitOf(candidate) is { } unit && MstUnit.instance.Search(unit.mst_id) is { } row
        && (Filter == UnitFilterType.Ten || Filter.Shows(row.battleType));

    protected override Func<SupportCandidate, long>? Key => Index switch
    {
        SupportSort.Type.Login => candidate => TimeOf(candidate.support_user?.logged_in_at),
        SupportSort.Type.Level => candidate => UnitOf(candidate)?.level ?? 0,
        _ => null,
    };

    protected override IEnumerable<SupportCandidate> ThenBy(IOrderedEnumerable<SupportCandidate> sorted)
    {
        if (Index != SupportSort.Type.Level) return sorted;

        return Order == GameSort.OrderType.ASC
            ? sorted.ThenBy(candidate => UnitOf(candidate)?.mst_id).ThenBy(candidate => TimeOf(UnitOf(candidate)?.created_at))
            : sorted.ThenByDescending(candidate => UnitOf(candidate)?.mst_id).ThenByDescending(candidate => TimeOf(UnitOf(candidate)?.created_at));
    }

    static Unit? UnitOf(SupportCandidate candidate) => candidate.support_unit?.unit;
}

/// <summary>What supporters can be sorted by.</summary>
public static class SupportSort
{
    public enum Type { Login, Level, Max }

    static readonly string[] s_typeTexts = ["ログイン順", "Lv順"];

    public static string ToTypeText(Type sort_id) => s_typeTexts.ElementAtOrDefault((int)sort_id) ?? "";

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", s_typeTexts, (int)type, owner, methodEnterCB);
}
