using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>What a face can show, in the order of the picture's tiles.</summary>
enum Expression { Open, Shut, Laughing, Angry, Hurt, Astonished }

/// <summary>
/// Paints the six faces of a person, in the colours of their looks. Lengths are millimetres from the middle of the head, as it
/// is seen from the front.
/// </summary>
/// <param name="fringe">The shadow of the hair.</param>
sealed class FacePainter(Person person, bool isMale, SKPath fringe)
{
    public const int Columns = 2, Rows = 3;

    const float Aside = 68, EyeHeight = 74;

    // Old eyes lie small and narrow among their wrinkles.
    readonly Vector2 _eyeSize = person.Extra is Extra.Beard or Extra.Years ? new(1, 0.87f) : new(1.2f);
    readonly SKColor _skin = person.Skin;
    readonly SKColor _line = Palette.Mix(person.Hair.Darker(0.72f), new(0x38, 0x18, 0x20), 0.45f);
    readonly SKColor _brow = person.Hair.Darker(0.45f);

    public Texture Paint(int size) => Painting.Of(size, size, canvas =>
    {
        canvas.Clear(SKColors.White);
        foreach (var expression in Enum.GetValues<Expression>())
        {
            var (width, height) = (size / (float)Columns, size / (float)Rows);
            var (left, top) = ((int)expression % Columns * width, (int)expression / Columns * height);
            canvas.Save();
            canvas.ClipRect(new(left, top, left + width, top + height));
            canvas.Translate(left + width / 2, top);
            canvas.Scale(width / HeadShape.PaintedHalf / 2, height / (HeadShape.PaintedTop - HeadShape.PaintedLow));
            canvas.Translate(0, HeadShape.PaintedTop);
            Face(canvas, expression);
            canvas.Restore();
        }
    });

    void Face(SKCanvas canvas, Expression expression)
    {
        canvas.Clear(_skin);
        using (var soft = new SKPaint { IsAntialias = true, Color = Shade(0.3f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f) })
            canvas.DrawPath(fringe, soft);
        var isHurt = expression is Expression.Hurt or Expression.Laughing;
        foreach (var x in new[] { -90f, 90 }) Blush(canvas, x, 126, isHurt ? 0.55f : 0.34f);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.Translate(Aside, EyeHeight);
            canvas.Scale(_eyeSize.X, _eyeSize.Y);
            Eye(canvas, expression, side);
            canvas.Restore();
            canvas.Save();
            canvas.Scale(side, 1);
            Brow(canvas, expression);
            canvas.Restore();
        }

