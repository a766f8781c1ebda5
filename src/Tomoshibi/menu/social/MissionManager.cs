namespace Tomoshibi;

/// <summary>The rules over the player's missions.</summary>
public static class MissionManager
{
    const string AllCompletedKey = "KEY_IsBeginnersPanelAllCompleted";

    /// <summary>The player knows that all beginners' sheets are done.</summary>
    public static bool IsBeginnersPanelAllCompleted
    {
        get => PPlayerPrefs.GetInt(AllCompletedKey, 0) > 0;
        set
        {
            PPlayerPrefs.SetInt(AllCompletedKey, value ? 1 : 0);
            PPlayerPrefs.Save();
        }
    }

    /// <summary>Tells the player of missions that an answer shows as achieved.</summary>
    public static void OpenAchivedMessage(MissionList[] updateMissionList)
    {
    }

    /// <summary>Takes the rewards of achieved missions that no list shows.</summary>
    public static void ReceiveHiddenMissionReward()
    {
    }
}
