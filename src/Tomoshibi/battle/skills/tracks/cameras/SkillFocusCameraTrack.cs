namespace Tomoshibi;

/// <summary>Lets the camera follow the attacker or a target.</summary>
public sealed class SkillFocusCameraTrack : TimelineTrack;

public sealed class SkillFocusCameraAsset : ClipAsset
{
    public enum TARGETUNIT
    {
        AttackerUnit,
        TargetUnit,
    }

    public CFFocusCamera? focusCamera;
    public TARGETUNIT targetUnit;

    public override ClipBehaviour Create(Director director) => new SkillFocusCameraBehaviour(director, this);
}
