/*
 * Pins down the order in which the engine calls a component's hooks: when nodes are added, hidden,
 * destroyed or replaced by another scene, and when the program ends. Witness writes each hook with
 * its node's name into one static list; a test changes the tree, steps the engine and compares
 * what Take returns. Other tests let game code throw, through Witness, Troublemaker or BadTween,
 * and check that the frame still goes on for the others.
 */
namespace Tomoshibi.Engine.Tests;

public class LifeCycleTests : EngineTest
{
    /// <summary>
    /// Static because the nested Witness has no reference to the running test. It outlives the test
    /// instance, so the constructor clears it.
    /// </summary>
    static readonly List<string> s_calls = [];

    public LifeCycleTests() => s_calls.Clear();

    [Fact]
    public void AComponentComesUpInsideTheCallThatAddsItAndStartsBeforeItsFirstFrame()
    {
        new Node("A").Add<Witness>();
        Assert.Equal(["A created", "A shown"], Take());

        // The first step brings no fixed step; from the second on it comes before the frame.
        Step();
        Assert.Equal(["A started", "A frame", "A late"], Take());

        Step();
        Assert.Equal(["A fixed", "A frame", "A late"], Take());
    }

    [Fact]
    public void AllOfASceneComeUpBeforeAnyOfThemStarts()
    {
        Scenes.Register("Test", () =>
        [
            new Node("A") { Components = { new Witness() }, Children = { new Node("B") { Components = { new Witness() } } } },
            new Node("C") { Components = { new Witness() } },
        ]);
        Scenes.Load("Test");
        Step();
        // Parents come up before their children, and a whole branch before the next root. No start
        // is among these calls: they follow in the next step, where all three come before the
        // first frame call.
        Assert.Equal(["A created", "A shown", "B created", "B shown", "C created", "C shown"], Take()[..6]);

        Step();
        Assert.Equal(["A started", "B started", "C started", "A frame"], Take()[..4]);
    }

    [Fact]
    public void AnInactiveNodeComesUpWhenItIsFirstActive()
    {
        var parent = new Node("P") { Active = false };
        var child = new Node("A");
        child.SetParent(parent);
        child.Add<Witness>();
        // Under an inactive parent not even the created hook runs, although the component is
        // already on its node.
        Step();
        Assert.Empty(Take());

        parent.Active = true;
        Step();
        Assert.Equal(["A created", "A shown", "A started", "A frame", "A late"], Take());

        parent.Active = false;
        Step();
        Assert.Equal(["A hidden"], Take());

        // Created and started come once in a component's life, so showing it again brings only the
        // shown hook before the usual calls.
        parent.Active = true;
        Step();
        Assert.Equal(["A shown", "A fixed", "A frame", "A late"], Take());
    }

    [Fact]
    public void ADestroyedObjectIsAbsentAtOnceAndToldAtTheEndOfTheFrame()
    {
        var parent = new Node("P");
        var child = new Node("A");
        child.SetParent(parent);
        var witness = child.Add<Witness>();
        Step();
        Take();

        // Destroying the parent takes the child and its component along. All lookups miss them
        // from here on, while the hooks wait for the end of the next step.
        parent.Destroy();
        Assert.False(witness.Alive());
        Assert.False(child.Alive());
        Assert.Null(Node.Find("A"));
        Assert.Null(Node.FindComponent<Witness>());
        Assert.Empty(Take());

        Step();
        Assert.Equal(["A hidden", "A destroyed"], Take());
    }

    [Fact]
    public void AnObjectDestroyedByAnEarlierOneGetsNoFrameCallInThatFrame()
    {
        var first = new Node("A").Add<Witness>();
        var second = new Node("B").Add<Witness>();
        Step();
        Take();

        // A was added first and so gets its frame first; B is still due in the same frame when it
        // is destroyed.
        first.OnNextFrame = () => second.Node.Destroy();
        Step();
        Assert.DoesNotContain("B frame", Take());
    }

    [Fact]
    public void GameCodeThatThrowsWhileItIsMeasuredMovedOrDrawnEndsNothing()
    {
        // Starts the engine anew with a device, so that the step also draws.
        Runtime.Start(new RuntimeOptions { Graphics = new NotingDevice() });
        new Node("Camera").Add<Camera>();
        _ = new UINode
        {
            Components = { new Canvas(), new VerticalLayout { ControlsWidth = true } },
            Children = { new UINode { Components = { new Troublemaker() } } },
        };
        new Node().Add(new BadTween()).PlayForward();
        // Put in front, so that the failing drawable has its turn before the others.
        Camera.Drawables.Insert(0, new Troublemaker());
        // The duration is shorter than one step of 0.02 s, so a single step must bring this tween
        // to its end, even though BadTween was started before it.
        var tween = new Node().Add(new TweenPosition { To = Vector3.One, Duration = 0.01f });
        tween.PlayForward();

        Step();

        Assert.Equal(Vector3.One, tween.Node.LocalPosition);
        // Takes the last word before the first exclamation mark, so a text with "drawn!" in it
        // gives "drawn". A failure may be logged more than once, hence Distinct, and Order makes
        // the sequence of the failures irrelevant.
        Assert.Equal(["drawn", "measured", "moved"],
            Logged.Where(line => line.Level >= LogLevel.Error).Select(line => line.Text.Split('!')[0].Split(' ')[^1]).Distinct().Order());
    }

