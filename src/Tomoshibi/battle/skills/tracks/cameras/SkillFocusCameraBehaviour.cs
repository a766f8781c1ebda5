namespace Tomoshibi;

/// <summary>Follows the attacker or a target with the camera, but not in previews.</summary>
public sealed class SkillFocusCameraBehaviour(Director director, SkillFocusCameraAsset settings) : SkillCameraBehaviour(director, layer: 2)
{
    private protected override void Begin(TimelineBaseUnitLineUp tbulu)
    {
        if (settings.focusCamera is { } template && TimelineBridge.GetInGame()) Film(template, tbulu, SearchUnit(tbulu));
    }

    UnitControllerBase SearchUnit(TimelineBaseUnitLineUp tbulu)
    {
        if (settings.targetUnit == SkillFocusCameraAsset.TARGETUNIT.AttackerUnit) return tbulu.unit!;

        return Chosen(tbulu.targetUnits, tbulu.involvedTargetUnits)
            ?? Chosen(tbulu.subTargetUnits, tbulu.involvedSubTargetUnits)
            ?? tbulu.unit!;
    }

    /// <summary>The first that was chosen as a target, and not only stands too near to one.</summary>
    static UnitControllerBase? Chosen(UnitControllerBase[] units, bool[] areInvolved) =>
        units.ElementAtOrDefault(Math.Max(0, Array.IndexOf(areInvolved, false)));
}
