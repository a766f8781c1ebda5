/*
 * Applies the frame's keystrokes to the field being edited. OnTyped sends plain text to Insert and
 * keys to Press, which move the caret in _editor or change its text. Edits end in TakeValue, which
 * copies the editor's text to _value and raises Changed. The label is brought up to date once,
 * after the last stroke.
 */
namespace Tomoshibi.Engine;

/// <summary>What keys and text do while the field is being edited.</summary>
public partial class InputField
{
    string _valueBefore = "";

    public bool OnTyped()
    {
        if (!IsEditing) return false;

        foreach (var stroke in Input.Keystrokes)
        {
            if (stroke.Key == Key.None) Insert(stroke.Text);
            else Press(stroke);
            // Enter, Escape, Tab or a handler of Changed may have ended the edit; the strokes left
            // over must not change the value any more.
            if (!IsEditing) return true;
        }

        ShowValue();
        return true;
    }

    void Press(Keystroke stroke)
    {
        var select = stroke.Has(KeyModifiers.Shift);
        switch (stroke.Key)
        {
            case Key.Enter when Multiline: Insert("\n"); break;
            case Key.Enter: EndEdit(); break;
            case Key.Escape: Cancel(); break;
            case Key.Tab: Leave(backwards: select); break;
            case Key.Backspace: Delete(-1); break;
            case Key.Delete: Delete(1); break;
            case Key.Left: _editor.Step(-1, select); break;
            case Key.Right: _editor.Step(1, select); break;
            // Y grows upwards, so 1 is the line above.
            case Key.Up: MoveLine(1, select); break;
            case Key.Down: MoveLine(-1, select); break;
            case Key.Home: _editor.MoveTo(0, select); break;
            case Key.End: _editor.MoveTo(_value.Length, select); break;
            default:
                if (stroke.Has(KeyModifiers.Command)) PressCommand(stroke.Key);
                break;
        }
    }

    void PressCommand(Key key)
    {
        // A password can't be copied or cut, but pasting into it works.
        var canCopy = _editor.HasSelection && Kind != InputKind.Password;
        switch (key)
        {
            case Key.A:
                _editor.SelectAll();
                break;
            case Key.C when canCopy:
                Device.Clipboard = _editor.Selection;
                break;
            case Key.X when canCopy:
                Device.Clipboard = _editor.Selection;
                Delete(1);
                break;
            case Key.V:
                Insert(Device.Clipboard);
                break;
        }
    }

    void Insert(string text)
    {
        // Narrowed first, so that Accepts and Filter judge the character that would really be
        // inserted. Typed, pasted and composed text all pass here; a line break gets through only
        // with Multiline.
        text = string.Concat(text.Select(character => Kind.Narrow(character)).Where(Accepts));
        if (text.Length == 0) return;

        _editor.Limit = CharacterLimit;
        _editor.Insert(text);
        TakeValue();
    }

    /// <summary>The player sees unfinished text in the field, so it counts as typed.</summary>
    void TakeComposition()
    {
        var text = Input.Composition.Text;
        // Dropped before Insert, so that handlers of Changed don't run while the same text is
        // still being composed.
        Input.DropComposition();
        Insert(text);
    }

    void Delete(int way)
    {
        _editor.Delete(way);
        TakeValue();
    }

    void TakeValue()
    {
        // A key that changes nothing raises no Changed. The new _value is stored before the
        // signal, so handlers can read it.
        if (_value == _editor.Text) return;

        _value = _editor.Text;
        Changed.Invoke(_value);
    }

    bool Accepts(char character)
    {
        if (char.IsControl(character) && !(Multiline && character == '\n')) return false;
        return Kind.Accepts(character) && (Filter is null || Filter(character));
    }

    void MoveLine(int way, bool select)
    {
        if (!Multiline) return;

        var caret = Label!.GetCaret(_editor.Caret);
        _editor.MoveTo(Label.GetIndexAt(caret.Center + new Vector2(0, way * caret.Height * Label.LineSpacing)), select);
    }

    /// <summary>Back to what stood there before; the back key does nothing else then.</summary>
    void Cancel()
    {
        Input.Use(Key.Escape);
        // Restored before EndEdit, so that the edit ends with the old value.
        Value = _valueBefore;
        EndEdit();
    }

    void Leave(bool backwards)
    {
        var way = backwards ? 1 : -1;
        // Tab looks below, then to the right; backwards it looks above, then to the left. With no
        // neighbour the edit still ends.
        var next = FindNext(new(0, way)) ?? FindNext(new(-way, 0));
        EndEdit();
        next?.Select();
    }

    int? IndexAt(PointerEvent e)
    {
        // Null when there is no label or canvas, or when the position has no point on the label.
        if (Label is not { Canvas: { } canvas } label) return null;

        return canvas.ScreenToLocal(label.UINode, e.Position) is { } point ? label.GetIndexAt(point) : null;
    }
}
