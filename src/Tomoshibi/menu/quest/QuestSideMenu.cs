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
        Artwork.Open("Quest");
        var page = new QuestSideMenu();
        return PageTemplate.Page(page, "PlaceRoad",
            DoorTemplate.Small("WayArena", "闘技場", page.OnButton_Arena, 1, 0),
            DoorTemplate.Small("WayExercise", "鍛錬", page.OnButton_Exercises, 1, 1),
            DoorTemplate.Small("WayExpedition", "遠征", page.OnButton_Expdition, 1, 2),
            DoorTemplate.Flame("WayStory", "クエスト", "すべての行き先を見ます", page.OnButton_QuestMain));
    }
}
