using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>What a face can show, in the order of the picture's tiles.</summary>
enum FaceTile { Open, Shut, Laughing, Angry, Hurt, Astonished }

/// <summary>
/// Paints the six faces of a person, in the colours of their looks, with the eyes and the mouth of their portrait. Lengths are
/// millimetres from the middle of the head, as it is seen from the front.
/// </summary>
/// <param name="fringe">The shadow of the hair.</param>
sealed class FacePainter(Person person, SKPath fringe)
{
    public const int Columns = 2, Rows = 3;

    // One sees figures from further away than pictures, so their eyes are larger, and above all taller.
    static readonly Vector2 s_eyes = new(1.36f, 1.56f);

    readonly SKColor _skin = person.Looks.Skin;
    readonly Looks _looks = person.Looks with
    {
        Hair = person.Hair,
        Eyes = person.Eyes,
        Features = person.Looks.Features with
        {
            Turn = 0,
            // Beside large eyes there is less room for lashes.
            Eyes = person.Looks.Features.Eyes with { Width = 0.94f * person.Looks.Features.Eyes.Width, Lashes = 0.75f * person.Looks.Features.Eyes.Lashes },
        },
    };

    public Texture Paint(int size) => Painting.Of(size, size, canvas =>
    {
        canvas.Clear(SKColors.White);
        foreach (var tile in Enum.GetValues<FaceTile>())
        {
            var (width, height) = (size / (float)Columns, size / (float)Rows);
            var (left, top) = ((int)tile % Columns * width, (int)tile / Columns * height);
            canvas.Save();
            canvas.ClipRect(new(left, top, left + width, top + height));
            canvas.Translate(left + width / 2, top);
            canvas.Scale(width / HeadShape.PaintedHalf / 2, height / (HeadShape.PaintedTop - HeadShape.PaintedLow));
            canvas.Translate(0, HeadShape.PaintedTop);
            Paint(canvas, FaceOf(tile));
            canvas.Restore();
        }
    });

    Face FaceOf(FaceTile tile)
    {
        var own = person.Rest with { Gaze = default };
        return tile switch
        {
            // Brows stay where they are when somebody blinks.
            FaceTile.Shut => own with { Near = Lid.Bowl, Far = Lid.Bowl, Up = own.Up + 25 * own.Open * person.Looks.Features.Eyes.Height - 13 },
            FaceTile.Laughing => own.Showing(Expression.Laugh, _looks),
            FaceTile.Angry => own.Showing(Expression.Angry, _looks),
            // The tough keep one eye open.
            FaceTile.Hurt => own.Showing(Expression.Hurt, _looks) with { Near = own.Anger > 0.1f ? Lid.Open : Lid.Squeezed, Gaze = default },
            FaceTile.Astonished => own.Showing(Expression.Surprised, _looks),
            _ => own,
        };
    }

    void Paint(SKCanvas canvas, Face face)
    {
        canvas.Clear(_skin);
        using (var soft = new SKPaint { IsAntialias = true, Color = Shade(0.3f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f) })
            canvas.DrawPath(fringe, soft);
        // All that lies behind the ears takes the colour of these edges. Shadows there would run round the head as stripes.
        foreach (var side in new[] { -1, 1 })
        {
            using var plain = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(new(side * 136, 0), new(side * 148, 0), [_skin.WithAlpha(0), _skin], SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(SKRect.Create(side < 0 ? -HeadShape.PaintedHalf : 136, -HeadShape.PaintedTop, 24, HeadShape.PaintedTop - HeadShape.PaintedLow), plain);
        }

        foreach (var x in new[] { -90f, 90 }) Blush(canvas, x, 126, 0.2f + 0.25f * face.Blush);
        using (var nose = Brush.Path(person.Looks.Features.Nose.Under))
            In(canvas, new(-0.8f * nose.Bounds.MidX, 113), new(0.8f), () => canvas.Fill(nose, Shade(0.5f)));
        In(canvas, new(0, 8), s_eyes, () =>
        {
            Eyes.Paint(canvas, _looks, face);
            Eyes.PaintBrows(canvas, _looks, face);
        });
        person.Marks?.Invoke(canvas, _skin);
        In(canvas, new(0, 36), new(0.9f), () => Mouths.Paint(canvas, _looks, face.Mouth));
    }

    static void In(SKCanvas canvas, SKPoint place, Vector2 size, Action paint)
    {
        canvas.Save();
        canvas.Translate(place);
        canvas.Scale(size.X, size.Y);
        paint();
        canvas.Restore();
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
}
