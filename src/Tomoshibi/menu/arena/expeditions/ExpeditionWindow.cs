namespace Tomoshibi;

/// <summary>A look at those who are away: one after the other they pass through the landscape, or practise in it.</summary>
public sealed class ExpeditionWindow : Component
{
    const float MoveSpeed = 60;
    const float TrainingTime = 16;
    const float ActionTiming = 3;

    public FigurePicture Figure = null!;
    public SimpleSoundPlayer Voice = null!;

    /// <summary>From the middle to where nobody is seen any more.</summary>
    public float Reach;

    UnitControllerPose? _model;
    Unit? _unit;
    MstExpedition.Param? _destination;
    bool _isDone;
    float _time;
    float _sinceAction;

    /// <summary>The next one comes without a word: the leader has just said goodbye.</summary>
    public bool IsFirstVoice { get; set; }

    bool IsTraining => _destination is { type: ExpeditionType.Exp };

    /// <param name="done">They are back: the leader stands there and is glad.</param>
    public void Initialize(int mstExpeditionId, bool done)
    {
        (_destination, _isDone, _unit) = (MstExpedition.instance.Search(mstExpeditionId), done, null);
        NextView();
    }

    public void Empty()
    {
        (_destination, _unit, _model) = (null, null, null);
        Figure.Clear();
    }

    protected override void OnFrame()
    {
        if (!_model.Alive() || _isDone) return;

        _time += Time.Delta;
        if (!IsTraining)
        {
            Place(-Reach + _time * MoveSpeed);
            if (_time * MoveSpeed > 2 * Reach) NextView();
            return;
        }

        _sinceAction += Time.Delta;
        if (_sinceAction > ActionTiming)
        {
            _sinceAction = 0;
            _model.PlayMotion("attack", autoIdle: true, autoRotate: false, 0.2f, singleMotion: false);
        }

        if (_time > TrainingTime) NextView();
    }

    void NextView()
    {
        var party = UnitManager.GetUnitTeamList(PartyType.Expedition);
        if (_destination is null || party.Count == 0) return;

        var others = party.FindAll(unit => unit.mst_id != _unit?.mst_id);
        if (others.Count == 0) others = party;
        _unit = _isDone ? party[0] : others[Random.Shared.Next(others.Count)];
        (_model, _time, _sinceAction) = (null, 0, 0);
        Place(_isDone || IsTraining ? 0 : -Reach);
        Figure.Clear();
        Figure.Manager.CreateOnlyUnit(
            AvatarChangeMenuView.GetUnitModelData(_unit), UnitMotionType.Idle, autoIdle: false, onComplete: OnCompleteModelLoadCB);
        if (!_isDone && !IsFirstVoice)
            UnitVoiceManager.PlayVoiceRandom(Voice, _unit.mst_id,
                IsTraining ? UnitVoiceCategoryType.ExpeditionTraining : UnitVoiceCategoryType.ExpeditionSearch, null);
        IsFirstVoice = false;
    }

    void OnCompleteModelLoadCB(UnitControllerPose model)
    {
        if (!this.Alive()) return;

        _model = model;
        if (_isDone || !IsTraining)
            model.PlayMotion(_isDone ? "celebration" : "walk", autoIdle: false, autoRotate: false, 0.2f, singleMotion: false);
    }

    void Place(float x) => Figure.UINode.AnchoredPosition = Figure.UINode.AnchoredPosition with { X = x };
}
