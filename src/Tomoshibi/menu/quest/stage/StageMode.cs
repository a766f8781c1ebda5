namespace Tomoshibi;

/// <summary>
/// The road through a section: a place for each of its stages, lit as far as the player has come, with the party's first unit on
/// it and the section's reward above its end. Each array has an entry for each of the five places.
/// </summary>
public sealed class StageMode : Component
{
    public Node[] _ProgressActive = [];
    public Node[] _ProgressCurrent = [];
    public Text _AP = null!;
    public QuestProgressModel _QuestProgressModel = null!;
    public Node[] _ProgressRoot = [];
    public Node[] _StageNamesActiveRoot = [];
    public Node[] _StageNamesClearRoot = [];
    public Text[] _StageNamesActive = [];
    public Text[] _StageNamesDisActive = [];
    public Text[] _StageNamesCleared = [];

    /// <summary>The light on the way to each place.</summary>
    public Node[] _StageRoads = [];

    public UINode _ClearStamp = null!;
    public TweenScale _TweenSectionEnd_Scale = null!;
    public TweenAlpha _TweenSectionEnd_Alpha = null!;
    public UINode _RewardRoot = null!;
    public UISA.Icon _RewardIcon = null!;
    public Text _RewardAmount = null!;
    public Node _GotItem = null!;

    /// <summary>From the last place to the stamp, which lies beside the reward: there it hides only sky.</summary>
    public const float StampAside = 106;

    const float StampHeight = 514;

    enum ButtonState { Hidden, Reached, Current }

    public void Reset()
    {
        for (var place = 0; place < _ProgressRoot.Length; place++) SetButtonState(place, ButtonState.Hidden);
    }

    public void SetCost(int cost) => _AP.Value = $"{cost}";

    /// <summary>Whether that slot of the section has no stage to play.</summary>
    public static bool GetIsDummy(UserSection section, int slot) =>
        section.stages?.ElementAtOrDefault(slot) is not { } stage || StageManager.IsFiller(stage);

    public void SetProgress(UserSection section)
    {
        var isCleared = StageManager.GetSectionClear(section);
        _ClearStamp.Active = isCleared;
        _QuestProgressModel.Node.Active = !isCleared;

        var progress = StageManager.GetStageProgressFromSection(section, 0);
        // Stages fill the road from its start, whatever slots lie between them.
        var place = 0;
        for (var slot = 0; slot < StageManager.MainQuestStageMax; slot++)
            if (!GetIsDummy(section, slot)) SetProgress_Active(section, isCleared, progress, slot, place++);
        _ClearStamp.AnchoredPosition = new(StageRoad.Places[Math.Max(place - 1, 0)].X + StampAside, StampHeight);
        while (place < StageManager.MainQuestStageMax) SetProgress_DisActive(place++);

        _QuestProgressModel.SetPosition(StageManager.GetStageProgressFromSectionExceptDummy(section, 0));
        _RewardRoot.AnchoredPosition = new((StageManager.GetStageNumFromSection(section, 0) - 1) * _RewardRoot.Size.X, 0);
    }

    public void SetReward(MstSection.Param mstSection, UserSection section)
    {
        UpdateUI_Reward(mstSection.lapRewardType1, mstSection.lapRewardId1, mstSection.lapRewardnum1);
        _GotItem.Active = StageManager.GetSectionClear(section);
    }

    public void UpdateUI_Reward(RewardType type, int mst_id, int amount)
    {
        var hasReward = type != RewardType.None;
        _RewardRoot.Active = _RewardIcon.Node.Active = _RewardAmount.Node.Active = hasReward;
        if (!hasReward) return;

        _RewardAmount.Value = $"×{amount}";
        // The last section's reward may still be seen, or on its way.
        _RewardIcon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadReward);
        if (IconManager.GetResourceName(type, mst_id) is { Length: > 0 } name) IconManager.LoadIcon(name, OnLoadReward);
    }

    /// <summary>The leader goes on to the next place.</summary>
    public void MoveToStage(int progress, float duration) => _QuestProgressModel.MoveToStage(progress, duration);

    /// <summary>The section is done: a stamp comes down beside what it brings.</summary>
    public void EndSection()
    {
        _QuestProgressModel.Node.Active = false;
        _ClearStamp.Active = true;
        _TweenSectionEnd_Scale.JumpToStart();
        _TweenSectionEnd_Alpha.JumpToStart();
        _TweenSectionEnd_Scale.PlayForward();
        _TweenSectionEnd_Alpha.PlayForward();
    }

    protected override void OnCreated() => Reset();

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadReward);

    void OnLoadReward(IconDataRef? icon)
    {
        if (icon is null) return;

        _RewardIcon.IconDataRef = icon;
        _RewardIcon.overrideRarityIndex = _RewardIcon.overrideFrameIndex = _RewardIcon.overrideClassIndex = -1;
    }

    void SetProgress_Active(UserSection section, bool isClear, int advance, int slot, int place)
    {
        var stage = section.stages![slot];
        if (MstStage.instance.Search(stage.mst_id) is not { } row) return;

        _ProgressRoot[place].Active = true;
        SetButtonState(place, advance < slot ? ButtonState.Hidden : advance == slot && !isClear ? ButtonState.Current : ButtonState.Reached);
        _StageRoads[place].Active = isClear || advance >= slot;
        _StageNamesClearRoot[place].Active = stage.cleared;
        _StageNamesActiveRoot[place].Active = advance >= slot;
        _StageNamesActive[place].Value = _StageNamesDisActive[place].Value = _StageNamesCleared[place].Value = row.title;
    }

    void SetProgress_DisActive(int place)
    {
        _ProgressRoot[place].Active = _StageRoads[place].Active = false;
        _StageNamesClearRoot[place].Active = _StageNamesActiveRoot[place].Active = false;
    }

    void SetButtonState(int place, ButtonState state)
    {
        _ProgressActive[place].Active = state != ButtonState.Hidden;
        _ProgressCurrent[place].Active = state == ButtonState.Current;
    }
}
