/*
 * Edits a random tree of layout groups, fitters and layout elements, and compares the nodes'
 * rectangles before and after a forced pass. Each frame makes one to three changes to the tree
 * left by the frame before, steps, and lets Describe write a line per node it reaches. The test
 * then marks the nodes of the graphics it finds as dirty, steps again and expects the same lines.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>Layouts run only where something changed; all must stand as if every layout had run.</summary>
public sealed class RandomLayoutTests : EngineTest
{
    readonly UINode _root;
    Random _random = new();

    public RandomLayoutTests() => _root = new UINode("Canvas") { Components = { new Canvas() } };

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void LayoutsThatFollowChangesStandLikeNewOnes(int seed)
    {
        _random = new Random(seed);
        for (var i = 0; i < 8; i++) Grow(_root);
        for (var frame = 0; frame < 200; frame++)
        {
            var what = "";
            for (var i = _random.Next(3); i >= 0; i--) what += Change(Pick()) + " ";
            Step();
            // Describe is lazy; without ToList it would run only after the second step and compare
            // the new state with itself.
            var followed = Describe(_root, "").ToList();

            // Grow gives each node a graphic, so the graphics lead to the nodes. The root has none
            // and isn't marked directly.
            foreach (var node in Node.FindComponents<Graphic>().Select(graphic => graphic.UINode)) Layouts.MarkDirty(node);
            Step();
            var fresh = Describe(_root, "").ToList();
            Assert.True(fresh.SequenceEqual(followed),
                $"Frame {frame}: {what}\n{string.Join('\n', fresh.Except(followed).Take(3))}\n not\n{string.Join('\n', followed.Except(fresh).Take(3))}");
        }
    }

    string Change(UINode node)
    {
        switch (_random.Next(13))
        {
            // The size may land on a node whose parent's layout controls it; both descriptions
            // must agree on which one wins.
            case 0 when node != _root: node.Size = new(_random.Next(10, 200), _random.Next(10, 200)); return "size";
            case 1 when node != _root: node.Active = !node.Active; return "active";
            case 2 when node != _root: node.SiblingIndex = _random.Next(5); return "order";
            case 3 or 4 or 5: Grow(node); return "grow";
            case 6 when node != _root: node.Destroy(); return "destroy";
            case 7 when node != _root: if (Pick() is var parent && !parent.IsBelow(node)) node.SetParent(parent); return "parent";
            // A length of 0 is among the choices, so a text may also become empty.
            case 8 when node.Get<Text>() is { } text: text.Value = new string('あ', _random.Next(10)); return "text";
            case 9 when node.Get<LineLayout>() is { } line: line.ControlsWidth = !line.ControlsWidth; return "controls";
            case 10 when node.Get<LineLayout>() is { } line: line.ExpandsHeight = !line.ExpandsHeight; return "expands";
            case 11 when node.Get<LayoutGroup>() is { } group: group.Padding = new(_random.Next(10)); return "padding";
            case 12 when node.Get<LayoutElement>() is { } element: element.FlexibleWidth = _random.Next(3); return "flexible";
            default: return "nothing";
        }
    }

    void Grow(UINode parent)
    {
        var node = new UINode("node") { Components = { _random.Next(2) == 0 ? new Text { Value = "確認" } : new Image() } };
        // The values 3 to 5 add no group, so about half of the nodes have children that no layout
        // places.
        switch (_random.Next(6))
        {
            case 0: node.Add(new HorizontalLayout { ControlsHeight = true, Spacing = 3 }); break;
            case 1: node.Add(new VerticalLayout { ControlsWidth = true, ControlsHeight = true }); break;
            case 2: node.Add(new GridLayout { CellSize = new(20, 30) }); break;
        }

        if (_random.Next(4) == 0) node.Add(new ContentFitter { Width = Fit.Preferred, Height = Fit.Preferred });
        if (_random.Next(3) == 0) node.Add(new LayoutElement { MinWidth = 10 });
        // Joins the tree last, when its components are complete.
        node.SetParent(parent);
    }

    UINode Pick()
    {
        var node = _root;
        while (node.Children.Count > 0 && _random.Next(4) > 0) node = (UINode)node.Children[_random.Next(node.Children.Count)];
        return node;
    }

    /// <summary>
    /// The path is made of child indexes, such as "/2/0", so a changed order shows even where two
    /// nodes look alike.
    /// </summary>
    static IEnumerable<string> Describe(UINode node, string path)
    {
        yield return $"{path} {string.Join(',', node.Components.Select(component => component.GetType().Name))} {node.Rect.Min} {node.Size} {node.AnchoredPosition}";
        // An inactive node still gets its own line, but what lies below it isn't compared.
        if (!node.ActiveInHierarchy) yield break;

        for (var i = 0; i < node.Children.Count; i++)
            foreach (var line in Describe((UINode)node.Children[i], $"{path}/{i}")) yield return line;
    }
}
