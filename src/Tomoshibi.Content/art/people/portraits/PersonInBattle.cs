using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Somebody who fires a skill: head and chest with a hand and a weapon before them. All lean into the band to their left and
/// are cut off by its lower edge. What differs are pose, face and weapon.
/// </summary>
/// <param name="light">The person's own, at all edges.</param>
/// <param name="band">What the chest sinks into.</param>
abstract class PersonInBattle(Human person, SKColor light, SKColor band, Placement head)
{
    /// <summary>
    /// The picture's size. Places in it are those of the screen: it begins right of the skill's name, and goes on beyond the upper and the
    /// right edge, as it slides.
    /// </summary>
    public const float Width = 1440 - Left, Height = 520 - Top;

    const float Left = 460, Top = -60;

    static readonly SKPoint s_neck = new(922, 362);
    static readonly SKColor s_night = new(0x14, 0x10, 0x34);

    protected abstract Face Face { get; }

    protected Looks Looks { get; } = person.Looks;

    protected Costume Costume { get; } = person.Costume;

    protected Tone Skin => Tone.Warm(Looks.Skin);

    public SKColor Light => light;

    public SKColor Band => band;

    /// <summary>How large the body is beside the head.</summary>
    protected virtual float Size => 1;

    /// <param name="scale">Pixels a unit.</param>
    public SKImage Paint(float scale)
    {
        using var picture = new LayeredPicture(Width, Height, scale, Art.Light.Battle(light),
            SKMatrix.CreateTranslation(-Left, -Top).PreConcat(SKMatrix.CreateScale(1.1f, 1.1f, 930, 500)));
        var painter = new Head(Looks, light);
        Behind(picture);
        picture.Add(canvas => InHead(canvas, () => painter.PaintBehind(canvas, isBlown: true)));
        Beside(picture);
        picture.Add(canvas => InBody(canvas, upright =>
        {
            Body.Neck(upright, Skin);
            Costume.PaintTrunk(upright);
            Costume.PaintShoulders(upright);
        }));
        Before(picture);
        picture.Add(canvas => InHead(canvas, () => painter.PaintFace(canvas, Face)), 0.45f);
        picture.Add(canvas => InHead(canvas, () => painter.PaintHair(canvas)), 1, 0.25f, seam: canvas => InHead(canvas, () => painter.PaintSeam(canvas)));
        InHead(picture.Canvas, () => painter.PaintBrows(picture.Canvas, Face));
        Sink(picture);
        InFront(picture);
        Cut(picture.Canvas, scale);
        return picture.Finish();
    }

    /// <summary>Capes and whatever else blows behind the hair.</summary>
    protected virtual void Behind(LayeredPicture picture) { }

    /// <summary>The arm at the right with what it holds.</summary>
    protected virtual void Beside(LayeredPicture picture) { }

    /// <summary>What lies on the chest.</summary>
    protected virtual void Before(LayeredPicture picture) { }

    /// <summary>The arm at the left, its hand and the weapon: with the face the brightest spots.</summary>
    protected virtual void InFront(LayeredPicture picture) { }

    protected void InBody(SKCanvas canvas, Action<SKCanvas> paint) =>
        canvas.At(s_neck.X, s_neck.Y, -4, Size, body => person.Posture.Paint(body, paint));

    /// <summary>A fist with what it holds; for an arm that comes from the left it is turned round.</summary>
    protected static void Fist(SKCanvas canvas, Placement hand, Tone skin, Action<SKCanvas> held)
    {
        canvas.Save();
        canvas.Place(hand.X, hand.Y, hand.Turn);
        Hands.Fist(canvas, skin, hand.Size, held);
        canvas.Restore();
    }

    /// <summary>Rises to the hand from behind the band's edge; of the arm there is no more to be seen.</summary>
    protected static void Forearm(SKCanvas canvas, SKPoint elbow, SKPoint wrist, float thickness, Tone sleeve, Tone cuff)
    {
        using (var arm = Ribbon.Limb(elbow, 36, wrist, thickness)) canvas.Form(arm, sleeve, 10);
        Cuff(canvas, elbow, wrist, thickness, cuff);
    }

    /// <summary>The whole arm at the right, further away than the chest.</summary>
    protected void PaintArm(SKCanvas canvas, Joints joints)
    {
        var arm = new Arm(joints, Costume.Sleeve, 0.94f);
        Costume.PaintArm(canvas, arm, Skin);
        if (Costume.Cuffs is { } cuffs) arm.Cuff(canvas, cuffs);
    }

    static void Cuff(SKCanvas canvas, SKPoint elbow, SKPoint wrist, float thickness, Tone tone)
    {
        canvas.At(wrist.X, wrist.Y, (elbow - wrist).Direction(), 1, _ => canvas.Form($"M-6 {-thickness - 6} C8 {-thickness - 9} 20 {-thickness - 9} 26 {-thickness - 6} C32 {-thickness / 2} 32 {thickness / 2} 26 {thickness + 6} C20 {thickness + 9} 8 {thickness + 9} -6 {thickness + 6} C0 {thickness / 2} 0 {-thickness / 2} -6 {-thickness - 6} Z", tone, 8, 5));
    }

    /// <summary>Blown far to the right.</summary>
    protected static void Cape(SKCanvas canvas, Tone cloth, Tone lining)
    {
        canvas.Form("M880 380 C980 330 1060 330 1130 300 C1190 276 1230 290 1300 250 C1270 320 1286 380 1240 430 C1270 460 1250 500 1290 580 L880 580 Z", lining, 16);
        using var outside = Brush.Path("M880 380 C980 340 1050 350 1120 326 C1180 306 1216 320 1270 290 C1240 350 1250 400 1200 440 C1224 480 1200 510 1230 600 L880 600 Z");
        canvas.Form(outside, cloth, 18);
        canvas.Within(outside, _ =>
        {
            foreach (var fold in (string[])["M1010 372 C1090 384 1170 352 1256 330", "M1000 424 C1070 450 1140 440 1210 420", "M1020 480 C1080 530 1150 540 1230 540"]) canvas.Fold(fold, 26, cloth);
        });
    }

    void InHead(SKCanvas canvas, Action paint) => canvas.At(head, _ => paint());

    void Sink(LayeredPicture picture)
    {
        var deep = Palette.Mix(band, s_night, 0.3f).Lighter(0.3f);
        picture.Tint(SKShader.CreateLinearGradient(new(0, 352), new(0, 520), [SKColors.White, deep], SKShaderTileMode.Clamp));
    }

    // The band's lower edge: the figure moves only along it, so that the cut stays where it is.
    static void Cut(SKCanvas canvas, float scale)
    {
        canvas.SetMatrix(SKMatrix.CreateScale(scale, scale).PreConcat(SKMatrix.CreateTranslation(-Left, -Top)));
        using var below = Brush.Polygon(new(0, BandShape.Lower.At(0)), new(1500, BandShape.Lower.At(1500)), new(1500, 720), new(0, 720));
        canvas.Fill(below, SKColors.Black, SKBlendMode.DstOut);
    }
}
