using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// A head, turned to the left by as much as its <see cref="Features"/> say. Its units: (0, 0) is the skull's middle, the chin of a
/// head turned by 40° lies at (−40, 158). Each method paints what belongs to one layer, from the back to the front.
/// </summary>
sealed class Head(Looks looks, SKColor light)
{
    static readonly SKColor s_glow = new(0xff, 0x7c, 0x54);
    static readonly SKColor s_thrownBack = new(0xb8, 0xa0, 0xe8);

    readonly Features _features = looks.Features;

    /// <summary>Hair behind the neck, the hood's back and ribbons.</summary>
    /// <param name="isBlown">In the wind of a fight, or hanging.</param>
    public void PaintBehind(SKCanvas canvas, bool isBlown)
    {
        HeadgearPainter.PaintBehind(canvas, looks, isBlown);
        Hair.PaintBehind(canvas, looks, isBlown ? looks.Style.Blown : looks.Style.Hanging);
        foreach (var tie in looks.Style.Ties) Ornaments.Bow(canvas, tie, looks.Cloth);
    }

    public void PaintFace(SKCanvas canvas, Face face)
    {
        var skin = Tone.Warm(looks.Skin);
        using var skull = _features.Skull.Outline(_features.Aside);
        using var fringe = FringeShadow();
        canvas.Form(skull, skin, 0, 5);
        canvas.Within(skull, _ =>
        {
            Model(canvas, skull, skin);
            Fall(canvas, fringe, skin);
            Blush(canvas, Eyes.Place(_features, isFar: true).X - 6, 84 + _features.Eyes.Down, 24, face.Blush);
            Blush(canvas, Eyes.Place(_features, isFar: false).X + 12, 86 + _features.Eyes.Down, 34, face.Blush);
            canvas.Save();
            canvas.Translate(-68 * _features.Aside, 87 + 0.5f * _features.MouthDown);
            _features.Nose.Paint(canvas, skin);
            canvas.Restore();
            _features.Marks?.Invoke(canvas, skin);
            if (_features.Years > 0) canvas.Stroke(_features.Lines, 2.4f, skin.Line.WithAlpha((byte)(120 * _features.Years)));
        });
        Eyes.Paint(canvas, looks, face);
        canvas.Within(skull, _ => canvas.Fill(fringe, new SKColor(0xe4, 0xc4, 0xdc), SKBlendMode.Multiply));
        Mouths.Paint(canvas, looks, face.Mouth);
        HeadgearPainter.PaintOnFace(canvas, looks, face.Mouth);
    }

    /// <summary>What the hair in front grows out of: its tips are lit softly there, or they draw the eye away from the face.</summary>
    public void PaintSeam(SKCanvas canvas)
    {
        using var skull = _features.Skull.Outline(_features.Aside);
        canvas.Fill(skull, SKColors.Black);
    }

    /// <summary>The hair in front, and what is worn on it.</summary>
    public void PaintHair(SKCanvas canvas)
    {
        var (style, shine) = (looks.Style, Palette.Mix(looks.Hair.Lighter(0.55f), light, 0.1f));
        Hair.PaintCap(canvas, looks);
        if (style.HasFreeEar) PaintEar(canvas);
        canvas.Save();
        foreach (var one in style.Fringe.Select(Turned))
        {
            Hair.Paint(canvas, one, looks.Hair);
            Hair.PaintShine(canvas, one, shine);
            if (style.IsCombedBack) Hair.KeepOffForehead(canvas, style);
            else Hair.PaintTip(canvas, one, looks.Hair, looks.Skin);
        }

        canvas.Restore();
        for (var i = 0; i < style.Fringe.Length; i += 3) Hair.PaintLoose(canvas, Turned(style.Fringe[i]), looks.Hair);
        if (style.IsCombedBack) Hair.PaintRoots(canvas, looks);
        HeadgearPainter.PaintOnHair(canvas, looks);
    }

    /// <summary>Over the hair, without light or shadow of their own: brows, and a drop of sweat.</summary>
    public void PaintBrows(SKCanvas canvas, Face face)
    {
        Eyes.PaintBrows(canvas, looks, face);
        if (face.Sweats) canvas.Form("M-106 -34 C-120 -12 -124 2 -110 9 C-94 9 -94 -10 -106 -34 Z", new SKColor(0x9c, 0xdc, 0xff), 5, 4);
    }

