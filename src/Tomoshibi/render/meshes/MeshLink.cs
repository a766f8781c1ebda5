namespace Tomoshibi;

/// <summary>
/// On the template of a model: dresses its body. Whoever shows the model sets what it wears, then calls <see cref="BuildMesh"/>.
/// </summary>
/// <remarks>
/// Skin that costumes bring along becomes one mesh with the body, on the body's renderer. The costumes themselves become a
/// second one, on this node.
/// </remarks>
public sealed class MeshLink : Component
{
    static readonly Matrix4x4 s_mirror = Matrix4x4.CreateScale(-1, 1, 1);

    /// <summary>The template of the body, with a <see cref="CharacterMeshRoot"/>; without one only the equipment is shown.</summary>
    public Node? m_CharMesh;

    /// <summary>Templates or copies of what the body wears, each with an <see cref="EquipMeshRoot"/>. They are only read.</summary>
    public List<Node> m_EquipMeshes = [];

    /// <summary>Surfaces of the body that other things cover.</summary>
    public List<string> m_HiddenSurfaces = [];

    /// <summary>The box around the body, or around the equipment alone. Left and right are as they were made.</summary>
    public (Vector3 Min, Vector3 Max) MeshBounds { get; private set; }

    /// <summary>Makes the body, dressed as the fields say.</summary>
    /// <param name="reverse">Left and right change places.</param>
    /// <returns>The root of the body; null when there is only equipment.</returns>
    public CharacterMeshRoot? BuildMesh(bool reverse)
    {
        var pieces = m_EquipMeshes.ConvertAll(static mesh => mesh.Get<EquipMeshRoot>()).OfType<EquipMeshRoot>().ToList();
        var root = m_CharMesh is null ? null : Util.Instantiate(m_CharMesh, Node, reverse: false).Get<CharacterMeshRoot>();
        if (root is null)
        {
            BuildEquipPreviewMesh(pieces, reverse);
            return null;
        }

        foreach (var renderer in root.Node.GetAllInChildren<Renderer>(includeInactive: true)) renderer.OwnMaterials();
        BuildCharacterMesh(root, pieces, reverse);
        if (pieces.Count > 0) BuildEquipMesh(root, pieces, reverse);
        return root;
    }

    /// <summary>The surfaces of the body that nothing covers.</summary>
    public List<MeshPatchworkInfo> GetMeshPatchworkInfo(CharacterMeshRoot cmr, IEnumerable<EquipMeshRoot> pieces)
    {
        var hidden = m_HiddenSurfaces.Concat(pieces.SelectMany(static piece => piece.m_HiddenSurfaces)).ToHashSet();
        var surfaces = cmr.m_MeshPatchworkTable?.m_Patchworks ?? WholeBody(cmr.m_SkinnedMeshRenderer?.Mesh);
        return surfaces.FindAll(surface => !hidden.Contains(surface.materialname));
    }

    // A body without a table can't be cut.
    static List<MeshPatchworkInfo> WholeBody(Mesh? mesh) =>
        [.. (mesh?.SubMeshes ?? []).Select(static (indices, i) => new MeshPatchworkInfo { submesh = i, indexcount = indices.Length })];

    /// <summary>Cuts the covered surfaces away, and joins the skin that costumes bring.</summary>
    void BuildCharacterMesh(CharacterMeshRoot cmr, List<EquipMeshRoot> pieces, bool reverse)
    {
        if (cmr.m_SkinnedMeshRenderer is not { Mesh: { } body } renderer) return;

        var parts = pieces.FindAll(static piece => piece.m_BodyMesh.Alive());
        var bones = new List<Node?>(renderer.Bones.Take(body.BindPoses.Length));
        foreach (var part in parts)
            for (var i = 0; i < part.m_BodyMesh!.BindPoses.Length; i++) bones.Add(FindBone(renderer.Bones, BoneName(part, i)));

        var mesh = MeshTool.PartialCopyMesh(body, GetMeshPatchworkInfo(cmr, pieces), parts.ConvertAll(static part => part.m_BodyMesh!));
        MeshBounds = mesh.Bounds;
        renderer.Bones = [.. bones];
        renderer.Mesh = reverse ? MeshTool.ReverseCopyMesh(mesh, renderer.Bones) : mesh;
        PaintInnerTextures(renderer, pieces.FindAll(static piece => piece.m_InnerTextureMask.Alive()));
    }

