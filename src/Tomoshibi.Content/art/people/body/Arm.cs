using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Where an arm bends, on the picture.</summary>
readonly record struct Joints(SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist);

/// <summary>An arm: one form over shoulder, elbow and wrist, so that no joint has a line of its own.</summary>
/// <param name="size">As large as the body that it belongs to.</param>
sealed class Arm(Joints joints, Sleeve sleeve, float size)
{
    readonly SKPoint _shoulder = joints.Shoulder, _elbow = joints.Elbow, _wrist = joints.Wrist;

    // From the elbow into the bend.
    readonly SKPoint _inward = Unit(Unit(joints.Shoulder - joints.Elbow) + Unit(joints.Wrist - joints.Elbow));

    // 0 is a straight arm, 1 one that is folded.
    readonly float _bend = (Unit(joints.Shoulder - joints.Elbow) + Unit(joints.Wrist - joints.Elbow)).Length / 2;

    public SKPoint Wrist => _wrist;

    /// <summary>Where the forearm points, in degrees.</summary>
    public float Direction { get; } = (joints.Wrist - joints.Elbow).Direction();

    // A sleeve that hangs covers the elbow, however high the hand is.
    float Low => Math.Max(_wrist.Y + sleeve.Hang * size, _elbow.Y + 72 * size);

    /// <param name="lining">Seen at the mouth of an open sleeve.</param>
    /// <param name="weave">Paints the cloth's pattern, in the picture's units.</param>
    public void Paint(SKCanvas canvas, Tone tone, Tone lining, Action<SKCanvas>? weave = null)
    {
        using var outline = Outline();
        canvas.Form(outline, tone, 11 * size);
        PartLimbs(canvas, tone);
        canvas.Within(outline, _ =>
        {
            weave?.Invoke(canvas);
            if (sleeve.Hang > 0) AdornHanging(canvas, tone, lining);
            Creases(canvas, tone);
        });
        if (sleeve.Hang > 0) Mouth(canvas, lining);
    }

    /// <summary>Over a bare arm, down to the middle of its upper part.</summary>
    public void ShortSleeve(SKCanvas canvas, Tone cloth, Tone hem)
    {
        using var tube = Ribbon.Along(_shoulder, OnUpper(0.2f), OnUpper(0.4f), OnUpper(0.62f), t => (88 + 16 * t) * size);
        using var round = Brush.Circle(_shoulder.X, _shoulder.Y, 44 * size);
        using var whole = tube.Op(round, SKPathOp.Union);
        // On a folded arm, the forearm lies before it.
        using var fore = Fore();
        canvas.Save();
        canvas.ClipPath(fore, SKClipOperation.Difference, antialias: true);
        canvas.Form(whole, cloth, 13);
        using var band = Ribbon.Along(OnUpper(0.54f), OnUpper(0.57f), OnUpper(0.6f), OnUpper(0.62f), _ => 107 * size);
        canvas.Form(band, hem, 7, 5);
        canvas.Within(whole, _ => canvas.Stroke(fore, Ink.Line, cloth.Line));
        canvas.Restore();
    }

    /// <summary>Steel over the forearm, in two plates.</summary>
    public void Guard(SKCanvas canvas, Tone steel)
    {
        foreach (var (from, to, wider) in ((float, float, float)[])[(0.62f, 1, 3), (0.2f, 0.68f, 6)])
        {
            var length = to - from;
            using var plate = Ribbon.Along(OnFore(from), OnFore(from + length / 3), OnFore(to - length / 3), OnFore(to), t =>
                2 * size * (sleeve.Elbow + (sleeve.Wrist - sleeve.Elbow) * (from + length * t) + wider) * (1 + 0.06f * MathF.Sin(MathF.PI * t)));
            canvas.Steel(plate, steel, 12 * size);
        }
    }

