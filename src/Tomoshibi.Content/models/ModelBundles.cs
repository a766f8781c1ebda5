/*
 * Offers the name of each 3D bundle together with a function that makes its bytes, so that reading
 * All sculpts no model yet and only fills the shared bundle. Model ties the makers to that shared
 * bundle, whose sphere texture and glow material are the same instances that the models' materials
 * use. People's bodies and clothes are cut from one Figure per series, creatures are built from
 * Clay, and shields and weapons are forged by a Smith. The meshes then go through ModelTemplates,
 * which turns them into nodes.
 */
using System.Collections.Concurrent;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>Everything in 3D, as the game loads it: each model in a bundle of its own, all of them built on one that they share.</summary>
static class ModelBundles
{
    /// <summary>Holds what is the same for all models.</summary>
    public const string Common = "Figures";

    /// <summary>
    /// The clothes' and shields' framing and ModelTable's fallback name this bundle, so it has to
    /// stay in All.
    /// </summary>
    public const string MannequinName = "000000_Manekin";
    const string Surface = "GX/MatCap/Vertex/Textured Multiply 4 Material";
    const string Face = Surface + " UV9";

    // The colour of shadows that have a body of their own.
    const uint Night = 0x14102c;

    static readonly Texture s_spheres = Spheres.Paint();
    static readonly Material s_glow = Glow();
    /// <summary>
    /// Filled on first use and once only, even if several makers ask for it at the same time.
    /// </summary>
    static readonly Lazy<BundleWriter> s_common = new(() =>
    {
        var bundle = new BundleWriter();
        bundle.Add(s_spheres.Name, s_spheres);
        bundle.Add(s_glow.Name, s_glow);
        return bundle;
    });

    // A figure is sculpted once for all three: its body, costume and head piece.
    static readonly ConcurrentDictionary<int, Lazy<Figure>> s_figures = new();

    /// <summary>
    /// Rows that share a model give one bundle, made from the first of them: its rarity, name or
    /// weapon type decides for the rest. Units whose series has no Figure are left out here;
    /// creatures follow under their own number, and a shadow is the same body once more, dyed.
    /// </summary>
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
    [
        (Common, s_common.Value.ToArray),
        Model(MannequinName, Dummy),
        .. MstUnit.instance.list.DistinctBy(unit => unit.modelId).Where(unit => Cast.Find(SeriesOf(unit.modelId))?.Figure is not null)
            .Select(unit => Model(BodyName(unit.modelId), name => Body(name, unit))),
        .. Cast.All.OfType<Creature>().Select(creature => Model(BodyName(creature.Series), name => Shape(name, creature.Body))),
        .. Cast.All.OfType<Creature>().Where(creature => creature.Shadow is not null).Select(creature => Model(BodyName(creature.Shadow!.Value), name => Shape(name, creature.Body, Night))),
        .. MstAvatar.instance.list.Where(IsWorn).DistinctBy(NameOf).Select(avatar => Model(NameOf(avatar), name => Avatar(name, avatar))),
        .. MstWeapon.instance.list.DistinctBy(weapon => weapon.modelId)
            .Select(weapon => Model(ResourceNames.WeaponModel(weapon.modelId), name => Weapon(name, weapon))),
    ];

    /// <summary>
    /// Pads to six digits: 1200 becomes Body001200. ModelTable builds its names with this too, so
    /// that both agree.
    /// </summary>
    public static string BodyName(int series) => $"Body{series:000000}";

    static (string, Func<byte[]>) Model(string name, Func<string, object> make) => (name, () => Bundles.Of(name, make(name), s_common.Value));

    public static string NameOf(MstAvatar.Param avatar) => ResourceNames.PieceModel(avatar.avatarType, avatar.avatarId);

    /// <summary>Whose model or clothes it is: those of the evolved, and single pieces, follow the first one's number.</summary>
    public static int SeriesOf(int model) => model / 100 * 100;

