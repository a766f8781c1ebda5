using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>Opens the help that the tables hold for a page: a page in the game, one in the browser, or a mail.</summary>
public sealed class HelpButton : Component
{
    public UrlType _UrlType;

    /// <summary>The page that carries the button.</summary>
    public ViewType _RootView;

    MstUrl.Param? _help;

    /// <summary>In the game.</summary>
    public void OnButton_OpenView()
    {
        if (_help is not { } help || !CheckAvailable(help)) Log.Info($"利用不可です {_RootView} {_UrlType}");
        else if (help.urlType == UrlType.MailTo) ContactMail.Open(help.url);
        else UrlManager.OpenWebViewDialog(help.title, help.url);
    }

    /// <summary>In the system's browser.</summary>
    public void OnButton_OpenBrowser()
    {
        if (_help is { } help && CheckAvailable(help)) UrlManager.OpenBrowser(help.title, help.url);
        else Log.Info($"利用不可です {_RootView} {_UrlType}");
    }

    /// <summary>A page's button for its help, at the upper right.</summary>
    public static Component Build(ViewType page, UrlType type = UrlType.Help)
    {
        var help = new HelpButton { _UrlType = type, _RootView = page };
        return Theme.RoundButton("Guide", help.OnButton_OpenView).Sized(52, 52).At(Point.TopRight, -24, -72).Node.Add(help);
    }

    protected override void OnCreated()
    {
        // There is one mail address for all pages.
        _help = MstUrl.instance.list.Find(row => row.urlType == _UrlType && (row.viewType == _RootView || _UrlType == UrlType.MailTo));
        if (_help is null) Log.Error($"マスターに該当情報がありませんでした {_RootView} {_UrlType}");
    }

    static bool CheckAvailable(MstUrl.Param help) => help.isActive
        && (TimeUtil.IsNullOrEmpty(help.endAt)
            || (TimeUtil.IsNullOrEmpty(help.startAt) ? TimeUtil.IsInTerm(help.endAt) : TimeUtil.IsInTerm(help.startAt, help.endAt)));
}
