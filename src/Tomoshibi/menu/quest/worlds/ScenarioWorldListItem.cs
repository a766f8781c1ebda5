using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A page whose worlds can be chosen.</summary>
public interface IWorldChooser
{
    void OnChoose(ScenarioWorldListItem cell);
}

/// <summary>A world in the lists of the story: its card, what is new or done there, and what the whole of it brings.</summary>
public sealed class ScenarioWorldListItem : Component
{
    const int StoryCleared = 2;
    const int Completed = 3;

    public ButtonSA _Button = null!;
    public Node _ChapterNumRoot = null!;
    public Node _AdvanceIconRoot = null!;
    public Text _ChapterNum = null!;
    public Node _New = null!;
    public Node _Clear = null!;
    public Node _Complete = null!;
    public QuestBannerIcon _QuestBanner = null!;
    public RewardIcon _RewardIcon = null!;
    public Node _RewardIconRoot = null!;
    public Text _RewardCaption = null!;

    /// <summary>On a reward that is won.</summary>
    public Node _GotReward = null!;

    /// <summary>Over the reward; opens what else can be won there.</summary>
    public Node _RewardButton = null!;

    public QuestBeginnerBannerView _BeginnerBanner = null!;

    MstWorldToDefaultData? _WorldData;

    public MstWorldToDefaultData? WorldData => _WorldData;

    /// <summary>The worlds that the player looks at.</summary>
    public static List<MstWorldToDefaultData>? GetWorldList() => MenuGameData.Instance?.QuestMode switch
    {
        QuestType.Story => MenuGameData.Instance.WorldList,
        QuestType.SubStory => MenuGameData.Instance.QuietTalkWorldList,
        _ => null,
    };

    public void SetItemData(int index)
    {
        _WorldData = GetWorldList()?.ElementAtOrDefault(index);
        Node.Active = _WorldData is not null;
        if (_WorldData is not { } world) return;

        var isOpen = StageManager.GetWorldOpen(world);
        // The last one only announces what is to come.
        var isReal = world.id != UserManager.GetDummyWorldID();
        _Button.Interactable = _AdvanceIconRoot.Active = _ChapterNumRoot.Active = isReal;
        _QuestBanner.LoadBannerIcon(world, isOpen);
        _BeginnerBanner.LoadIcon(world.id <= QuestBeginnerBannerView.LastWorld && !StageManager.GetWorldClear(world) ? world.id : 0);
        ShowReward(world);
        _ChapterNum.Value = $"全{MstSection.instance.list.Count(section => section.worldId == world.id)}話";
        _New.Active = isOpen && world.advance == 0;
        _Clear.Active = isOpen && world.advance == StoryCleared;
        _Complete.Active = isOpen && world.advance == Completed;
    }

    /// <summary>Bound to the cell's tap.</summary>
    public void OnTap() => Node.GetInParents<IWorldChooser>()?.OnChoose(this);

    /// <summary>Bound to the reward's tap: tells what it is, or what else is to be won on the way to it.</summary>
    public void OnReward()
    {
        // Once the story is told, the reward is that of the free quests, and all on the way is won.
        if (_WorldData is { advance: < StoryCleared } world && StageRewardDialog.EpisodesOf(world.id).Any()) StageRewardDialog.Open(world);
        else _RewardIcon.OnClick_Icon();
    }

    /// <summary>When the story is told, the free quests of the chapter have the next reward.</summary>
    void ShowReward(MstWorldToDefaultData world)
    {
        if (StageManager.GetWorld(world.id) is not { } row) return;

        if (world.advance > 1 && row.worldType == WorldType.Normal)
            row = MstWorld.instance.list.Find(other => other.worldType == WorldType.FreeQuest && other.requireWorlds == world.id) ?? row;
        _RewardIconRoot.Active = row.chapterRewardId1 != 0;
        _RewardCaption.Value = row.worldType == WorldType.FreeQuest ? "見回り報酬" : "章の報酬";
        // The tutorial waits for a tap on the card, which the reward's button would catch.
        _RewardButton.Active = _RewardIconRoot.Active && !Player.IsTutorial();
        _RewardIcon.LoadRewardIcon(row.chapterRewardType1, row.chapterRewardId1, row.chapterRewardnum1);
        _GotReward.Active = row.worldType == WorldType.FreeQuest ? StageManager.GetWorldComplete(world) : StageManager.GetWorldClear(world);
    }
}