    /// <summary>Materials for better clothes have no model.</summary>
    public static bool IsWorn(MstAvatar.Param avatar) => avatar.avatarType <= AvatarType.Buckler;

    static Node Body(string name, MstUnit.Param unit)
    {
        // Model 1201 takes the figure of series 1200, so the evolved differ from the first form by
        // the wreath alone.
        var figure = FigureOf(SeriesOf(unit.modelId));
        var isEvolved = unit.modelId == unit.id;
        return ModelTemplates.Body(
            name, figure.Body, figure.Skeleton, [Of(Surface, figure.Skin), Of(Face, figure.Faces)], Anatomy.Anchors,
            isEvolved ? WreathOf(unit.rarity) : null);
    }

    static MeshRenderer WreathOf(int rarity)
    {
        var (mesh, picture) = Wreath.Forge(rarity);
        // The wreath is a renderer of its own on the head bone, so it can turn to the camera while
        // the body doesn't.
        return new() { Mesh = mesh.Mesh, Materials = [Of(Surface, picture.Paint()), s_glow], FacesCamera = true, CastsShadows = false };
    }

    static Node Shape(string name, CreatureBody creature, uint? dye = null)
    {
        var (clay, skeleton) = (new Clay(creature.Growth, dye), creature.Skeleton);
        clay.Build(() => creature.Build(clay));
        // Build finds normals itself only for undyed creatures with lamps, so they are found here
        // for all before the shading.
        clay.Sculpture.FindNormals();
        Shading.Shade(clay.Sculpture);
        // Build has scaled the points already, so the height has to grow with them: 500 in the box
        // is 1000 at a growth of 2.
        Shading.Dusk(clay.Sculpture, 500 * creature.Growth);
        var mesh = SculptedMesh.Skinned(clay.Sculpture, skeleton);
        // The order is that of the Material numbers in Clay: 0 for surfaces, 1 for eyes, 2 for
        // lamps. Both pictures are painted after Build, which adds the tiles and chooses the eyes;
        // slots beyond the mesh's last submesh are cut off.
        Material[] materials = [Of(Surface, clay.Picture.Paint()), Of(Face, clay.PaintFaces()), s_glow];
        return ModelTemplates.Body(name, mesh, skeleton, materials[..mesh.Mesh.SubMeshes.Count], CreatureSkeleton.AnchorsOf(skeleton));
    }

    static Node Dummy(string name)
    {
        var (mesh, picture) = Mannequin.Carve();
        return ModelTemplates.Body(name, mesh, Anatomy.Skeleton, [Of(Surface, picture.Paint())], Anatomy.Anchors);
    }

    static Node Avatar(string name, MstAvatar.Param avatar) => avatar.avatarType switch
    {
        AvatarType.Head or AvatarType.Accessory => OnHead(name, avatar),
        AvatarType.Buckler => Shield(name, avatar),
        _ => Costume(name, avatar),
    };

    static Node Costume(string name, MstAvatar.Param avatar)
    {
        var (person, figure) = (PersonOf(avatar.avatarId), FigureOf(SeriesOf(avatar.avatarId)));
        var covered = person.Costume.Covers;
        // Upper and lower part split the costume by one test and its opposite, so no point is lost
        // or worn twice: one 0.4 high and 0.3 to the side counts as a sleeve and goes to the upper
        // part. Arms or legs are hidden only if the whole costume covers them.
        var (mesh, hidden) = avatar.avatarType switch
        {
            AvatarType.Upper => (figure.Costume.Where(point => !IsBelowWaist(point)), covered.Intersect(["arms"])),
            AvatarType.Downer => (figure.Costume.Where(IsBelowWaist), covered.Intersect(["legs"])),
            _ => (figure.Costume, covered),
        };
        return ModelTemplates.Costume(name, mesh, [Of(Surface, figure.Cloth), s_glow], [.. hidden],
            new()
            {
                m_MannequinName = MannequinName,
                m_CameraDepth = 2.4f,
                m_TargetCenter = new(0, -0.55f, 0),
                m_TargetRotate = new(0, 200, 0),
            });
    }

