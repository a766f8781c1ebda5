namespace Tomoshibi;

/// <summary>
/// Shows how something has grown: its experience bar runs from the state before to the state after, once full for each
/// level gained. The bar's events are bound to <see cref="OnFillGauge"/> and <see cref="OnEnd"/>.
/// </summary>
public abstract class TweenExpGauge<T> : Component where T : class
{
    public Text _LvText = null!;
    public Text _NextExpText = null!;

    /// <summary>Writes the highest level behind the present one.</summary>
    public bool _IsViewLevelCap;

    public TweenGaugeLoop _TweenGaugeLoop = null!;

    T? m_Before;
    T? m_After;
    int m_LevelsGained;
    int m_LevelsShown;
    int m_LevelCap;
    float m_Start;
    float m_End;

    // Of the level that the bar shows: where it begins, and what it takes.
    int m_LevelStart;
    int m_LevelExp;
    (int Level, int NextExp) m_Written;

    public bool IsActive { get; private set; }

    /// <summary>The level that is shown now.</summary>
    protected int Level => m_Before is null ? 0 : LevelOf(m_Before) + m_LevelsShown;

    /// <summary>Jumps to the end of the bar that is running.</summary>
    public void StopGaugeAnimation() => _TweenGaugeLoop.SetGauge(m_End, m_End, 0, 0, Ease.Linear);

    /// <summary>One more level.</summary>
    public void OnFillGauge()
    {
        if (!IsActive) return;

        m_LevelsShown++;
        if (Level >= m_LevelCap)
        {
            OnEnd();
            return;
        }

        OnLevelUp();
        EnterLevel(m_LevelStart + StandOf(m_Before!, m_LevelStart).NextExp);
        _TweenGaugeLoop.SetGauge(0, Target);
    }

    public void OnEnd()
    {
        // The bar also tells of the end when it is set without a run.
        if (!IsActive) return;

        IsActive = false;
        Write(LevelOf(m_After!), StandOf(m_After!, ExpOf(m_After!)).NextExp);
        OnFinished();
    }

    protected abstract int LevelOf(T state);

    protected abstract int ExpOf(T state);

    protected abstract int LevelCapOf(T state);

    /// <summary>Where a total of experience stands among the levels.</summary>
    protected abstract ExpData StandOf(T state, int exp);

    protected virtual void OnLevelUp()
    {
    }

    protected virtual void OnFinished()
    {
    }

    protected void Prepare(T before, T after)
    {
        (m_Before, m_After, IsActive) = (before, after, true);
        (m_LevelsGained, m_LevelsShown) = (LevelOf(after) - LevelOf(before), 0);
        m_LevelCap = LevelCapOf(before);
        m_Start = ShareOf(StandOf(before, ExpOf(before)));
        m_End = ShareOf(StandOf(after, ExpOf(after)));
        EnterLevel(ExpOf(before));
    }

    protected void Run() => _TweenGaugeLoop.SetGauge(m_Start, Target);

    protected void Run(float duration) => _TweenGaugeLoop.SetGauge(m_Start, Target, duration);

    protected override void OnLateFrame()
    {
        if (IsActive) Write(Level, m_LevelExp - (int)(_TweenGaugeLoop.Value * m_LevelExp));
    }

    // The last bar ends within its level.
    float Target => m_LevelsShown >= m_LevelsGained ? m_End : 1;

    // The highest level takes nothing more, and its bar is full.
    static float ShareOf(ExpData stand) => stand.TableExp > 0 ? (float)stand.RestExp / stand.TableExp : 1;

    void EnterLevel(int exp) => (m_LevelStart, m_LevelExp) = (exp, StandOf(m_Before!, exp).TableExp);

    void Write(int level, int nextExp)
    {
        if ((level, nextExp) == m_Written) return;

        m_Written = (level, nextExp);
        _LvText.Value = _IsViewLevelCap ? $"{level}/{m_LevelCap}" : $"{level}";
        _NextExpText.Value = $"あと {nextExp}";
    }
}
