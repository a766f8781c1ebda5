/*
 * Runs written scripts against a real but hidden window and checks what reached the scene. Each
 * play creates the window, starts the Runtime with its graphics, builds its nodes and then calls
 * Run, which returns when the script is through. The results are read after that, from a witness,
 * a picture file, a node's state or a count of clicks.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class WindowScriptTests : EngineTest
{
    [Theory]
    [InlineData(60)]
    [InlineData(8)]
    public void AScriptTapsTypesTakesAPictureAndQuits(int frameRate)
    {
        var file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}.png");
        using var window = new GameWindow("Test", isHidden: true);
        Runtime.Start(new RuntimeOptions { Graphics = window.Graphics });
        // At 8 frames a second a frame takes 0.125 seconds, so steps must also work when the wait
        // of 0.3 spans only a few frames.
        Time.TargetFrameRate = frameRate;
        var witness = new Node("Witness").Add<Witness>();

        window.Run(new WindowScript($"tap 100 20; tap 200 20; type 灯火 の旅; size 800 600; wait 0.3; screenshot {file}"));

        // Scripts count y from the top and Input from the bottom: 720 - 20 = 700. The space inside
        // the typed text is kept.
        Assert.Equal(["tap 100, 700", "tap 200, 700", "typed 灯火 の旅", "paused"], witness.Seen);
        using var picture = SkiaSharp.SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((800, 600), (picture.Width, picture.Height));
    }

    [Fact]
    public void AScriptFindsItsWayByWhatIsWritten()
    {
        using var window = new GameWindow("Test", isHidden: true);
        Runtime.Start(new RuntimeOptions { Graphics = window.Graphics });
        Time.TargetFrameRate = 60;
        _ = new Node("Events") { Components = { new EventSystem() } };
        var sign = new UINode("Sign") { Components = { new Text { Value = "着いた" } }, Active = false };
        var (near, far) = (Gate("進む"), Gate("もう一度"));
        near.Clicked.Add(() => far.Interactable = true);
        far.Clicked.Add(() => sign.Active = true);
        // The second press can only work after the first click has switched this gate on, so the
        // script has to wait for it.
        far.Interactable = false;
        _ = new UINode("Canvas") { Components = { new Canvas() }, Children = { sign, near.Node, far.Node } };
        // Moves the gate aside, or it would lie over the other and take its press.
        far.UINode.AnchoredPosition = new(300, 0);

        window.Run(new WindowScript("press 進む; press もう一度; see 着いた"));
        Assert.True(sign.Active);
    }

    [Fact]
    public void AScriptPressesAgainWhatSlidFromUnderTheFinger()
    {
        using var window = new GameWindow("Test", isHidden: true);
        Runtime.Start(new RuntimeOptions { Graphics = window.Graphics });
        Time.TargetFrameRate = 60;
        _ = new Node("Events") { Components = { new EventSystem() } };
        var gate = Gate("進む");
        gate.Node.Add(new Slide());
        var clicks = 0;
        gate.Clicked.Add(() => clicks++);
        _ = new UINode("Canvas") { Components = { new Canvas() }, Children = { gate.Node } };

        // The wait leaves time for a surplus click to show up in the count.
        window.Run(new WindowScript("press 進む; wait 0.1"));

        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// The label takes no raycasts, so a press on the words meets the button's image.
    /// </summary>
    static Button Gate(string label) => new UINode
    {
        Components = { new Image(), new Button() },
        Children = { new UINode { Components = { new Text { Value = label, RaycastTarget = false } } } },
    }.Get<Button>()!;

    /// <summary>
    /// An unknown word, a missing number, a word in place of a number and an unknown key; the valid
    /// first step doesn't save the script.
    /// </summary>
    [Theory]
    [InlineData("jump 3")]
    [InlineData("tap 3")]
    [InlineData("wait soon")]
    [InlineData("key Anykey")]
    public void UnknownStepsAreRefusedBeforeThePlayBegins(string steps) =>
        Assert.Throws<FormatException>(() => new WindowScript($"wait 1; {steps}"));

    /// <summary>Leaves its place in each of its first frames, as a dialog does that grows on a slow machine.</summary>
    sealed class Slide : Component
    {
        int _left = 3;

        protected override void OnFrame()
        {
            // Moves by more than half its height, so a finger aimed at its middle is left beside
            // it.
            if (_left-- > 0) UINode.AnchoredPosition += new Vector2(0, 40 + UINode.Rect.Height / 2);
        }
    }

    sealed class Witness : Component
    {
        public List<string> Seen { get; } = [];

        /// <summary>
        /// Notes a return from pause as well, so the single entry expected shows that just one such
        /// call came.
        /// </summary>
        protected override void OnAppPaused(bool paused) => Seen.Add("paused");

        protected override void OnFrame()
        {
            foreach (var touch in Input.Touches)
                if (touch.Phase == PointerPhase.Began) Seen.Add($"tap {touch.Position.X}, {touch.Position.Y}");
            foreach (var stroke in Input.Keystrokes)
                if (stroke.Text.Length > 0) Seen.Add($"typed {stroke.Text}");
        }
    }
}