    /// <summary>Round the wrist, where the sleeve ends.</summary>
    /// <param name="at">1 is the wrist, 0 the elbow.</param>
    public void Cuff(SKCanvas canvas, Tone tone, float length = 38, float at = 1)
    {
        var (middle, half) = (OnFore(at), (sleeve.Wrist + (sleeve.Elbow - sleeve.Wrist) * (1 - at) + 5) * size);
        using var cuff = Brush.Path($"M{-length} {-half * 0.96f} C{-length * 0.6f} {-half * 1.06f} {-length * 0.3f} {-half * 1.06f} 0 {-half} C6 {-half * 0.4f} 6 {half * 0.4f} 0 {half} C{-length * 0.3f} {half * 1.06f} {-length * 0.6f} {half * 1.06f} {-length} {half * 0.96f} C{-length + 6} {half * 0.4f} {-length + 6} {-half * 0.4f} {-length} {-half * 0.96f} Z");
        canvas.Save();
        canvas.Place(middle.X, middle.Y, Direction);
        canvas.Form(cuff, tone, 8);
        foreach (var x in (float[])[-length * 0.84f, -length * 0.14f]) canvas.Stroke($"M{x} {-half * 0.9f} C{x + 6} {-half * 0.4f} {x + 6} {half * 0.4f} {x} {half * 0.9f}", 2.6f, tone.Lit);
        canvas.Restore();
    }