    // Sleeves hang below the waist, too, but further out.
    static bool IsBelowWaist(Vector3 point) => point.Y < 0.505f && Math.Abs(point.X) < 0.2f;

    static Node OnHead(string name, MstAvatar.Param avatar)
    {
        var (person, figure) = (PersonOf(avatar.avatarId), FigureOf(SeriesOf(avatar.avatarId)));
        // Thrown when the bundle is made, not when All is listed.
        var piece = figure.HeadPiece ?? throw new InvalidOperationException($"{name}: {avatar.name} has no shape.");
        return ModelTemplates.Piece(name, piece, Of(Surface, figure.HeadPicture), HeadPiece.Covers(person.Looks.Wears),
            new() { m_MannequinName = MannequinName, m_CameraDepth = 1.3f, m_TargetCenter = new(0, -0.95f, 0), m_TargetRotate = new(0, 200, 0) });
    }

    static Node Shield(string name, MstAvatar.Param avatar)
    {
        var (mesh, material) = Forged(avatar.avatarId, smith => smith.Shield());
        return ModelTemplates.Piece(name, mesh, material, [],
            new() { m_MannequinName = MannequinName, m_CameraDepth = 1.8f, m_TargetCenter = new(0, -0.5f, 0), m_TargetRotate = new(0, 150, 0) }, bone: "L_item");
    }

    static Node Weapon(string name, MstWeapon.Param weapon)
    {
        // Teeth and claws have no model: they are part of the body.
        if (weapon.modelId == 0 || weapon.weaponType is WeaponType.StrengthWeapon or WeaponType.EvolveWeapon)
            return ModelTemplates.Weapon(name, null, null, new());

        var (mesh, material) = Forged(weapon.modelId, smith => smith.Forge(weapon));
        // The box round the mesh frames its picture: its middle is moved to the origin, and the
        // camera stands off by 1.6 times the diagonal, so a box of 0.3 by 0.4 by 0 is seen from
        // 0.8.
        var (low, high) = mesh.Mesh.Bounds;
        return ModelTemplates.Weapon(name, mesh, material,
            new() { m_CameraDepth = (high - low).Length() * 1.6f, m_TargetCenter = -(low + high) / 2, m_TargetRotate = new(0, 0, -40) });
    }

    static (SculptedMesh Mesh, Material Material) Forged(int number, Action<Smith> forge)
    {
        var (sculpture, atlas) = (new Sculpture(), new Atlas(256));
        // The hundreds choose the colours: 1234 gives 12 % 7 = 5, so all numbers of one series
        // look alike. The smith fills both sculpture and atlas, which is why normals, shading and
        // painting wait until it is done.
        forge(new Smith(sculpture, atlas, Palette.Classes[number / 100 % 7]));
        sculpture.FindNormals();
        Shading.Shade(sculpture);
        return (SculptedMesh.Rigid(sculpture), Of(Surface, atlas.Paint()));
    }

    /// <summary>
    /// Takes any number of a series, as it rounds down itself, and throws for somebody without a
    /// Figure, such as a creature that has only a Body.
    /// </summary>
    static Person PersonOf(int model) =>
        Cast.Find(SeriesOf(model))?.Figure ?? throw new ArgumentException($"Nobody has the clothes or the model {model}.");

    /// <summary>
    /// Expects a number from SeriesOf; another one would sculpt the same person again under a
    /// second key. Threads that race may each create a Lazy, but only the stored one is evaluated,
    /// and if sculpting fails it throws the same exception again on later calls.
    /// </summary>
    static Figure FigureOf(int series) =>
        s_figures.GetOrAdd(series, series => new(() => new Figure(PersonOf(series)))).Value;

    /// <summary>
    /// Wreaths, costumes and creatures' lamps share this one instance, so a change of colour shows
    /// on all of them.
    /// </summary>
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
