using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>Explains a screen in up to three pictures.</summary>
public sealed class TipsDialog : GeneralDialogBase<TipsDialog>
{
    const string PrefabName = "PrefabTipsDialog";
    const int MostPages = 3;

    public UISA.Icon _TipsIcon = null!;

    readonly List<string> _AssetNames = [];
    int _ActivePage;
    Action? _whenRead;

    public static void Open(TipsType type)
    {
        if (Open(PrefabName, PrefabController.DirType.Dialog, true)) Registered!.Show(type);
    }

    /// <summary>Shows something that must not lie over a tip: once the one that is there has gone, or at once if there is none.</summary>
    public static void WhenRead(Action show)
    {
        if (Registered is { } tip) tip._whenRead += show;
        else show();
    }

    /// <summary>Leads to the next page, and from the last one out.</summary>
    public void OnButton_Close()
    {
        if (_ActivePage < _AssetNames.Count) ShowNext();
        else CloseDialog();
    }

    protected override void CloseFinished()
    {
        base.CloseFinished();
        if (!IsOpend) _whenRead?.Invoke();
    }

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadTips);

    void Show(TipsType type)
    {
        _ActivePage = 0;
        _AssetNames.Clear();
        _AssetNames.AddRange(Enumerable.Range(1, MostPages).Select(page => ResourceNames.DLImage($"Tips{(int)type:00}_{page:00}"))
            .Where(static name => AssetBundleController.ExistAsset(name.ToLowerInvariant())));
        if (_AssetNames.Count > 0) ShowNext();
    }

    void ShowNext() => IconManager.LoadIcon(_AssetNames[_ActivePage++], OnLoadTips);

    void OnLoadTips(IconDataRef? icon) => _TipsIcon.IconDataRef = icon;

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new TipsDialog { _TipsIcon = IconTemplate.Picture(800, 450).At(Point.Top, 0, -34) };
        dialog.tweenScale = DialogTemplate.Paper(
            872, 590, dialog._TipsIcon, Theme.Button("わかった", dialog.OnButton_Close).At(Point.Bottom, 0, 24).OnBackKey());
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }
}
