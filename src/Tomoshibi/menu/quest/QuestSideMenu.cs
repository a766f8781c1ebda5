namespace Tomoshibi;

/// <summary>The quests beside the story, and the way back to all of them. Only its address leads here.</summary>
public sealed class QuestSideMenu : SubPageContent
{
    static MainMenuController Menu => MainMenuController.Instance!;

    public void OnButton_QuestMain() => Go(Menu.ChangeMenu_QuestMain);
    public void OnButton_Arena() => Go(Menu.ChangeMenu_ArenaMain);
    public void OnButton_Exercises() => Go(Menu.ChangeMenu_QuestExercisesMain);
    public void OnButton_Expdition() => Go(Menu.ChangeMenu_ExpeditionMain);

    static void Go(Action changeMenu)
    {
        MainMenuButton.Instance?.Play_CloseMainMenuTween();
        changeMenu();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.QuestSideMenu))]
    static Node Build()
    {
        var page = new QuestSideMenu();
        return PageTemplate.Page(page, "PlaceRoad",
            PageTemplate.WayOfFour("Quest", "クエスト", "すべての行き先を見ます", page.OnButton_QuestMain, 0),
            PageTemplate.WayOfFour("Arena", "闘技場", "ほかの旅団と腕をくらべます", page.OnButton_Arena, 1),
            PageTemplate.WayOfFour("Weapon", "鍛錬", "育成の素材を集めます", page.OnButton_Exercises, 2),
            PageTemplate.WayOfFour("Lantern", "遠征", "仲間を旅に送り出します", page.OnButton_Expdition, 3));
    }
}
