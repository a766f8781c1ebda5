namespace Tomoshibi;

/// <summary>Explains a battle while it is fought. The battle tells it what happens; its script is not played yet.</summary>
public sealed class BattleTutorialController : Component
{
    /// <summary>The tutorial of the battle under way, or null.</summary>
    public static BattleTutorialController? Instance => null;

    // What has happened and no step of the script has waited for yet.
    public bool Done_OnPartyUseSkillA { get; set; }
    public bool Done_OnPartyUseSkillB { get; set; }
    public bool Done_OnEnemyUseSkillA { get; set; }
    public bool Done_OnEnemyUseSkillB { get; set; }

    public static bool IsNeedCreateBattleTutorial(int stage_mst_id) =>
        MstBattleTutorial.instance.list.Exists(row => row.stageId == stage_mst_id);

    public static void Create()
    {
    }

    public static void Delete()
    {
    }
}
