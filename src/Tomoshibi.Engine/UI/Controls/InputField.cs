namespace Tomoshibi.Engine;

/// <summary>A line or a box of text that the player types, with the system's input method working in its place.</summary>
public partial class InputField : Selectable, ISubmit, IDragPress, IDrag, ITyped
{
    readonly TextEditor _editor = new();
    [Saved] string _value = "";
    [Saved] Text? _label;
    bool _wasPressed;

    /// <summary>Shows the value. Where it may be longer than its rectangle, a mask around it cuts the rest.</summary>
    public Text? Label
    {
        get => _label.OrNull();
        set
        {
            _label = value;
            ShowValue();
        }
    }

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? Placeholder;

    public InputKind Kind;

    /// <summary>Enter starts a new line instead of ending the edit.</summary>
    public bool Multiline;

    /// <summary>The most characters that fit; 0 for any number.</summary>
    public int CharacterLimit;

    /// <summary>An edit starts with everything selected, so that typing replaces what stands there.</summary>
    public bool SelectsAll;

    public Color SelectionColor = new(0.35f, 0.6f, 1, 0.45f);

    /// <summary>Which characters may be typed, beyond what <see cref="Kind"/> says.</summary>
    [NotSaved] public Func<char, bool>? Filter;

    /// <summary>Told of every change of the value.</summary>
    [field: Saved]
    public Signal<string> Changed { get; } = new();

    /// <summary>Told when the player is done with the field, whatever the reason.</summary>
    [field: Saved]
    public Signal<string> EditEnded { get; } = new();

    public string Value
    {
        get => _value;
        set
        {
            if (_value == value) return;

            SetQuietly(value);
            Changed.Invoke(_value);
        }
    }

    public bool IsEditing { get; private set; }

    /// <summary>Sets the value without telling anybody, for showing one that is already known.</summary>
    public void SetQuietly(string value)
    {
        _value = value;
        _editor.Reset(value);
        ShowValue();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        var wasEditing = IsEditing;
        base.OnPointerDown(e);
        if (!IsPressed) return;

        // After an edit that Enter has ended the field is still selected, so OnSelect doesn't begin the next one.
        BeginEdit();
        TakeComposition();
        if (e.ClickCount > 1 || (SelectsAll && !wasEditing)) _editor.SelectAll();
        else if (IndexAt(e) is { } index) _editor.MoveTo(index);
        ShowValue();
    }

    // A press may have selected everything: a hand that trembles must not change that.
    public void OnDragPress(PointerEvent e) => e.UsesDragThreshold = _editor.HasSelection;

    public void OnDrag(PointerEvent e)
    {
        if (!IsEditing || IndexAt(e) is not { } index) return;

        _editor.MoveTo(index, select: true);
        ShowValue();
    }

    public override void OnSelect()
    {
        base.OnSelect();
        BeginEdit();
    }

    public override void OnDeselect()
    {
        EndEdit();
        _wasPressed = false;
        base.OnDeselect();
    }

    public void OnSubmit() => BeginEdit();

    public void BeginEdit()
    {
        if (IsEditing || !IsShown || !IsInteractable || Label is null) return;

        Select();
        if (IsEditing) return;

        IsEditing = true;
        _valueBefore = _value;
        _editor.Reset(_value);
        if (SelectsAll) _editor.SelectAll();
        ShowValue();
    }

    public void EndEdit()
    {
        if (!IsEditing) return;

        TakeComposition();
        IsEditing = false;
        Input.TextArea = null;
        ShowValue();
        EditEnded.Invoke(_value);
    }

    protected override void OnShown()
    {
        base.OnShown();
        ShowValue();
    }

    protected override void OnHidden()
    {
        EndEdit();
        base.OnHidden();
    }

    protected override void ShowState(SelectableState state, bool instant)
    {
        // Once pressed, the field stays marked until the player leaves it.
        if (_wasPressed && state != SelectableState.Disabled) state = SelectableState.Highlighted;
        _wasPressed |= state == SelectableState.Pressed;
        base.ShowState(state, instant);
    }
}
