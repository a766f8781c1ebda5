namespace Tomoshibi;

/// <summary>
/// How far a unit's bond has grown: five bars, one for each level, that fill one after the other. The events of each bar are
/// bound to <see cref="OnGaugeFinished_CB"/>.
/// </summary>
public sealed class UnitFriendshipGauge : Component
{
    const float Speed = 0.005f;
    const int Pause = 5; // fixed steps between two bars

    public UIGaugeSlider[] _Sliders = [];
    public Text _NextExpTxt = null!;

    /// <summary>The bond has reached a new level.</summary>
    public Signal<int> _OnLevelUpEvent = new();

    readonly ProgressValue _ProgressValue = new();
    readonly List<UIGaugeSlider> _MoveGauges = [];
    int _AnimIndex;
    int _MaxLevel;
    int _MstUnitID;
    int _BeforeExp;
    int _AddExp;
    int _Level;
    int _NextExp = -1;

    /// <summary>A bar has still to come to its end.</summary>
    public bool IsMoving => _AnimIndex < _MoveGauges.Count && _MoveGauges[^1].GaugeState != UIGaugeSlider.State.Finished;

    /// <summary>The bond's level after the gain.</summary>
    public int GetAttainedLevel() => _ProgressValue.After.Level;

    /// <summary>Shows where the bond stood, and lets it grow by the gain.</summary>
    public void SetValue(int mstUnitID, int maxLevel, int beforeExp, int addExp)
    {
        (_MstUnitID, _MaxLevel, _BeforeExp, _AddExp, _AnimIndex) = (mstUnitID, maxLevel, beforeExp, addExp, 0);
        _ProgressValue.ConvartToProgress(MstUnit.instance.Search(mstUnitID)?.friendshipTypeId ?? 0, beforeExp, addExp, maxLevel);
        SetNextExp(_ProgressValue.Before.NextExp);
        _Level = _ProgressValue.Before.Level;
        _MoveGauges.Clear();
        for (var i = 0; i < _Sliders.Length; i++) SetUp(_Sliders[i], i);
        if (_MoveGauges.Count > 0) _MoveGauges[0].InvokeGauge(Pause);
    }

    /// <summary>Jumps to the end.</summary>
    public void StopGaugeAnimation() => SetValue(_MstUnitID, _MaxLevel, _BeforeExp + _AddExp, 0);

    public void OnGaugeFinished_CB()
    {
        Log.Info("OnGaugeFinished_CB");
        if (_AnimIndex < _MoveGauges.Count && _MoveGauges[_AnimIndex].EndValue >= 1) _OnLevelUpEvent.Invoke(_Level + 1);
        if (_AnimIndex + 1 < _MoveGauges.Count)
        {
            _MoveGauges[++_AnimIndex].InvokeGauge(Pause);
            _Level = Math.Min(_Level + 1, _ProgressValue.After.Level);
        }

        SetNextExp(_ProgressValue.After.Level == _MaxLevel ? 0 : _ProgressValue.After.NextExp);
    }

    protected override void OnFrame()
    {
        if (_AnimIndex >= _MoveGauges.Count || _MoveGauges[_AnimIndex] is not { GaugeState: UIGaugeSlider.State.Invoke, IsUpdateGauge: true } bar) return;

        var levelExp = UnitManager.GetFriendshipNextTableExp(_MstUnitID, _Level);
        SetNextExp(levelExp - (int)(levelExp * (bar.Progress % 1)));
    }

    void SetUp(UIGaugeSlider bar, int level)
    {
        var (start, end) = (_ProgressValue.StartValue, _ProgressValue.EndValue);
        if (level < _ProgressValue.Before.Level) bar.SetGaugeValue(1, 1, 1, loop: false);
        else if (level > _ProgressValue.After.Level) bar.SetGaugeValue(0, 0, 1, loop: false);
        else
        {
            bar.SetGaugeValue(level == (int)start ? start % 1 : 0, level == (int)end ? end % 1 : 1, Speed, loop: false);
            _MoveGauges.Add(bar);
        }
    }

    void SetNextExp(int nextExp)
    {
        if (Change(ref _NextExp, nextExp)) _NextExpTxt.Value = $"あと {nextExp}";
    }

    /// <summary>From where to where the bars of a bond run. Here, whole numbers are the bond's levels themselves.</summary>
    public sealed class ProgressValue : ProgressParam
    {
        public void ConvartToProgress(int friendshipTypeId, int beforeExp, int addExp, int maxLevel)
        {
            Before = UnitManager.GetFriendshipLevelAndNextExp(friendshipTypeId, beforeExp, maxLevel);
            After = UnitManager.GetFriendshipLevelAndNextExp(friendshipTypeId, beforeExp + addExp, maxLevel);
            (StartValue, EndValue) = Before.Level == maxLevel ? (1, 1) : (Before.Level + ShareOf(Before), After.Level + ShareOf(After));
            DebugLog("friendship");
        }

        // The highest level has no share.
        static float ShareOf(ExpData stand) => stand.TableExp > 0 ? (float)stand.RestExp / stand.TableExp : 0;
    }
}
