/*
 * Runs the start-up check as a small state machine that OnFrame steps. OnStarted starts
 * WaitForLocalServer, which either picks the build's server or shows the controls to choose one.
 * Once ServerAddress holds an asset address, the idle state calls Connect, and the answer goes
 * through MaintenanceCheck, which stores the final addresses and loads the content list. Success
 * leads to GoOn and the title, most failures to Retry and back to idle. m_State and the static
 * ServerAddress carry control between frames, callbacks and routines, so a change to either may
 * start a request on the next frame.
 */
namespace Tomoshibi;

/// <summary>
/// The splash: asks the server whether this client may play, fetches the list of the game's content and goes on to the
/// title. Every return to the start comes through here.
/// </summary>
public sealed class SplashController : Component
{
    /// <summary>
    /// A new component starts in IDLE, which does nothing until a server is chosen. OnFrame has no
    /// case for CONNECTTEST: there, the callbacks of the request, or the routine they start, move
    /// on.
    /// </summary>
    public enum STATE
    {
        IDLE = 0,
        CONNECTTEST = 1,
        RETRY = 2,
        SUCCESS = 3,
        MAINTENANCE = 4,
    }

    public const string SceneName = "Splash";

    const float SplashSeconds = 2;
    const float RetrySeconds = 15;
    /// <summary>
    /// A frame counts towards the wait for at most this long, so a freeze of ten seconds adds 1/30
    /// s and not ten. The 15 seconds thus take at least about 450 frames.
    /// </summary>
    const float LongestWaitStep = 1 / 30f;
    const string MaintenanceMessage = "メンテナンス中です。";

    public Text m_Message = null!;
    public Text m_VerText = null!;
    public Node m_TouchScreenArea = null!;

    /// <summary>Says that the game tries again by itself.</summary>
    public Node _RetryNote = null!;

    public Node m_DebugButton = null!;
    public Node m_DebugPanel = null!;

    STATE m_State;
    double m_SplashFinishTime;
    float m_Wait;
    int m_CurrentVersion;

    /// <summary>However the player comes back to the splash, nothing of the last session goes on.</summary>
    public static void EndSession()
    {
        // The null checks let this run before the services exist, as SplashScene calls it before
        // it makes them.
        JsonRpc.instance?.ForgetSession();
        MenuGameData.Instance?.Node.Destroy();
        // A login that fails leaves a player without a session, in whose name it would go on asking.
        PeriodicConnectionManager.Instance?.Node.Destroy();
        NotificationMessage.Forget();
        Player.DebugClear();
    }

    public void OnTouchScreen()
    {
        m_TouchScreenArea.Active = false;
        // After a maintenance error the addresses are still set, so IDLE alone makes the next
        // frame ask again. After an answer with the maintenance flag they are empty, and
        // ChooseServer fills them.
        if (m_State == STATE.MAINTENANCE) m_State = STATE.IDLE;
        ChooseServer(BuildConfig.ServerIndex);
    }

    public void OnDebugButton()
    {
        m_DebugPanel.Active = true;
        m_DebugButton.Active = false;
    }

    public void OnServer10() => ChooseServer(10);

    public void OnServer11() => ChooseServer(11);

    public void OnServer12() => ChooseServer(12);

    public void OnServer2() => ChooseServer(20);

    public void OnServer31() => ChooseServer(31);

    public void OnServer4() => ChooseServer(40);

    public void OnServer5() => ChooseServer(50);

    public void OnLocalHost() => ChooseServer(0);

    /// <summary>Forgets everything that is kept on this machine.</summary>
    public void UserDel() => LoginController.DeleteUUID();

    protected override void OnCreated()
    {
        TallyCall.LogCustom("start up");
        ServerAddress.Init();
        (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, Config.DEFAULTFRAMERATE, 1);
        m_CurrentVersion = ClientVersion.Current;
        Input.MultiTouch = false;
        EventSystemController.Init();
    }

