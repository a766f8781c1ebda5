/*
 * Checks text from its characters up to the finished mesh. Some tests feed a TextLayout directly,
 * where SetText must come before Break; others hang a Text under the shared canvas through Add.
 * Those either call FillMesh and measure _mesh with Bounds, or step a frame and read the
 * CanvasRenderer. Add's font size of 20 and box of 300 by 200 are the base of the numbers the
 * tests expect.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class TextTests : EngineTest
{
    /// <summary>
    /// Serves two tests: each rune needs a glyph, and the last sixty chars fill the atlas. That
    /// slice counts UTF-16 units, so a character made of two, such as 𠮟, must stay out of it.
    /// </summary>
    const string Characters =
        "翠環仙桃嶺魂魄★～￥ＡｚＺ０９！？＋－％＆ｱｶﾞ♪♥①Ⅲ※〒→" +
        "挨曖宛嵐畏萎椅彙茨咽淫唄鬱怨媛艶臆俺苛牙瓦楷潰諧崖蓋骸柿顎葛釜鎌亀毀畿臼嗅僅惧窟稽隙桁鍵舷錮梗傲痕沙挫塞柵刹拶斬恣摯餌𠮟嫉" +
        "腫呪袖羞蹴憧拭尻芯裾凄醒脊戚煎羨腺詮箋膳狙遡爽痩踪捉遜汰唾堆戴綻緻酎貼嘲捗諦溺塡妬賭瞳栃頓貪謎捻罵剝箸氾汎斑眉膝訃蔽餅璧蔑哺頰睦昧蜜冥麺冶闇喩湧妖瘍沃拉辣璃慄侶瞭瑠賂弄籠麓";

    readonly Canvas _canvas;
    readonly MeshBuilder _mesh = new();

    public TextTests() => _canvas = new UINode("Canvas").Add<Canvas>();

    // The box holds ten kanji.
    [Theory]
    [InlineData("一二三四五六七八九十。次", "一二三四五六七八九|十。次")]
    [InlineData("一二三四五六七八九（次）", "一二三四五六七八九|（次）")]
    [InlineData("一二三四五六七八……次のと", "一二三四五六七八……|次のと")]
    [InlineData("一二三四五六七八九十一", "一二三四五六七八|九十一")]
    [InlineData("一二三四五六七八九十。\n次", "一二三四五六七八|九十。|次")]
    [InlineData("一二三四五六七八九……", "一二三四五六七八|九……")]
    [InlineData("一二三四五六七八九――次の", "一二三四五六七八九|――次の")]
    [InlineData("一二三四五 hello world", "一二三四五 hello |world")]
    [InlineData("HPが12,345回復した", "HPが12,345回復した")]
    [InlineData("与えるダメージが12,345回復", "与えるダメージが|12,345回復")]
    [InlineData("灯火の旅団に入った見習いの話", "灯火の旅団に入った|見習いの話")]
    [InlineData("夜、迷う人の灯りをともす", "夜、迷う人の灯りを|ともす")]
    [InlineData("里の仲間の家から引き継ぐ灯り", "里の仲間の家から|引き継ぐ灯り")]
    [InlineData("里人の荷を引き継ぐ場合だよ", "里人の荷を引き継ぐ|場合だよ")]
    [InlineData("旅の荷物を受け取る若い人たち", "旅の荷物を受け取る|若い人たち")]
    [InlineData("旅の仲間と灯りを守る人を探す旅団", "旅の仲間と灯りを守る|人を探す旅団")]
    [InlineData("旅の仲間の声が一二三四五六七八九十一二三", "旅の仲間の声が一二三|四五六七八九十一二三")]
    [InlineData("abcdefghijklmnopqrstuvwxyz", "abcdefghijklmnopqrst|uvwxyz")]
    [InlineData("一\r\n\n二", "一||二")]
    [InlineData("", "")]
    public void LinesBreakWhereJapaneseAllowsIt(string text, string lines)
    {
        var layout = new TextLayout();
        layout.SetText(text, new TextStyle(20), literally: false, Font.Default);
        // Ten characters of size 20 fill 200. In the first case 。 would be the eleventh, but it
        // may not open a line, so 十 goes down with it; in the second, （ may not end a line and
        // moves down from the tenth place.
        layout.Break(200);

        // Start..End leaves line ends out, so "一\r\n\n二" gives 一, an empty line and 二.
        var broken = layout.Lines.ToArray().Select(line =>
            string.Concat(layout.Characters[line.Start..line.End].ToArray().Select(character => character.Rune.ToString())));
        Assert.Equal(lines, string.Join('|', broken));
        foreach (var line in layout.Lines)
        {
            // Places start at 0 on each line and add up from the widths. In "hello |world" the
            // space belongs to the first line, yet the line's width ends with the o.
            var (x, width) = (0f, 0f);
            foreach (var character in layout.Characters[line.Start..line.End])
            {
                Assert.Equal(x, character.X, 0.01f);
                x += character.Width;
                // Spaces at its end don't push a line away from the middle or the right.
                if (!LineBreaks.IsSpace(character.Rune)) width = x;
            }

            Assert.Equal(width, line.Width, 0.01f);
            // Holds for the empty line too, which has no character to take a size from.
            Assert.Equal(20, line.TextSize);
        }
    }

    [Fact]
    public void TagsColourSizeAndThickenText()
    {
        var characters = Read("a<color=#ff0000>b<size=40><b>c</b></size></color>d<i>", literally: false);

        // <i> is no tag here and stays as three characters. The d at index 3 shows that the
        // closing tags brought the first style back.
        Assert.Equal("abcd<i>", string.Concat(characters.Select(character => character.Rune.ToString())));
        Assert.Equal(new TextStyle(20), characters[0].Style);
        Assert.Equal(new TextStyle(20, Color: new Color(1, 0, 0)), characters[1].Style);
        Assert.Equal(new TextStyle(40, true, new Color(1, 0, 0)), characters[2].Style);
        Assert.Equal(new TextStyle(20), characters[3].Style);
    }

    [Theory]
    [InlineData("<color=red>名前</color>", true)]
    [InlineData("<color=nosuch>x", false)]
    [InlineData("1 < 2 > 1", false)]
    [InlineData("</b><size=><size=0>", false)]
    public void WhatIsNoTagStaysText(string text, bool literally)
    {
        // Leaves a tag open on purpose. If that reached the next layout, "</b>" would close it and
        // vanish, and the count below would be too small.
        Read("<b>left open", literally: false);
        // Length counts UTF-16 units, which fits because no case holds a character made of two.
        Assert.Equal(text.Length, Read(text, literally).Count);
    }

    [Fact]
    public void EveryCharacterOfTheGameHasAGlyph()
    {
        // Index 0 is the glyph that fonts show for a missing character. Going by runes keeps the
        // two halves of 𠮟 together.
        var missing = Characters.EnumerateRunes().Where(rune => Font.Default.Find(rune).Index == 0);

        Assert.Empty(missing.Select(rune => rune.ToString()));
    }

    [Theory]
    [InlineData(Alignment.TopLeft, 0, 1)]
    [InlineData(Alignment.Center, 0.5f, 0.5f)]
    [InlineData(Alignment.BottomRight, 1, 0)]
    public void TextLiesWhereItIsAligned(Alignment alignment, float x, float y)
    {
        var text = Add("国国");
        text.Alignment = alignment;
        text.FillMesh(_mesh);

        var (min, max) = Bounds();
        // Two characters make a block of 40 by 24, with its middle at (20, 12). The room left is
        // 260 by 176, of which Center takes half: (150, 100), the middle of the box. Y points up,
        // so the top has y = 1.
        var expected = text.UINode.Rect.Min + new Vector2(20, 12) + new Vector2(x, y) * (text.UINode.Size - new Vector2(40, 24));
        // The slack allows for strokes that don't sit exactly in the middle of their cell.
        Assert.InRange(Vector2.Distance(expected, (min + max) / 2), 0, 1.5f);
    }

    [Fact]
    public void ATextThatTypesItselfGoesOnInItsSecondLineAndFadesWithItsColours()
    {
        var text = Add("一二<color=#ff0000>三</color>四五六");
        (text.UINode.Size, text.VisibleCharacters, text.Color) = (new(60, 100), 5, Color.White.WithAlpha(0.2f));
        text.FillMesh(_mesh);
        Assert.Equal(5 * 4, _mesh.Vertices.Length);
        // 0.2 of 255 is 51; the alpha of the text also applies to the 三 coloured by its tag.
        Assert.All(_mesh.Vertices.ToArray(), static vertex => Assert.Equal(51, vertex.Color.A));
        Assert.Equal(2 * 20 * TextLayout.LineHeight, ((ILayoutElement)text).Measure(Axis.Y).Preferred!.Value, 0.01f);
    }

    [Fact]
    public void BestFitShrinksTextIntoItsBox()
    {
        var text = Add("長すぎる文字列は枠に収まるまで小さくなる");
        // Five characters fit side by side, so the twenty need at least four lines, about 96 high
        // at size 20.
        text.UINode.Size = new(100, 40);
        text.FillMesh(_mesh);
        Assert.False(IsInside());

        text.BestFit = true;
        // Fills the same mesh again; the bounds come out right only if the new vertices replace
        // the old ones.
        text.FillMesh(_mesh);
        Assert.True(IsInside());

        bool IsInside()
        {
            var ((min, max), rect) = (Bounds(), text.UINode.Rect);
            return min.X >= rect.X - 1 && max.X <= rect.Max.X + 1 && min.Y >= rect.Y - 1 && max.Y <= rect.Max.Y + 1;
        }
    }

    [Fact]
    public void ACaretIsFoundAgainUnderItsPlace()
    {
        var text = Add("一二<b>三</b>四五六七八九十あいう\nえ𠮟お");
        text.UINode.Size = new(200, 100);

        // Indexes count the chars of Value with its tags: 三 is 5, 四 is 10, あ is 17, the line end
        // 20. Places inside a tag are left out, and so is 23, the second half of 𠮟.
        foreach (var index in new[] { 0, 1, 5, 10, 17, 18, 20, 21, 22, 24 })
        {
            var caret = text.GetCaret(index);
            Assert.Equal(index, text.GetIndexAt(caret.Center));
        }

        // Far to the right and below the last line the end of the text is meant.
        Assert.Equal(text.Value.Length, text.GetIndexAt(new(1000, -1000)));
    }

    [Fact]
    public void ALargerScreenGetsGlyphsOfItsOwn()
    {
        var text = Add("確認");
        Step();
        // Two quads of four vertices, copied before the next step renews them.
        var vertices = text.CanvasRenderer.Vertices.ToArray();
        Assert.Equal(8, vertices.Length);

        Screen.SetSize(1920, 1080);
        Step();
        Assert.NotEqual(vertices[0].Uv0, text.CanvasRenderer.Vertices[0].Uv0);
        // The screen's size is shared state, so it goes back for the tests that follow.
        Screen.SetSize(1280, 720);
    }

    [Fact]
    public void AFullAtlasStartsAnewWithoutLosingGlyphs()
    {
        var first = Add("灯");
        // Puts the first glyph into the old atlas, so that it has something to lose when the sixty
        // large ones need a new one.
        Step();
        var texture = first.CanvasRenderer.Texture;

        var many = Add(Characters[^60..]);
        many.FontSize = 200;
        Step();

        Assert.NotSame(texture, GlyphAtlas.Texture);
        Assert.Same(GlyphAtlas.Texture, first.CanvasRenderer.Texture);
        Assert.Same(GlyphAtlas.Texture, many.CanvasRenderer.Texture);
        var quads = first.CanvasRenderer.Vertices.ToArray().Concat(many.CanvasRenderer.Vertices.ToArray()).Chunk(4);
        var places = quads.Select(static quad => quad.Select(static vertex => vertex.Uv0).ToArray())
            .Select(static corners => (Min: corners.Aggregate(Vector2.Min), Max: corners.Aggregate(Vector2.Max))).ToArray();
        Assert.Equal(61, places.Length);
        // Each place meets just one in the list, itself; a second hit would mean that two glyphs
        // share pixels.
        Assert.All(places, place => Assert.Single(places, other =>
            place.Min.X < other.Max.X && other.Min.X < place.Max.X && place.Min.Y < other.Max.Y && other.Min.Y < place.Max.Y));
    }

    [Fact]
    public void AnOutlineLiesBehindItsText()
    {
        var text = Add("一");
        text.Node.Add(new Outline { Color = new Color(1, 0, 0), Distance = new(2, 2) });
        Step();

        var vertices = text.CanvasRenderer.Vertices.ToArray();
        // Eight shifted copies and the text itself. The text's quad comes last and so is drawn
        // over the others.
        Assert.Equal(9 * 4, vertices.Length);
        Assert.All(vertices[..^4], vertex => Assert.Equal(new Color32(255, 0, 0, 255), vertex.Color));
        Assert.All(vertices[^4..], vertex => Assert.Equal(new Color32(255, 255, 255, 255), vertex.Color));
        Assert.Equal(9 * 6, text.CanvasRenderer.Indices.Length);
        // Nine quads have vertices 0 to 35; a lower maximum would mean that copies point at the
        // vertices of another quad.
        Assert.Equal(4 * 9 - 1, text.CanvasRenderer.Indices.ToArray().Max());
    }

    static List<TextCharacter> Read(string text, bool literally)
    {
        var layout = new TextLayout();
        layout.SetText(text, new TextStyle(20), literally, Font.Default);
        return [.. layout.Characters];
    }

    Text Add(string value)
    {
        var node = new UINode("Text") { Size = new(300, 200) };
        node.SetParent(_canvas.Node);
        return node.Add(new Text { Value = value, FontSize = 20 });
    }

    (Vector2 Min, Vector2 Max) Bounds()
    {
        var places = _mesh.Vertices.ToArray().Select(vertex => new Vector2(vertex.Position.X, vertex.Position.Y)).ToArray();
        return (places.Aggregate(Vector2.Min), places.Aggregate(Vector2.Max));
    }
}
