using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The landscapes of expeditions, each a template in a bundle of its own. Most lead through places where battles are fought, too.</summary>
static class ExpeditionMaps
{
    // Metres a second, as in the motion of walking: otherwise their feet would slide.
    const float WalkingSpeed = 0.58f;

    static readonly Vector3[] s_way = [new(-8, 0, 0.3f), new(-2.5f, 0, -0.3f), new(3, 0, 0.4f), new(8, 0, 0)];

    public static IEnumerable<(string Name, Func<byte[]> Make)> All => MstExpedition.instance.list.DistinctBy(ExpeditionWindow.NameOf).Select(row =>
    {
        var name = ExpeditionWindow.NameOf(row);
        return (name, (Func<byte[]>)(() => Bundles.Of(name, Build(row))));
    });

    public static Node Build(MstExpedition.Param row)
    {
        var isRare = row.id != row.groupId;
        Place place = row.mapId switch
        {
            1 => new VillageRoad(VillageRoad.Gate) { IsDawn = isRare },
            2 => new DuskCity(DuskCity.Quay) { IsDawn = isRare },
            3 => new StoneStairs(StoneStairs.FirstStep) { IsDawn = isRare },
            _ => new StarHill { IsDawn = isRare },
        };
        return Templates.Build(() =>
        {
            var map = new Node(ExpeditionWindow.NameOf(row)) { Components = { new ExpeditionMap { MoveSpeed = WalkingSpeed, NodePositions = s_way } } };
            foreach (var part in place.Build(Vector3.Zero)) map.Children.Add(part);
            return map;
        });
    }
}
