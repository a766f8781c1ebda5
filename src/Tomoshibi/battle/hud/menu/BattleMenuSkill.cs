/*
 * Shows one skill in the battle's menu. The picture comes through a callback, so Release unlinks
 * that callback before a new request and at destruction, and a late picture can't land on another
 * skill.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>A skill of the chosen unit: its picture, name, level and what it does.</summary>
public sealed class BattleMenuSkill : Component
{
    public UISA.Icon _Icon = null!;
    public Text _Name = null!;
    public Text _Level = null!;
    public Text _Info = null!;

    public void Show(int iconId, string? name, int level, string text)
    {
        Release();
        IconManager.LoadIcon(ResourceNames.SkillIcon(iconId), OnLoadIcon);
        _Name.Value = name ?? "";
        _Level.Value = "Lv. " + level.ToString(CultureInfo.InvariantCulture);
        _Info.Value = text;
    }

    protected override void OnDestroyed() => Release();

    void Release()
    {
        // Takes the former picture away at once, so it doesn't stand beside the new name.
        _Icon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    void OnLoadIcon(IconDataRef? data)
    {
        _Icon.IconDataRef = data;
        (_Icon.overrideFrameIndex, _Icon.overrideRarityIndex) = (0, 0);
    }
}
