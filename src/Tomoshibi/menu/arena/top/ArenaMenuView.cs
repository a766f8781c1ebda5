/*
 * Shows how the player stands in the arena and leads to the party, the ranking and the rewards.
 * BeginPageIn empties the page and sends for the standing; ShowAnswer stores it later and fills
 * the texts, from the answer itself while a season runs, or from the last cached one between
 * seasons. On each frame Update_RemainTime derives the time, the panels and the buttons from
 * _ArenaRes and _isReceived. Cache carries the season's id, end and points to the party page and
 * the match.
 */
using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The arena: how the player stands in this week's season, and the ways to a match, the ranking and the rewards.</summary>
public sealed partial class ArenaMenuView : SubPageContent
{
    const int AlreadyReceived = 2305;
    const string OutsideRanking = "ランク外";

    public Node _MaxRankPanel = null!;
    public ArenaIcon _GradeIconData = null!;
    public ArenaIcon _NextGradeIconData = null!;
    public Text _PointText = null!;
    public Text _NextGradeMinPt = null!;
    public Text _NextGradePt = null!;
    public Text _GradeText = null!;
    public Text _NextGradeText = null!;
    public Text _Rank = null!;
    public Text _BattleCount = null!;
    public Text _WinCount = null!;
    public Text _Percentage = null!;
    public Button _ButtonReceiveReward = null!;
    public Button _ButtonRanking = null!;
    public Button _ButtonPrepareBattle = null!;

    /// <summary>The first of the arena party.</summary>
    public FigurePicture _Leader = null!;

    /// <summary>
    /// Null until the first answer; as long as it is, Update_RemainTime takes the season for
    /// unknown and keeps match, ranking and reward out of reach.
    /// </summary>
    JsonRpc.ArenaRes? _ArenaRes;

    // What is shown between two seasons: how the last one stood.
    JsonRpc.ArenaRes? _PreArenaRes;

    // The season's rewards have been taken since the page was entered.
    bool _isReceived;

