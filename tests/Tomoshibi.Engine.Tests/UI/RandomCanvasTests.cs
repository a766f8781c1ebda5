/*
 * Drives a tree of canvases and graphics through random edits and checks that the picture kept up
 * to date piece by piece equals one rebuilt in full. Each frame makes some changes, steps, and
 * lets Describe write the draw lists down as text; then graphics and pictures are marked dirty, a
 * second step rebuilds them, and the two texts must match line for line. Choices come from the one
 * seeded _random, so a failing seed replays the same edits, and the message names the frame and
 * its changes.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>Canvases look again only at what changed; the picture must be the one that a fresh look gives.</summary>
public sealed class RandomCanvasTests : EngineTest
{
    readonly UINode _root;
    /// <summary>
    /// The widths must differ, since Describe tells textures apart by width alone: 4 against 8.
    /// </summary>
    readonly Texture[] _textures = [new(4, 4), new(8, 8)];
    Random _random = new();

    public RandomCanvasTests() => _root = new UINode("Canvas") { Components = { new Canvas() } };

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void APictureThatFollowsChangesIsTheSameAsANewOne(int seed)
    {
        _random = new Random(seed);
        for (var i = 0; i < 12; i++) Grow(_root);
        for (var frame = 0; frame < 300; frame++)
        {
            var what = "";
            // Next(3) gives 0 to 2 and the loop includes 0, so a frame makes one to three changes.
            for (var i = _random.Next(3); i >= 0; i--) what += Change(Pick()) + " ";
            Step();
            var followed = Describe();

            // Graphics and canvas pictures are marked separately, so that neither keeps an old
            // result through the second step.
            foreach (var graphic in Node.FindComponents<Graphic>()) graphic.SetAllDirty();
            foreach (var canvas in Node.FindComponents<Canvas>()) canvas.Picture.MarkChanged();
            // No time passes, so whatever moves with time looks the same in both descriptions.
            Step(seconds: 0);
            var fresh = Describe();
            // Except compares sets: if only the order or the number of equal lines differs, the
            // check fails though both excerpts are empty.
            Assert.True(fresh.SequenceEqual(followed),
                $"Frame {frame}: {what}\n{string.Join('\n', fresh.Except(followed).Take(3))}\n not\n{string.Join('\n', followed.Except(fresh).Take(3))}");
        }
    }

    string Change(UINode node)
    {
        var graphic = node.Get<Graphic>();
        // A case whose guard fails falls through to "nothing". The guards keep the root active and
        // in its place, as the whole tree hangs from it.
        switch (_random.Next(24))
        {
            case 0 or 1: node.AnchoredPosition += new Vector2(_random.Next(-20, 20), 3.3f); return "position";
            case 2: node.Size = new(_random.Next(10, 200), 50); return "size";
            case 3: node.Pivot = new(_random.Next(3) / 2f); return "pivot";
            case 4: node.LocalScale = new(_random.Next(1, 3)); return "scale";
            case 5 when node != _root: node.Active = !node.Active; return "active";
            case 6 when node != _root: node.SiblingIndex = _random.Next(5); return "order";
            case 7 or 8: Grow(node); return "grow";
            case 9 when node != _root: node.Destroy(); return "destroy";
            // A node can't hang below its own descendant, so such a move is skipped; the label
            // still says "parent".
            case 10 when node != _root: if (Pick() is var parent && !parent.IsBelow(node)) node.SetParent(parent); return "parent";
            case 11 when graphic is not null: graphic.Color = new(_random.Next(3) / 2f, 1, 1); return "colour";
            case 12 when graphic is not null: graphic.CanvasRenderer.Tint = Color.White.WithAlpha(_random.Next(3) / 2f); return "tint";
            case 13 when graphic is not null: graphic.Enabled = !graphic.Enabled; return "enabled";
            case 14 when graphic is not null: graphic.Maskable = !graphic.Maskable; return "maskable";
            case 15 when graphic is RawImage image: image.Texture = _textures[_random.Next(2)]; return "texture";
            case 16 when graphic is Text text: text.Value = _random.Next(100).ToString(); return "text";
            case 17: Toggle<RectMask>(node); return "mask";
            // Alpha becomes 0, 0.5 or 1. Toggle returns the group even when it has just disabled
            // or destroyed it, so that write must not show either.
            case 18: Toggle<CanvasGroup>(node).Alpha = _random.Next(3) / 2f; return "group";
            case 19 when node.Get<CanvasGroup>() is { } group: group.IgnoreParentGroups = !group.IgnoreParentGroups; return "ignore";
            case 20 when node != _root: Toggle<Canvas>(node).OverrideSorting = _random.Next(2) == 0; return "canvas";
            case 21 when node.Get<Canvas>() is { } canvas: canvas.SortingOrder = _random.Next(3); return "sorting";
            case 22 when graphic is not null: Toggle<Shadow>(node).Distance = new(_random.Next(3)); return "shadow";
            case 23 when _random.Next(5) == 0: Screen.SetSize(_random.Next(1, 4) * 640, 720); return "screen";
            default: return "nothing";
        }
    }

    void Grow(UINode parent)
    {
        Graphic graphic = _random.Next(3) switch { 0 => new Text { Value = "確認" }, 1 => new RawImage(), _ => new Image() };
        new UINode(graphic.GetType().Name) { Components = { graphic } }.SetParent(parent);
    }

    /// <summary>
    /// Adds the component if the node has none; otherwise it flips Enabled or destroys it, with
    /// even chances.
    /// </summary>
    T Toggle<T>(Node node) where T : Component, new()
    {
        if (node.Get<T>() is not { } known) return node.Add<T>();

        // A destroyed effect hears of it, and tells its graphic, only at the end of the frame.
        if (known is Shadow || _random.Next(2) == 0) known.Enabled = !known.Enabled;
        else known.Destroy();
        return known;
    }

    /// <summary>
    /// Walks down from the root and goes one level deeper with a chance of three in four, so a root
    /// with children is picked a quarter of the time.
    /// </summary>
    UINode Pick()
    {
        var node = _root;
        while (node.Children.Count > 0 && _random.Next(4) > 0) node = (UINode)node.Children[_random.Next(node.Children.Count)];
        return node;
    }

    static List<string> Describe()
    {
        var lines = new List<string>();
        foreach (var canvas in Node.FindComponents<Canvas>())
        {
            var list = new DrawList();
            ((IDrawable)canvas).Draw(list, canvas.Camera);
            list.Sort(Vector3.Zero, Vector3.UnitZ);
            for (var i = 0; i < list.Count; i++)
            {
                var item = list[i];
                var batch = (UIBatch)item.Geometry;
                // One index serves both lists. That holds only while each canvas fills a new draw
                // list and sorting leaves the items in the order of the runs.
                var run = batch.Runs[i];
                lines.Add($"{canvas.Name} {item.Order} {item.World} {run.Look.Texture.Width} {run.Look.Clip}");
                // Following the indices writes vertices in the order they are drawn, so a
                // different layout of the vertex buffer alone makes no difference.
                foreach (var index in run.Indices)
                {
                    var vertex = batch.Vertices[index];
                    lines.Add($"  {vertex.Position} {vertex.Color} {vertex.Uv0}");
                }
            }
        }

        return lines;
    }
}
