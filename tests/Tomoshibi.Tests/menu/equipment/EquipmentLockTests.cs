/*
 * Checks that a lock granted by the server reaches the stored weapon and the icon showing it, even
 * when the details dialog is destroyed before the answer comes. The test seeds weapon 7, opens its
 * details by a long press, presses the lock button and runs frames until the icon's lock lights
 * up.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class EquipmentLockTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    /// <summary>The answer may come after the details are closed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheServersLockReachesThePieceAndWhoeverShowsIt(bool isClosed)
    {
        TestRules.Set(new() { mst_weapons = [new() { id = 1, name = "剣", weaponType = WeaponType.Sword, levelCap = 30 }] });
        Player.ReceiveEquipments(new Weapon { id = 7, mst_id = 1, level = 1 });
        _server.Answer = request => _server.Session(request.Path.EndsWith("equipment/protect") ? """{"id":7,"protect":1}""" : "{}");
        var icon = EquipmentIconTemplate.Build(100);
        new UINode("Canvas") { Components = { new Canvas() }, Children = { icon.Node } }.Active = true;
        icon.SetItemData(new EquipmentCommon().Set(Player.SearchWeapon(7)!));

        icon.OnLongPressIcon();
        var dialog = Node.FindComponent<EquipmentDetailDialog>()!;
        dialog.OnButton_Lock();
        // Nothing is locked ahead of the answer: right after the press the stored weapon still has
        // protect 0.
        Assert.Equal(0, Player.SearchWeapon(7)!.protect);
        if (isClosed) dialog.Node.Destroy();
        Frames.Until(() => icon._Lock!.Active);
        Assert.Equal((1, true), (Player.SearchWeapon(7)!.protect, icon.Item!.IsProtected));
        // The request must name the player's piece, 7, and not its master row, 1.
        Assert.Contains("\"equipment_id\":7", _server.Requests[^1].Body);
    }
}
