/*
 * Shows a maintenance notice and keeps the open one in a static field. Reading Instance opens it
 * if need be, SetItemData then puts in the server's text and page address, and closing clears the
 * field so that the next read builds a new one.
 */
namespace Tomoshibi;

/// <summary>Says that the server is being worked on, with a way to the page that tells more.</summary>
public sealed class MaintenanceDialog : DialogBase
{
    const string PrefabName = "PrefabMaintenanceDialog";

    static MaintenanceDialog? _Instance;

    public Text _Message = null!;

    /// <summary>Only there when the server named a page.</summary>
    public Node _PageButton = null!;

    string _URL = "";

    /// <summary>The dialog, opened if it is not; null only without its template.</summary>
    public static MaintenanceDialog? Instance
    {
        get
        {
            // Even a null check on this property puts the dialog on the screen.
            Open();
            return _Instance.OrNull();
        }
    }

    public static void Open()
    {
        if (_Instance.Alive()) return;

        var copy = PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Dialog, true);
        _Instance = copy?.Get<MaintenanceDialog>();
    }

    public void SetItemData(string message, string url)
    {
        (_Message.Value, _URL) = (message, url);
        // With "" the button goes away; a later call with an address brings it back.
        _PageButton.Active = url.Length > 0;
    }

    public void OnButton_OpenUrl()
    {
        Log.Info($"OpenBrowzerCallBack url:{_URL}");
        Device.OpenAddress(_URL);
    }

    public override void OnButton_Close()
    {
        // Cleared before the base closes it, so that an Open from then on makes a new dialog
        // instead of settling for the one that is leaving.
        _Instance = null;
        base.OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MaintenanceDialog { _Message = DialogTemplate.Message("ただいまメンテナンス中です。\n終わるまで、しばらくお待ちください。") };
        DialogTemplate.Title(out var plate).Value = "メンテナンス";
        var page = Theme.Button("くわしく見る", dialog.OnButton_OpenUrl, ButtonLook.Night);
        dialog._PageButton = page.Node;
        // Open alone sets no address, so the button stays hidden until SetItemData brings one.
        page.Node.Active = false;
        var buttons = new UINode("Buttons")
            .Add(new HorizontalLayout { Spacing = 40, ChildAlignment = Alignment.Center })
            .Sized(600, 70).At(Point.Bottom, 0, 34);
        buttons.With(page, Theme.Button("閉じる", dialog.OnButton_Close).OnBackKey());
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Note(plate, dialog._Message, buttons));
    }
}
