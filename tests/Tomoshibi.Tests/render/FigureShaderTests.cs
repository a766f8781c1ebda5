/*
 * Draws a grey square with the figure shaders in a hidden window and reads the middle pixel back.
 * The window supplies the graphics for the runtime, so both belong to one test. A shader passes if
 * the pixel is grey and bright enough, and the error count is checked once after the last draw.
 */
using Tomoshibi.Engine;
using Tomoshibi.Engine.Tests;

namespace Tomoshibi.Tests;

/// <summary>Draws with every shader of the scenes, out of sight.</summary>
public sealed class FigureShaderTests : EngineTest
{
    readonly GameWindow _window = new("Test", 64, 64, isHidden: true);

    public FigureShaderTests()
    {
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = 64, ScreenHeight = 64 });
        GameParts.Register();
    }

    public override void Dispose()
    {
        // The base goes first, since the runtime draws with graphics that belong to the window.
        base.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void EveryShaderOfAFigureDraws()
    {
        // The normals point to -z, towards the camera at z = -1.5.
        var mesh = new Mesh
        {
            Positions = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)],
            Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 4)],
            SubMeshes = { new[] { 0, 1, 2, 2, 3, 0 } },
        };
        var renderer = new Node().Add(new MeshRenderer { Mesh = mesh });
        new Node { LocalPosition = new(0, 0, -1.5f) }.Add<Camera>();
        foreach (var name in MatCapShaders.Twins.SelectMany(pair => (string[])[pair.Plain, pair.Sheer])) Draw(name);
        // The keyword is switched on after the loop, so the plain runs are drawn without it.
        ShaderGlobals.EnableKeyword("GLOBALLIGHTCOOKIE_ON");
        Draw(MatCapShaders.Composite);
        Assert.Equal(0, Errors);

        void Draw(string name)
        {
            renderer.Materials = [new Material(name) { Color = new(0.5f, 0.5f, 0.5f) }];
            Runtime.Step(0.02);

            // Row 32, column 32 of a picture 64 wide, with 4 bytes a pixel; the first three are
            // the colours.
            var middle = _window.Graphics.Read(null).AsSpan((32 * 64 + 32) * 4, 3).ToArray();
            Assert.True(middle[0] > 40 && middle[0] == middle[1] && middle[1] == middle[2], $"{name} draws {string.Join(' ', middle)}.");
        }
    }
}
