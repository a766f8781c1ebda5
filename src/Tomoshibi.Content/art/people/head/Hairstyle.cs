namespace Tomoshibi.Content.Art;

/// <summary>All locks of a head, in the head's units.</summary>
/// <param name="Fringe">At the cheek first, then from right to left.</param>
/// <param name="Blown">Behind the head, in the wind.</param>
/// <param name="Hanging">Behind the head, at rest.</param>
sealed record Hairstyle(Lock[] Fringe, Lock[] Blown, Lock[] Hanging)
{
    static readonly string s_soft =
        "90 -70 140 120 -30 52 -50 / 76 -80 96 96 -18 42 -30 / 30 -118 92 8 -34 56 -24 / 8 -124 56 30 -24 50 -20 / -14 -126 22 14 -14 48 -14 / -36 -122 -14 34 2 46 -8 / -58 -112 -60 16 10 46 8 / -76 -96 -106 28 18 44 16 / -88 -80 -128 96 20 36 36";

    static readonly string s_straight =
        "92 -70 138 168 -26 54 -30 / 78 -80 104 150 -18 42 -22 / 36 -116 82 16 -20 48 -10 / 16 -122 56 20 -14 46 -8 / -4 -126 28 18 -8 46 -6 / -26 -126 0 22 -2 46 -4 / -46 -120 -28 18 4 44 -2 / -64 -110 -56 22 8 42 2 / -80 -96 -84 18 10 40 4 / -92 -80 -116 116 16 34 18";

    static readonly string s_swept =
        "92 -70 136 96 -26 50 -30 / 78 -80 100 84 -18 40 -20 / -44 -124 96 -6 -62 62 -20 / -50 -122 62 16 -48 56 -18 / -54 -120 24 18 -32 50 -14 / -58 -118 -12 30 -14 46 -10 / -66 -112 -70 26 8 44 4 / -76 -98 -108 30 14 44 10 / -88 -80 -128 84 16 34 20";

    static readonly string s_short =
        "92 -60 130 62 -22 48 -16 / 76 -70 104 44 -16 40 -14 / 30 -110 92 2 -22 56 -12 / 6 -114 56 18 -16 50 -10 / -18 -114 18 4 -10 48 -8 / -42 -110 -22 22 -4 46 -4 / -64 -100 -66 8 6 44 2 / -84 -84 -110 20 12 40 8 / -96 -70 -130 44 12 28 12";

    static readonly (string Blown, string Hanging) s_bobBehind = (
        "70 -60 250 40 -30 80 -50 / 80 -20 262 96 -26 74 -50 / 80 20 232 150 -20 74 -44 / 60 60 186 186 -12 66 -34 / 40 70 120 196 0 56 -20",
        "96 -60 176 150 -40 76 -56 / 90 -20 150 188 -30 76 -50 / 70 20 112 208 -20 70 -34 / 30 60 56 206 -8 64 -14 / -50 40 -66 176 10 56 16 / -70 20 -98 150 12 44 22");

    static readonly (string Blown, string Hanging) s_longBehind = (
        "70 -80 330 -20 -40 96 -70 / 80 -40 366 50 -34 96 -70 / 80 0 372 120 -26 96 -66 / 70 40 350 196 -20 96 -60 / 50 80 300 262 -14 92 -50 / 20 90 220 300 -6 84 -40 / -10 90 130 300 0 72 -26",
        "96 -80 250 430 -80 100 -90 / 90 -40 214 520 -60 100 -70 / 80 0 160 560 -40 96 -50 / 40 40 90 560 -20 90 -20 / -60 20 -190 420 40 84 60 / -50 40 -150 500 30 84 40 / -20 60 -60 540 10 84 10");

    static readonly (string Blown, string Hanging) s_tailsBehind = (
        "96 -80 330 -100 60 90 90 / 100 -60 352 -10 40 90 80 / 100 -40 330 90 20 84 70 / 96 -30 270 170 0 70 40 / -96 -60 -210 60 -40 56 -40 / -96 -50 -196 130 -36 50 -40",
        "104 -86 268 270 -110 84 -70 / 108 -76 240 340 -84 90 -70 / 106 -66 206 330 -60 80 -50 / 104 -60 176 270 -34 60 -30 / -96 -70 -216 250 84 66 70 / -98 -60 -190 300 60 70 60 / -96 -50 -164 250 36 56 40");

