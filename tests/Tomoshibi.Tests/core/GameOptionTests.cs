/*
 * Covers how game options are saved, loaded and passed on to the sound volume and frame rate. The
 * options live in static state, so Runtime.Start doubles as a restart: after it, values come from
 * the option file again, or from the defaults if that cannot be read. Tests therefore write the
 * file or call SaveData, start the runtime anew where needed, and then read the options.
 * TestFolders gives them folders of their own, which Dispose removes after the runtime has
 * stopped.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class GameOptionTests : IDisposable
{
    readonly TestFolders _folders = new();
    /// <summary>
    /// Log.Write is a static delegate. It is kept here because one test replaces it, and Dispose
    /// puts it back.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    public GameOptionTests() => Runtime.Start();

    static string OptionFile => GameOptionManager.GetOptionDataFilePath();

    public void Dispose()
    {
        Log.Write = _log;
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void OptionsPersist()
    {
        // Volumes are whole percentages with a float twin, 70 and 0.7. Reading the defaults must
        // not create the file, as the next check shows.
        Assert.Equal((70, 0.7f, 20, 30),
            (GameOptionManager.VolumeSE, GameOptionManager.FloatVolumeSE, Config.DEFAULTFRAMERATE, Config.GAMEFRAMERATE));
        Assert.False(File.Exists(OptionFile));

        GameOptionManager.VolumeBGM = 10;
        GameOptionManager.MuteSE = true;
        GameOptionManager.GameFrameRate = 60;
        GameOptionManager.PushNotificationAPRecovery = false;
        GameOptionManager.GetGameOption().SetTutorialFlag("camp", 2);
        GameOptionManager.instance.SaveData();
        // Moves the live value away from 60, so the 60 found after the restart can only come from
        // the file.
        Config.GAMEFRAMERATE = 30;
        Runtime.Start();

        // FloatVolumeSE is 0 because the sound was saved as muted, though its volume was never
        // changed from 70.
        Assert.Equal((10, 0, false),
            (GameOptionManager.VolumeBGM, GameOptionManager.FloatVolumeSE, GameOptionManager.PushNotificationAPRecovery));
        Assert.Equal(60, Config.GAMEFRAMERATE);
        Assert.Equal((2, 0), (GameOptionManager.GetGameOption().GetTutorialFlag("camp"), GameOptionManager.GetGameOption().GetTutorialFlag("road")));

        GameOptionManager.DeleteSaveData();
        Runtime.Start();
        Assert.Equal((70, 0), (GameOptionManager.VolumeBGM, GameOptionManager.GetGameOption().GetTutorialFlag("camp")));
    }

    /// <summary>
    /// Fixes the exact text: a version header, then the options on one line, then a line break.
    /// Renaming, reordering or adding an option changes this line.
    /// </summary>
    [Fact]
    public void TheFileHasAHeaderAndOneLineOfOptions()
    {
        GameOptionManager.instance.SaveData();

        Assert.Equal("""
            {"DataVersion":10001}
            {"IsInitialize":true,"VolumeBGM":70,"VolumeSE":70,"VolumeVoice":70,"MuteBGM":false,"MuteSE":false,"MuteVoice":false,"DefaultFrameRate":20,"GameFrameRate":30,"PushNotification":true,"PushNotificationAPRecovery":true,"PushNotificationBPRecovery":true,"PushNotificationExpeditionReturn":true,"PushNotificationEventQuestRelease":true,"VibrationBattleFinish":false,"GameQuality":0,"TutorialFlag":{},"_SortMask":[0,0,0,0,0,0,0,0,0,0,0,0],"_SortOrder":[0,0,0,0,0,0,0,0,0,0,0,0],"_SortType":[0,0,0,0,0,0,0,0,0,0,0,0],"NewsUpdateDay":"","_FriendUnitAutoSelect":false,"_RecoveryAutoUse":false,"_AutoTapUse":false,"_AutoTapSpeed":0,"_WorldInData":[]}

            """, File.ReadAllText(OptionFile));
    }

    /// <summary>
    /// The cases are an empty file, a header without options, another version and a value of the
    /// wrong type. Loading falls back to the defaults, such as 70 for the volume, and must leave
    /// the file as it was.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"DataVersion\":10001}")]
    [InlineData("{\"DataVersion\":10000}\n{\"VolumeSE\":5}\n")]
    [InlineData("{\"DataVersion\":10001}\n{\"VolumeSE\":[]}\n")]
    public void AFileThatCannotBeReadGivesTheDefaultOptionsAndStays(string text)
    {
        File.WriteAllText(OptionFile, text);

        Assert.Equal(70, GameOptionManager.VolumeSE);
        Assert.Equal(text, File.ReadAllText(OptionFile));
    }

    /// <summary>
    /// Once a file is readable, an absent option becomes 0 and not its default of 70. A short list
    /// is filled with zeros to its twelve places, so [1,2] gains ten.
    /// </summary>
    [Fact]
    public void MissingOptionsAreOffAndUnknownOnesSkipped()
    {
        File.WriteAllText(OptionFile, "{\"DataVersion\":10001}\n{\"New\":{},\"VolumeBGM\":5,\"_SortMask\":[1,2]}\n");

        Assert.Equal((5, 0), (GameOptionManager.VolumeBGM, GameOptionManager.VolumeSE));
        Assert.Equal([1, 2, .. new int[10]], GameOptionManager.GetGameOption()._SortMask!);
    }

    [Fact]
    public void OneVolumeLeavesTheOthersAsADialogHasSetThem()
    {
        var sound = SoundManager.Build().Get<SoundManager>()!;
        GameOptionManager.VolumeSE = 60;
        // Stands for a dialog that sets the player's volume without storing an option. The next
        // change of VolumeSE must pass on the effects volume alone; applying all the options would
        // put the music back to 0.7.
        sound.BGMVolume = 0.2f;
        GameOptionManager.VolumeSE = 50;
        Assert.Equal((0.2f, 0.5f), (sound.BGMVolume, sound.SEVolume));
    }

    [Fact]
    public void TheCacheFolderMayBeDeletedWhileTheGameRuns()
    {
        LPlayerPrefs.SetInt("seen", 1);
        // Both the deletion of preferences and the save that follow must cope with the missing
        // folder, and the save has to create it again.
        Directory.Delete(Files.Cache, recursive: true);
        LPlayerPrefs.DeleteAll();
        GameOptionManager.VolumeSE = 5;
        GameOptionManager.instance.SaveData();
        Assert.True(File.Exists(OptionFile));
    }

    [Fact]
    public void DamagedFilesNeverStopTheGame()
    {
        GameOptionManager.instance.SaveData();
        var good = File.ReadAllBytes(OptionFile);
        // The fixed seed makes the same thousand damaged files in each run, so a failure can be
        // repeated. Logging is silenced because many of them will be reported.
        var random = new Random(4);
        Log.Write = (_, _) => { };

        for (var i = 0; i < 1000; i++)
        {
            File.WriteAllBytes(OptionFile, Mutations.Of(good, random));
            Runtime.Start();
            // Whatever the damage, loading must end with usable options, including a flag table
            // that is not null.
            Assert.NotNull(GameOptionManager.GetGameOption().TutorialFlag);
        }
    }

    [Fact]
    public void AFailedSaveKeepsTheFile()
    {
        GameOptionManager.instance.SaveData();
        var good = File.ReadAllText(OptionFile);
        // A directory at this path keeps the save from writing its new copy. The save must then
        // give up without an exception and without touching the existing file.
        Directory.CreateDirectory(OptionFile + "new");

        GameOptionManager.VolumeBGM = 1;
        GameOptionManager.instance.SaveData();

        Assert.Equal(good, File.ReadAllText(OptionFile));
    }
}
