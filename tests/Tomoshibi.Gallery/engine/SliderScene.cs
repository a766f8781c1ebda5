/*
 * Shows sliders with their values written beside them, a lone scrollbar, and a dropdown put
 * together by hand from boxes and labels. Changes flow through the Changed events, whose listeners
 * rewrite a label. The dropdown is wired from the inside out: a row in the rows, the rows in a
 * viewport, the viewport in a scrolling list, and that list as the Dropdown's Template.
 */
namespace Tomoshibi.Gallery;

static class SliderScene
{
    /// <summary>
    /// Shared by the row and by the list's height, so that the list shows whole rows.
    /// </summary>
    const float RowHeight = 44;

    [Scene("Sliders")]
    static IEnumerable<Node> Build() => Kit.Scene("スライダーと選択リスト", Values(), Bars(), Choice());

    static UINode Values()
    {
        var card = Kit.Card("つまみで決める", 48, 104, 560, 300);
        AddSlider("音量", 76, 0.6f, 1, wholeNumbers: false, value => $"{value * 100:0}%");
        AddSlider("人数", 140, 3, 5, wholeNumbers: true, value => $"{value}人");
        AddSlider("速さ", 204, 1.5f, 3, wholeNumbers: false, value => $"{value:0.0}倍");
        return card;

        void AddSlider(string name, float y, float value, float max, bool wholeNumbers, Func<float, string> write)
        {
            // Written once for the starting value and later by the listener, both through the same
            // function: 0.6 reads as 60%.
            var number = Kit.Label(write(value), 452, y, 80, 36, 20, Alignment.Right);
            var slider = Kit.Slider(name, 100, y, 336, value, max, wholeNumbers);
            slider.Get<Slider>()!.Changed.Add(moved => number.Get<Text>()!.Value = write(moved));
            card.Children.Add(Kit.Label(name, 28, y, 70, 36));
            card.Children.Add(slider);
            card.Children.Add(number);
        }
    }

    static UINode Bars() =>
        Kit.Card("スクロールバー", 48, 428, 560, 200, Kit.Scrollbar(28, 90, 504, 20, TrackDirection.LeftToRight));

    static UINode Choice()
    {
        string[] places = ["火の森", "水鏡の湖", "風車の丘", "雷鳴の峰", "月影の谷", "灯火の街"];
        DropdownOption[] options = [.. places.Select(place => new DropdownOption { Text = place })];
        var chosen = Kit.Label("行き先を選んでください", 28, 150, 480, 32);
        var dropdown = Dropdown(28, 76, 400, options);
        // The value is an index into the options: 0 names the first place.
        dropdown.Get<Dropdown>()!.Changed.Add(value => chosen.Get<Text>()!.Value = $"{options[value].Text}へ向かいます");
        return Kit.Card("選択リスト", 632, 104, 600, 524, dropdown, chosen);
    }

    static UINode Dropdown(float x, float y, float width, DropdownOption[] options)
    {
        // Holds a single row as the pattern for the options, and starts without a height.
        var rows = Kit.Box("Rows", 0, 0, width - 16, 0);
        rows.Children.Add(Row(width - 16));
        var viewport = Kit.Box("Viewport", 0, 0, 0, 0, new RectMask());
        viewport.Stretch(8, 8, 8, 8);
        viewport.Children.Add(rows);
        // Five rows of 44 and the viewport's insets of 8 above and below make 236. Six options
        // need 264, so the last has to be scrolled to. The top at 60 leaves a gap of 8 under the
        // 52 high button.
        var list = Kit.Box(
            "List", 0, 60, width, 5 * RowHeight + 16,
            Kit.Rounded(Page.Paper),
            new Shadow { Distance = new(0, -3), Color = Page.Ink.WithAlpha(0.35f) },
            new ScrollView { Content = rows, Viewport = viewport, Horizontal = false });
        list.Children.Add(viewport);

        // Left empty for the Dropdown to fill; the 60 taken off the width keeps it clear of the
        // arrow.
        var caption = Kit.Label("", 18, 0, width - 60, 52);
        var node = Kit.Box("Dropdown", x, y, width, 52, Kit.Rounded(Page.Paper), new Dropdown
        {
            Template = list,
            Caption = caption.Get<Text>(),
            Options = options,
        });
        node.Children.Add(caption);
        node.Children.Add(Kit.Label("▼", width - 44, 0, 32, 52, 16, Alignment.Center));
        node.Children.Add(list);
        return node;
    }

    static UINode Row(float width)
    {
        var label = Kit.Label("", 40, 0, width - 50, RowHeight);
        // 16 above, 12 high and 16 below centre the mark in a row of 44; adjust it along with
        // RowHeight.
        var mark = Kit.Box("Mark", 14, 16, 12, 12, Kit.Rounded(Page.Lamp, 6));
        var toggle = new Toggle { Mark = mark.Get<Image>(), Colors = new() { Highlighted = new(1, 0.94f, 0.86f) } };
        var row = Kit.Box("Row", 0, 0, width, RowHeight, Kit.Rounded(Page.Paper, 8), toggle,
            new DropdownItem { Label = label.Get<Text>() });
        row.Children.Add(mark);
        row.Children.Add(label);
        return row;
    }
}
