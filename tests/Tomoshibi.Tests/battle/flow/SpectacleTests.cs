/*
 * Checks that Spectacle.Watch ends when its time is up or at a tap, and that a tap on a button
 * doesn't count. The constructor starts Look on a canvas, and Look raises _seen after each of its
 * two watches, so the tests read progress from that number. The last test shows that a tap also
 * ends the call to battle.
 */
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
        // Look has to be inside its first Watch before a test taps.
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
        // With the 0.1 from the constructor this makes 3.6 of 4 seconds. One more second gives
        // 4.6, past the first watch but far from the end of the second.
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

    [Fact]
    public void ATapTakesTheCallToBattleAway()
    {
        // Both watches last 8 seconds together. They have to be over, or Look would still be
        // waiting for the tap meant for the overlay.
        Frames.Run(8);
        var overlay = new StageInterfaceController { _Sound = new(), _GameStartDlg = LanternSign.Beginning("戦闘開始") };
        _canvas.Children.Add(new UINode("Overlay") { Components = { overlay, overlay._Sound }, Children = { overlay._GameStartDlg } });
        var call = overlay.GameStartCut();
        Frames.Run(0.1);
        Assert.True(overlay._GameStartDlg.Alive());

        Tap(new(640, 360));
        Assert.Equal((true, false), (call.IsDone, overlay._GameStartDlg.Alive()));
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
