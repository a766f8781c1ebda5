using static Tomoshibi.MainMenuButton;

namespace Tomoshibi;

/// <summary>The nearest places of an area. They come beside the shelf when it is raised over one of the area's pages.</summary>
public abstract class SideMenu : SubPageContent
{
    protected static MainMenuController Menu => MainMenuController.Instance!;

    protected static MainMenuButton Shelf => MainMenuButton.Instance!;

    /// <param name="area">Null for no menu: some areas have none, and none is shown while the shelf is down.</param>
    public static WinMoniker KeyOf(ContentType? area) => new($"Side/{area}", MonikerIndex.Home);

    /// <summary>Opens a page. If it is open already, this only lowers the shelf, and doesn't ask about unsaved changes.</summary>
    protected static void Go(MenuPage page, Action changeMenu)
    {
        if (Menu.IsMenuMonikerMatchAddress(page.Main.Address)) Shelf.Play_CloseMainMenuTween();
        else Shelf.Go(changeMenu);
    }
}
