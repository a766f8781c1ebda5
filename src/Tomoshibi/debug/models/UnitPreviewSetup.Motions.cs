/*
 * Lists the motions of the shown model and plays the one that is chosen. Motions gathers named
 * clips from the model's motion set and drops those without a clip. The drop-down is filled from
 * that same sequence when a model arrives, and PlayMotion looks its index up in a fresh one, so
 * both must keep the same order and filter.
 */
namespace Tomoshibi;

// What the model can do.
public sealed partial class UnitPreviewSetup
{
    /// <summary>Plays the chosen motion, from its beginning.</summary>
    public void PlayMotion()
    {
        // An index past the end yields a default pair whose Clip is null, so nothing is played
        // then.
        if (GetModel() is not { } model || Motions().ElementAtOrDefault(m_MotionDropdown.Value).Clip is not { } clip) return;

        model.FaceFromAnim(true);
        // Ends what the model's motion routine was doing before the chosen clip fades in over 0.2
        // seconds.
        model.ResetMotionCoroutine();
        model.CrossFadeAnew(clip, 0.2f);
    }

    /// <summary>Every motion that the model has.</summary>
    IEnumerable<(string Name, Clip? Clip)> Motions()
    {
        // Before the first model has arrived there is nothing to list.
        if (GetModel()?.motionSet is not { } set) return [];

        var (normal, etc) = (set.normal, set.etc);
        IEnumerable<(string Name, Clip? Clip)> all =
        [
            ("idleRelax", normal?.idleRelax), ("idle", normal?.idle), ("walk", normal?.walk), ("run", normal?.run), ("dead", normal?.dead),
            ("flinch", normal?.flinch), ("knockback", normal?.knockback), ("knockbackLoop", normal?.knockbackLoop),
            ("knockback2", normal?.knockback2), ("knockbackLoop2", normal?.knockbackLoop2), ("knockdown", normal?.knockdown),
            ("knockdownLoop", normal?.knockdownLoop), ("enter", normal?.enter), ("cutin", normal?.cutin), ("jump", normal?.jump),
            ("withdraw", normal?.withdraw), ("celebration", etc?.celebration), ("celebrationLoop", etc?.celebrationLoop),
            ("specialCelebration", etc?.specialCelebration), ("specialCelebrationLoop", etc?.specialCelebrationLoop),
            .. set.skills.SelectMany(static (skill, i) => new (string, Clip?)[]
            {
                ($"skillPose index: {i}", skill?.skillPose), ($"dash index: {i}", skill?.dash), ($"skill index: {i}", skill?.skill), ($"goHome index: {i}", skill?.goHome),
            }),
            .. (set.buff?.buffMotions ?? []).Select(static motion => ($"buff: {motion.function}", motion.clip)),
        ];
        // Filtering here, and not where the names are shown, keeps the positions in the drop-down
        // equal to those that PlayMotion looks up.
        return all.Where(static motion => motion.Clip is not null);
    }
}
