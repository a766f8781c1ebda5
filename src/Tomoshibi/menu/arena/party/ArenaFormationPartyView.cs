/*
 * Runs the page on which the arena party is chosen, saved and sent into a match. BeginPageIn turns
 * the shared session to the arena party and draws it; BeginPageOut hands the choice to
 * PartySelectSaveLoader. The start button leads through OnButtonArenaStart, GoWithPresent and
 * ArenaStart to a request, and Meet turns its answer into a battle. The opponent travels by way of
 * Cache.
 */
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The four who fight in the arena. Once the party is saved, it can meet an opponent.</summary>
public sealed class ArenaFormationPartyView : PartyPage
{
    /// <summary>How many fight in the arena.</summary>
    public const int Members = 4;

    const int ArenaStage = 8010100;

    public Node _Button_StartArena = null!;

    public override bool IsEdited
    {
        get => Session.IsEdited;
        // One value drives three things: an edited party has the save button active and the start
        // button not, so a match can begin only from a saved party.
        set => (Session.IsEdited, _SaveButton.Active, _Button_StartArena.Active) = (value, value, !value);
    }

    protected override MenuUnitSelectData.RootType UnitRoot => MenuUnitSelectData.RootType.ArenaFormationParty;
    protected override MenuMemoriaSelectData.RootType MemoriaRoot => MenuMemoriaSelectData.RootType.ArenaFormationParty;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Opened by its address, the page has no session yet.
        if (Session.NowTeamData is null) Session.Init(PartyEditType.ArenaSelect);
        RememberPlaces();
        // Not idle, though it assigns the session's own value: the setter brings the two buttons
        // in line with it.
        IsEdited = Session.IsEdited;
        Session.ChangeParty(PartyType.Arena);
        if (Session.NowTeamData is not { } party) return;

        ShowCards(party);
        UpdateALL();
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) =>
        PartySelectSaveLoader.SaveSelectParty(PartyEditType.ArenaSelect, PartyType.Arena);

    public void OnButtonArenaStart()
    {
        // A match needs at least 1 point; with 0 the player is offered recovery and no request is
        // sent.
        if (UserManager.BattlePoint < 1)
        {
            ConfirmDialog.OpenReply("クエスト制限", "闘気が足りないため、出撃できません。\n闘気を回復しますか？", static yes =>
            {
                if (yes) BPRecoveryDialog.Open();
            });
            return;
        }

        if (Session.NowTeamData is { } party) GoWithPresent(party, ArenaStart);
    }

    protected override void BackToOtherMenu() => MainMenuController.Instance?.ChangeMenu_ArenaMain();

    void ArenaStart(UserParty party)
    {
        if (Player.offline)
        {
            Log.Info("通信なしの時は、何もせず終了");
            return;
        }

        if (!CanFight(party, hasGuest: false)) return;

        // A season that has ended meanwhile has no matches any more.
        if (!TimeUtil.IsNullOrEmpty(Cache.ArenaEndAt) && TimeUtil.GetRemainingTimeFromNow(Cache.ArenaEndAt) <= TimeSpan.Zero) Cache.ArenaId = -1;
        // The lambda carries the party that has passed CanFight on to Meet.
        InputLock.Lock(MenuNetworkManager.Post_ArenaStart(Cache.ArenaId, answer => Meet(party, answer)));
    }

    /// <summary>
    /// A missing opponent or team in the answer becomes an empty one, so the battle gets no null
    /// team.
    /// </summary>
    void Meet(UserParty party, JsonRpc.ArenaStartRes answer)
    {
        (Cache.ArenaEnemyUser, Cache.ArenaEnemyTeam) = (answer.enemy_user ?? new(), answer.enemy_team ?? []);
        BattleStartManager.InitArenaGameStart(ArenaStage, party, Cache.ArenaEnemyTeam, answer.quest_code);
        BattleStartManager.DoArenaGameStart();
        // An empty first slot asks for unit 0, and no voice is played if none is found. The answer
        // comes late, so _Voice may be gone by now.
        if (UnitManager.GetUnit(party.slot1?.unit_id ?? 0) is { } leader && _Voice.Alive())
            UnitVoiceManager.PlayVoiceRandom(_Voice, leader.mst_id, UnitVoiceCategoryType.QuestStart, null);
        TelemetryCall.Event("arena", "join");
    }
}
