namespace Tomoshibi;

/// <summary>The page of the header: both its views follow the player's state when they are told to.</summary>
public sealed class HeaderPageView : SubPageContent
{
    public MainHeaderParamView? _MainView;
    public SubHeaderParamView? _SubView;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => OnRefresh();

    public override void OnRefresh()
    {
        _MainView?.UpdateUserParam();
        _SubView?.UpdateUserParam();
    }
}
