using Tomoshibi.Engine;
using static Tomoshibi.UnitSkillMotionTemplate;

namespace Tomoshibi.Content.Trials;

/// <summary>A fighter without a body. Its motions take as long as those that are seen, and nothing else.</summary>
static class TrialUnit
{
    /// <summary>
    /// One set for all units made here, so a change to it during a battle would reach the others as
    /// well.
    /// </summary>
    static readonly UnitDatabase.Unit s_motions = new()
    {
        motionSet = [new() { skills = [Strike(1), Strike(2), Strike(3), Skill(11), Skill(12)] }],
    };

    public static UnitController Make(GameEntryUnit entry)
    {
        UnitController unit = entry.isPlayerSide ? new Node().Add<UnitControllerPlayer>() : new Node().Add<UnitControllerNonePlayer>();
        unit.Initialize(null, null, null, null, null, null, null, null, !entry.isPlayerSide, s_motions, entry, continueLoad: false);
        // The first skill starts with its whole cooldown still to run.
        unit.skill1CoolDown = unit.baseSkill1CoolDown;
        return unit;
    }

    static UnitSkillMotionTemplate Strike(int id) => new()
    {
        skillModelId = id,
        skillType = SKILLTYPE.FaceToFace,
        skill = new() { Length = 1 },
    };

    /// <summary>
    /// Three hit frames, in rising order, within a motion longer than a strike's.
    /// </summary>
    static UnitSkillMotionTemplate Skill(int id) => new()
    {
        skillModelId = id,
        skillType = SKILLTYPE.Freeze,
        skill = new() { Length = 5 },
        attackFrame = [new() { frame = 60 }, new() { frame = 80 }, new() { frame = 100 }],
    };
}
