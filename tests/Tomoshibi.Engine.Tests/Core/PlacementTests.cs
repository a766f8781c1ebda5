/*
 * Checks where nodes stand in the world: directions after turns, places and scales under parents,
 * and the rectangles of UI nodes that are anchored to a parent. Each test sets local values and
 * compares the derived ones, often again after the parent has changed, so a stale cached value
 * would show.
 */
namespace Tomoshibi.Engine.Tests;

public class PlacementTests : EngineTest
{
    /// <summary>
    /// A turn of 90 degrees about Y takes forward from +Z to +X, and one about X points it straight
    /// down.
    /// </summary>
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(0, 180, 0, 0, 0, -1)]
    public void TurnsGoTheLeftHandedWay(float x, float y, float z, float forwardX, float forwardY, float forwardZ)
    {
        var node = new Node { LocalEulerAngles = new(x, y, z) };
        Assert.True(Vector3.Distance(new(forwardX, forwardY, forwardZ), node.Forward) < 1e-5f, node.Forward.ToString());
    }

    [Fact]
    public void ANodeKeepsItsPlaceInTheWorldWhenItChangesItsParent()
    {
        var parent = new Node { LocalPosition = new(10, 0, 0), LocalEulerAngles = new(0, 90, 0), LocalScale = new(2) };
        var child = new Node { LocalPosition = new(1, 2, 3) };
        // The local place is worked out anew against the parent's offset, turn and scale, so the
        // world place stays (1, 2, 3).
        child.SetParent(parent, keepWorld: true);
        Assert.True(Vector3.Distance(new(1, 2, 3), child.Position) < 1e-4f, child.Position.ToString());

        parent.LocalPosition += Vector3.UnitY;
        Assert.True(Vector3.Distance(new(1, 3, 3), child.Position) < 1e-4f, child.Position.ToString());
    }

    [Fact]
    public void ScalesOfParentsMultiply()
    {
        var child = new Node { LocalScale = new(5) };
        child.SetParent(new Node { LocalScale = new(-3, 2, 2) });
        Assert.Equal(new Vector3(-15, 10, 10), child.WorldScale);
    }

    [Fact]
    public void AnchorsFollowTheParent()
    {
        var panel = new UINode { SizeDelta = new(400, 200) };
        var corner = new UINode { Anchor = Vector2.One, Pivot = Vector2.One, AnchoredPosition = new(-10, -10), SizeDelta = new(50, 20) };
        var cover = new UINode();
        corner.SetParent(panel);
        cover.SetParent(panel);
        cover.Stretch(left: 5, bottom: 10, right: 15, top: 20);
        // The panel is centred, so its top right corner is at (200, 100), and 10 inwards gives
        // (190, 90). The cover loses its margins: 400 - 5 - 15 = 380 and 200 - 10 - 20 = 170.
        Assert.Equal(new Vector3(190, 90, 0), corner.Position);
        Assert.Equal(new Vector2(380, 170), cover.Size);

        panel.SizeDelta = new(600, 300);
        Assert.Equal(new Vector3(290, 140, 0), corner.Position);
        Assert.Equal(new Vector2(580, 270), cover.Size);
        Assert.Equal((new Vector2(5, 10), new Vector2(-15, -20)), (cover.OffsetMin, cover.OffsetMax));
        // With its pivot at the top right, the upper offset is the anchored position, and the
        // lower one lies a size below it: -10 - 50 = -60, -10 - 20 = -30.
        Assert.Equal((new Vector2(-60, -30), new Vector2(-10, -10)), (corner.OffsetMin, corner.OffsetMax));

        // The panel's centre is (300, 150) away from the anchor in its corner, so the anchored
        // position must follow to the negative of that.
        corner.LocalPosition = Vector3.Zero;
        Assert.Equal(new Vector2(-300, -150), corner.AnchoredPosition);
    }
}
