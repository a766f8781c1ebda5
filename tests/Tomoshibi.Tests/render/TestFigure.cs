/*
 * Builds figures, costumes, hanging things and motions from code, so tests need no real assets.
 * All skinned pieces get their skeleton from MakeBones and their mesh from Triangles, and both
 * rely on Bones and s_places having the same order. A bone's position in Bones is also its index
 * in the weights and bind poses, so a new bone must be added to both arrays at the same position.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>A small body: a trunk, a head and two arms, each surface one triangle that follows one bone.</summary>
static class TestFigure
{
    public static readonly string[] Bones = ["root", "body", "head", "L_arm", "R_arm", "L_item", "R_item", "head_item", "face_type"];

    static readonly Vector3[] s_places =
    [
        new(0, 0, 0), new(0, 0.5f, 0), new(0, 1, 0), new(-0.3f, 0.7f, 0), new(0.3f, 0.7f, 0),
        new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0, 1.2f, 0), new(0, 1, 0.1f),
    ];

    /// <summary>The template of a model, as content brings it.</summary>
    public static Node Model(string name = "Body") => Templates.Build(() =>
        new Node(name) { Components = { new ClipPlayer(), new MeshLink { m_CharMesh = Body() } } });

    /// <summary>The body mesh with its skeleton. The surfaces are called "trunk" and "hands".</summary>
    public static Node Body()
    {
        var bones = MakeBones();
        var renderer = new SkinnedMeshRenderer
        {
            Mesh = Triangles(("body", 0), ("head", 0), ("L_arm", 1), ("R_arm", 1)),
            Bones = bones,
            RootBone = bones[0],
            Materials = [new Material(MatCapShaders.Composite)],
        };
        // The surfaces are index ranges within a single submesh. Four triangles give 12 indices:
        // the first 6 are body and head, the other 6 the arms.
        var table = new MeshPatchworkTable
        {
            m_Patchworks =
            [
                new() { materialname = "trunk", indexcount = 6 },
                new() { materialname = "hands", startindex = 6, indexcount = 6 },
            ],
        };
        var root = new CharacterMeshRoot { m_SkinnedMeshRenderer = renderer, m_MeshPatchworkTable = table };
        return new Node("Figure") { Components = { renderer, table, root }, Children = { bones[0] } };
    }

    /// <summary>A skinned piece of one triangle on one bone.</summary>
    public static Node Costume(string name, string bone, string shader = MatCapShaders.Composite, params string[] hides)
    {
        // The costume brings the whole skeleton although it follows one bone, because its weights
        // refer to positions in the full list.
        var bones = MakeBones();
        var renderer = new SkinnedMeshRenderer { Mesh = Triangles((bone, 0)), Bones = bones, Materials = [new Material(shader)] };
        var root = new EquipMeshRoot { m_SkinnedMeshRenderer = renderer, m_HiddenSurfaces = hides };
        return new Node(name) { Components = { renderer, root }, Children = { bones[0] } };
    }

    /// <summary>A thing that hangs on a bone.</summary>
    public static Node Rigid(string name, string bone = "", params string[] hides)
    {
        // The triangle is built around the origin, so the thing appears at the place of whatever
        // it is hung on.
        var look = new MeshRenderer { Mesh = Triangles(("root", 0)), Materials = [new Material(MatCapShaders.Plain)] };
        var thing = new Node(name + " thing") { Components = { look } };
        var root = new EquipMeshRoot { m_SingleMesh = thing, m_SingleMeshTargetBone = bone, m_HiddenSurfaces = hides };
        return new Node(name) { Components = { root }, Children = { thing } };
    }

    /// <summary>A motion that turns to a face and lifts the root bone.</summary>
    public static Clip Motion(string name, float length = 1, ClipWrap wrap = ClipWrap.Loop, int face = 0, float height = 0) => new()
    {
        Name = name,
        Length = length,
        Wrap = wrap,
        Tracks =
        [
            new() { Node = "face_type", Scales = [new Vector3(face + 1, 1, 1)] },
            new() { Node = "root", Positions = [new Vector3(0, height, 0)] },
        ],
    };

    /// <summary>
    /// Throws for a name that is not in Bones, as the index is then -1.
    /// </summary>
    public static Vector3 PlaceOf(string bone) => s_places[Array.IndexOf(Bones, bone)];

    static Node[] MakeBones()
    {
        var bones = Array.ConvertAll(Bones, name => new Node(name) { LocalPosition = PlaceOf(name) });
        // The other bones hang directly on the root. It rests at the origin, so their local
        // positions equal their places in the model, and lifting it lifts the whole body.
        foreach (var bone in bones[1..]) bones[0].Children.Add(bone);
        return bones;
    }

    /// <summary>A triangle beside each bone, red where the composite material's second cell is asked for.</summary>
    static Mesh Triangles(params (string Bone, int Cell)[] surfaces)
    {
        var mesh = new Mesh
        {
            Positions = [.. surfaces.SelectMany(surface => Around(PlaceOf(surface.Bone)))],
            Colors = [.. surfaces.SelectMany(surface => Enumerable.Repeat(new Color(surface.Cell * 0.5f, 0, 0), 3))],
            BoneWeights = [.. surfaces.SelectMany(surface => Enumerable.Repeat(OnlyBy(surface.Bone), 3))],
            BindPoses = Array.ConvertAll(s_places, place => Matrix4x4.CreateTranslation(-place)),
        };
        // Vertices are not shared, so the indices simply count up, three per triangle in the order
        // given.
        mesh.SubMeshes.Add([.. Enumerable.Range(0, surfaces.Length * 3)]);
        mesh.RecalculateBounds();
        return mesh;

        // Bone 0 fills the other three slots, but with a weight of 0 it has no pull.
        static BoneWeight OnlyBy(string bone) => new(Array.IndexOf(Bones, bone), 0, 0, 0, Vector4.UnitX);

        static Vector3[] Around(Vector3 place) => [place, place + new Vector3(0.1f, 0, 0), place + new Vector3(0, 0.1f, 0)];
    }
}