    protected override void OnStarted()
    {
        StageLoader.Clear();
        m_DebugPanel.Active = false;
        foreach (var handler in JsonRpc.instance!.AllHandler().OfType<AutoReconnection>()) handler.Reset();
        SoundManager.PlayBGM(0);
        m_SplashFinishTime = Time.RealNow + SplashSeconds;
        m_VerText.Value = "ver " + Device.AppVersion;
        ServerAddress.noDebug = !BuildConfig.ServerSelectable;
        m_DebugButton.Active = m_TouchScreenArea.Active = false;
        StartRoutine(WaitForLocalServer());
    }

    protected override void OnFrame()
    {
        switch (m_State)
        {
            case STATE.IDLE when ServerAddress.AssetServerAddress.Length > 0:
                Connect();
                break;
            case STATE.RETRY:
                WaitForRetry();
                break;
            case STATE.SUCCESS:
                GoOn();
                break;
            case STATE.MAINTENANCE:
                JsonRpc.instance!.CriticalErrorCode = 0;
                m_Message.Value = MaintenanceMessage;
                break;
        }
    }

    // The stand-in server starts with the game, and may need longer than the first scene.
    IEnumerator WaitForLocalServer()
    {
        m_Message.Value = "サーバーに接続しています";
        yield return LocalServer.Starting;
        m_Message.Value = "";
        if (BuildConfig.ServerSelectable)
        {
            // Before now, the stand-in server has no address to choose.
            m_DebugButton.Active = m_TouchScreenArea.Active = true;
            yield break;
        }

        // SetServer and not ChooseServer: nobody has tapped, so the splash keeps its two seconds.
        SetServer(BuildConfig.ServerIndex);
        // The address stays empty when the list doesn't name the server and the local one didn't
        // come up.
        if (ServerAddress.AssetServerAddress.Length == 0)
            Retry(LocalServer.IsTaken ? "別のバージョンのゲームが開いています。閉じてください。"
                : LocalServer.IsReadOnly ? "旅の記録を保存するフォルダに書き込めないため、起動できません。"
                : LocalServer.IsDiskFull ? "端末の空き容量が足りないため、起動できません。"
                : "サーバーを起動できません。");
    }

    void ChooseServer(int index)
    {
        SetServer(index);
        m_SplashFinishTime = Time.RealNow;
    }

    static void SetServer(int index)
    {
        // A choice holds as long as there is an asset address, so a later tap can't replace
        // addresses that a request or the server's answer already uses.
        if (ServerAddress.AssetServerAddress.Length > 0) return;

        // 0 and any number not listed mean this machine. 40, for example, picks server4.0.2, whose
        // setter ignores the option passed below.
        Action<string> set = index switch
        {
            10 => ServerAddress.SetDefaultServer10,
            11 => ServerAddress.SetDefaultServer11,
            12 => ServerAddress.SetDefaultServer12,
            20 => ServerAddress.SetDefaultServer2,
            31 => ServerAddress.SetDefaultServer31,
            40 => ServerAddress.SetDefaultServer4,
            50 => ServerAddress.SetDefaultServer5,
            _ => ServerAddress.SetLocalHost,
        };
        set(BuildConfig.ServerOption);
    }

    void Connect()
    {
        m_Message.Value = "バージョンチェック";
        // Leaves IDLE before the request goes out, or OnFrame would send another one on every
        // frame.
        m_State = STATE.CONNECTTEST;
        var client = JsonRpc.instance!;
        client.DomainName = ServerAddress.APIServerAddress;
        client.BootCheck(LoginController.authid, answer => StartRoutine(MaintenanceCheck(answer)), OnError, JsonRpcPacket.RetryType.Default);
    }

    void OnError(string? error)
    {
        if (error == ProtocolError.MAINTENANCE)
        {
            m_TouchScreenArea.Active = true;
            m_State = STATE.MAINTENANCE;
            MaintenanceDialog.Open();
            return;
        }

        Retry("バージョンチェック (code:2)");
    }

    void Retry(string message)
    {
        m_Message.Value = message;
        m_Wait = 0;
        m_State = STATE.RETRY;
        _RetryNote.Active = true;
    }

