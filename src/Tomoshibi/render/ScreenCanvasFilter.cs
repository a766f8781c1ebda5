namespace Tomoshibi;

/// <summary>Covers the screen with an image and what lies on it.</summary>
public sealed class ScreenCanvasFilter : ScreenFilter
{
    public Graphic _ScreenImage = null!;
    public CanvasGroup _ScreeCanvas = null!;

    protected override float Opacity
    {
        get => _ScreeCanvas.Alpha;
        set => _ScreeCanvas.Alpha = value;
    }

    protected override void SetColor(Color color) => _ScreenImage.Color = color;
}