    /// <summary>Cheek, jaw and chin are round: they turn away from the light softly, and the ground throws a little back at their edge.</summary>
    void Model(SKCanvas canvas, SKPath skull, Tone skin)
    {
        var (nose, hard) = (-68 * _features.Aside, _features.Skull.Jaw);
        canvas.Glow(nose + 10, 62, 76, new(0xff, 0xf0, 0xe0), 0.3f);
        Turn(34, 15, Palette.Mix(skin.Color, s_glow, 0.34f).WithAlpha(120));
        Turn(22, 9 - 5 * hard, skin.Shade.WithAlpha(200));
        Turn(9, 5, Palette.Mix(skin.Shade, skin.Line, 0.16f).WithAlpha(150));
        canvas.Stroke(skull, 5, Palette.Mix(skin.Shade, s_thrownBack, 0.4f).WithAlpha(110), 2);

        void Turn(float far, float blur, SKColor color)
        {
            var way = canvas.OnPicture(-far, -0.8f * far);
            using var beyond = new SKPath(skull) { FillType = SKPathFillType.InverseWinding };
            beyond.Transform(SKMatrix.CreateTranslation(way.X, way.Y));
            using var paint = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            canvas.DrawPath(beyond, paint);
        }
    }

    /// <summary>Over the hair behind it.</summary>
    void PaintEar(SKCanvas canvas)
    {
        var skin = Tone.Warm(looks.Skin);
        canvas.Form("M88 30 C90 8 108 -2 120 8 C132 20 124 44 114 58 C108 72 98 82 90 74 Z", skin, 8, 5);
        canvas.Stroke("M97 24 C102 12 114 12 115 24 C115 36 108 46 104 56", 3, Palette.Mix(skin.Shade, skin.Line, 0.35f));
        canvas.Stroke("M96 36 C102 32 106 38 102 46 C99 52 96 54 95 60", 5, skin.Shade);
    }

    /// <summary>A shadow with a hard edge, inside of which light shines through the skin.</summary>
    static void Fall(SKCanvas canvas, SKPath shadow, Tone skin)
    {
        canvas.Stroke(shadow, 9, Palette.Mix(skin.Color, s_glow, 0.3f).WithAlpha(130), 2.4f);
        canvas.Fill(shadow, skin.Shade);
        canvas.Within(shadow, _ => canvas.Stroke(shadow, 8, Palette.Mix(skin.Shade, s_glow, 0.4f).WithAlpha(130), 2));
    }

    /// <summary>The fringe itself, a little lower.</summary>
    SKPath FringeShadow()
    {
        using var all = new SKPath.OpBuilder();
        using (var cap = Hair.Cap(looks.Style)) all.Add(cap, SKPathOp.Union);
        foreach (var one in looks.Style.IsCombedBack ? looks.Style.Fringe[..1] : looks.Style.Fringe)
        {
            using var outline = Turned(one).Outline();
            all.Add(outline, SKPathOp.Union);
        }

        var shadow = new SKPath();
        all.Resolve(shadow);
        // Hair that is combed back doesn't stand off the skin.
        shadow.Transform(looks.Style.IsCombedBack ? SKMatrix.CreateTranslation(-1, 4) : SKMatrix.CreateTranslation(-5, 13));
        return shadow;
    }

    // Hair over the forehead turns with the face, that at the sides stays.
    Lock Turned(Lock one) => one with { Root = Turned(one.Root), Tip = Turned(one.Tip) };

    // The last lock makes room for the far eye, if there is room.
    SKPoint Turned(SKPoint point) => new(point.X + (point.X < -87 ? looks.Wears.HasFlag(Headgear.Hood) ? 0 : -6 : 0.7f * _features.Shift * Math.Max(0, 1 - point.X * point.X / 12000)), point.Y);

    static void Blush(SKCanvas canvas, float x, float y, float radius, float amount)
    {
        var red = new SKColor(0xff, 0x5a, 0x58);
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(x, y), radius, [red.WithAlpha((byte)Math.Min(96 * amount, 255)), red.WithAlpha((byte)Math.Min(40 * amount, 255)), red.WithAlpha(0)], [0, 0.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, radius, paint);
        // Whoever blushes so much shows it from afar.
        if (amount > 1.3f) canvas.Stroke($"M{x - 11} {y + 6} l7 -12 M{x - 1} {y + 6} l7 -12 M{x + 9} {y + 6} l7 -12", 2.6f, new(0xd8, 0x48, 0x50, 170));
    }
}
