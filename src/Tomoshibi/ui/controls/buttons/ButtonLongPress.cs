namespace Tomoshibi;

/// <summary>Raises an event when it is held, once or again and again.</summary>
public sealed class ButtonLongPress : LongPressBase
{
    /// <summary>Off: the event repeats until the pointer comes up.</summary>
    public bool oneCallOnly = true;

    bool _workOneCallCheck = true;

    public bool pressed { get; set; }

    protected override void BeginPress() => pressed = true;

    protected override void EndHold() => (pressed, _workOneCallCheck) = (false, true);

    protected override void EndPress() => pressed = false;

    protected override void Follow()
    {
        if (!pressed || !IsTime || (oneCallOnly && !_workOneCallCheck)) return;

        _workOneCallCheck = false;
        onLongPress.Invoke();
        StartClock();
    }
}
