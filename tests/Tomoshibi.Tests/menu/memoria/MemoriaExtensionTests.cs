/*
 * Opens the dialog that sells room for memoria cards and checks when it is offered, which numbers
 * it shows, and that they follow the player's data while it is open.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MemoriaExtensionTests : IDisposable
{
    public MemoriaExtensionTests()
    {
        Runtime.Start();
        GameParts.Register();
        EventSystemController.Init();
    }

    public void Dispose() => Runtime.Stop();

    [Theory]
    [InlineData(195, true)] // the last five places
    [InlineData(196, false)]
    [InlineData(200, false)]
    public void RoomIsOfferedUpToTheLargestBox(int bought, bool isOffered)
    {
        // Room is 100 plus what was bought, sold by 5 up to 300. With 195 bought it goes from 295
        // to 300; with 196 it would reach 301, so a message comes instead.
        TestRules.Set(
            new() { mst_constants = [new() { id = 1, value = "100" }, new() { id = 2, value = "300" }, new() { id = 3, value = "5" }] },
            new() { users = new() { additional_equipment = bought } });
        MemoriaExtensionDialog.Open(null, "");
        Assert.Equal((isOffered, !isOffered), (Node.FindComponent<MemoriaExtensionDialog>() is not null, Node.FindComponent<NotificationMessage>() is not null));
        if (Node.FindComponent<MemoriaExtensionDialog>() is not { } dialog) return;

        Assert.Equal(("295", "300"), (dialog._MemoriaSpaceBefore.Value, dialog._MemoriaSpaceAfter.Value));
        Player.GetUser()!.additional_equipment += 5; // bought, though the answer was lost
        // The dialog reads the player's room again as frames run, so no callback is needed.
        Frames.Run(0.1);
        Assert.Equal("300", dialog._MemoriaSpaceBefore.Value);
    }
}