    static readonly (string Blown, string Hanging) s_tailBehind = (
        "104 -120 330 -170 50 90 90 / 110 -104 376 -90 40 90 90 / 110 -90 366 -6 24 84 80 / 106 -80 310 70 6 70 50",
        "104 -120 270 210 -130 84 -60 / 110 -112 240 270 -100 90 -60 / 110 -104 206 250 -74 80 -50 / 106 -96 178 190 -50 60 -40");

    static readonly (string Blown, string Hanging) s_shortBehind = (
        "60 -120 196 -120 14 70 10 / 90 -80 226 -50 0 70 -10 / 96 -30 208 30 -10 66 -16 / 80 10 168 86 -12 56 -16 / 60 40 124 120 -8 46 -10",
        "84 -70 154 28 -22 60 -26 / 84 -20 150 84 -18 60 -24 / 70 20 126 132 -14 54 -20 / 40 50 84 150 -6 46 -10");

    // Up to the ties, and down from them.
    static readonly string s_twoGathered =
        "-20 96 -112 -60 10 60 10 / 20 96 112 -60 -10 60 -10 / -6 40 -112 -66 10 60 10 / 6 40 112 -66 -10 60 -10 / -2 -50 -110 -74 -10 60 -6 / 2 -50 110 -74 10 60 6 / " +
        "-104 -74 -236 290 70 84 70 / 104 -74 236 290 -70 84 -70 / -106 -74 -196 320 50 80 40 / 106 -74 196 320 -50 80 -40 / -106 -70 -160 270 30 60 30 / 106 -70 160 270 -30 60 -30";

    static readonly string s_oneGathered =
        "-86 70 -4 -84 20 60 10 / 86 70 4 -84 -20 60 -10 / -40 104 -2 -84 10 60 6 / 40 104 2 -84 -10 60 -6 / -112 -10 -4 -90 20 60 10 / 112 -10 4 -90 -20 60 -10 / " +
        "-10 -84 -70 250 30 80 30 / 12 -84 84 260 -30 84 -40 / 0 -84 10 330 -10 90 -20 / 4 -84 44 300 -16 60 -20";

    Hairstyle(string fringe, (string Blown, string Hanging) behind) : this(Lock.Parse(fringe), Lock.Parse(behind.Blown), Lock.Parse(behind.Hanging)) { }

    /// <summary>Stands up from the crown.</summary>
    public Lock[] Standing { get; init; } = [];

    /// <summary>From the near ear over the forehead to the far temple.</summary>
    public string Hairline { get; init; } = "C104 30 92 0 78 -30 C40 -60 -60 -70 -116 -16";

    /// <summary>The hair grows away from a bare forehead.</summary>
    public bool IsCombedBack { get; init; }

    /// <summary>Falls over a headband.</summary>
    public Lock[] OverBand { get; init; } = [];

    /// <summary>Over the back of the head, as one sees it from behind.</summary>
    public Lock[] Back { get; init; } = Falling(136, 96);

    public static Hairstyle Bob { get; } = new(
        "86 -70 132 132 -26 60 -30 / 70 -80 96 108 -18 46 -20 / 14 -124 82 18 -26 58 -16 / 0 -126 52 34 -16 50 -14 / -16 -128 18 20 -8 50 -10 / -34 -124 -16 38 4 44 -8 / -54 -116 -56 20 8 48 4 / -70 -104 -96 36 14 46 8 / -84 -80 -132 88 16 38 20",
        s_bobBehind)
    {
        Standing = Lock.Parse("6 -140 70 -214 34 28 20"),
        Back = Falling(168, 128),
    };

    public static Hairstyle Long { get; } = new(s_straight, s_longBehind) { Back = Falling(560, 124) };

    /// <summary>Without locks behind the head, as the hood covers them.</summary>
    public static Hairstyle Hooded { get; } = new(s_straight, s_shortBehind) { Blown = [], Hanging = [] };

