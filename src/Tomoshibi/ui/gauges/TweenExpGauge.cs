namespace Tomoshibi;

/// <summary>
/// Shows how something has grown: its experience bar runs from the state before to the state after, once full for each
/// level gained. The bar's events are bound to <see cref="OnFillGauge"/> and <see cref="OnEnd"/>.
/// </summary>
public abstract class TweenExpGauge : Component
{
    /// <summary>How far something has grown, and the curve that it follows.</summary>
    protected readonly record struct Growth(int Level, int Exp, int ExpType, int LevelCap);

    public Text _LvText = null!;
    public Text _NextExpText = null!;

    /// <summary>Writes the highest level behind the present one.</summary>
    public bool _IsViewLevelCap;

    /// <summary>Written at the highest level in place of the missing experience; null writes a 0.</summary>
    public string? _FullText;

    public TweenGaugeLoop _TweenGaugeLoop = null!;

    Growth m_Before;
    Growth m_After;
    int m_LevelsShown;
    float m_Start;
    float m_End;

    // Of the level that the bar shows: where it begins, and what it takes.
    int m_LevelStart;
    int m_LevelExp;
    (int Level, int Cap, int NextExp) m_Written;

    public bool IsActive { get; private set; }

    /// <summary>The level that is shown now.</summary>
    protected int Level => m_Before.Level + m_LevelsShown;

    // The last bar ends within its level.
    float Target => Level >= m_After.Level ? m_End : 1;

    /// <summary>Jumps to the end of the bar that is running.</summary>
    public void StopGaugeAnimation() => _TweenGaugeLoop.SetGauge(m_End, m_End, 0, 0, Ease.Linear);

    /// <summary>One more level.</summary>
    public void OnFillGauge()
    {
        if (!IsActive) return;

        m_LevelsShown++;
        if (Level >= m_Before.LevelCap)
        {
            OnEnd();
            return;
        }

        OnLevelUp();
        EnterLevel(m_LevelStart + StandOf(m_Before, m_LevelStart).NextExp);
        _TweenGaugeLoop.SetGauge(0, Target);
    }

    public void OnEnd()
    {
        // The bar also tells of the end when it is set without a run.
        if (!IsActive) return;

        IsActive = false;
        Write(m_After.Level, StandOf(m_After, m_After.Exp).NextExp);
        OnFinished();
    }

    /// <summary>Where a total of experience stands on the curve.</summary>
    protected abstract ExpData StandOf(Growth growth, int exp);

    protected virtual void OnLevelUp()
    {
    }

    protected virtual void OnFinished()
    {
    }

    protected void Prepare(Growth before, Growth after)
    {
        (m_Before, m_After, m_LevelsShown, IsActive) = (before, after, 0, true);
        (m_Start, m_End) = (ShareOf(StandOf(before, before.Exp)), ShareOf(StandOf(after, after.Exp)));
        EnterLevel(before.Exp);
    }

    protected void Run() => _TweenGaugeLoop.SetGauge(m_Start, Target);

    protected void Run(float duration) => _TweenGaugeLoop.SetGauge(m_Start, Target, duration);

    protected override void OnLateFrame()
    {
        if (IsActive) Write(Level, m_LevelExp - (int)(_TweenGaugeLoop.Value * m_LevelExp));
    }

    // The highest level takes nothing more, and its bar is full.
    static float ShareOf(ExpData stand) => stand.TableExp > 0 ? (float)stand.RestExp / stand.TableExp : 1;

    void EnterLevel(int exp) => (m_LevelStart, m_LevelExp) = (exp, StandOf(m_Before, exp).TableExp);

    void Write(int level, int nextExp)
    {
        if (!Change(ref m_Written, (level, m_Before.LevelCap, nextExp))) return;

        _LvText.Value = _IsViewLevelCap ? $"{level}/{m_Before.LevelCap}" : $"{level}";
        _NextExpText.Value = level >= m_Before.LevelCap && _FullText is not null ? _FullText : $"あと {nextExp}";
    }
}
