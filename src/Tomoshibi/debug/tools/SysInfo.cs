/*
 * Builds a debug scene that lists facts about the machine as "name : value" lines in one scrolling
 * text. Build makes the component together with its text and the quit button; OnStarted then fills
 * that text once from Items, so a value that changes later isn't shown. Part of the list is asked
 * from the device and the runtime, the rest is written in by hand and must be kept in step with
 * the renderer.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Tomoshibi;

/// <summary>Writes down what the game knows about the machine.</summary>
public sealed class SysInfo : Component
{
    public const string SceneName = "test_sysinfo";

    /// <summary>For what a desktop has no answer to.</summary>
    const string Unknown = "-";

    public Text m_Text = null!;

    /// <summary>Ends the program.</summary>
    public void CloseDemo() => Device.Quit();

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        var text = new StringBuilder("[SystemInfo]\n");
        // Each value is formatted by its own type, so the first line reads "copyTextureSupport :
        // True".
        foreach (var (name, value) in Items()) text.Append($"{name} : {value}\n");
        m_Text.Value = text.ToString();
    }

    // The engine draws by OpenGL 3.3 throughout, which decides most of the abilities.
    static IEnumerable<(string Name, object Value)> Items() =>
    [
        ("copyTextureSupport", true),
        ("deviceModel", Device.Model),
        ("deviceName", Device.Name),
        ("deviceType", "Desktop"),
        ("deviceUniqueIdentifier", Unknown),
        ("graphicsDeviceID", Unknown),
        ("graphicsDeviceName", Graphics.Device?.Name ?? Unknown),
        ("graphicsDeviceType", "OpenGLCore"),
        ("graphicsDeviceVendor", Unknown),
        ("graphicsDeviceVendorID", Unknown),
        ("graphicsDeviceVersion", "3.3"),
        ("graphicsMemorySize", Unknown),
        ("graphicsMultiThreaded", false),
        ("graphicsShaderLevel", "330"),
        ("maxTextureSize", Unknown),
        ("npotSupport", "Full"),
        ("operatingSystem", Device.SystemName),
        ("processorCount", Environment.ProcessorCount),
        ("processorFrequency", Unknown),
        ("processorType", RuntimeInformation.ProcessArchitecture),
        ("supportedRenderTargetCount", 8),
        ("supports2DArrayTextures", true),
        ("supports3DTextures", true),
        ("supportsAccelerometer", false),
        ("supportsAudio", true),
        ("supportsComputeShaders", false),
        ("supportsGyroscope", false),
        ("supportsImageEffects", true),
        ("supportsInstancing", true),
        ("supportsLocationService", false),
        ("supportsMotionVectors", false),
        ("supportsRawShadowDepthSampling", true),
        ("supportsRenderTextures", true),
        ("supportsRenderToCubemap", true),
        ("supportsShadows", true),
        ("supportsSparseTextures", false),
        ("supportsStencil", true),
        ("supportsVibration", Device.CanVibrate),
        ("systemMemorySize", GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / (1024 * 1024)),
        ("SupportsRenderTextureFormat(Depth)", true),
    ];

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        // The caption starts empty, but has to be set here: OnStarted writes to it without a null
        // check.
        var info = new SysInfo { m_Text = Theme.Caption("", 15, Theme.Cream, Alignment.TopLeft) };
        // The heading and 40 items share 900 units, about 22 a line. A longer list needs this
        // height and the content's SizeDelta raised together.
        var content = new UINode("Content") { Children = { info.m_Text.Sized(980, 900).At(Point.TopLeft, 12) } };
        (content.AnchorMin, content.AnchorMax, content.Pivot, content.SizeDelta) = (new(0, 1), new(1, 1), Point.Top, new(0, 900));
        // The mask cuts off what scrolls beyond the viewport.
        var viewport = new UINode("Viewport") { Components = { new RectMask() }, Children = { content } };
        viewport.Stretch(12, 12, 12, 12);
        var page = Theme.Frame("PanelNight").Filling(230, 16, 16, 16);
        page.Node.Children.Add(viewport);
        // Content is anchored to both sides of the viewport, so it has no width of its own to
        // scroll through.
        page.Node.Add(new ScrollView { Content = content, Viewport = viewport, Horizontal = false });
        // This button ends the whole program; the one that Around adds leads back to the test
        // menu.
        return ToolTemplate.Around(info, page, Theme.Button("終了", info.CloseDemo, ButtonLook.Night).Sized(190, 52).At(Point.BottomLeft, 16, 16));
    }
}
