/*
 * Writes the value into the label and lays the caret, selection and composition marks over it.
 * ShowValue builds the text, scrolls the label and then draws the marks; OnFrame calls it when the
 * composition changes, and otherwise redraws only the marks when the caret blinks. Positions count
 * characters of the label's text, which includes the unfinished composition.
 */
namespace Tomoshibi.Engine;

/// <summary>How the field shows its text, its caret and what the input method is working on.</summary>
public partial class InputField
{
    const float BlinkSeconds = 0.5f;

    [Saved] TextMarks? _marks;
    Composition _composition = Composition.None;
    Vector2 _scrolled;
    double _caretSince;
    bool _isCaretShown;

    protected override void OnFrame()
    {
        if (!IsEditing) return;

        if (_composition != Input.Composition) ShowValue();
        // A cycle lasts 1 second: 1.3 seconds after the last ShowValue the caret is shown, after
        // 1.7 it is hidden.
        var isCaretShown = (Time.RealNow - _caretSince) % (BlinkSeconds * 2) < BlinkSeconds;
        if (isCaretShown != _isCaretShown) ShowMarks(isCaretShown);
    }

    void ShowValue()
    {
        if (!IsShown || Label is not { } label) return;

        _composition = IsEditing ? Input.Composition : Composition.None;
        // Composing replaces the selection. This has to come before the text is built, as it
        // changes _value and the caret.
        if (_composition.IsActive && _editor.HasSelection) Delete(1);

        // One dot per character keeps the caret's index valid in the label.
        var text = Kind == InputKind.Password ? new string('●', _value.Length) : _value;
        label.Literal = true;
        label.Value = _composition.IsActive ? text.Insert(_editor.Caret, _composition.Text) : text;
        if (Placeholder.Alive()) Placeholder.Enabled = label.Value.Length == 0;

        ScrollToCaret(label);
        // Restarts the blinking, so the caret stays visible while typing.
        _caretSince = Time.RealNow;
        ShowMarks(isCaretShown: true);
    }

    /// <summary>
    /// With the editor's caret at 3 and the composition's at 2, the caret stands at 5 in the label.
    /// </summary>
    int CaretInLabel => _editor.Caret + _composition.Caret;

    void ShowMarks(bool isCaretShown)
    {
        _isCaretShown = isCaretShown;
        if (!IsEditing)
        {
            _marks.OrNull()?.Clear();
            return;
        }

        if (!_marks.Alive()) _marks = TextMarks.Over(Label!);
        _marks.Clear();
        if (_composition.IsActive)
        {
            var start = _editor.Caret;
            _marks.AddUnderline(start, start + _composition.Text.Length, isStrong: false);
            _marks.AddUnderline(CaretInLabel, CaretInLabel + _composition.Length, isStrong: true);
        }

        _marks.AddSelection(_editor.Start, _editor.End, SelectionColor);
        if (isCaretShown) _marks.AddCaret(CaretInLabel);
    }

    /// <summary>Moves the label so that the caret is in its rectangle, and tells the input method where that is.</summary>
    void ScrollToCaret(Text label)
    {
        var scrolled = Vector2.Zero;
        if (IsEditing)
        {
            var (area, caret) = (label.UINode.Rect, label.GetCaret(CaretInLabel));
            var (first, last) = (label.GetCaret(0), label.GetCaret(label.Value.Length));
            // Lines run downwards, so the last one gives the text's lower end and the first its
            // upper end.
            if (Multiline) scrolled.Y = Follow(_scrolled.Y, area.Y, area.Max.Y, last.Y, first.Max.Y, caret.Y, caret.Max.Y);
            else scrolled.X = Follow(_scrolled.X, area.X, area.Max.X, first.X, last.X, caret.X, caret.X);
        }

        // Moves by the difference only, so the label's own position is kept and comes back when
        // editing ends.
        label.UINode.AnchoredPosition += scrolled - _scrolled;
        _scrolled = scrolled;
        if (!IsEditing || label.Canvas is not { } canvas) return;

        var line = label.GetCaret(CaretInLabel);
        // Taken after the move, so the input method gets the scrolled place.
        var (min, max) = (label.Node.ToWorld(new(line.Min, 0)), label.Node.ToWorld(new(line.Max, 0)));
        Input.TextArea = Rect.FromCorners(canvas.WorldToScreen(min), canvas.WorldToScreen(max));
    }

    /// <summary>Scrolls along one axis no further than the caret asks, and leaves no gap at the text's ends.</summary>
    static float Follow(
        float scrolled, float areaMin, float areaMax, float textMin, float textMax, float caretMin, float caretMax)
    {
        if (textMax - textMin <= areaMax - areaMin) return 0;

        // With an area of 0 to 100, text of 0 to 250 and the caret at 180, a scroll of 0 becomes
        // -80, which puts the caret at the right edge. Math.Max keeps the bounds in order when the
        // caret is larger than the area, as Math.Clamp throws otherwise.
        scrolled = Math.Clamp(scrolled, areaMin - caretMin, Math.Max(areaMax - caretMax, areaMin - caretMin));
        // The early return ensures that the text is longer than the area, so these bounds are in
        // order.
        return Math.Clamp(scrolled, areaMax - textMax, areaMin - textMin);
    }
}
