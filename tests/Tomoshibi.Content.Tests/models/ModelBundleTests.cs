/*
 * Makes the bundles of models and motions in memory and checks that they fit the shipped tables
 * and each other. Prepare sets up the tables once for the class and collects a maker for each
 * bundle under its name. Load calls such a maker and reads the result together with the common
 * bundle. The tests then compare names, bones, triangles and textures, so a new unit, weapon or
 * costume in the tables is checked without a change here.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class ModelBundleTests
{
    /// <summary>
    /// Has to stand above s_common, whose initializer uses it: static fields are set in the order
    /// in which they are written.
    /// </summary>
    static readonly Dictionary<string, Func<byte[]>> s_bundles = Prepare();

    /// <summary>All others refer to what it holds.</summary>
    static readonly Bundle s_common = Bundle.Open(ModelBundles.Common, s_bundles[ModelBundles.Common]());

    /// <summary>
    /// The types and the tables are set up before the bundles are listed, as their makers work from
    /// both. ToDictionary throws on a name that occurs twice, so models and motions can't share
    /// one.
    /// </summary>
    static Dictionary<string, Func<byte[]>> Prepare()
    {
        ContentTypes.RegisterFrom(typeof(MeshLink).Assembly);
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return ModelBundles.All.Concat(MotionBundles.All).ToDictionary(model => model.Name, model => model.Make);
    }

    [Fact]
    public void EverythingThatTheTablesNameHasAModel()
    {
        var table = Load<UnitDBT>(nameof(UnitDBT));
        // Gathers the names that the tables lead to: bodies by modelId, motions of every set with
        // its skills, weapons, and worn pieces by their type. First throws for a unit whose
        // modelId has no entry.
        string[] wanted =
        [
            .. MstUnit.instance.list.Select(unit => table.unit.First(entry => entry.modelId == unit.modelId).model),
            .. table.unit.SelectMany(entry => entry.motionSet).SelectMany(set => set.skills.Append(set.normal)).Distinct().Select(ResourceNames.UMDB),
            .. MstWeapon.instance.list.Select(weapon => ResourceNames.WeaponModel(weapon.modelId)),
            .. MstAvatar.instance.list.Where(ModelBundles.IsWorn).Select(avatar => avatar.avatarType switch
            {
                AvatarType.Head => ResourceNames.HeadModel(avatar.avatarId),
                AvatarType.Accessory => ResourceNames.AccessoryModel(avatar.avatarId),
                AvatarType.Buckler => ResourceNames.ShieldModel(avatar.avatarId),
                _ => ResourceNames.AvatarModel(avatar.avatarId),
            }),
        ];
        Assert.Empty(wanted.Except(s_bundles.Keys));
        // Of two, the game would take the first: anybody's way to fight, in place of their own.
        Assert.All(table.unit, entry => Assert.Distinct(entry.motionSet.Select(set => (set.weaponType, set.jobMotionType))));
        // By this name the game knows who stands idle.
        var everyday = Load<Node>(ResourceNames.UMDB(table.unit[0].motionSet[0].normal)).Get<UnitNormalMotionTemplate>()!;
        Assert.All([everyday.idle, everyday.idleRelax], idle => Assert.StartsWith("idle", idle!.Name));
        // The stand-in of whoever has no body yet.
        Assert.Empty(table.unit.Where(entry => entry.model == ModelBundles.MannequinName).Select(entry => entry.modelId));
    }

    [Fact]
    public void WhoeverWearsItHasAllBonesOfACostume()
    {
        // Loaded once, before the loop, because each Load makes its bundle again.
        var costumes = s_bundles.Keys.Where(name => name.StartsWith("Avatar", StringComparison.Ordinal)).Select(Load<Node>).ToArray();
        foreach (var who in Cast.All.Where(who => who.Figure is not null))
        {
            var bones = BonesOf(Load<Node>(ModelBundles.BodyName(who.Series)).Get<MeshLink>()!.m_CharMesh!);
            // A costume's bones must all occur in the body, but not the other way round: a body
            // may have bones that no costume uses.
            foreach (var costume in costumes)
                Assert.Empty(costume.Get<SkinnedMeshRenderer>()!.Bones.Select(bone => bone!.Name).Except(bones));
        }
    }

    [Fact]
    public void AllBodiesHaveTheBonesThatTheGameLooksFor()
    {
        foreach (var name in s_bundles.Keys.Where(name => name.StartsWith("Body", StringComparison.Ordinal)))
        {
            var body = Load<Node>(name).Get<MeshLink>()!.m_CharMesh!;
            var bones = BonesOf(body);
            Assert.Distinct(bones);
            // Effects start within reach of the bones, which are metres apart.
            Assert.All(body.GetAllInChildren<EffectPositionTag>(includeInactive: true), anchor => Assert.InRange(anchor.m_Pos.Length(), 0, 3));
            Assert.Empty(((string[])["root", "body", "head", "head_item", "R_item", "L_item", "face_type", "Camera01", "Camera02"]).Except(bones));
        }
    }

    [Fact]
    public void ADressedAndArmedFigureKeepsToItsBudget()
    {
        // Units that share a modelId are measured once, with the default clothes and the weapon of
        // the first of them.
        foreach (var unit in MstUnit.instance.list.Where(unit => Cast.Find(unit.modelId)?.Figure is not null).DistinctBy(unit => unit.modelId))
        {
            var worn = MstDefaultAvatar.instance.Search(unit.id)!;
            var weapon = MstWeapon.instance.Search(unit.weaponId1)!;
            var body = Load<Node>(ModelBundles.BodyName(unit.modelId)).Get<MeshLink>()!.m_CharMesh!;
            // An id of 0 means that nothing is worn there, so it is left out before the search.
            EquipMeshRoot[] pieces = [.. new[] { worn.head, worn.upper }.Where(id => id > 0).Select(id => MstAvatar.instance.Search(id)!)
                .Select(avatar => Load<Node>(ModelBundles.NameOf(avatar)).Get<EquipMeshRoot>()!)];
            // A piece has either a skinned mesh or a single mesh with a renderer of its own. The
            // cast gives both sides of ?? a common type.
            Renderer[] things =
            [
                .. pieces.Select(piece => (Renderer?)piece.m_SkinnedMeshRenderer ?? piece.m_SingleMesh!.Get<MeshRenderer>()!),
                .. Load<Node>(ResourceNames.WeaponModel(weapon.modelId)).GetAllInChildren<MeshRenderer>(includeInactive: true),
            ];

            // Surfaces of the body that a piece hides don't count: a patch of 300 indices adds 100
            // triangles, or none when it is covered.
            var covered = pieces.SelectMany(piece => piece.m_HiddenSurfaces).ToHashSet();
            var triangles = things.Sum(TrianglesOf) + body.Get<MeshPatchworkTable>()!.m_Patchworks
                .Where(surface => !covered.Contains(surface.materialname)).Sum(surface => surface.indexcount / 3);
            Assert.True(triangles <= 4800, $"{unit.name}: {triangles} triangles");

            var skin = body.Get<SkinnedMeshRenderer>()!;
            Assert.Equal(2, skin.Materials.Length);
            // A material without a texture passes.
            Assert.All(things.Append(skin).SelectMany(thing => thing.Materials), material => Assert.True(material!.MainTexture is null or { Width: <= 512, Height: <= 512 }));
        }
    }

    static string[] BonesOf(Node body) => Array.ConvertAll(body.Get<CharacterMeshRoot>()!.m_SkinnedMeshRenderer!.Bones, bone => bone!.Name);

    /// <summary>
    /// Three indices make a triangle. A renderer of any third kind would fail at the cast.
    /// </summary>
    static int TrianglesOf(Renderer renderer) =>
        (renderer is SkinnedMeshRenderer skinned ? skinned.Mesh! : ((MeshRenderer)renderer).Mesh!).SubMeshes.Sum(indices => indices.Length / 3);

    /// <summary>
    /// The name serves twice, for the bundle and for the asset in it. Nothing is kept, so each call
    /// makes the bundle anew.
    /// </summary>
    static T Load<T>(string name) where T : class => Bundle.ReadOne<T>(name, s_bundles[name](), s_common)!;
}
