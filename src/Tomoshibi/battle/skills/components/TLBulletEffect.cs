namespace Tomoshibi;

/// <summary>Lets bullets fly from the attacker to every target. The blows themselves are clips of their own.</summary>
public sealed class TLBulletEffect : Component, ITLEffect
{
    /// <summary>Gone when it hits.</summary>
    public BulletBase? bullet;

    /// <summary>Stays until the clip ends.</summary>
    public BulletBase? bullet2;

    /// <summary>They hit so many seconds before the end of the clip.</summary>
    public float decayTime;

    /// <summary>Where on the attacker they start; 0 is the weapon.</summary>
    public int positionTag;

    /// <summary>They fly on past the target.</summary>
    public bool blast;

    readonly SkillBullets _bullets = new();

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime) =>
        _bullets.Make(tbulu, bullet, bullet2, positionTag);

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        _bullets.Fly(tbulu, (float)clip.Time, (float)clip.Duration - decayTime, blast);

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => _bullets.Remove();
}
