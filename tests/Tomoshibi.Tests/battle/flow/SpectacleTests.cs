using System.Collections;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SpectacleTests : IDisposable
{
    readonly UINode _canvas;
    int _seen;

    public SpectacleTests()
    {
        Runtime.Start();
        _canvas = new UINode("Canvas") { Components = { new Canvas() } };
        _canvas.Get<Canvas>()!.StartRoutine(Look());
        Frames.Run(0.1);
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void EachTapEndsOneThing()
    {
        Tap(new(640, 360));
        Assert.Equal(1, _seen);

        Tap(new(640, 360));
        Assert.Equal(2, _seen);
    }

    [Fact]
    public void WithoutATapAllIsSeen()
    {
        Frames.Run(3.5);
        Assert.Equal(0, _seen);

        Frames.Run(1);
        Assert.Equal(1, _seen);
    }

    [Fact]
    public void ATapOnAButtonIsOnlyForTheButton()
    {
        _canvas.Children.Add(new UINode("Button") { AnchoredPosition = new(0, 0), SizeDelta = new(100, 100), Components = { new Image(), new Button() } });
        Frames.Run(0.1);
        Tap(new(640, 360));
        Assert.Equal(0, _seen);
    }

    IEnumerator Look()
    {
        yield return Spectacle.Watch(4);
        _seen++;
        yield return Spectacle.Watch(4);
        _seen++;
    }

    static void Tap(Vector2 point)
    {
        Input.PointerDown(point);
        Frames.Run(0.1);
        Input.PointerUp(point);
        Frames.Run(0.1);
    }
}
