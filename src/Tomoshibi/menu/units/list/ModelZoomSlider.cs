using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Brings a figure nearer, in the end its face. It comes in when the figure has the page for itself.</summary>
public sealed class ModelZoomSlider : Component
{
    const float Middle = 5;

    // How far a face lies above what the camera looks at, until there is one.
    const float FaceHeight = 0.43f;

    public SliderSA _Slider = null!;
    public ModelOrbitController? _ModelController;

    /// <summary>Has the figure.</summary>
    public UnitModelManager? _Figures;

    public TweenPosition _TweenPosition = null!;
    public TweenAlpha _TweenCanvas = null!;

    public void PlayForward()
    {
        OnSliderValueChanged(Middle);
        _TweenPosition.PlayForward();
        _TweenCanvas.PlayForward();
    }

    public void PlayReverse()
    {
        _TweenPosition.PlayBackward();
        _TweenCanvas.PlayBackward();
    }

    public void OnSliderValueChanged(float value)
    {
        if (_ModelController.Alive()) _ModelController.IdealDistance = _ModelController.minDistance + (Middle - 0.5f * value);
    }

    /// <summary>Fingers on the figure bring it nearer, too: the slider follows them, and the camera still ends at the face.</summary>
    protected override void OnFrame()
    {
        if (!_ModelController.Alive()) return;

        _Slider.SetQuietly(2 * (_ModelController.minDistance + Middle - _ModelController.IdealDistance));
        _ModelController.IdealPanOffset = new(0, Math.Max(0, _Slider.Value / Middle - 1) * FaceAbove(_ModelController.target), 0);
    }

    // Some crouch, and 厳 is taller than the others.
    float FaceAbove(Node? target) =>
        target.Alive() && _Figures?.UnitList is [{ faceType: { } face }, ..] && face.Alive() ? face.Position.Y - target.Position.Y : FaceHeight;

    public static ModelZoomSlider Build(float width)
    {
        var slider = Theme.Slider(width - 100, 10);
        slider.WholeNumbers = false;
        slider.SetQuietly(Middle);
        var zoom = new ModelZoomSlider { _Slider = slider };
        slider.Changed.Bind(zoom.OnSliderValueChanged);
        var glass = Theme.Frame("Glass").Sized(width, 56).With(
            Theme.Picture("IconMinus", Theme.Gold).Sized(24, 24).At(Point.Left, 14), slider,
            Theme.Picture("IconPlus", Theme.Gold).Sized(24, 24).At(Point.Right, -14));
        glass.Node.Add(new CanvasGroup());
        zoom._TweenPosition = glass.Node.Add(new TweenPosition { From = new(0, -80, 0), To = new(0, 32, 0), Duration = 0.2f });
        zoom._TweenCanvas = glass.Node.Add(new TweenAlpha { From = 0, Duration = 0.2f });
        return glass.At(Point.Bottom, 0, -80).Node.Add(zoom);
    }
}
