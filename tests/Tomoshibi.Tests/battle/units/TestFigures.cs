/*
 * Fills TestContent with nodes under fixed names and a UnitDBT table that joins model ids to them.
 * Motions go through AddMotions, which stores them with the prefix UMDB_, while the table names
 * them without it. Names and ids used in the table must therefore match what is added here, except
 * where something is meant to be absent.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Content with a few models: 10 has all there is, 11 is a ghost without motions, 12 lacks its body.</summary>
static class TestFigures
{
    public static void AddContent()
    {
        var calm = new UnitNormalMotionTemplate { idle = TestFigure.Motion("idle"), idleRelax = TestFigure.Motion("idleRelax") };
        AddMotions("calm", new UnitDBLink { normal = calm });
        AddMotions("slash", new UnitDBLink { skill = new() { skillModelId = 1, skill = TestFigure.Motion("slash", 0.5f, ClipWrap.Once) } });
        TestContent.Add("Body", TestFigure.Model());
        TestContent.Add("Ghost", TestFigure.Model("Ghost"));
        TestContent.Add("Avatar000120", TestFigure.Costume("Coat", "body"));
        TestContent.Add("Avatar000121", TestFigure.Costume("Dark coat", "body"));
        TestContent.Add("Head000003", TestFigure.Rigid("Crown", hides: "trunk"));
        TestContent.Add("Buckler000009", TestFigure.Rigid("Shield"));
        TestContent.Add("Weapon000005", new Node("Knife"));
        TestContent.Add("UnitDBT", new UnitDBT
        {
            unit =
            [
                new()
                {
                    // This row also holds references that lead nowhere: sub unit 99 has no row,
                    // and neither the empty skill name nor "lost" has a motion node.
                    modelId = 10,
                    model = "Body",
                    subUnits = [new() { modelId = 11 }, new() { modelId = 99 }],
                    motionSet = [new() { normal = "calm", skills = ["slash", "", "lost"] }],
                },
                new() { modelId = 11, model = "Ghost" },
                new() { modelId = 12, model = "Nowhere", motionSet = [new() { normal = "calm" }] },
            ],
        });
    }

    static void AddMotions(string name, UnitDBLink link)
    {
        var node = new Node(name) { Components = { link } };
        // A link fills just one of the two, so the other is null and skipped. The template sits on
        // the node as well as in the link.
        foreach (var template in new UnitMotionTemplate?[] { link.normal, link.skill })
            if (template is not null) node.Components.Add(template);
        TestContent.Add("UMDB_" + name, node);
    }
}
