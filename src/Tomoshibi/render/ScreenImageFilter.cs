/*
 * Keeps the opacity in the image's own alpha, so a new colour must take that alpha over or the
 * cover would jump.
 */
namespace Tomoshibi;

/// <summary>Covers the screen with an image.</summary>
public class ScreenImageFilter : ScreenFilter
{
    public Graphic _BackScreen = null!;

    protected override float Opacity
    {
        get => _BackScreen.Color.A;
        set => _BackScreen.Color = _BackScreen.Color.WithAlpha(value);
    }

    protected override void SetColor(Color color) => _BackScreen.Color = color.WithAlpha(Opacity);
}
