/*
 * Gives the game static access to one GameOption, held by a singleton component that the first use
 * of instance makes. The properties go through GetGameOption; the volume, mute and frame rate
 * setters also pass the new value on to the sound manager or Config, while the notification and
 * quality ones only store it. Only SaveData writes the file, so whoever changes options has to
 * call it. The file holds two lines of JSON, a version header and the options, which OnCreated
 * reads back and applies.
 */
using System.Text;
using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// Holds the player's options and keeps them in "option.txt". Changes act at once; screens save when they close.
/// </summary>
public sealed class GameOptionManager : Component
{
    const string OptionDataFileName = "option.txt";
    /// <summary>
    /// LoadData demands exactly this number, so changing it makes the players' existing files give
    /// way to the defaults: a file with 10000 is passed over just as one with 10002.
    /// </summary>
    const int OptionDataVersion = 10001;

    static GameOptionManager? _Instance;

    /// <summary>
    /// Starts with the defaults, so that there is an object to read before OnCreated puts the
    /// loaded options in its place.
    /// </summary>
    GameOption _Option = GameOption.MakeDefault();

    public sealed class OptionSaveHeader
    {
        /// <summary>
        /// A public field because JsonMapper writes fields only. A header without it leaves 0 here,
        /// which does not match the expected version.
        /// </summary>
        public int DataVersion;
    }

    /// <summary>Made and loaded on first use.</summary>
    public static GameOptionManager instance => GetInstance() ?? new Node(nameof(GameOptionManager)).Add<GameOptionManager>();

    public static int VolumeBGM
    {
        get => GetGameOption().VolumeBGM;
        set
        {
            GetGameOption().VolumeBGM = value;
            // The option keeps a percentage and the sound manager gets a fraction: 80 becomes 0.8.
            // The divisor has to be a float, as whole-number division would turn 80 into 0.
            Hear(sound => sound.BGMVolume = value / 100f);
        }
    }

    public static int VolumeSE
    {
        get => GetGameOption().VolumeSE;
        set
        {
            GetGameOption().VolumeSE = value;
            Hear(sound => sound.SEVolume = value / 100f);
        }
    }

    public static int VolumeVoice
    {
        get => GetGameOption().VolumeVoice;
        set
        {
            GetGameOption().VolumeVoice = value;
            Hear(sound => sound.VoiceVolume = value / 100f);
        }
    }

    public static bool MuteBGM
    {
        get => GetGameOption().MuteBGM;
        set
        {
            GetGameOption().MuteBGM = value;
            Hear(sound => sound.MuteBGM = value);
        }
    }

    public static bool MuteSE
    {
        get => GetGameOption().MuteSE;
        set
        {
            GetGameOption().MuteSE = value;
            Hear(sound => sound.MuteSE = value);
        }
    }

    public static bool MuteVoice
    {
        get => GetGameOption().MuteVoice;
        set
        {
            GetGameOption().MuteVoice = value;
            Hear(sound => sound.MuteVoice = value);
        }
    }

    // What is to be heard, from 0 to 1.
    public static float FloatVolumeBGM => MuteBGM ? 0 : VolumeBGM / 100f;

    /// <summary>
    /// A volume of 80 gives 0.8, or 0 while muted; the stored volume stays 80 through the mute, so
    /// the former level returns afterwards.
    /// </summary>
    public static float FloatVolumeSE => MuteSE ? 0 : VolumeSE / 100f;

    public static float FloatVolumeVoice => MuteVoice ? 0 : VolumeVoice / 100f;

    public static int DefaultFrameRate
    {
        get => GetGameOption().DefaultFrameRate;
        // Assigns from right to left: the option takes the value first, then Config takes the same
        // one.
        set => Config.DEFAULTFRAMERATE = GetGameOption().DefaultFrameRate = value;
    }

    public static int GameFrameRate
    {
        get => GetGameOption().GameFrameRate;
        set => Config.GAMEFRAMERATE = GetGameOption().GameFrameRate = value;
    }

    public static bool PushNotification
    {
        get => GetGameOption().PushNotification;
        set => GetGameOption().PushNotification = value;
    }

