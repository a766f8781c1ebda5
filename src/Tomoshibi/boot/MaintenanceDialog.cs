namespace Tomoshibi;

/// <summary>Says that the server is being worked on, with a way to the page that tells more.</summary>
public sealed class MaintenanceDialog : DialogBase
{
    const string PrefabName = "PrefabMaintenanceDialog";

    static MaintenanceDialog? _Instance;

    public Text _Message = null!;

    // Without an address from the server there is no page to open.
    string _URL = "";

    /// <summary>The dialog, opened if it is not; null only without its template.</summary>
    public static MaintenanceDialog? Instance
    {
        get
        {
            Open();
            return _Instance.OrNull();
        }
    }

    public static void Open()
    {
        if (!_Instance.Alive()) _Instance = PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Dialog, true)?.Get<MaintenanceDialog>();
    }

    public void SetItemData(string message, string url) => (_Message.Value, _URL) = (message, url);

    public void OnButton_OpenUrl()
    {
        Log.Info($"OpenBrowzerCallBack url:{_URL}");
        Device.OpenAddress(_URL);
    }

    public override void OnButton_Close()
    {
        _Instance = null;
        base.OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MaintenanceDialog { _Message = Theme.Label("ただいまメンテナンス中です。\n終わるまで、しばらくお待ちください。").Filling(48, 122, 48, 56) };
        DialogTemplate.Title(out var plate).Value = "メンテナンス";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            660, 400, plate, dialog._Message,
            Theme.Button("くわしく見る", dialog.OnButton_OpenUrl, ButtonLook.Night).At(Point.Bottom, -130, 34),
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 130, 34).OnBackKey()));
    }
}
