namespace Tomoshibi;

/// <summary>A cue of a film. What its fields mean depends on its function.</summary>
[Saved]
public sealed class MovieEvent
{
    public enum Function
    {
        /// <summary>Holds the film until the player taps.</summary>
        TapWait,
        Visible,
        Invisible,
        CameraPath,
        CharMove,
        CharPath,

        /// <summary>Brings the sounds and motions of another film along.</summary>
        SubMovie,

        /// <summary>Holds the film until the line is written.</summary>
        Talk,
        TalkReset,
        CharStockMotion,
        Forcus,
        Turn,

        /// <summary>Holds the film until its watch has come so far.</summary>
        StopWatch,
        PlayBGM,
        PlaySE,
        PlayVoice,
        PlayAnimClip,
        ModelScale,
        OpeningScreen,
        EndingScreen,
    }

    public enum UnitTarget { Player, NPC, Enemy }

    public enum VisibleTarget { Player, NPC, Enemy }

    public enum TalkTarget { Player, NPC, Enemy, UnitID }

    public enum ScaleTarget { Player, NPC, Enemy, SkyBox }

    public enum SpeedCurve { Uniform, SlowDown, SpeedUp }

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

    public Function function;

    // Whom it is about: the place in one of the cast's lists.
    public UnitTarget unitTarget;
    public VisibleTarget visibleTarget;
    public TalkTarget talkTarget;
    public int id;

    public Vector3 vector;
    public float value;

    /// <summary>Seconds that it takes.</summary>
    public float duration;

    /// <summary>Seconds from its start to the next cue.</summary>
    public float wait;

    /// <summary>What is said, or the name of a sound.</summary>
    public string message = "";

    public SpeedCurve speedcurve;
    public Node? motionPathBegin;
    public Node? motionPath;
    public StockMotion stockMotion;
    public StageMovie? subMovie;

    /// <summary>Left out, with its wait.</summary>
    public bool disable;

    /// <summary>The motion that it plays, once it is loaded.</summary>
    internal AssetRef<AssetBundleAnimationClip>? animClipCache { get; set; }
}
