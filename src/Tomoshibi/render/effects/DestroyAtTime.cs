using System.Collections;

namespace Tomoshibi;

/// <summary>Ends its object after a while, or when it is hidden, unless somebody else looks after that.</summary>
public sealed class DestroyAtTime : Component
{
    public float destroyTime;
    public bool ignoreTimeScale;

    bool m_SkipDestroy;

    /// <summary>Leaves the object alone from now on.</summary>
    public void SetSkipDestroy() => m_SkipDestroy = true;

    protected override void OnStarted() => StartRoutine(WaitForEnd());

    protected override void OnHidden() => End();

    IEnumerator WaitForEnd()
    {
        yield return ignoreTimeScale ? Wait.RealSeconds(destroyTime) : Wait.Seconds(destroyTime);
        End();
    }

    void End()
    {
        if (!m_SkipDestroy) Node.Destroy();
    }
}
