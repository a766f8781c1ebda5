/*
 * Runs the login bonus dialog as one coroutine, sheet after sheet. Open brings up the dialog,
 * stores the callback and starts ShowAll, which takes from ViewsOf the sheets that can be shown.
 * Each sheet is a function that asks for its background, fills its list view and returns it;
 * ShowAll then waits for the picture, plays the tween and the effect, and waits for a tap.
 * OnLoadBackGround and OnTap let the coroutine go on by changing _hasBackground and _PressView.
 * With no sheet to show, the dialog closes after one frame.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>
/// Shows what the player has got for coming back: the beginners' days, the sheet of the month, campaigns, one after the other.
/// The server has put it all into the gift box already.
/// </summary>
public sealed class LoginBounusDialog : GeneralDialogBase<LoginBounusDialog>
{
    internal const string PrefabName = "PrefabLoginBonusDialog";
    const int MaxRewardNum = 15;

    // A picture that doesn't come doesn't keep the player from the camp.
    const float LongestLoad = 5;

    public float _EffectWaitForSecond = 0.6f;
    public TweenAlpha _TweenFloat = null!;
    public UISA.Icon _BGImage = null!;
    public UISA.Icon _CharaIcon = null!;
    public LoginBonusListView _BeginnerBonusView = null!;
    public LoginBonusListView _DailyBonusView = null!;
    public LoginBonusListView _SpecialBonusView = null!;
    public Text _LoginCountText = null!;

    /// <summary>The number of the sheet that the days are on.</summary>
    public Text _SeatCountText = null!;

    /// <summary>Hangs on the sheet when today is a special day.</summary>
    public Node _SpecialBonus = null!;

    /// <summary>Shown while a tap leads on.</summary>
    public Node _PressView = null!;

    /// <summary>Keeps the camp out of sight between two sheets.</summary>
    public Node _Night = null!;

    Routine? _showing;
    Routine? _watching;
    /// <summary>
    /// An answer without a picture sets this too, so that it ends the wait in ShowAll at once.
    /// </summary>
    bool _hasBackground;

    /// <summary>
    /// Goes by the ids alone. ViewsOf also looks for the rows in the tables, so true can still lead
    /// to a dialog without sheets.
    /// </summary>
    public static bool CheckLoginBonusInfo(LoginBonusInfo? info) =>
        info is not null && (info.beginner_bonus is { id: > 0 } || info.daily_bonus is { id: > 0 } || info.special_bonus?.Any(static bonus => bonus.id > 0) == true);

    /// <param name="call_back">Called when everything has been seen.</param>
    public static bool Open(LoginBonusInfo login_bonus_info, Action call_back)
    {
        if (!Open(PrefabName, PrefabController.DirType.Dialog, true) || Registered is not { } dialog)
        {
            // No dialog will run that could report its end, so the caller is sent on from here.
            call_back();
            return false;
        }

        dialog.SetCallBack(call_back);
        // An earlier run on the same dialog would switch the same views as the new one.
        dialog.StopRoutine(dialog._showing);
        dialog._showing = dialog.StartRoutine(dialog.ShowAll(login_bonus_info));
        return true;
    }

    /// <summary>
    /// ShowAll waits for this node to go out. A tap before it is lit changes nothing and is not
    /// remembered.
    /// </summary>
    public void OnTap() => _PressView.Active = false;

    protected override void Initialize() => _PressView.Active = _Night.Active = false;

    IEnumerator ShowAll(LoginBonusInfo info)
    {
        _LoginCountText.Value = $"{info.total_login_day}日";
        // A dialog can't be closed before its first frame.
        yield return null;
        // The array has the tables searched once and gives the number of sheets that _Night needs.
        var shows = ViewsOf(info).ToArray();
        foreach (var (place, show) in shows.Index())
        {
            foreach (var view in new[] { _BeginnerBonusView, _DailyBonusView, _SpecialBonusView }) view.Node.Active = false;
            _CharaIcon.Node.Active = false;
            // A character picture still on its way from the daily sheet would otherwise light the
            // icon on the next one.
            IconManager.DelegateUnlink(OnLoadChara);
            var shown = show();
            for (var end = Time.RealNow + LongestLoad; !_hasBackground && Time.RealNow < end;) yield return null;

            _TweenFloat.JumpToStart();
            _TweenFloat.PlayForward();
            yield return Wait.Until(() => !_TweenFloat.IsPlaying);
            // Of three sheets the first two set this and the third clears it, so the last tween
            // back uncovers what lies behind.
            _Night.Active = place < shows.Length - 1;
            shown.GetEffectPlay();
            yield return Wait.Seconds(_EffectWaitForSecond);
            _PressView.Active = true;
            while (_PressView.Active) yield return null;

            _TweenFloat.PlayBackward();
            yield return Wait.Until(() => !_TweenFloat.IsPlaying);
        }

        CloseDialog();
    }

    /// <summary>The sheets whose rows are in the tables.</summary>
    IEnumerable<Func<LoginBonusListView>> ViewsOf(LoginBonusInfo info)
    {
        // Functions are handed out, not views: calling one changes the dialog, which must wait for
        // the sheet's turn.
        if (info.beginner_bonus is { id: > 0 } first && MstLoginBeginnerBonus.instance.Search(first.id) is { } day) yield return () => ShowBeginner(day);
        // The sheet must be full: sheet 2 needs 30 rows in the table and is left out with 29.
        if (info.daily_bonus is { id: > 0, sheet_num: > 0 } daily && MstLoginBonus.instance.Search(daily.id) is { } today
            && MstLoginBonus.instance.list.Count >= daily.sheet_num * MaxRewardNum) yield return () => ShowDaily(today, daily.sheet_num);
        foreach (var bonus in info.special_bonus ?? [])
            if (MstLoginSpecialBonus.instance.Search(bonus.id) is { } campaign) yield return () => ShowSpecial(campaign, bonus.day);
    }

    LoginBonusListView ShowBeginner(MstLoginBeginnerBonus.Param today)
    {
        LoadBackground(_BeginnerBonusView, 0);
        // Ids count the days: with today.id 3, rows 1 and 2 are got, row 3 is today's and later
        // ones are still to come.
        _BeginnerBonusView.Show(today.message, 0, MstLoginBeginnerBonus.instance.list.Select(row =>
            new LoginBounusListItem.ViewData(row.id, row.typeId, row.targetId, row.amount, row.id < today.id, row.id == today.id, false)));
        return _BeginnerBonusView;
    }

    LoginBonusListView ShowDaily(MstLoginBonus.Param today, int sheet)
    {
        LoadBackground(_DailyBonusView, 0);
        _SeatCountText.Value = $"{sheet}枚目";
        _SpecialBonus.Active = today.special;
        // Whoever isn't named is the first.
        IconManager.LoadIcon(ResourceNames.LoginBonusChara(_DailyBonusView._Kind, Math.Max(today.charaId, 1)), OnLoadChara);
        _DailyBonusView.Show(today.message, 0, MstLoginBonus.instance.list.Skip((sheet - 1) * MaxRewardNum).Take(MaxRewardNum).Select(row =>
            new LoginBounusListItem.ViewData(row.id, row.typeId, row.targetId, row.amount, row.id < today.id, row.id == today.id, row.pickup > 0)));
        return _DailyBonusView;
    }

    /// <summary>A day with two rewards has two places.</summary>
    LoginBonusListView ShowSpecial(MstLoginSpecialBonus.Param campaign, int today)
    {
        LoadBackground(_SpecialBonusView, campaign.id);
        // Each day is joined with the rewards of its group. Day 3 with two rewards gives two
        // entries numbered 3; a day whose group is empty gives none.
        _SpecialBonusView.Show(campaign.description, campaign.id,
            from day in MstLoginSpecialBonusList.instance.list
            where day.mstLoginSpecialId == campaign.id
            from reward in MstLoginSpecialBonusReward.instance.list
            where reward.groupId == day.rewardGroupId
            select new LoginBounusListItem.ViewData(
                day.loginBonusNum, reward.typeId, reward.targetId, reward.amount, day.loginBonusNum < today, day.loginBonusNum == today, false));
        return _SpecialBonusView;
    }

    void LoadBackground(LoginBonusListView view, int id)
    {
        // Cleared before the request, since clearing it afterwards would wipe out an answer that
        // came at once.
        _hasBackground = false;
        IconManager.LoadIcon(ResourceNames.LoginBonusBG(view._Kind, id), OnLoadBackGround);
        // WaitForBackground has no time limit, so a watch left from the sheet before is ended
        // here.
        StopRoutine(_watching);
        _watching = StartRoutine(GameController.WatchDownloads(this, WaitForBackground()));
    }

    IEnumerator WaitForBackground()
    {
        yield return Wait.Until(() => _hasBackground);
    }

    void OnLoadBackGround(IconDataRef? icon)
    {
        _BGImage.IconDataRef = icon;
        _hasBackground = true;
    }

    void OnLoadChara(IconDataRef? icon)
    {
        _CharaIcon.Node.Active = icon is not null;
        _CharaIcon.IconDataRef = icon;
    }

    protected override void OnDestroyed()
    {
        // A picture may arrive after the dialog is gone, and the handlers write to its nodes.
        IconManager.DelegateUnlink(OnLoadBackGround);
        IconManager.DelegateUnlink(OnLoadChara);
    }
}
