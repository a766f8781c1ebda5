using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>All locks of a head, in the head's units.</summary>
/// <param name="Fringe">At the cheek first, then from right to left.</param>
/// <param name="Blown">Behind the head, in the wind.</param>
/// <param name="Hanging">Behind the head, at rest.</param>
sealed record Hairstyle(Lock[] Fringe, Lock[] Blown, Lock[] Hanging)
{
    // Behind all short hair.
    const string ShortBlown =
        "60 -120 196 -120 14 70 10 / 90 -80 226 -50 0 70 -10 / 96 -30 208 30 -10 66 -16 / 80 10 168 86 -12 56 -16 / 60 40 124 120 -8 46 -10";

    const string ShortHanging = "84 -70 154 28 -22 60 -26 / 84 -20 150 84 -18 60 -24 / 70 20 126 132 -14 54 -20 / 40 50 84 150 -6 46 -10";

    Hairstyle(string fringe, string blown, string hanging) : this(Lock.Parse(fringe), Lock.Parse(blown), Lock.Parse(hanging)) { }

    /// <summary>How figures in 3D wear it.</summary>
    public required Haircut Figure { get; init; }

    /// <summary>Stands up from the crown.</summary>
    public Lock[] Standing { get; init; } = [];

    /// <summary>Falls over a headband.</summary>
    public Lock[] OverBand { get; init; } = [];

    /// <summary>Falls over the shoulders, from under the locks at the cheek.</summary>
    public Lock[] OverShoulders { get; init; } = [];

    /// <summary>Over the back of the head, as one sees it from behind.</summary>
    public Lock[] Back { get; init; } = Falling(136, 96);

    /// <summary>From the near ear over the forehead to the far temple.</summary>
    public string Hairline { get; init; } = "C104 30 92 0 78 -30 C40 -60 -60 -70 -116 -16";

    /// <summary>What all of it grows away from, or is pulled towards.</summary>
    public SKPoint Whorl { get; init; } = new(14, -150);

    /// <summary>Where ribbons hold tails at the sides of the head.</summary>
    public SKPoint[] Ties { get; init; } = [];

    /// <summary>The near ear is seen.</summary>
    public bool HasFreeEar { get; init; }

    /// <summary>The hair grows away from a bare forehead.</summary>
    public bool IsCombedBack { get; init; }

    /// <summary>Ends at the neck, and one lock of it never lies down.</summary>
    public static Hairstyle Bob { get; } = new(
        "82 -80 106 106 -22 24 -40 / 86 -70 136 140 -30 66 -56 / 40 -126 104 22 -40 68 -56 / 36 -128 74 -4 -26 34 -36 / -96 -84 -124 62 14 18 24 / -86 -108 -142 104 26 50 30 / " +
        "26 -112 -94 4 50 82 62 / 30 -130 -60 12 44 30 52 / 30 -116 -26 8 26 64 48 / 32 -130 -9 20 14 22 30 / 34 -130 36 -8 4 52 26",
        "70 -60 250 40 -30 80 -50 / 80 -20 262 96 -26 74 -50 / 80 20 232 150 -20 74 -44 / 60 60 186 186 -12 66 -34 / 40 70 120 196 0 56 -20",
        "96 -60 176 150 -40 76 -56 / 90 -20 150 188 -30 76 -50 / 70 20 112 208 -20 70 -34 / 30 60 56 206 -8 64 -14 / -50 40 -66 176 10 56 16 / -70 20 -98 150 12 44 22")
    {
        Figure = new(HairFront.Parted, HairBack.Bob, HasCowlick: true),
        Standing = Lock.Parse("6 -140 70 -214 34 28 20"),
        Back = Falling(168, 128),
    };

