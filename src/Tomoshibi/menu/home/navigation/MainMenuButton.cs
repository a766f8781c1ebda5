namespace Tomoshibi;

/// <summary>
/// The shelf with the areas of the menu, at the bottom of the screen. At home it is always there; over other pages the menu
/// button raises it.
/// </summary>
public sealed partial class MainMenuButton : Component
{
    public enum ContentType { Home, Quest, Formation, Unit, Memoria, Expedition, Summon, Other }

    static MainMenuButton? s_instance;

    public TweenPosition _MainMenuWindowTween = null!;
    public Node _MenuButton = null!;
    public TweenAlpha _BackScreen = null!;

    /// <summary>The lights of the areas.</summary>
    public SwitchUI[] _BottomButtons = [];

    /// <summary>Shows the <see cref="SideMenu"/> of an area.</summary>
    public WindowHost _SideMenus = null!;

    /// <summary>Shows whether the menu button raises the shelf or lowers it.</summary>
    public SwitchUI _MenuSign = null!;

    bool _IsOpen;

    /// <summary>Null outside the home scene.</summary>
    public static MainMenuButton? Instance => s_instance.OrNull();

    /// <summary>The shelf covers the lower edge.</summary>
    public bool IsOpen => _IsOpen;

    public void SetButtonSwitch(ContentType contentType, bool value)
    {
        ClearSelectButton();
        _BottomButtons[(int)contentType].SetSwitchOn(value);
    }

    public void ClearSelectButton()
    {
        foreach (var button in _BottomButtons) button.SetSwitchOn(false);
    }

    public void MenuButtonEnabled(bool enabled) => _MenuButton.Active = enabled;

    public void Play_OpenMainMenuTween()
    {
        SetOpen(true);
        _MainMenuWindowTween.PlayForward();
        if (MainMenuController.Instance is { } menu && menu.IsBackScreenOn())
        {
            BackScreenPlayForward();
            ShowSideMenu((ContentType)Array.FindIndex(_BottomButtons, static button => button.IsON));
        }
        else
        {
            BackScreenPlayReverse();
            // The home page has buttons of its own where the side menu would lie.
            ShowSideMenu(null);
        }
    }

    public void Play_CloseMainMenuTween()
    {
        SetOpen(false);
        _MainMenuWindowTween.PlayBackward();
        BackScreenPlayReverse();
        ShowSideMenu(null);
    }

    public void ClearAllMenu() => Play_CloseMainMenuTween();

    public void ClearBackScreen()
    {
        _BackScreen.JumpToStart();
        _BackScreen.Node.Active = false;
    }

    public void BackScreenPlayForward()
    {
        _BackScreen.Node.Active = true;
        _BackScreen.PlayForward();
    }

    public void BackScreenPlayReverse() => _BackScreen.PlayBackward();

    public void OnBackScreenFinished()
    {
        if (!_IsOpen) _BackScreen.Node.Active = false;
    }

    /// <summary>Raises the shelf, or lowers it; at home it stays.</summary>
    public void OnButton_MainMenu()
    {
        if (!_IsOpen) Play_OpenMainMenuTween();
        else if (MainMenuController.Instance is { } menu && menu.IsBackScreenOn()) Play_CloseMainMenuTween();
    }

    protected override void OnCreated()
    {
        s_instance = this;
        ClearBackScreen();
        MenuButtonEnabled(false);
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    void ShowSideMenu(ContentType? area)
    {
        var key = SideMenu.KeyOf(area);
        _SideMenus.NextWindow(_SideMenus.SearchStaticWindow(key) is null ? SideMenu.KeyOf(null) : key);
    }

    void SetOpen(bool isOpen)
    {
        _IsOpen = isOpen;
        _MenuSign.SetSwitchOn(isOpen);
    }
}
