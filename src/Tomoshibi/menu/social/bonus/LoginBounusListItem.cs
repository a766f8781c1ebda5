/*
 * Shows one day of a bonus sheet with its reward and a stamp for what has been got. BuildDay makes
 * the cell, SetItemData fills it and remembers whether it is today's, and PlayGet then lets the
 * stamp fall on that day. SetItemData has to come before PlayGet, which does nothing on other
 * days.
 */
namespace Tomoshibi;

/// <summary>A day of a bonus sheet.</summary>
public sealed class LoginBounusListItem : RewardIcon
{
    public readonly record struct ViewData(int Day, RewardType RewardType, int TargetId, int Amount, bool Get, bool Today, bool Picup);

    public Text _DayText = null!;

    /// <summary>Stamped over what the player has already got.</summary>
    public UINode _GetView = null!;

    /// <summary>Falls onto today's reward.</summary>
    public TweenScale _GetAnimationPresent = null!;

    public Node _EffectBright = null!;
    public Node _TodayFrame = null!;

    bool _isToday;

    /// <summary>
    /// LoginBounusDialog passes Get as false for today, so the stamp stays hidden until PlayGet
    /// brings it.
    /// </summary>
    public void SetItemData(ViewData data)
    {
        _isToday = data.Today;
        _DayText.Value = $"{data.Day}日目";
        _TodayFrame.Active = data.Today;
        _EffectBright.Active = data.Picup;
        _GetView.Active = data.Get;
        // One still sees what came today: its stamp is small, and stands in the corner.
        _GetView.LocalScale = new(data.Today ? 0.5f : 1);
        // Both places are written out, so a cell that is filled again does not keep the corner of
        // an earlier today.
        _GetView.AnchoredPosition = data.Today ? new(22, -20) : new(0, -2);
        LoadRewardIcon(data.RewardType, data.TargetId, data.Amount);
    }

    public void PlayGet()
    {
        if (!_isToday) return;

        _GetView.Active = true;
        _GetAnimationPresent.JumpToStart();
        _GetAnimationPresent.PlayForward();
    }

    public static LoginBounusListItem BuildDay()
    {
        const float Width = 126, Height = 132;
        var icon = IconTemplate.Icon(72);
        var check = Theme.Picture("IconCheck", Theme.Flame).Sized(58, 58);
        // The tween sits on the check mark inside the stamp. SetItemData sets the scale of the
        // stamp itself, and on one node the two would overwrite each other.
        var fall = check.Node.Add(new TweenScale { From = new(2.6f), Duration = 0.3f, Ease = Ease.OutBack });
        var stamp = Theme.Frame("PlatePlain").Sized(76, 76).At(Point.Center, 0, -2).With(check);
        stamp.Color = Theme.Night.WithAlpha(0.6f);
        var bright = Theme.Frame("PanelRow").Filling();
        bright.Color = Theme.Gold;
        var frame = Theme.Frame("Selection").Filling(-6, -6, -6, -6);
        // These pictures lie in the same cell as the icon and must not catch its taps.
        frame.RaycastTarget = bright.RaycastTarget = stamp.RaycastTarget = false;
        var day = new LoginBounusListItem
        {
            _Icon = icon,
            _Amount = Theme.Label("", Theme.SmallText).Sized(Width, 24).At(Point.Bottom, 0, 2),
            _DayText = Theme.Label("", Theme.SmallText, Theme.FaintInk).Sized(Width, 24).At(Point.Top, 0, -4),
            _GetView = stamp.UINode,
            _GetAnimationPresent = fall,
            _EffectBright = bright.Node,
            _TodayFrame = frame.Node,
        };
        return Theme.Frame("PanelRow").Sized(Width, Height).With(bright, icon.At(Point.Center, 0, -2), day._DayText, day._Amount, frame, stamp).Node.Add(day);
    }
}
