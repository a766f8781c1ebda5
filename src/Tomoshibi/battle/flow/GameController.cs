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

    static GameController? s_instance;

    public BATTLEMODE m_BattleMode = BATTLEMODE.TYPE2;

    /// <summary>The battle scene's, or null elsewhere.</summary>
    public static GameController? instance => s_instance.OrNull();

    /// <summary>The speed that the player has chosen; 1 outside battles.</summary>
    public static float BaseTimeScale => 1;

    /// <summary>1 divided by the factor of normal speed.</summary>
    public static float InvBaseTime => 1;

    /// <summary>Slows the battle down for some seconds.</summary>
    public void EffectSlow(float duration, float speed)
    {
    }

    /// <summary>A blow has landed. Nothing happens yet.</summary>
    public void HitSlow()
    {
    }

    /// <summary>Slows the battle down for as long as the skill's timeline plays.</summary>
    public void TimelineSlow(float speed)
    {
    }

    public void TimelinePlay(Timeline playable, TimelineBaseUnitLineUp tbulu)
    {
    }

    public bool NowTimelinePlaying() => false;

    /// <summary>Adds a line to the developers' log on the screen.</summary>
    public void DebugOut(string text)
    {
    }

    /// <summary>Bound to the pause buttons.</summary>
    public void OnButton_Pause()
    {
    }

    public void OnPauseWithoutMenu()
    {
    }

    public void OnResumeWithoutMenu()
    {
    }

    public void TutorialPause(bool paused)
    {
    }

    public void OneSpeed()
    {
    }

    public void DoubleSpeed()
    {
    }

    /// <summary>The player gives the battle up.</summary>
    public void GameRetire()
    {
    }

    protected override void OnCreated()
    {
        s_instance = this;
        CooldownLock.Reset();
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
