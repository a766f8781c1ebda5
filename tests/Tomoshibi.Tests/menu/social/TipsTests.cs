/*
 * Checks when a tip opens without being asked for, and how TipsDialog.WhenRead holds actions back
 * while a tip is on screen. Time advances only through Frames.Run, so the lengths given there are
 * part of what is tested. A null TipsDialog.Registered is read as no tip being open.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>When a page explains itself.</summary>
public sealed class TipsTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly GameServerDouble _server = new();

    public TipsTests() => TestRules.Set(new(), new() { users = new() { id = 7, is_tutorial_end = 1 } });

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void TheFirstTipComesOnceAfterAllOtherWindows()
    {
        ConfirmDialog.Open("確認", "", null);
        var button = TipsButton.Build(TipsType.Arena).Node;
        Frames.Run(2);
        Assert.Null(TipsDialog.Registered);

        ConfirmDialog.Registered!.OnButton_Close();
        // The tip waits a while after the last window closes: at 0.6 seconds it must not be there
        // yet, at 1.0 it must.
        Frames.Run(0.6);
        Assert.Null(TipsDialog.Registered);
        Frames.Run(0.4);
        TipsDialog.Registered!.OnButton_Close();
        Frames.Run(1);

        // Switching the node off and on plays a return to the page, which must not bring the tip
        // back.
        button.Active = false;
        button.Active = true;
        Frames.Run(2);
        Assert.Null(TipsDialog.Registered);
    }

    [Fact]
    public void WhoeverAskedForATipIsNotToldItAgain()
    {
        var button = TipsButton.Build(TipsType.Arena);
        Frames.Run(0.1);
        button.Node.Get<TipsButton>()!.OnClick();
        Frames.Run(1);
        TipsDialog.Registered!.OnButton_Close();
        Frames.Run(1);

        button.Node.Active = false;
        button.Node.Active = true;
        Frames.Run(2);
        Assert.Null(TipsDialog.Registered);
    }

    [Fact]
    public void NothingComesOverATipFromItsFirstMomentToItsLast()
    {
        var shown = 0;
        TipsDialog.Open(TipsType.Arena);
        TipsDialog.WhenRead(() => shown++);
        Frames.Run(1);
        TipsDialog.Registered!.OnButton_Close();
        // Added after the close was asked for but before it has finished, so it has to wait like
        // the first action. A second later both have run and the count is 2; the third call finds
        // no tip and runs at once, giving 3.
        TipsDialog.WhenRead(() => shown++);
        Assert.Equal(0, shown);

        Frames.Run(1);
        Assert.Equal(2, shown);
        TipsDialog.WhenRead(() => shown++);
        Assert.Equal(3, shown);
    }
}