    /// <summary>Binds the costumes to the body's skeleton, as one mesh.</summary>
    void BuildEquipMesh(CharacterMeshRoot cmr, List<EquipMeshRoot> pieces, bool reverse)
    {
        if (cmr.m_SkinnedMeshRenderer is not { Mesh: { } body } skeleton) return;

        var wardrobe = new Wardrobe(pieces);
        var mesh = wardrobe.Join();
        var bones = new List<Node?>();
        var bindPoses = new List<Matrix4x4>();
        foreach (var piece in wardrobe.Pieces)
        {
            var own = piece.m_SkinnedMeshRenderer!.Mesh!.BindPoses;
            for (var i = 0; i < own.Length; i++)
            {
                var name = BoneName(piece, i);
                var source = Array.FindIndex(skeleton.Bones, bone => bone?.Name == name);
                var target = reverse ? Array.FindIndex(skeleton.Bones, bone => bone?.Name == MeshTool.ReverseBone(name)) : source;
                if (source < 0 || target < 0)
                {
                    Log.Warning("missing bone:" + name);
                    bones.Add(null);
                    bindPoses.Add(own[i]);
                    continue;
                }

                bones.Add(skeleton.Bones[target]);
                bindPoses.Add(reverse ? own[i] * Inverse(body.BindPoses[source]) * s_mirror * body.BindPoses[target] : own[i]);
            }
        }

        if (reverse) mesh = MeshTool.InverseCopyMesh(mesh);
        mesh.BindPoses = [.. bindPoses];
        var renderer = Node.Get<SkinnedMeshRenderer>() ?? Node.Add<SkinnedMeshRenderer>();
        renderer.Mesh = mesh;
        renderer.Bones = [.. bones];
        renderer.RootBone = skeleton.RootBone;
        renderer.LocalBounds = skeleton.LocalBounds;
        renderer.Materials = wardrobe.Materials();
        foreach (var equipment in m_EquipMeshes) CarryAnchors(equipment, cmr.Node, reverse);
    }

    /// <summary>Shows the equipment by itself, unmoved by any bones.</summary>
    void BuildEquipPreviewMesh(List<EquipMeshRoot> pieces, bool reverse)
    {
        var wardrobe = new Wardrobe(pieces);
        var mesh = wardrobe.Join();
        MeshBounds = mesh.Bounds;
        var renderer = Node.Get<MeshRenderer>() ?? Node.Add<MeshRenderer>();
        renderer.Mesh = reverse ? MeshTool.ReverseCopyMesh(mesh) : mesh;
        renderer.Materials = wardrobe.Materials();
    }

    /// <summary>Copies the places where effects start from a costume to the body that wears it.</summary>
    static void CarryAnchors(Node equipment, Node body, bool reverse)
    {
        foreach (var anchor in equipment.GetAllInChildren<EffectPositionTag>(includeInactive: true))
        {
            var name = anchor.Node.Name;
            if (Util.FindInChildren(body, name) is not { } source) continue;
            if (Util.FindInChildren(body, reverse ? MeshTool.ReverseBone(name) : name) is not { } target) continue;

            var place = body.ToLocal(source.ToWorld(anchor.m_Pos));
            if (reverse) place.X = -place.X;
            target.Add(new EffectPositionTag { m_Id = anchor.m_Id, m_Pos = target.ToLocal(body.ToWorld(place)) });
        }
    }

    /// <summary>Paints the inner textures of costumes onto the skin, which has room for two.</summary>
    static void PaintInnerTextures(SkinnedMeshRenderer body, List<EquipMeshRoot> pieces)
    {
        if (pieces.Count == 0 || body.Materials is not [{ } skin, ..]) return;
        if (MatCapShaders.WithInnerTextures(skin.Shader.Name, pieces.Count) is not { } shader) return;

        var material = new Material(shader);
        foreach (var name in (ReadOnlySpan<string>)["_MainTex", "_BumpMap", "_MatCap", "_SubTex"])
            if (skin.GetTexture(name) is { } texture) material.SetTexture(name, texture);
        for (var i = 0; i < Math.Min(pieces.Count, 2); i++)
        {
            Paint(material, $"_InnerTexRGB{i}", pieces[i].m_InnerTexture, pieces[i]);
            Paint(material, $"_InnerTexAAA{i}", pieces[i].m_InnerTextureMask, pieces[i]);
        }

        body.Materials = [material, .. body.Materials.Skip(1)];
    }

    static void Paint(Material material, string name, Texture? texture, EquipMeshRoot piece)
    {
        material.SetTexture(name, texture);
        material.SetTextureScale(name, piece.m_InnerTextureScale);
        material.SetTextureOffset(name, piece.m_InnerTextureOffset);
    }

    static string BoneName(EquipMeshRoot piece, int place) => piece.m_SkinnedMeshRenderer?.Bones.ElementAtOrDefault(place)?.Name ?? "";

    static Node? FindBone(Node?[] skeleton, string name)
    {
        var bone = Array.Find(skeleton, bone => bone?.Name == name);
        if (bone is null) Log.Warning("missing bone:" + name);
        return bone;
    }

    static Matrix4x4 Inverse(in Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
