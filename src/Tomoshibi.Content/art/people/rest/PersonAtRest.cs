using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Where a part with units of its own lies on the picture.</summary>
/// <param name="Long">Over 1 for grown-ups, whose heads are longer than wide, and under 1 for children.</param>
readonly record struct Place(float X, float Y, float Turn, float Size, float Long = 1);

/// <summary>
/// Somebody at rest, down to the thighs, on a field of 900 by 1250. Everybody has a pose of their own; what all share is the
/// order of the layers, the lantern's light from the upper right, and the evening that rises from the lower left.
/// </summary>
/// <param name="light">The lantern's, a little different for everybody.</param>
abstract class PersonAtRest(int series, SKColor light, Place head, Place body, Joints left, Joints right)
{
    public const float Width = 900, Height = 1250;

    /// <summary>Pixels a unit, enough for every use.</summary>
    public const float Scale = 1.2f;

    public Place Head => head;

    public abstract Face Face { get; }

    protected Looks Looks { get; } = PaintedPeople.All[series];

    protected Costume Costume { get; } = Costumes.All[series];

    protected Arm Left { get; } = new(left, Costumes.All[series].Sleeve, body.Size);

    protected Arm Right { get; } = new(right, Costumes.All[series].Sleeve, body.Size);

    protected Tone Skin => Tone.Warm(Looks.Skin);

    public SKImage Paint(Face face)
    {
        using var picture = new LayeredPicture(Width, Height, Scale, Light.Calm(light));
        var painter = new Head(Looks, light);
        Behind(picture);
        picture.Add(canvas => InHead(canvas, face, () => painter.PaintBehind(canvas, isBlown: false)), 0.8f);
        Beside(picture);
        picture.Add(canvas => InBody(canvas, () =>
        {
            Body.Neck(canvas, Skin);
            Costume.PaintTrunk(canvas);
        }), 0.9f);
        Before(picture);
        picture.Add(canvas => InHead(canvas, face, () => painter.PaintFace(canvas, face)), 0.35f);
        picture.Add(canvas => InHead(canvas, face, () => painter.PaintHair(canvas)), 0.8f, 0.5f);
        InHead(picture.Canvas, face, () => painter.PaintBrows(picture.Canvas, face));
        InFront(picture);
        picture.Tint(SKShader.CreateLinearGradient(new(540, 560), new(380, 1130), [SKColors.White, new(0xb4, 0xa8, 0xd0)], SKShaderTileMode.Clamp));
        return picture.Finish();
    }

    /// <summary>What hangs on the back, behind the hair.</summary>
    protected virtual void Behind(LayeredPicture picture) { }

    /// <summary>Arms that the trunk covers in part.</summary>
    protected virtual void Beside(LayeredPicture picture) { }

    /// <summary>Arms and hands with what they hold, and what lies on the shoulders.</summary>
    protected virtual void Before(LayeredPicture picture) => Shoulders(picture);

    /// <summary>What is nearer than the head, such as a braid.</summary>
    protected virtual void InFront(LayeredPicture picture) { }

    protected void Shoulders(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, () => Costume.PaintShoulders(canvas)), 0.9f);

    /// <summary>An arm whose sleeve melts into the shoulder, and the hand that comes out of it.</summary>
    protected void Add(LayeredPicture picture, Arm arm, Action<SKCanvas> hand)
    {
        picture.Add(canvas => arm.Paint(canvas, Costume.Sleeve.IsBare ? Skin : Costume.Cloth, Costume.Trim), 0.9f, 1, canvas => arm.Melt(canvas, new(body.X, body.Y)));
        picture.Add(canvas =>
        {
            hand(canvas);
            if (Costume.Cuffs is { } cuffs) arm.Cuff(canvas, cuffs);
        }, 0.9f);
    }

    /// <summary>A hand that lies on something, its thumb up.</summary>
    /// <param name="turn">How far the wrist is bent.</param>
    protected void Rest(SKCanvas canvas, Arm arm, float turn = 0, float curl = 0.1f, float size = 0.88f, bool hasThumb = true, Tone? glove = null)
    {
        canvas.Save();
        canvas.Place(arm.Wrist.X, arm.Wrist.Y, arm.Direction + turn, size);
        if (MathF.Abs(arm.Direction) > 90) canvas.Scale(1, -1);
        RestingHand.Paint(canvas, glove ?? Skin, curl, hasThumb);
        canvas.Restore();
    }

    /// <summary>A fist round something upright.</summary>
    /// <param name="isLeft">The forearm comes from the left.</param>
    protected void Hold(SKCanvas canvas, float x, float y, float turn, float size, bool isLeft, Action<SKCanvas>? held = null)
    {
        canvas.Save();
        canvas.Place(x, y, turn);
        if (isLeft) canvas.Scale(-1, 1);
        Hands.Fist(canvas, Skin, size, held);
        canvas.Restore();
    }

    protected void InBody(SKCanvas canvas, Action paint)
    {
        canvas.Save();
        canvas.Place(body.X, body.Y, body.Turn, body.Size);
        paint();
        canvas.Restore();
    }

    // It sits on the neck, so it turns about its lower end.
    void InHead(SKCanvas canvas, Face face, Action paint)
    {
        canvas.Save();
        canvas.Translate(head.X, head.Y);
        canvas.Scale(head.Size * (1.6f - 0.6f * head.Long), head.Size * head.Long);
        canvas.RotateDegrees(head.Turn + face.Tilt, 20, 140);
        paint();
        canvas.Restore();
    }
}
