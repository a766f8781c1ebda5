namespace Tomoshibi;

/// <summary>Joins, cuts and mirrors the meshes of figures. All operations give new meshes.</summary>
public static partial class MeshTool
{
    /// <summary>The bone on the other side: "L_Arm" for "R_Arm". Bones in the middle are their own.</summary>
    public static string ReverseBone(string name)
    {
        if (name.StartsWith("L_", StringComparison.Ordinal)) return "R_" + name[2..];
        if (name.StartsWith("R_", StringComparison.Ordinal)) return "L_" + name[2..];
        return name;
    }

    public static Mesh CopyMesh(Mesh src)
    {
        var copy = new Mesh
        {
            Name = src.Name,
            Positions = [.. src.Positions],
            Normals = src.Normals?.ToArray(),
            Tangents = src.Tangents?.ToArray(),
            Uv0 = src.Uv0?.ToArray(),
            Uv1 = src.Uv1?.ToArray(),
            Colors = src.Colors?.ToArray(),
            BoneWeights = src.BoneWeights?.ToArray(),
            BindPoses = [.. src.BindPoses],
        };
        foreach (var indices in src.SubMeshes) copy.SubMeshes.Add([.. indices]);
        copy.RecalculateBounds();
        return copy;
    }

    /// <summary>The same shape with its inside out: for one that a mirrored skeleton mirrors.</summary>
    public static Mesh InverseCopyMesh(Mesh src)
    {
        var copy = CopyMesh(src);
        foreach (var indices in copy.SubMeshes)
            for (var i = 0; i + 2 < indices.Length; i += 3) (indices[i], indices[i + 1]) = (indices[i + 1], indices[i]);
        return copy;
    }

    /// <summary>The mirror image: left is right.</summary>
    /// <param name="bones">The skeleton, so that the left arm moves what was the right one's.</param>
    public static Mesh ReverseCopyMesh(Mesh src, Node?[]? bones = null)
    {
        var copy = InverseCopyMesh(src);
        foreach (ref var position in copy.Positions.AsSpan()) position.X = -position.X;
        foreach (ref var normal in copy.Normals.AsSpan()) normal.X = -normal.X;
        foreach (ref var tangent in copy.Tangents.AsSpan()) (tangent.X, tangent.W) = (-tangent.X, -tangent.W);
        if (bones is not null) MirrorWeights(copy.BoneWeights, PartnersOf(bones));
        copy.RecalculateBounds();
        return copy;
    }

    /// <summary>Some surfaces of a body, with other meshes joined to its first part.</summary>
    public static Mesh PartialCopyMesh(Mesh src, IReadOnlyList<MeshPatchworkInfo> patchworks, IReadOnlyList<Mesh> meshes)
    {
        Mesh[] all = [src, .. meshes];
        var joined = JoinVertices(all);
        joined.Colors = Join(all, static mesh => mesh.Colors, Color.Black);
        for (var i = 0; i < src.SubMeshes.Count; i++)
        {
            joined.SubMeshes.Add([.. patchworks.Where(patch => patch.submesh == i)
                .SelectMany(patch => src.SubMeshes[i].Skip(patch.startindex).Take(patch.indexcount))]);
        }

        var firstVertex = src.VertexCount;
        foreach (var mesh in meshes)
        {
            joined.SubMeshes[0] = [.. joined.SubMeshes[0], .. AllOf(mesh, firstVertex)];
            firstVertex += mesh.VertexCount;
        }

        return joined;
    }

