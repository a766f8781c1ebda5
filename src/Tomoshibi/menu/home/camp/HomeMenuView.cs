namespace Tomoshibi;

/// <summary>The camp: where the player comes home to.</summary>
public sealed class HomeMenuView : SubPageContent
{
    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        if (MainMenuButton.Instance is { } shelf)
        {
            shelf.Play_OpenMainMenuTween();
            shelf.MenuButtonEnabled(false);
            shelf.ClearBackScreen();
        }

        SoundManager.PlayBGM((int)BGM.HOME);
    }

    public override void EndPageOut(WinMoniker thisMoniker) => MainMenuButton.Instance?.MenuButtonEnabled(true);

    public override void OnBackMenu() => MainMenuButton.Instance?.OnButton_TitleBack();

    [Template(MenuPage.Folder + nameof(MenuPage.Home))]
    static Node Build() => PageTemplate.Page(new HomeMenuView(), "PlaceCamp");
}
