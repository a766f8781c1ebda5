/*
 * Shows the player's own card and lets them change name and comment, with ways to the icon menu
 * and the support page. Load waits for the user's data and fills the fields, the card and the
 * start values. Against those start values OnChanged decides whether there is something to save,
 * and Button_Save what has to be sent. Comment and name are separate requests, sent one after the
 * other; TellSaved ends the chain and loads everything anew.
 */
using Tomoshibi.Game.Scene;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The player's own card, on which name, words and icon can be changed.</summary>
public sealed class MyProfileDialog : GeneralDialogBase<MyProfileDialog>
{
    const string PrefabName = "PrefabMyProfileDialog";
    const int NameHint = 10201;

    // Parts of emoji that are nothing to see by themselves: a name of them alone would be invisible.
    const char EmojiJoiner = '\u200D';
    /// <summary>
    /// Both are single chars, no surrogates, so OnEndEdit has to name them to remove them.
    /// </summary>
    const char EmojiColour = '\uFE0F';

    public InputFieldSA _UserName = null!;
    public InputFieldSA _UserComment = null!;
    public ProfileCard _Card = null!;
    public ButtonSA _ButtonSave = null!;

    /// <summary>
    /// The values last loaded or saved, not those in the fields.
    /// </summary>
    string _StartName = "";
    string _StartComment = "";

    public static void Open() => Open(PrefabName, PrefabController.DirType.Dialog, true);

    /// <summary>Emoji would be empty boxes for the others.</summary>
    public void OnEndEdit(string text)
    {
        // Both fields are cleaned whichever was left, as the text alone doesn't tell. A character
        // beyond U+FFFF consists of two surrogates and both go: "A" followed by such an emoji is
        // three chars and becomes "A".
        foreach (var field in new[] { _UserName, _UserComment })
            field.Value = new([.. field.Value.Where(static letter => !char.IsSurrogate(letter) && letter is not (EmojiJoiner or EmojiColour))]);
    }

    /// <summary>While the player types, too.</summary>
    public void OnChanged(string text) => _ButtonSave.Interactable = _UserName.Value != _StartName || _UserComment.Value != _StartComment;

    /// <summary>Saves the comment first, then the name, with one notice for both.</summary>
    public void Button_Save()
    {
        // The name waits for the comment's answer, so the notice comes only after the last
        // request.
        if (_UserComment.Value == _StartComment) SaveName();
        else InputLock.Lock(MenuNetworkManager.Post_Change_textUser_Comment(_UserComment.Value, _ =>
        {
            // Remembered at once, because the name may still be refused as empty or its price
            // declined. The next press then doesn't send the comment again.
            _StartComment = _UserComment.Value;
            if (_UserName.Value == _StartName) TellSaved();
            else SaveName();
        }));
    }

    public void OnButtonIconChange() => PlayerIconSelectListMenu.Open(_Card._PlayerIcon);

    /// <summary>
    /// Without a MainMenuController the comparison yields null rather than false, and the dialog
    /// merely closes.
    /// </summary>
    public void OnButtonChangeSupport()
    {
        CloseDialog();
        // A player who is on that page already keeps their unsaved changes.
        if (MainMenuController.Instance?.IsMenuMonikerMatchAddress(MenuPage.FormationSupport.Main.Address) == false)
            MainMenuButton.Instance?.OnButton_FormationSupport();
    }

    public void Button_Close() => CloseDialog();

    protected override void OnStart()
    {
        _ButtonSave.Interactable = false;
        // Offline, nothing is loaded and saving stays disabled until a field is changed.
        if (MenuNetworkManager.IsOnline) StartRoutine(Load());
    }

