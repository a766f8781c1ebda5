/*
 * Rewrites the text on each frame of a normal wave, with a line for each enemy: its number from 1,
 * then the seconds left for its two skills, as in "E2 0 13". At other times the last text stands.
 */
using System.Text;

namespace Tomoshibi;

/// <summary>Writes down how long the enemies' skills still take.</summary>
public sealed class DebugSkillInfo : Component
{
    readonly StringBuilder _lines = new();

    public Text m_Text = null!;

    protected override void OnFrame()
    {
        if (Battlefield.instance is not { } field || field.GetGameWave() is not NormalGameWave) return;

        _lines.Clear();
        foreach (var (index, unit) in field.GetEnemies(field.waveIndex).Index())
            _lines.Append($"E{index + 1} {SecondsOf(unit.skill1CoolDown)} {SecondsOf(unit.skill2CoolDown)}\n");
        m_Text.Value = _lines.ToString();
    }

    /// <summary>Whole seconds at normal speed.</summary>
    public static int SecondsOf(float coolDown) => (int)MathF.Ceiling(Math.Max(0, coolDown * GameController.InvBaseTime));
}
