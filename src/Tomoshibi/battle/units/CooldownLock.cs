namespace Tomoshibi;

/// <summary>
/// The clock of all cooldowns. It stands still as long as one of these exists; skill 1's also during anybody's skill 1.
/// </summary>
public sealed class CooldownLock : IDisposable
{
    static int s_Count;
    static bool s_SkillA;
    bool _isDisposed;

    public CooldownLock() => s_Count++;

    /// <summary>Seconds of this frame at the battle's chosen speed, whatever slow motion does.</summary>
    public static float deltaTime => s_Count > 0 ? 0 : GameTime.unscaledDeltaTime * GameController.BaseTimeScale;

    public static float skillADeltaTime => s_SkillA ? 0 : deltaTime;

    public static void SkillALock() => s_SkillA = true;

    public static void SkillAUnlock() => s_SkillA = false;

    /// <summary>For a new battle: the one before may have been left in the middle of a skill.</summary>
    public static void Reset() => (s_Count, s_SkillA) = (0, false);

    public void Dispose()
    {
        if (_isDisposed) return;

        _isDisposed = true;
        s_Count = Math.Max(0, s_Count - 1);
    }
}
