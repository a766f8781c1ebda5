namespace Tomoshibi;

/// <summary>
/// Covers the screen and clears it again. Requests that come while a fade runs wait for its end; one for what is going on
/// already is ignored.
/// </summary>
public abstract class ScreenFilter : Component
{
    public enum Fade
    {
        None = 0,

        /// <summary>Clears the screen.</summary>
        In = 1,

        /// <summary>Covers the screen.</summary>
        Out = 2,
    }

    public enum FadeColor
    {
        Black = 0,
        White = 1,
    }

    /// <summary>Seconds.</summary>
    public float fadeInTime = 0.1f;

    /// <summary>Seconds.</summary>
    public float fadeOutTime = 0.1f;

    readonly Queue<(Fade Kind, FadeColor Color)> _NextReservation = [];
    ScreenFading _fading;
    Action? in_callback;
    Action? out_callback;

    /// <summary>The fade that runs now.</summary>
    public Fade State { get; private set; }

    protected abstract float Opacity { get; set; }

    /// <summary>Whether all requests wait in their order, not only the newest.</summary>
    protected virtual bool KeepsAllRequests => false;

    /// <param name="callback">Called when the screen is clear.</param>
    public void FadeIn(FadeColor color, Action? callback)
    {
        if (State == Fade.In) return;

        in_callback = callback;
        Request(Fade.In, color);
    }

    /// <param name="callback">Called when the screen is covered.</param>
    public void FadeOut(FadeColor color, Action? callback)
    {
        if (State == Fade.Out) return;

        out_callback = callback;
        Request(Fade.Out, color);
    }

    /// <summary>Covers the screen in black at once.</summary>
    public void StartMask()
    {
        Node.Active = true;
        SetColor(Color.Black);
        Opacity = 1;
    }

    /// <summary>Leaves the opacity as it is.</summary>
    protected abstract void SetColor(Color color);

    protected override void OnFrame()
    {
        if (State == Fade.None) return;

        Opacity = _fading.Step();
        if (_fading.IsOver) Finish();
    }

    protected virtual void Finish()
    {
        var callback = State == Fade.Out ? out_callback : in_callback;
        if (State == Fade.Out) out_callback = null;
        else in_callback = null;
        callback?.Invoke();

        if (Opacity <= 0) Node.Active = false;
        State = Fade.None;
        if (_NextReservation.TryDequeue(out var next)) Begin(next.Kind, next.Color);
    }

    protected virtual void Begin(Fade kind, FadeColor color)
    {
        _fading = kind == Fade.Out ? new(Opacity, 1, fadeOutTime) : new(Opacity, 0, fadeInTime);
        Node.Active = true;
        SetColor(color == FadeColor.White ? Color.White : Color.Black);
        State = kind;
    }

    void Request(Fade kind, FadeColor color)
    {
        if (State == Fade.None)
        {
            Begin(kind, color);
            return;
        }

        if (!KeepsAllRequests) _NextReservation.Clear();
        _NextReservation.Enqueue((kind, color));
    }
}
