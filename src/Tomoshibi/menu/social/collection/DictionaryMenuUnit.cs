/*
 * Supplies the unit side of the dictionary: entries from the unit table, the request for the units
 * met, and the cells that draw them. A tap on a class tab goes through Flip to the base class,
 * which hides or shows that kind and builds the list anew. The cell asks the player's own units
 * whether a series is completed, and uses a made-up unit for the mark and the details.
 */
namespace Tomoshibi;

/// <summary>The dictionary of units.</summary>
public sealed class DictionaryMenuUnit : DictionaryMenu
{
    public void OnMask_Powerful() => Flip(UnitElementType.Powerful);
    public void OnMask_Tricky() => Flip(UnitElementType.Tricky);
    public void OnMask_Schemer() => Flip(UnitElementType.Schemer);
    public void OnMask_Negative() => Flip(UnitElementType.Negative);
    public void OnMask_Positive() => Flip(UnitElementType.Positive);
    public void OnMask_Ten() => Flip(UnitElementType.Ten);

    /// <summary>
    /// Rows without a release flag are left out, and so do not count in the total on the page
    /// either.
    /// </summary>
    protected override DictionaryEntry[] MakeEntries() =>
    [
        .. MstUnit.instance.list.Where(static row => row.releaseFlag > 0).Select(static row =>
            new DictionaryEntry(row.id, row.unitSeriesId, (int)row.battleType, row.dictionaryId, row.grade, row.rarity) { State = DictionaryState.Undiscovered }),
    ];

    /// <summary>
    /// An answer without a list becomes an empty one, which leaves the entries undiscovered but
    /// still puts a number in place of the question marks.
    /// </summary>
    protected override void Ask(Action<CollectionData[]> onAnswer) =>
        MenuNetworkManager.Post_CollectionUnit(response => onAnswer(response.units ?? []));

    protected override int SeriesOf(int mst_id) => UnitManager.GetSeriesID(mst_id);

    void Flip(UnitElementType element) => OnButtonElement((int)element);

    [Template(MenuPage.Folder + nameof(MenuPage.DictionaryUnit))]
    static Node Build()
    {
        var page = new DictionaryMenuUnit();
        // Six tabs make kinds 1 to 6 in the base class, which finds a kind's switch by its place
        // in this array.
        page._Masks = UnitPickerTemplate.ClassTabs(
            page.OnMask_Powerful, page.OnMask_Tricky, page.OnMask_Schemer, page.OnMask_Negative, page.OnMask_Positive, page.OnMask_Ten);
        return DictionaryTemplate.Page(page, columns: 7, iconSize: 120, kindPitch: 48,
            static icon => new UnitDictionaryCell { _UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon }) });
    }
}

/// <summary>A unit of the dictionary.</summary>
public sealed class UnitDictionaryCell : DictionaryCell
{
    public UnitIcon _UnitIcon = null!;

    protected override bool IsNew(DictionaryEntry entry) => NewItemInfoManager.instance.IsNew(UnitOf(entry));

    protected override bool IsCompleted(DictionaryEntry entry) =>
        (Player.units ?? []).Any(unit => UnitManager.GetSeriesID(unit.mst_id) == entry.SeriesId && UnitManager.GetCompleted(unit));

    /// <summary>
    /// The icon loads from the id alone, so no made-up unit is needed here.
    /// </summary>
    protected override void LoadPicture(DictionaryEntry entry) => _UnitIcon.LoadUnitIcon(entry.MstId);

    protected override void OpenDetails(DictionaryEntry entry) => UnitDetailDialog.Open(UnitOf(entry), Node, "", isDictionary: true);

    static Unit UnitOf(DictionaryEntry entry) => UnitManager.MakeDummyUnit(entry.MstId)!;
}
