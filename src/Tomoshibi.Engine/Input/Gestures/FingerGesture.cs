namespace Tomoshibi.Engine;

/// <summary>Sees every finger that goes down, or every one that is lifted.</summary>
public sealed class FingerGesture() : Gesture("OnFingerDown")
{
    /// <summary>Reports lifted fingers instead.</summary>
    public bool OnRelease;

    protected override void OnFrame()
    {
        foreach (var touch in Input.Touches)
        {
            if (OnRelease ? !touch.IsReleased : touch.Phase != PointerPhase.Began) continue;

            Position = StartPosition = touch.Position;
            Report();
        }
    }
}
