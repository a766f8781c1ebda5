namespace Tomoshibi;

/// <summary>
/// The player's experience bar after a battle: it fills once for each new level. Its events are bound to
/// <see cref="OnPlayerGaugeLoop_CB"/> and <see cref="OnPlayerGaugeFinished_CB"/>.
/// </summary>
public sealed class PlayerExpGauge : UIGaugeSlider
{
    const float Speed = 0.01f;

    public Text _LevelTxt = null!;
    public Text _AddExpTxt = null!;
    public Text _NextExpTxt = null!;
    public Node _LevelUpImage = null!;

    readonly ProgressValue _ProgressValue = new();
    int _BeforeExp;
    int _AddExp;
    int m_Level;
    int m_NextExp = -1;
    Node? _CbObj;
    string _CbMethodName = "";

    /// <summary>Prepares the way from one total of experience to a higher one; <see cref="Invoke"/> starts it.</summary>
    public void SetValue(int beforeExp, int addExp)
    {
        (_BeforeExp, _AddExp) = (beforeExp, addExp);
        _ProgressValue.ConvartToProgress(beforeExp, addExp);
        Show(_ProgressValue.Before, addExp, loop: true);
    }

    /// <summary>Shows where the player stands afterwards.</summary>
    public void SetValue(int beforeExp, int afterExp, int addExp)
    {
        _ProgressValue.ConvartToProgress(afterExp, 0);
        Show(_ProgressValue.After, addExp, loop: false);
    }

    public void SetForceFinishGaugeAnim() => SetValue(_BeforeExp, _BeforeExp + _AddExp, _AddExp);

    public void SetFinishCallback(Node cbObj, string cbMethodName) => (_CbObj, _CbMethodName) = (cbObj, cbMethodName);

    /// <param name="waitCount">Fixed steps before the bar moves.</param>
    public void Invoke(int waitCount) => InvokeGauge(waitCount);

    public void SetPlayerLevel(int level)
    {
        m_Level = level;
        _LevelTxt.Value = $"{level}";
    }

    public int GetPlayerLevel() => m_Level;

    public void SetAddExp(int exp) => _AddExpTxt.Value = $"+{exp}";

    /// <summary>What is missing to the next level.</summary>
    public int ProgressToAboutExp(int level, float progress)
    {
        var levelExp = UserManager.GetNextTableExp(level);
        return levelExp - (int)(levelExp * (progress % 1));
    }

    public void OnPlayerGaugeLoop_CB()
    {
        SetPlayerLevel(m_Level + 1);
        _LevelUpImage.Active = true;
    }

    public void OnPlayerGaugeFinished_CB()
    {
        Log.Info("OnPlayerGaugeFinished_CB");
        ShowNextExp(_ProgressValue.After.NextExp);
        if (_ProgressValue.After.NextExp == 0) SetPlayerLevel(UserManager.GetMaxLevel());
        if (_CbObj.Alive()) _CbObj.Call(_CbMethodName);
    }

    protected override void OnFrame()
    {
        if (GaugeState == State.Invoke) ShowNextExp(ProgressToAboutExp(m_Level, Progress));
    }

    void Show(ExpData stand, int addExp, bool loop)
    {
        _LevelUpImage.Active = false;
        SetGaugeValue(_ProgressValue.StartValue, _ProgressValue.EndValue, Speed, loop);
        SetPlayerLevel(stand.Level);
        SetAddExp(addExp);
        ShowNextExp(stand.NextExp);
    }

    // Only at the highest level nothing is missing.
    void ShowNextExp(int exp)
    {
        if (exp == m_NextExp) return;

        m_NextExp = exp;
        _NextExpTxt.Value = exp > 0 ? $"あと{exp}" : "MAX";
    }

    /// <summary>From where to where the player's bar runs.</summary>
    public sealed class ProgressValue : ProgressParam
    {
        public bool IsLevelUp => Before.Level != After.Level;

        public void ConvartToProgress(int totalExp, int addExp)
        {
            (Before, After) = (UserManager.GetLevelAndNextExp(totalExp), UserManager.GetLevelAndNextExp(totalExp + addExp));
            (StartValue, EndValue) = Before.Level == Before.MaxLevel
                ? (0, 0)
                : (ShareOf(Before), After.Level - Before.Level + ShareOf(After));
            DebugLog("player");
        }

        // The highest level has no share: its bar stands at the start.
        static float ShareOf(ExpData stand) => stand.TableExp > 0 ? (float)stand.RestExp / stand.TableExp : 0;
    }
}