    /// <summary>
    /// Each pass builds and changes a tree of its own. A failed assertion or an exception on any
    /// thread comes out of Parallel.For and fails the test.
    /// </summary>
    [Fact]
    public void TreesAndMaterialsCanBeMadeOnManyThreads() => Parallel.For(0, 4000, i =>
    {
        var tree = Templates.Build(() => new Node { Children = { new Node { Components = { new Witness() } }, new Node() } });
        tree.Children[0].Active = false;
        tree.Children[1].SetParent(tree.Children[0]);
        Assert.Equal("Missing", new Material("Missing").Shader.Name);
    });

    [Fact]
    public void AHookThatThrowsIsLoggedAndTheOthersGoOn()
    {
        // The action throws after "A frame" was noted and has already been cleared by then, so
        // exactly one error is logged and the next step runs normally.
        new Node("A").Add<Witness>().OnNextFrame = () => throw new InvalidOperationException("broken");
        new Node("B").Add<Witness>();
        Step();
        Assert.Contains("B frame", Take());
        Assert.Equal(1, Errors);

        Step();
        Assert.Contains("A frame", Take());
    }

    [Fact]
    public void ASceneChangeKeepsOnlySurvivorsAndTheOldSceneLeavesBeforeTheNewComesUp()
    {
        new Node("Old").Add<Witness>();
        new Node("Service") { Persistent = true }.Add<Witness>();
        Step();
        Take();

        Scenes.Register("Next", () => [new Node("New") { Components = { new Witness() } }]);
        Scenes.Load("Next");
        Step();
        var calls = Take();
        // The old scene's goodbye must be complete before the first hook of the new one runs.
        Assert.True(calls.IndexOf("Old destroyed") < calls.IndexOf("New created"));
        Assert.Contains("Service scene Next", calls);
        Assert.NotNull(Node.Find("Service"));
        Assert.Null(Node.Find("Old"));
    }

    [Fact]
    public void ASceneInTheBackgroundWaitsForLeave()
    {
        Scenes.Register("Later", () => [new Node("New")]);
        var loading = Scenes.Load("Later");
        // Set before the first step, so the load can't finish early. Progress then rests at 0.9
        // however many steps pass, and one step after the release brings the scene up.
        loading.AllowActivation = false;
        Step(3);
        Assert.Equal(0.9f, loading.Progress);
        Assert.Null(Node.Find("New"));

        loading.AllowActivation = true;
        Step();
        Assert.Equal(1, loading.Progress);
        Assert.NotNull(Node.Find("New"));
    }

    [Fact]
    public void TheEndOfTheProgramTellsEveryone()
    {
        new Node("A").Add<Witness>();
        Take();
        // The component was never stepped and so never started, but it is still told of its end.
        // Dispose calls Stop a second time, which must do no harm.
        Runtime.Stop();
        Assert.Equal(["A hidden", "A destroyed"], Take());
    }

    /// <summary>Its window may have closed.</summary>
    [Fact]
    public void AfterTheEndNothingIsDrawnWithTheOldDevice()
    {
        Runtime.Start(new RuntimeOptions { Graphics = new NotingDevice() });
        Runtime.Stop();
        Assert.Null(Graphics.Device);
    }

    /// <summary>
    /// Copies the notes before clearing them, so each assertion sees only the calls since the last
    /// Take.
    /// </summary>
    static List<string> Take()
    {
        List<string> calls = [.. s_calls];
        s_calls.Clear();
        return calls;
    }

    sealed class Witness : Component
    {
        public Action? OnNextFrame;

        protected override void OnCreated() => Say("created");
        protected override void OnShown() => Say("shown");
        protected override void OnStarted() => Say("started");
        protected override void OnFixedStep() => Say("fixed");
        protected override void OnLateFrame() => Say("late");
        protected override void OnHidden() => Say("hidden");
        protected override void OnDestroyed() => Say("destroyed");
        protected override void OnSceneLoaded(Scene scene) => Say("scene " + scene.Name);

        protected override void OnFrame()
        {
            Say("frame");
            var action = OnNextFrame;
            // Cleared before the call, so an action that throws isn't run again in the next frame.
            OnNextFrame = null;
            action?.Invoke();
        }

        void Say(string what) => s_calls.Add($"{Name} {what}");
    }

    sealed class Troublemaker : Component, ILayoutElement, IDrawable
    {
        /// <summary>
        /// The instance that is inserted among the drawables by hand sits on no node, so it brings
        /// one of its own.
        /// </summary>
        Node IDrawable.Node { get; } = new();

        bool IDrawable.IsShown => true;

        public LayoutSize Measure(Axis axis) => throw new InvalidOperationException("measured!");

        public void Draw(DrawList list, Camera camera) => throw new InvalidOperationException("drawn!");
    }

    /// <summary>
    /// Fails each time it is to show a value; taking start and end does nothing, so that Show is
    /// the only source of its error.
    /// </summary>
    sealed class BadTween : Tween
    {
        protected override void Show(float way) => throw new InvalidOperationException("moved!");

        protected override void TakeStart()
        {
        }

        protected override void TakeEnd()
        {
        }
    }
}
