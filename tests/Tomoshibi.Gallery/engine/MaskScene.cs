/*
 * Compares ways to cut, fade and order what is drawn. Window builds most cells: a paper-coloured
 * frame with a list of rows that a Swing pushes up and down, and the caller's components on the
 * frame decide whether the list is cut or faded. Sorted stands apart and shows a canvas overriding
 * the order of siblings.
 */
namespace Tomoshibi.Gallery;

static class MaskScene
{
    [Scene("Masks")]
    public static IEnumerable<Node> Build() => Page.Of(new(400, 300),
    [
        Page.Cell("Cut at the edges", Window(rows: 12, new RectMask())),
        Page.Cell("Nothing cut", Window(rows: 4)),
        Page.Cell("A window in a window", Nested()),
        Page.Cell("Faded together", Fading()),
        Page.Cell("On top of what follows", Sorted()),
    ]);

    static UINode Window(int rows, params Component[] components)
    {
        // Hangs from the window's top edge at full width, so a positive Y pushes it up and brings
        // later rows into view. Each row counts 46: 40 high and 6 of spacing.
        var list = new UINode("List")
        {
            AnchorMin = new(0, 1),
            AnchorMax = Vector2.One,
            Pivot = new(0.5f, 1),
            SizeDelta = new(0, rows * 46),
        };
        list.Add(new VerticalLayout { Spacing = 6, ControlsWidth = true, ExpandsWidth = true });
        for (var i = 0; i < rows; i++) list.Children.Add(Row(i));
        // Travels only as far as the list exceeds 200: twelve rows are 552 high and move by 352,
        // while four are 184 and stay still.
        list.Add(new Swing(share => list.AnchoredPosition = new(0, share * Math.Max(0, rows * 46 - 200))));

        var window = Page.Inside(components);
        window.Add(new Image { Color = Page.Paper });
        window.Children.Add(list);
        return window;
    }

    static UINode Row(int index) => new($"Row {index}")
    {
        Size = new(100, 40),
        Components = { new Image { Color = index % 2 == 0 ? Page.Lamp : Page.Dusk } },
        Children =
        {
            new UINode("Name")
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                SizeDelta = new(-24, 0),
                Components = { new Text { Value = $"灯守 {index + 1}", FontSize = 20, Alignment = Alignment.Left } },
            },
        },
    };

    static UINode Nested()
    {
        var outer = Window(rows: 8, new RectMask());
        var inner = Window(rows: 8, new RectMask());
        // Moves the left edge to the right and the bottom edge below the outer window, so that the
        // outer mask has something of the inner window to cut.
        inner.OffsetMin = new(200, -60);
        outer.Children.Add(inner);
        return outer;
    }

    static UINode Fading()
    {
        // One group on the window fades frame, rows and names together; the Swing only has to set
        // its Alpha.
        var group = new CanvasGroup();
        return Window(rows: 4, group, new Swing(share => group.Alpha = share));
    }

    static UINode Sorted()
    {
        var back = Page.Inside(new Image { Color = Page.Dusk });
        // The two boxes overlap by 100 by 80. As the earlier sibling this one would lie beneath,
        // but its own canvas with a sorting order of 1 lifts it.
        var front = new UINode("First, but on top")
        {
            Size = new(180, 120),
            AnchoredPosition = new(-40, 20),
            Components =
            {
                new Canvas { OverrideSorting = true, SortingOrder = 1 },
                new Image { Sprite = Page.Frame(), Kind = ImageKind.Sliced },
            },
        };
        back.Children.Add(front);
        back.Children.Add(new UINode("Second")
        {
            Size = new(180, 120),
            AnchoredPosition = new(40, -20),
            Components = { new Image { Color = Page.Lamp } },
        });
        return back;
    }
}
