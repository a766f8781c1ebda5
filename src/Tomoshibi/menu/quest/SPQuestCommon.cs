/*
 * Tells special stages from ordinary ones by going from stage to section to world in the master
 * tables and testing the world's type. A row missing on the way gives null, which the stage checks
 * turn into false, so unknown ids count as ordinary.
 */
namespace Tomoshibi;

/// <summary>Which quests are special: events, and those that open only at times.</summary>
public static class SPQuestCommon
{
    public static bool IsWorldTypeSPQuest(WorldType type) => type is >= WorldType.SPEvolution and <= WorldType.SPSpecialGold;

    public static bool IsStageIDSPQuest(int stageID) => GetWorldParam(stageID) is { } world && IsWorldTypeSPQuest(world.worldType);

    public static bool IsStageIDSPEvent(int stageID) => GetWorldParam(stageID) is { worldType: WorldType.SPEvent };

    public static MstWorld.Param? GetWorldParam(int stageID) =>
        MstStage.instance.Search(stageID) is { } stage ? GetWorldParamFromSectionID(stage.mstSectionId) : null;

    public static MstWorld.Param? GetWorldParamFromSectionID(int sectionID) =>
        MstSection.instance.Search(sectionID) is { } section ? MstWorld.instance.Search(section.worldId) : null;
}
