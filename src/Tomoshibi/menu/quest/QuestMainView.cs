/*
 * Shows where quests begin and leads each tap to its menu. All buttons but the advent one pass
 * through Go, which sets the quest mode if it gets one, starts the closing of the main menu and
 * then changes the page. Build lays out the doors, and Card pairs an open door with a locked look
 * for a feature that may not be unlocked yet.
 */
namespace Tomoshibi;

/// <summary>Where all kinds of quests begin: the way to the story is a flame, the others are windows beside it.</summary>
public sealed class QuestMainView : SubPageContent
{
    static MainMenuController Menu => MainMenuController.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public void OnButton_Story() => Go(QuestType.Story, Menu.ChangeMenu_QuestStoryMain);
    public void OnButton_QuietTalk() => Go(QuestType.SubStory, MainMenuButton.Instance!.OnButton_QuestQuietTalkMain);
    public void OnButton_EventQuest() => Go(QuestType.Event, Menu.ChangeMenu_QuestEvent);
    public void OnButton_Exercises() => Go(null, Menu.ChangeMenu_QuestExercisesMain);
    public void OnButton_Arena() => Go(null, Menu.ChangeMenu_ArenaMain);
    public void OnButton_Expedition() => Go(null, Menu.ChangeMenu_ExpeditionMain);

    public void OnButton_AdventQuest()
    {
        Log.Info("OnButton_AdventQuest");
        MenuGameData.Instance!.QuestMode = QuestType.Advent;
        Menu.ChangeMenu_QuestAdvent();
    }

    /// <param name="mode">What the next pages are about; some of them say so themselves.</param>
    static void Go(QuestType? mode, Action changeMenu)
    {
        // Set before the page change, so that the next page can read it on entry. Null keeps the
        // earlier mode and doesn't clear it.
        if (mode is { } type) MenuGameData.Instance!.QuestMode = type;
        // Skipped when there is no main menu button; the page changes all the same.
        MainMenuButton.Instance?.Play_CloseMainMenuTween();
        changeMenu();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.Quest))]
    static Node Build()
    {
        Artwork.Open("Quest");
        var page = new QuestMainView();
        return PageTemplate.Page(page, "PlaceRoad",
            Card("Quiet", "幕間", page.OnButton_QuietTalk, 0, 0, ViewType.QuestQuietTalkMain),
            Card("Event", "イベント", page.OnButton_EventQuest, 1, 0, ViewType.QuestEvent),
            Card("Exercise", "鍛錬", page.OnButton_Exercises, 0, 1, ViewType.QuestExercisesMain),
            Card("Arena", "闘技場", page.OnButton_Arena, 1, 1, ViewType.ArenaMain),
            Card("Expedition", "遠征", page.OnButton_Expedition, 0, 2, ViewType.ExpeditionMain),
            DoorTemplate.Closed("WayAdvent", "降臨", "近日", page.OnButton_AdventQuest, 1, 2),
            DoorTemplate.Flame("WayStory", "物語", "灯りを持って、旅へ", page.OnButton_Story));
    }

    /// <summary>
    /// Both looks share a picture: "Quiet" gives "WayQuiet" for each. Columns and rows count from
    /// 0, and the advent door takes column 1 of row 2 without passing through here.
    /// </summary>
    static Component Card(string picture, string name, Action pressed, int column, int row, ViewType feature) => FeatureUnlockView.Cover(
        DoorTemplate.Small("Way" + picture, name, pressed, column, row), feature, DoorTemplate.Locked("Way" + picture, name));
}
