/*
 * Shows up to three episodes of a chapter with their rewards, and below them the reward for
 * finishing the whole chapter. Open finds the player's sections in the cache or asks the server,
 * then Show creates the dialog and matches those sections to the episodes from the master data.
 * Each episode is drawn by a StageReward, which receives its data and whether it has been won.
 */
namespace Tomoshibi;

/// <summary>What the episodes of a chapter bring, what the whole of it does, and what of that the player has already.</summary>
public sealed class StageRewardDialog : DialogBase
{
    const string PrefabName = "PrefabStageRewardDialog";
    /// <summary>
    /// Tied to the three StageReward fields: Show indexes an array of them up to this number, so
    /// raising it needs another field and place.
    /// </summary>
    const int Episodes = 3;
    const float IconSize = 112;
    /// <summary>
    /// Width of one episode; the row is three of them, 660, as wide as the chapter's name.
    /// </summary>
    const float Pitch = 220;

    public Text _ChapterName = null!;

    // Each episode is harder than the one before.
    public StageReward _Normal = null!;
    public StageReward _Hard = null!;
    public StageReward _Expert = null!;

    public Text _ChapterReward = null!;
    public Node _GotChapterReward = null!;

    /// <summary>Asks the server how far the player has come there, if it is not known.</summary>
    public static void Open(MstWorldToDefaultData world)
    {
        // Known progress is used first, even offline. Offline or for a world that isn't open, an
        // empty list is shown instead of asking. Otherwise input is locked for the request, and an
        // answer without sections counts as an empty list.
        if (MenuGameData.Instance!.SectionListBackup.TryGetValue(world.id, out var sections)) Show(world, sections);
        else if (!MenuNetworkManager.IsOnline || !StageManager.GetWorldOpen(world)) Show(world, []);
        else InputLock.Lock(MenuNetworkManager.Post_QuestInfo((int)world.world_type, world.id, answer => Show(world, answer.sections ?? [])));
    }

    /// <summary>Those that bring something of their own; a side story has none.</summary>
    public static IEnumerable<MstSection.Param> EpisodesOf(int world) =>
        MstSection.instance.list.Where(section => section.worldId == world && section.lapRewardType1 != RewardType.None).Take(Episodes);

    public override void OnButton_Close()
    {
        // Closes the guide that a reward icon may have opened, so it doesn't stay behind.
        SimpleGuideDialog.Close();
        base.OnButton_Close();
    }

    static void Show(MstWorldToDefaultData world, IReadOnlyCollection<UserSection> sections)
    {
        // The world is looked up before the dialog is opened, so an unknown id opens nothing.
        if (StageManager.GetWorld(world.id) is not { } row || Open<StageRewardDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog._ChapterName.Value = row.name;
        MstSection.Param[] episodes = [.. EpisodesOf(row.id)];
        StageReward[] places = [dialog._Normal, dialog._Hard, dialog._Expert];
        for (var i = 0; i < Episodes; i++)
        {
            // With two episodes the third place is hidden, and the layout centres the other two.
            places[i].Node.Active = i < episodes.Length;
            // Sections are matched by id and not by position, since the player's list may be
            // shorter or empty.
            if (i < episodes.Length)
                places[i].Show(episodes[i], StageManager.GetSectionClear(sections.FirstOrDefault(section => section.mst_section_id == episodes[i].id)));
        }

        // Wraps the chapter's reward in a RewardData because the name is looked up from that type;
        // the amount is then written after it.
        var name = RewardUtil.GetRewardName(new RewardData { reward_type = row.chapterRewardType1, mst_id = row.chapterRewardId1, amount = row.chapterRewardnum1 });
        dialog._ChapterReward.Value = $"すべて踏破すると　{name} ×{row.chapterRewardnum1}";
        // Comes from the world itself and not from the sections, so it doesn't depend on how those
        // were found.
        dialog._GotChapterReward.Active = StageManager.GetWorldClear(world);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new StageRewardDialog
        {
            _ChapterName = Theme.Label("", color: Theme.FaintInk).Sized(660, 34).At(Point.Top, 0, -52),
            _Normal = StageReward.Build(IconSize, Pitch),
            _Hard = StageReward.Build(IconSize, Pitch),
            _Expert = StageReward.Build(IconSize, Pitch),
            _ChapterReward = Theme.Label("").Sized(0, 40),
        };
        dialog._ChapterReward.Bold = true;
        // Stands in the same layout as the reward's text, so the pair is centred together, and the
        // text alone when the mark is hidden.
        var got = Theme.PictureInLine("CheckMark", 32);
        dialog._GotChapterReward = got.Node;
        DialogTemplate.Title(out var plate).Value = "章の報酬";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(760, 470, plate, dialog._ChapterName,
            new UINode("Episodes").Add(new HorizontalLayout { ChildAlignment = Alignment.Center }).Sized(Pitch * Episodes, 200).At(Point.Top, 0, -92)
                .With(dialog._Normal, dialog._Hard, dialog._Expert),
            new UINode("Chapter").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center, ControlsWidth = true }).Sized(660, 40).At(Point.Bottom, 0, 108)
                .With(dialog._ChapterReward, got),
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, 0, 34).OnBackKey()));
    }
}

/// <summary>An episode with its reward, which wears a check mark once it is won.</summary>
public sealed class StageReward : Component
{
    public Text _Number = null!;
    public Text _Name = null!;
    public RewardIcon _Icon = null!;
    public Node _Got = null!;

    public void Show(MstSection.Param episode, bool isWon)
    {
        (_Number.Value, _Name.Value) = (episode.sectionCountText, episode.name);
        // The reward for finishing the episode, the same one whose type EpisodesOf requires to be
        // set.
        _Icon.LoadRewardIcon(episode.lapRewardType1, episode.lapRewardId1, episode.lapRewardnum1);
        _Got.Active = isWon;
    }

    public static StageReward Build(float iconSize, float width)
    {
        var got = Theme.Picture("CheckMark").Sized(56, 56).At(Point.Center, 0, 4);
        var reward = new StageReward
        {
            _Number = Theme.Label("", Theme.SmallText, Theme.FaintInk).Sized(width, 26).At(Point.Top),
            _Name = Theme.Label("", Theme.ButtonText).Sized(width, 30).At(Point.Bottom),
            _Icon = RewardIcon.Build(iconSize).At(Point.Center, 0, 2),
            _Got = got.Node,
        };
        // The check mark is added after the icon so that it lies over it.
        return new UINode("Episode").Add(new CanvasGroup()).Sized(width, 200).With(reward._Number, reward._Icon, got, reward._Name).Node.Add(reward);
    }
}
