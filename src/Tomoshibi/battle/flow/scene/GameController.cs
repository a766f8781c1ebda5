namespace Tomoshibi;

/// <summary>Runs the battle scene: builds the battle, sets its clock, and ends it.</summary>
public sealed partial class GameController : Component
{
    public enum BATTLEMODE
    {
        /// <summary>Both skills of a unit are the player's, and a side waits after each.</summary>
        TYPE1,

        /// <summary>First skills fire by themselves as soon as they are ready.</summary>
        TYPE2,
    }

    /// <summary>Seconds. A frame that takes longer counts as this long, or units would leap.</summary>
    const float LongestFrame = 0.1f;

    static GameController? s_instance;

    public BATTLEMODE m_BattleMode = BATTLEMODE.TYPE2;

    /// <summary>The battle scene's, or null elsewhere.</summary>
    public static GameController? instance => s_instance.OrNull();

    static StageInterfaceController? Overlay => StageInterfaceController.instance;

    static Battlefield? Field => Battlefield.instance;

    protected override void OnCreated()
    {
        s_instance = this;
        CooldownLock.Reset();
        (Time.VerticalSync, Time.TargetFrameRate) = (false, Config.GAMEFRAMERATE);
        (Time.Scale, Time.MaxDelta) = (1, LongestFrame);
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        if (!StageLoader.NoDebug) Debug1();
        ReadSpeed();
        StartRoutine(_Initialize(StageLoader.gameInfo!, StageLoader.gameUnitInfo));
    }

    protected override void OnFrame() => UpdateTimeScale();

    // The next scene runs at normal speed again.
    protected override void OnHidden() => (Time.Scale, Time.MaxDelta) = (1, 1 / 3f);

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
        EffectDatabase.Detatch();
        BattleTutorialController.Delete();
        Surroundings.Reset();
    }
}
