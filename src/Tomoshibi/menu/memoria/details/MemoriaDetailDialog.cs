namespace Tomoshibi;

/// <summary>Shows one memoria card in full, and lets the player lock it if it is theirs. There is only one at a time.</summary>
public sealed class MemoriaDetailDialog : DialogBase
{
    const string PrefabName = "PrefabMemoriaDetailDialog";

    static MemoriaDetailDialog? _Instance;

    public MemoriaViewEasy _MemoriaDataView = null!;

    /// <summary>On: the card can't be fused or sold.</summary>
    public SwitchUI _LockIcon = null!;

    public Node _LockButton = null!;

    bool _IsDictionary;

    /// <summary>The dialog's own copy of the card.</summary>
    public Memorial? Memoria { get; private set; }

    /// <param name="methodCloseCB">The owner's handler that hears when the dialog closes; empty for none.</param>
    /// <param name="isDictionary">Shows the card as it is at its highest level.</param>
    public static void Open(Memorial? memoria, Node? owner, string methodCloseCB, bool isDictionary = false)
    {
        if (memoria is null || CreateInstance() is not { } dialog) return;

        dialog._IsDictionary = isDictionary;
        dialog.SetDetailData(memoria);
        dialog.SetCallBack(owner, "", methodCloseCB);
        dialog.UpdateLock();
        if (isDictionary) NewItemInfoManager.instance.Check(memoria);
        Log.Info($"memoria id:{memoria.id} mstId:{memoria.mst_id}");
    }

    /// <summary>Shows a card that the player doesn't have.</summary>
    public static void Open(int memoria_mst_id, Node? owner, string methodCloseCB, bool isDictionary = false) =>
        Open(MemoriaManager.MakeDummyMemoria(memoria_mst_id), owner, methodCloseCB, isDictionary);

    public void OnLockChange()
    {
        if (_IsDictionary || Owned is not { } memoria) return;

        InputLock.Lock(MenuNetworkManager.Post_MemoriaLock(memoria.id, memoria.protect < 1, response =>
        {
            // The answer may have brought a new record of the card.
            if (MemoriaManager.GetMemoria(memoria.id) is { } changed) changed.protect = response.is_protect ? 1 : 0;
            NotificationMessage.Open(response.is_protect ? "翠環録をロックしました" : "翠環録のロックを解除しました");
            if (this.Alive()) UpdateLock();
        }));
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    static MemoriaDetailDialog? CreateInstance() =>
        _Instance.Alive() && !_Instance.IsClosing ? _Instance : _Instance = Open<MemoriaDetailDialog>(PrefabName, PrefabController.DirType.Dialog);

    Memorial? Owned => Memoria is { id: > 0 } ? MemoriaManager.GetMemoria(Memoria.id) : null;

    void SetDetailData(Memorial memoria)
    {
        Memoria = MemoriaManager.MakeMemoria(memoria);
        if (_IsDictionary) Memoria.level = MemoriaManager.GetLevelCap(memoria);
        _LockButton.Active = !_IsDictionary && Owned is not null;
        _MemoriaDataView.SetMemoriaData(Memoria);
    }

    void UpdateLock()
    {
        if (Owned is { } memoria) _LockIcon.SetSwitchOn(memoria.protect > 0);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MemoriaDetailDialog { _MemoriaDataView = MemoriaViewTemplate.OnPaper().At(Point.Top, 0, -44) };
        var story = dialog._MemoriaDataView._Description = Theme.Label("", Theme.ButtonText, Theme.FaintInk, Alignment.TopLeft).Sized(484, 62).At(Point.Top, 0, -456);
        var button = LockTemplate.Build(dialog.OnLockChange, out dialog._LockIcon).At(Point.BottomLeft, 42, 34);
        dialog._LockButton = button.Node;
        DialogTemplate.Title(out var plate).Value = "翠環録";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            600, 630, plate, dialog._MemoriaDataView, story, button,
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.BottomRight, -42, 30).OnBackKey()));
    }
}