    /// <summary>Long waves, and the short fringe of a child.</summary>
    public static Hairstyle Waves { get; } = new(
        "90 -70 140 120 -30 52 -50 / 76 -80 96 96 -18 42 -30 / 42 -116 92 -8 -28 56 -20 / 16 -124 56 -4 -18 52 -14 / -10 -126 22 0 -10 50 -10 / -34 -122 -12 0 0 48 -4 / -58 -112 -48 -4 8 48 4 / -78 -96 -88 0 14 44 10 / -88 -80 -128 96 20 36 36",
        s_longBehind)
    {
        Blown = Waved(Lock.Parse(s_longBehind.Blown), 1.4f),
        Hanging = Waved(Lock.Parse(s_longBehind.Hanging), 1.3f),
        Back = Waved(Falling(500, 170), 2),
    };

    public static Hairstyle TwoTails { get; } = new(s_soft, s_tailsBehind) { Back = Lock.Parse(s_twoGathered) };

    /// <summary>Two tails, and a long lock between the eyes.</summary>
    public static Hairstyle Choppy { get; } = TwoTails with
    {
        Fringe = Lock.Parse("90 -70 140 120 -30 52 -50 / 76 -80 96 96 -18 42 -30 / 36 -116 106 8 -34 58 -24 / 14 -124 76 2 -24 52 -20 / -34 -124 -46 2 4 46 4 / -56 -114 -84 12 12 50 12 / -76 -98 -114 34 16 44 16 / -88 -80 -134 100 24 38 40 / -6 -128 -16 40 -10 50 14"),
    };

    public static Hairstyle OneTail { get; } = new(s_swept, s_tailBehind) { Back = Lock.Parse(s_oneGathered) };

    /// <summary>One tail, and a fringe that is swept over to the far side.</summary>
    public static Hairstyle Swept { get; } = OneTail with
    {
        Fringe = Lock.Parse("92 -70 138 112 -26 50 -24 / 80 -84 114 44 -14 42 -14 / 54 -122 112 -14 -26 46 -14 / 46 -128 -2 -24 26 56 8 / 42 -130 -40 -8 34 56 10 / 36 -132 -78 4 40 54 12 / 26 -134 -114 30 44 50 14 / -84 -86 -128 92 18 32 24"),
    };

    /// <summary>One tail, and what was too short for it.</summary>
    public static Hairstyle Wild { get; } = OneTail with
    {
        Fringe = Lock.Parse("92 -70 130 74 -26 48 -20 / 78 -80 104 40 -18 42 -16 / 36 -118 108 -18 -30 56 -14 / 12 -124 78 -6 -24 52 -12 / -14 -126 40 -26 -14 46 -6 / -56 -118 -66 -8 8 50 6 / -76 -100 -112 18 14 44 10 / -88 -80 -124 72 16 32 16 / -32 -126 -26 36 10 42 -14"),
    };

    /// <summary>Parted in the middle; the braid that belongs to it is a thing of its own.</summary>
    public static Hairstyle Parted { get; } = new(
        "96 -70 140 150 -26 52 -34 / 80 -86 112 130 -24 46 -26 / 50 -110 104 62 -34 48 -20 / 16 -132 92 26 -44 50 -16 / -4 -136 66 -2 -34 46 -12 / -14 -136 30 -22 -18 40 -8 / -86 -84 -132 128 18 36 24 / -70 -104 -122 60 20 42 18 / -44 -126 -102 24 22 46 12 / -28 -134 -74 2 18 44 8 / -18 -136 -36 -18 8 40 6 / -10 -138 4 12 -4 38 -8 / 8 -136 46 18 -16 40 -10",
        s_bobBehind)
    {
        Blown = Lock.Parse("70 -60 216 16 -24 74 -40 / 80 -20 222 74 -20 68 -40 / 70 30 176 122 -12 60 -30"),
        Hanging = Lock.Parse("90 -60 126 96 -20 60 -24 / 80 -10 110 134 -16 54 -20 / 56 30 78 150 -8 46 -10"),
    };

    public static Hairstyle Veteran { get; } = new(
        "86 -76 126 78 -20 52 -20 / 66 -96 104 44 -18 48 -14 / 26 -126 100 -8 -30 54 -14 / 4 -128 62 -4 -26 50 -10 / -24 -126 22 -10 -20 46 -8 / -52 -116 -18 -4 -12 44 -6 / -76 -100 -70 2 0 44 0 / -90 -80 -122 30 10 34 10",
        ("74 -116 168 -112 10 52 8 / 92 -84 196 -52 0 56 -8 / 96 -36 184 14 -8 54 -12 / 84 4 152 72 -10 48 -10", s_shortBehind.Hanging));

