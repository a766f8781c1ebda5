namespace Tomoshibi.Engine;

/// <summary>A switch with a mark that shows while it is on. In a group, at most one is on.</summary>
public class Toggle : Selectable, IPointerClick, ISubmit
{
    const float FadeSeconds = 0.1f;

    [Saved] bool _isOn;
    [Saved] ToggleGroup? _group;

    /// <summary>The mark that shows only while the toggle is on.</summary>
    public Graphic? Mark;

    [field: Saved]
    public Signal<bool> Changed { get; } = new();

    public bool IsOn
    {
        get => _isOn;
        set => Set(value);
    }

    public ToggleGroup? Group
    {
        get => _group.OrNull();
        set
        {
            _group.OrNull()?.Remove(this);
            _group = value;
            if (IsShown) _group?.Add(this);
        }
    }

    public virtual void OnPointerClick(PointerEvent e) => Flip();

    public virtual void OnSubmit() => Flip();

    /// <summary>Switches without telling anybody, for showing a value that is already known.</summary>
    public void SetQuietly(bool isOn) => Set(isOn, tell: false);

    protected override void OnShown()
    {
        base.OnShown();
        Group?.Add(this);
        ShowMark(instant: true);
    }

    protected override void OnHidden()
    {
        Group?.Remove(this);
        base.OnHidden();
    }

    void Flip()
    {
        if (IsShown && IsInteractable) IsOn = !IsOn;
    }

    void Set(bool isOn, bool tell = true)
    {
        if (_isOn == isOn || !isOn && IsShown && Group is { } holder && !holder.MayTurnOff(this)) return;

        _isOn = isOn;
        ShowMark(instant: false);
        if (isOn && IsShown) Group?.TurnOthersOff(this, tell);
        if (tell) Changed.Invoke(_isOn);
    }

    void ShowMark(bool instant) =>
        Mark.OrNull()?.FadeTint(Color.White.WithAlpha(_isOn ? 1 : 0), instant || !IsShown ? 0 : FadeSeconds);
}
