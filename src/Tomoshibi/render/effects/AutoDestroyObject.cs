namespace Tomoshibi;

/// <summary>Ends its object after a while on the clock, whether the game goes on meanwhile or not.</summary>
public sealed class AutoDestroyObject : Component
{
    public float duration = 1;

    DateTime StartTime;

    protected override void OnStarted() => StartTime = Time.LocalNow;

    protected override void OnFrame()
    {
        if ((Time.LocalNow - StartTime).TotalSeconds >= duration) Node.Destroy();
    }
}
