namespace Tomoshibi;

/// <summary>A unit that can be borrowed, and who lends it.</summary>
public sealed class SupportSelectDetail : Component
{
    public UnitIcon _UnitIcon = null!;
    public Text _UnitName = null!;
    public Text _PlayerName = null!;
    public Text _PlayerLevel = null!;
    public Text _LastLoginTime = null!;

    /// <summary>What the player gains by choosing it.</summary>
    public Text _FriendPoint = null!;

    /// <summary>What the unit fights with.</summary>
    public UnitSkillView _Skills = null!;

    /// <summary>What it does for the whole party, if a friend lends it.</summary>
    public Text _SupportSkill = null!;

    public Node _FriendIcon = null!;
    public Node _NpcIcon = null!;
    public MemoriaSelectIcon _Memoria1 = null!;
    public MemoriaSelectIcon _Memoria2 = null!;
    public Button _Button = null!;

    /// <summary>Lies over whom the stage doesn't admit.</summary>
    public Node _NotActiveMask = null!;

    public SupportCandidate? SupportCandidate { get; private set; }

    public void SetItemData(SupportCandidate candidate)
    {
        SupportCandidate = candidate;
        var (user, slot) = (candidate.support_user, candidate.support_unit);
        _UnitIcon.SetItemData(slot?.unit, UnitSort.Type.Level, 0);
        _UnitName.Value = UnitManager.GetName(slot?.unit?.mst_id ?? 0);
        _PlayerName.Value = user?.name ?? "";
        _PlayerLevel.Value = $"{user?.level ?? 0}";
        _LastLoginTime.Value = GameCalculation.GetLastLogin(user?.logged_in_at);
        _FriendPoint.Value = $"+{user?.friend_point ?? 0}";
        _FriendPoint.Node.Parent!.Active = user is { friend_point: > 0 };
        _FriendIcon.Active = user is { is_friend: 1 };
        _NpcIcon.Active = user is { is_npc: 1 };
        ShowSkills(slot?.unit, user);
        Show(_Memoria1, slot?.memoria1);
        Show(_Memoria2, slot?.memoria2);
        var isBlocked = slot?.unit is { } unit && IsBlocked(unit);
        (_NotActiveMask.Active, _Button.Interactable) = (isBlocked, !isBlocked);
    }

    public void OnTap() => SupportSelectView.Instance?.OnButton_SelectSupport(this);

    /// <summary>Shows who lends the unit, if it isn't the game itself.</summary>
    public void OnHold()
    {
        if (SupportCandidate?.support_user is { is_npc: 0 } user) PlayerProfileDialog.Visit(user.id);
    }

    /// <summary>Whether the stage refuses the unit in any party. Limits that other members can still meet are checked with the whole party.</summary>
    static bool IsBlocked(Unit unit) =>
        MstUnit.instance.Search(unit.mst_id) is { } row
        && StageManager.GetStageLimit(MenuGameData.Instance!.SelectStage.mst_id) is { } limit
        && (limit.unitConditionsType, limit.limitType)
            is not ((UnitConditionsType.AnyUnit, LimitType.Passing) or (UnitConditionsType.Allunit, LimitType.Failing))
        && !StageManager.GetIsUnitAbleToEntry(limit, row);

    void ShowSkills(Unit? unit, SupportUser? user)
    {
        _Skills.Node.Active = unit is not null;
        _SupportSkill.Value = "";
        if (unit is null) return;

        _Skills.SetParams(unit);
        var texts = MstUnitText.instance.Search(UnitManager.GetSeriesID(unit.mst_id));
        var isFriend = user is { is_friend: 1 };
        if (isFriend) _SupportSkill.Value = texts?.supportSkillText ?? "";
        else if (user is { is_npc: 0 }) _SupportSkill.Value = $"フレンドになると「{texts?.supportSkill}」が使えます。";
        _SupportSkill.Color = isFriend ? Theme.Cream : Theme.Moonlight;
    }

    static void Show(MemoriaSelectIcon icon, Memorial? memoria)
    {
        icon.Node.Active = memoria is not null;
        icon.SetItemData(memoria, MemoriaSort.Type.Level, 0);
    }
}
