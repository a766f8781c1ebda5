namespace Tomoshibi;

/// <summary>What the player has set on this device. The public fields are those of "option.txt", in its order.</summary>
public sealed class GameOption
{
    const int DefaultVolume = 70;
    const int SortCount = 12;

    public bool IsInitialize;
    public int VolumeBGM; // 0 to 100, as the next two
    public int VolumeSE;
    public int VolumeVoice;
    public bool MuteBGM;
    public bool MuteSE;
    public bool MuteVoice;
    public int DefaultFrameRate;
    public int GameFrameRate;
    public bool PushNotification;
    public bool PushNotificationAPRecovery;
    public bool PushNotificationBPRecovery;
    public bool PushNotificationExpeditionReturn;
    public bool PushNotificationEventQuestRelease;
    public bool VibrationBattleFinish;
    public int GameQuality; // 0 low, 1 middle, 2 high

    // Kept from save to save; the game itself reads none of them.
    public Dictionary<string, int>? TutorialFlag = [];
    public int[]? _SortMask = new int[SortCount];
    public int[]? _SortOrder = new int[SortCount];
    public int[]? _SortType = new int[SortCount];
    public string? NewsUpdateDay = "";
    public bool _FriendUnitAutoSelect;
    public bool _RecoveryAutoUse;
    public bool _AutoTapUse;
    public int _AutoTapSpeed;
    public List<int>? _WorldInData = [];

    public static GameOption MakeDefault() => new()
    {
        IsInitialize = true,
        VolumeBGM = DefaultVolume,
        VolumeSE = DefaultVolume,
        VolumeVoice = DefaultVolume,
        DefaultFrameRate = Config.DEFAULTFRAMERATE_MIDDLE,
        GameFrameRate = Config.GAMEFRAMERATE_MIDDLE,
        PushNotification = true,
        PushNotificationAPRecovery = true,
        PushNotificationBPRecovery = true,
        PushNotificationExpeditionReturn = true,
        PushNotificationEventQuestRelease = true,
    };

    /// <summary>Gives lists that a file left out, or of another length, their shape again.</summary>
    public void MendLists()
    {
        TutorialFlag ??= [];
        _WorldInData ??= [];
        Array.Resize(ref _SortMask, SortCount);
        Array.Resize(ref _SortOrder, SortCount);
        Array.Resize(ref _SortType, SortCount);
    }

    /// <summary>0 for a tutorial that nobody noted.</summary>
    public int GetTutorialFlag(string id) => TutorialFlag!.GetValueOrDefault(id);

    public void SetTutorialFlag(string id, int value) => TutorialFlag![id] = value;

    public void ClearTutorialFlag() => TutorialFlag!.Clear();

    /// <summary>Vibrates once, on a device that can.</summary>
    public static void PlayVibration() => Device.Vibrate();

    /// <summary>Brings the sound and the frame rates in line with the options.</summary>
    public void Apply()
    {
        Config.DEFAULTFRAMERATE = DefaultFrameRate;
        Config.GAMEFRAMERATE = GameFrameRate;
        if (SoundManager.GetInstance() is { } sound) ApplyTo(sound);
    }

    public void ApplyTo(SoundManager sound)
    {
        (sound.BGMVolume, sound.SEVolume, sound.VoiceVolume) = (VolumeBGM / 100f, VolumeSE / 100f, VolumeVoice / 100f);
        (sound.MuteBGM, sound.MuteSE, sound.MuteVoice) = (MuteBGM, MuteSE, MuteVoice);
    }
}
