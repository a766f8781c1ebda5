namespace Tomoshibi.Engine;

/// <summary>The way to the graphics device, for code that draws by itself. Without a device nothing is drawn.</summary>
public static class Graphics
{
    static readonly string[] s_softwareNames = ["llvmpipe", "softpipe", "SwiftShader", "Basic Render"];

    /// <summary>None in tests and on machines without graphics.</summary>
    public static IGraphicsDevice? Device => Runtime.Options.Graphics;

    /// <summary>The processor draws: the machine has no graphics card, or no driver for it.</summary>
    public static bool IsSoftware => Array.Exists(s_softwareNames,
        static name => Device?.Name.Contains(name, StringComparison.OrdinalIgnoreCase) == true);

    /// <summary>How often cameras that draw into pictures look at each pixel: 4 for smooth edges, 1 for speed. It may change at any time.</summary>
    public static int Samples { get; set; } = 4;

    /// <summary>The same for cameras that draw on the screen.</summary>
    public static int ScreenSamples { get; set; } = 4;

    /// <summary>Draws a dark line round whatever has a shader with <c>#pragma outline</c>.</summary>
    public static bool HasOutlines { get; set; } = true;

    /// <summary>Lets the <see cref="Light"/> cast shadows, if it wants to.</summary>
    public static bool HasShadows { get; set; } = true;

    /// <summary>Draws a picture over the whole target, through a material if one is given.</summary>
    public static void Copy(Texture source, RenderTexture target, Material? material = null) =>
        Device?.Copy(source, target, new Rect(0, 0, target.Width, target.Height), material);

    /// <summary>
    /// Draws a speck out of sight. Without a graphics card the first drawing with a shader takes a tenth of a second, which is
    /// seen when it happens in the middle of a fight.
    /// </summary>
    public static void Prepare(Material material)
    {
        if (Device is not { } device) return;

        var speck = new Mesh { Positions = [new(0, 0, 0.5f), new(0, 1, 0.5f), new(1, 0, 0.5f)], SubMeshes = { new[] { 0, 1, 2 } } };
        var list = new DrawList();
        list.Add(new DrawItem { Geometry = speck, Count = 3, Material = material, World = Matrix4x4.Identity });
        list.Sort(default, Vector3.UnitZ);
        var target = RenderTexture.Borrow(4, 4);
        var view = new View { ToEye = Matrix4x4.Identity, Projection = Matrix4x4.Identity, Target = target, Area = new(0, 0, 4, 4) };
        device.Draw(view, list);
        RenderTexture.GiveBack(target);
    }

    internal static void Reset() => (Samples, ScreenSamples, HasOutlines, HasShadows) = (4, 4, true, true);

    internal static void EndFrame()
    {
        RenderTexture.FreeIdle();
        Device?.EndFrame();
    }
}
