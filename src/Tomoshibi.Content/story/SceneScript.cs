using System.Globalization;
using System.Text.RegularExpressions;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content.Stories;

/// <summary>
/// Reads a scene as it was written: a line a page, "who（face）：what they say". Nobody's name is the narrator's. "／" begins a
/// new line of the box, and "＞" at the end of a page says what the player does by turning it.
/// The faces are those of <see cref="StoryPeople.Faces"/>, and bring a gesture: with 大笑, 驚 and 険 people use their hands, with
/// 制 they hold one up against somebody, with 照, 伏 and 痛 they draw back. In place of a face or after it, as in 話・声, 小声 makes
/// people whisper, and with 声 they are only heard: whoever hasn't spoken before has no name yet.
/// "@場所", "@音楽" and "@響き" change the place, the music and the sound of the place; "@音" is heard once. A sound may be
/// followed by its volume in percent. "@退場" takes somebody off the stage, and without a name everybody: people hide much of the
/// place, so whoever speaks of something there stands alone before it, or is only heard.
/// </summary>
static partial class SceneScript
{
    const string Nothing = "なし";
    const string Whispered = "小声";
    const string Unseen = "声";
    const string Unknown = "？？？";
    const int MostLines = 3;
    const int LongestLine = 24;
    const float WhisperVolume = 0.5f;

    static readonly string s_folder = Path.Combine(AppContext.BaseDirectory, "story", "scenes");

    public static IEnumerable<ScenarioChapter> All =>
        Directory.GetFiles(s_folder, "*.txt").Order(StringComparer.Ordinal).Select(file => Read(Path.GetFileNameWithoutExtension(file), File.ReadAllLines(file)));

    /// <exception cref="FormatException">A line can't be played as it stands; the message says which and why.</exception>
    public static ScenarioChapter Read(string name, IEnumerable<string> lines)
    {
        var heard = new HashSet<string>();
        ScenarioStep[] steps = [.. lines.Select((line, index) => (line, index)).Where(entry => entry.line.Length > 0).Select(entry =>
        {
            try
            {
                return entry.line[0] == '@' ? ReadChange(entry.line) : ReadPage(entry.line, heard);
            }
            catch (Exception exception) when (exception is FormatException or KeyNotFoundException)
            {
                throw new FormatException($"story/scenes/{name}.txt:{entry.index + 1}: {exception.Message}", exception);
            }
        })];
        // Each picture is drawn and downloaded, so only those that are seen.
        foreach (var (index, step) in steps.Index())
            if (!StaysToListen(step.Speaker, steps.Skip(index + 1))) step.Listening = "";
        return new() { Name = name, Steps = steps };
    }

    static bool StaysToListen(string speaker, IEnumerable<ScenarioStep> later)
    {
        var next = later.FirstOrDefault(step =>
            step.Command is ScenarioCommand.Say or ScenarioCommand.Place || step.Command == ScenarioCommand.Leave && (step.Speaker.Length == 0 || step.Speaker == speaker));
        return next is { Command: ScenarioCommand.Say } && next.Speaker != speaker;
    }

    static ScenarioStep ReadChange(string line) => line.Split(' ') switch
    {
        ["@場所", var name] when Find(StoryPlaces.All, name) is var place => new() { Command = ScenarioCommand.Place, Picture = place.File, Light = place.Light },
        ["@音楽", Nothing] => new() { Command = ScenarioCommand.Music },
        ["@音楽", var music] when int.TryParse(music, CultureInfo.InvariantCulture, out var song) && SoundBundles.HasSong(song) =>
            new() { Command = ScenarioCommand.Music, Music = song },
        ["@響き", Nothing] => new() { Command = ScenarioCommand.Ambience },
        ["@響き", var sound, .. var volume] => new() { Command = ScenarioCommand.Ambience, Sound = Find(Ambience.Names, sound), Volume = ReadVolume(volume) },
        ["@音", var sound, .. var volume] => new() { Command = ScenarioCommand.Sound, Sound = Find(StoryEvents.Names, sound), Volume = ReadVolume(volume) },
        ["@退場"] => new() { Command = ScenarioCommand.Leave },
        ["@退場", var person] => new() { Command = ScenarioCommand.Leave, Speaker = Cast.Called(person).Name },
        _ => throw new FormatException($"\"{line}\" changes nothing that there is."),
    };

    static T Find<T>(IReadOnlyDictionary<string, T> all, string name) =>
        all.TryGetValue(name, out var found) ? found : throw new FormatException($"there is no \"{name}\", but {string.Join("、", all.Keys)}.");

    static float ReadVolume(string[] percent) => percent is [var number] ? int.Parse(number, CultureInfo.InvariantCulture) / 100f : 1;

    /// <param name="heard">Who has spoken: everybody's voice is heard with their first page only.</param>
    static ScenarioStep ReadPage(string line, HashSet<string> heard)
    {
        var parts = PagePattern().Match(line);
        if (!parts.Success) throw new FormatException("a page is \"who（face）：what they say\".");

        var speaker = parts.Groups["speaker"].Value;
        var manners = parts.Groups["manner"].Value.Split('・', StringSplitOptions.RemoveEmptyEntries);
        var rows = parts.Groups["text"].Value.Split('／');
        var deed = rows[^1].StartsWith('＞') ? rows[^1][1..] : "";
        if (deed.Length > 0) rows = rows[..^1];
        if (rows.Length > MostLines || rows.Any(row => row.Length > LongestLine)) throw new FormatException("the box holds three lines of 24 characters.");

        if (Array.Find(manners, static manner => manner is not (Whispered or Unseen) && !StoryPeople.Faces.ContainsKey(manner)) is { } unknown)
            throw new FormatException($"\"{unknown}\" is no face. There are {string.Join("、", StoryPeople.Faces.Keys)}.");

        var face = manners.FirstOrDefault(StoryPeople.Faces.ContainsKey);
        var isWhispered = manners.Contains(Whispered);
        var isSeen = !manners.Contains(Unseen);
        return new()
        {
            Speaker = isSeen || heard.Contains(speaker) ? speaker : Unknown,
            Picture = isSeen && speaker.Length > 0 ? StoryPeople.FileOf(speaker, face) : "",
            Listening = isSeen && speaker.Length > 0 ? StoryPeople.ListeningFileOf(speaker, face) : "",
            Sound = speaker.Length > 0 && rows.Any(IsSpoken) && heard.Add(speaker)
                ? StoryVoices.NameOf(Cast.Called(speaker), face is null ? Expression.Calm : StoryPeople.Faces[face])
                : "",
            Volume = isWhispered ? WhisperVolume : 1,
            Text = string.Join('\n', rows),
            Deed = deed,
            IsWhispered = isWhispered,
        };
    }

    // Whoever only looks at the others has no voice yet.
    static bool IsSpoken(string row) => row.Any(static sign => !"…。、！？".Contains(sign));

    [GeneratedRegex("^(?<speaker>[^：（]*)(（(?<manner>[^）]*)）)?：(?<text>.+)$")]
    private static partial Regex PagePattern();
}
