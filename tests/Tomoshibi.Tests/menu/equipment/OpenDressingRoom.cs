/*
 * Boots the game with its shipped tables and an offline player, then loads the dressing room, anew
 * for each derived test. The tables must be in before the player is set up and the scene loads.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The testers' dressing room with its full bag, on a new device.</summary>
public abstract class OpenDressingRoom : IDisposable
{
    readonly TestFolders _folders = new();

    protected OpenDressingRoom()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        Scenes.Load(DressingRoom.SceneName);
        Frames.Run(3);
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
        GC.SuppressFinalize(this);
    }
}
