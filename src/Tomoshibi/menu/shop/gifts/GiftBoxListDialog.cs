/*
 * Lists the presents the server holds for the player and asks for them to be handed over.
 * OnStarted fetches the list behind a loading text, then UpdateUI derives the tabs, the order of
 * the rows and the ids that can be taken from Player.PresentList. Tabs and answers from the server
 * lead back to UpdateUI, which must run after each change of state. Rows find their present, and
 * ReceiveGift, through Instance.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>
/// The gift box, where the server keeps things until the player takes them: items, and memoria cards. They take one, or all
/// for which they have room.
/// </summary>
public sealed class GiftBoxListDialog : DialogBase
{
    /// <summary>
    /// Used both to open the dialog and in the template's path, so the two cannot drift apart.
    /// </summary>
    const string PrefabName = "PrefabGiftBoxListDialog";

    /// <summary>What the server hands out at once.</summary>
    const int MostAtOnce = 40;

    /// <summary>
    /// Set in OnCreated and not reset here when the box closes, so read it through Instance.
    /// </summary>
    static GiftBoxListDialog? _Instance;

    public ItemScrollLimited _ItemScrollLimited = null!;
    public SwitchUI _ButtonItem = null!;
    public SwitchUI _ButtonMemoria = null!;
    public Button _ButtonAllGet = null!;
    public Node _AttentionItem = null!;
    public Node _AttentionMemoria = null!;
    public Text _ItemNone = null!;
    public Node _DialogScreen = null!;
    public Node _LoadingScreen = null!;

    PresentCategoryType SelectCategory = PresentCategoryType.Item;
    /// <summary>
    /// Ids from both tabs, in the order of Player.PresentList. UpdateUI computes them anew.
    /// </summary>
    long[] _ReceivableIdList = [];

    /// <summary>The box that is open, or null.</summary>
    public static GiftBoxListDialog? Instance => _Instance.OrNull();

    /// <summary>The presents of the chosen tab: first those for which there is room.</summary>
    public UserPresentDefaultData[] PresentListData { get; private set; } = [];

    public static void Open() => Open<GiftBoxListDialog>(PrefabName, PrefabController.DirType.Dialog);

    /// <summary>
    /// The rows and Kept share this test, so they agree on what has run out.
    /// </summary>
    public static bool IsExpired(UserPresentDefaultData present) => !TimeUtil.IsInTerm(present.end_at);

    public void OnButtonItem() => Show(PresentCategoryType.Item);

    public void OnButtonMemoria() => Show(PresentCategoryType.Memoria);

    /// <summary>
    /// The ids were picked from Kept, so equal counts mean that nothing is left behind and no
    /// question is needed. With 12 presents and room for 10, the player is asked first. Both tabs
    /// are covered, whichever is shown.
    /// </summary>
    public void OnButtonAllGet()
    {
        if (_ReceivableIdList.Length == Kept().Count()) ReceiveGift(_ReceivableIdList);
        else ConfirmDialog.OpenReply("所持数上限", "所持数上限で受取不可のアイテム以外、すべて受け取りますか？", yes =>
        {
            if (yes) ReceiveGift(_ReceivableIdList);
        });
    }

    /// <summary>
    /// Sends at most MostAtOnce ids: of 55, the first 40 go out and 15 stay for another tap. Input
    /// is locked for the request. The callback draws from the player's state, so that must be up to
    /// date when it runs.
    /// </summary>
    public void ReceiveGift(params long[] ids) =>
        InputLock.Lock(MenuNetworkManager.Post_PresentReceive([.. ids.Take(MostAtOnce)], response =>
        {
            // The box may be gone when the answer comes. The message below is shown all the same,
            // since the presents have been handed over.
            if (this.Alive())
            {
                UpdateUI();
                // Whoever takes single presents goes on where they were.
                if (ids.Length > 1) _ItemScrollLimited.ScrollReset();
            }

            // The message follows what the server reports as removed from the box, not what was
            // asked for.
            switch (response.playercommon?.remove_data?.present_list)
            {
                case null or []: Log.Info("受け取り失敗"); break;
                case [var only]: ConfirmDialog.Open("確認", $"{only.name}を受け取りました", null); break;
                case var all: ConfirmDialog.Open("確認", $"{all.Length}件のアイテムを受け取りました", null); break;
            }
        }));

    /// <summary>Shows what the player's state says; the server is not asked.</summary>
    public void UpdateUI()
    {
        _ButtonItem.SetSwitchOn(SelectCategory == PresentCategoryType.Item);
        _ButtonMemoria.SetSwitchOn(SelectCategory == PresentCategoryType.Memoria);
        // The marks count every unexpired present, even one for which there is no room.
        _AttentionItem.Active = Has(PresentCategoryType.Item);
        _AttentionMemoria.Active = Has(PresentCategoryType.Memoria);

        // Must come before the button and the list, since both depend on these ids.
        _ReceivableIdList = FindReceivable();
        _ButtonAllGet.Interactable = _ReceivableIdList.Length > 0;
        // OrderBy is stable, so the server's order survives within both groups: if of presents 1
        // to 4 just 2 and 4 can be taken, the rows show 2, 4, 1, 3.
        PresentListData = [.. Kept().Where(present => present.category == (int)SelectCategory).OrderBy(present => _ReceivableIdList.Contains(present.id) ? 0 : 1)];
        var kind = SelectCategory == PresentCategoryType.Item ? "アイテム" : "翠環録";
        _ItemNone.Value = PresentListData.Length == 0 ? kind + "の贈りものはありません" : "";
        // Keeps the scroll position. Callers that want the top call ScrollReset afterwards.
        _ItemScrollLimited.RefreshAll(PresentListData.Length, _ItemScrollLimited.Scrolled);
    }

    /// <summary>
    /// The rows look up their present through Instance, so this must be set before the first
    /// UpdateUI.
    /// </summary>
    protected override void OnCreated() => _Instance = this;

    /// <summary>
    /// The screen stays hidden until the list has arrived. If the request fails, the box is
    /// destroyed, as there is nothing to show.
    /// </summary>
    protected override void OnStarted()
    {
        _AttentionItem.Active = _AttentionMemoria.Active = _DialogScreen.Active = false;
        InputLock.Lock(MenuNetworkManager.Post_GetPresentList(_ =>
        {
            if (!this.Alive()) return;

            (_LoadingScreen.Active, _DialogScreen.Active) = (false, true);
            // Nobody should look at an empty box while the other holds something.
            if (Kept().Any() && !Has(PresentCategoryType.Item)) SelectCategory = PresentCategoryType.Memoria;
            UpdateUI();
        }, _ => Node.OrNull()?.Destroy()));
    }

    /// <summary>What runs out while the box is open stays in it, but is neither shown nor sent.</summary>
    static IEnumerable<UserPresentDefaultData> Kept() => (Player.PresentList ?? []).Where(static present => !IsExpired(present));

    static bool Has(PresentCategoryType category) => Kept().Any(present => present.category == (int)category);

    /// <summary>All cards share one limit: after the first that has no room, none has.</summary>
    static long[] FindReceivable()
    {
        // Cards that still fit. It can be zero or less, and then no present with at least one card
        // passes.
        var room = MemoriaManager.GetMaxPossession() - (Player.memorias?.Length ?? 0);
        // The filter lowers room as it goes, so the presents must be walked once and in order, as
        // the collection expression does. With room for 3 and presents of 2, 2 and 1 cards, room
        // becomes 1, -1 and -2: the first passes, and the last does not, though it would fit by
        // itself.
        return
        [
            .. Kept().Where(present => present.type switch
            {
                UserPresentType.Item or UserPresentType.Gold => !ItemManager.IsOverMaxPossession(present.mst_id, present.amount),
                UserPresentType.Memoria => (room -= present.amount) >= 0,
                _ => true,
            }).Select(static present => present.id)
        ];
    }

    /// <summary>
    /// The scroll is reset last, because UpdateUI carries over the position of the other tab.
    /// </summary>
    void Show(PresentCategoryType category)
    {
        SelectCategory = category;
        UpdateUI();
        _ItemScrollLimited.ScrollReset();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        // Created first, since the tabs and buttons bind their handlers to it.
        var dialog = new GiftBoxListDialog();
        DialogTemplate.Title(out var plate).Value = "贈りもの";
        dialog._ButtonItem = TabTemplate.OnPaper("アイテム", 160, dialog.OnButtonItem);
        dialog._ButtonMemoria = TabTemplate.OnPaper("翠環録", 160, dialog.OnButtonMemoria);
        dialog._AttentionItem = TabTemplate.Attention(dialog._ButtonItem);
        dialog._AttentionMemoria = TabTemplate.Attention(dialog._ButtonMemoria);

        var list = ListTemplate.Vertical(GiftBoxItem.Build(), 924, 396).At(Point.Top, 6, -100);
        dialog._ItemScrollLimited = list._LimitedController;
        dialog._ButtonAllGet = Theme.Button("まとめて受け取る", dialog.OnButtonAllGet).Sized(300, 62).At(Point.Bottom, 0, 28);
        dialog._ItemNone = Theme.Label("", color: Theme.FaintInk).Filling(0, 60, 0, 60);
        var loading = Theme.Label("贈りものを運んでいます……", color: Theme.FaintInk).Filling();
        var screen = new UINode("Screen").Add(new CanvasGroup()).Filling().With(
            TabTemplate.Row([dialog._ButtonItem, dialog._ButtonMemoria], 176).At(Point.TopLeft, 44, -46), dialog._ItemNone, list, dialog._ButtonAllGet);
        (dialog._DialogScreen, dialog._LoadingScreen) = (screen.Node, loading.Node);
        // The loading text and the screen lie on the same paper, and OnStarted swaps them.
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1000, 610, loading, screen, plate,
            Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}

/// <summary>
/// Compared as numbers with the category the server sends, so the order of the names matters: Item
/// is 1 and Memoria 2.
/// </summary>
public enum PresentCategoryType { None, Item, Memoria }
