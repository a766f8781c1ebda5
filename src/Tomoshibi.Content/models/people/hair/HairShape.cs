using static Tomoshibi.Content.Models.HairWay;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Hair as shells: several locks in one surface, smooth at the crown, with grooves between them and points of their own below.
/// Single strips look like paper.
/// </summary>
sealed class HairShape(Sculpture sculpture, Look look)
{
    const float PictureTop = 240, PictureHeight = 800;

    // The ridge of a lock lies beside its middle.
    const float Ridge = 0.62f;

    static readonly float[] s_lock = [0, 0.28f, Ridge, 1];

    // Where the tips have rows of their own, from where locks part to the end.
    static readonly float[] s_tip = [0.4f, 0.76f, 1];

    /// <param name="way">The way of the hair at each place across the shell.</param>
    /// <param name="notch">How deep the gaps between the tips are, as a part of the length.</param>
    /// <param name="bulge">How far ridges stand above grooves.</param>
    public void Shell(Func<float, HairWay> way, HairLock[] locks, float notch, float bulge, int rows) => sculpture.AsOne(() =>
    {
        var (whole, longest, from) = (locks.Sum(one => one.Width), locks.Max(one => one.Length), 0f);
        var middle = way(0.5f);
        // Tips are round where they part and then run out to a point: that takes rows of its own.
        var parting = 1 - 1.5f * notch;
        float[] down =
        [
            .. AtBends(rows, v => middle[v * parting * longest], 0.5f).Select(v => v * parting),
            .. s_tip.Select(v => parting + (1 - parting) * v),
        ];
        for (var i = 0; i < locks.Length; i++)
        {
            var (one, to) = (locks[i], from + locks[i].Width / whole);
            var ways = s_lock.ToDictionary(across => across, across => way(from + (to - from) * across));
            // Neighbours touch as far as they hang together.
            var (left, right) = (i == 0 ? one : locks[i - 1], i == locks.Length - 1 ? one : locks[i + 1]);
            var isOdd = i % 2 == 1;
            sculpture.Sheet([.. ways.Keys], down, (u, v) =>
            {
                // 0 on the ridge, 1 in the groove.
                var side = MathF.Pow(u < Ridge ? (Ridge - u) / Ridge : (u - Ridge) / (1 - Ridge), 1.25f);
                var free = Math.Max((v - parting) / (1 - parting), 0);
                var narrow = MathF.Pow(free, 1.7f);
                var neighbour = u < Ridge ? left : right;
                var length = one.Length + ((one.Length + neighbour.Length) / 2 - one.Length) * side * (1 - free);
                var t = v * length;
                var point = Vector3.Lerp(ways[Ridge][t], ways[u][t], 1 - narrow);
                var lift = bulge * (MathF.Pow(1 - side * (1 - narrow), 0.7f) - 0.35f) * Smooth(0, 0.6f, v);
                point += Outwards(point) * lift;
                // Every second lock is painted the other way round, so that neighbours meet in the same edge.
                return new(point, 1, new(isOdd ? 1 - u : u, Height(point)));
            }, look, Anatomy.Head - Vector3.UnitY * 60);
            from = to;
        }
    });

    /// <summary>One free lock with a ridge along its middle, which runs out to a point.</summary>
    public void Lock(HairWay way, float width, float thickness, int rows, Vector3 side) =>
        sculpture.Sheet([0, 0.3f, 0.7f, 1], Even(rows), (u, v) =>
        {
            var taper = MathF.Pow(MathF.Max(MathF.Cos(MathF.Max(v - 0.35f, 0) / 0.65f * MathF.PI / 2), 0), 0.8f);
            var across = u * 2 - 1;
            var point = way[v];
            point += side * (across * width * taper * (0.55f + 0.45f * Smooth(0, 0.35f, v)))
                + Outwards(point) * ((0.6f - across * across) * thickness * taper * Smooth(0, 0.4f, v));
            return new(point, 1, new(u, Height(point)));
        }, look, Anatomy.Head - Vector3.UnitY * 60);

    /// <summary>A stout lock that stands off.</summary>
    public void Cone(Vector3[] way, float width) =>
        sculpture.Sheet(Even(5), [0.18f, 0.4f, 0.62f, 0.84f, 1], (u, v) =>
        {
            var along = Along(way, v);
            var side = Vector3.Normalize(Vector3.Cross(along, At(way, v) - Anatomy.Head));
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var point = At(way, v) + (side * cos + Vector3.Cross(side, along) * sin * 0.62f) * (width * (1 - MathF.Pow(v, 1.4f)));
            return new(point, 0.9f + 0.3f * v, new(MathF.Abs(u * 2 - 1), Height(point)));
        }, look with { Outline = 0.4f });

