/*
 * Shifts every image on a canvas before each frame, so that none can stay as it was. All images
 * share one material, one sprite and one alpha texture. The window exists only when drawing is
 * measured; otherwise the runtime starts without graphics.
 */
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// A whole frame of 10,000 split-alpha images that all move, on one canvas: without a graphics device, and with one.
/// </summary>
[MemoryDiagnoser]
public class MovingImagesBenchmark
{
    const int Count = 10_000;

    readonly List<UINode> _images = [];
    GameWindow? _window;
    int _frame;

    [Params(false, true)]
    public bool Drawn { get; set; }

    [GlobalSetup]
    public void Fill()
    {
        _window = Drawn ? new GameWindow("Bench", isHidden: true) : null;
        Runtime.Start(new RuntimeOptions { Graphics = _window?.Graphics });
        var material = new Material("UI/DefaultSplitAlpha");
        var sprite = new Sprite(new Texture(64, 64));
        var alpha = new Texture(64, 64, TextureFormat.Alpha);
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        for (var i = 0; i < Count; i++)
        {
            var image = new SplitAlphaImage { Sprite = sprite, Material = material, Alpha = alpha };
            var node = new UINode("Image") { Size = new(16), Components = { image } };
            canvas.Children.Add(node);
            _images.Add(node);
        }
    }

    [GlobalCleanup]
    public void End()
    {
        // The runtime goes first, since it uses the window's graphics.
        Runtime.Stop();
        _window?.Dispose();
    }

    [Benchmark]
    public void Frame()
    {
        _frame++;
        // Spreads the images over 1280 × 720 around the centre; image 200 belongs at (-520, -320).
        // The frame adds 0 to 8 to x, so each image moves by 1, and back by 8 in every ninth
        // frame.
        for (var i = 0; i < Count; i++)
            _images[i].AnchoredPosition = new(i * 7 % 1280 - 640 + _frame % 9, i * 11 % 720 - 360);
        Runtime.Step(0.016);
    }

    sealed class SplitAlphaImage : Image
    {
        public Texture? Alpha;

        /// <summary>
        /// Passes the alpha texture on with each update of the material, after the base class has
        /// done its part.
        /// </summary>
        public override void UpdateMaterial()
        {
            base.UpdateMaterial();
            CanvasRenderer.SetAlphaTexture(Alpha);
        }
    }
}
