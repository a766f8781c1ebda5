using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Reads the texts of skills before anything is made of them. Each part is tried alone, so that all faults are told at once.</summary>
static class SkillProof
{
    // The surfaces of what skills show have shaders of the game's own.
    static SkillProof() => GameParts.Register();

    public static IEnumerable<string> FaultsOf(Character who) =>
        from skill in new (string Name, string? Text)[] { (nameof(who.Attack), who.Attack), (nameof(who.Skill), who.Skill), (nameof(who.GreatSkill), who.GreatSkill) }
        where skill.Text is not null
        from fault in FaultsIn(skill.Text, motion => Act(who, motion))
        select $"{skill.Name}: {fault}";

    /// <param name="act">Plays the motion.</param>
    public static IEnumerable<string> FaultsIn(string text, Func<string, Clip> act)
    {
        var score = new SkillScore(text);
        // Long enough for everything, if the motion itself can't be read.
        var motion = new Clip { Length = 60 };
        string?[] faults =
        [
            FaultOf(() => motion = act(score.Motion)),
            FaultOf(() => _ = score.ShadowMotion is { } shadow ? act(shadow) : null),
            .. score.Parts.Select(part => FaultOf(() => Try(part, motion))),
        ];
        return faults.OfType<string>();
    }

    // The weapon makes no difference to what can be read.
    static Clip Act(Character who, string motion) => who is Human human
        ? new Performer(human.Bearing ?? Bearing.Plain, new(WeaponType.Sword), human.Figure?.Skeleton).Act(motion)
        : new CreaturePerformer(who.Body!).Act(motion);

    static void Try(string part, Clip motion)
    {
        var timeline = new SkillTimeline(new("ready\n" + part), hasBand: false).Write(motion, [], motion);
        var end = timeline.Tracks.SelectMany(track => track.Clips).Max(clip => Math.Max(clip.Start, clip.End));
        if (end > timeline.Duration + 1e-6)
            throw new FormatException($"\"{part}\": it lasts until frame {end * Clip.Rate:0}, but the motion is over in frame {timeline.Duration * Clip.Rate:0}.");
    }

    static string? FaultOf(Action read)
    {
        try
        {
            read();
            return null;
        }
        catch (FormatException fault)
        {
            return fault.Message;
        }
    }
}
