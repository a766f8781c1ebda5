/*
 * Checks the helpers that copy nodes, place effects, search and change node trees and find where
 * two lines cross. Each test builds small trees by hand and reads names, parents and placements
 * back. The runtime is started before and stopped after each test.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class UtilTests : IDisposable
{
    public UtilTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void CopiesKeepTheirTemplatesNameAndPlacementAndCanBeMirrored()
    {
        var template = new Node("flame") { LocalPosition = new(1, 2, 3), LocalScale = new(2, 2, 2) };
        var hand = new Node("hand") { LocalPosition = new(10, 0, 0) };

        var copy = Util.Instantiate(template, hand, reverse: true);

        Assert.Equal(("flame", hand), (copy.Name, copy.Parent));
        // The template's local values are kept under the new parent, and mirroring only turns the
        // sign of the x scale.
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(-2, 2, 2)), (copy.LocalPosition, copy.LocalScale));
    }

    [Fact]
    public void EffectsStandInTheWorldWhereTheirAnchorDoes()
    {
        var enemy = new Node { LocalPosition = new(5, 0, 0), LocalScale = new(-1, 1, 1), LocalEulerAngles = new(0, 90, 0) };
        var anchor = new Node { LocalPosition = new(0, 1, 0), LocalScale = new(3, 3, 3) };
        anchor.SetParent(enemy);

        var template = new Node("slash") { LocalScale = new(9, 9, 9) };
        template.Add<Trail>();
        var effect = Util.RootEffectInstantiate(template, anchor, reverse: false);

        // The trail notes its position in OnCreated, so this holds only if the effect is placed
        // before its components come up.
        Assert.Equal(effect.Position, effect.Get<Trail>()!.Start);
        Assert.Null(effect.Parent);
        Assert.Equal((anchor.Position, anchor.Rotation), (effect.Position, effect.Rotation));
        // The scale comes from the anchor and its parent, -1 * 3 = -3 on x; the template's own 9
        // is not used.
        Assert.Equal(new Vector3(-3, 3, 3), effect.LocalScale);
        Assert.Equal(new Vector3(1, 1, 1), Util.RootEffectInstantiateAtPos(effect, anchor, Vector3.One, true).Position);
    }

    /// <summary>Draws a line from where it comes up.</summary>
    sealed class Trail : Component
    {
        public Vector3 Start { get; private set; }

        protected override void OnCreated() => Start = Node.Position;
    }

    [Fact]
    public void BonesAreFoundDepthFirstBelowTheRoot()
    {
        var deep = new Node("head") { Layer = 1 };
        var root = new Node("head") { Children = { new Node("neck") { Children = { deep } }, new Node("head") } };

        // The root bears the name too but is skipped. The deeper node is found under "neck" before
        // the second direct child is reached; a search level by level would return that child.
        Assert.Same(deep, Util.FindInChildren(root, "head"));
        Assert.Null(Util.FindInChildren(root, "tail"));
        Util.ChangeLayerChildren(root, 5);
        Assert.Equal(5, deep.Layer);

        // Moving the children to the parent they already have must neither lose one nor trip over
        // the list changing on the way.
        Util.ChangeParentAllChildren(root, root);
        Assert.Equal(2, root.Children.Count);
    }

    /// <summary>
    /// The lines are crossed in x and z, and the height is read from the first one: it climbs from
    /// 0 to 2 over x 0 to 10, so at x = 5 it is 1. Parallel lines give the middle of the first,
    /// also (5, 1, 0).
    /// </summary>
    [Theory]
    [InlineData(5, -5, 5, 5, 5, 1)]
    [InlineData(0, 1, 10, 1, 5, 1)] // parallel
    public void LinesCrossOnTheGround(float q0x, float q0z, float q1x, float q1z, float x, float y) =>
        Assert.Equal(new(x, y, 0), Util.CalcIntersectionPoint(new(0, 0, 0), new(10, 2, 0), new(q0x, 0, q0z), new(q1x, 0, q1z)));
}
