/*
 * Shows how the layout groups arrange boxes and words, one arrangement to a cell. Show puts a
 * layout on a cell's content and hangs the children below it. Narrowing and Bubble add a Swing
 * that keeps changing a width or a text, so that the layout has to arrange itself again while one
 * watches.
 */
namespace Tomoshibi.Gallery;

static class LayoutScene
{
    [Scene("Layouts")]
    public static IEnumerable<Node> Build() => Page.Of(new(400, 210),
    [
        Show("Side by side", new HorizontalLayout { Spacing = 8 }, Boxes(4)),
        Show("Side by side, sharing the room",
            new HorizontalLayout { Spacing = 8, ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true, ExpandsHeight = true }, Boxes(4)),
        Show("Below each other, centred", new VerticalLayout { Spacing = 6, ChildAlignment = Alignment.Center }, Boxes(3)),
        Show("As wide as their texts",
            new HorizontalLayout { Spacing = 8, ControlsWidth = true, ControlsHeight = true, ChildAlignment = Alignment.Center },
            Words("確認", "もう一度引く", "閉じる")),
        Show("One takes the spare room", new HorizontalLayout { Spacing = 8, ControlsWidth = true, ControlsHeight = true }, WithFlexible()),
        Show("Grid", new GridLayout { CellSize = new(48, 40), Spacing = new(8) }, Boxes(14)),
        Show("Grid of three columns, from the right",
            new GridLayout { CellSize = new(60, 30), Spacing = new(8), Columns = 3, ChildAlignment = Alignment.Right }, Boxes(8)),
        Narrowing(),
        Bubble(),
    ]);

    static UINode Show(string label, LayoutGroup layout, IEnumerable<UINode> children)
    {
        var content = Page.Inside(layout);
        foreach (var child in children) content.Children.Add(child);
        return Page.Cell(label, content);
    }

    /// <summary>
    /// Widths repeat as 50, 60, 70, and the colour runs from Lamp at the first box to Dusk at the
    /// last. Count must be at least 2, since the share is index / (count - 1). The sequence is
    /// lazy: going through it twice makes two sets of boxes.
    /// </summary>
    static IEnumerable<UINode> Boxes(int count) => Enumerable.Range(0, count).Select(index => new UINode($"Box {index}")
    {
        Size = new(50 + index % 3 * 10, 40),
        Components = { new Image { Color = Color.Lerp(Page.Lamp, Page.Dusk, index / (count - 1f)) } },
    });

    /// <summary>
    /// The words get no size of their own; the layout that controls width and height takes it from
    /// the texts.
    /// </summary>
    static IEnumerable<UINode> Words(params string[] words) => words.Select(word => new UINode(word)
    {
        Components = { new Text { Value = word, FontSize = 22, Color = Page.Ink }, new Outline { Color = Color.White } },
    });

    static IEnumerable<UINode> WithFlexible()
    {
        // The list pins the boxes down. Without it, the loop and the caller would each get fresh
        // ones, and the layout elements would be lost.
        var boxes = Boxes(3).ToList();
        foreach (var box in boxes) box.Add(new LayoutElement { PreferredWidth = 60, PreferredHeight = 40 });
        // Only the middle box is flexible, so it alone takes the width left over by three boxes of
        // 60 and the gaps.
        boxes[1].Get<LayoutElement>()!.FlexibleWidth = 1;
        return boxes;
    }

    static UINode Narrowing()
    {
        var cell = Show("Grid that wraps as it narrows", new GridLayout { CellSize = new(40), Spacing = new(6) }, Boxes(12));
        var content = (UINode)cell.Children[0];
        // The right inset grows from 12 at share 0 to 232 at share 1. A column takes 40 + 6, so
        // the grid loses four or five columns on the way.
        content.Add(new Swing(share => content.OffsetMax = new(-12 - share * 220, -12)));
        return cell;
    }

    /// <summary>A frame that grows with its text.</summary>
    static UINode Bubble()
    {
        // Made ahead of the node because the Swing writes to it. The slice shows 1 + (int)(share *
        // 33) characters: one at share 0 and all 34 at share 1. A shorter sentence needs a smaller
        // factor, or the range runs past its end.
        var text = new Text { FontSize = 18, Color = Page.Ink };
        var bubble = new UINode("Bubble")
        {
            Size = new(240, 10),
            Components =
            {
                new Image { Sprite = Page.Frame(), Kind = ImageKind.Sliced },
                new VerticalLayout { Padding = new(16), ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true },
                new ContentFitter { Height = Fit.Preferred },
                new Swing(share => text.Value = "灯りを絶やすな。それが、ただひとつの掟です。夜ごとに火をともします。"[..(1 + (int)(share * 33))]),
            },
            Children = { new UINode("Words") { Components = { text } } },
        };
        var cell = Page.Cell("Frame as high as its text", Page.Inside());
        cell.Children[0].Children.Add(bubble);
        return cell;
    }
}
