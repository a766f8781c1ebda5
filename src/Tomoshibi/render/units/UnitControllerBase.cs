namespace Tomoshibi;

/// <summary>
/// What every 3D figure has in common, in battles, menus and films: its model, its motions, and the ways in which skills
/// and stories change its look.
/// </summary>
public abstract partial class UnitControllerBase : Component
{
    public enum State
    {
        Initialize,
        Idle,
        Walk,
        Damage,
        Attack,
        Skill1,
        Skill2,
        Dead,
        Victory,
    }

    /// <summary>Where an attack starts, and what it aims at.</summary>
    public struct AttackPosture
    {
        public Vector3 targetCenter;
        public Vector3 mainTargetPosition;
        public Vector3 mainTargetForward;
        public Quaternion mainTargetRotation;
        public float mainTargetModelSize;
        public Vector3 playerCenterStagePosition;
        public Vector3 enemyCenterStagePosition;
        public Vector3 basePosition;
        public Vector3 baseForward;
        public Quaternion baseRotation;
        public float baseModelSize;
    }

    // Set in the unit's template.
    public UnitParam unitParam = new();
    public Node? modelRoot;

    /// <summary>Bones for the face alone. Motions are tried on them to read the number of the face.</summary>
    public Node? faceSampler;

    public Node? faceSamplerTarget;

    /// <summary>Further bodies that belong to the unit; a place is empty when its body could not be built.</summary>
    public UnitControllerBase?[] subUnits { get; set; } = [];

    public State state { get; set; }

    /// <summary>The dead unit has been taken off the field.</summary>
    public bool DeadRetire { get; set; }

    public Node cachedTransform => Node;

    public Node? model { get; set; }

    /// <summary>The model's height or depth, whichever is larger.</summary>
    public float modelSize { get; set; }

    public ClipPlayer? anim { get; set; }

    /// <summary>All motions by the clips' keys, in order of adding.</summary>
    public Dictionary<string, ClipState> animState { get; set; } = [];

    public UnitDatabase.Unit? unitDB { get; set; }

    public UnitDatabase.MotionSet? motionSet { get; set; }

    public Node? boneWeapon { get; set; }

    /// <summary>What attacks aim at.</summary>
    public Node? boneTarget { get; set; }

    public Node? boneRoot { get; set; }

    /// <summary>Its x scale is the number of the face, plus 1.</summary>
    public Node? faceType { get; set; }

    public Node? boneHead { get; set; }

    /// <summary>How the head is turned when the figure looks ahead.</summary>
    public Quaternion initBoneHead { get; set; } = Quaternion.Identity;

    public Node? rightWeapon { get; set; }

    public Node? leftWeapon { get; set; }

    public Node? cameraRoot1 { get; set; }

    public Node? cameraRoot2 { get; set; }

    /// <summary>The picture of who it is, for the band that opens its skills.</summary>
    public UIIconData? cutinIcon { get; set; }

    public UnitParam GetUnitParam() => unitParam;

    /// <summary>Hides the effects of buffs.</summary>
    public virtual void EffectForceOff(bool f)
    {
    }

    /// <summary>Puts a place of its own around a skill; without a template the present one goes.</summary>
    /// <param name="flatBase">It has a flat floor.</param>
    public virtual void SetSkillDome(Node PosTrans, Node? template, bool flatBase)
    {
    }

    /// <summary>From now on a timeline moves the figure.</summary>
    public virtual void EnterTimeline(TimelineBaseUnitLineUp tbulu)
    {
    }

    public virtual void LeaveTimeline(TimelineBaseUnitLineUp tbulu)
    {
    }

    /// <summary>A blow of the skill's timeline lands.</summary>
    public virtual void TimeLineAttackFire(bool playDamageEffect, int damageEffectGroupId, bool skillKnockdown)
    {
    }

    public virtual void PopupTotalDamage()
    {
    }

    protected override void OnCreated() => state = State.Initialize;
}
