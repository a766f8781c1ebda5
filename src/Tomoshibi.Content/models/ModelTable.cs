using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>Tells the game which body each unit has and how it moves with each weapon.</summary>
static class ModelTable
{
    static readonly WeaponType[] s_weapons =
        [.. MstWeapon.instance.list.Select(weapon => weapon.weaponType).Where(type => type <= WeaponType.Monster).Distinct()];

    public static IEnumerable<(string Name, Func<object> Make)> Assets =>
    [
        (nameof(UnitDBT), () => new UnitDBT { unit = [.. MstUnit.instance.list.DistinctBy(unit => unit.modelId).Select(Entry)] }),
        .. s_weapons.Select(weapon => (ResourceNames.UMDB(SetOf(weapon)), (Func<object>)(() => Standing(weapon)))),
    ];

    static UnitDBT.Unit Entry(MstUnit.Param unit) => new()
    {
        modelId = unit.modelId,
        model = Cast.Attires.ContainsKey(unit.unitSeriesId) ? ModelBundles.BodyName(unit.unitSeriesId) : ModelBundles.MannequinName,
        motionSet = Array.ConvertAll(s_weapons, weapon => new UnitDBT.MotionSet { weaponType = weapon, normal = SetOf(weapon) }),
    };

    public static string SetOf(WeaponType weapon) => $"stand_{weapon}".ToLowerInvariant();

    static Node Standing(WeaponType weapon) => Templates.Build(() =>
    {
        // The game takes whoever plays a clip of such a name for being at leisure.
        var idle = Models.Standing.Pose(Anatomy.Skeleton, weapon).ToClip("idle");
        var normal = new UnitNormalMotionTemplate { idle = idle, idleRelax = idle };
        return new Node(ResourceNames.UMDB(SetOf(weapon))) { Components = { normal, new UnitDBLink { normal = normal } } };
    });
}
