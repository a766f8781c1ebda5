using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>The skull and the face on it. Places are told from the middle of the head.</summary>
static class HeadShape
{
    /// <summary>Half the width, height and depth of the skull that hair lies on.</summary>
    public static readonly Vector3 Skull = new(186, 206, 180);

    /// <summary>The part of the face that is painted: half its width, and from where to where it reaches.</summary>
    public const float PaintedHalf = 150, PaintedTop = 50, PaintedLow = -150;

    static readonly Section[] s_sections =
    [
        new(208, 12, 12, 12), new(198, 70, 68, 75), new(165, 130, 122, 130), new(115, 170, 160, 168), new(55, 186, 176, 182),
        new(0, 187, 180, 176), new(-50, 184, 181, 160), new(-95, 171, 177, 135), new(-135, 139, 167, 100), new(-165, 97, 153, 65),
        new(-188, 52, 134, 20), new(-200, 20, 108, -30),
    ];

    public static void Build(Sculpture sculpture, Vector3 skin, Cell face)
    {
        var look = new Look(Sphere.Skin, skin, Follows.Bone("head"))
        {
            Cell = face,
            Material = 1,
            Surface = "face",
            Soften = (point, normal) => Vector3.Lerp(normal, Vector3.Normalize((point - Body.Head) / new Vector3(187 * 187, 230 * 230, 180 * 180)), 0.8f),
        };
        // Columns lie closer in front.
        float[] across = [.. Even(16, -1, 1).Select(x => x - 0.125f * MathF.Sin(MathF.PI * x))];
        sculpture.Sheet(across, AtBends(14, v => new(Section.At(s_sections, v).Width, Section.At(s_sections, v).Y, 0), 2.4f), (u, v) =>
        {
            var point = At(u * 180, v);
            return new(Body.Head + point, Vector3.One, PictureOf(point));
        }, look);
    }

    static Vector3 At(float angle, float v)
    {
        var section = Section.At(s_sections, v);
        // Low down the head lies before the neck: a chin, not a ball.
        var middle = section.Y < -100 ? (section.Front - section.Back) / 2 : 0;
        var half = (section.Front + section.Back) / 2;
        var depth = section.Y < -100 ? section with { Front = half, Back = half } : section;
        var point = depth.Edge(angle) + Vector3.UnitZ * middle;
        // The nose.
        if (point.Z > 0) point.Z += 10 * MathF.Exp(-(point.X * point.X / 160 + (point.Y + 78) * (point.Y + 78) / 190));
        return point;
    }

    // Seen straight from the front; all else takes the edge, which is plain skin.
    static Vector2 PictureOf(Vector3 point)
    {
        if (point.Z < 20) return new(0.01f, 0.99f);
        return new(
            Math.Clamp(0.5f - point.X / PaintedHalf / 2, 0.01f, 0.99f),
            Math.Clamp((PaintedTop - point.Y) / (PaintedTop - PaintedLow), 0.01f, 0.99f));
    }
}