    /// <summary>Cut straight over the brows and at the cheeks.</summary>
    public static Hairstyle Long { get; } = new(
        "92 -70 126 176 -20 56 -12 0.55 / 40 -120 96 -10 -16 62 -8 0.7 / -80 -98 -90 -6 10 44 4 0.7 / 14 -126 54 -9 -10 60 -6 0.75 / -58 -114 -62 -4 6 46 2 0.7 / " +
        "-24 -126 -8 -6 -2 66 -2 0.8 / 30 -124 78 -2 -12 22 -8 0.3 / -40 -120 -38 3 2 24 0 0.3 / 0 -128 26 1 -6 22 -2 0.2 / -92 -104 -120 142 18 38 8 0.55",
        "70 -80 330 -20 -40 96 -70 / 80 -40 366 50 -34 96 -70 / 80 0 372 120 -26 96 -66 / 70 40 350 196 -20 96 -60 / 50 80 300 262 -14 92 -50 / 20 90 220 300 -6 84 -40 / " +
        "-10 90 130 300 0 72 -26",
        "80 -104 244 430 -54 100 -64 / 90 -40 214 520 -60 100 -70 / 80 0 160 560 -40 96 -50 / 40 40 90 560 -20 90 -20 / -60 20 -190 420 40 84 60 / -50 40 -150 500 30 84 40 / " +
        "-20 60 -60 540 10 84 10")
    {
        Figure = new(HairFront.Straight, HairBack.Long),
        OverShoulders = Lock.Parse("112 60 176 392 -26 52 -30 / 100 70 136 330 -18 44 -20 / -96 60 -124 300 20 38 22"),
        Back = Falling(560, 124),
    };

    /// <summary>Without locks behind the head, as the hood covers them.</summary>
    public static Hairstyle Hooded { get; } = new(Lock.Parse(
        "80 -80 106 130 -20 24 -34 / 92 -60 142 172 -30 58 -52 / 50 -116 96 36 -24 52 -34 / -90 -92 -104 104 14 20 10 / -94 -78 -112 150 16 34 14 / -10 -130 -92 8 36 66 36 / " +
        "20 -130 66 8 -20 52 -32 / 0 -130 -36 34 18 30 34 / 8 -130 4 32 0 64 -30 / 14 -130 42 26 -10 20 -24"), [], [])
    {
        Figure = new(HairFront.Straight, HairBack.Short),
    };

    /// <summary>Long, and each lock ends in a curl.</summary>
    public static Hairstyle Waves { get; } = Long with
    {
        Figure = new(HairFront.Wavy, HairBack.Long),
        Fringe = Lock.Parse("80 -86 112 84 -32 26 -60 / 94 -66 158 130 -40 62 -90 / -84 -90 -118 62 26 24 52 / -86 -106 -150 110 40 52 84 / 14 -128 58 -8 -22 44 -34 / -26 -128 -46 -10 14 40 26 / " +
            "4 -114 110 34 -54 74 -76 / -6 -134 78 10 -46 26 -54 / -20 -116 -112 28 42 68 64 / -14 -134 -78 2 32 24 40 / -10 -132 10 -14 -10 30 -26"),
        Hanging = Lock.Parse("80 -104 250 262 -44 92 -110 / 92 -60 268 372 -66 96 -146 / 84 -20 214 470 -70 96 -140 / 60 20 150 520 -50 92 -110 / 40 40 90 500 -20 90 -60 / " +
            "-60 10 -204 260 60 76 130 / -60 20 -200 380 60 84 140 / -50 40 -150 470 40 84 100 / -20 60 -60 500 10 84 30"),
        OverShoulders = Lock.Parse("108 50 178 330 -44 54 -70 / 98 60 130 290 -30 46 -50 / -94 60 -134 270 30 40 52"),
        Back = Waved(Falling(500, 170)),
    };

