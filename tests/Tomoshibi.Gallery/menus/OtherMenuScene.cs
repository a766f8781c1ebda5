/*
 * Shows a titled panel with nine menu rows that scroll behind a mask. The rows are made from
 * s_entries up front and handed to the content as children, and a FiniteScroll on the content gets
 * the first of them as its prototype. The rows carry no press actions, so the page is only for
 * looking and scrolling.
 */
namespace Tomoshibi.Gallery;

/// <summary>A short list whose rows are all in its template.</summary>
static class OtherMenuScene
{
    const float RowHeight = 84;

    static readonly (string Sign, string Name)[] s_entries =
    [
        ("Unit", "プロフィール"), ("Friend", "フレンド"), ("Mission", "任務"), ("Gift", "プレゼント"), ("Mail", "お問い合わせ"),
        ("News", "お知らせ"), ("Gear", "オプション"), ("Lock", "データ引き継ぎ"), ("Home", "タイトルに戻る"),
    ];

    [Scene("OtherMenu")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        // ToArray fixes the rows once, so the prototype and the first child below are the same
        // node.
        var rows = s_entries.Select((entry, index) => Row(entry.Sign, entry.Name, index)).ToArray();
        // With defaultInactive off, the rows that already exist are meant to stay visible.
        var list = new FiniteScroll { itemPrototype = rows[0], defaultInactive = false };
        var content = new UINode("Content")
        {
            AnchorMin = new(0, 1),
            AnchorMax = new(1, 1),
            Pivot = new(0.5f, 1),
            SizeDelta = Vector2.Zero,
            Components = { list },
        };
        foreach (var row in rows) content.Children.Add(row);

        var bar = Theme.ScrollBar();
        var window = new UINode("Window")
        {
            Components = { new Image { Color = Color.Clear }, new RectMask(), new ScrollView { VerticalBar = bar } },
            Children = { content, bar },
        };
        DialogTemplate.Title(out var plate).Value = "その他";
        return Company.Camp(new Nobody(),
            Theme.Panel(640, 600).At(Point.Center, 0, -10).With(plate, window.Get<ScrollView>()!.Filling(40, 40, 40, 56)));
    }

    /// <summary>
    /// Rows follow each other in steps of 84, so index 2 hangs at -168; the frame is inset by 4
    /// above and below, which leaves 8 between neighbours. The sign is the end of a picture name:
    /// Gift loads IconGift.
    /// </summary>
    static UINode Row(string sign, string name, int index)
    {
        var panel = Theme.Frame("PanelRow").Filling(0, 4, 28, 4).With(
            Theme.Picture("Icon" + sign, Theme.FaintInk).Sized(40, 40).At(Point.Left, 24),
            Theme.Label(name, alignment: Alignment.Left).Filling(left: 90),
            Theme.Picture("IconNext", Theme.FaintInk).Sized(24, 24).At(Point.Right, -20));
        return new UINode(name) { Size = new(560, RowHeight), Components = { new ScrollItem() }, Children = { panel } }
            .At(Point.Top, 0, -index * RowHeight);
    }

    /// <summary>
    /// Camp takes a component first, and this page has no behaviour to give it.
    /// </summary>
    sealed class Nobody : Component;
}
