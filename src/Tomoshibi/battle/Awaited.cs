namespace Tomoshibi;

// Names that others are about to bring. Whoever lands the real type deletes its lines here, and the file with the last one.

public sealed class SkillAttackTrack : TimelineTrack
{
    public override TrackMixer CreateMixer(Director director) => throw new NotImplementedException();
}

public sealed class SkillSubTimelineAsset : ClipAsset
{
    public Timeline? timeline;

    public override ClipBehaviour Create(Director director) => throw new NotImplementedException();
}

public sealed class SkillEffectAsset : ClipAsset
{
    public Node? effect;

    public override ClipBehaviour Create(Director director) => throw new NotImplementedException();
}

public sealed class EventSEAudio : Component
{
    public static int s_PlayCHMask;

    public int playCH;
}

public sealed class EventVoiceAudio : Component
{
    public static int s_PlayCHMask;

    public int playCH;
}
