using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// Asks the server for news and changes every few minutes while the player is in the menus. Place it in a scene that
/// comes up after the login: its interval is part of the master data.
/// </summary>
public class PeriodicConnectionManager : Component
{
    static PeriodicConnectionManager? s_instance;

    int Interval;
    float elapsedTime;
    Routine? NewsCoroutine;

    public static PeriodicConnectionManager? Instance => s_instance.OrNull();

    /// <summary>No call is made now: no player is loaded, the tutorial runs or a quest is under way.</summary>
    public bool IsSyncNG =>
        Player.GetUser() is null || Interval < 1 || Player.IsTutorial()
        || MenuGameData.Instance?.QuestData.Sequence
            is not (QuestSequenceData.QuestSequence.None or QuestSequenceData.QuestSequence.Result);

    protected override void OnCreated()
    {
        if (!Util.RegisterSingleton(this, ref s_instance)) return;

        if (!int.TryParse(MstConstant.instance?.Search((int)MstConstantType.PERIODIC_CONNECTION_INTERVAL)?.value,
                NumberStyles.Integer, CultureInfo.InvariantCulture, out var minutes)) return;

        Interval = minutes * 60;
        if (Interval <= 59) Log.Error($"定期通信の間隔が1分未満です INTERVAL:{Interval}");
        SyncServer(PeriodicConnectType.News);
    }

    protected override void OnFrame()
    {
        if (IsSyncNG) return;

        elapsedTime += Time.Delta;
        if (elapsedTime <= Interval) return;

        elapsedTime = 0;
        SyncServer(PeriodicConnectType.Default);
    }

    public void SyncServer(PeriodicConnectType type)
    {
        Log.Info("<color=yellow>定時通信</color>");
        MenuNetworkManager.Post_PeriodicConnect(type, OnConnected, JsonRpcPacket.RetryType.Through);
    }

    /// <summary>Shows the texts one after the other.</summary>
    public IEnumerator DispNews(string[] texts)
    {
        foreach (var text in texts)
        {
            // Between the scenes of a quest, the text would stand alone on a black screen: it waits for the menus.
            while (Scenes.Active.Name != MainMenuController.SceneName) yield return null;
            NewsMessage.Create(text);
            while (NewsMessage.Instance is not null) yield return null;
        }
    }

    void OnConnected(JsonRpc.Periodic_connectRes response)
    {
        Log.Info($"定時通信完了 interval:{Interval}");
        if (response.news_messages is not { } texts) return;

        // Newer news replaces what has not been read yet.
        if (NewsCoroutine is { IsDone: false })
        {
            NewsCoroutine.Stop();
            NewsMessage.Instance?.ForceFinish();
        }
        NewsCoroutine = StartRoutine(DispNews(texts));
    }
}
