namespace Tomoshibi;

/// <summary>In an effect: writes the name of the skill when the effect begins.</summary>
public sealed class ShowSkillCaption : Component
{
    public int SkillCaptionTypeId;

    protected override void OnStarted() => EffectController.instance?.ShowSkillCaption(SkillCaptionTypeId);
}