    static MenuGameData Cache => MenuGameData.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Cache.QuestMode = QuestType.Arena;
        Clear_UserInfo();
        // Comes after the clearing, because between seasons it may write 集計中 into _Rank, which
        // Clear_UserInfo would empty again.
        Update_RemainTime();
        MenuNetworkManager.Post_ArenaInfo(ShowAnswer);
        Update_ArenaLeaderView();
        MainMenuButton.Instance?.ClearAllMenu();
        SoundManager.PlayBGM(BGM.ARENA_MAIN);
    }

    /// <summary>The player's own line in the ranking leads to other pages, which the dialog would cover.</summary>
    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => ArenaRankingDialog.Instance?.OnButton_Close();

    public void OnButton_PrepareBattle()
    {
        // Prepares the session before the page changes, with the same edit type under which
        // ArenaFormationPartyView saves.
        Cache.FormationData.Init(PartyEditType.ArenaSelect);
        MainMenuController.Instance?.ChangeMenu_ArenaFormationParty();
    }

    /// <summary>
    /// Success and the AlreadyReceived error both set _isReceived, which hides the button at the
    /// next Update_RemainTime even if the notice is still active. Any other error leaves the flag
    /// as it was, so the player can try again. Only success opens the dialog.
    /// </summary>
    public void OnButton_ReceiveReward() => InputLock.Lock(MenuNetworkManager.Post_ArenaReceiveReward(
        _ =>
        {
            Log.Info("報酬を受け取りました。");
            _isReceived = true;
            if (_ArenaRes is not null) ArenaReceiveRewardDialog.Open(_ArenaRes);
        },
        error => _isReceived |= error == AlreadyReceived));

    public void OnButton_RewardInfo() => ArenaRewardInfoDialog.Open();

    public void OnButton_Ranking() => InputLock.Lock(MenuNetworkManager.Post_ArenaRanking(static answer =>
    {
        if (answer.arena_ranking_data is { } ranking) ArenaRankingDialog.Open(ranking);
    }));

    /// <summary>
    /// The season can end while the page is open, so time and buttons are worked out anew on each
    /// frame.
    /// </summary>
    protected override void OnFrame() => Update_RemainTime();

    void ShowAnswer(JsonRpc.ArenaRes answer)
    {
        TelemetryCall.Attribute("arena_participation", Plain(answer.count_battle));
        TelemetryCall.Attribute("arena_point", Plain(answer.arena_point));
        TelemetryCall.Attribute("arena_rank", Plain(answer.my_rank));
        // Cache is written before the check below, so other pages get the season's data even if
        // this one is gone; everything after the check touches the page itself.
        Cache.ArenaPoint = Cache.ArenaResultPoint = answer.arena_point;
        (Cache.ArenaEndAt, Cache.ArenaId) = (answer.arena_end_at ?? "", answer.arena_id);
        // The player may have left meanwhile.
        if (!this.Alive()) return;

        _ArenaRes = answer;
        if (!IsBetweenSeasons(answer))
        {
            // Stored only while a season runs, so that between seasons it still tells how the last
            // one stood.
            Cache.ArenaInfoRes = answer;
            Update_UserInfo(answer);
            return;
        }

        _PreArenaRes = Cache.ArenaInfoRes;
        // The cached standing counts if it is at most one season older: with 11 cached, answers 11
        // and 12 show it, while 13 shows the empty texts. So does having nothing cached.
        if (_PreArenaRes is not null && answer.arena_id - _PreArenaRes.arena_id < 2) Update_UserInfo(_PreArenaRes);
        else Update_UserInfo_Empty();
    }

    void Update_UserInfo(JsonRpc.ArenaRes standing)
    {
        var points = standing.arena_point;
        var grade = MstArenaRankList.Of(points);
        // Points outside the table are logged, but the page is filled all the same, with ランク外 as
        // the grade.
        if (grade is null) Log.Error($"ランク範囲外：{points}");
        // Grades follow each other by id. Without a grade the search is for id 1; no result means
        // the top is reached, which switches the next grade's icon off and _MaxRankPanel on.
        var next = MstArenaRankList.instance.Search((grade?.id ?? 0) + 1);
        _Rank.Value = standing.my_rank < 1 ? OutsideRanking : $"{standing.my_rank}位";
        _GradeIconData.SetIcon(points);
        _PointText.Value = Points(points);
        _GradeText.Value = grade?.rank ?? OutsideRanking;
        _MaxRankPanel.Active = next is null;
        _NextGradeIconData.Node.Active = next is not null;
        if (next is not null) _NextGradeIconData.SetIcon(next.minRange);
        (_NextGradeText.Value, _NextGradeMinPt.Value) = next is null ? ("", "") : (next.rank, Points(next.minRange));
        // With 1200 points and the next grade from 1500, "300pt" are missing; at the top, or with
        // nothing missing, the text is "- pt".
        var missing = next is null ? 0 : next.minRange - points;
        _NextGradePt.Value = missing < 1 ? "- pt" : Points(missing);
        (_BattleCount.Value, _WinCount.Value) = (Plain(standing.count_battle), Plain(standing.count_win));
        // The average is a fraction: 0.5 becomes "50", and a third is cut to seven digits,
        // "33.33333".
        _Percentage.Value = (standing.average * 100).ToString("G7", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Stands in when there is no usable standing: placeholders tell the player so, where
    /// Clear_UserInfo leaves blanks for the time of waiting.
    /// </summary>
    void Update_UserInfo_Empty()
    {
        _Rank.Value = _GradeText.Value = OutsideRanking;
        _PointText.Value = _NextGradeMinPt.Value = _NextGradePt.Value = "- pt";
        _NextGradeText.Value = _BattleCount.Value = _WinCount.Value = _Percentage.Value = "-";
        _GradeIconData.SetIcon(0);
        _NextGradeIconData.SetIcon(0);
    }

    void Clear_UserInfo()
    {
        _MaxRankPanel.Active = false;
        foreach (var text in new[] { _PointText, _GradeText, _NextGradePt, _NextGradeMinPt, _NextGradeText, _Rank, _BattleCount, _WinCount, _Percentage })
            text.Value = "";
    }

    void Update_ArenaLeaderView()
    {
        // PartyType counts from 1 and the list from 0. A missing party, slot or unit leaves the
        // figure as it is.
        var party = Player.TeamData?.ElementAtOrDefault((int)PartyType.Arena - 1);
        if (UnitManager.GetUnit(party?.slot1?.unit_id ?? 0) is { } leader) _Leader.Show(leader, UnitMotionType.EmoCelebration, autoIdle: true);
    }

    static string Points(int points) => points.ToString("N0", CultureInfo.InvariantCulture) + "pt";

    static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
