namespace Tomoshibi;

/// <summary>Reveals the drawn things one after the other, each in two steps: a burst of light, then its card.</summary>
public sealed class SummonsSceneResult : SummonsScene
{
    // For so many seconds after the light has ended by itself, a tap is still meant for it.
    const double TapForTheLight = 0.5;

    enum StepState { Step1, Step2 }

    public SummonsResultSceneStep1 _Step1 = null!;
    public SummonsResultSceneStep2 _Step2 = null!;

    /// <summary>Only what is new or rare is worth a card.</summary>
    public bool _IsNewOnly;

    List<SummonsReward> _Rewards = [];
    SummonsReward? _ActiveReward;
    StepState _State;
    int _Index;
    bool _IsSceneEnd;

    /// <summary>Until then no tap is meant for the card.</summary>
    double _cardFrom = double.NegativeInfinity;

    public override bool IsSceneEnd => _IsSceneEnd;

    public SummonsReward? ActiveReward => _ActiveReward;

    public override void Initialize() => _IsSceneEnd = false;

    public override void Release() => _Rewards = [];

    public override void EffectStart(List<SummonsReward> rewards)
    {
        Node.Active = true;
        (_Rewards, _Index) = (rewards, 0);
        ChangeState(StepState.Step1);
    }

    public override void OnTapScreen()
    {
        if (_State == StepState.Step2 && Time.Now < _cardFrom) return;

        if (_State == StepState.Step1) ShowCard(TapShield.DoubleTap);
        else if (CheckNextReward()) ChangeState(StepState.Step1);
        else _IsSceneEnd = true;
    }

    public SummonsReward? NextReward() => CheckNextReward() ? _Rewards[_Index++] : null;

    /// <summary>Goes on to the next one that will be shown, and says whether there is one.</summary>
    public bool CheckNextReward()
    {
        while (_IsNewOnly && _Index < _Rewards.Count && !IsNotable(_Rewards[_Index])) _Index++;
        return _Index < _Rewards.Count;
    }

    protected override void OnFrame()
    {
        if (_IsSceneEnd || _State != StepState.Step1 || !_Step1.IsStepEnd) return;

        ShowCard(TapForTheLight);
    }

    static bool IsNotable(SummonsReward reward) => reward.new_flag || reward is { type_id: not RewardType.Memoria, rarity: >= 3 };

    void ShowCard(double secondsWithoutTaps)
    {
        _cardFrom = Time.Now + secondsWithoutTaps;
        ChangeState(StepState.Step2);
    }

    void ChangeState(StepState state)
    {
        Log.Info($"ChangeState = {state}");
        _Step1.Stop();
        _Step2.Release();
        _State = state;
        if (state == StepState.Step1)
        {
            _ActiveReward = NextReward();
            if (_ActiveReward is null) _IsSceneEnd = true;
            else _Step1.StartEffect(_ActiveReward);
        }
        else if (_ActiveReward is not null)
        {
            _Step2.StartEffect(_ActiveReward);
        }
    }
}
