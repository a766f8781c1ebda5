using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>The skull and the face on it. Places are told from the middle of the head.</summary>
sealed class HeadShape(Skull own)
{
    /// <summary>Half the width, height and depth of the skull that hair lies on.</summary>
    public static readonly Vector3 Skull = new(186, 206, 180);

    /// <summary>The part of the face that is painted: half its width, and from where to where it reaches.</summary>
    public const float PaintedHalf = 160, PaintedTop = 44, PaintedLow = -180;

    static readonly Section[] s_usual =
    [
        new(208, 12, 12, 12), new(198, 70, 68, 75), new(165, 130, 122, 130), new(115, 170, 160, 168), new(55, 186, 176, 182),
        new(0, 187, 180, 176), new(-50, 181, 181, 160), new(-95, 162, 178, 112), new(-135, 124, 172, 44), new(-165, 87, 164, 0),
        new(-186, 52, 153, 0), new(-197, 24, 136, 0), new(-199, 0, 116, 0),
    ];

    readonly Section[] _sections = Array.ConvertAll(s_usual, section => Shaped(section, own));

    /// <summary>Below the eyes, faces are as wide and as long as in the portrait. Above, hair lies on the same skull for all.</summary>
    static Section Shaped(Section usual, Skull own)
    {
        var (cheeks, jaw, chin) = (MathF.Exp(-MathF.Pow((usual.Y + 118) / 42, 2)), Smooth(-60, -150, usual.Y), Smooth(-130, -186, usual.Y));
        var wider = (own.Cheeks > 0 ? 2 : 3.4f) * own.Cheeks * cheeks + 22 * own.Jaw * jaw * (1 - 0.4f * chin) + 0.9f * (own.Chin - 15) * chin;
        return usual with
        {
            Y = usual.Y - 1.4f * own.Long * Smooth(-80, -199, usual.Y),
            Width = usual.Width == 0 ? 0 : Math.Max(usual.Width + wider * Smooth(-199, -186, usual.Y), 8),
        };
    }

    /// <summary>The picture has a tile for each expression. The face is mapped to the first one.</summary>
    public void Build(Sculpture sculpture)
    {
        var look = new Look(Sphere.Skin, Vector3.One, Follows.Bone("head"))
        {
            Cell = new(0, 0, 1f / FacePainter.Columns, 1f / FacePainter.Rows),
            Material = 1,
            Surface = "face",
            Soften = Soften,
        };
        // Columns lie closer in front.
        float[] across = [.. Even(16, -1, 1).Select(x => x - 0.125f * MathF.Sin(MathF.PI * x))];
        // Above there is only hair.
        float[] down = [.. AtBends(13, v => new(Section.At(_sections, v).Width, Section.At(_sections, v).Y, 0), 2.4f).Select(v => 0.16f + 0.84f * v)];
        sculpture.Sheet(across, down, (u, v) =>
        {
            var point = At(u * 180, v);
            // Under the hair the skull is smaller, so that it doesn't come through.
            if (point.Y > 120 || point.Z < -20) point *= 0.93f;
            // Behind the chin the jaw rises to the height of the eyes, and is as plain as the chin.
            return new(Anatomy.Head + point, Vector3.One, PictureOf(point with { Y = Math.Min(point.Y, Section.At(_sections, v).Y) }, u));
        }, look);
    }

    /// <summary>The right one.</summary>
    public void Ear(Sculpture sculpture, Look skin) =>
        sculpture.Within(Matrix4x4.CreateRotationX(-0.2f) * Matrix4x4.CreateRotationY(0.35f) * Matrix4x4.CreateTranslation(Skin(92, -74)), () =>
            sculpture.Sheet(Even(8), [0, 0.5f, 0.85f, 1], (u, v) =>
            {
                // A rim round a hollow, narrower below.
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                var wide = (v < 0.9f ? 0.4f + 0.6f * MathF.Sin(v * MathF.PI * 0.6f) : 0.6f) * (1 + 0.2f * cos);
                return new(new(v * 26 - (v == 1 ? 12 : 0), cos * 40 * wide, sin * 27 * wide), v == 1 ? 0.8f : 1);
            }, skin));

    // Faces borrow the light of an egg that looks forward: their own shape gives dents and dirt round mouth and eyes.
    static Vector3 Soften(Vector3 point, Vector3 normal)
    {
        var egg = Vector3.Normalize((point - Anatomy.Head) / new Vector3(187 * 187, 230 * 230, 180 * 180));
        return Vector3.Lerp(normal, Vector3.Normalize(egg + Vector3.UnitZ * 0.5f * Smooth(0, 100, point.Z)), 0.85f);
    }

    /// <summary>The place on the skin at an angle from the front and a height above the middle of the head.</summary>
    public Vector3 Skin(float angle, float y, float away = 0)
    {
        var (low, high) = (0f, 1f);
        for (var i = 0; i < 12; i++)
        {
            var middle = (low + high) / 2;
            (low, high) = Section.At(_sections, middle).Y > y ? (middle, high) : (low, middle);
        }

        var point = At(angle, low);
        return Anatomy.Head + point + Vector3.Normalize(point with { Y = point.Y * 0.5f }) * away;
    }

    /// <summary>How far forward the face lies, seen from the front.</summary>
    public float Depth(float x, float y)
    {
        var section = Section.At(_sections, Math.Clamp((208 - y) / 408, 0, 1));
        return section.Front * MathF.Sqrt(Math.Max(1 - x * x / (section.Width * section.Width + 1), 0));
    }

    Vector3 At(float angle, float v)
    {
        var section = Section.At(_sections, v);
        // Low down the head lies before the neck: a chin, not a ball.
        var forward = (section.Front - section.Back) / 2 * Smooth(-60, -130, section.Y);
        var point = (section with { Front = section.Front - forward, Back = section.Back + forward }).Edge(angle) + Vector3.UnitZ * forward;
        // The jaw rises towards the ears.
        var behind = Math.Clamp((section.Front - point.Z) / (section.Front + section.Back) * 1.5f - 0.5f, 0, 1);
        point.Y += 60 * behind * Smooth(-95, -190, section.Y);
        // The nose.
        if (point.Z > 0) point.Z += 10 * MathF.Exp(-(point.X * point.X / 160 + (point.Y + 112) * (point.Y + 112) / 190));
        return point;
    }

    // Seen straight from the front; all else takes the edge at its own height, which is plain skin.
    /// <param name="side">In the middle behind, the edge of this side: else the whole face would be squeezed in there.</param>
    static Vector2 PictureOf(Vector3 point, float side)
    {
        var across = point.Z < 20 ? MathF.CopySign(PaintedHalf, side) : point.X;
        return new(
            Math.Clamp(0.5f - across / PaintedHalf / 2, 0.03f, 0.97f),
            Math.Clamp((PaintedTop - point.Y) / (PaintedTop - PaintedLow), 0.03f, 0.97f));
    }
}
