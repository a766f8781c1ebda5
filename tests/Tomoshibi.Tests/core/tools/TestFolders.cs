using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Fresh folders for the game's files, as on a new device.</summary>
public sealed class TestFolders : IDisposable
{
    readonly string _root = Directory.CreateTempSubdirectory("tomoshibi-").FullName;

    public TestFolders()
    {
        Files.Persistent = Path.Combine(_root, "persistent");
        Files.Cache = Path.Combine(_root, "cache");
        Files.Shipped = Path.Combine(_root, "shipped");
        Restart();
    }

    /// <summary>Forgets everything that a restart of the game forgets.</summary>
    public static void Restart()
    {
        SecretSettings.Reset();
        PPlayerPrefs.Unload();
        SPlayerPrefs.Unload();
        LPlayerPrefs.Unload();
        AssetBundleDB.Forget();
        StageLoader.Clear();
        EventSystemController.Init();
    }

    public void Dispose()
    {
        Restart();
        for (var tries = 0; ; tries++)
        {
            try
            {
                Directory.Delete(_root, recursive: true);
                return;
            }
            catch (IOException) when (tries < 100)
            {
                // A download that was cut off still writes its last file, on another thread.
                Thread.Sleep(10);
            }
        }
    }
}
