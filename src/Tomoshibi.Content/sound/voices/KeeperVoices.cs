namespace Tomoshibi.Content.Sounds;

/// <summary>What the keepers of the shops call out: the old man at the market, and the girl at the festival's stall.</summary>
static class KeeperVoices
{
    const string Market = "shop_001";
    const string Festival = "shop_002";

    /// <summary>By occasion, as the game numbers them.</summary>
    static readonly (string Occasion, (string Words, Mood Mood)[] Lines)[] s_lines =
    [
        ("001", [("irassyai", Mood.Glad), ("yoku kita ne", Mood.Plain), ("nani ka sagasite iru no", Mood.Asking)]),
        ("002", [("yasui yo yasui yo", Mood.Glad), ("ima dake da yo", Mood.Shout)]),
        ("003", [("mata oide", Mood.Plain), ("ki wo tukete", Mood.Plain), ("mata ne", Mood.Glad)]),
        ("004", [("maido ari", Mood.Glad), ("arigatou", Mood.Glad), ("ii kaimono da", Mood.Plain)]),
    ];

    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
        Of(Market, new Throat(118, 1.16, 0.45)).Concat(Of(Festival, new Throat(290, 0.93, 0.25)));

    /// <summary>The names of the festival keeper's lines for an occasion.</summary>
    public static string[] AtFestival(string occasion) =>
        [.. s_lines.Where(line => line.Occasion == occasion).SelectMany(line => Enumerable.Range(0, line.Lines.Length).Select(number => NameOf(Festival, occasion, number)))];

    static IEnumerable<(string, Func<Sound>)> Of(string keeper, Throat throat) =>
        from line in s_lines
        from number in Enumerable.Range(0, line.Lines.Length)
        let spoken = line.Lines[number]
        select (NameOf(keeper, line.Occasion, number), (Func<Sound>)(() => throat.Say(spoken.Words, spoken.Mood)));

    static string NameOf(string keeper, string occasion, int number) => $"{keeper}_{occasion}_{number + 1:00}";
}
