namespace Tomoshibi;

/// <summary>The rules over the player's missions, which all mission screens share.</summary>
public static class MissionManager
{
    /// <summary>How many sheets of pictures beginners have.</summary>
    public const int BEGINNERS_PANELMISSION_TAB_MAX = 3;

    const string AllCompletedKey = "KEY_IsBeginnersPanelAllCompleted";
    const int PanelAchieved = 10501;
    const int MissionAchieved = 10502;
    const int RewardsReceived = 10504;
    const int RewardsInGiftBox = 10509;

    /// <summary>So many kinds of rewards fit into a notice.</summary>
    const int NamedRewards = 2;

    // Hidden missions whose rewards are being asked for. Every answer with missions looks for them, but must not ask twice.
    static readonly HashSet<int> s_underWay = [];

    // The game day whose missions were fetched.
    static DateTime s_day;

    /// <summary>The player's missions have been fetched.</summary>
    public static bool IsExist { get; set; }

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

    /// <summary>Fetches the missions unless they are there. Every new login begins without them.</summary>
    public static void InitMissionList() => Init(keepsList: false);

    /// <summary>The same while the player looks at them: the old list stays until the new one has come.</summary>
    public static void InitEventPanel() => Init(keepsList: true);

    public static void Forget()
    {
        IsExist = EventPanelManager.IsExist = false;
        s_underWay.Clear();
    }

    public static MstMission.Param? GetMstMissionParam(MissionList mission) => MstMission.instance?.Search(mission.mst_mission_id);

    /// <summary>What "receive all" takes: neither hidden missions nor those of picture sheets.</summary>
    public static int[] GetAchivedMstMissionIds() => Achieved(static row => row is
    {
        hiddenFlag: < 1,
        missionCategory: MissionCategory.Normal or MissionCategory.Loop or MissionCategory.Day or MissionCategory.Week,
    });

    /// <summary>A mission of the kind has a reward to take.</summary>
    public static bool IsClearedMission(MissionCategory category) => GetAchivedMstMissionIds(category).Length > 0;

    public static int[] GetAchivedMstMissionIds(MissionCategory category) => Achieved(row => row.missionCategory == category);

    /// <summary>The beginners' sheet that the player works on: the first whose reward isn't taken.</summary>
    public static int GetCurrentPanelGroupId() =>
        (Player.MissionList ?? []).Where(static mission => mission.status != MissionStatus.Completed)
            .Select(GetMstMissionParam).Where(static row => row is { missionCategory: MissionCategory.PanelParent })
            .Select(static row => row!.groupId).DefaultIfEmpty(int.MaxValue).Min();

    /// <summary>A beginners' sheet is full, but its own reward still waits.</summary>
    public static bool CheckParentMissionStatus(out int mstParentMissionId)
    {
        var parent = Array.Find(Player.MissionList ?? [], static mission => mission is { event_id: < 1, status: MissionStatus.Achived }
            && GetMstMissionParam(mission) is { missionCategory: MissionCategory.PanelParent });
        mstParentMissionId = parent?.mst_mission_id ?? 0;
        if (parent is null) return false;

        var group = GetMstMissionParam(parent)!.groupId;
        var cells = MstMission.instance.list.Count(row => row.groupId == group && row.missionCategory == MissionCategory.PanelChild);
        return cells <= Player.MissionList!.Count(mission => mission.status == MissionStatus.Completed
            && GetMstMissionParam(mission) is { missionCategory: MissionCategory.PanelChild } row && row.groupId == group);
    }

    /// <summary>Tells the player of missions that an answer shows as achieved: of each kind only once.</summary>
    public static void OpenAchivedMessage(MissionList[] updateMissionList)
    {
        if (!IsExist || IsNG_AchivedMessageOpen()) return;

        var sheet = GetCurrentPanelGroupId();
        var notices = updateMissionList.Where(static mission => mission.status == MissionStatus.Achived)
            .Select(GetMstMissionParam).Where(static row => row is { hiddenFlag: < 1 })
            .Select(row => NoticeOf(row!, sheet)).OfType<string>().Distinct();
        foreach (var notice in notices) NotificationMessage.Open(notice);
    }

