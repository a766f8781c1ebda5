using System.Globalization;

namespace Tomoshibi;

// The battle's speed. All that changes it is a factor here, and the product holds from the next frame on.
public sealed partial class GameController
{
    const string SpeedKey = "SpeedIndex";

    public float[] m_GameSpeeds = [0.1f, 0.25f, 0.5f, 0.75f, 0.9f, 1, 1.25f, 1.5f, 1.75f, 2];
    public int m_OneSpeedIdx = 5;
    public int m_DoubleSpeedIdx = 9;

    int m_DebugSpeedIdx = 5;
    float m_BaseTimeScale = 1;
    float m_InvBaseTime = 1;
    float m_EffectSlow; // seconds left
    float m_EffectTimeScale = 1;
    float m_DebugTimeScale = 1;
    float m_TimelineSlow = 1;
    float m_GlobalDT;

    /// <summary>The speed that the player has chosen; 1 outside battles.</summary>
    public static float BaseTimeScale => instance?.m_BaseTimeScale ?? 1;

    /// <summary>1 divided by the factor of normal speed.</summary>
    public static float InvBaseTime => instance?.m_InvBaseTime ?? 1;

    bool IsDoubleSpeed => m_DebugSpeedIdx == m_DoubleSpeedIdx;

    /// <summary>Slows the battle down for some seconds.</summary>
    public void EffectSlow(float duration, float speed) => (m_EffectSlow, m_EffectTimeScale) = (duration, speed);

    /// <summary>Called when a blow lands. Blows don't slow the battle down.</summary>
    public void HitSlow()
    {
    }

    /// <summary>Slows the battle down for as long as the skill's timeline plays.</summary>
    public void TimelineSlow(float speed) => m_TimelineSlow = speed;

    public void TimelinePlay(Timeline playable, TimelineBaseUnitLineUp tbulu)
    {
        TimelineBridge.SetInGame(true);
        TimelineBridge.SetCutinRoot(Overlay?.m_CutinRoot);
        TimelineBridge.SetCutinList(Overlay?.m_CutinList);
        TimelineBridge.SetEditorCamera(null);
        TimelineBridge.SetDefaultEditorCamera(null);
        TimelineBridge.Play(playable, tbulu);
    }

    public bool NowTimelinePlaying()
    {
        if (TimelineBridge.NowPlaying()) return true;

        m_TimelineSlow = 1;
        TimelineBridge.SetInGame(false);
        return false;
    }

    /// <summary>Seconds of battle since the last reset.</summary>
    public float GetGlobalDT() => m_GlobalDT;

    public void ResetGlobalDT() => m_GlobalDT = 0;

    /// <summary>Bound to the speed switch.</summary>
    public void OneSpeed() => ChooseSpeed(m_OneSpeedIdx);

    /// <inheritdoc cref="OneSpeed"/>
    public void DoubleSpeed() => ChooseSpeed(m_DoubleSpeedIdx);

    /// <summary>The next speed, for developers.</summary>
    public void DebugSpeed() => ChooseSpeed((m_DebugSpeedIdx + 1) % m_GameSpeeds.Length);

    /// <summary>Goes back to normal speed for the end of the battle. The player's choice is kept for the next one.</summary>
    public void DebugSpeedReset() => m_BaseTimeScale = 1;

    public void DebugTimeScale(float ts) => m_DebugTimeScale = ts;

    void ReadSpeed()
    {
        m_InvBaseTime = 1 / m_GameSpeeds[m_OneSpeedIdx];
        m_DebugSpeedIdx = PPlayerPrefs.GetInt(SpeedKey, m_OneSpeedIdx);
        SetDebugSpeed();
    }

    void ChooseSpeed(int index)
    {
        m_DebugSpeedIdx = index;
        SetDebugSpeed();
        PPlayerPrefs.SetInt(SpeedKey, index);
        PPlayerPrefs.Save();
    }

    void SetDebugSpeed()
    {
        if (m_DebugSpeedIdx >= 0 && m_DebugSpeedIdx < m_GameSpeeds.Length) m_BaseTimeScale = m_GameSpeeds[m_DebugSpeedIdx];
        var factor = m_BaseTimeScale.ToString(CultureInfo.InvariantCulture);
        if (m_DebugSpeed.Alive()) m_DebugSpeed.Value = $"早送り x{factor}";
        Log.Info($"set game speed = {factor}");
    }

    void UpdateTimeScale()
    {
        m_GlobalDT += GameTime.deltaTime;
        m_EffectSlow -= GameTime.unscaledDeltaTime * m_BaseTimeScale;
        var scale = m_BaseTimeScale * m_DebugTimeScale * m_PauseTimeScale * m_TimelineSlow;
        Time.Scale = m_EffectSlow > 0 ? scale * m_EffectTimeScale : scale;
    }
}
