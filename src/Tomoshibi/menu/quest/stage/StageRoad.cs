namespace Tomoshibi;

/// <summary>
/// The road on the stage page, in units from the middle of the screen's lower edge. The landscapes are painted round it, and the
/// page puts its places and its light on it.
/// </summary>
public static class StageRoad
{
    /// <summary>Where the stages lie.</summary>
    public static IReadOnlyList<Vector2> Places { get; } = [new(-220, 246), new(-48, 274), new(124, 260), new(296, 304), new(468, 352)];

    // From under the player's feet to the next town, and how wide the road is there.
    static readonly (Vector2 Point, float Width)[] s_points =
    [
        (new(-1010, 40), 84), (new(-820, 92), 78), (new(-620, 144), 70), (new(-410, 200), 62),
        (Places[0], 54), (Places[1], 45), (Places[2], 36), (Places[3], 26), (Places[4], 16),
        (new(556, 392), 10), (new(580, 420), 9),
    ];

    const int BeforeFirstPlace = 3;

    /// <summary>A point on the road and its width there. Places lie on whole numbers, from 0; the road begins at -3 and ends at 5.</summary>
    public static (Vector2 Point, float Width) At(float place)
    {
        var from = Math.Clamp((int)MathF.Floor(place) + BeforeFirstPlace + 1, 1, s_points.Length - 3);
        var t = place + BeforeFirstPlace + 1 - from;
        var (a, b, c, d) = (s_points[from - 1], s_points[from], s_points[from + 1], s_points[from + 2]);
        return (Curve(a.Point, b.Point, c.Point, d.Point, t), float.Lerp(b.Width, c.Width, t));
    }

    /// <summary>The part of the landscape that the light on the way to a place takes up.</summary>
    public static Rect LightTo(int place)
    {
        const float Margin = 60;
        var (start, end) = (At(place == 0 ? -3 : place - 1).Point, Places[place]);
        return Rect.FromCorners(Vector2.Min(start, end) - new Vector2(Margin), Vector2.Max(start, end) + new Vector2(Margin));
    }

    // Goes through all points without a corner.
    static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
