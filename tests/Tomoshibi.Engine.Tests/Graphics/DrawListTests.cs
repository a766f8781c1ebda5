/*
 * Checks the order that DrawList.Sort gives to solid and see-through items. Sorted builds a list
 * from short descriptions, with the name kept on the mesh, sorts it and returns the names in their
 * new places.
 */
namespace Tomoshibi.Engine.Tests;

public class DrawListTests
{
    static readonly Material s_solid = new("Missing");
    static readonly Material s_seeThrough = new("UI/Default");

    [Fact]
    public void SolidThingsComeFirstAndNearOnesBeforeFar()
    {
        Assert.Equal(["near", "far", "glass"], Sorted(
            ("glass", s_seeThrough, 1, 0),
            ("far", s_solid, 9, 0),
            ("near", s_solid, 2, 0)));
    }

    [Fact]
    public void SeeThroughThingsAreDrawnByOrderThenFromFarToNearThenAsAdded()
    {
        // Order goes before distance: 0 holds far (4) and near (3), 1 holds the two equal ones in
        // the order they were added, and 2 comes last although it is 50 away.
        Assert.Equal(["far", "near", "first", "second", "on top"], Sorted(
            ("on top", s_seeThrough, 50, 2),
            ("first", s_seeThrough, 5, 1),
            ("near", s_seeThrough, 3, 0),
            ("second", s_seeThrough, 5, 1),
            ("far", s_seeThrough, 4, 0)));
    }

    static string[] Sorted(params (string Name, Material Material, float Distance, int Order)[] things)
    {
        var list = new DrawList();
        foreach (var (name, material, distance, order) in things)
        {
            list.Add(new DrawItem
            {
                Geometry = new Mesh { Name = name },
                Material = material,
                World = Matrix4x4.CreateTranslation(0, 0, distance),
                Order = order,
            });
        }

        // Seen from the origin along z, an item's depth is just the z of its translation.
        list.Sort(Vector3.Zero, Vector3.UnitZ);
        return [.. Enumerable.Range(0, list.Count).Select(place => list[place].Geometry.Name)];
    }
}