    /// <summary>Spikes over a headband.</summary>
    public static Hairstyle Spikes { get; } = new(s_short, s_shortBehind)
    {
        Standing = Lock.Parse("70 -96 176 -128 14 62 14 / 40 -116 128 -190 18 62 14 / 6 -122 64 -214 14 58 12 / -30 -118 -6 -204 8 52 8 / -60 -106 -74 -180 -6 46 -8 / -84 -84 -132 -128 -10 40 -8"),
        OverBand = Lock.Parse("-30 -104 14 26 -14 40 -10 / -62 -92 -70 22 8 34 4"),
    };

    /// <summary>Spikes that all stay above the headband.</summary>
    public static Hairstyle Bristles { get; } = Spikes with
    {
        Fringe = Lock.Parse("92 -60 130 62 -22 48 -16 / 76 -70 104 36 -16 40 -14 / 40 -110 84 -24 -14 90 -8 / 4 -114 40 -20 -8 90 -6 / -36 -112 -8 -20 0 90 -2 / -70 -96 -60 -20 6 84 2 / -96 -70 -126 34 12 26 10"),
        OverBand = [],
    };

    /// <summary>Combed back from a high forehead.</summary>
    public static Hairstyle Combed { get; } = Veteran with
    {
        IsCombedBack = true,
        Hairline = "C104 40 100 16 96 -4 L88 -36 C84 -64 66 -86 44 -88 C20 -90 0 -78 -24 -62 C-40 -82 -62 -92 -80 -82 C-94 -74 -104 -50 -108 -30 L-116 -16",
        Fringe = Lock.Parse("92 -60 126 78 -20 44 -20 / 90 -50 144 24 -20 50 -14 / 76 -70 144 -34 -26 56 -14 / 40 -92 134 -82 -26 56 -12 / -2 -84 108 -122 -26 56 -10 / -50 -96 62 -146 -24 50 -8 / -92 -70 8 -156 -30 44 -6"),
    };

    /// <summary>Combed back into a bun.</summary>
    public static Hairstyle Bun { get; } = new(
        "88 -60 112 60 -20 38 -20 / 98 10 116 -134 20 56 10 / 86 -30 106 -146 12 60 8 / 60 -66 92 -156 4 62 6 / 16 -80 78 -162 -10 62 2 / -36 -74 62 -166 -22 62 -2 / -78 -74 44 -166 -32 52 -4 / -96 -62 20 -164 -30 34 -6",
        s_shortBehind)
    {
        Hanging = [],
        Hairline = "C104 34 98 6 88 -18 C76 -52 46 -74 16 -80 C-4 -84 -22 -80 -36 -72 C-52 -82 -76 -78 -92 -60 C-104 -46 -112 -30 -116 -16",
        IsCombedBack = true,
    };

    /// <summary>Stands up on all sides.</summary>
    public static Hairstyle Tousled { get; } = new(s_soft, s_shortBehind)
    {
        Fringe = Lock.Parse("92 -60 130 78 -24 50 -20 / 76 -70 100 62 -16 42 -16 / 30 -118 92 8 -34 56 -24 / 8 -124 56 26 -24 50 -20 / -14 -126 22 12 -14 48 -14 / -36 -122 -14 30 2 46 -8 / -58 -112 -60 14 10 46 8 / -76 -96 -106 26 18 44 16 / -90 -80 -128 60 16 34 20"),
        Standing = Lock.Parse("50 -120 124 -166 20 58 16 / 14 -132 66 -206 18 62 16 / -20 -130 -8 -192 8 54 10 / -52 -116 -84 -156 -8 44 -8"),
    };

    /// <summary>From the whorl down, the outer locks first.</summary>
    static Lock[] Falling(float length, float half)
    {
        const int Locks = 11;
        return [.. Enumerable.Range(0, Locks).Select(static i => 1 - 2f * i / (Locks - 1)).OrderByDescending(MathF.Abs).Select((aside, i) => new Lock(
            new(aside * 84, -112 + 40 * aside * aside), new(aside * half, length - 34 * aside * aside - i % 3 * 14), -aside * 34, 62 + length * 0.03f, -aside * 26))];
    }

    static Lock[] Waved(Lock[] locks, float bend) => [.. locks.Select(one => one with { Bend = one.Bend * bend, Curl = one.Curl * 1.5f })];
}
