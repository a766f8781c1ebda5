using SkiaSharp;

namespace Tomoshibi.Content.Models;

/// <summary>The shadow that hair casts on the face. It joins the two more than anything else does.</summary>
static class FringeShadow
{
    // Light comes from above left: so much further down and aside falls the shadow of hair that stands off by 1.
    const float Down = 0.62f, Aside = 0.2f;

    /// <summary>An outline over the face as it is seen from the front, y down.</summary>
    public static SKPath Of(Sculpture body, HeadShape head)
    {
        using var shadow = new SKPathBuilder();
        foreach (var triangle in body.Triangles)
        {
            if (triangle.Look.Sphere != Sphere.Hair) continue;

            var corners = ((int[])[triangle.A, triangle.B, triangle.C]).Select(corner => body.Vertices[corner].Position - Anatomy.Head).ToArray();
            if (corners.Any(corner => corner.Z < 40)) continue;

            SKPoint[] points = Array.ConvertAll(corners, corner => Cast(corner, head));
            // All round the same way, so that overlapping ones don't cut holes.
            var area = (points[1].X - points[0].X) * (points[2].Y - points[0].Y) - (points[1].Y - points[0].Y) * (points[2].X - points[0].X);
            shadow.AddPoly(area < 0 ? [points[0], points[2], points[1]] : points, true);
        }

        return shadow.Detach();
    }

    static SKPoint Cast(Vector3 hair, HeadShape head)
    {
        var gap = Math.Clamp(hair.Z - head.Depth(hair.X, hair.Y), 0, 60);
        // Seen from the front, the figure's right is on the left.
        return new(-hair.X + gap * Aside, -hair.Y + gap * Down);
    }
}
