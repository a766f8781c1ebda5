namespace Tomoshibi.Engine;

/// <summary>Shows the chosen one of several options, and opens the list of all when it is pressed.</summary>
public class Dropdown : Selectable, IPointerClick, ISubmit, ICancel
{
    const float FadeSeconds = 0.15f;

    // Above every page and dialog.
    const int ListOrder = 30000;

    [Saved] List<DropdownOption> _options = [];
    [Saved] int _value;
    UINode? _list;
    Node? _blocker;

    /// <summary>The list to copy, switched off. It holds one row, with a <see cref="DropdownItem"/>, in the rows' parent.</summary>
    public UINode? Template;

    /// <summary>Shows the chosen option.</summary>
    public Text? Caption;

    public Image? CaptionPicture;

    [field: Saved]
    public Signal<int> Changed { get; } = new();

    public IReadOnlyList<DropdownOption> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            ShowValue();
        }
    }

    /// <summary>The place of the chosen option.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (value == _value || _options.Count == 0) return;

            var previous = _value;
            _value = Math.Clamp(value, 0, _options.Count - 1);
            ShowValue();
            if (_value != previous) Changed.Invoke(_value);
        }
    }

    public bool IsOpen => _blocker.Alive();

    public virtual void OnPointerClick(PointerEvent e) => Show();

    public virtual void OnSubmit() => Show();

    public virtual bool OnCancel()
    {
        var wasOpen = IsOpen;
        Hide();
        return wasOpen;
    }

    public void Show()
    {
        if (_list.Alive() || !IsShown || !IsInteractable || !Template.Alive()) return;
        if (Node.GetInParents<Canvas>()?.Root.UINode is not { } screen) return;

        if (Template.GetInChildren<DropdownItem>(includeInactive: true) is null)
        {
            Log.Error($"The template of {this} has no {nameof(DropdownItem)}.");
            return;
        }

        _blocker = Block(screen);
        _list = (UINode)Template.Copy(Template.Parent);
        _list.Name = "Options";
        _list.Add(new Canvas { OverrideSorting = true, SortingOrder = ListOrder });
        var group = _list.Add(new CanvasGroup { Alpha = 0 });
        var fade = _list.Add(new TweenValue { Duration = FadeSeconds });
        fade.Changed.Add(alpha => group.Alpha = alpha);

        var chosen = FillList(_list);
        _list.Active = true;
        KeepInside(_list, screen);
        chosen?.Select();
        fade.PlayForward();
    }

    public void Hide()
    {
        if (!IsOpen || !_list.Alive()) return;

        _blocker.Destroy();
        _list.Get<CanvasGroup>()!.Interactable = false;
        var fade = _list.Get<TweenValue>()!;
        fade.Finished.Add(() => _list.Destroy());
        fade.PlayBackward();
        Select();
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (Template.Alive()) Template.Active = false;
        ShowValue();
    }

    protected override void OnHidden()
    {
        _blocker.Destroy();
        _list.Destroy();
        base.OnHidden();
    }

    void ShowValue()
    {
        // Options may be on their way: the choice stays until they are there.
        var shown = _options.Count == 0 ? new DropdownOption() : _options[Math.Clamp(_value, 0, _options.Count - 1)];
        if (Caption.Alive()) Caption.Value = shown.Text;
        if (CaptionPicture.Alive()) shown.ShowOn(CaptionPicture);
    }

    /// <summary>Makes a row for each option, and the list no higher than its rows. Returns the chosen row's toggle.</summary>
    Toggle? FillList(UINode list)
    {
        var model = list.GetInChildren<DropdownItem>(includeInactive: true)!;
        var rows = (UINode)model.Node.Parent!;
        var frame = list.Size.Y - ((UINode)rows.Parent!).Size.Y;
        var height = model.UINode.Size.Y;
        Toggle? chosen = null, above = null;
        for (var i = 0; i < _options.Count; i++)
        {
            var row = (UINode)model.Node.Copy(rows);
            (row.Active, row.Name) = (true, _options[i].Text);
            (row.AnchorMin, row.AnchorMax) = (row.AnchorMin with { Y = 1 }, row.AnchorMax with { Y = 1 });
            row.SizeDelta = row.SizeDelta with { Y = height };
            row.AnchoredPosition = row.AnchoredPosition with { Y = -height * (i + 1 - row.Pivot.Y) };

            var item = row.Get<DropdownItem>()!;
            item.Fill(_options[i]);
            item.Toggle.SetQuietly(i == _value);
            var index = i;
            item.Toggle.Changed.Add(_ => Choose(index));
            if (i == _value) chosen = item.Toggle;

            // Keys don't find rows that are scrolled out of view, so each row names its neighbours.
            item.Toggle.Navigation = new() { Mode = NavigationMode.Explicit, Up = above };
            if (above is not null) above.Navigation.Down = item.Toggle;
            above = item.Toggle;
        }

        model.Node.Active = false;
        list.Size = list.Size with { Y = Math.Min(list.Size.Y, height * _options.Count + frame) };
        rows.Size = rows.Size with { Y = height * _options.Count };
        return chosen;
    }

    void Choose(int index)
    {
        Value = index;
        Hide();
    }

    /// <summary>Covers the screen below the list, so that a press beside it only closes it.</summary>
    UINode Block(UINode screen)
    {
        var button = new Button { Transition = SelectableTransition.None, Navigation = new() { Mode = NavigationMode.None } };
        button.Clicked.Add(Hide);
        var blocker = new UINode("Blocker")
        {
            Components =
            {
                new Canvas { OverrideSorting = true, SortingOrder = ListOrder - 1 },
                new Image { Color = Color.Clear },
                button,
            },
        };
        blocker.SetParent(screen);
        blocker.Stretch();
        return blocker;
    }

    /// <summary>A list that would leave the screen opens to the other side.</summary>
    static void KeepInside(UINode list, UINode screen)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        list.GetWorldCorners(corners);
        var (min, max) = (screen.ToLocal(corners[0]), screen.ToLocal(corners[2]));
        for (var axis = 0; axis < 2; axis++)
            if (min[axis] < screen.Rect.Min[axis] || max[axis] > screen.Rect.Max[axis]) Flip(list, axis);
    }

    static void Flip(UINode node, int axis)
    {
        var (min, max, pivot, position) = (node.AnchorMin, node.AnchorMax, node.Pivot, node.AnchoredPosition);
        (min[axis], max[axis]) = (1 - max[axis], 1 - min[axis]);
        pivot[axis] = 1 - pivot[axis];
        position[axis] = -position[axis];
        (node.AnchorMin, node.AnchorMax, node.Pivot, node.AnchoredPosition) = (min, max, pivot, position);
    }
}
