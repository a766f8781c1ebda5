/*
 * Scrolls through a thousand rows that are all built at once, with no reuse of rows that are out
 * of sight. Build stacks them in a content box, puts that behind a masking viewport, and joins
 * both to a scroll view with a bar. Two buttons jump to the ends by setting the view's vertical
 * position.
 */
using System.Globalization;

namespace Tomoshibi.Gallery;

static class LongListScene
{
    const int RowCount = 1000;
    const float RowHeight = 72;

    static readonly string[] s_places = ["火の森", "水鏡の湖", "風車の丘", "雷鳴の峰", "月影の谷", "灯火の街"];

    [Scene("LongList")]
    static IEnumerable<Node> Build()
    {
        // Kit.Box places by fixed size; the next statement ties the content to the viewport's top
        // edge and full width, with a height of 1000 * 72 = 72000.
        var content = Kit.Box("Content", 0, 0, 0, RowCount * RowHeight);
        (content.AnchorMin, content.AnchorMax, content.SizeDelta) = (new(0, 1), new(1, 1), new(0, RowCount * RowHeight));
        for (var i = 0; i < RowCount; i++) content.Children.Add(Row(i));

        var viewport = Kit.Box("Viewport", 0, 0, 0, 0, new Image { Color = Color.Clear }, new RectMask());
        // The right inset of 52 keeps the rows clear of the bar: the viewport ends at 864 - 52 =
        // 812 and the bar begins at 828.
        viewport.Stretch(left: 20, bottom: 20, right: 52, top: 20);
        viewport.Children.Add(content);

        var bar = Kit.Scrollbar(828, 20, 16, 504, TrackDirection.BottomToTop);
        var view = new ScrollView { Content = content, Viewport = viewport, Horizontal = false, VerticalBar = bar.Get<Scrollbar>() };
        var list = Kit.Box("List", 48, 104, 864, 544, Kit.Rounded(Color.White), view);
        list.Children.Add(viewport);
        list.Children.Add(bar);

        var first = Kit.Button("先頭へ", 940, 104, 292, 60);
        // The vertical position runs from 1 at the top to 0 at the bottom.
        first.Get<Button>()!.Clicked.Add(() => view.VerticalPosition = 1);
        var last = Kit.Button("末尾へ", 940, 180, 292, 60);
        last.Get<Button>()!.Clicked.Add(() => view.VerticalPosition = 0);
        return Kit.Scene("1,000行のリスト", list, first, last);
    }

    /// <summary>
    /// A row is 64 high in a step of 72, which leaves a gap of 8. Index 7 shows number 8, the
    /// second place on its second night (7 % 6 = 1, 7 / 6 + 1 = 2), and level 1.
    /// </summary>
    static UINode Row(int index)
    {
        var row = Kit.Box($"Row {index}", 0, index * RowHeight, 784, RowHeight - 8,
            Kit.Rounded(index % 2 == 0 ? Page.Paper : Kit.Shade), new Button());
        var number = Kit.Box("Number", 10, 10, 72, 44, Kit.Rounded(Page.Lamp));
        var digits = Kit.Label((index + 1).ToString(CultureInfo.InvariantCulture), 0, 0, 72, 44, 20, Alignment.Center);
        digits.Get<Text>()!.Color = Color.White;
        number.Children.Add(digits);
        row.Children.Add(number);
        row.Children.Add(Kit.Label($"{s_places[index % s_places.Length]}の第{index / s_places.Length + 1}夜", 104, 0, 480, 64, 22));
        row.Children.Add(Kit.Label($"推奨レベル {index / 10 + 1}", 560, 0, 200, 64, 18, Alignment.Right));
        return row;
    }
}
