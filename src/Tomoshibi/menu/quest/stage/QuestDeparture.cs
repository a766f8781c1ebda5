using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// Sets out for the chosen stage: the server lets the party go, the battle is made ready and remembered in case the game is
/// interrupted, and the quest begins.
/// </summary>
public sealed class QuestDeparture
{
    const int OfflineQuestCode = 1111;

    readonly UserStage _stage = Cache.SelectStage.UserStage;
    readonly int _difficulty = Math.Max(Cache.SelectStage.Difficulty, 0);
    readonly UserParty _party;
    readonly SupportCandidate? _support;
    readonly SimpleSoundPlayer _voice;

    QuestDeparture(UserParty party, SupportCandidate? support, SimpleSoundPlayer voice) => (_party, _support, _voice) = (party, support, voice);

    static MenuGameData Cache => MenuGameData.Instance!;

    /// <summary>Whoever calls has checked that the party may go. An error opens its dialog, and the page stays.</summary>
    /// <param name="support">The borrowed unit.</param>
    /// <param name="voice">For what the party's first unit says.</param>
    public static void Start(UserParty party, SupportCandidate? support, SimpleSoundPlayer voice)
    {
        var departure = new QuestDeparture(party, support, voice);
        if (MenuNetworkManager.IsOnline) departure.AskServer();
        else departure.GoOffline();
    }

    void AskServer()
    {
        long[] units = [.. _party.Slots.Select(static slot => slot?.unit_id ?? 0)];
        var lent = _support is null ? null : new QuestFriendData
        {
            id = _support.support_user?.id ?? 0,
            npc_id = _support.support_user?.npc_id ?? 0,
            seq = _support.support_unit?.seq ?? 0,
        };
        InputLock.Lock(MenuNetworkManager.Post_QuestStart(_difficulty, _stage.id, units, lent, _party.seq, MakeReady));
    }

    void MakeReady(JsonRpc.QuestStartRes answer)
    {
        RefreshHeader();
        Cache.ForgetQuestLists();
        // Units lent by the game itself come back without the board that SupportCandidates.OpenBoard has opened.
        var support = _support is { support_user.is_npc: 1 } ? _support : answer.support;
        SetQuest(answer.quest_code, answer.party, support);
        BattleStartManager.InitGameStart(_stage, answer.party, support, answer.quest_code, _difficulty);
        GameStateSave.SaveState(
            LoginController.authid, "", ServerAddress.ContinueID.ToString(CultureInfo.InvariantCulture), "", StageLoader.gameInfo!, out var hash);
        StageLoader.saveHash = hash;
        InputLock.Lock(MenuNetworkManager.Post_QuestSavestateActivate(answer.quest_code, hash, _ => Go(), Stay));
    }

    static void Stay(int error)
    {
        // Whoever stays on the page is in no quest: during one, the game doesn't ask for news.
        Cache.QuestData = new();
        // Else the next title would offer to go on with it. Without an answer it may have begun on the server: then only that offer leads there.
        if (error != Player.system_error) GameStateSave.DeleteState();
    }

    void GoOffline()
    {
        if (Player.GetUser() is { } user) user.action_point -= _stage.normal_cost;
        RefreshHeader();
        Cache.ForgetQuestLists();
        SetQuest(OfflineQuestCode, _party, _support ?? new());
        GameStateSave.DeleteState();
        GameUnitStateSave.DeleteState();
        SwitchScene();
    }

    void SetQuest(int code, UserParty? party, SupportCandidate? support) => Cache.QuestData = new()
    {
        Sequence = QuestSequenceData.QuestSequence.ScenarioBefore,
        QuestCode = code,
        BattleStageMstId = _stage.mst_id,
        BattleParty = party,
        BattleSupport = support,
        Difficulty = _difficulty,
    };

    void Go()
    {
        SwitchScene();
        if (UnitManager.GetUnit(_party.slot1?.unit_id ?? 0) is { } leader && _voice.Alive())
            UnitVoiceManager.PlayVoiceRandom(_voice, leader.mst_id, UnitVoiceCategoryType.QuestStart, null);
    }

    static void SwitchScene() => ScreenFade.Instance?.SwitchScene(QuestSequenceController.SceneName, userBar: false, useFadeMark: true);

    static void RefreshHeader() => Node.Find(SubHeaderParamView.NodeName)?.Get<SubHeaderParamView>()?.UpdateUserParam();
}
