/*
 * Builds the outlines of the signs as paths fitted into a rectangle that the caller gives. A shape
 * function takes that area, and nearly all of them hand a written outline to Svg, which parses it
 * and stretches it from its own field to the area; Gear works out its points instead. Paths are
 * made anew at each call and belong to the caller, who has to dispose of them. They carry no
 * colour, and they rely on even-odd filling for their holes, so a copy that loses the fill type
 * would show solid blocks.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Plain white signs, tinted where they are used.</summary>
static class Symbols
{
    /// <summary>
    /// The list is built once, but its lambdas make no path until they are called with an area.
    /// Round heads, as in "Friend", are one large arc that ends 0.01 beside its start (8 to 7.99),
    /// because an arc that ends exactly where it began is left out by the SVG rules; Z closes the
    /// tiny gap.
    /// </summary>
    public static IReadOnlyList<(string Name, Func<SKRect, SKPath> Shape)> All { get; } =
    [
        ("Close", area => Svg(area, "M5 8 L8 5 L12 9 L16 5 L19 8 L15 12 L19 16 L16 19 L12 15 L8 19 L5 16 L9 12 Z")),
        ("Back", area => Svg(area, "M10 4 L13 4 L13 9 C18 9 21 12 21 18 C19 15 17 14 13 14 L13 19 L10 19 L2 11.5 Z")),
        ("Previous", area => Svg(area, "M16 4 L7 12 L16 20 L16 15 L13 12 L16 9 Z")),
        ("Next", area => Svg(area, "M8 4 L17 12 L8 20 L8 15 L11 12 L8 9 Z")),
        ("Down", area => Svg(area, "M4 8 L9 8 L12 11 L15 8 L20 8 L12 17 Z")),
        ("Up", area => Svg(area, "M12 4 L22 19 H2 Z")),
        ("Menu", area => Svg(area, "M4 5 H20 V8 H4 Z M4 10.5 H20 V13.5 H4 Z M4 16 H20 V19 H4 Z")),
        ("Plus", area => Svg(area, "M10 4 H14 V10 H20 V14 H14 V20 H10 V14 H4 V10 H10 Z")),
        ("Minus", area => Svg(area, "M4 10 H20 V14 H4 Z")),
        ("Check", area => Svg(area, "M4 12 L7 9 L10.5 12.5 L17.5 5 L20.5 8 L10.5 18.5 Z")),
        ("Lock", area => Svg(area, "M7 10 V8 C7 1.5 17 1.5 17 8 V10 H19 V21 H5 V10 Z M9.5 10 H14.5 V8 C14.5 4.7 9.5 4.7 9.5 8 Z")),
        ("Heart", area => Svg(area, "M12 20.5 C3 14 2 9.5 4 6.5 C6.5 3 10.5 4 12 7.5 C13.5 4 17.5 3 20 6.5 C22 9.5 21 14 12 20.5 Z")),
        ("Sort", area => Svg(area, "M4 5 H20 V8 H4 Z M4 10.5 H16 V13.5 H4 Z M4 16 H11 V19 H4 Z")),
        ("News", area => Svg(area, "M4 4 H17 V20 H4 Z M6 7 V9 H15 V7 Z M6 11 V13 H15 V11 Z M6 15 V17 H12 V15 Z M18 9 H20.5 V20 H18 Z")),
        ("Story", area => Svg(area, "M1.5 4.5 C5.5 3 9 3.6 11.3 6 V20.5 C9 18.4 5.5 17.8 1.5 19 Z M3.6 8 V9.8 C5.8 9.3 7.6 9.6 9.3 10.6 V8.8 C7.6 7.8 5.8 7.5 3.6 8 Z M3.6 12 V13.8 C5.8 13.3 7.6 13.6 9.3 14.6 V12.8 C7.6 11.8 5.8 11.5 3.6 12 Z M22.5 4.5 C18.5 3 15 3.6 12.7 6 V20.5 C15 18.4 18.5 17.8 22.5 19 Z")),
        ("Guide", area => Svg(area, "M5 2.5 H19.5 V21.5 H5 Z M6.8 4.3 V19.7 H8 V4.3 Z M11.5 2.5 V11.5 L14 9.4 L16.5 11.5 V2.5 Z")),
        ("Gift", area => Svg(area, "M3 8 H11 V12 H3 Z M13 8 H21 V12 H13 Z M4 13.5 H11 V21 H4 Z M13 13.5 H20 V21 H13 Z M12 7 C8 7 6 5.5 7 3.5 C8.5 1.5 11 3.5 12 6 C13 3.5 15.5 1.5 17 3.5 C18 5.5 16 7 12 7 Z")),
        ("Mail", area => Svg(area, "M3 6 H21 L12 13 Z M3 8.5 L12 15.5 L21 8.5 V19 H3 Z")),
        ("Friend", area => Svg(area, "M8 4 A3.6 3.6 0 1 1 7.99 4 Z M2 20 C2 14 4.5 12.4 8 12.4 C11.5 12.4 14 14 14 20 Z M17 7 A3 3 0 1 1 16.99 7 Z M15.6 20 C15.6 17 15 15 13.9 13.8 C18.5 12.8 22 14.8 22 20 Z")),
        ("Home", area => Svg(area, "M12 3 L22 12 L19.5 12 V21 H14.2 V15 H9.8 V21 H4.5 V12 L2 12 Z")),
        ("Unit", area => Svg(area, "M12 3 A4.2 4.2 0 1 1 11.99 3 Z M4 21 C4 15 7.5 12.6 12 12.6 C16.5 12.6 20 15 20 21 Z")),
        ("Quest", area => Svg(area, "M5 3 C9 5 15 1 20 3.5 V14 C15 11.5 9.5 15.5 7.4 14.2 V21.5 H5 Z")),
        ("Summon", area => Svg(area, "M12 2 L14.2 9.8 L22 12 L14.2 14.2 L12 22 L9.8 14.2 L2 12 L9.8 9.8 Z")),
        ("Shop", area => Svg(area, "M4 4 H20 L22 10 H2 Z M4 11.5 H20 V21 H14 V15 H9.5 V21 H4 Z")),
        ("Arena", area => Svg(area, "M3 3 H6 L13.2 10.2 L10.2 13.2 L3 6 Z M21 3 V6 L8.6 18.4 L10 20 L8.4 21.6 L5.8 19 L3.6 21.4 L2.4 20.2 L5 18 L2.4 15.6 L4 14 L5.6 15.4 L18 3 Z M14.8 14.8 L18.4 18.4 L20 17 L21.6 18.6 L18.6 21.6 L17 20 L13 16.6 Z")),
        ("Mission", area => Svg(area, "M6 3 H18 V21 H6 Z M8.5 6.5 V8.5 H15.5 V6.5 Z M8.5 11 V13 H15.5 V11 Z M8.5 15.5 V17.5 H13 V15.5 Z")),
        ("Weapon", area => Svg(area, "M21 3 L20 8 L11 17 L13 19 L11.5 20.5 L8.5 17.5 L5 21 L3 19 L6.5 15.5 L3.5 12.5 L5 11 L7 13 L16 4 Z")),
        ("Cloth", area => Svg(area, "M8 3 C9.5 6 14.5 6 16 3 L21 6 L22 12 L18 12.5 V21 H6 V12.5 L2 12 L3 6 Z")),
        ("Accessory", area => Svg(area, "M8.5 2 H15.5 L18 5 L14.4 9.4 C23 12 20.5 22 12 22 C3.5 22 1 12 9.6 9.4 L6 5 Z M12 12 C6.6 12 6.6 19 12 19 C17.4 19 17.4 12 12 12 Z")),
        ("Material", area => Svg(area, "M7 4 H17 L22 10 L12 21.5 L2 10 Z M8.5 9 L12 17 L15.5 9 Z")),
        ("Voice", area => Svg(area, "M3 9 H7 L13 4 V20 L7 15 H3 Z M15 8.2 C17.6 9.6 17.6 14.4 15 15.8 Z M16.6 4.4 C22.8 7.2 22.8 16.8 16.6 19.6 L16 17.4 C20.2 15.2 20.2 8.8 16 6.6 Z")),
        ("Help", area => Svg(area, "M5 9 C5 0 19 0 19 8.5 C19 13 14 13 14 16 H10 C10 11 15 11.5 15 8.5 C15 5 9 5 9 9 Z M10 18 H14 V22 H10 Z")),
        ("Gear", Gear),
        ("Lantern", area => Svg(area, "M10 2 H14 V4 H16.5 V6 H7.5 V4 H10 Z M7 7 H17 C20.5 11 20.5 15 17 18.5 H7 C3.5 15 3.5 11 7 7 Z M7.5 19.5 H16.5 V21.5 H7.5 Z")),
    ];

    /// <summary>
    /// Not among the signs in All, so it is reached only through this method. The outline spans 4.5
    /// to 19.5 across and 1.5 to 22.5 down, which leaves a margin within the area.
    /// </summary>
    public static SKPath Flame(SKRect area) => Svg(area, "M12 1.5 C14 6 19.5 9 19.5 15 C19.5 20 16 22.5 12 22.5 C8 22.5 4.5 20 4.5 15.2 C4.5 12 6.5 10 7.5 8 C8.5 10 9 11 10 11.5 C10 7.5 10.5 4.5 12 1.5 Z");

    /// <summary>
    /// Radii come from the width alone, so the gear stays round where the written signs would
    /// stretch. In an area wider than about 1.14 times its height, the teeth reach beyond the top
    /// and bottom.
    /// </summary>
    static SKPath Gear(SKRect area)
    {
        using var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        // Four points make one tooth with its gap, so 32 give eight teeth. The count has to stay a
        // multiple of four, or the pattern breaks where the ring closes.
        var points = new SKPoint[32];
        for (var i = 0; i < points.Length; i++)
        {
            var angle = MathF.Tau * (i + 0.5f) / points.Length;
            // Two points out, two in: 0 and 1 lie at 5.6 and 16.9 degrees on the outer radius, 2
            // and 3 at 28.1 and 39.4 degrees on the inner one.
            var radius = area.Width * (i % 4 < 2 ? 0.44f : 0.33f);
            points[i] = new(area.MidX + MathF.Cos(angle) * radius, area.MidY + MathF.Sin(angle) * radius);
        }

        path.AddPoly(points, true);
        // Lies inside the toothed ring, so even-odd filling turns it into the hole of the axle,
        // whichever way either contour runs.
        path.AddCircle(area.MidX, area.MidY, area.Width * 0.15f);
        return path.Detach();
    }

    /// <summary>Outlines are written on a field of 24 by 24.</summary>
    static SKPath Svg(SKRect area, string outline)
    {
        using var path = Brush.Path(outline);
        path.FillType = SKPathFillType.EvenOdd;
        // Width and height are scaled apart, so an area that isn't square distorts the sign. For
        // an area of 48 by 48 at (10, 20), the middle (12, 12) lands on (12 * 2 + 10, 12 * 2 + 20)
        // = (34, 44).
        var fit = SKMatrix.CreateScaleTranslation(area.Width / 24, area.Height / 24, area.Left, area.Top);
        // The fill type is set here too, as this builder makes the path that is returned. With it,
        // a spot inside two contours stays empty, which opens the shackle of "Lock" and the lines
        // of "News".
        using var placed = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        placed.AddPath(path, fit);
        // The caller gets a path of its own, which outlives both the parsed outline and the
        // builder that are disposed of here.
        return placed.Detach();
    }
}
