namespace Tomoshibi;

/// <summary>What happens in a film of the story.</summary>
public sealed class MovieEvent
{
    /// <summary>Motions that every actor knows.</summary>
    public enum StockMotion
    {
        Idle,
        IdleRelax,
        Walk,
        Run,
        Dead,
        Flinch,
        Knockback,
        Knockdown,
        Enter,
        Cutin,
        Jump,
        Withdraw,
        Celebration,
        Skill1SkillPose,
        Skill1Dash,
        Skill1Skill,
        Skill1GoHome,
        Knockback2,
    }
}