    IEnumerator Load()
    {
        while (Player.GetUser() is null) yield return null;

        var user = Player.GetUser()!;
        (_StartName, _StartComment) = (user.name ?? "", user.comment ?? "");
        (_UserName.Value, _UserComment.Value) = (_StartName, _StartComment);
        // The fields equal the start values again, both at the first loading and after a save.
        _ButtonSave.Interactable = false;
        // Without arena data or wins the card shows a dash; 25 wins become "25勝".
        var wins = Player.Arena?.total_arena_win_count ?? 0;
        _Card.Show(user, Player.Arena, wins > 0 ? $"{wins:N0}勝" : "-", isFriend: false);
        var arena = UserManager.GetPartyData(PartyType.Arena);
        // Keeps four places even when the party or a slot is missing, so each unit stays in its
        // position on the card.
        TeamUnitSlot?[] fighters = [arena?.slot1, arena?.slot2, arena?.slot3, arena?.slot4];
        _Card.ShowUnits(
            ProfileCard.UnitsOf(Player.SupportUnit), Array.ConvertAll(fighters, static slot => slot is null ? null : UnitManager.GetUnit(slot.unit_id)));
        Node.FindComponent<MainHeaderParamView>()?.UpdateUserParam();
    }

    /// <summary>
    /// An empty name is refused, the first change is sent without asking, and a later one needs the
    /// player's yes to the price. If Price finds none, nothing is sent.
    /// </summary>
    void SaveName()
    {
        if (_UserName.Value.Length == 0) ConfirmDialog.Open("エラー", "プレイヤー名が空欄です。", null);
        else if (Player.IsUserNameChangeFirst) SendName();
        else if (Price() is { } price) ConfirmDialog.OpenReply("確認", $"{price.Name} を{price.Amount}個消費して、名前を変更しますか？", yes =>
        {
            if (yes) SendName();
        });
    }

    // The shop below shows the stones that a new name may have cost.
    void SendName() => InputLock.Lock(MenuNetworkManager.Post_Change_textUser_name(_UserName.Value, _ =>
    {
        MainMenuController.Instance?.RefreshView();
        TellSaved();
    }));

    /// <summary>
    /// The notice appears even if the dialog is gone when the answer comes; the reloading needs a
    /// living dialog to run on.
    /// </summary>
    void TellSaved()
    {
        ConfirmDialog.Open("確認", "プロフィールを更新しました", null);
        if (this.Alive()) StartRoutine(Load());
    }

    /// <summary>
    /// An amount of 0 counts as missing, not as free: it is logged and returns null, just like an
    /// item without a master row.
    /// </summary>
    static (string Name, int Amount)? Price()
    {
        var amount = MstConstant.Int(MstConstantType.USE_VEL_FOR_USER_NAME_CHANGE);
        if (amount > 0 && MstItem.instance.Search(MstConstant.Int(MstConstantType.VEL_ITEMID_FOR_USER_NAME_CHANGE)) is { } row) return (row.name, amount);

        Log.Error("Consume Item Not Found");
        return null;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MyProfileDialog { _Card = ProfileCard.Build() };
        dialog._UserName = Theme.Field("名前", 10).Sized(250, 56).At(Point.TopLeft, 50, -52);
        dialog._UserComment = Theme.Field("ひとこと", 30, Theme.SmallText).Sized(574, 56).At(Point.TopRight, -50, -52);
        foreach (var field in new[] { dialog._UserName, dialog._UserComment })
        {
            // Each handler serves both fields and looks at both, so neither needs to know its
            // sender.
            field.Changed.Bind(dialog.OnChanged);
            field.EditEnded.Bind(dialog.OnEndEdit);
        }

        dialog._ButtonSave = Theme.Button("保存する", dialog.Button_Save).At(Point.Bottom, 0, 26);
        var lent = Theme.Button("仲間を替える", dialog.OnButtonChangeSupport, ButtonLook.Paper).Sized(180, 50).At(Point.BottomRight, -50, 32);
        // The tutorial hides the button, as it leads to another page.
        dialog._Card.Node.Add(new DisactiveOnTutorial { _DisactiveObj = lent.Node });
        DialogTemplate.Title(out var plate).Value = "プロフィール";
        dialog.tweenScale = DialogTemplate.Paper(
            940, 590, plate, dialog._UserName, dialog._UserComment,
            Theme.Label(MstMessageManager.GetMessage(NameHint), Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(700, 26).At(Point.TopLeft, 54, -112),
            dialog._Card.At(Point.Top, 0, -150),
            Theme.Button("アイコン", dialog.OnButtonIconChange, ButtonLook.Paper).Sized(120, 44).At(Point.TopLeft, 192, -228),
            lent, Theme.Button("閉じる", dialog.Button_Close, ButtonLook.Night).At(Point.Bottom, -250, 26).OnBackKey(), dialog._ButtonSave);
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
