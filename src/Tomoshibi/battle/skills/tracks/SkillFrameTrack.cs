namespace Tomoshibi;

/// <summary>Lies over a whole timeline, so that shakes and tints of one evaluation end with the next.</summary>
public sealed class SkillFrameTrack : TimelineTrack;

public sealed class SkillFrameAsset : ClipAsset
{
    public override ClipBehaviour Create(Director director) => new SkillFrameBehaviour();
}

public sealed class SkillFrameBehaviour : ClipBehaviour
{
    protected override void OnProcess(FrameInfo frame) => TimelineBridge.AddCameraShakeOffset(frame.FrameId, 0, 0);
}
