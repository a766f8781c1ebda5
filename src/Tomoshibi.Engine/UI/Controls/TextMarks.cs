/*
 * Collects coloured rectangles in a list and turns each into a quad when the canvas asks for the
 * mesh. `Over` hangs the marks on a node stretched across the text's own, so the caret rectangles
 * that the text reports are used without conversion. An update begins with `Clear`, which is what
 * marks the vertices dirty; the `Add…` calls only fill the list, so they have to come before the
 * canvas rebuilds.
 */
namespace Tomoshibi.Engine;

/// <summary>Draws caret, selection and the lines under unfinished text over the text that is being edited.</summary>
sealed class TextMarks : Graphic
{
    const float CaretWidth = 2;
    const float LineHeight = 1.5f;

    readonly List<(Rect Area, Color Color)> _marks = [];
    [Saved] Text? _text;

    /// <summary>Lays the marks over a text, in the same space.</summary>
    public static TextMarks Over(Text text)
    {
        var marks = new TextMarks { _text = text, RaycastTarget = false };
        var node = new UINode("Marks") { Components = { marks } };
        node.SetParent(text.Node);
        // The shared pivot keeps the local origins of both nodes in one place.
        node.Pivot = text.UINode.Pivot;
        node.Stretch();
        return marks;
    }

    public void Clear()
    {
        _marks.Clear();
        SetVerticesDirty();
    }

    public void AddCaret(int index)
    {
        var caret = _text!.GetCaret(index);
        _marks.Add((caret with { X = caret.X - CaretWidth / 2, Width = CaretWidth }, _text.Color));
    }

    public void AddSelection(int start, int end, Color color) => AddSpan(start, end, color, isLine: false);

    public void AddUnderline(int start, int end, bool isStrong)
    {
        AddSpan(start, end, _text!.Color, isLine: true);
        if (isStrong) AddSpan(start, end, _text.Color.WithAlpha(0.2f), isLine: false);
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        foreach (var (area, color) in _marks)
        {
            mesh.AddVertex(new(area.Min, 0), color);
            mesh.AddVertex(new(area.X, area.Max.Y, 0), color);
            mesh.AddVertex(new(area.Max, 0), color);
            mesh.AddVertex(new(area.Max.X, area.Y, 0), color);
            mesh.CloseQuad();
        }
    }

    // One rectangle for each line that the characters lie on.
    void AddSpan(int start, int end, Color color, bool isLine)
    {
        for (var i = start; i < end;)
        {
            var first = _text!.GetCaret(i);
            var last = first;
            for (; i < end; i++)
            {
                var next = _text.GetCaret(i + 1);
                if (next.Y != first.Y)
                {
                    // The next caret lies on another line, so this rectangle runs to the text's
                    // right edge. Stepping `i` before the break keeps the outer loop from
                    // repeating this character for ever. For a span from 2 to 6 whose caret 5 is
                    // lower, one rectangle starts at caret 2 and one at caret 5.
                    last = last with { X = _text.UINode.Rect.Max.X };
                    i++;
                    break;
                }

                last = next;
            }

            _marks.Add((first with { Width = last.X - first.X, Height = isLine ? LineHeight : first.Height }, color));
        }
    }
}
