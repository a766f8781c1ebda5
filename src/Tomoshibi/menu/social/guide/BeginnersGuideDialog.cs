/*
 * Shows web pages from the URL table under up to three tabs, with a checkbox for the banner on the
 * home page. OnStarted picks the rows and opens the first, and each tab loads its URL into the
 * same rectangle. The checkbox is written back only in OnButton_Close, which also lets go of the
 * web view, so each way out must pass through there.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The guide's pages, to leaf through, and whether the home page keeps its banner.</summary>
public sealed class BeginnersGuideDialog : DialogBase
{
    const string PrefabName = "PrefabBeginnersGuideDialog";
    /// <summary>
    /// Whatever text is stored under this key counts as "already told"; only its length is looked
    /// at.
    /// </summary>
    const string KEY_FIRST_HIDE_BEGINNERSICON = "key_first_hide_beginnersicon";
    const int GuideHides = 10401;

    public ToggleSA _IsDisplayIconToggle = null!;
    public UINode _WebViewRect = null!;
    public SwitchUI[] _Tabs = [];

    MstUrl.Param[] _UrlList = [];

    public static void Open(Node? go = null, string methodEnterCB = "", string methodCloseCB = "")
    {
        if (Open<BeginnersGuideDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetCallBack(go, methodEnterCB, methodCloseCB);
    }

    public void OnButton_First() => OnButton_Tab(0);

    public void OnButton_Second() => OnButton_Tab(1);

    public void OnButton_Third() => OnButton_Tab(2);

    [Handler]
    public void Callback_OnFinishLoadWebView() => Log.Info(nameof(Callback_OnFinishLoadWebView));

    /// <summary>Tells once where the guide can be found when its banner is gone.</summary>
    public void OnButton_BeginnersGuideClose()
    {
        // Closes at once if the banner stays or the player has been told before. Only the first
        // closing with the box unchecked goes on to the notice.
        if (_IsDisplayIconToggle.IsOn || PPlayerPrefs.GetString(KEY_FIRST_HIDE_BEGINNERSICON, "").Length > 0)
        {
            OnButton_Close();
            return;
        }

        // The web page is hidden before the notice opens, so that it doesn't lie over it.
        UrlManager.SetWebViewVisibility(false);
        var notice = MstMessageManager.GetMstMessageParam(GuideHides);
        ConfirmDialog.Open(notice?.title ?? "", notice?.message ?? "", () =>
        {
            // Marked in the callback and not earlier, so a notice that was never answered comes
            // again next time.
            Util.SetPlayerPrefsObject(KEY_FIRST_HIDE_BEGINNERSICON, true);
            if (this.Alive()) OnButton_Close();
        });
    }

    public override void OnButton_Close()
    {
        // Keeps the web view from being unlinked and the choice from being written twice.
        if (IsClosing) return;

        UrlManager.UnlinkWebView();
        // Asks for a banner update only if the choice differs from the stored one. Without game
        // data there is nowhere to keep it.
        if (MenuGameData.Instance is { } cache && cache.IsDisplayBeginnersGuideIcon != _IsDisplayIconToggle.IsOn)
            (cache.IsDisplayBeginnersGuideIcon, cache.IsNeedBannerUpdate) = (_IsDisplayIconToggle.IsOn, true);
        base.OnButton_Close();
    }

    protected override void OnStarted()
    {
        _UrlList = [.. MstUrl.instance.list.Where(static row => row.viewType == ViewType.BeginnersGuideDialog)];
        // Without game data the box begins checked, which also means that closing brings no
        // notice.
        _IsDisplayIconToggle.IsOn = MenuGameData.Instance?.IsDisplayBeginnersGuideIcon ?? true;
        // Tabs without a row are hidden: with two rows the third tab goes. Rows beyond the number
        // of tabs can't be reached.
        for (var tab = 0; tab < _Tabs.Length; tab++) TabTemplate.Area(_Tabs[tab]).Node.Active = tab < _UrlList.Length;
        if (_UrlList.Length == 0) Log.Error("マスターにURL表示先の設定がひとつもありませんでした");
        OnButton_Tab(0);
    }

    void OnButton_Tab(int idx)
    {
        // Also catches the call from OnStarted when the table has no rows; the page then stays
        // blank.
        if (idx < 0 || idx >= _UrlList.Length) return;

        for (var tab = 0; tab < _Tabs.Length; tab++) _Tabs[tab].SetSwitchOn(tab == idx);
        UrlManager.LoadWebView(_UrlList[idx].url, _WebViewRect, Node, nameof(Callback_OnFinishLoadWebView));
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new BeginnersGuideDialog { _WebViewRect = new UINode("Page"), _IsDisplayIconToggle = Theme.CheckBox("野営地に旅の手引きを出しておく", 420) };
        dialog._WebViewRect.Stretch(36, 108, 36, 104);
        dialog._Tabs =
        [
            TabTemplate.OnPaper("はじめに", 190, dialog.OnButton_First),
            TabTemplate.OnPaper("戦いの心得", 190, dialog.OnButton_Second),
            TabTemplate.OnPaper("仲間の育てかた", 190, dialog.OnButton_Third),
        ];
        DialogTemplate.Title(out var plate).Value = "旅の手引き";
        var paper = DialogTemplate.Paper(1080, 660, plate, TabTemplate.Row(dialog._Tabs, 200).At(Point.Top, 0, -46),
            dialog._IsDisplayIconToggle.At(Point.BottomLeft, 40, 32),
            Theme.Button("閉じる", dialog.OnButton_BeginnersGuideClose, ButtonLook.Night).At(Point.BottomRight, -36, 26).OnBackKey());
        paper.Node.Children.Add(dialog._WebViewRect);
        return DialogTemplate.Popup(PrefabName, dialog, paper);
    }
}
