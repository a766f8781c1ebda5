using Tomoshibi.Game.Common;

namespace Tomoshibi;

// How long the season still lasts, and what can be done meanwhile.
public sealed partial class ArenaMenuView
{
    static readonly Color s_lastDay = new(212 / 255f, 29 / 255f, 29 / 255f, 150 / 255f);
    static readonly Color s_quiet = new(0, 0, 0, 150 / 255f);

    /// <summary>The results are being counted.</summary>
    public Node _TotalingPanel = null!;

    public Image _TimelimitPanel = null!;
    public TweenAlpha _TimelimitBlink = null!;
    public Text _RemainingTimeText = null!;

    /// <summary>The time that is left, in the largest units that matter.</summary>
    public static string TextOf(TimeSpan left) => left switch
    {
        { Days: > 0 } => $"残り {left.Days}日 {left.Hours}時間",
        { Hours: > 0 } => $"残り {left.Hours}:{left.Minutes}:{left.Seconds:D2}",
        _ => $"残り {left.Minutes}:{left.Seconds:D2}",
    };

    static bool IsBetweenSeasons(JsonRpc.ArenaRes standing) =>
        TimeUtil.IsNullOrEmpty(standing.arena_end_at) || TimeUtil.IsInTerm(standing.arena_end_at, standing.arena_next_start_at);

    void Update_RemainTime()
    {
        var isKnown = !string.IsNullOrEmpty(_ArenaRes?.arena_end_at) && !string.IsNullOrEmpty(_ArenaRes.arena_next_start_at);
        var isRunning = isKnown && !IsBetweenSeasons(_ArenaRes!);
        _ButtonPrepareBattle.Interactable = _ButtonRanking.Interactable = isRunning;
        _TotalingPanel.Active = isKnown && !isRunning;
        // A season that has ended since brings other rewards than those that the answer tells of.
        var hasReward = isRunning && TimeUtil.IsInTerm(_ArenaRes!.arena_end_at) && !_isReceived
            && Player.GetUserNotices(NoticeType.ArenaReward)?.Any(static notice => notice.is_active > 0) == true;
        _ButtonReceiveReward.Node.Active = _ButtonReceiveReward.Interactable = hasReward;
        if (isRunning)
        {
            ShowTimeLeft(TimeUtil.GetRemainingTimeFromNow(_ArenaRes!.arena_end_at));
            return;
        }

        ShowBlink(false);
        _RemainingTimeText.Value = isKnown ? "集計中" : "あと 00:00:00";
        if (!isKnown) return;

        Cache.ArenaId = -1;
        if (_PreArenaRes is null) _Rank.Value = "集計中";
    }

    void ShowTimeLeft(TimeSpan left)
    {
        // The season has ended under the player's eyes: the page asks again when it is next entered.
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        _RemainingTimeText.Value = TextOf(left);
        ShowBlink(left < TimeSpan.FromDays(1));
    }

    void ShowBlink(bool isLastDay)
    {
        _TimelimitPanel.Color = isLastDay ? s_lastDay : s_quiet;
        if (isLastDay == _TimelimitBlink.IsPlaying) return;

        if (isLastDay) _TimelimitBlink.PlayForward();
        else
        {
            _TimelimitBlink.Stop();
            _TimelimitBlink.JumpToEnd();
        }
    }
}
