using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class ModelBundleTests
{
    static readonly Dictionary<string, Func<byte[]>> s_bundles = Prepare();

    static Dictionary<string, Func<byte[]>> Prepare()
    {
        ContentTypes.RegisterFrom(typeof(MeshLink).Assembly);
        MasterDecoder.SetupMaster(SampleTables.Read());
        return ModelBundles.All.ToDictionary(model => model.Name, model => model.Make);
    }

    [Fact]
    public void Everything_that_the_tables_name_has_a_model()
    {
        var table = Load<UnitDBT>(nameof(UnitDBT));
        string[] wanted =
        [
            .. MstUnit.instance.list.Select(unit => table.unit.First(entry => entry.modelId == unit.modelId).model),
            .. table.unit.SelectMany(entry => entry.motionSet).Select(set => ResourceNames.UMDB(set.normal)),
            .. MstWeapon.instance.list.Select(weapon => ResourceNames.WeaponModel(weapon.modelId)),
            .. MstAvatar.instance.list.Select(avatar => avatar.avatarType switch
            {
                AvatarType.Head => ResourceNames.HeadModel(avatar.avatarId),
                AvatarType.Accessory => ResourceNames.AccessoryModel(avatar.avatarId),
                AvatarType.Buckler => ResourceNames.ShieldModel(avatar.avatarId),
                _ => ResourceNames.AvatarModel(avatar.avatarId),
            }),
        ];
        Assert.Empty(wanted.Except(s_bundles.Keys));
    }

    [Fact]
    public void Whoever_wears_it_has_all_bones_of_a_costume()
    {
        var costumes = s_bundles.Keys.Where(name => name.StartsWith("Avatar", StringComparison.Ordinal)).Select(Load<Node>).ToArray();
        foreach (var name in s_bundles.Keys.Where(name => name.StartsWith("Body", StringComparison.Ordinal)))
        {
            var body = Load<Node>(name).Get<MeshLink>()!.m_CharMesh!.Get<CharacterMeshRoot>()!;
            var bones = body.m_SkinnedMeshRenderer!.Bones.Select(bone => bone!.Name).ToArray();
            Assert.Distinct(bones);
            Assert.Empty(((string[])["root", "body", "head", "head_item", "R_item", "L_item", "face_type", "Camera01", "Camera02"]).Except(bones));
            foreach (var costume in costumes)
                Assert.Empty(costume.Get<SkinnedMeshRenderer>()!.Bones.Select(bone => bone!.Name).Except(bones));
        }
    }

    static T Load<T>(string name) where T : class => Bundle.ReadOne<T>(name, s_bundles[name]())!;
}
