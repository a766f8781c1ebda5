/*
 * Lets the player choose among the destinations on offer and sends the chosen id to the owner's
 * handler. Open creates the dialog, OnCreated publishes it as Instance, and OnStarted fills the
 * list. The rows are not given their data: they read Items through Instance and report a tap to
 * SelectStage by position.
 */
namespace Tomoshibi;

/// <summary>Where to send the party.</summary>
public sealed class ExpeditionStageSelectDialog : DialogBase
{
    const string PrefabName = "PrefabExpeditionStageSelectDialog";

    public ItemScrollLimited ItemScrollLimited = null!;

    static ExpeditionStageSelectDialog? s_instance;

    public static ExpeditionStageSelectDialog? Instance => s_instance.OrNull();

    public List<MstExpedition.Param> Items { get; private set; } = [];

    /// <param name="enterMethod">The owner's handler that gets the destination's number.</param>
    public static void Open(Node owner, string enterMethod)
    {
        // While a dialog is up, a second call does nothing, and the first owner keeps the
        // callback.
        if (Instance is null) Open<ExpeditionStageSelectDialog>(PrefabName, PrefabController.DirType.Dialog)?.SetCallBack(owner, enterMethod, "");
    }

    public void SelectStage(int position)
    {
        // An offer can end while the list is open. Then the owner hears nothing, and the dialog
        // stays open with a new list.
        if (!ExpeditionManager.IsOffered(Items[position]))
        {
            NotificationMessage.Open("この遠征先へは、もう行けません");
            ShowList();
            return;
        }

        SendMessageEnterCallback(Items[position].id);
        OnButton_Close();
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => ShowList();

    void ShowList()
    {
        // Items has to be replaced before the refresh, because the rows look up their destination
        // in it.
        Items = MstExpedition.instance.list.FindAll(ExpeditionManager.IsOffered);
        ItemScrollLimited.RefreshAll(Items.Count);
        ItemScrollLimited.ScrollReset();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new ExpeditionStageSelectDialog();
        DialogTemplate.Title(out var plate).Value = "遠征先";
        var list = ListTemplate.Vertical(ExpeditionStageSelectListItem.Build(), 944, 480).At(Point.Top, 6, -56);
        dialog.ItemScrollLimited = list._LimitedController;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1020, 590, list, plate, Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey()));
    }
}
