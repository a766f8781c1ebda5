/*
 * Draws a ScenarioFigure over a plain green node in a hidden 64 by 64 window and checks single
 * pixels of the frames. The constructor starts the runtime on the window's graphics and builds the
 * scene; a test then calls Show on the figure and reads pixels through Draw. Time moves only
 * through Draw, 0.02 s a call, so the number of draws decides how far a change of picture or light
 * has come.
 */
using Tomoshibi.Engine;
using Tomoshibi.Engine.Tests;

namespace Tomoshibi.Tests;

/// <summary>Draws somebody in a scene, out of sight.</summary>
public sealed class StoryFigureTests : EngineTest
{
    const int Size = 64;

    readonly GameWindow _window = new("Test", Size, Size, isHidden: true);
    readonly ScenarioFigure _figure = new();

    public StoryFigureTests()
    {
        Runtime.Start(new RuntimeOptions { Graphics = _window.Graphics, ScreenWidth = Size, ScreenHeight = Size });
        var behind = new UINode { Components = { new Image { Color = new(0, 1, 0) } } };
        var figure = new UINode { Components = { _figure } };
        foreach (var node in new[] { behind, figure }) node.Stretch();
        new UINode { Components = { new Canvas() }, Children = { behind, figure } }.Active = true;
    }

    public override void Dispose()
    {
        base.Dispose();
        // The window goes last because the runtime was started on its graphics.
        _window.Dispose();
    }

    [Fact]
    public void ThePlaceDoesNotShineThroughWhoseFaceChanges()
    {
        _figure.Show(Picture(200, 0, 0), looksRight: false);
        Assert.Equal((200, 0, 0), Draw(Size / 2));

        _figure.Show(Picture(0, 0, 200), looksRight: true);
        // Twenty draws are 0.4 s, by which time the change is over. Any green would be the node
        // behind showing through, and a frame that mixes red and blue proves that the pictures
        // blend instead of jumping.
        var seen = Enumerable.Range(0, 20).Select(_ => Draw(Size / 2)).ToArray();
        Assert.All(seen, static color => Assert.Equal(0, color.Green));
        Assert.Contains(seen, static color => color is { Red: > 50, Blue: > 50 });
        Assert.Equal((0, 0, 200), seen[^1]);
        Assert.Equal(0, Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePlaceShinesOnTheSideThatSomebodyTurnsToIt(bool looksRight)
    {
        _figure.Light = new(1, 0.5f, 0);
        _figure.Show(Picture(100, 100, 100, from: Size / 2), looksRight);
        // The picture fills columns 32 to 63, and turned right it is mirrored into 0 to 31. The
        // lit edge is therefore column 32 or 31, and the shaded pixel column 59 or 4.
        var (edge, inside) = looksRight ? (Size / 2 - 1, 4) : (Size / 2, Size - 5);
        var (lit, shaded) = (Draw(edge), Draw(inside));
        Assert.True(lit.Red > 100 && lit.Red > lit.Green && lit.Green > lit.Blue, $"{lit}");
        Assert.True(shaded.Red < 100, $"{shaded}");
    }

    [Fact]
    public void TheLightGoesRoundWithWhoeverTurns()
    {
        _figure.Light = new(1, 0.5f, 0);
        _figure.Show(Picture(100, 100, 100), looksRight: false);
        var before = Draw(4).Blue;
        _figure.Show(Picture(100, 100, 100), looksRight: true);
        // The first frame after the turn still has the old light, which moves over during the next
        // 20 draws.
        Assert.InRange(Draw(4).Blue, before - 2, before + 2);
        for (var i = 0; i < 20; i++) Draw(4);
        Assert.NotInRange(Draw(4).Blue, before - 5, before + 5);
    }

    /// <summary>A frame, and one of its pixels at half height.</summary>
    (int Red, int Green, int Blue) Draw(int x)
    {
        Runtime.Step(0.02);
        var pixel = _window.Graphics.Read(null).AsSpan((Size / 2 * Size + x) * 4, 3);
        return (pixel[0], pixel[1], pixel[2]);
    }

    /// <param name="from">Clear to the left of it.</param>
    static Texture Picture(byte red, byte green, byte blue, int from = 0)
    {
        var texture = new Texture(Size, Size);
        texture.Write(from, 0, Size - from, Size, [.. Enumerable.Repeat((byte[])[red, green, blue, 255], Size * (Size - from)).SelectMany(static pixel => pixel)]);
        return texture;
    }
}
