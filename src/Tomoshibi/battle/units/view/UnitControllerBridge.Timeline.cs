using AnimationData = Tomoshibi.SkillAnimationMixerBehaviour.AnimationData;

namespace Tomoshibi;

/// <summary>While a skill's timeline moves the unit, its own motions wait underneath: the idle one goes on.</summary>
public partial class UnitControllerBridge
{
    readonly Dictionary<string, AnimationStateSave> saveAnimState = [];

    public override void EnterTimeline(TimelineBaseUnitLineUp tbulu)
    {
        if (animState.ContainsKey(m_IdleClipName))
            foreach (var (key, clip) in animState)
            {
                clip.Enabled = key == m_IdleClipName;
                clip.Weight = clip.Enabled ? 1 : 0;
                if (clip.Enabled) clip.Speed = 1;
            }

        saveAnimState.Clear();
        foreach (var (key, clip) in animState) saveAnimState[key] = new(clip.Enabled, clip.Weight, clip.Speed);
    }

    /// <summary>Gives the unit back to its own motions, where it stood before the attack.</summary>
    public override void LeaveTimeline(TimelineBaseUnitLineUp tbulu)
    {
        foreach (var (key, clip) in animState)
            (clip.Enabled, clip.Weight, clip.Speed) = saveAnimState.GetValueOrDefault(key, AnimationStateSave.Off);
        virtualPosition = tbulu.attackPosture.basePosition;
        Node.Rotation = tbulu.attackPosture.baseRotation;
    }

    public override void SetDirectMotionsBegin(AnimationData[] ad, int inputCount)
    {
        if (anim is not null)
        {
            var total = AddInputs(ad, inputCount);
            foreach (var (key, clip) in animState)
            {
                var saved = saveAnimState.GetValueOrDefault(key, AnimationStateSave.Off);
                if (FindInput(ad, inputCount, key) is { } input) Show(clip, input, total, saved);
                else if (clip.Enabled) clip.Weight = (1 - total) * (saved.Enabled ? saved.Weight : 1);
            }

            SampleMotions();
        }

        UpdateFace();
    }

    // What played before the timeline goes on by itself; all else moves with the timeline alone.
    static void Show(ClipState clip, AnimationData input, float total, AnimationStateSave saved)
    {
        clip.Weight = total * input.weight;
        clip.Enabled = clip.Weight > 0;
        if (!saved.Enabled) (clip.Time, clip.Speed) = (input.t, 0);
    }

    readonly record struct AnimationStateSave(bool Enabled, float Weight, float Speed)
    {
        public static AnimationStateSave Off { get; } = new(false, 0, 1);
    }
}
