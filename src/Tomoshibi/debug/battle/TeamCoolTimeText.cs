/*
 * Polls one side's cool-down in a normal wave and rounds it up, so that 0.2 still reads 1. The
 * text is written only when the whole number changes.
 */
namespace Tomoshibi;

/// <summary>Says how many seconds a side still waits before its next skill.</summary>
public sealed class TeamCoolTimeText : Component
{
    public Text m_Text = null!;
    public bool m_PlayerSide;

    NormalGameWave? m_GameWave;
    /// <summary>
    /// -1, so that even a first reading of 0 counts as a change.
    /// </summary>
    int _seconds = -1;

    protected override void OnFrame()
    {
        m_GameWave ??= Battlefield.instance?.GetGameWave() as NormalGameWave;
        if (m_GameWave is null) return;

        var seconds = (int)MathF.Ceiling(m_PlayerSide ? m_GameWave.PlayersCoolDown : m_GameWave.EnemiesCoolDown);
        if (seconds == _seconds) return;

        _seconds = seconds;
        m_Text.Value = $"{(m_PlayerSide ? 'P' : 'E')}\n{seconds}";
    }
}
