using System.Collections.Concurrent;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>Everything in 3D, as the game loads it: each model in a bundle of its own, all of them built on one that they share.</summary>
static class ModelBundles
{
    /// <summary>Holds what is the same for all models.</summary>
    public const string Common = "Figures";

    public const string MannequinName = "000000_Manekin";
    const string Surface = "GX/MatCap/Vertex/Textured Multiply 4 Material";
    const string Face = Surface + " UV9";

    static readonly Texture s_spheres = Spheres.Paint();
    static readonly Material s_glow = Glow();
    static readonly Lazy<BundleWriter> s_common = new(() =>
    {
        var bundle = new BundleWriter();
        bundle.Add(s_spheres.Name, s_spheres);
        bundle.Add(s_glow.Name, s_glow);
        return bundle;
    });

    // Body, costume and head piece come from the same work.
    static readonly ConcurrentDictionary<int, Lazy<Figure>> s_figures = new();

    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
    [
        (Common, s_common.Value.ToArray),
        .. ModelTable.Assets.Select(asset => Model(asset.Name, _ => asset.Make())),
        Model(MannequinName, Dummy),
        .. Cast.Attires.Keys.Select(series => Model(BodyName(series), name => Body(name, series))),
        .. MstAvatar.instance.list.DistinctBy(NameOf).Select(avatar => Model(NameOf(avatar), name => Avatar(name, avatar))),
        .. MstWeapon.instance.list.DistinctBy(weapon => weapon.modelId)
            .Select(weapon => Model(ResourceNames.WeaponModel(weapon.modelId), name => Weapon(name, weapon))),
    ];

    public static string BodyName(int series) => $"Body{series:000000}";

    static (string, Func<byte[]>) Model(string name, Func<string, object> make) => (name, () =>
    {
        var bundle = new BundleWriter();
        bundle.BuildOn(s_common.Value);
        bundle.Add(name, make(name));
        return bundle.ToArray();
    });

    public static string NameOf(MstAvatar.Param avatar) =>
        avatar.avatarType == AvatarType.Head ? ResourceNames.HeadModel(avatar.avatarId) : ResourceNames.AvatarModel(avatar.avatarId);

    static Node Body(string name, int series)
    {
        var figure = FigureOf(series);
        return ModelTemplates.Body(
            name, figure.Body, figure.Skeleton, [Of(Surface, figure.Skin), Of(Face, figure.Faces)], Anatomy.Anchors, Cast.Attires[series].Tall);
    }

    static Node Dummy(string name)
    {
        var (mesh, picture) = Mannequin.Carve();
        return ModelTemplates.Body(name, mesh, Anatomy.Skeleton, [Of(Surface, picture.Paint())], Anatomy.Anchors);
    }

    static Node Avatar(string name, MstAvatar.Param avatar)
    {
        var (portrait, figure) = (PortraitOf(avatar.avatarId), FigureOf(avatar.avatarId));
        if (avatar.avatarType != AvatarType.Head)
        {
            return ModelTemplates.Costume(name, figure.Costume, [Of(Surface, figure.Cloth), s_glow], Wardrobe.Covers(portrait),
                new()
                {
                    m_MannequinName = MannequinName,
                    m_CameraDepth = 2.4f,
                    m_TargetCenter = new(0, -0.55f, 0),
                    m_TargetRotate = new(0, 200, 0),
                });
        }

        var piece = figure.HeadPiece ?? throw new InvalidOperationException($"{name}: {avatar.name} has no shape.");
        return ModelTemplates.Piece(name, piece, Of(Surface, figure.HeadPicture), HeadPiece.Covers(portrait.Extra),
            new() { m_CameraDepth = 1, m_TargetRotate = new(0, 200, 0) });
    }

    static Node Weapon(string name, MstWeapon.Param weapon)
    {
        var (sculpture, atlas) = (new Sculpture(), new Atlas(256));
        new Smith(sculpture, atlas, Palette.Classes[weapon.modelId / 100 % 7]).Forge(weapon.weaponType);
        if (sculpture.Triangles.Count == 0) return ModelTemplates.Weapon(name, null, null, new());

        sculpture.FindNormals();
        Shading.Shade(sculpture);
        var mesh = SculptedMesh.Rigid(sculpture);
        var (low, high) = mesh.Mesh.Bounds;
        return ModelTemplates.Weapon(name, mesh, Of(Surface, atlas.Paint()),
            new() { m_CameraDepth = (high - low).Length() * 1.6f, m_TargetCenter = -(low + high) / 2, m_TargetRotate = new(0, 0, -40) });
    }

    static Figure FigureOf(int series) =>
        s_figures.GetOrAdd(series, series => new(() => Figure.Make(PortraitOf(series), Cast.Attires[series]))).Value;

    static Portrait PortraitOf(int series) => People.Units.GetValueOrDefault(series) ?? People.Companions[series];

    static Material Glow()
    {
        var glow = new Material("GX/Glow") { Name = "Glow" };
        glow.SetColor("_GlowColor", new(0.80f, 0.42f, 0.13f, 0.55f));
        return glow;
    }

    static Material Of(string shader, Texture picture)
    {
        var material = new Material(shader) { MainTexture = picture };
        material.SetTexture("_MatCap", s_spheres);
        return material;
    }
}
