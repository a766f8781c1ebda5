/*
 * Builds the quests' side menu, where each button calls the inherited Go with a page and the
 * change that leads there. The way to all quests is open, while the other three are wrapped in
 * Locked with the ViewType of their feature.
 */
namespace Tomoshibi;

/// <summary>The quests beside the story, and the way back to all of them.</summary>
public sealed class QuestSideMenu : SideMenu
{
    public void OnButton_QuestMain() => Go(MenuPage.Quest, Menu.ChangeMenu_QuestMain);
    public void OnButton_Arena() => Go(MenuPage.Arena, Menu.ChangeMenu_ArenaMain);
    public void OnButton_Exercises() => Go(MenuPage.QuestExercises, Menu.ChangeMenu_QuestExercisesMain);
    public void OnButton_Expdition() => Go(MenuPage.Expedition, Menu.ChangeMenu_ExpeditionMain);

    public static SideMenu Build()
    {
        var menu = new QuestSideMenu();
        return WayTemplate.Row(menu,
            WayTemplate.Way("Quest", "クエスト", menu.OnButton_QuestMain),
            WayTemplate.Locked(WayTemplate.Way("Weapon", "鍛錬", menu.OnButton_Exercises), ViewType.QuestExercisesMain),
            WayTemplate.Locked(WayTemplate.Way("Arena", "闘技場", menu.OnButton_Arena), ViewType.ArenaMain),
            WayTemplate.Locked(WayTemplate.Way("Lantern", "遠征", menu.OnButton_Expdition), ViewType.ExpeditionMain));
    }
}
