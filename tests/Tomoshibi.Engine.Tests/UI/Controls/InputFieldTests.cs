/*
 * Drives a text field with simulated taps, key strokes and input-method text, and checks its
 * value, its label and the events it raises. The constructor builds a field 300 by 40 centred on
 * (0, 0), so x runs from -150 to 150 and a tap at y 200 lands outside. Changed and EditEnded both
 * write into one list, which lets a test check their order as well as their values. Input is
 * queued first and takes effect in the next Step. A tap must open the edit before typed text can
 * arrive.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class InputFieldTests : ControlTest
{
    readonly InputField _field;
    readonly Text _label = new() { Wrap = false };
    readonly List<string> _heard = [];

    public InputFieldTests()
    {
        var node = Box("field", 0, 0, 300, 40);
        var label = new UINode("Label") { Components = { _label } };
        label.SetParent(node);
        label.Stretch();
        _field = new InputField { Label = _label, Placeholder = Box("hint", 0, 0, parent: node).Get<Image>() };
        node.Add(_field);
        _field.Changed.Add(value => _heard.Add(value));
        _field.EditEnded.Add(value => _heard.Add($"end {value}"));
        Step();
    }

    [Fact]
    public void JapaneseIsShownInPlaceWhileItIsComposed()
    {
        _field.Value = "旅団";
        // One unit inside the left edge puts the caret before 旅, so the composed text goes in
        // front of it.
        Tap(-149, 0);
        Input.Compose("とうか", caret: 3);
        Step();
        // The label already shows the composition, while Value keeps the committed text.
        Assert.Equal(("とうか旅団", "旅団"), (_label.Value, _field.Value));
        Assert.True(_label.Literal); // what looks like a tag is shown as it was typed

        // Two commits in one frame raise Changed once each. With the assignment at the start that
        // makes the three entries heard.
        Type("灯火", "の");
        Assert.Equal(("灯火の旅団", "灯火の旅団"), (_label.Value, _field.Value));
        Assert.Equal(["旅団", "灯火旅団", "灯火の旅団"], _heard);
    }

    [Fact]
    public void LeavingTheFieldKeepsWhatIsBeingComposed()
    {
        Tap(0, 0);
        Assert.NotNull(Input.TextArea);
        Input.Compose("ともし");
        Step();
        Assert.False(_field.Placeholder!.Enabled);
        // The tap ends the edit. The composition has to be committed first, so Changed comes
        // before EditEnded.
        Tap(0, 200);

        Assert.Equal(["ともし", "end ともし"], _heard);
        Assert.Null(Input.TextArea);
        Assert.False(Input.Composition.IsActive);
    }

    [Fact]
    public void TextAndATapElsewhereInOneFrameKeepTheText()
    {
        Tap(0, 0);
        // Both inputs are queued before a single Step, so the tap that ends the edit must not
        // swallow the text of its frame.
        Input.PointerDown(At(500, 300));
        Input.Type("灯");
        Step();
        Assert.Equal((false, "灯"), (_field.IsEditing, _field.Value));
    }

    [Fact]
    public void CaretSelectionAndClipboard()
    {
        Tap(0, 0);
        Type("abc👍");
        // 👍 is two chars, and one Backspace must remove both. Shift+Left then selects c, and the
        // cut leaves ab.
        Strike(Key.Backspace);
        Strike(Key.Left, KeyModifiers.Shift);
        Strike(Key.X, KeyModifiers.Command);
        Assert.Equal(("ab", "c"), (_field.Value, Device.Clipboard));

        // Pasting at the start gives cab with the caret after c, so Delete takes the a.
        Strike(Key.Home);
        Strike(Key.V, KeyModifiers.Command);
        Strike(Key.Delete);
        Assert.Equal("cb", _field.Value);

        Strike(Key.A, KeyModifiers.Command);
        Strike(Key.Left);
        Type("d");
        Assert.Equal("dcb", _field.Value);

        // The field is full, but the selection is replaced: its characters must be taken off
        // before the limit is applied.
        _field.CharacterLimit = 3;
        Strike(Key.A, KeyModifiers.Command);
        Type("z");
        Assert.Equal("z", _field.Value);
    }

    [Fact]
    public void PointerSelects()
    {
        _field.Value = "灯火の旅団";
        Press(-149, 0);
        // A full-width character is one FontSize wide, so this drag covers 灯火.
        Drag(-149 + _label.FontSize * 2, 0);
        Release(-100, 0);
        Type("森");
        Assert.Equal("森の旅団", _field.Value);

        // The second tap on the same place selects the whole value.
        Tap(0, 0);
        Tap(0, 0);
        Type("全");
        Assert.Equal("全", _field.Value);
    }

    [Fact]
    public void AProposalIsReplacedByTypingAndMendedAfterASecondTap()
    {
        (_field.SelectsAll, _field.Value) = (true, "旅人");
        // With SelectsAll the first press selects everything, and a drag of 3 units is too small
        // to change that.
        Press(-149, 0);
        Drag(-146, 0);
        Release(-146, 0);
        Type("灯");
        Assert.Equal("灯", _field.Value);

        // The field is already being edited, so this tap only sets the caret, here behind the
        // text.
        Tap(100, 0);
        Type("火");
        Assert.Equal("灯火", _field.Value);
    }

    /// <summary>
    /// Refused characters do not use up the limit: the last row drops - and 漢 and still takes four.
    /// A pair that would pass the limit is dropped whole: a and 👍 need three chars where two are
    /// allowed. Full-width １ and Ａ are stored as 1 and A.
    /// </summary>
    [Theory]
    [InlineData(InputKind.Text, 0, "a1\n漢", "a1漢")]
    [InlineData(InputKind.Text, 3, "abcde", "abc")]
    [InlineData(InputKind.Text, 2, "a👍", "a")]
    [InlineData(InputKind.Integer, 0, "１2あ-x", "12-")]
    [InlineData(InputKind.Alphanumeric, 4, "Ａb-9漢0", "Ab90")]
    public void OnlyFittingCharactersAreTaken(InputKind kind, int limit, string typed, string expected)
    {
        (_field.Kind, _field.CharacterLimit) = (kind, limit);
        Tap(0, 0);
        Type(typed);
        Assert.Equal(expected, _field.Value);
    }

    [Fact]
    public void AFilterRefusesCharacters()
    {
        _field.Filter = character => !char.IsSurrogate(character);
        Tap(0, 0);
        Type("名👍前");
        Assert.Equal("名前", _field.Value);
    }

    [Fact]
    public void EnterEndsTheEditAndEscapeTakesItBack()
    {
        Tap(0, 0);
        Type("a");
        Strike(Key.Enter);
        Assert.Equal(["a", "end a"], _heard);
        Assert.Null(Input.TextArea);

        // Enter left the field selected, so a second Enter opens the edit again. Escape then
        // restores the a from before it.
        Strike(Key.Enter);
        Type("b");
        Input.KeyDown(Key.Escape);
        Step();
        Assert.Equal("end a", _heard[^1]);
        Assert.False(Input.BackKey);
        Assert.Equal("a", _field.Value);
    }

    [Fact]
    public void ALongLineScrollsWithItsCaretAndReturnsToItsStart()
    {
        Tap(0, 0);
        Type(new string('灯', 40));
        // The text is wider than the field, so the label is shifted until the caret stands at the
        // right edge, 300 / 2.
        Assert.Equal(150, CaretX(), 1f);

        Strike(Key.Home);
        Assert.Equal(-150, CaretX(), 1f);

        Strike(Key.End);
        Strike(Key.Enter);
        Assert.Equal(Vector2.Zero, _label.UINode.AnchoredPosition);
    }

    [Fact]
    public void APasswordShowsDotsAndIsNotCopied()
    {
        _field.Kind = InputKind.Password;
        Device.Clipboard = "";
        Tap(0, 0);
        Type("ひみつ");
        Strike(Key.A, KeyModifiers.Command);
        Strike(Key.C, KeyModifiers.Command);

        Assert.Equal(("●●●", ""), (_label.Value, Device.Clipboard));
    }

    [Fact]
    public void ThePlaceholderShowsWhileTheFieldIsEmpty()
    {
        Assert.True(_field.Placeholder!.Enabled);
        _field.Value = "a";
        Assert.False(_field.Placeholder.Enabled);
    }

    [Fact]
    public void AFieldStaysMarkedAfterItWasPressed()
    {
        // Without a fade the tint is reached at once and can be compared directly.
        _field.Colors = new() { Highlighted = Color.Black, FadeSeconds = 0 };
        Tap(0, 0);
        Drag(0, 200);
        Assert.Equal(Color.Black, _field.TargetGraphic!.CanvasRenderer.Tint);

        Tap(0, 200);
        Assert.Equal(Color.White, _field.TargetGraphic.CanvasRenderer.Tint);
    }

    /// <summary>
    /// The caret is measured within the label, so the label's scroll offset is added. Outside an
    /// edit there is no text area, and index 0 is used.
    /// </summary>
    float CaretX() => _label.GetCaret(Input.TextArea is null ? 0 : CaretIndex()).X + _label.UINode.AnchoredPosition.X;

    // The place of the caret as the input method is told it.
    int CaretIndex() => _label.GetIndexAt(_label.Canvas!.ScreenToLocal(_label.UINode, Input.TextArea!.Value.Center)!.Value);

    /// <summary>
    /// Clears the composition, as an input method does on committing, then sends each text on its
    /// own within one frame.
    /// </summary>
    static void Type(params string[] texts)
    {
        Input.Compose("");
        foreach (var text in texts) Input.Type(text);
        Step();
    }
}
