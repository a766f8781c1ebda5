/*
 * Shows what the text component can do, a cell for each: sizes, markup, wrapping, fitting,
 * outlines, shadows and rare characters. One Show wraps loose components in a content node, the
 * other takes a node that is ready. The moving cells use a Swing to change the visible characters,
 * the width or the angle.
 */
namespace Tomoshibi.Gallery;

static class TextScene
{
    /// <summary>
    /// Mixes kanji, kana, wide digits and Latin letters, so that wrapping meets them all in one
    /// text.
    /// </summary>
    const string Story =
        "山あいの里に、灯守と呼ばれる人々がいました。「灯りを絶やすな」――それが、ただひとつの掟です。夜ごとに１２の灯籠へ火をともし、旅人 (travellers) の道を照らします。";

    [Scene("Texts")]
    public static IEnumerable<Node> Build() => Page.Of(new(400, 160),
    [
        Show("Sizes", new Text { Value = "灯火 Lv.99 <size=14>14</size> <size=18>18</size> <size=24>24</size> <size=36>36</size>" }),
        Show("Markup", new Text { Value = "<color=#c05020>火</color>と<color=#3060c0>水</color>、<b>太字</b>と<size=34>大きな</size>文字" }),
        Show("Markup shown as it is", new Text { Value = "<color=red>わるい名前</color>", Literal = true }),
        Show("Wrapped", new Text { Value = Story, FontSize = 16 }),
        Show("Wrapped, centred, wide lines", new Text { Value = Story, FontSize = 13, Alignment = Alignment.Center, LineSpacing = 1.3f }),
        Show("Best fit", new Text { Value = Story, FontSize = 40, SmallestSize = 8, BestFit = true }),
        Show("Outline", new Outline { Color = Page.Ink, Distance = new(2) },
            new Text { Value = "会心の一撃！ 12,345", FontSize = 34, Color = Color.White }),
        Show("Shadow", new Shadow { Distance = new(2, -2) }, new Text { Value = "第一章　翠環の里", FontSize = 34, Color = Page.Lamp }),
        Show("Rare characters", new Text { Value = "翠環仙桃嶺魂魄 ★～￥ 𠮟塡剝頰 ①Ⅲ♪♥ ＡＢＣ ｱｲｳ", FontSize = 26 }),
        Type(),
        Swinging("Wrapped again as it narrows", new Text { Value = Story, FontSize = 14 }),
        Show("Turned", Turned()),
    ]);

    static UINode Show(string label, params Component[] components)
    {
        // Only a text that comes alone and is white turns to ink. Beside an outline, a shadow or
        // another component it keeps its colour.
        foreach (var text in components.OfType<Text>().Where(text => text.Color == Color.White && components.Length == 1))
            text.Color = Page.Ink;
        return Page.Cell(label, Page.Inside(components));
    }

    /// <summary>
    /// For content that a Swing has to hold on to; the colours are left as they are.
    /// </summary>
    static UINode Show(string label, UINode content) => Page.Cell(label, content);

    static UINode Type()
    {
        // Sets the ink itself, because the Swing beside it makes two components and Show would
        // pass it over.
        var text = new Text { Value = Story, FontSize = 16, Color = Page.Ink };
        // The whole story stays in Value and only the count of visible characters moves: half of
        // them at a share of 0.5.
        return Show("Types itself", text, new Swing(share => text.VisibleCharacters = (int)(share * Story.Length)));
    }

    static UINode Swinging(string label, Text text)
    {
        text.Color = Page.Ink;
        var content = Page.Inside(text);
        // The right inset grows from 12 to 212 and back with the share, so the lines break anew.
        content.Add(new Swing(share => content.OffsetMax = new(-12 - share * 200, -12)));
        return Show(label, content);
    }

    static UINode Turned()
    {
        var content = Page.Inside(new Text { Value = "くるくる", FontSize = 30, Color = Page.Lamp, Alignment = Alignment.Center });
        // A share from 0 to 1 is one full turn about Z.
        content.Add(new Swing(share => content.LocalEulerAngles = new(0, 0, share * 360)));
        return content;
    }
}
