/*
 * Builds the menu page with three doors and passes each tap on to MainMenuController, which
 * changes the page. Build creates the view first, because the doors take its methods as their
 * handlers. The ways to the parties and to the lent units first close the main menu button's
 * tween; the way to friends changes the page directly.
 */
namespace Tomoshibi;

/// <summary>The ways to the player's parties, to the units lent to others, and to friends.</summary>
public sealed class FormationMainView : SubPageContent
{
    /// <summary>By it the tutorial finds the way to the parties.</summary>
    const int PartyTag = 10;

    static MainMenuController Menu => MainMenuController.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public void OnButton_FormationParty()
    {
        // The null check lets the page change go ahead even where no main menu button exists.
        MainMenuButton.Instance?.Play_CloseMainMenuTween();
        Menu.ChangeMenu_FormationEdit();
    }

    public void OnButton_FormationSupport()
    {
        MainMenuButton.Instance?.Play_CloseMainMenuTween();
        Menu.ChangeMenu_FormationSupport();
    }

    public void OnButton_Friend() => Menu.ChangeMenu_FriendMain();

    [Template(MenuPage.Folder + nameof(MenuPage.FormationMain))]
    static Node Build()
    {
        Artwork.Open("Formation");
        var page = new FormationMainView();
        var parties = DoorTemplate.Flame("WayParty", "部隊編成", "クエストと闘技場の部隊をつくります", page.OnButton_FormationParty);
        // The tag sits on the door's own node, so whoever looks for PartyTag gets the door for the
        // parties and not the page.
        parties.Node.Add(new TutorialTag { TagId = PartyTag });
        return PageTemplate.Page(page, "PlaceTent",
            DoorTemplate.Wide("WayLending", "助っ人に出す仲間", "ほかの旅団に力を貸します", page.OnButton_FormationSupport, 0, height: 232),
            DoorTemplate.Wide("WayFriends", "フレンド", "一緒に旅する人たち", page.OnButton_Friend, 1, height: 232),
            parties);
    }
}