    /// <summary>Covers what melts into the shoulder, so that no tube is stuck to the chest.</summary>
    /// <param name="neck">The side that melts.</param>
    public void Melt(SKCanvas canvas, SKPoint neck)
    {
        var (way, radius) = (Unit(neck - _shoulder), 74 * size);
        var middle = _shoulder + Scaled(way, 62);
        using var soft = new SKPaint { Shader = SKShader.CreateRadialGradient(middle, radius, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.6f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(middle, radius, soft);
    }

    /// <summary>With the line round it.</summary>
    public void ClipToForearm(SKCanvas canvas)
    {
        using var fore = Ribbon.Along(_elbow, OnFore(0.33f), OnFore(0.66f), _wrist, t => 2 * size * HalfFore(t) + Ink.Line);
        canvas.ClipPath(fore, antialias: true);
    }

    /// <summary>Covers the elbow, where a forearm painted by itself melts into the whole arm.</summary>
    public void MeltElbow(SKCanvas canvas)
    {
        var radius = 2 * sleeve.Elbow * size;
        using var soft = new SKPaint { Shader = SKShader.CreateRadialGradient(_elbow, radius, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.5f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(_elbow, radius, soft);
    }

    SKPath Outline()
    {
        using var upper = Upper();
        using var fore = Fore();
        using var joint = Joint();
        using var bent = upper.Op(joint, SKPathOp.Union);
        var arm = bent.Op(fore, SKPathOp.Union);
        if (sleeve.Hang == 0) return arm;

        using var whole = arm;
        using var hanging = Hanging();
        return whole.Op(hanging, SKPathOp.Union);
    }

    /// <summary>The cloth between wrist and elbow, and what hangs from it.</summary>
    SKPath Hanging()
    {
        var (outward, r) = (MathF.Sign(_elbow.X - _wrist.X), sleeve.Elbow * size);
        return Brush.Path($"M{_wrist.X} {_wrist.Y - sleeve.Wrist * size} L{_wrist.X} {Low} C{_wrist.X + outward * 46 * size} {Low + 14 * size} {_elbow.X + outward * r} {_elbow.Y + 2.4f * r} {_elbow.X + outward * r * 0.99f} {_elbow.Y} L{_elbow.X} {_elbow.Y - r * 0.5f} Z");
    }

    // Fullest below the shoulder.
    SKPath Upper()
    {
        using var limb = Ribbon.Along(_shoulder, OnUpper(0.33f), OnUpper(0.66f), _elbow, t => 2 * size * HalfUpper(t));
        using var shoulder = Brush.Circle(_shoulder.X, _shoulder.Y, sleeve.Shoulder * size);
        return limb.Op(shoulder, SKPathOp.Union);
    }

    /// <summary>Round below wide cloth; else the bone stands out of the bend.</summary>
    SKPath Joint()
    {
        var round = Brush.Circle(_elbow.X, _elbow.Y, sleeve.Elbow * size);
        if (sleeve.Hang > 0) return round;

        using var whole = round;
        var tip = _elbow - Scaled(_inward, sleeve.Elbow * (0.94f + 0.5f * _bend * (1 - _bend)));
        var (above, below) = (OnUpper(0.74f, -1), OnFore(0.26f, -1));
        using var bone = new SKPathBuilder();
        bone.MoveTo(above);
        bone.QuadTo(Between(OnUpper(0.93f, -1.04f), tip, 0.3f), tip);
        bone.QuadTo(Between(OnFore(0.07f, -1.04f), tip, 0.3f), below);
        bone.LineTo(_elbow);
        bone.Close();
        using var corner = bone.Detach();
        return whole.Op(corner, SKPathOp.Union);
    }

    SKPath Fore() => Ribbon.Along(_elbow, OnFore(0.33f), OnFore(0.66f), _wrist, t => 2 * size * HalfFore(t));

    float HalfUpper(float t) => (sleeve.Shoulder + (sleeve.Elbow - sleeve.Shoulder) * t) * (1 + 0.07f * MathF.Sin(MathF.PI * Math.Min(t * 1.7f, 1)) - 0.05f * MathF.Sin(MathF.PI * t));

    // Fuller below the elbow than before the wrist.
    float HalfFore(float t) => (sleeve.Elbow + (sleeve.Wrist - sleeve.Elbow) * MathF.Sqrt(t)) * (1 + 0.15f * MathF.Sin(MathF.PI * Math.Min(t * 1.5f, 1)));

    /// <param name="across">1 is the inner edge of the bend, −1 the outer one.</param>
    SKPoint OnUpper(float t, float across) => OnUpper(t) + Scaled(Beside(_elbow - _shoulder), HalfUpper(t) * across);

    SKPoint OnFore(float t, float across) => OnFore(t) + Scaled(Beside(_wrist - _elbow), HalfFore(t) * across);

    // Where both limbs meet on the inner side of the bend.
    SKPoint Corner => _elbow + Scaled(_inward, sleeve.Elbow / MathF.Max(0.6f, MathF.Sqrt(1 - _bend * _bend)));

    // Across a limb, towards the inner side of the bend.
    SKPoint Beside(SKPoint way)
    {
        var side = Unit(new(-way.Y, way.X));
        return side.X * _inward.X + side.Y * _inward.Y < 0 ? new(-side.X, -side.Y) : side;
    }

    SKPoint OnUpper(float t) => Between(_shoulder, _elbow, t);

    SKPoint OnFore(float t) => Between(_elbow, _wrist, t);

    /// <summary>In a sharp bend the forearm lies before the upper arm: its edge has a line, and a shadow beyond it.</summary>
    void PartLimbs(SKCanvas canvas, Tone tone)
    {
        using var upper = Upper();
        using var fore = Fore();
        using var joint = Joint();
        canvas.Save();
        canvas.ClipPath(upper, antialias: true);
        canvas.ClipPath(fore, SKClipOperation.Difference, antialias: true);
        canvas.ClipPath(joint, SKClipOperation.Difference, antialias: true);
        FadingStroke(44 * size, tone.Shade, 9 * size);
        FadingStroke(8, tone.Line, 0);
        canvas.Restore();

        void FadingStroke(float width, SKColor color, float blur)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = width,
                MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
                Shader = SKShader.CreateLinearGradient(_elbow, _wrist, [color.WithAlpha(0), color], [0.25f, 0.55f], SKShaderTileMode.Clamp),
            };
            canvas.DrawPath(fore, paint);
        }
    }

    /// <summary>The cloth below the forearm: a band before its mouth, and folds that fall from the elbow.</summary>
    void AdornHanging(SKCanvas canvas, Tone tone, Tone lining)
    {
        var (outward, top) = (MathF.Sign(_elbow.X - _wrist.X), _wrist.Y - sleeve.Wrist * size);
        var band = _wrist.X + outward * 22 * size;
        using var fore = Fore();
        using var hanging = Hanging();
        using var lower = fore.Op(hanging, SKPathOp.Union);
        // Up to the upper edge of the forearm, however steep it is, but not on over the upper arm.
        canvas.Within(lower, _ => canvas.Hem($"M{band} {top - 70 * size} V{top - 20} C{band + outward * 8 * size} {top + 60 * size} {band + outward * 6 * size} {Low - 20} {band} {Low + 30}", 15 * size, lining, lining.Lit));
        foreach (var (at, length) in ((float, float)[])[(0.2f, 0.9f), (0.5f, 1), (0.75f, 0.8f)])
        {
            var (from, foot) = (OnFore(at * 0.6f), new SKPoint(_elbow.X + (_wrist.X - _elbow.X) * at, Low + 20));
            canvas.Fold(from, Between(from, foot, 0.3f), Between(from, foot, 0.6f), Between(from, foot, length), t => 17 * size * MathF.Sin(MathF.PI * (0.15f + 0.75f * t)), tone, 0.65f);
        }
    }

    void Mouth(SKCanvas canvas, Tone lining)
    {
        // It begins behind the hand: above, it would stick out of the sleeve.
        var (top, foot) = (_wrist.Y - 12 * size, Low + 1);
        using var mouth = Brush.Path($"M{_wrist.X} {top} C{_wrist.X + 17 * size} {top + 36 * size} {_wrist.X + 15 * size} {foot - 30 * size} {_wrist.X} {foot} C{_wrist.X - 13 * size} {foot - 34 * size} {_wrist.X - 12 * size} {top + 30 * size} {_wrist.X} {top} Z");
        canvas.Form(mouth, lining, 6, 5);
    }

    /// <summary>Cloth is pressed together in the bend and pulled from there over the elbow; it hangs from the shoulder and gathers at the wrist.</summary>
    void Creases(SKCanvas canvas, Tone tone)
    {
        if (sleeve.IsBare)
        {
            Muscles(canvas, tone);
            Pinch(0.5f, 80);
            return;
        }

        using var fore = Fore();
        canvas.Save();
        canvas.ClipPath(fore, SKClipOperation.Difference, antialias: true);
        Crease(Corner, OnUpper(0.5f, -0.7f), 15, 0.6f);
        Crease(Corner, OnUpper(0.76f, -0.9f), 12, 0.5f);
        Crease(OnUpper(0.08f, -0.7f), OnUpper(0.5f, 0.5f), 13, 0.4f);
        canvas.Restore();
        canvas.Within(fore, _ =>
        {
            Crease(Corner, OnFore(0.24f, -0.9f), 12, 0.5f);
            Crease(Corner, OnFore(0.52f, -0.6f), 15, 0.6f);
            Crease(OnFore(0.74f, -1), OnFore(0.88f, 0.4f), 10, 0.5f);
            Crease(OnFore(0.7f, 1), OnFore(0.84f, -0.1f), 9, 0.4f);
        });
        Pinch(0.4f, 190);

        // It bows over the elbow.
        void Crease(SKPoint from, SKPoint to, float width, float strength)
        {
            var bow = Scaled(_inward, -0.16f * (to - from).Length / size);
            canvas.Fold(from, Between(from, to, 0.3f) + bow, Between(from, to, 0.7f) + bow, to, t => width * size * (1 - t), tone, strength);
        }

        // A dark line from the inner corner into the bend. On a folded arm, where the limbs lie on each other, it would be a scar.
        void Pinch(float length, byte alpha)
        {
            if (_bend >= 0.8f) return;

            var (from, to) = (Corner, Between(Corner, _elbow, length));
            using var line = Ribbon.Along(from, Between(from, to, 0.3f), Between(from, to, 0.6f), to, t => 6 * size * (1 - t));
            canvas.Fill(line, tone.Line.WithAlpha((byte)(alpha * _bend)));
        }
    }

    /// <summary>On a strong arm: where the upper arm's two meet, and the fuller half of the forearm.</summary>
    void Muscles(SKCanvas canvas, Tone skin)
    {
        if (sleeve.Shoulder < 30) return;

        var (near, far) = (Scaled(_inward, 9), Scaled(_inward, -3));
        canvas.Fold(OnUpper(0.4f) + far, OnUpper(0.55f) + near, OnUpper(0.75f) + near, OnUpper(0.97f) + far, t => 15 * size * MathF.Sin(MathF.PI * t), skin, 0.5f);
        canvas.Fold(OnFore(0.1f) + far, OnFore(0.3f) + near, OnFore(0.5f) + near, OnFore(0.8f), t => 12 * size * MathF.Sin(MathF.PI * t), skin, 0.45f);
    }

    SKPoint Scaled(SKPoint way, float length) => new(way.X * length * size, way.Y * length * size);

    static SKPoint Between(SKPoint from, SKPoint to, float t) => new(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t);

    static SKPoint Unit(SKPoint way) => new(way.X / way.Length, way.Y / way.Length);
}
