/*
 * Checks sounds as numbers, from the file format up to whole songs: what encoding and playing
 * return, how loud and smooth the shipped sounds are, and whether tunes follow rules of singing.
 * Samples come from small test waves, from the bundles or from songs written in the tests, and are
 * measured directly or with SoundMeasures, Mastering and TuneStatistics. Only the loop test starts
 * the Runtime, with an output that hands over what would be heard, and it stops it again itself.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public class SoundTests
{
    [Fact]
    public async Task ALoopComesOutOfItsFileAsLongAsItWasAndWithoutAJoint()
    {
        // At 220 Hz, 1.5 seconds hold 330 whole cycles, so the wave's end runs into its beginning
        // and a joint that is heard was not in the wave.
        var loop = Wave(1.5, isLoop: true);
        var clip = AudioClip.FromOgg("loop", OggFile.Encode(loop));
        Assert.Equal((loop.Length, 2, Sound.Rate), (clip.FrameCount, clip.Channels, clip.SampleRate));

        await clip.Decode();
        var heard = new List<float>();
        Runtime.Start(new() { Sound = new SilentOutput { Heard = part => heard.AddRange(part) } });
        var source = new Node().Add<AudioSource>();
        (source.Clip, source.Loop) = (clip, true);
        source.Play();
        Runtime.Step(4);
        Runtime.Stop();
        // Left and right samples alternate, so frame i starts at 2 * i. Four seconds of a loop of
        // 1.5 go over the joint twice, and 0.02 allows for what encoding changes.
        for (var i = 0; i < heard.Count / 2; i++) Assert.Equal(loop.Left[i % loop.Length], heard[2 * i], 0.02f);
    }

    [Fact]
    public void DamagedSoundsEndAsErrors()
    {
        var good = OggFile.Encode(Wave(0.3, isLoop: false));
        var random = new Random(1);
        var failed = 0;
        for (var i = 0; i < 1000; i++)
        {
            var file = good.AsSpan(0, i % 3 == 0 ? random.Next(good.Length) : good.Length).ToArray();
            // Every third file is also cut, perhaps to nothing; the check on the length keeps an
            // empty one from being written to.
            for (var n = random.Next(1, 6); n > 0 && file.Length > 0; n--) file[random.Next(file.Length)] = (byte)random.Next(256);
            try
            {
                // A damaged file may still be read, with a length of at most 20 minutes, or end in
                // InvalidDataException; another exception fails the test.
                Assert.InRange(AudioClip.FromOgg("damaged", file).Length, 0, 20 * 60);
            }
            catch (InvalidDataException)
            {
                failed++;
            }
        }

        Assert.InRange(failed, 100, 1000);
    }

    /// <summary>How loud the sounds of each group are (LUFS), and how far they may jump at their ends: noise that goes round never stands still.</summary>
    static readonly Dictionary<string, (double Quietest, double Loudest, double Click)> s_groups = new()
    {
        ["interface"] = (-25, -14, 0.002),
        ["summons"] = (-20, -14, 0.002),
        ["hit"] = (-18, -12, 0.002),
        ["attack"] = (-19, -19, 0.002),
        ["skill"] = (-19, -15, 0.002),
        ["ambience"] = (-28, -23, 0.04),
        ["story"] = (-20, -20, 0.002),
        ["story voice"] = (-19, -19, 0.002),
        ["voice"] = (-14, -14, 0.002),
    };

    [Fact]
    public void EveryShippedSoundIsAsLoudAsItsGroupAndNeverClipsOrClicks()
    {
        var sounds = SoundBundles.ShortSounds(ShippedTables.Read()).SelectMany(group => group.Sounds.Select(sound => (group.Group, sound.Name, sound.Make)));
        // The good case is written out and then negated, so a measure that is NaN counts as a
        // fault as well. A group without an entry in s_groups throws.
        var faults = sounds.AsParallel().Select(sound => (sound.Name, Bounds: s_groups[sound.Group], Heard: SoundMeasures.Of(sound.Make())))
            .Where(sound => !(sound.Heard.Loudness >= sound.Bounds.Quietest - 0.2 && sound.Heard.Loudness <= sound.Bounds.Loudest + 0.2
                && sound.Heard.Peak <= 0.895 && sound.Heard.Click <= sound.Bounds.Click && Math.Abs(sound.Heard.Side) <= 6))
            .Select(sound => $"{sound.Name}: {sound.Heard}");
        Assert.Empty(faults);
    }

    [Fact]
    public void EverybodySpeaksEquallyLoudAndSyllableBySyllable()
    {
        foreach (var throat in (Throat[])[new(130, 1.2, 0.2), new(310, 0.92, 0.6)])
        {
            var sound = throat.Say("ikimasu", Mood.Shout);
            Assert.Equal(-14, Mastering.LoudestMoment(sound), 0.5);
            Assert.InRange(Mastering.Peak(sound), 0.1, 0.895);
            Assert.InRange(Math.Abs(sound.Left[^1]), 0, 0.01f);
        }
    }

    [Fact]
    public void SongsRunRoundAndTheTuneLeadsWhoeverPlays()
    {
        var sound = Piece(bassVolume: 0.5);
        // Four bars of four beats at 120 a minute last 16 * 0.5 = 8 seconds, without a tail for
        // the last note.
        Assert.Equal(8, sound.Seconds);
        Assert.Equal(Mix.Bright.Loudness, Mastering.Loudness(sound), 0.3);
        Assert.InRange(Mastering.Peak(sound), 0.1, 0.9);
        // The last note rings on over the beginning.
        Assert.Contains(sound.Left[..100], sample => Math.Abs(sample) > 0.01f);
        Assert.InRange(Math.Abs(sound.Left[0] - sound.Left[^1]), 0, 0.05f);
        // A bass given ten times the volume must leave this sample within 0.001 of what it was, so
        // a part's volume must not upset the mix.
        Assert.Equal(sound.Left[48000], Piece(bassVolume: 5).Left[48000], 0.001f);

        static Sound Piece(double bassVolume)
        {
            var song = new Song(tempo: 120, beatsPerBar: 4, bars: 4);
            var chords = song.Chords("D | A/C# | Bm7 | A7sus4 A7");
            song.Melody(new Part(Chime.Bell), 1, "A4 - D5 - | E5 - . . | . . . . | . . . F#5");
            song.Pad(new Part(Bowed.Strings), 1, chords);
            song.Bass(new Part(Pluck.Bass, bassVolume), 1, chords, "1 - - -");
            return song.Perform();
        }
    }

    [Fact]
    public void TunesCanBeSungAndLast()
    {
        foreach (var (name, compose) in SoundBundles.Songs)
        {
            var song = compose();
            var tune = new TuneStatistics(song);
            Assert.True(song.Seconds >= 75, $"{name} is over after {song.Seconds:0} seconds.");
            Assert.True(tune.HeldOver >= 0.28, $"{name} is stiff: {tune.HeldOver:0%} of its notes are held over a beat.");
            Assert.True(tune.Steps >= 0.4 && tune.Leaps <= 0.25, $"{name} jumps about: {tune.Steps:0%} steps, {tune.Leaps:0%} leaps.");
            Assert.True(tune.CommonestRhythm <= 0.45, $"{name} has the same rhythm in {tune.CommonestRhythm:0%} of its bars.");
            Assert.True(tune.LastNews >= 0.75, $"{name} has said all after {tune.LastNews:0%} of its time.");
            Assert.True(tune.Hollow.Count == 0, $"{name} falls silent in bars {string.Join(' ', tune.Hollow)}.");
            Assert.True(tune.Rubs.Count == 0, $"{name} holds its tune a semitone over another note in bars {string.Join(' ', tune.Rubs)}.");
            // Pad notes of one part and beat form a chord. Sorted pitches are compared with their
            // neighbours: 60, 64, 65 fails because of the last two.
            var chords = song.Notes.Where(static note => note.Role == Role.Pad).GroupBy(static note => (note.Part, note.Beat), static note => note.Note.Pitch);
            Assert.False(
                chords.Any(static chord => chord.Order().Zip(chord.Order().Skip(1)).Any(static pair => pair.Second - pair.First == 1)),
                $"{name} holds chords that grate.");
        }
    }

    [Fact]
    public void ABreathCarriesNotesUntilARestOrALeap()
    {
        var song = new Song(tempo: 120, beatsPerBar: 4, bars: 2);
        song.Melody(new Part(Flute.Ocarina), 1, "D5 E5 A5 - - . . B5 | C6 - - - B5 - - -");

        var notes = song.Notes.Select(note => (note.Note.Pitch, note.Note.From, note.Note.IsHandedOn));
        // Each tuple is the pitch, the pitch it is carried from, and whether it is handed on. D5
        // leads into E5, but the five semitones to A5 and the rest before B5 break the breath; the
        // bar line before C6 does not.
        Assert.Equal([(74.0, null, true), (76, 74.0, false), (81, null, false), (83, null, true), (84, 83.0, false), (83, null, false)], notes);
        Assert.Equal(81, song.Notes.Take(3).MaxBy(note => note.Note.Strength).Note.Pitch);
    }

    [Fact]
    public void BarsAreSharedOutEvenly()
    {
        var words = Bars.Read("A - B . | C D | - -", beatsPerBar: 4);
        // A bar is divided by its words: four get a beat each, two get two beats each. D begins at
        // 6 and is held by both dashes of the third bar, so it lasts 6.
        Assert.Equal([(0.0, 2.0, "A"), (2, 1, "B"), (4, 2, "C"), (6, 6, "D")], words);
    }

    static Sound Wave(double seconds, bool isLoop)
    {
        var sound = new Sound(seconds, isLoop);
        for (var i = 0; i < sound.Length; i++)
        {
            sound.Left[i] = 0.4f * MathF.Sin(i * 220 * MathF.Tau / Sound.Rate);
            sound.Right[i] = sound.Left[i] / 2;
        }

        return sound;
    }
}
