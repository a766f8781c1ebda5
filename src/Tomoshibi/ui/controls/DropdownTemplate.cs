/*
 * Assembles a drop-down in code. Build makes the field with its caption and arrow, and hands the
 * list from List to the control as its template. List puts a scroll view over a masked viewport,
 * whose content starts with the single row from Row, however many options there are.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The drop-down with its list, ready to be placed.</summary>
public static class DropdownTemplate
{
    const float RowHeight = 44;
    const float Edge = 8;

    // Half a row tells that there are more.
    const float RowsInView = 5.5f;

    public static DropdownSA Build(float width, params IEnumerable<string> options)
    {
        // The right margin of 52 keeps long captions off the arrow, which takes up 16 + 22 = 38.
        var caption = Theme.Label("", alignment: Alignment.Left).Filling(18, 0, 52, 0);
        caption.BestFit = true;
        var list = List(width);
        var arrow = Theme.Picture("IconDown", Theme.FaintInk).Sized(22, 22).At(Point.Right, -16);
        var frame = Theme.Frame("Field").Sized(width, 52).With(caption, arrow, list);
        return frame.Node.Add(new DropdownSA
        {
            TargetGraphic = frame,
            Template = list.UINode,
            Caption = caption,
            Options = [.. options.Select(static text => new DropdownOption { Text = text })],
        });
    }

    static Component List(float width)
    {
        // Anchored along the top edge, the holder takes its width from the viewport and starts
        // with no height.
        var rows = new UINode("Rows") { Children = { Row() } };
        (rows.AnchorMin, rows.AnchorMax, rows.Pivot, rows.SizeDelta) = (new(0, 1), new(1, 1), Point.Top, Vector2.Zero);
        var viewport = new UINode("Viewport") { Components = { new RectMask() }, Children = { rows } };
        viewport.Stretch(Edge, Edge, Edge, Edge);
        // 5.5 rows of 44 and two edges of 8 make 258, so the viewport inside keeps 242.
        var list = Theme.Frame("PanelRow").Sized(width, RowsInView * RowHeight + 2 * Edge).At(Point.Top, 0, -54);
        list.Node.Children.Add(viewport);
        return list.Node.Add(new ScrollView { Content = rows, Viewport = viewport, Horizontal = false });
    }

    static Toggle Row()
    {
        var mark = Theme.Picture("CheckMark").Sized(24, 24).At(Point.Left, 8);
        // The mark ends at 8 + 24 = 32, so the text starts 8 further on.
        var label = Theme.Label("", alignment: Alignment.Left).Filling(40, 0, 8, 0);
        label.BestFit = true;
        var row = new UINode("Row")
        {
            Components = { new Image { Color = Color.White.WithAlpha(0.01f) }, new DropdownItem { Label = label } },
        };
        (row.AnchorMin, row.AnchorMax, row.Pivot, row.SizeDelta) = (new(0, 1), new(1, 1), Point.Top, new(0, RowHeight));
        return row.Add(new Toggle { Mark = mark }).With(mark, label);
    }
}