    /// <summary>Fluffy, with a curl on the forehead.</summary>
    public static Hairstyle TwoTails { get; } = new(
        Lock.Parse("78 -84 104 74 -26 24 -44 / 90 -70 148 110 -36 56 -64 / 6 -130 100 8 -50 72 -60 / 4 -130 64 14 -34 28 -44 / -78 -98 -108 30 24 24 36 / -82 -108 -144 84 36 46 60 / " +
            "-14 -130 -84 8 34 70 46 / -10 -130 -44 26 20 28 34 / -4 -132 34 -2 -22 56 -36 / -6 -132 -14 36 24 44 56"),
        Tied("108 -84 322 -116 66 90 110 / 112 -78 356 -48 56 92 120 / 112 -70 346 22 40 84 100 / 112 -80 348 -86 66 36 130 / 106 -62 300 84 16 66 60 / -96 -60 -210 60 -40 56 -40 / -96 -50 -196 130 -36 50 -40"),
        Tied("108 -84 292 236 -130 92 -150 / 112 -78 250 326 -96 96 -120 / 110 -70 212 352 -64 80 -100 / 112 -80 274 292 -122 42 -166 / 106 -64 176 284 -40 64 -74 / " +
            "108 -72 200 250 -56 34 -96 / -100 -72 -238 232 96 72 124 / -102 -62 -204 316 74 66 100 / -102 -66 -224 284 90 34 134 / -98 -54 -168 266 46 52 70"))
    {
        Figure = new(HairFront.Wavy, HairBack.Twintails),
        Ties = [new(130, -84), new(-124, -66)],
        // Up to the ties, and down from them.
        Back = Lock.Parse("-20 96 -112 -60 10 60 10 / 20 96 112 -60 -10 60 -10 / -6 40 -112 -66 10 60 10 / 6 40 112 -66 -10 60 -10 / -2 -50 -110 -74 -10 60 -6 / 2 -50 110 -74 10 60 6 / " +
            "-104 -74 -236 290 70 84 70 / 104 -74 236 290 -70 84 -70 / -106 -74 -196 320 50 80 40 / 106 -74 196 320 -50 80 -40 / -106 -70 -160 270 30 60 30 / " +
            "106 -70 160 270 -30 60 -30"),
    };

    /// <summary>Two tails, and a parting at the side from which all of the fringe falls one way.</summary>
    public static Hairstyle StarTails { get; } = TwoTails with
    {
        Figure = new(HairFront.Parted, HairBack.Twintails),
        Fringe = Lock.Parse("80 -84 106 92 -16 22 -28 / 92 -70 136 152 -24 50 -40 / 58 -110 104 22 -22 50 -30 / -86 -92 -108 62 16 22 26 / -88 -104 -134 128 22 38 20 / 40 -110 -92 8 62 82 66 / " +
            "46 -126 -58 28 54 28 54 / 44 -112 -28 16 40 64 58 / 50 -126 4 26 26 24 40 / 52 -124 30 2 22 52 40"),
    };

    /// <summary>One tail, and a headband over the fringe.</summary>
    public static Hairstyle OneTail { get; } = new(
        Lock.Parse("84 -78 98 116 -14 22 -30 / -80 -108 -114 40 16 18 24 / -86 -104 -142 108 24 38 36 / -60 -118 -92 10 18 50 30 / -46 -108 100 14 -70 84 -54 / " +
            "-54 -126 84 -6 -60 26 -40 / -50 -112 52 -8 -46 62 -42 / -58 -124 18 20 -30 24 -34 / -58 -124 -12 4 -8 50 -34"),
        Tied("106 -118 352 -150 70 92 110 / 112 -112 398 -92 64 96 120 / 112 -104 390 -36 44 84 100 / 112 -116 376 -128 76 36 130 / 110 -98 340 12 24 60 70 / 110 -108 410 -60 58 34 130"),
        Tied("106 -118 292 176 -150 88 -150 / 112 -112 262 262 -118 94 -130 / 112 -106 222 300 -82 84 -104 / 112 -114 282 226 -140 40 -170 / 108 -98 184 236 -54 66 -72 / " +
            "110 -106 214 206 -74 34 -110"))
    {
        Figure = new(HairFront.Swept, HairBack.Ponytail),
        Whorl = new(112, -112),
        HasFreeEar = true,
        Back = Lock.Parse("-86 70 -4 -84 20 60 10 / 86 70 4 -84 -20 60 -10 / -40 104 -2 -84 10 60 6 / 40 104 2 -84 -10 60 -6 / -112 -10 -4 -90 20 60 10 / 112 -10 4 -90 -20 60 -10 / " +
            "-10 -84 -70 250 30 80 30 / 12 -84 84 260 -30 84 -40 / 0 -84 10 330 -10 90 -20 / 4 -84 44 300 -16 60 -20"),
    };

