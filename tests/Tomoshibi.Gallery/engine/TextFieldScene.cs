/*
 * Shows four single-line fields with different limits on what may be typed, and one field of many
 * lines. Tell links each of them to the news line at the bottom, which repeats a field's title and
 * content once editing ends.
 */
namespace Tomoshibi.Gallery;

static class TextFieldScene
{
    [Scene("TextFields")]
    static IEnumerable<Node> Build()
    {
        var news = Kit.Label("", 48, 532, 1184, 36);
        // What the player typed is repeated here, so markup in it has to appear as plain
        // characters.
        news.Get<Text>()!.Literal = true;

        var name = Field("なまえ", "プレイヤー名（8文字まで）", 84);
        name.CharacterLimit = 8;
        var code = Field("引き継ぎコード", "半角の英数字", 160);
        code.Kind = InputKind.Alphanumeric;
        var password = Field("パスワード", "見えない文字", 236);
        password.Kind = InputKind.Password;
        var age = Field("年齢", "数字だけ", 312);
        age.Kind = InputKind.Integer;

        var comment = Kit.Field("団員へのひとこと", 28, 84, 516, 276, multiline: true);
        comment.Get<InputField>()!.Value = "灯火の旅団へようこそ。\n夜明けまで、ともに歩こう。";
        Tell(comment.Get<InputField>()!, "ひとこと");
        return Kit.Scene(
            "文字の入力",
            Kit.Card("一行", 48, 104, 588, 400, Row(name), Row(code), Row(password), Row(age)),
            Kit.Card("何行でも", 660, 104, 572, 400, comment),
            news);

        InputField Field(string title, string hint, float y)
        {
            var field = Kit.Field(hint, 200, y, 360).Get<InputField>()!;
            // Row later reads this name back as the label beside the field.
            field.Node.Name = title;
            Tell(field, title);
            return field;
        }

        Node Row(InputField field)
        {
            // Turns the field's position back into a distance from the top, -84 into 84, to set
            // the label level with it. The rows all start at the card's corner, so each field
            // keeps its own height.
            var place = -field.UINode.AnchoredPosition.Y;
            var row = Kit.Box("Row", 0, 0, 588, 500);
            row.Children.Add(Kit.Label(field.Name, 28, place, 170, 48));
            row.Children.Add(field.Node);
            return row;
        }

        // Line breaks become slashes, since the news has room for one line.
        void Tell(InputField field, string title) =>
            field.EditEnded.Add(value => news.Get<Text>()!.Value = $"{title}：「{value.Replace("\n", "／")}」");
    }
}
