/*
 * Asks for confirmation before a bundle of things is sold, showing their icons, the total price
 * and, for cards, a warning. Open creates the dialog, lets Initialize fill it and registers the
 * owner's handler by name. The dialog sells nothing itself: OnButton_SaleItem calls that handler
 * and closes.
 */
namespace Tomoshibi;

/// <summary>Asks before several things are sold at once, and warns of cards that one would miss.</summary>
public sealed class ItemBundleSaleDialog : DialogBase
{
    const string PrefabName = "PrefabItemBundleSaleDialog";
    const float IconSize = 76;
    /// <summary>
    /// The two limits are compared differently: a rarity must be above this one, while a grade need
    /// only reach RareGrade. A card of rarity 3 counts as rare, and so does one of rarity 1 with
    /// grade 3.
    /// </summary>
    const int RareRarity = 2;
    const int RareGrade = 3;

    public Node _NormalView = null!;
    public Node _AttentionView = null!;
    public Text _AttentionMessage = null!;

    /// <summary>Gold, then copper, silver and gold coins.</summary>
    public ItemPriceLabel[] _PriceLabels = [];

    /// <summary>Hidden; each thing gets a copy.</summary>
    public CommonIcon _DummyItem = null!;

    public Button _SaleButton = null!;

    /// <summary>
    /// What the dialog was opened with; empty until Initialize has run.
    /// </summary>
    public RewardData[] Items { get; private set; } = [];

    /// <param name="methodSaleCB">The owner's handler that sells them.</param>
    public static void Open(RewardData[] items, Node owner, string methodSaleCB)
    {
        // If no dialog comes up, nothing is registered and the owner's handler is not called.
        if (Open<ItemBundleSaleDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.Initialize(items);
        dialog.SetCallBack(owner, methodSaleCB, "");
    }

    public void OnButton_SaleItem()
    {
        // A second tap while the dialog closes must not reach the owner, or the sale would be
        // asked for twice.
        if (IsClosing) return;

        SendMessageEnterCallback(0);
        OnButton_Close();
    }

    void Initialize(RewardData[] items)
    {
        Items = items;
        // The warning stands in the same place as the ordinary question, so exactly one of the two
        // is active. An empty text selects the question, and the sale button gets its ReadingPause
        // just for a warning.
        _AttentionMessage.Value = WarningFor(items);
        _AttentionView.Active = _AttentionMessage.Value.Length > 0;
        _NormalView.Active = !_AttentionView.Active;
        if (_AttentionView.Active) _SaleButton.Node.Add<ReadingPause>();

        ItemPriceLabel.ShowAll(_PriceLabels, ItemManager.GetSalePrice(items));

        // The template is inactive, and so are copies of it, hence each is switched on. They share
        // its parent, whose grid arranges them.
        _DummyItem.Node.Active = false;
        foreach (var item in items)
        {
            var icon = _DummyItem.Node.Copy(_DummyItem.Node.Parent);
            icon.Active = true;
            icon.Get<CommonIcon>()!.LoadIcon(item.reward_type, item.mst_id);
        }
    }

    /// <summary>Only cards are worth a warning.</summary>
    static string WarningFor(RewardData[] items)
    {
        // A single thing that is not a card is enough for no warning. An empty array gets past
        // this line, but finds no cards and ends up without a warning, too.
        if (Array.Exists(items, static item => item.reward_type != RewardType.Memoria)) return "";

        // The cards are looked up by id among those the player holds, because grade and use belong
        // to the card itself. The lookup splits them into equipped (true) and free (false); a
        // missing group is simply empty.
        var cards = (Player.memorias ?? []).Where(card => Array.Exists(items, item => item.id == card.id)).ToLookup(MemoriaManager.IsEquippedMemoria);
        // Rarity is examined among the free cards. An equipped card, rare or not, leads to the
        // second warning, and a bundle with both kinds shows two lines.
        var isRare = cards[false].Any(static card => MemoriaManager.GetRarity(card.mst_id) > RareRarity || MemoriaManager.GetGrade(card) >= RareGrade);
        List<string> warnings = [];
        if (isRare) warnings.Add("★３以上の翠環録が含まれます");
        if (cards[true].Any()) warnings.Add("編成中の翠環録が含まれます");
        return string.Join('\n', warnings);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var (normal, attention) = (Theme.Label("次のものを売却しますか？"), Theme.Label("", color: Theme.Closing));
        attention.Bold = true;
        var dialog = new ItemBundleSaleDialog
        {
            _NormalView = normal.Sized(700, 64).At(Point.Top, 0, -40).Node,
            _AttentionView = attention.Sized(700, 64).At(Point.Top, 0, -40).Node,
            _AttentionMessage = attention,
            _PriceLabels = [.. Enumerable.Range(0, 4).Select(static line => ItemPriceLabel.Build(320, onPaper: true).At(Point.Bottom, line % 2 * 360 - 180, 150 - line / 2 * 34))],
            _DummyItem = IconTemplate.Common(IconSize),
        };
        var sale = Theme.Button("売却", dialog.OnButton_SaleItem).At(Point.Bottom, 130, 34);
        dialog._SaleButton = sale;
        DialogTemplate.Title(out var plate).Value = "売却";
        // The area is two rows high, 2 × 76 + 10 = 162, which holds ten icons in five columns. The
        // hidden template lies in it so that its copies land in the grid.
        var things = new UINode("Things").Add(new GridLayout { CellSize = new(IconSize, IconSize), Spacing = new(14, 10), Columns = 5, ChildAlignment = Alignment.Center })
            .Sized(700, 2 * IconSize + 10).At(Point.Top, 0, -112).With(dialog._DummyItem);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            800, 500, plate, normal, attention, things, dialog._PriceLabels[0], dialog._PriceLabels[1], dialog._PriceLabels[2], dialog._PriceLabels[3],
            Theme.Button("やめる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(), sale));
    }
}