    /// <summary>
    /// Joins meshes. Those with composite materials come first, the plain ones before the bumped ones, and are drawn in pairs:
    /// the blue of their vertices tells a pair's second mesh from its first.
    /// </summary>
    public static Mesh CopyMeshWithCompositeMaterial_BindMesh(IReadOnlyList<Mesh> meshes, int compositeCount, int bumpedCount)
    {
        var joined = JoinVertices(meshes);
        joined.Colors = Join(meshes, static mesh => mesh.Colors, Color.Black);
        var firstVertex = 0;
        for (var i = 0; i < meshes.Count; i++)
        {
            // The plain ones are paired with each other, and so are the bumped ones.
            var isSecond = (i < compositeCount ? i : i - compositeCount) % 2 == 1;
            foreach (ref var color in joined.Colors.AsSpan(firstVertex, joined.Colors is null ? 0 : meshes[i].VertexCount))
                color = color with { B = isSecond ? 1 : 0 };

            if (i >= compositeCount + bumpedCount)
                foreach (var indices in meshes[i].SubMeshes) joined.SubMeshes.Add([.. Shift(indices, firstVertex)]);
            else if (isSecond)
                joined.SubMeshes[^1] = [.. joined.SubMeshes[^1], .. AllOf(meshes[i], firstVertex)];
            else
                joined.SubMeshes.Add([.. AllOf(meshes[i], firstVertex)]);
            firstVertex += meshes[i].VertexCount;
        }

        return joined;
    }

    static IEnumerable<int> Shift(int[] indices, int firstVertex) => indices.Select(index => index + firstVertex);

    static IEnumerable<int> AllOf(Mesh mesh, int firstVertex) => mesh.SubMeshes.SelectMany(indices => Shift(indices, firstVertex));

    /// <summary>All vertices with their bones, without colours and triangles.</summary>
    static Mesh JoinVertices(IReadOnlyList<Mesh> meshes)
    {
        var joined = new Mesh
        {
            Positions = Join(meshes, static mesh => mesh.Positions, Vector3.Zero) ?? [],
            Normals = Join(meshes, static mesh => mesh.Normals, Vector3.UnitY),
            Tangents = Join(meshes, static mesh => mesh.Tangents, Vector4.UnitW),
            Uv0 = Join(meshes, static mesh => mesh.Uv0, Vector2.Zero),
            Uv1 = Join(meshes, static mesh => mesh.Uv1, Vector2.Zero),
            BoneWeights = Join(meshes, static mesh => mesh.BoneWeights, default),
            BindPoses = [.. meshes.SelectMany(static mesh => mesh.BindPoses)],
        };
        ShiftBones(joined.BoneWeights, meshes);
        joined.RecalculateBounds();
        return joined;
    }

    // Null if no mesh has the part. Vertices of a mesh that lacks it get the filler.
    static T[]? Join<T>(IReadOnlyList<Mesh> meshes, Func<Mesh, T[]?> part, T filler)
    {
        if (meshes.All(mesh => part(mesh) is not { Length: > 0 })) return null;

        var joined = new T[meshes.Sum(static mesh => mesh.VertexCount)];
        Array.Fill(joined, filler);
        var firstVertex = 0;
        foreach (var mesh in meshes)
        {
            part(mesh)?.CopyTo(joined, firstVertex);
            firstVertex += mesh.VertexCount;
        }

        return joined;
    }

    // Each mesh counts its own bones; joined, they follow each other.
    static void ShiftBones(BoneWeight[]? weights, IReadOnlyList<Mesh> meshes)
    {
        if (weights is null) return;

        var (firstVertex, firstBone) = (0, 0);
        foreach (var mesh in meshes)
        {
            foreach (ref var weight in weights.AsSpan(firstVertex, mesh.VertexCount))
            {
                weight.Bone0 += firstBone;
                weight.Bone1 += firstBone;
                weight.Bone2 += firstBone;
                weight.Bone3 += firstBone;
            }

            firstVertex += mesh.VertexCount;
            firstBone += mesh.BindPoses.Length;
        }
    }

    /// <summary>For each bone the place of its partner on the other side, or its own.</summary>
    internal static int[] PartnersOf(Node?[] bones)
    {
        var partners = new int[bones.Length];
        for (var i = 0; i < bones.Length; i++)
        {
            var name = bones[i] is { } bone ? ReverseBone(bone.Name) : null;
            var partner = name is null ? -1 : Array.FindIndex(bones, other => other?.Name == name);
            partners[i] = partner < 0 ? i : partner;
        }

        return partners;
    }

    static void MirrorWeights(BoneWeight[]? weights, int[] partners)
    {
        foreach (ref var weight in weights.AsSpan())
        {
            weight.Bone0 = partners[weight.Bone0];
            weight.Bone1 = partners[weight.Bone1];
            weight.Bone2 = partners[weight.Bone2];
            weight.Bone3 = partners[weight.Bone3];
        }
    }
}
