namespace Tomoshibi;

/// <summary>Runs the fighting of one wave.</summary>
public abstract class GameWaveBase : Component
{
    public enum WAVESTATUS
    {
        IDLE,
        INCOMBAT,
        VICTORY,
        DEFEAT,
        DRAW,
    }

    protected WAVESTATUS m_WaveStatus;

    public abstract void WaveStart(int wave);

    /// <param name="continuePoint">Called once the fallen stand again, before the fighting goes on.</param>
    public abstract void WaveContinue(int wave, Action? continuePoint);

    public WAVESTATUS WaveStatus() => m_WaveStatus;

    /// <summary>A fault has ended the fighting before it was decided.</summary>
    public abstract bool HasFailed { get; }
}
