using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody down to the thighs, on a field of 900 by 1250, in the light at which they look. Evening rises from behind their feet.</summary>
abstract class Portrait(SKColor light, Placement head)
{
    public const float Width = 900, Height = 1250;

    /// <summary>Pixels a unit, enough for every use.</summary>
    public const float Scale = 1.2f;

    /// <summary>The middle of the head, from which pictures are cut.</summary>
    public Placement Head => head;

    /// <summary>That of the place which belongs to them; some weapons glow in it, too.</summary>
    public SKColor Light => light;

    /// <summary>How they mostly look.</summary>
    public abstract Face Face { get; }

    /// <summary>How far what they wear on their heads stands out over the hair.</summary>
    public virtual float Tall => 0;

    /// <summary>How much more room than a person's their picture needs.</summary>
    public virtual float Room => 1;

    /// <summary>Pixels a unit for those who are only ever seen small.</summary>
    protected virtual float Detail => Scale;

    /// <summary>For pictures that are turned round.</summary>
    public virtual Portrait Turned => this;

    /// <summary>What they look like with another expression.</summary>
    public abstract Face Showing(Expression expression);

    public SKImage Paint(Face face)
    {
        using var picture = Empty();
        Paint(picture, face);
        return picture.Finish();
    }

    protected abstract void Paint(LayeredPicture picture, Face face);

    /// <summary>What stays the same with every face, as one layer.</summary>
    protected Layer Still(Action<LayeredPicture> paint)
    {
        using var picture = Empty();
        paint(picture);
        // Evening.
        picture.Tint(SKShader.CreateLinearGradient(new(360, 560), new(520, 1130), [SKColors.White, new(0xc6, 0xb8, 0xda)], SKShaderTileMode.Clamp));
        return picture.Flatten();
    }

    LayeredPicture Empty() => new(Width, Height, Detail, Art.Light.Calm(light));

    protected void InHead(SKCanvas canvas, Action paint, Face? face = null)
    {
        canvas.Save();
        canvas.Concat(HeadFor(face));
        paint();
        canvas.Restore();
    }

    /// <summary>How hair has to be moved to tilt with the face, as it is painted only once, without any tilt.</summary>
    protected SKMatrix? Following(Face face) => face.Tilt == 0 ? null : HeadFor(face).PreConcat(HeadFor(null).Invert());

    // It sits on the neck, so it turns about its lower end.
    SKMatrix HeadFor(Face? face) => SKMatrix.CreateTranslation(head.X, head.Y)
        .PreConcat(SKMatrix.CreateScale(head.Size * (1.6f - 0.6f * head.Long), head.Size * head.Long))
        .PreConcat(SKMatrix.CreateRotationDegrees(head.Turn + (face?.Tilt ?? 0), 20, 140));
}