        using (var nose = Brush.Path("M-4 114 C-1 118 3 118 5 115")) canvas.Stroke(nose, 3, Shade(0.5f));
        Mouth(canvas, expression);
        Marks(canvas);
    }

    /// <summary>Scars and wrinkles.</summary>
    void Marks(SKCanvas canvas)
    {
        var (lines, width) = person.Extra switch
        {
            Extra.Scar => ("M64 126 L88 145 M84 123 L69 149", 4.2f),
            Extra.Years => ("M-100 124 C-88 132 -72 134 -58 130 M100 124 C88 132 72 134 58 130 M-30 126 C-38 134 -38 144 -32 152 M30 126 C38 134 38 144 32 152", 3),
            _ => ("", 0),
        };
        using var path = Brush.Path(lines);
        canvas.Stroke(path, width, Shade(person.Extra == Extra.Scar ? 0.75f : 0.45f));
    }

    SKColor Shade(float depth) => Palette.Mix(_skin, new(0xa8, 0x48, 0x50), depth);

    static void Blush(SKCanvas canvas, float x, float y, float strength)
    {
        var color = new SKColor(0xff, 0x6c, 0x5c);
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(0, 0), 30, [color.WithAlpha((byte)(255 * strength)), color.WithAlpha(0)], SKShaderTileMode.Clamp),
        };
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, 0.62f);
        canvas.DrawCircle(0, 0, 30, paint);
        canvas.Restore();
    }

    // Towards the figure's side x grows, towards the nose it falls.
    void Eye(SKCanvas canvas, Expression expression, int side)
    {
        switch (expression)
        {
            case Expression.Shut:
                Lid(canvas, "M-33 16 C-18 30 16 32 36 14 C18 23 -14 23 -33 16 Z M24 22 L38 28 M14 26 L24 35");
                return;
            case Expression.Laughing:
                Lid(canvas, "M-34 20 C-22 -8 20 -10 35 18 C20 2 -18 2 -34 20 Z M30 10 L43 8");
                return;
            case Expression.Hurt:
                using (var hurt = Brush.Path("M30 -12 L-24 6 L30 22")) canvas.Stroke(hurt, 7, _line);
                return;
        }

        var isWide = expression == Expression.Astonished;
        var isNarrow = expression == Expression.Angry || person.Mood == Mood.Stern;
        canvas.RotateDegrees(person switch { { Extra: Extra.Ears } or { Mood: Mood.Stern } => -5, { Mood: Mood.Shy } => 5, _ => 0 });
        canvas.Scale(isMale ? 0.96f : 1, (isMale ? 0.88f : 1) * (isNarrow ? 0.86f : isWide ? 1.08f : 1));

        using var white = Brush.Path("M-33 6 C-32 -22 -14 -38 6 -37 C24 -36 35 -20 34 2 C33 24 20 39 2 39 C-16 39 -32 28 -33 6 Z");
        canvas.Fill(white, Brush.Down(white.Bounds, new(0xc8, 0xc4, 0xdc), SKColors.White, SKColors.White));
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        Iris(canvas, side, isWide ? 0.72f : 1);
        using (var shadow = Brush.Path("M-40 -44 H40 V-10 C24 -26 -16 -28 -40 2 Z")) canvas.Fill(shadow, new SKColor(0x28, 0x18, 0x40, 0x50));
        canvas.Restore();

        Lid(canvas, expression == Expression.Angry
            ? "M-40 2 C-30 -20 0 -36 34 -40 L50 -46 C44 -30 42 -18 40 -4 C36 -20 26 -29 8 -28 C-12 -27 -28 -14 -40 2 Z"
            : "M-39 8 C-36 -26 -14 -46 10 -45 C26 -44 38 -34 42 -19 L51 -22 C46 -10 42 -5 38 4 C36 -19 24 -33 6 -34 C-14 -34 -28 -18 -39 8 Z");
        using var lower = Brush.Path("M-18 37 C-6 42 12 42 25 32");
        canvas.Stroke(lower, 2.4f, _line.WithAlpha(120));
        if (isWide) return;

        using var fold = Brush.Path("M-28 -40 C-12 -56 16 -58 32 -46");
        canvas.Stroke(fold, 2.4f, Shade(0.55f));
    }

    void Iris(SKCanvas canvas, int side, float size)
    {
        var eyes = person.Eyes;
        canvas.Save();
        canvas.Translate(-2, 0);
        canvas.Scale(size);
        using var iris = Ellipse(0, 1, 25, 33);
        canvas.Fill(iris, Brush.Down(iris.Bounds, eyes.Darker(0.66f), eyes.Darker(0.15f), eyes.Lighter(0.28f)));
        canvas.Save();
        canvas.ClipPath(iris, antialias: true);
        using (var glow = Ellipse(0, 26, 19, 15)) canvas.Fill(glow, eyes.Lighter(0.55f).WithAlpha(190));
        canvas.Restore();
        canvas.Stroke(iris, 3.6f, eyes.Darker(0.72f));
        using var pupil = person.Extra == Extra.Ears ? Ellipse(0, -1, 5.5f, 17) : Ellipse(0, -2, 10, 14);
        canvas.Fill(pupil, eyes.Darker(0.86f));
        canvas.Restore();

        // The lights sit on the same side of both eyes.
        using var light = Ellipse(-2 + side * -10, -13, 11, 13);
        canvas.Fill(light, SKColors.White);
        using var spark = Ellipse(-2 + side * 10, 17, 6, 7);
        canvas.Fill(spark, SKColors.White.WithAlpha(225));
    }

    void Lid(SKCanvas canvas, string shape)
    {
        using var lid = Brush.Path(shape);
        canvas.Fill(lid, _line);
        canvas.Stroke(lid, 2.5f, _line);
    }

    void Brow(SKCanvas canvas, Expression expression)
    {
        using var brow = Brush.Path((expression, person.Mood) switch
        {
            (Expression.Angry, _) => "M30 16 C50 2 76 -10 102 -10 C78 -2 54 10 34 26 Z",
            (Expression.Hurt, _) => "M36 2 C58 2 80 10 98 24 C78 18 58 12 36 12 Z",
            (Expression.Astonished, _) => "M38 -6 C56 -20 82 -20 100 -6 C82 -12 58 -12 38 2 Z",
            (_, Mood.Stern) => "M32 12 C52 2 78 -4 104 0 C80 4 54 12 34 22 Z",
            (_, Mood.Shy) => "M36 -4 C56 -6 80 0 98 12 C78 6 56 2 36 4 Z",
            _ => "M36 6 C54 -8 80 -8 100 6 C80 -1 56 0 36 14 Z",
        });
        if (isMale)
        {
            canvas.Translate(0, 4);
            canvas.Stroke(brow, 4, _brow);
        }

        canvas.Fill(brow, _brow);
    }

    void Mouth(SKCanvas canvas, Expression expression)
    {
        var line = Shade(0.9f).Darker(0.4f);
        var open = expression switch
        {
            Expression.Laughing => "M-24 135 C-8 140 8 140 24 135 C22 157 10 168 0 168 C-10 168 -22 157 -24 135 Z",
            Expression.Astonished => "M-10 149 C-10 133 10 133 10 149 C10 167 -10 167 -10 149 Z",
            Expression.Open when person.Mood == Mood.Grin => "M-22 136 C-8 141 8 141 22 136 C20 154 9 161 0 161 C-9 161 -20 154 -22 136 Z",
            _ => null,
        };
        if (open is not null)
        {
            using var mouth = Brush.Path(open);
            canvas.Fill(mouth, new SKColor(0x92, 0x2c, 0x38));
            canvas.Save();
            canvas.ClipPath(mouth, antialias: true);
            using (var tongue = Ellipse(0, 165, 14, 12)) canvas.Fill(tongue, new SKColor(0xf0, 0x84, 0x7e));
            if (expression != Expression.Astonished) canvas.DrawRect(-30, 127, 60, 15, new() { Color = SKColors.White });
            canvas.Restore();
            canvas.Stroke(mouth, 3, line);
            return;
        }

        using var shut = Brush.Path((expression, person.Mood) switch
        {
            (Expression.Angry, _) => "M-15 149 C-6 139 6 139 15 149",
            (Expression.Hurt, _) => "M-18 145 C-12 137 -6 151 0 143 C6 137 12 151 18 143",
            (_, Mood.Smile or Mood.Grin) => "M-17 140 C-8 151 8 151 17 140",
            (_, Mood.Stern) => "M-13 146 C-5 142 5 142 13 146",
            (_, Mood.Shy) => "M-9 142 C-3 147 3 147 9 142",
            _ => "M-13 142 C-5 148 5 148 13 142",
        });
        canvas.Stroke(shut, 3.6f, line);
    }

    static SKPath Ellipse(float x, float y, float width, float height)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - width, y - height, x + width, y + height));
        return path.Detach();
    }
}
