namespace Tomoshibi;

public static partial class MeshTool
{
    /// <summary>
    /// Cuts each triangle into four, whose edges curve as the surface does. From near, a head is round then and no crystal; from
    /// afar nobody sees a difference.
    /// </summary>
    /// <param name="src">
    /// As figures are sculpted: its tangents say where the surface faces. Where two surfaces touch they say the same, so both
    /// curve alike and no gap opens between them. Any other mesh comes back as it is.
    /// </param>
    public static Mesh RoundCopyMesh(Mesh src)
    {
        if (src is not { Normals: { } normals, Tangents: { } hulls, Uv0: { } places, Uv1: { } tints, Colors: { } colors }) return src;

        var edges = new List<(int From, int To)>();
        var middles = new Dictionary<(int, int), int>(src.VertexCount * 3);
        var round = new Mesh { Name = src.Name, BindPoses = src.BindPoses };
        foreach (var triangles in src.SubMeshes)
        {
            var finer = new int[triangles.Length * 4];
            for (var i = 0; i < triangles.Length; i += 3)
            {
                var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
                var (ab, bc, ca) = (MiddleOf(a, b), MiddleOf(b, c), MiddleOf(c, a));
                ReadOnlySpan<int> four = [a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca];
                four.CopyTo(finer.AsSpan(i * 4));
            }

            round.SubMeshes.Add(finer);
        }

        round.Positions = WithMiddles(src.Positions, Curve);
        round.Normals = WithMiddles(normals, (from, to) => Between(normals[from], normals[to]));
        round.Tangents = WithMiddles(hulls, (from, to) => new(Between(hulls[from].AsVector3(), hulls[to].AsVector3()), (hulls[from].W + hulls[to].W) / 2));
        round.Uv0 = WithMiddles(places, (from, to) => (places[from] + places[to]) / 2);
        round.Uv1 = WithMiddles(tints, (from, to) => new(MixTints(tints[from].X, tints[to].X), tints[from].Y));
        // They name the material, which is the same at both ends.
        round.Colors = WithMiddles(colors, (from, _) => colors[from]);
        if (src.BoneWeights is { } weights) round.BoneWeights = WithMiddles(weights, (from, to) => Mix(weights[from], weights[to]));
        round.RecalculateBounds();
        return round;

        // Neighbours share it.
        int MiddleOf(int from, int to)
        {
            var edge = (Math.Min(from, to), Math.Max(from, to));
            if (middles.TryGetValue(edge, out var middle)) return middle;

            edges.Add(edge);
            return middles[edge] = src.VertexCount + edges.Count - 1;
        }

        T[] WithMiddles<T>(T[] corners, Func<int, int, T> between)
        {
            var all = new T[corners.Length + edges.Count];
            corners.CopyTo(all, 0);
            for (var i = 0; i < edges.Count; i++) all[corners.Length + i] = between(edges[i].From, edges[i].To);
            return all;
        }

        // Blades and books, whose edges stay straight, say so beside their tint.
        bool IsAngular(int vertex) => tints[vertex].Y > 0;

        // The middle of a curve that leaves both ends along the surface.
        Vector3 Curve(int from, int to)
        {
            var (start, end) = (src.Positions[from], src.Positions[to]);
            if (IsAngular(from) && IsAngular(to)) return (start + end) / 2;

            var (way, first, last) = (end - start, hulls[from].AsVector3(), hulls[to].AsVector3());
            var aside = (last * Vector3.Dot(way, last) - first * Vector3.Dot(way, first)) / 8;
            // At a fold, where both ends face far apart, the curve would stick out.
            var most = way.Length() * 0.14f;
            return (start + end) / 2 + (aside.Length() > most ? Vector3.Normalize(aside) * most : aside);
        }
    }

    static Vector3 Between(Vector3 from, Vector3 to)
    {
        var sum = from + to;
        return sum.LengthSquared() < 1e-6f ? from : Vector3.Normalize(sum);
    }

    /// <summary>Vertices carry their tint as three bytes in one number.</summary>
    static float MixTints(float from, float to)
    {
        var (first, second, mixed) = ((int)from, (int)to, 0);
        for (var shift = 0; shift < 24; shift += 8) mixed |= ((first >> shift & 255) + (second >> shift & 255)) / 2 << shift;
        return mixed;
    }

    /// <summary>Half of each, as far as four bones can tell it.</summary>
    static BoneWeight Mix(in BoneWeight from, in BoneWeight to)
    {
        Span<(int Bone, float Share)> all =
        [
            (from.Bone0, from.Weights.X), (from.Bone1, from.Weights.Y), (from.Bone2, from.Weights.Z), (from.Bone3, from.Weights.W),
            (to.Bone0, to.Weights.X), (to.Bone1, to.Weights.Y), (to.Bone2, to.Weights.Z), (to.Bone3, to.Weights.W),
        ];
        // What both follow counts once, with the sum.
        for (var i = 4; i < 8; i++)
        {
            for (var j = 0; j < 4; j++)
            {
                if (all[j].Bone != all[i].Bone) continue;

                all[j].Share += all[i].Share;
                all[i].Share = 0;
            }
        }

        all.Sort(static (one, other) => other.Share.CompareTo(one.Share));
        var shares = new Vector4(all[0].Share, all[1].Share, all[2].Share, all[3].Share);
        return new(all[0].Bone, all[1].Bone, all[2].Bone, all[3].Bone, shares / Math.Max(Vector4.Dot(shares, Vector4.One), 1e-6f));
    }
}
