namespace Tomoshibi;

public static partial class MeshTool
{
    /// <summary>
    /// Cuts each triangle into four, which bulge as the directions of the outline tell. From near, a head is round then and no
    /// crystal; from afar nobody sees a difference.
    /// </summary>
    public static Mesh RoundCopyMesh(Mesh src)
    {
        if (src is not { Normals: { } normals, Tangents: { } hulls, Uv0: { } places, Uv1: { } tints, Colors: { } colors }) return src;

        var middles = new Dictionary<(int, int), int>(src.VertexCount * 3);
        var corners = new List<(int From, int To)>();
        var round = new Mesh { Name = src.Name, BindPoses = src.BindPoses };
        foreach (var triangles in src.SubMeshes)
        {
            var finer = new int[triangles.Length * 4];
            for (var i = 0; i < triangles.Length; i += 3)
            {
                var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
                var (ab, bc, ca) = (Middle(a, b), Middle(b, c), Middle(c, a));
                ReadOnlySpan<int> four = [a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca];
                four.CopyTo(finer.AsSpan(i * 4));
            }

            round.SubMeshes.Add(finer);
        }

        round.Positions = With(src.Positions, Bulge);
        round.Normals = With(normals, (from, to) => Between(normals[from], normals[to]));
        round.Tangents = With(hulls, (from, to) => new(Between(HullOf(from), HullOf(to)), (hulls[from].W + hulls[to].W) / 2));
        round.Uv0 = With(places, (from, to) => (places[from] + places[to]) / 2);
        round.Uv1 = With(tints, (from, to) => new(Mixed(tints[from].X, tints[to].X), tints[from].Y));
        round.Colors = With(colors, (from, _) => colors[from]);
        if (src.BoneWeights is { } weights) round.BoneWeights = With(weights, (from, to) => Mixed(weights[from], weights[to]));
        round.RecalculateBounds();
        return round;

        int Middle(int from, int to)
        {
            var edge = (Math.Min(from, to), Math.Max(from, to));
            if (middles.TryGetValue(edge, out var middle)) return middle;

            corners.Add(edge);
            return middles[edge] = src.VertexCount + corners.Count - 1;
        }

        T[] With<T>(T[] all, Func<int, int, T> between)
        {
            var more = new T[all.Length + corners.Count];
            all.CopyTo(more, 0);
            for (var i = 0; i < corners.Count; i++) more[all.Length + i] = between(corners[i].From, corners[i].To);
            return more;
        }

        Vector3 HullOf(int vertex) => new(hulls[vertex].X, hulls[vertex].Y, hulls[vertex].Z);

        // On a curve that leaves both ends at right angles to their directions. Surfaces that touch have the same ones there, so no gap opens.
        Vector3 Bulge(int from, int to)
        {
            var (start, end) = (src.Positions[from], src.Positions[to]);
            var way = end - start;
            var aside = (HullOf(to) * Vector3.Dot(way, HullOf(to)) - HullOf(from) * Vector3.Dot(way, HullOf(from))) / 8;
            var most = way.Length() * 0.14f;
            return (start + end) / 2 + (aside.Length() > most ? Vector3.Normalize(aside) * most : aside);
        }
    }

    static Vector3 Between(Vector3 from, Vector3 to)
    {
        var sum = from + to;
        return sum.LengthSquared() < 1e-6f ? from : Vector3.Normalize(sum);
    }

    /// <summary>Of two colours of vertices, three bytes in one number each.</summary>
    static float Mixed(float from, float to)
    {
        var (first, second, sum) = ((int)from, (int)to, 0);
        for (var shift = 0; shift < 24; shift += 8) sum |= ((first >> shift & 255) + (second >> shift & 255)) / 2 << shift;
        return sum;
    }

    static BoneWeight Mixed(BoneWeight from, BoneWeight to)
    {
        Span<(int Bone, float Share)> all = stackalloc (int, float)[8];
        var count = 0;
        foreach (var weight in (ReadOnlySpan<BoneWeight>)[from, to])
        {
            foreach (var (bone, share) in (ReadOnlySpan<(int, float)>)
                [(weight.Bone0, weight.Weights.X), (weight.Bone1, weight.Weights.Y), (weight.Bone2, weight.Weights.Z), (weight.Bone3, weight.Weights.W)])
            {
                if (share == 0) continue;

                var i = 0;
                while (i < count && all[i].Bone != bone) i++;
                if (i == count) all[count++] = (bone, 0);
                all[i].Share += share / 2;
            }
        }

        all[..count].Sort(static (one, other) => other.Share.CompareTo(one.Share));
        var shares = new Vector4(all[0].Share, all[1].Share, all[2].Share, all[3].Share);
        return new(all[0].Bone, all[1].Bone, all[2].Bone, all[3].Bone, shares / Vector4.Dot(shares, Vector4.One));
    }
}
