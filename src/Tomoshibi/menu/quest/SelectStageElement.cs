namespace Tomoshibi;

/// <summary>The stage that the player has chosen to play, and what the screens show of it.</summary>
public sealed class SelectStageElement
{
    public UserStage UserStage { get; private set; } = new();
    public int SectionID { get; private set; }

    /// <summary>0 normal, 1 hard, 2 very hard, 3 ultra hard; -1 while nothing is chosen.</summary>
    public int Difficulty { get; set; } = -1;

    /// <summary>How many stages the section has.</summary>
    public int LoopStep { get; private set; }

    /// <summary>The stage's place in the section, from 0.</summary>
    public int LoopCount { get; private set; }

    public List<MstMapEnemy.Param> EnemyList { get; private set; } = [];
    public List<MstRewardDefaultData> DropItemList { get; private set; } = [];

    public int id => UserStage.id;
    public int mst_id => UserStage.mst_id;

    public int cost => Difficulty switch
    {
        0 => UserStage.normal_cost,
        1 => UserStage.hard_cost,
        2 => UserStage.veryhard_cost,
        _ => 0,
    };

    public int status => Difficulty switch
    {
        0 => UserStage.normal_status,
        1 => UserStage.hard_status,
        2 => UserStage.veryhard_status,
        _ => 0,
    };

    /// <param name="stage">One that the tables know.</param>
    public void SelectItem(UserStage stage, int difficulty, int loopCount = 0)
    {
        var section = MstSection.instance.Search(MstStage.instance.Search(stage.mst_id)!.mstSectionId)!;
        (UserStage, LoopCount, SectionID, Difficulty, LoopStep) = (stage, loopCount, section.id, difficulty, section.loopStageCount);
        EnemyList = StageManager.GetMapEnemies(stage.mst_id);
        DropItemList = GetDropItems() ?? [];
        Log.Info($"***** SelectStage = id:{stage.id}/mstid:{stage.mst_id}/difficulty:{difficulty}");
    }

    /// <summary>What can be won on the stage; null for an unknown one.</summary>
    public List<MstRewardDefaultData>? GetDropItems()
    {
        if (MstStage.instance.Search(mst_id) is not { } stage) return null;

        (RewardType Type, int Id)[] shown =
        [
            (stage.exhibitType1, stage.exhibitId1), (stage.exhibitType2, stage.exhibitId2),
            (stage.exhibitType3, stage.exhibitId3), (stage.exhibitType4, stage.exhibitId4),
        ];
        return [.. shown.Where(static drop => drop.Type != RewardType.None)
            .Select(static drop => new MstRewardDefaultData { type = drop.Type, mst_id = drop.Id, amount = 1 })];
    }

    public void Reset()
    {
        (UserStage, Difficulty) = (new(), -1);
        (EnemyList, DropItemList) = ([], []);
    }
}