    void WaitForRetry()
    {
        m_Wait += MathF.Min(Time.UnscaledDelta, LongestWaitStep);
        if (m_Wait <= RetrySeconds) return;

        m_State = STATE.IDLE;
        _RetryNote.Active = false;
        // The last answer may have named no place for the content, or there was no server yet.
        if (ServerAddress.AssetServerAddress.Length == 0) StartRoutine(WaitForLocalServer());
    }

    void GoOn()
    {
        m_Message.Value = "";
        if (Time.RealNow < m_SplashFinishTime) return;

        ScreenFade.Instance!.SwitchScene(TitleMain.SceneName, userBar: false, useFadeMark: true);
        // The state stays SUCCESS, so OnFrame would otherwise ask for the same switch again on the
        // next frame.
        Enabled = false;
    }

    IEnumerator MaintenanceCheck(JsonRpc.BootCheckRes res)
    {
        yield return null;

        if (res.res != Response.SUCCESS)
        {
            Retry("バージョンチェック (code:1)");
            yield break;
        }

        m_Message.Value = "";
        var (minVer, maxVer) = ClientVersion.ParseRange(res.require_client_android_version ?? "");
        // Taken before the branches, so the switches also hold when the answer leads to an update
        // or to maintenance. ServerAddress.Init doesn't clear them.
        TakeSwitches(res);
        // Both ends of the range are allowed. With a range of 100 to 120, client 121 goes to the
        // next server, 99 is told to update, and 110 goes on to the maintenance check. The next
        // server comes first, so the maintenance flag doesn't stop a newer client.
        ServerAddress.inNextServer = maxVer < m_CurrentVersion;
        if (ServerAddress.inNextServer)
        {
            // ServerID changes too, so what is kept per server, such as the account, stays apart
            // from the current server's.
            ServerAddress.ServerID = ServerAddress.APIServerAddress = res.next_api_server ?? "";
            ServerAddress.AssetServerAddress = res.next_assets_url ?? "";
            ServerAddress.ScenarioAssetServerAddress = res.next_scenarioassets_url ?? "";
        }
        else if (m_CurrentVersion < minVer)
        {
            // The state stays CONNECTTEST, so no retry starts behind the dialog.
            AppUpdateDialog.Open(res.android_download_url ?? "", null);
            yield break;
        }
        else if (res.maintenance)
        {
            m_TouchScreenArea.Active = true;
            m_Message.Value = MaintenanceMessage;
            MaintenanceDialog.Instance?.SetItemData(res.maintenance_message ?? "", res.maintenance_url ?? "");
            // Empty addresses keep IDLE from connecting by itself. The tap then chooses the
            // build's server anew, and that asks again.
            ServerAddress.Init();
            m_State = STATE.IDLE;
            yield break;
        }
        else
        {
            ServerAddress.APIServerAddress = res.current_api_server ?? "";
            ServerAddress.AssetServerAddress = res.current_assets_url ?? "";
            ServerAddress.ScenarioAssetServerAddress = res.current_scenarioassets_url ?? "";
        }

        m_Message.Value = "データ情報の取得";
        yield return AssetBundleDB.Init(success =>
        {
            if (success) m_State = STATE.SUCCESS;
            else Retry(m_Message.Value);
        });
    }

    static void TakeSwitches(JsonRpc.BootCheckRes res)
    {
        ServerAddress.disableCustomerReviewFlag = res.customer_review_android != 0;
        ServerAddress.disableCustomerRewardFlag = res.customer_reward_android != 0;
        ServerAddress.disableFriendInviteFlag = res.friend_invite_android != 0;
        ServerAddress.disableSerialFlag = res.serial_android != 0;
        ServerAddress.disableTutorialShortcut = res.tutorial_shortcut_android != 0;
        // Without an id from the server the current time is used, so the id differs from one check
        // to the next.
        ServerAddress.MaintenanceID = res.maintenance_id != 0 ? res.maintenance_id : Time.LocalNow.ToBinary();
        ServerAddress.ContinueID = res.continue_id;
        ServerAddress.CachePurgeID = res.cache_purge_id;
    }
}