    public static bool PushNotificationAPRecovery
    {
        get => GetGameOption().PushNotificationAPRecovery;
        set => GetGameOption().PushNotificationAPRecovery = value;
    }

    public static bool PushNotificationBPRecovery
    {
        get => GetGameOption().PushNotificationBPRecovery;
        set => GetGameOption().PushNotificationBPRecovery = value;
    }

    public static bool PushNotificationExpeditionReturn
    {
        get => GetGameOption().PushNotificationExpeditionReturn;
        set => GetGameOption().PushNotificationExpeditionReturn = value;
    }

    public static bool PushNotificationEventQuestRelease
    {
        get => GetGameOption().PushNotificationEventQuestRelease;
        set => GetGameOption().PushNotificationEventQuestRelease = value;
    }

    /// <summary>Vibrates when it is switched on, so that the player feels what it means.</summary>
    public static bool VibrationBattleFinish
    {
        get => GetGameOption().VibrationBattleFinish;
        set
        {
            GetGameOption().VibrationBattleFinish = value;
            if (value) GameOption.PlayVibration();
        }
    }

    public static int GameQuality
    {
        get => GetGameOption().GameQuality;
        set => GetGameOption().GameQuality = value;
    }

    /// <summary>The manager if there is one.</summary>
    public static GameOptionManager? GetInstance() => _Instance.OrNull();

    /// <summary>
    /// Hands out the live object, not a copy: whatever is changed in it is what the next SaveData
    /// writes.
    /// </summary>
    public static GameOption GetGameOption() => instance._Option;

    public static string GetOptionDataFilePath() => $"{SaveFileUtility.GetCachePath()}/{OptionDataFileName}";

    /// <summary>The options stay as they are until the game ends. The next start begins with the default ones, unless a screen saves before.</summary>
    public static void DeleteSaveData() => File.Delete(GetOptionDataFilePath());

    /// <summary>A failed save leaves the file as it was.</summary>
    public void SaveData()
    {
        var header = JsonMapper.ToJson(new OptionSaveHeader { DataVersion = OptionDataVersion });
        try
        {
            // Neither JSON text has line breaks of its own, as it is not indented and breaks
            // inside strings are escaped, so LoadData can fetch each with one ReadLine. The bytes
            // are complete before ReplaceFile is called.
            SaveFileUtility.ReplaceFile(GetOptionDataFilePath(), Encoding.UTF8.GetBytes($"{header}\n{JsonMapper.ToJson(_Option)}\n"));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"ExceptionTrap: {exception.Message}");
            Log.Error("gemOptionManager: Save error!");
        }
    }

    protected override void OnCreated()
    {
        if (!Util.RegisterSingleton(this, ref _Instance)) return;

        _Option = LoadData();
        _Option.Apply();
    }

    /// <summary>Changes only this one volume: a dialog may have turned down another for a while.</summary>
    static void Hear(Action<SoundManager> change)
    {
        // Without a sound manager the change is dropped here, but the setter has already stored
        // the value in the option.
        if (SoundManager.GetInstance() is { } sound) change(sound);
    }

    /// <summary>The default options when there is no file that this version can read.</summary>
    static GameOption LoadData()
    {
        var path = GetOptionDataFilePath();
        if (!File.Exists(path)) return GameOption.MakeDefault();

        try
        {
            using var file = new StreamReader(path);
            // The version is checked before the second line is parsed, so options of another
            // version are not turned into a GameOption.
            var header = JsonMapper.FromJson<OptionSaveHeader>(file.ReadLine() ?? "");
            if (header?.DataVersion == OptionDataVersion)
            {
                var option = JsonMapper.FromJson<GameOption>(file.ReadLine() ?? "") ?? GameOption.MakeDefault();
                option.MendLists();
                return option;
            }
            // Another version is not treated as an error: the file stays as it is until the next
            // SaveData, and the defaults are returned below.
            Log.Info("GameOptionManager: new option");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"ExceptionTrap: {exception.Message}");
            Log.Error("GameOptionManager: Load error! Clear game option.");
        }
        return GameOption.MakeDefault();
    }
}
