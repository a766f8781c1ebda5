namespace Tomoshibi;

/// <summary>The first unit of the party for quests, walking along the road of the stage page as the player comes on.</summary>
public sealed class QuestProgressModel : Component
{
    public FigurePicture _Figure = null!;

    /// <summary>The road's places, the first one first.</summary>
    public UINode[] _ProgressPositions = [];

    UnitControllerPose? _LoadedModel;

    /// <summary>Stands on a place.</summary>
    public void SetPosition(int progress)
    {
        if (progress >= 0 && progress < _ProgressPositions.Length) UINode.AnchoredPosition = _ProgressPositions[progress].AnchoredPosition;
    }

    /// <summary>Walks to a place from the one before.</summary>
    public void MoveToStage(int stage_progress, float duration)
    {
        if (stage_progress < 0 || stage_progress >= _ProgressPositions.Length) return;

        var start = _ProgressPositions[Math.Max(stage_progress - 1, 0)].AnchoredPosition;
        StartRoutine(MoveToStageCore(start, _ProgressPositions[stage_progress].AnchoredPosition, duration));
    }

    public static Unit? GetSelectBattlePartyFirstUnit()
    {
        var number = (int)PartySelectSaveLoader.LoadSelectParty(PartyEditType.PartySelect);
        return GetSelectBattlePartyFirstUnit(Player.TeamData?.ElementAtOrDefault(number - 1)) ?? Player.units?.FirstOrDefault();
    }

    public static Unit? GetSelectBattlePartyFirstUnit(UserParty? party) =>
        party?.Slots.Select(static slot => Player.SearchUnit(slot?.unit_id ?? 0)).FirstOrDefault(static unit => unit is not null);

    protected override void OnShown() => StartRoutine(Appear());

    IEnumerator Appear()
    {
        // The figure's node is shown after this one, so its motion has to wait for a frame.
        yield return null;
        if (_LoadedModel.Alive())
        {
            PlayMotion();
            yield break;
        }

        _Figure.Manager.Release();
        if (GetSelectBattlePartyFirstUnit() is { } unit)
        {
            _Figure.Manager.CreateOnlyUnit(
                AvatarChangeMenuView.GetUnitModelData(unit), UnitMotionType.Idle, autoIdle: false, onComplete: OnModelLoadComplete);
        }
    }

    void OnModelLoadComplete(UnitControllerPose model)
    {
        if (!IsShown) return;

        _LoadedModel = model;
        PlayMotion();
    }

    void PlayMotion() => _LoadedModel!.PlayMotion("walk", autoIdle: false, autoRotate: false, 0.2f, singleMotion: false);

    IEnumerator MoveToStageCore(Vector2 start, Vector2 end, float duration)
    {
        var startedAt = Time.RealNow;
        while (Time.RealNow - startedAt is var elapsed && elapsed < duration)
        {
            UINode.AnchoredPosition = Vector2.Lerp(start, end, (float)elapsed / duration);
            yield return null;
        }

        UINode.AnchoredPosition = end;
    }
}