    /// <summary>One tail, and a fringe that is swept over to the far side.</summary>
    public static Hairstyle Swept { get; } = OneTail with
    {
        Fringe = Lock.Parse("86 -74 94 128 -12 24 -22 / 40 -126 104 8 -34 60 -34 / 40 -130 70 -24 -20 40 -24 / 44 -128 20 -26 10 44 0 / 46 -128 -2 -18 26 56 8 / 42 -130 -40 -8 34 56 10 / " +
            "36 -132 -78 4 40 54 12 / 26 -134 -114 30 44 50 14 / -84 -86 -128 92 18 32 24"),
    };

    /// <summary>One tail, and what was too short for it.</summary>
    public static Hairstyle Wild { get; } = OneTail with
    {
        Figure = new(HairFront.Wild, HairBack.Ponytail),
        Fringe = Lock.Parse("88 -70 98 92 -12 26 -16 / 36 -118 108 -18 -30 56 -14 / 12 -124 78 -6 -24 52 -12 / -14 -126 40 -26 -14 46 -6 / -56 -118 -66 -8 8 50 6 / -76 -100 -112 18 14 44 10 / " +
            "-88 -80 -124 72 16 32 16 / 24 -128 56 -8 -16 40 -18 / 6 -130 18 2 -6 34 -14 / -32 -126 -26 36 10 42 -14"),
    };

    /// <summary>Parted in the middle; the braid that belongs to it is a thing of its own.</summary>
    public static Hairstyle Parted { get; } = new(
        "82 -86 108 150 -20 24 -18 / 96 -70 136 172 -22 54 -34 0.3 / -90 -104 -132 150 20 38 12 0.3 / -10 -130 -36 -6 10 34 18 / 10 -130 36 -12 -12 34 -20 / " +
        "8 -116 114 54 -56 72 -54 / -4 -138 84 16 -50 24 -36 / -8 -138 62 -12 -38 46 -26 / -30 -118 -124 40 42 58 34 / -22 -138 -88 6 34 22 28 / -16 -138 -60 -14 24 40 22",
        "70 -60 216 16 -24 74 -40 / 80 -20 222 74 -20 68 -40 / 70 30 176 122 -12 60 -30",
        "90 -60 126 96 -20 60 -24 / 80 -10 110 134 -16 54 -20 / 56 30 78 150 -8 46 -10")
    {
        Figure = new(HairFront.Middle, HairBack.Braid),
    };

    /// <summary>Combed back from a high forehead.</summary>
    public static Hairstyle Veteran { get; } = new(
        "92 -40 98 40 -4 24 -6 / 96 -48 148 8 -20 40 -14 / 76 -70 144 -34 -26 56 -14 / 40 -92 134 -82 -26 56 -12 / -2 -84 108 -122 -26 56 -10 / -50 -96 62 -146 -24 50 -8 / " +
        "-92 -70 8 -156 -30 44 -6",
        "74 -116 168 -112 10 52 8 / 92 -84 196 -52 0 56 -8 / 96 -36 184 14 -8 54 -12 / 84 4 152 72 -10 48 -10",
        ShortHanging)
    {
        Figure = new(HairFront.Combed, HairBack.Short),
        Hairline = "C104 40 100 16 96 -4 L90 -36 C88 -64 72 -86 48 -90 C24 -92 2 -84 -20 -74 C-38 -86 -62 -92 -80 -82 C-94 -74 -104 -50 -108 -30 L-116 -16",
        HasFreeEar = true,
        IsCombedBack = true,
    };

    /// <summary>Spikes that all stay above a headband.</summary>
    public static Hairstyle Bristles { get; } = new("90 -50 96 58 -6 26 -8 / 40 -110 84 -24 -14 90 -8 / 4 -114 40 -20 -8 90 -6 / -36 -112 -8 -20 0 90 -2 / -70 -96 -60 -20 6 84 2 / -96 -70 -126 34 12 26 10", ShortBlown, ShortHanging)
    {
        Figure = new(HairFront.Spiky, HairBack.Short),
        Standing = Lock.Parse("70 -96 176 -128 14 62 14 / 40 -116 128 -190 18 62 14 / 6 -122 64 -214 14 58 12 / -30 -118 -6 -204 8 52 8 / -60 -106 -74 -180 -6 46 -8 / -84 -84 -132 -128 -10 40 -8"),
        HasFreeEar = true,
    };

