namespace Tomoshibi.Content.Sounds;

/// <summary>
/// One sound of speech: how long it is held, where the mouth resonates (three tones in Hz), and how much of it is voice
/// and how much hiss.
/// </summary>
readonly record struct Phone(double Seconds, double Low, double Middle, double High, double Voice, double Hiss = 0, double HissPitch = 0)
{
    static readonly Dictionary<char, Phone> s_vowels = new()
    {
        ['a'] = new(0.13, 850, 1350, 2850, 1),
        ['i'] = new(0.11, 340, 2600, 3300, 0.9),
        ['u'] = new(0.1, 380, 1350, 2600, 0.85),
        ['e'] = new(0.12, 540, 2150, 2950, 0.95),
        ['o'] = new(0.13, 520, 900, 2750, 0.95),
    };

    /// <summary>Consonants are never that much voice.</summary>
    public bool IsVowel => Voice > 0.8;

    /// <summary>Reads Japanese in Latin letters: "yatta", "ikuyo". A vowel written twice is held, a blank is a breath.</summary>
    public static List<Phone> Read(string words)
    {
        var phones = new List<Phone>();
        for (var i = 0; i < words.Length; i++)
        {
            if (s_vowels.TryGetValue(words[i], out var vowel))
            {
                if (i > 0 && words[i - 1] == words[i]) phones[^1] = phones[^1] with { Seconds = phones[^1].Seconds * 1.8 };
                else phones.Add(vowel);
                continue;
            }

            // A consonant is spoken with the mouth already shaped for the vowel after it.
            var next = s_vowels['a'];
            for (var n = i + 1; n < words.Length; n++)
                if (s_vowels.TryGetValue(words[n], out next)) break;
            if (next.Seconds == 0) next = s_vowels['u'];
            phones.AddRange(Consonant(words[i], next));
        }

        return phones;
    }

    static Phone[] Consonant(char letter, Phone next) => letter switch
    {
        'n' => [next with { Seconds = 0.07, Low = 260, Middle = 1500, Voice = 0.45 }],
        'm' => [next with { Seconds = 0.07, Low = 250, Middle = 1000, Voice = 0.45 }],
        'y' => [next with { Seconds = 0.05, Low = 320, Middle = 2500, Voice = 0.7 }],
        'w' => [next with { Seconds = 0.05, Low = 350, Middle = 800, Voice = 0.7 }],
        'r' => [next with { Seconds = 0.03, High = 2000, Voice = 0.35 }],
        'b' or 'd' or 'g' =>
        [
            next with { Seconds = 0.04, Low = 240, Voice = 0.25 },
            next with { Seconds = 0.01, Voice = 0.5, Hiss = 0.2, HissPitch = next.Middle },
        ],
        's' => [next with { Seconds = 0.09, Voice = 0, Hiss = 0.35, HissPitch = 5500 }],
        'z' or 'j' => [next with { Seconds = 0.06, Low = 260, Voice = 0.4, Hiss = 0.2, HissPitch = 4500 }],
        'h' or 'f' => [next with { Seconds = 0.06, Voice = 0, Hiss = 0.3, HissPitch = next.Middle }],
        't' or 'c' => [next with { Seconds = 0.05, Voice = 0 }, next with { Seconds = 0.02, Voice = 0, Hiss = 0.5, HissPitch = 4200 }],
        'p' => [next with { Seconds = 0.05, Voice = 0 }, next with { Seconds = 0.012, Voice = 0, Hiss = 0.4, HissPitch = 900 }],
        'k' =>
        [
            next with { Seconds = 0.05, Voice = 0 },
            next with { Seconds = 0.025, Voice = 0, Hiss = 0.5, HissPitch = next.Middle * 1.2 },
        ],
        ' ' => [next with { Seconds = 0.12, Voice = 0 }],
        _ => throw new FormatException($"Nobody can say \"{letter}\"."),
    };
}
