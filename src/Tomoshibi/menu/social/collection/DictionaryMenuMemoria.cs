/*
 * Supplies the card side of the dictionary: the entries from the card table, the request for what
 * the player has met, and the cells that draw a card. The base class calls MakeEntries first and
 * shows the result, then calls Ask and marks the entries by series when the answer comes. Build
 * ties page, tabs and cells together.
 */
namespace Tomoshibi;

/// <summary>The dictionary of memoria cards.</summary>
public sealed class DictionaryMenuMemoria : DictionaryMenu
{
    public void OnAttack() => OnButtonElement((int)EquipmentType.Attacker);
    public void OnDefense() => OnButtonElement((int)EquipmentType.Defender);
    public void OnSupport() => OnButtonElement((int)EquipmentType.Supporter);
    public void OnMaterial() => OnButtonElement((int)EquipmentType.StrengthOnly);

    /// <summary>
    /// The state has to be given: the zero value of the enum is Possessed, so entries would look
    /// owned until the server answers.
    /// </summary>
    protected override DictionaryEntry[] MakeEntries() =>
    [
        .. MstEquipment.instance.list.Where(static row => row.releaseFlag > 0).Select(static row =>
            new DictionaryEntry(row.id, row.equipmentSeriesId, (int)row.equipmentType, row.dictionaryId, row.grade, row.rarity) { State = DictionaryState.Undiscovered }),
    ];

    protected override void Ask(Action<CollectionData[]> onAnswer) =>
        MenuNetworkManager.Post_CollectionMemoria(response => onAnswer(response.memorias ?? []));

    protected override int SeriesOf(int mst_id) => MemoriaManager.GetSeriesID(mst_id);

    [Template(MenuPage.Folder + nameof(MenuPage.DictionaryMemoria))]
    static Node Build()
    {
        var page = new DictionaryMenuMemoria();
        // The order is binding. The base class takes the switch at place i for kind i + 1 and
        // counts kinds above 4 as the fourth.
        page._Masks =
        [
            TabTemplate.OnPlace("攻撃", 80, page.OnAttack),
            TabTemplate.OnPlace("防御", 80, page.OnDefense),
            TabTemplate.OnPlace("支援", 80, page.OnSupport),
            TabTemplate.OnPlace("素材", 80, page.OnMaterial),
        ];
        return DictionaryTemplate.Page(page, columns: 5, iconSize: 152, kindPitch: 88,
            static icon => new MemoriaDictionaryCell { _MemoriaIcon = icon.Node.Add(new MemoriaSelectIcon { _Icon = icon }) });
    }
}

/// <summary>A card of the dictionary.</summary>
public sealed class MemoriaDictionaryCell : DictionaryCell
{
    public MemoriaSelectIcon _MemoriaIcon = null!;

    protected override bool IsNew(DictionaryEntry entry) => NewItemInfoManager.instance.IsNew(CardOf(entry));

    /// <summary>
    /// Any card of the series will do: one completed card marks all forms of it that are known.
    /// </summary>
    protected override bool IsCompleted(DictionaryEntry entry) =>
        (Player.memorias ?? []).Any(card => MemoriaManager.GetSeriesID(card.mst_id) == entry.SeriesId && MemoriaManager.GetCompleted(card));

    protected override void LoadPicture(DictionaryEntry entry) => _MemoriaIcon.LoadMemoriaIcon(CardOf(entry));

    protected override void OpenDetails(DictionaryEntry entry) => MemoriaDetailDialog.Open(CardOf(entry), Node, "", isDictionary: true);

    /// <summary>
    /// An entry holds just the id, while the mark, the picture and the details want a card, so one
    /// is made up from it.
    /// </summary>
    static Memorial CardOf(DictionaryEntry entry) => MemoriaManager.MakeDummyMemoria(entry.MstId)!;
}
