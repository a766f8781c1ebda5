/*
 * Renders small scenes into a hidden window and reads single pixels back. The constructor sets up
 * a camera with post-processing and a grab camera whose textures feed it; the tests switch effects
 * on, step some frames and compare colours through At. The view spans -1 to 1 both ways, and the
 * ground of 0.2 reads as 51 of 255.
 */
using Tomoshibi.Engine;
using Tomoshibi.Engine.Tests;

namespace Tomoshibi.Tests;

/// <summary>What skills do to the battle's picture, drawn out of sight.</summary>
public sealed class SkillPictureTests : EngineTest
{
    const int Size = 64;

    readonly GameWindow _window = new("Test", Size, Size, isHidden: true);
    readonly GamePostProcessing _look = new();
    readonly GrabCamera _grab;

    public SkillPictureTests()
    {
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = Size, ScreenHeight = Size });
        GameParts.Register();
        var camera = new Camera { Background = new(0.2f, 0.2f, 0.2f), Orthographic = true, OrthographicSize = 1 };
        var eye = new Node { LocalPosition = new(0, 0, -5), Components = { camera, _look } };
        // The grab camera must have the same projection as the main one, or its textures would not
        // line up with the picture they are laid over.
        _grab = GrabCamera.Below(camera);
        (_grab.m_DstCamera.Orthographic, _grab.m_DstCamera.OrthographicSize) = (true, 1);
        (_look.m_TexOverScreen, _look.m_TexDistortion) = (_grab.m_DstTexture3, _grab.m_DstTexture1);
    }

    /// <summary>
    /// The runtime draws with the window's graphics, so the window goes last.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void AnAuraGlowsAroundItsFigureOnly()
    {
        // The squares reach 0.2 from their middle, so a reading at 0.24 lies just above the upper
        // edge. There the left one must glow in red only, while the right one, with a black
        // outline, leaves the ground almost unchanged.
        var (left, right) = (Figure(-0.5f), Figure(0.5f));
        left.Color = right.Color = Color.Black;
        left.SetColor("_OutlineColor", Color.White);
        right.SetColor("_OutlineColor", Color.Black);
        _grab.Node.Active = _look.m_OverScreen = true;
        _look.m_OverScreenColor = new(1, 0, 0);

        Step(2);

        Assert.True(At(-0.5f, 0.24f).Red > 80, "No glow.");
        Assert.Equal(51, At(-0.5f, 0.24f).Green);
        Assert.InRange(At(-0.5f, 0).Red, 0, 10);
        Assert.InRange(At(0.5f, 0.24f).Red, 51, 53);
        Assert.Equal(0, Errors);
    }

    [Fact]
    public void EachSetOfEffectsHasAMaterialAndNoneLeavesThePictureAlone()
    {
        Step();
        Assert.Equal((51, 51), At(0.3f, 0.3f));
        // The three lowest bits of set pick the effects, so 1 to 7 cover every combination but
        // none. Only the second and third use the grab camera's textures, hence it is active when
        // set exceeds 1.
        for (var set = 1; set < 8; set++)
        {
            (_look.m_RadialBlur, _look.m_OverScreen, _look.m_DistortionEffect) = ((set & 1) != 0, (set & 2) != 0, (set & 4) != 0);
            _grab.Node.Active = set > 1;
            _look.m_RadialBlurPower = 1;
            Step(2);
            // Nothing glows and nothing shimmers on an even ground.
            Assert.Equal((51, 51), At(0.3f, 0.3f));
        }

        Assert.Equal(0, Errors);
    }

    /// <summary>
    /// Returns the material in use, so a test can colour the figure after it is placed.
    /// </summary>
    static Material Figure(float x)
    {
        var material = new Material(MatCapShaders.Plain);
        var mesh = new Mesh
        {
            Positions = [new(-0.2f, -0.2f, 0), new(-0.2f, 0.2f, 0), new(0.2f, 0.2f, 0), new(0.2f, -0.2f, 0)],
            Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 4)],
            SubMeshes = { new[] { 0, 1, 2, 2, 3, 0 } },
        };
        new Node { LocalPosition = new(x, 0, 0) }.Add(new MeshRenderer { Mesh = mesh, Materials = [material] });
        return material;
    }

    (int Red, int Green) At(float x, float y)
    {
        // Four bytes per pixel, rows counted from y = -1 upwards. At(0.3, 0.3) is column 41, row
        // 41: (41 * 64 + 41) * 4 = 10660. Both coordinates must stay below 1.
        var pixel = ((int)((y + 1) / 2 * Size) * Size + (int)((x + 1) / 2 * Size)) * 4;
        var pixels = _window.Graphics.Read(null);
        return (pixels[pixel], pixels[pixel + 1]);
    }
}
