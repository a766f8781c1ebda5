namespace Tomoshibi;

/// <summary>Sums up what the skill has done to each target.</summary>
public sealed class TLTotalDamagePopup : Component, ITLEffect
{
    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime) =>
        tbulu.ownerUnit.OrNull()?.PopupTotalDamage();
}