    /// <summary>Hair combed to where it is tied: every lock runs there from the edge of the hair.</summary>
    /// <param name="edge">Round the combed part, by degrees round and up.</param>
    public void Combed(Vector2 tie, int columns, int rows, params Vector2[] edge)
    {
        Vector3[] ring = [.. edge.Append(edge[0]).Select(place => Direction(place))];
        var knot = Direction(tie);
        sculpture.Sheet(Even(columns), Even(rows), (u, v) =>
        {
            var direction = Vector3.Normalize(Vector3.Lerp(knot, Vector3.Normalize(At(ring, u)), 0.04f + 0.96f * v));
            // Every second column is a groove.
            var deep = (int)MathF.Round(u * columns) % 2 * Smooth(0, 0.3f, v);
            // At the edge of the hair it runs out, else that gets teeth.
            var groove = 13 * deep * (1 - Smooth(0.7f, 0.95f, v));
            // Below the ears the edge lies on the skin: nobody looks under it.
            var low = 1 - Smooth(0, 0.35f, direction.Y);
            // With a tail on each side, two halves meet behind. Down to the nape that is a parting, which nothing lies over.
            if (tie.X < 180) low *= Math.Max(Smooth(0, 0.2f, direction.X), Smooth(-0.62f, -0.76f, direction.Y));
            // At the nape the skin lies deeper: the edge turns in, else one would see the inside of the hair below the jaw.
            var hem = 12 * v + low * (42 * Smooth(0.7f, 1, v) + (v < 1 ? 0 : 70 * Smooth(-0.15f, -0.45f, direction.Y)));
            var point = Anatomy.Head + direction * HeadShape.Skull + direction * (40 + 16 * (1 - Smooth(0, 0.35f, v)) - groove - hem);
            return new(point, 1 - deep * 0.23f, new(0.55f - deep * 0.4f, Height(point)));
        }, look, Anatomy.Head);

        static Vector3 Direction(Vector2 place) => Vector3.Normalize((OnSkull(place.X, place.Y) - Anatomy.Head) / HeadShape.Skull);
    }

    /// <summary>A bound tail: a round bundle with shallow grooves, from which one lock parts towards the end.</summary>
    /// <param name="side">Across the plane that it hangs in.</param>
    public void Tail(Look tail, Vector3[] path, float[] radii, Vector3 side)
    {
        Bundle(path, radii, columns: 8, rows: 8);
        var middle = At(path, 0.5f);
        Vector3[] parting = [middle, .. new[] { 0.66f, 0.8f, 0.93f }.Select(v => At(path, v) + (side * 0.75f - Vector3.Normalize(middle - Anatomy.Head)) * (46 * v))];
        Bundle(parting, [30, 44, 34, 0], columns: 5, rows: 5);

        void Bundle(Vector3[] way, float[] widths, int columns, int rows) => sculpture.Sheet(Even(columns), AtBends(rows, v => At(way, v), 1), (u, v) =>
        {
            var along = Along(way, v);
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var groove = (int)MathF.Round(u * columns) % 2 == 0 ? 1 : 0.86f;
            var point = At(way, v) + (side * cos + Vector3.Cross(along, side) * sin * 0.86f) * (Math.Max(At(widths, v), 0) * groove);
            // The ring of light lies below the tie.
            return new(point, 1.1f * groove, new(1 - MathF.Abs(u * 2 - 1), 0.1f + 0.55f * v));
        }, tail);
    }

    /// <summary>Three strands laid over one another: their bulges stand on the left and on the right in turn.</summary>
    public void Plait(Look plait, Vector3[] path, float[] radii, int turns) =>
        sculpture.Sheet(Even(8), Even(turns * 3), (u, v) =>
        {
            var along = Along(path, v);
            var side = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ));
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // Each bulge leans towards the middle, where the next one comes from below it.
            var bulge = MathF.Abs(MathF.Sin(MathF.PI * (turns * v + (sin > 0 ? 0 : 0.5f) + 0.3f * MathF.Abs(cos))));
            var radius = At(radii, v) * (0.66f + 0.44f * MathF.Sqrt(bulge));
            return new(At(path, v) + (side * sin + Vector3.Cross(side, along) * cos * 0.8f) * radius, 0.62f + 0.5f * bulge, new(0.5f, 0.06f));
        }, plait);

    /// <summary>A twisted bun.</summary>
    public void Coil(Vector3 middle, float radius) =>
        sculpture.Sheet(Even(15), Even(7), (u, v) =>
        {
            var ((sin, cos), (across, up)) = (MathF.SinCos(u * MathF.Tau), MathF.SinCos(v * MathF.PI));
            var strand = MathF.Abs(MathF.Sin((u * 2.5f + v * 0.9f) * MathF.PI));
            return new(middle + new Vector3(sin * across, up * 0.86f, cos * across) * (radius * (0.88f + 0.16f * strand)), 0.5f + 0.62f * strand, new(0.5f, 0.06f));
        }, look);

    /// <summary>Hair shines as a ball does at the crown, and lock by lock at the tips.</summary>
    public static Vector3 Soften(Vector3 point, Vector3 normal)
    {
        var share = 0.38f + 0.5f * Smooth(Anatomy.Head.Y - 20, Anatomy.Head.Y + 170, point.Y);
        return Vector3.Lerp(normal, Outwards(point), share);
    }

    /// <summary>How far down the painted lock a point lies: by its height alone, so that the ring of light runs level round all locks.</summary>
    public static float Height(Vector3 point) => Math.Clamp((Anatomy.Head.Y + PictureTop - point.Y) / PictureHeight, 0, 1);

    static Vector3 Outwards(Vector3 point)
    {
        var from = point - Anatomy.Head;
        // Below the head hair hangs round its axis.
        if (from.Y < 0) from.Y *= 0.25f;
        return Vector3.Normalize(from);
    }
}
