namespace Tomoshibi;

/// <summary>What long presses share: their event, its timing, and that they rest while the home tutorial leads the player.</summary>
public abstract class LongPressBase : Component, IPointerDown, IPointerUp
{
    public Signal onLongPress = new();

    /// <summary>Seconds from the press to the event.</summary>
    public float intervalAction = 0.2f;

    /// <summary>Also raise the event at the moment of the press.</summary>
    public bool callEventFirstPress;

    double nextTime;
    bool _Interactable;

    public bool Interactable
    {
        get => _Interactable;
        set
        {
            // Set in every frame: only a change may end the press under way.
            if (_Interactable == value) return;

            _Interactable = value;
            nextTime = 0;
            EndPress();
        }
    }

    public void ResetInteractable() => Interactable = !Player.IsTutorial();

    public void OnPointerDown(PointerEvent e)
    {
        if (!_Interactable) return;

        if (callEventFirstPress) onLongPress.Invoke();
        StartClock();
        BeginPress();
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (_Interactable) EndHold();
    }

    protected abstract void BeginPress();

    /// <summary>The pointer came up.</summary>
    protected abstract void EndHold();

    /// <summary>The press no longer counts.</summary>
    protected abstract void EndPress();

    /// <summary>Each frame while the control reacts.</summary>
    protected abstract void Follow();

    protected bool IsTime => nextTime < Time.RealNow;

    protected void StartClock() => nextTime = Time.RealNow + intervalAction;

    protected override void OnCreated() => ResetInteractable();

    protected override void OnFrame()
    {
        ResetInteractable();
        if (_Interactable) Follow();
    }
}