    /// <summary>Tells the player what the missions have brought. It can be less than was asked for: some may have begun anew since they were shown.</summary>
    public static void TellRewards(int[] mstMissionIds, PlayerCommon? answer)
    {
        NotificationMessage.Open(NoticeOfRewards(answer?.results ?? []));
        var isRenewed = Array.Exists(Player.MissionList ?? [], mission => mstMissionIds.Contains(mission.mst_mission_id)
            && mission.status == MissionStatus.Incompleted && GetMstMissionParam(mission) is { missionCategory: MissionCategory.Day or MissionCategory.Week });
        if (isRenewed) NotificationMessage.Open(MstMessageManager.GetMessage(RewardsInGiftBox));
    }

    static string NoticeOfRewards(RewardData[] rewards)
    {
        var kinds = rewards.GroupBy(RewardUtil.GetRewardName, static reward => reward.amount)
            .Select(static kind => $"{kind.Key}×{kind.Sum()}").DefaultIfEmpty("報酬").ToArray();
        var names = string.Join("、", kinds.Take(NamedRewards)) + (kinds.Length > NamedRewards ? "など" : "");
        return MstMessageManager.GetMessage(RewardsReceived, newString: names);
    }

    /// <summary>Takes the rewards of achieved missions that no list shows.</summary>
    public static void ReceiveHiddenMissionReward()
    {
        int[] ids = [.. Achieved(static row => row.hiddenFlag > 0).Where(static id => !s_underWay.Contains(id))];
        if (ids.Length == 0) return;

        s_underWay.UnionWith(ids);
        InputLock.Lock(MenuNetworkManager.Post_MissionReceive(ids, response =>
        {
            Log.Info("隠し任務報酬を取得");
            s_underWay.ExceptWith(ids);
            MissionList[] received = [.. (response.playercommon?.update_data?.mission_list ?? []).Where(mission => ids.Contains(mission.mst_mission_id))];
            Ceremony.WhenOver(() => TipsDialog.WhenRead(() => HiddenMissionReceiveDialog.Instance?.SetItemData(received)));
        }, _ => s_underWay.ExceptWith(ids)));
    }

    static void Init(bool keepsList)
    {
        // Rewards of the day before would show, which can't be taken any more.
        if (s_day != TimeManager.GetDailyStartDT()) IsExist = false;
        if (IsExist)
        {
            Log.Info("任務データは既に所持しています");
            if (Player.IsTutorial() && HomeTutorialController.Instance is { } tutorial) tutorial.PostFinished_MissionList = true;
            return;
        }

        if (!keepsList) Player.ClearMissionList();
        // The day on which they are asked for: what arrives after four may have left before.
        var day = TimeManager.GetDailyStartDT();
        InputLock.Lock(MenuNetworkManager.Post_MissionList(_ =>
        {
            Log.Info("任務情報を取得");
            (IsExist, s_day) = (true, day);
        }));
    }

    static bool IsNG_AchivedMessageOpen() =>
        MenuGameData.Instance is null || Player.MissionList is null
        || Player.IsTutorial() && HomeTutorialController.Instance is { } tutorial
            && tutorial.TutorialProgress < MstConstant.Int(MstConstantType.RELEASE_NOTIFMESSAGE_IN_TUTORIAL);

    static string? NoticeOf(MstMission.Param row, int sheet) => row.missionCategory switch
    {
        MissionCategory.PanelParent => null,
        MissionCategory.PanelChild => row.groupId == sheet ? MstMessageManager.GetMessage(PanelAchieved) : null,
        MissionCategory.EventPanel => "イベントパネルを達成しました",
        _ => MstMessageManager.GetMessage(MissionAchieved),
    };

    static int[] Achieved(Func<MstMission.Param, bool> counts) =>
    [
        .. (Player.MissionList ?? []).Where(mission => mission.status == MissionStatus.Achived && GetMstMissionParam(mission) is { } row && counts(row))
            .Select(static mission => mission.mst_mission_id)
    ];
}
