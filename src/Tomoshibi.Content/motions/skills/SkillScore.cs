using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// A skill as a short text. The first line is the motion, in the words of all motions. The others say part by part what else happens,
/// parted by "/" where several fit on a line; frames count from the start of the motion, 30 a second:
/// <code>
/// 0 face / 17 past / 54 wide       a shot from then on; "follow" closes in from the one before. From nearby, one sees only whom it is about
/// 20-62 goes 11 10                 to the target and back, with the frames of both ways; or to the "front" line, and looks at the target from there
/// 33 hit 5                         a blow, and the frames for which the world stands still
/// 24 cry                           the person's shout; without it they shout at the start
/// 12-37 time 2                     how fast the battle goes
/// 13 sound box D5 F5 A5            see SkillSound
/// 9-34 shadow 6 6                  gets up, and goes to the target and back; a line that begins with "&amp;" is its motion
/// 33 arc gold                      anything else is a part of the kit
/// </code>
/// </summary>
sealed class SkillScore
{
    static readonly string[] s_ownTracks = ["goes", "hit", "cry", "time", "sound", "shadow"];

    public SkillScore(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        Motion = lines[0];
        ShadowMotion = Array.Find(lines, line => line[0] == '&')?[1..];
        Parts = [.. lines.Skip(1).Where(line => line[0] != '&').SelectMany(line => line.Split('/', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))];
    }

    public string Motion { get; }

    /// <summary>The motion of a shadow that has a body of its own.</summary>
    public string? ShadowMotion { get; }

    /// <summary>Everything else, as it is written.</summary>
    public IReadOnlyList<string> Parts { get; }

    /// <summary>The blows, and for how many frames the world stands still after each.</summary>
    public (int Frame, int Stop)[] Hits => [.. All("hit").Select(cue => (cue.From, (int)cue.Number(0)))];

    /// <summary>The battle mutes one of a melody's two takes at random. Sounds with take 0 are always heard.</summary>
    public IEnumerable<(int Frame, int Take, SkillSound Sound)> Sounds => All("sound").SelectMany(cue =>
    {
        var sound = new SkillSound(cue.TakeWords(), (int)cue.Number("every", 4));
        return sound.Variation is { } other ? new[] { (cue.From, 1, sound), (cue.From, 2, other) } : [(cue.From, 0, sound)];
    });

    public IEnumerable<Cue> Camera => Cues.Where(cue => Shots.Knows(cue.Part));

    /// <summary>What the kit has to show.</summary>
    public IEnumerable<Cue> Pictures => Cues.Where(cue => !Shots.Knows(cue.Part) && !s_ownTracks.Contains(cue.Part));

    public IEnumerable<Cue> All(string part) => Cues.Where(cue => cue.Part == part);

    // Reading uses them up, so everybody gets their own.
    IEnumerable<Cue> Cues => Parts.Select(part => new Cue(part)).OrderBy(cue => cue.From);
}
