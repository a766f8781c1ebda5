/*
 * Renders one frame into a hidden window and compares the pixel in the middle with the expected
 * color. The frame master builds the material for a frame number and a monochrome value, the icon
 * brings a plain blue picture, and the error count must stay at zero as well.
 */
using Tomoshibi.Engine;
using Tomoshibi.Engine.Tests;

namespace Tomoshibi.Tests;

/// <summary>Draws icons out of sight: their shader reads only what the material says that it has.</summary>
public sealed class IconShaderTests : EngineTest
{
    readonly GameWindow _window = new("Test", 64, 64, isHidden: true);

    public IconShaderTests() =>
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = 64, ScreenHeight = 64 });

    public override void Dispose()
    {
        UIIconFrameMaster.instance = null!;
        base.Dispose();
        _window.Dispose();
    }

    [Theory]
    [InlineData(0, 0, 0, 0, 200)]
    [InlineData(1, 0, 200, 0, 0)]
    [InlineData(0, 1, 23, 23, 23)]
    public void AnIconShowsItsPictureItsFrameAndTheLackOfColor(int frame, float monochrome, int red, int green, int blue)
    {
        var frames = new UIIconFrameMaster { UnitFrames = [new() { Texture = Plain(200, 0, 0) }] };
        var icon = new RawImage
        {
            Texture = Plain(0, 0, 200),
            Material = frames.GetUnitIconMaterial(frame, 0, 0, 0, 0, new(monochrome: monochrome)),
        };
        new UINode
        {
            Components = { new Canvas() },
            Children = { new UINode { Components = { icon }, SizeDelta = new(900, 900) } },
        }.Active = true;

        Runtime.Step(0.02);

        // Four bytes make a pixel and 64 pixels a row, so row 32, column 32 starts at byte 8320.
        // Taking three bytes leaves the alpha out.
        var middle = _window.Graphics.Read(null).AsSpan((32 * 64 + 32) * 4, 3).ToArray();
        Assert.Equal([(byte)red, (byte)green, (byte)blue], middle);
        Assert.Equal(0, Errors);
    }

    static Texture Plain(byte red, byte green, byte blue)
    {
        var texture = new Texture(1, 1);
        texture.Write(0, 0, 1, 1, [red, green, blue, 255]);
        return texture;
    }
}