    /// <summary>As if the wind had just come round the corner, over a headband.</summary>
    public static Hairstyle Windswept { get; } = new(
        "92 -60 130 62 -22 48 -16 / 76 -70 104 44 -16 40 -14 / 30 -110 92 2 -22 56 -12 / 6 -114 56 18 -16 50 -10 / -18 -114 18 4 -10 48 -8 / -42 -110 -22 22 -4 46 -4 / " +
        "-64 -100 -66 8 6 44 2 / -84 -84 -110 20 12 40 8 / -96 -70 -130 44 12 28 12", ShortBlown, ShortHanging)
    {
        Figure = new(HairFront.Tousled, HairBack.Short),
        Standing = Lock.Parse("84 -84 182 -76 22 58 34 / 64 -104 178 -124 30 66 40 / 34 -118 146 -168 34 70 42 / 0 -124 98 -192 34 64 36 / -34 -118 40 -188 28 54 26 / " +
            "-64 -102 -22 -170 16 44 12 / -90 -78 -86 -140 4 36 -6"),
        OverBand = Lock.Parse("60 -100 98 16 -22 48 -18 / 26 -112 62 4 -24 48 -18 / -44 -108 -100 24 22 46 20 / -24 -114 -62 10 24 50 18 / 0 -116 -14 22 24 50 22"),
    };

    /// <summary>Combed back into a bun.</summary>
    public static Hairstyle Bun { get; } = new(Lock.Parse(
        "88 -50 96 62 -10 20 -14 / 108 0 116 -134 20 50 10 / 86 -30 106 -146 12 60 8 / 60 -66 92 -156 4 62 6 / 16 -80 78 -162 -10 62 2 / -36 -74 62 -166 -22 62 -2 / " +
        "-78 -74 44 -166 -32 52 -4 / -96 -62 20 -164 -30 34 -6"), [], [])
    {
        Figure = new(HairFront.Combed, HairBack.Bun),
        Hairline = "C104 34 98 6 88 -18 C76 -52 46 -74 16 -80 C-4 -84 -22 -80 -36 -72 C-52 -82 -76 -78 -92 -60 C-104 -46 -112 -30 -116 -16",
        Whorl = new(84, -160),
        HasFreeEar = true,
        IsCombedBack = true,
    };

    /// <summary>Stands up on all sides.</summary>
    public static Hairstyle Tousled { get; } = new(
        "82 -70 104 64 -18 22 -24 / 92 -60 134 80 -26 50 -36 / 34 -124 104 10 -36 62 -44 / -90 -80 -120 36 14 20 20 / -88 -100 -136 64 24 38 24 / -30 -122 -98 8 28 62 40 / " +
        "20 -126 68 -12 -22 36 -28 / -20 -126 -58 18 22 28 28 / 0 -128 38 20 -18 58 -32 / -6 -128 -20 24 12 46 26", ShortBlown, ShortHanging)
    {
        Figure = new(HairFront.Tousled, HairBack.Short),
        Standing = Lock.Parse("50 -120 124 -166 20 58 16 / 14 -132 66 -206 18 62 16 / -20 -130 -8 -192 8 54 10 / -52 -116 -84 -156 -8 44 -8"),
    };

    /// <summary>From the whorl down, the outer locks first.</summary>
    static Lock[] Falling(float length, float half)
    {
        const int Locks = 11;
        return [.. Enumerable.Range(0, Locks).Select(static i => 1 - 2f * i / (Locks - 1)).OrderByDescending(MathF.Abs).Select((aside, i) => new Lock(
            new(aside * 84, -112 + 40 * aside * aside), new(aside * half, length - 34 * aside * aside - i % 3 * 14), -aside * 34, 62 + length * 0.03f, -aside * 26))];
    }

    static Lock[] Tied(string locks) => [.. Lock.Parse(locks).Select(static one => one with { IsTied = true })];

    static Lock[] Waved(Lock[] locks) => [.. locks.Select(static one => one with { Bend = one.Bend * 2, Curl = one.Curl * 1.5f })];
}
