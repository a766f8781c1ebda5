namespace Tomoshibi;

// What the page's buttons do.
public sealed partial class StageSelectView
{
    public void OnButtonStageInfo()
    {
        Log.Info($"+++++ OnButtonStageInfo : {Cache.SelectStage.mst_id}");
        StageDetailDialog.Open(Cache.SelectStage, null, "");
    }

    /// <summary>Sets out for a stage that is only a story. A fight that is won can be fought again here: for that, the player chooses a party first.</summary>
    public void OnStageSelectStory()
    {
        Log.Info($"+++++ Story : {Cache.SelectStage.mst_id}");
        if (StageManager.GetMapType(Cache.SelectStage.mst_id) == MapType.Movie) Depart();
        else OnStageSelectNormal();
    }

    /// <summary>Leads to whom the player takes along, and whom they borrow where the stage admits a guest.</summary>
    public void OnStageSelectNormal()
    {
        Log.Info($"+++++ Normal : {Cache.SelectStage.mst_id}");
        if (MstStage.instance.Search(Cache.SelectStage.mst_id) is not { friendCall: FriendCall.Own })
        {
            MainMenuController.Instance?.ChangeMenu_SupportSelect();
            return;
        }

        Cache.SelectedSupport = null;
        Cache.FormationData.Init(PartyEditType.PartySelect);
        MainMenuController.Instance?.ChangeMenu_FormationParty();
    }

    public void OnButtonMainQuest()
    {
        if (_NowWorldType == WorldType.FreeQuest && StageManager.GetRequireQuest(Cache.SelectWorld, Cache.WorldList) is { } world)
            ResetWorldData(world);
    }

    public void OnButtonFreeQuest()
    {
        if (_NowWorldType != WorldType.Normal) return;

        if (StageManager.GetFreeQuest(Cache.SelectWorld, Cache.FreeQuestList) is { } quest) ResetWorldData(quest);
        else ConfirmDialog.Open("", "この章にはフリークエストがありません。", null);
    }

    public void OnButtonFreeQuestNotOpen() =>
        ConfirmDialog.Open("", "フリークエストはメインのストーリーをすべてクリアすると開放されます。", null);

    void ShowTabs(WorldType type, MstWorldToDefaultData world)
    {
        _NowWorldType = type;
        _Tabs.Active = type is WorldType.Normal or WorldType.FreeQuest;
        if (!_Tabs.Active) return;

        _Switch_Main.SetSwitchOn(type == WorldType.Normal);
        _Switch_Free.SetSwitchOn(type == WorldType.FreeQuest);
        _FreeOpen.Active = type == WorldType.FreeQuest || StageManager.GetWorldClear(world);
        _FreeNotOpen.Active = !_FreeOpen.Active;
    }

    /// <summary>With the party that the player last chose for quests.</summary>
    void Depart()
    {
        var number = (int)PartySelectSaveLoader.LoadSelectParty(PartyEditType.PartySelect);
        var party = Player.TeamData?.ElementAtOrDefault(number - 1) ?? Player.TeamData?.FirstOrDefault();
        if (party is null || QuestProgressModel.GetSelectBattlePartyFirstUnit(party) is null)
        {
            ConfirmDialog.Open("確認", "部隊に仲間がいません。\n編成で仲間をえらんでください。", null);
            return;
        }

        QuestDeparture.Start(party, null, _Voice);
    }
}
