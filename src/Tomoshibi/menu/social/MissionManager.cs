namespace Tomoshibi;

/// <summary>The rules over the player's missions.</summary>
public static class MissionManager
{
    /// <summary>Tells the player of missions that an answer shows as achieved.</summary>
    public static void OpenAchivedMessage(MissionList[] updateMissionList)
    {
    }

    /// <summary>Takes the rewards of achieved missions that no list shows.</summary>
    public static void ReceiveHiddenMissionReward()
    {
    }
}
