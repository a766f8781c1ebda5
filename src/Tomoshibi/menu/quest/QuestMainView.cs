using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Where all kinds of quests begin: the story burns, the others are windows beside it.</summary>
public sealed class QuestMainView : SubPageContent
{
    const float CardWidth = 296;
    const float CardHeight = 152;

    // By night one sees no more than what kind of place it is.
    static readonly Color s_locked = Color.FromHex("#545c88");

    static MainMenuController Menu => MainMenuController.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public void OnButton_Story() => Go(QuestType.Story, Menu.ChangeMenu_QuestStoryMain);
    public void OnButton_QuietTalk() => Go(QuestType.SubStory, Menu.ChangeMenu_QuestQuietTalkMain);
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
        if (mode is { } type) MenuGameData.Instance!.QuestMode = type;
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
            Card("Advent", "降臨", page.OnButton_AdventQuest, 1, 2, null),
            Story(page));
    }

    static Component Story(QuestMainView page)
    {
        var picture = Theme.Picture("WayStory").With(
            Theme.Burning("物語", Theme.HeroText).Sized(300, 60).At(Point.BottomLeft, 24, 52),
            Theme.Caption("灯りを持って、旅へ", Theme.ButtonText, Color.White, Alignment.Left).Sized(300, 30).At(Point.BottomLeft, 92, 22),
            Theme.Picture("ButtonRound").Sized(56, 56).At(Point.BottomRight, -20, 24).With(Theme.Picture("IconNext", Theme.Cream).Sized(24, 24)));
        picture.Node.Add(new TweenScale { From = new(0.94f), To = Vector3.One, Delay = 0.2f, Duration = 0.15f, Ease = Ease.OutBack, PlaysWhenShown = true });
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.28f)).Sized(900, 800);
        glow.Node.Add(new TweenAlpha { From = 0.28f, To = 0.42f, Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return Theme.TapArea(page.OnButton_Story, picture.UINode).Sized(608, 552).At(Point.BottomRight, -24, 24).With(glow, picture);
    }

    static Component Card(string picture, string name, Action pressed, int column, int row, ViewType? feature)
    {
        var look = Theme.Picture("Way" + picture).With(
            Theme.Caption(name, Theme.LargeText, alignment: Alignment.Left).Sized(240, 40).At(Point.BottomLeft, 20, 12));
        look.Node.Add(new TweenAlpha { From = 0, Delay = row * 0.03f, Duration = 0.18f, PlaysWhenShown = true });
        var card = Theme.TapArea(pressed, look.UINode).Sized(CardWidth, CardHeight).At(Point.TopLeft, 24 + column * 312, -142 - row * 160).With(look);
        card.Node.Name = name;
        return feature is { } type ? FeatureUnlockView.Cover(card, name, type, Theme.Picture("Way" + picture, s_locked)) : card;
    }
}
