namespace Tomoshibi;

/// <summary>The motions that menus ask of a figure.</summary>
public enum UnitMotionType
{
    None,
    Attack,
    Idle,
    IdleRelax,
    Walk,
    Run,
    Dead,
    Flinch,
    Knockback,
    Knockback2,
    Knockdown,
    Enter,
    Cutin,
    Jump,
    Withdraw,
    Celebration,
    EmoCelebration,
    Mourning,
    Stan,
    EmoMainStun,
}
