/*
 * Checks the states shared by controls, how they look, keyboard navigation between them, and the
 * behaviour of buttons and toggles. Add places a control on a box with an image, which serves as
 * its target graphic. Pointer helpers move the mouse unless a finger is given, and Events.Selected
 * tells which node the keys go to. Probe stands in for a real control where the sequence of states
 * matters, since it records them as they are shown.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class SelectableTests : ControlTest
{
    [Fact]
    public void StatesFollowMouseFingerAndSwitches()
    {
        var control = Add<Probe>("control", 0, 0);
        // A move without a press is hovering. Leaving while pressed shows Normal and coming back
        // Pressed again, but a release over the control ends in Highlighted. A finger cannot
        // hover, so lifting it leads straight to Normal.
        Drag(0, 0);
        Press(0, 0);
        Drag(200, 0);
        Drag(0, 0);
        Release(0, 0);
        Drag(200, 0);
        Press(0, 0, finger: 1);
        Release(0, 0, finger: 1);
        Assert.Equal(
            [
                SelectableState.Normal, SelectableState.Highlighted, SelectableState.Pressed, SelectableState.Normal,
                SelectableState.Pressed, SelectableState.Highlighted, SelectableState.Normal, SelectableState.Pressed,
                SelectableState.Normal,
            ],
            control.TakeStates());

        // Switching off shows Disabled at once and gives up the selection. The press after it adds
        // no state.
        control.Interactable = false;
        Press(0, 0);
        Assert.Equal([SelectableState.Disabled], control.TakeStates());
        Assert.Null(Events.Selected);
    }

    [Fact]
    public void AGroupSwitchesItsControlsOff()
    {
        var group = Root.Add<CanvasGroup>();
        var control = Add<Probe>("control", 0, 0);
        group.Interactable = false;
        Assert.Equal(SelectableState.Disabled, control.State);

        // The new group cuts the node off from the groups above it, so a control below it is on
        // although the root group is off.
        control.Node.Add(new CanvasGroup { IgnoreParentGroups = true });
        Assert.Equal(SelectableState.Normal, Add<Probe>("free", 0, 0, control.Node).State);

        group.Enabled = false;
        Assert.Equal(SelectableState.Normal, control.State);
    }

    [Fact]
    public void HidingClearsTheLookAtOnceAndShowingStartsAfresh()
    {
        var control = Add<Probe>("control", 0, 0);
        var image = control.Node.Get<Image>()!;
        Press(0, 0);
        // Ten frames let the fade to the pressed colour finish.
        Step(10);
        Assert.Equal(control.Colors.Pressed, image.CanvasRenderer.Tint);

        control.Node.Active = false;
        // No Step lies between, so the tint must be reset by the hiding itself and not by a fade.
        Assert.Equal(Color.White, image.CanvasRenderer.Tint);
        Assert.Null(Events.Selected);

        control.Node.Active = true;
        // The press was never released, yet it does not survive the hiding.
        Assert.Equal(SelectableState.Normal, control.State);
    }

    [Fact]
    public void ATintFadesInRealTime()
    {
        var control = Add<Selectable>("control", 0, 0);
        control.Colors = new() { Pressed = Color.Black, FadeSeconds = 0.1f };
        // Scaled time stands still, so only a fade in real time can move. Two frames of 0.025 s
        // are half of 0.1 s, which takes red from 1 to 0.5.
        Time.Scale = 0;
        Input.PointerDown(At(0, 0));
        Step(2, seconds: 0.025);

        Assert.Equal(0.5f, control.TargetGraphic!.CanvasRenderer.Tint.R, 0.001f);
    }

    [Fact]
    public void SpritesSwapWithTheState()
    {
        var control = Add<Selectable>("control", 0, 0);
        var image = (Image)control.TargetGraphic!;
        var (own, pressed) = (new Sprite(new Texture(4, 4)), new Sprite(new Texture(4, 4)));
        image.Sprite = own;
        control.Transition = SelectableTransition.SpriteSwap;
        control.Sprites = new() { Pressed = pressed };

        Press(0, 0);
        Assert.Equal(pressed, image.OverrideSprite);
        Release(0, 0);
        // The mouse is still over the button, but no highlighted sprite is set, so the image's own
        // one shows again.
        Assert.Equal(own, image.OverrideSprite);
    }

    [Fact]
    public void ArrowKeysLeadToTheNearestControlAhead()
    {
        var start = Add<Probe>("start", 0, 0);
        var right = Add<Probe>("right", 150, 20);
        Add<Probe>("far right", 400, 0);
        var up = Add<Probe>("up", 0, 150);
        // At a distance of about 144 this one is nearer than up at 150, but it is passed over
        // because it is off.
        Add<Probe>("off", 80, 120).Interactable = false;
        start.Select();

        Strike(Key.Right);
        Assert.Equal(right.Node, Events.Selected);
        Assert.Equal(SelectableState.Highlighted, right.State);

        Strike(Key.Left);
        Strike(Key.Up);
        Assert.Equal(up.Node, Events.Selected);

        // In explicit mode Down has no target and leaves the selection alone, while Right goes to
        // the node named here, not to the one on the right.
        start.Navigation = new() { Mode = NavigationMode.Explicit, Right = up };
        start.Select();
        Strike(Key.Down);
        Strike(Key.Right);
        Assert.Equal(up.Node, Events.Selected);
    }

    [Fact]
    public void AButtonAnswersClicksAndKeysUnlessItIsOff()
    {
        var clicks = 0;
        var button = Add<Button>("button", 0, 0);
        button.Clicked.Add(() => clicks++);

        Tap(0, 0);
        // The tap has also selected the button, so Enter submits it: two clicks so far.
        Strike(Key.Enter);
        Assert.Equal(2, clicks);

        Press(0, 0);
        // Switched off between press and release, the button must not click, nor may a direct
        // OnSubmit get through.
        button.Interactable = false;
        Release(0, 0);
        button.OnSubmit();
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void KeysDoNotReachBehindADialog()
    {
        var clicks = 0;
        Add<Button>("page", 0, 0).Clicked.Add(() => clicks++);
        Tap(0, 0);
        // This box covers the whole screen. The page button behind it stays selected but may
        // neither be submitted nor be reached by arrows.
        Box("dialog", 0, 0, 1280, 720);
        var close = Add<Button>("close", 300, 0);

        Strike(Key.Enter);
        Assert.Equal(1, clicks);
        Strike(Key.Right);
        Assert.Equal(close.Node, Events.Selected);
        Strike(Key.Left);
        Assert.Equal(close.Node, Events.Selected);
    }

    [Fact]
    public void KeysLeaveWhatHasSlidOutOfTheScreen()
    {
        var clicks = 0;
        var shelf = Add<Button>("shelf", 0, 0);
        shelf.Clicked.Add(() => clicks++);
        var page = Add<Button>("page", 200, 0);
        shelf.Select();
        ((UINode)shelf.Node).AnchoredPosition = new(0, -800);

        Strike(Key.Enter);
        // The page now lies above the shelf, so direction alone would not lead there. From a
        // control off the screen the selection goes to one that can be seen.
        Strike(Key.Down);

        Assert.Equal((0, page.Node), (clicks, Events.Selected));
    }

    [Fact]
    public void OnlyOneToggleOfAGroupIsOn()
    {
        var group = Root.Add<ToggleGroup>();
        var heard = new List<string>();
        Toggle[] toggles = [Add<Toggle>("a", -200, 0), Add<Toggle>("b", 0, 0), Add<Toggle>("c", 200, 0)];
        foreach (var toggle in toggles)
        {
            toggle.Group = group;
            toggle.Changed.Add(isOn => heard.Add($"{toggle.Name} {isOn}"));
        }

        // The group does not allow none, so this frame turns the first toggle on, which is the "a
        // True" heard before any tap. The second tap on b changes nothing, for the same reason.
        Step();
        Tap(0, 0);
        Tap(0, 0);
        Assert.Equal(["a True", "a False", "b True"], heard);
        Assert.Equal(toggles[1], group.Active);

        group.AllowsNone = true;
        Tap(0, 0);
        // SetQuietly raises no Changed, so "b False" stays the last entry, but the group still
        // learns of its new active toggle.
        toggles[2].SetQuietly(true);
        Assert.Equal("b False", heard[^1]);
        Assert.Equal(toggles[2], group.Active);
    }

    /// <summary>Templates set everything before the control is on its node.</summary>
    [Fact]
    public void ControlsTakeTheirSettingsInAnyOrder()
    {
        var label = new Text();
        // The initialisers run while the controls have no node yet, so the setters must cope
        // without one and the settings must take effect on being added.
        Component[] controls =
        [
            new Button { Interactable = false, Transition = SelectableTransition.None },
            new Toggle { IsOn = true, Mark = new Image(), Group = new ToggleGroup() },
            new Slider { Handle = new UINode(), Fill = new UINode(), WholeNumbers = true, Value = 1 },
            new Scrollbar { Handle = new UINode(), Size = 0.5f, Value = 1 },
            new ScrollView { VerticalBar = Box("bar", 0, 0).Add<Scrollbar>(), Content = new UINode() },
            new InputField { Value = "灯", Label = label, Interactable = false },
            new Dropdown { Value = 1, Options = [new()], Caption = new Text() },
        ];
        Box("label", 0, 0).Add(label);
        foreach (var control in controls) Box(control.GetType().Name, 0, 0).Add(control);
        Step();

        Assert.Equal(0, Errors);
        Assert.Equal("灯", label.Value);
    }

    [Fact]
    public void ACopiedButtonCallsTheCopysOwnMethods()
    {
        var original = Add<Button>("button", 0, 0);
        var counter = original.Node.Add<Counter>();
        original.Clicked.Bind(counter.Count);

        // Copying must bind the click to the Counter on the copy. Were the old target kept, the
        // original's total would go up instead.
        var copy = original.Node.Copy(Root);
        copy.Get<Button>()!.OnSubmit();

        Assert.Equal((0, 1), (counter.Total, copy.Get<Counter>()!.Total));
    }

    T Add<T>(string name, float x, float y, Node? parent = null) where T : Component, new() =>
        Box(name, x, y, parent: parent).Add<T>();

    sealed class Counter : Component
    {
        public int Total;

        public void Count() => Total++;
    }

    sealed class Probe : Selectable
    {
        readonly List<SelectableState> _states = [];

        /// <summary>
        /// Hands out the recorded states and empties the list, so each check sees only what came
        /// after the last one.
        /// </summary>
        public SelectableState[] TakeStates()
        {
            var states = _states.ToArray();
            _states.Clear();
            return states;
        }

        /// <summary>
        /// A state may be shown repeatedly, so only changes are recorded. After TakeStates the list
        /// is empty and the next state is recorded even if it is the same as before.
        /// </summary>
        protected override void ShowState(SelectableState state, bool instant)
        {
            base.ShowState(state, instant);
            if (_states.Count == 0 || _states[^1] != state) _states.Add(state);
        }
    }
}
