/*
 * Polls the touches in each frame and turns the phase of the first one into one of three signals;
 * a frame without touches, or with the first touch in another phase, raises nothing.
 */
namespace Tomoshibi;

/// <summary>Tells what the first finger does, wherever on the screen.</summary>
public sealed class SimpleTouchEvent : Component
{
    public Signal _Event_TouchBegan = new();
    public Signal _Event_TouchMoved = new();
    public Signal _Event_TouchEnded = new();

    protected override void OnFrame()
    {
        if (Input.Touches.IsEmpty) return;

        switch (Input.Touches[0].Phase)
        {
            case PointerPhase.Began: _Event_TouchBegan.Invoke(); break;
            case PointerPhase.Moved: _Event_TouchMoved.Invoke(); break;
            case PointerPhase.Ended: _Event_TouchEnded.Invoke(); break;
        }
    }
}
