namespace Tomoshibi;

/// <summary>Takes its node away some time after it was shown.</summary>
public sealed class LeavesBySelf : Component
{
    public float Seconds = 1;

    protected override void OnShown() => StartRoutine(Leave());

    IEnumerator Leave()
    {
        yield return Wait.RealSeconds(Seconds);
        Node.Destroy();
    }
}
