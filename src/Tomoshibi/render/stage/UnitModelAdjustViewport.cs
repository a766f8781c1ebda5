namespace Tomoshibi;

/// <summary>Gives the camera of a stage its part of a wide screen, and all of it when only the model is to be seen.</summary>
public sealed class UnitModelAdjustViewport : Component
{
    enum State
    {
        Fixed,
        Forward,
        Stop,
        Reverse,
    }

    // Of a screen wider than the layout was made for, the camera gets a quarter of the rest.
    const float ShareOfTheRest = 0.25f;

    public Camera? _ModelCamera;

    /// <summary>Width by height that the layout was made for.</summary>
    public float _FixRatio = 16 / 9f;

    State _State;
    float _layoutWidth;
    float _width;

    /// <summary>What the camera has beside the page's other things, in a window of the present shape.</summary>
    float _Default_W => _layoutWidth + MathF.Max(0, Screen.Width / (float)Screen.Height - _FixRatio) * ShareOfTheRest;

    public void SetViewport(float w)
    {
        if (_ModelCamera.Alive()) _ModelCamera.Viewport = new Rect(0, 0, w, 1);
    }

    /// <summary>Opens the view to the whole screen, or goes back.</summary>
    public void SwitchMove()
    {
        if (_State is State.Forward or State.Stop) _State = State.Reverse;
        else (_State, _width) = (State.Forward, _Default_W);
    }

    protected override void OnStarted()
    {
        if (!_ModelCamera.Alive()) return;

        _layoutWidth = _ModelCamera.Viewport.Max.X;
        SetViewport(_Default_W);
    }

    protected override void OnFrame()
    {
        if (_State == State.Forward) Slide(1, 3.8f, State.Stop);
        else if (_State == State.Reverse) Slide(_Default_W, 5.7f, State.Fixed);
        else if (_State == State.Fixed) SetViewport(_Default_W);
    }

    void Slide(float end, float speed, State after)
    {
        _width = Maths.Lerp(_width, end, Time.Delta * speed);
        if (MathF.Abs(_width - end) < 0.002f) (_width, _State) = (end, after);
        SetViewport(_width);
    }
}
