/*
 * Builds a scene in code alone, with no image files: two pictures are painted with SkiaSharp, a
 * sky and one lantern that all lantern nodes share. Build stacks them on a canvas and gives each
 * lantern a Rise, which sets size and opacity once at its start. From then on Rise works out place
 * and tilt from the clock in each frame.
 */
using SkiaSharp;

namespace Tomoshibi;

/// <summary>What the game shows until its start-up screens stand: paper lanterns that rise into the night.</summary>
static class LanternNight
{
    public const string Name = "LanternNight";

    const int LanternCount = 60;

    [Scene(Name)]
    static IEnumerable<Node> Build()
    {
        var sky = new UINode("Sky") { Components = { new Image { Sprite = new Sprite(Paint(16, 720, PaintSky)) } } };
        sky.Stretch();
        var canvas = new UINode("Canvas") { Components = { new Canvas() }, Children = { sky } };

        var lantern = new Sprite(Paint(256, 256, PaintLantern));
        // The fixed seed gives the same arrangement on each run.
        var random = new Random(5);
        for (var i = 0; i < LanternCount; i++)
        {
            // From far to near, so that near ones lie on top.
            var rise = new Rise(MathF.Pow((i + 1f) / LanternCount, 2), random);
            canvas.Children.Add(new UINode("Lantern") { Components = { new Image { Sprite = lantern }, rise } });
        }

        return [canvas];
    }

    static Texture Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        paint(canvas);
        return Texture.FromBitmap(bitmap);
    }

    static void PaintSky(SKCanvas canvas)
    {
        SKColor[] colors = [new(6, 9, 28), new(22, 28, 74), new(74, 56, 108), new(190, 110, 92)];
        // The gradient's end must match the height that Build asks for, 720. Colour changes only
        // downwards, so 16 pixels of width bear stretching.
        using var shader = SKShader.CreateLinearGradient(default, new(0, 720), colors, [0, 0.5f, 0.82f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }

    static void PaintLantern(SKCanvas canvas)
    {
        SKColor[] halo = [new(255, 170, 70, 150), new(255, 130, 40, 50), new(255, 110, 30, 0)];
        using var haloShader = SKShader.CreateRadialGradient(new(128, 140), 128, halo, [0, 0.4f, 1], SKShaderTileMode.Clamp);
        using var haloPaint = new SKPaint { Shader = haloShader };
        canvas.DrawPaint(haloPaint);

        SKColor[] paper = [new(255, 246, 205), new(255, 196, 96), new(214, 96, 40)];
        // Centred low in the body, so the paper glows brightest near its bottom and darkens
        // towards the top.
        using var paperShader = SKShader.CreateRadialGradient(new(128, 168), 78, paper, [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paperPaint = new SKPaint { Shader = paperShader, IsAntialias = true };
        using var body = SKPath.ParseSvgPathData("M100 172 L92 112 Q92 88 128 86 Q164 88 164 112 L156 172 Q128 182 100 172 Z");
        canvas.DrawPath(body, paperPaint);
    }

    /// <summary>Carries a lantern up, swaying; far ones (0) are small, dim and slow.</summary>
    sealed class Rise(float nearness, Random random) : Component
    {
        readonly float _column = random.NextSingle();
        readonly float _start = random.NextSingle();
        readonly float _sway = random.NextSingle() * MathF.Tau;

        protected override void OnStarted()
        {
            UINode.Size = new Vector2(28 + 190 * nearness);
            UINode.Get<Image>()!.Color = Color.White.WithAlpha(0.45f + 0.55f * nearness);
        }

        protected override void OnFrame()
        {
            var time = (float)Time.Now;
            // Taken from the clock, not summed up, so the frame rate doesn't alter the speed. The
            // nearest climbs 0.036 a second and starts over after about 28 seconds, the farthest
            // after about 167.
            var height = (_start + time * (0.006f + 0.03f * nearness)) % 1;
            // Height 0 to 1 becomes -0.2 to 1.2, so the jump back happens beyond the canvas edges.
            UINode.Anchor = new Vector2(_column + 0.01f * MathF.Sin(time * 0.6f + _sway), height * 1.4f - 0.2f);
            UINode.LocalEulerAngles = new Vector3(0, 0, 4 * MathF.Sin(time * 0.9f + _sway));
        }
    }
}
