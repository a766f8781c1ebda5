/*
 * Builds a film actor, plays stock motions on it and sets its look each frame. Initialize must run
 * first, since it provides the model, clips and size that the rest relies on. After that, stock
 * motions and the walk share one motion routine, and each stops it before starting a clip of its
 * own. Independently of both, OnFrame turns the overrides and the camera's distance into one
 * opacity.
 */
using static Tomoshibi.MovieEvent;

namespace Tomoshibi;

/// <summary>An actor in a film of the story. It fades away when the camera comes too close.</summary>
public sealed partial class UnitControllerMovie : UnitControllerBase
{
    /// <summary>
    /// Waits to start the clip that holds on; left running, it would cut into a later motion or
    /// walk.
    /// </summary>
    Routine? m_MotionCoroutine;

    public GameEntryUnit? entryUnit { get; private set; }

    /// <summary>The actor's picture beside what it says.</summary>
    public UIIconData? talkIcon { get; private set; }

    public MstUnit.Param? mstUnit { get; private set; }

    /// <summary>Builds the actor, as <see cref="UnitControllerBase.InstantiateModel"/> does, as tall as the tables say.</summary>
    public void Initialize(
        Node _model, Node? _rightWeapon, Node? _leftWeapon, EquipMeshRoot[]? _accessories, string[]? _accessoryBones,
        Node[]? _clothes, Node? _talkIcon, UnitDatabase.Unit _unit, EntryUnit _eu)
    {
        entryUnit = _eu as GameEntryUnit;
        mstUnit = MstUnit.instance.Search(entryUnit?.unit_mst_id ?? 0);
        // The table's size is a percentage: 120 gives 1.2, and an actor without an entry gets 1.
        var size = (mstUnit?.size ?? 100) / 100f;
        InstantiateModel(_model, _rightWeapon, _leftWeapon, _accessories, _accessoryBones, _clothes, reverse: false, size);
        // Needs the model in place, as it looks there for the clip player and the head; until then
        // CrossFade does nothing.
        BaseInitialize(_unit);
        talkIcon = _talkIcon?.Get<UIIconData>();
        if (size != 1) Node.LocalScale = new Vector3(size);
        CrossFade(motionSet?.normal?.idleRelax ?? motionSet?.normal?.idle, 0.2f);
    }

    /// <summary>Actors are shown and hidden by their alpha.</summary>
    public override void VisibleOverride(float v)
    {
    }

    /// <summary>Plays a motion from its start, and what holds on after it. One that the actor lacks changes nothing.</summary>
    public void PlayStockMotion(StockMotion sm, float fade)
    {
        var (clip, hold) = ClipsOf(sm);
        if (!clip.Alive()) return;

        m_MotionCoroutine?.Stop();
        m_MotionCoroutine = StartRoutine(_PlayStockMotion(clip, hold, fade));
    }

    protected override void OnFrame()
    {
        // The smaller opacity wins, so a close camera can only lower what the overrides ask.
        // Outlines are skipped while nothing is seen.
        if (UpdateLook(Math.Min(m_SheerOverride * m_AlphaOverride, OpacityByDistance()))) UpdateAura();
        UpdateBlinking();
    }

    // The camera must not look at a figure from inside.
    float OpacityByDistance()
    {
        if (CameraController.instance?.CurrentCamera() is not { } camera) return 1;

        var depth = camera.WorldToViewport(Node.Position + Node.Up).Z;
        // With modelSize 2, depth 1.5 gives 1, depth 1.4 gives 0.9 and so about 0.66, and depth
        // 0.5 gives 0. Without the floor at 0, the even power would make a figure behind the
        // camera visible again.
        var near = Math.Max(depth - modelSize * 0.5f + 0.5f, 0);
        return near * near * near * near;
    }

    IEnumerator _PlayStockMotion(Clip clip, Clip? hold, float fade)
    {
        CrossFadeAnew(clip, fade);
        // Without a follow-up, a clip that doesn't loop stays in its last pose, as AddClip set it.
        if (!hold.Alive()) yield break;

        yield return Wait.Seconds(clip.Length);
        PlayQueued(hold);
    }

    (Clip? Clip, Clip? Hold) ClipsOf(StockMotion motion)
    {
        var (normal, etc) = (motionSet?.normal, motionSet?.etc);
        // Of several skills with model id 1, the last in the list counts.
        var skill = motionSet?.skills.LastOrDefault(static skill => skill?.skillModelId == 1);
        return motion switch
        {
            StockMotion.Idle => (normal?.idle, null),
            StockMotion.IdleRelax => (normal?.idleRelax, null),
            StockMotion.Walk => (normal?.walk, null),
            StockMotion.Run => (normal?.run, null),
            StockMotion.Dead => (normal?.dead, null),
            StockMotion.Flinch => (normal?.flinch, null),
            StockMotion.Knockback => (normal?.knockback, normal?.knockbackLoop),
            StockMotion.Knockback2 => (normal?.knockback2, normal?.knockbackLoop2),
            StockMotion.Knockdown => (normal?.knockdown, normal?.knockdownLoop),
            StockMotion.Enter => (normal?.enter, null),
            StockMotion.Cutin => (normal?.cutin, null),
            StockMotion.Jump => (normal?.jump, null),
            StockMotion.Withdraw => (normal?.withdraw, null),
            StockMotion.Celebration => (etc?.celebration, etc?.celebrationLoop),
            StockMotion.Skill1SkillPose => (skill?.skillPose, null),
            StockMotion.Skill1Dash => (skill?.dash, null),
            StockMotion.Skill1Skill => (skill?.skill, null),
            StockMotion.Skill1GoHome => (skill?.goHome, null),
            _ => default,
        };
    }
}
