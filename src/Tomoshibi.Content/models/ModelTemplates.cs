using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>Puts sculpted meshes into the templates that the game builds its figures from.</summary>
static class ModelTemplates
{
    /// <summary>A body that can be dressed.</summary>
    /// <param name="anchors">The bone of each anchor, and where it lies from there.</param>
    /// <param name="wreath">What shines round the head of the evolved.</param>
    public static Node Body(
        string name, SculptedMesh mesh, Skeleton skeleton, Material[] materials,
        IEnumerable<(Anchor Anchor, string Bone, Vector3 Place)> anchors, MeshRenderer? wreath = null) =>
        Templates.Build(() =>
        {
            var bones = skeleton.ToNodes();
            if (wreath is not null) bones["head_item"].Components.Add(wreath);
            foreach (var (anchor, bone, place) in anchors)
                bones[bone].Components.Add(new EffectPositionTag { m_Id = (int)anchor, m_Pos = place / 1000 });
            var renderer = new SkinnedMeshRenderer
            {
                Mesh = mesh.Mesh,
                Materials = materials,
                Bones = Array.ConvertAll(mesh.Bones, bone => (Node?)bones[bone]),
                RootBone = bones["root"],
                // Arms, weapons and hair reach far out in some poses.
                LocalBounds = (new(-1, -0.3f, -1), new(1, 1.7f, 1)),
            };
            var table = new MeshPatchworkTable
            {
                m_Patchworks =
                [
                    .. mesh.Surfaces.Select(surface => new MeshPatchworkInfo
                    {
                        materialname = surface.Surface, submesh = surface.Material, startindex = surface.Start, indexcount = surface.Count,
                    }),
                ],
            };
            var body = new Node("Body")
            {
                Components = { renderer, table, new CharacterMeshRoot { m_SkinnedMeshRenderer = renderer, m_MeshPatchworkTable = table } },
                Children = { bones["root"] },
            };
            return new Node(name) { Components = { new ClipPlayer(), new MeshLink { m_CharMesh = body } } };
        });

    /// <summary>Clothes that bend with the body below them.</summary>
    /// <param name="covered">The body's surfaces that they lie over.</param>
    public static Node Costume(
        string name, SculptedMesh mesh, Material[] materials, string[] covered, ModelImageSetup framing) => Templates.Build(() =>
    {
        var renderer = new SkinnedMeshRenderer { Mesh = mesh.Mesh, Materials = materials };
        var costume = new Node(name)
        {
            Components = { renderer, new EquipMeshRoot { m_SkinnedMeshRenderer = renderer, m_HiddenSurfaces = covered }, framing },
        };
        // Only their names count: the wearer has the bones.
        var bones = mesh.Bones.Select(bone => new Node(bone)).ToArray();
        foreach (var bone in bones) costume.Children.Add(bone);
        renderer.Bones = bones;
        return costume;
    });

    /// <summary>A stiff thing that hangs on a bone of whoever wears it.</summary>
    /// <param name="bone">Unless it is the usual one of its kind.</param>
    public static Node Piece(
        string name, SculptedMesh mesh, Material material, string[] covered, ModelImageSetup framing, string bone = "") => Templates.Build(() =>
    {
        var thing = Thing(name, mesh, material);
        var root = new EquipMeshRoot { m_SingleMesh = thing, m_SingleMeshTargetBone = bone, m_HiddenSurfaces = covered };
        return new Node(name) { Components = { root, framing } };
    });

    public static Node Weapon(string name, SculptedMesh? mesh, Material? material, ModelImageSetup framing) => Templates.Build(() =>
    {
        var weapon = mesh is null ? new Node(name) : Thing(name, mesh, material!);
        weapon.Components.Add(framing);
        return weapon;
    });

    static Node Thing(string name, SculptedMesh mesh, Material material) =>
        new(name) { Components = { new MeshRenderer { Mesh = mesh.Mesh, Materials = [material] } } };
}
