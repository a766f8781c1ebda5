namespace Tomoshibi.Content.Motions;

/// <summary>
/// How a creature moves, in the words of <see cref="Word"/>. Hands are degrees that they are raised to the side and to the front, feet lie
/// away from their own places, and lengths count in quarters of the body.
/// </summary>
/// <param name="Weight">0 to 1: light ones are thrown about, heavy ones have to put a foot back.</param>
sealed record Habits(float Weight, string Idle, string Walk, string Hurt, string Attack, string Fall)
{
    /// <summary>What a light blow does; hard ones hurt.</summary>
    public string Flinch => Weight < 0.5f
        ? "home / 1! squash .62 tip -10 hip 0 0 -.3 eyes 2 / 4_ squash .66 hip 0 0 -.9 / 6^ squash 1.12 tip 5 hip 0 0 -.4 / 3 squash .9 hip 0 0 0 / 5 home"
        : "home / 2! tip -9 lean -11 squash .94 eyes 2 hip 0 0 -.12 / 6_ tip -10 hip 0 0 -.2 / 9 home";

    public string Joy { get; init; } =
        "home / 4 squash .78 / 8^ squash 1.12 R 60 L 60 eyes -1 / 3 squash .8 / 4 squash 1 / 4 squash .78 / 8^ squash 1.12 R 60 L 60 / 3 squash .8 R 0 L 0 / 8 home";

    // Thrown back as flat as a pancake, and a shake of the head before it dares to come back.
    const string Pop = "home / 1! squash .55 tip -10 hip 0 0 -.2 eyes 2 / 3_ squash .60 / 9^ squash 1.25 tip -38 hip 0 0 -2.2 R 70 L 70 / 2! squash .62 tip 8 R 20 L 20 / 6 squash 1.06 tip 0 eyes 1 / 5 squash .86 lean 16 bend 12 / 5~ bend -12 / 5~ bend 10 / 6 lean -6 bend 0 squash .94 eyes 0 / 12_ squash .95 / 6^ squash 1.1 hip 0 0 -1.1 / 3 squash .85 / 6^ squash 1.08 hip 0 0 0 / 3 squash .86 / 7 home";

    // Onto its back, with the feet in the air.
    const string Out = "home / 1! squash .5 tip -12 eyes 2 / 4_ squash .55 / 12^ squash 1.2 tip -90 hip 0 .5 -2.4 R 80 L 80 / 2! squash .74 hip 0 .62 -2.5 / 6^ squash 1.05 tip -86 hip 0 .62 -2.9 / 2 squash .86 / 8 squash 1 eyes 1 R 50 L 50 / 14_ roll 8 R 20 L 20 / 10";

    // Stones tip on their edge.
    const string Rock = "home / 1! tip -12 lean -8 eyes 2 / 4_ tip -15 / 6 tip 7 lean 6 / 2! tip 0 squash .97 / 5 tip -4 / 3! tip 0 / 6 home";

    /// <param name="turn">Square ones have to end on a side, not on a corner.</param>
    static string Topple(int turn = 0) => $"home / 1! tip -14 lean -8 eyes 2 / 4_ tip -17 / 8 tip 11 lean 8 / 8 tip -22 lean -6 turn {turn} / 9! tip -82 hip 0 0 -.4 lean 0 / 4~ tip -74 / 4! tip -82 hip 0 0 -.45 eyes 1 / 20_";

    // Giants don't fly: they have to put one foot back, and the other. They fall in two goes.
    const string StepBack = "home / 2! tip -13 lean -12 squash .95 eyes 2 mouth 1 R 30 L 40 hip 0 0 -.08 / 6_ tip -16 lean -14 / 7 FR 0 -.45 .35 tip -19 bend 8 / 4! FR 0 -.95 0 hip 0 -.05 -.55 tip -4 squash .91 bend -3 / 6_ lean 14 tip 4 / 8 FL 0 -.6 .2 squash 1 eyes 3 / 4 FL 0 -.95 0 hip 0 0 -.95 tip 6 lean 8 mouth 0 R 0 L 0 / 12_ lean 10 / 10 tip 0 lean 0 FR 0 -.5 .3 FL 0 -.95 0 hip 0 0 -.5 / 10 home FL 0 -.4 .2 / 6 home";

    // It sniffs, and lights the way with its candle.
    public static readonly Habits SootMouse = new(0.1f,
        "home / 12 squash .97 nod -7 R 8 L 4 / 3~ nod 3 / 3~ nod -6 / 3~ nod 2 / 10 home / 14 squash .96 look 20 R 16 / 3 eyes 0 / 3 eyes 1 / 12_ look 22 / 14 home",
        "home / 2 squash .86 tip 8 roll 4 / 4^ squash 1.08 tip 5 roll 0 R 18 L 18 / 2 squash .86 tip 8 roll -4 / 4^ squash 1.08 tip 5 roll 0 R 6 L 6 / 2 home",
        Pop,
        "home / 8 squash .68 tip 10 hip 0 0 -.35 eyes 3 / 4_ squash .64 / 9^ squash 1.22 tip 24 hip 0 0 2.4 R 50 L 50 / 2! squash .80 tip 34 hip 0 0 2.7 mouth 1 / 5_ squash .84 / 8^ squash 1.1 tip -12 hip 0 0 .4 mouth 0 eyes 0 R 0 L 0 / 3 squash .80 hip 0 0 0 tip 0 / 8 home",
        Out)
    {
        Joy = "home / 4 squash .74 / 10^ squash 1.16 turn 180 R 70 L 50 eyes -1 / 3 squash .78 turn 200 / 4 squash .74 / 10^ squash 1.16 turn 350 R 70 L 50 / 3 squash .8 turn 360 R 0 L 0 / 8 squash 1",
    };

    // The low walk of something that follows a smell.
    public static readonly Habits ShadowWolf = new(0.3f,
        "home / 20 squash .95 nod 10 look -12 / 5 look -10 nod 4 / 14_ look -8 / 18 squash .98 look 14 nod 8 / 20 home",
        "home R 38 L 24 FR 0 -.5 FL 0 -.34 tip -7 hip 0 .14 0 nod 4 / 4~ home R 6 L -4 FR 0 -.05 FL 0 .12 squash .95 / 4~ home R -34 L -40 FR 0 .5 FL 0 .56 tip 7 hip 0 -.05 0 nod -8 / 4~ home R -4 L -14 FR 0 .1 FL 0 0 hip 0 .08 0 squash 1.04 / 4 home R 38 L 24 FR 0 -.5 FL 0 -.34 tip -7 hip 0 .14 0 nod 4",
        "home / 1! squash .84 tip -12 lean -16 eyes 2 hip 0 0 -.2 R -24 L -20 / 4_ squash .86 tip -14 / 7^ squash 1.04 tip -6 hip 0 0 -1.2 R 30 L 30 / 3 squash .86 lean 12 R -10 L -10 / 12_ lean 15 look 12 eyes 3 / 8^ hip 0 0 0 R 30 L 30 lean 0 look 0 / 3 squash .9 R 0 L 0 / 7 home",
        "home / 9 squash .84 tip -5 nod 12 hip 0 0 -.6 eyes 3 R 20 L 24 / 6_ squash .8 hip 0 0 -.7 / 4~ squash 1.06 tip -20 hip 0 .2 .4 R 70 L 76 / 4^ squash 1.08 tip -6 hip 0 0 1.6 R 84 L 84 FR 0 -.7 FL 0 -.6 / 2! squash .88 tip 14 hip 0 0 2.2 lean 12 nod 14 R 10 L 10 FR 0 .2 FL 0 .2 / 7_ squash .9 / 9^ squash 1.04 tip -6 hip 0 0 .2 R 30 L 30 / 3 squash .88 hip 0 0 0 R 0 L 0 / 7 home",
        "home / 1! squash .8 tip -14 lean -14 eyes 2 / 5_ / 8^ squash 1.04 roll 30 hip 0 0 -1.2 / 6! squash .8 roll 82 hip 0 0 -1.4 eyes 0 / 5~ roll 76 / 5! roll 84 / 20_ squash .84");

    public static readonly Habits NightMoth = new(0.1f, Flaps(true), Flaps(false),
        "home hip 0 .3 0 / 1! squash .7 tip -14 hip 0 .2 -.3 eyes 2 R 60 L 60 / 3_ / 5~ roll 40 hip .3 .7 -1 R -30 L 50 / 5~ roll -34 hip -.3 .8 -1.5 R 50 L -30 / 5~ roll 20 hip .2 .7 -1.4 R -20 L 40 eyes 0 / 6 roll 0 tip 6 hip 0 .5 -1.1 R 40 L 40 / 4 R -26 L -26 eyes 1 / 4 R 40 L 40 hip 0 .4 -.5 / 4 R -26 L -26 / 4 home hip 0 .3 0",
        "home hip 0 .3 0 / 8 tip -16 hip 0 .7 -.5 R 38 L 38 eyes 3 / 4_ tip -19 R 44 L 44 / 2! tip 24 hip 0 .4 .7 R -34 L -34 / 3~ R 26 L 26 / 3! R -36 L -36 / 3~ R 26 L 26 / 3! R -34 L -34 / 8_ hip 0 .3 .9 / 12 home hip 0 .3 0",
        "home hip 0 .3 0 / 1! squash .7 tip -10 eyes 2 R 30 L 30 / 4_ / 10 squash 1 tip -40 hip 0 .4 -1 R 55 L 55 / 12~ roll 24 hip .5 .2 -1.2 / 12~ roll -24 hip -.4 .1 -1.4 / 9 roll 0 tip -84 hip 0 .1 -1.5 R 20 L 20 eyes 0 / 20_")
    {
        Joy = "home hip 0 .3 0 / 4 R 50 L 50 / 4 R -30 L -30 hip .2 .7 0 turn 90 eyes -1 / 4 R 50 L 50 turn 150 / 4 R -30 L -30 hip 0 1 0 turn 200 / 4 R 50 L 50 turn 260 / 4 R -30 L -30 hip -.2 .7 0 turn 310 / 6 home hip 0 .3 0 turn 360",
    };

    // It drifts, and the ink comes after it.
    public static readonly Habits InkGhost = new(0.2f,
        "home hip 0 .3 0 / 20~ hip .1 .5 0 bend 5 R 14 L 4 / 20~ hip 0 .3 0 bend 0 R 4 L 8 / 20~ hip -.1 .5 0 bend -5 R 4 L 14 / 20 home hip 0 .3 0",
        "home hip 0 .35 0 tip 12 lean 6 R 20 L 20 / 12~ hip .14 .45 0 roll 5 / 12~ hip 0 .35 0 roll 0 / 12~ hip -.14 .45 0 roll -5 / 12 home hip 0 .35 0 tip 12 lean 6 R 20 L 20",
        "home hip 0 .3 0 / 1! squash .66 tip -14 hip 0 .2 -.3 eyes 2 R 50 L 50 / 4_ squash .7 / 8 squash 1.24 hip 0 .5 -1.5 tip -20 R 20 L 20 / 6 squash .84 bend 14 tip 0 / 6~ squash 1.1 bend -10 / 6~ squash .95 bend 6 eyes 3 / 14 home hip 0 .3 0",
        "home hip 0 .3 0 / 10 tip -22 hip 0 .4 -.6 R 60 L 60 eyes 3 / 5_ tip -24 squash 1.08 / 4! tip 34 hip 0 .7 2.2 R -10 60 L -10 60 squash .92 / 9_ tip 30 / 14 home hip 0 .3 0",
        "home hip 0 .3 0 / 1! squash .7 tip -14 eyes 2 R 50 L 50 / 4_ / 10 squash 1.14 tip -4 hip 0 .6 -.7 eyes 1 R 70 L 70 / 6 squash .9 lean 14 / 5! hip 0 0 -.7 squash .55 lean 20 R 0 L 0 eyes 0 / 14_ hip 0 -.05 -.7 squash .34 lean 0 / 8");

    // It stamps, and its helmet goes on rattling.
    public static readonly Habits RustyArmour = new(0.6f,
        "home / 34 squash .975 lean 4 R 4 / 10 look 16 / 14_ look 18 / 3! look 0 tilt 6 / 3~ tilt -4 / 4 tilt 0 / 26 home",
        "home / 7 roll 4 turn -8 FR 0 .5 .35 L 0 16 / 4! roll 0 FR 0 .45 0 squash .97 / 3~ tilt 4 squash 1 / 7 roll -4 turn 8 FR 0 0 0 FL 0 .5 .35 L 0 -10 R 0 12 / 4! roll 0 FL 0 .45 0 squash .97 / 3~ tilt -4 squash 1 / 6 home",
        "home / 1! tip -10 lean -12 turn -16 eyes 2 R 20 30 L 40 20 hip 0 0 -.15 / 5_ / 6 FR 0 -.6 .2 hip 0 0 -.5 / 3! FR 0 -.7 0 tip 4 lean 8 turn 0 squash .96 / 3~ tilt 9 / 3~ tilt -8 / 3~ tilt 5 eyes 3 / 10 home FR 0 -.2 .2 hip 0 0 -.2 / 7 home",
        "home / 9 turn 26 tip -7 lean -8 R 20 150 L 10 40 hip 0 0 -.3 eyes 3 / 6_ R 22 160 lean -11 / 3! turn -14 tip 10 lean 26 R -8 26 L 24 -20 hip 0 -.1 1 FR 0 .9 0 squash .95 / 3~ R -18 8 / 10_ lean 28 / 12 home",
        "home / 2! tip -12 lean -14 eyes 2 R 30 40 L 30 40 / 6_ / 9 tip 4 lean 12 squash .92 hip 0 -.1 0 / 4! squash .72 hip 0 -.3 .1 lean 20 R 10 20 L 10 20 / 12_ lean 24 / 7! tip 76 hip 0 0 1 squash .8 lean -16 eyes 0 R 24 78 L 24 78 / 3~ tip 70 / 3! tip 78 / 16_");

    // It walks corner by corner, as one moves heavy furniture.
    public static readonly Habits StoneLantern = new(0.7f,
        "home / 36 squash .985 / 30 home / 5 tip 3 eyes 0 / 3! tip 0 eyes 1 / 4 tip -2 / 3! tip 0 / 26 home",
        "home / 6 roll 10 turn 16 hip 0 .1 .1 / 3! roll 0 hip 0 0 0 squash .97 / 3 squash 1 / 6 roll -10 turn -16 hip 0 .1 .1 / 3! roll 0 hip 0 0 0 squash .97 / 4 home",
        Rock,
        "home / 10 squash .90 tip -8 lean -6 eyes 3 / 5_ squash .88 / 13^ squash 1.06 tip 10 hip 0 0 2.4 / 2! squash .84 tip 4 lean 10 hip 0 0 2.5 / 12_ squash .88 / 9 squash 1 / 9^ hip 0 0 0 / 3 squash .92 / 8 home",
        Topple(44));

    // A bird under the cloak: its head is never still, and never slow.
    public static readonly Habits HoodedCrow = new(0.4f,
        "home / 3 look 24 tilt 8 / 16_ look 25 / 2 look -14 tilt -6 / 12_ / 3 nod 12 look 0 tilt 0 / 3 nod 0 / 3 nod 10 / 4 nod 0 / 18 squash .97 R 8 L 8 / 14 home",
        "home / 4 nod 16 FR 0 .5 .3 squash .96 / 3 nod -6 FR 0 .45 0 squash 1 roll 3 / 4 nod 16 FR 0 0 0 FL 0 .5 .3 squash .96 / 3 nod -6 FL 0 .45 0 squash 1 roll -3 / 3 home",
        "home / 1! tip -10 lean -18 eyes 2 squash .9 R 70 L 70 hip 0 0 -.2 / 3_ / 4 R 20 L 20 hip 0 .3 -.7 / 4 R 76 L 76 hip 0 .3 -1.1 / 4 R 20 L 20 hip 0 0 -1.2 squash .86 / 10_ lean 14 look 20 eyes 3 / 9 home hip 0 0 -.4 / 6 home",
        "home / 8 lean -16 nod -12 R 30 L 30 hip 0 0 -.3 eyes 3 / 5_ lean -19 / 3! lean 26 nod 26 tip 12 hip 0 0 1 R 10 40 L 10 40 FR 0 .7 0 / 3~ lean 6 nod -4 / 3! lean 30 nod 30 / 8_ / 12 home",
        "home / 2! tip -10 lean -16 eyes 2 R 60 L 60 / 6_ / 10 tip 0 lean 12 R 80 L 80 squash 1.05 / 8 lean 34 nod 26 R 20 L 20 squash .9 / 12_ lean 38 eyes 0 / 8 squash .42 lean 20 nod 10 R 0 L 0 / 16_ squash .38");

    // It flickers; hurt, it nearly goes out.
    public static readonly Habits LostFlame = new(0.1f,
        "home hip 0 .2 0 / 6~ squash 1.06 bend 3 / 5~ squash .97 bend -2 / 7~ squash 1.05 bend 4 hip 0 .35 0 / 5~ squash .96 / 6~ squash 1.04 bend -4 / 5~ squash .98 bend 2 hip 0 .25 0 / 6 home hip 0 .2 0",
        "home / 3 squash .76 / 7^ squash 1.24 tip 10 R 40 L 40 / 3 squash .8 tip 0 R 0 L 0 / 3 squash 1.06 / 2 home",
        "home / 1! squash .5 size .9 tip -14 eyes 2 / 4_ squash .55 / 8^ squash 1.2 size .7 hip 0 0 -1.6 R 50 L 50 / 3 squash .7 size .55 R 0 L 0 / 3~ squash .8 bend 8 / 3~ squash .7 bend -8 / 3~ squash .8 bend 6 eyes 0 / 10_ size .52 bend 0 / 6 size 1.1 squash 1.25 eyes 1 / 4 size 1 squash .9 / 8^ squash 1.1 hip 0 0 0 / 3 squash .85 / 6 home",
        "home / 8 squash .66 size .9 eyes 3 / 5_ squash .6 / 8^ squash 1.3 size 1.15 tip 26 hip 0 0 2.3 R 60 L 60 / 2! squash .7 size 1.4 tip 10 hip 0 0 2.6 / 5_ size 1.3 / 8^ squash 1.1 size 1 hip 0 0 .2 tip 0 R 0 L 0 / 3 squash .82 hip 0 0 0 / 7 home",
        "home / 1! squash .55 tip -10 eyes 2 / 4_ squash .6 / 10^ squash 1.15 tip -14 hip 0 0 -1.4 / 8 size .55 tip 0 lean 10 eyes 1 / 3~ size .72 squash 1.15 / 10 size .34 squash .9 / 3~ size .42 squash 1.2 / 14 size .14 squash .8");

    // All belly: it breathes with its throat and strikes with its weight.
    public static readonly Habits CoinFrog = new(0.2f,
        "home / 9 squash .94 / 7 squash 1.03 / 9 squash .94 / 7 squash 1.02 / 2 eyes 0 / 3 eyes 1 / 9 squash .94 / 8 squash 1.02 / 14 home",
        "home / 5 squash .66 tip -8 / 9^ squash 1.26 tip 14 R 20 L 20 / 3! squash .62 tip 4 R 0 L 0 / 5 squash 1.05 tip 0 / 4 home",
        "home / 1! squash .48 tip -8 eyes 2 hip 0 0 -.2 / 4_ squash .52 / 8^ squash 1.1 size 1.16 tip -30 hip 0 0 -1.8 R 50 L 50 / 2! squash .6 size 1 tip 0 R 0 L 0 / 4 squash 1.2 / 4 squash .85 / 4 squash 1.06 eyes 0 / 10_ squash 1 / 4 squash .7 eyes 1 / 9^ squash 1.2 hip 0 0 0 / 3 squash .7 / 7 home",
        "home / 8 squash .58 tip -8 eyes 3 / 5_ squash .54 / 11^ squash 1.3 tip -16 hip 0 0 2.4 R 60 L 60 / 2! squash .46 tip 6 hip 0 0 2.6 R 20 L 20 / 7_ squash .5 / 9^ squash 1.16 hip 0 0 0 tip 0 R 0 L 0 / 3 squash .7 / 8 home",
        Out);

    // So heavy that each step takes long.
    public static readonly Habits LightEater = new(1,
        "home / 30 squash .96 lean 4 R 5 L 5 mouth .3 / 26 squash 1.01 lean 0 mouth 0 / 10 bend 5 look 10 / 24_ bend 6 look 12 / 26 home",
        "home / 10 bend 6 roll 3 FR 0 .45 .35 L 0 18 / 4! FR 0 .4 0 roll 0 squash .95 mouth .3 / 6 squash 1 bend 0 mouth 0 / 10 bend -6 roll -3 FR 0 0 0 FL 0 .45 .35 R 0 18 L 0 0 / 4! FL 0 .4 0 roll 0 squash .95 mouth .3 / 6 home",
        StepBack,
        "home / 14 tip -14 lean -12 squash 1.06 R 60 L 60 mouth .6 / 10_ tip -17 lean -15 squash 1.08 R 72 L 72 mouth 1.5 / 4! tip 17 lean 14 squash .90 hip 0 0 1.0 R 10 30 L 10 30 mouth 1.8 / 2! mouth -.3 / 12_ tip 19 squash .88 / 6 tip 10 lean 0 squash 1.08 mouth 0 / 6 squash .96 / 14 home",
        "home / 2! tip -15 lean -14 eyes 2 mouth 1.3 R 45 L 60 / 10_ tip -18 / 12 tip 8 lean 16 squash .92 mouth 1 eyes 1 bend 7 R 10 L 10 / 12 tip -5 lean -10 bend -4 squash 1.05 mouth 1.6 R 30 L 30 / 4! tip 12 lean 18 squash .64 mouth .8 R -25 L -25 / 3~ squash .72 / 30_ squash .55 tip 15 lean 22 eyes 0")
    {
        Joy = "home / 14 tip -12 lean -10 squash 1.06 R 60 L 60 mouth 1.4 eyes -1 / 8_ mouth 1.6 / 3~ bend 4 / 3~ bend -4 / 3~ bend 4 / 3~ bend -4 / 12 home",
    };

    // Slow, as its wings are heavy.
    public static readonly Habits GateCrow = new(0.9f,
        "home / 26 squash .97 R 10 L 10 nod 5 / 3 look 20 tilt 8 / 20_ look 21 / 3 look -8 tilt -6 / 14_ / 20 home",
        "home R 26 L 26 hip 0 .3 0 tip 10 / 7 R -30 L -30 hip 0 .55 0 / 9 home R 26 L 26 hip 0 .3 0 tip 10",
        "home / 2! tip -14 lean -14 squash .95 eyes 2 R 30 L 40 hip 0 0 -.1 / 5_ tip -17 / 5 R -26 L -30 hip 0 .2 -.5 FR 0 -.5 .3 FL 0 -.5 .3 / 5 R 34 L 34 hip 0 .2 -.8 FR 0 -.9 .2 FL 0 -.9 .2 / 4! R 0 L 0 hip 0 0 -.9 FR 0 -.9 0 FL 0 -.9 0 squash .92 tip 5 eyes 3 / 14_ lean 8 / 7 home R 30 L 30 hip 0 .2 -.4 FR 0 -.4 .2 FL 0 -.4 .2 / 6 home",
        "home / 12 tip -18 lean -8 squash 1.05 R 42 L 42 hip 0 .2 -.4 FR 0 -.3 .2 FL 0 -.3 .2 eyes 3 / 8_ tip -21 R 50 L 50 / 4! tip 20 lean 16 nod 20 R -34 30 L -34 30 hip 0 0 1 FR 0 .9 0 FL 0 .9 0 squash .93 / 10_ R -38 36 L -38 36 / 8 R 20 L 20 tip 4 / 14 home",
        "home / 2! tip -15 lean -14 eyes 2 R 45 L 60 / 10_ tip -18 / 12 tip 8 lean 16 squash .92 eyes 1 bend 7 R -10 L -10 / 12 tip -5 lean -10 bend -4 squash 1.05 R 40 L 40 / 4! tip 12 lean 24 nod 20 squash .66 R -40 20 L -40 20 / 3~ squash .74 / 30_ squash .6 tip 15 lean 30 nod 30 eyes 0");

    // He carries everybody's luggage, and nods to each step.
    public static readonly Habits Shifu = new(0.4f,
        "home / 22 squash .97 nod 6 / 3 tilt 12 / 14_ tilt 13 / 4 tilt 0 / 2 eyes 0 / 3 eyes 1 / 14 nod -4 look 14 / 18 home",
        "home R 22 L -22 FR 0 -.34 FL 0 .34 nod 6 / 8~ home squash .97 nod -5 bend 3 hip 0 .05 0 / 8 home R -22 L 22 FR 0 .34 FL 0 -.34 nod 6 / 8~ home squash .97 nod -5 bend -3 hip 0 .05 0 / 8 home R 22 L -22 FR 0 -.34 FL 0 .34 nod 6",
        "home / 1! squash .86 tip -10 nod -18 eyes 2 R 24 L 30 / 5_ / 7 tip -26 hip 0 -.25 -.5 R -10 L -6 FR 0 .7 FL 0 .7 / 10_ tip -27 eyes 0 / 4~ look 16 / 4~ look -16 / 4~ look 10 / 4 look 0 eyes 1 / 10 home",
        "home / 8 squash .93 nod 24 hip 0 0 -.5 eyes 3 / 3 R 34 / 3 R -8 / 3 R 34 / 3 R 0 nod 30 / 5~ hip 0 .1 1 R 50 L 40 FR 0 -.5 FL 0 -.5 / 2! hip 0 0 2.1 nod 40 tip 8 R -10 L -10 squash .92 / 3! nod -24 tip -12 R 30 L 30 / 8_ / 9^ hip 0 0 0 tip 0 nod 0 / 3 squash .9 R 0 L 0 / 7 home",
        "home / 1! squash .86 tip -10 nod -16 eyes 2 / 6_ / 10 squash .8 nod 20 eyes 1 / 12 squash .56 nod 26 R 60 L 64 FR 0 1 FL 0 1 / 5~ squash .6 / 14_ squash .56 nod 34 tilt 14 eyes 0")
    {
        Joy = "home / 4 squash .8 / 8^ squash 1.1 tip -24 R 70 L 60 eyes -1 / 3 squash .84 tip 0 R 0 L 0 / 7^ squash 1.08 tip 16 FR 0 -.8 FL 0 -.8 / 3 squash .84 tip 0 FR 0 0 FL 0 0 / 8^ squash 1.1 tip -24 R 70 L 60 / 3 squash .84 tip 0 R 0 L 0 / 8 home",
    };

    // It simmers, coughs and boils over.
    public static readonly Habits Kiln = new(0.7f,
        "home / 16 squash .97 / 14 squash 1.01 / 3~ bend 1.5 / 3~ bend -1.5 / 3~ bend 1.5 / 3 bend 0 / 10 squash .98 / 12 home",
        "home / 6 roll 6 turn 10 / 3! roll 0 squash .96 / 3 squash 1.01 / 6 roll -6 turn -10 / 3! roll 0 squash .96 / 4 home",
        "home / 1! tip -10 squash .94 eyes 2 / 4_ tip -12 / 6 tip 5 / 2! tip 0 squash .9 eyes 0 / 3 squash 1.08 / 4 squash .92 / 3 squash 1.06 / 6 squash 1 eyes 1 / 6 home",
        "home / 10 squash .88 tip -8 eyes 3 / 3~ bend 2 / 3~ bend -2 / 3~ bend 2 / 3 bend 0 squash .84 / 3! tip 14 squash 1.14 hip 0 0 .7 / 2~ tip 6 / 2~ tip 11 / 2~ tip 6 / 10_ tip 9 squash 1.04 / 12 home",
        "home / 1! tip -10 lean -6 squash .95 eyes 2 / 5_ / 10 tip 4 lean 8 squash 1.03 / 8 tip -3 lean -4 / 14 tip 0 lean 9 squash .93 eyes 0 / 20_ squash .91");

    // A blow only turns it round on its post.
    public static readonly Habits StrawFigure = new(0.3f,
        "home / 22~ bend 4 tip 1 / 22~ bend 0 / 22~ bend -4 tip -1 / 22 home",
        "home / 4 squash .9 lean -6 / 8^ squash 1.08 lean 10 / 3 squash .88 lean 4 / 5 home",
        "home / 1! tip -22 lean -20 turn 50 / 3_ tip -25 turn 60 / 5~ tip 16 lean 14 turn -36 / 5~ tip -11 lean -10 turn 24 / 5~ tip 7 lean 6 turn -14 / 5~ tip -3 turn 6 / 8 home",
        "home / 9 turn -70 lean -8 / 5_ turn -78 / 4! turn 200 lean 14 hip 0 0 .6 / 3~ turn 330 / 8 turn 372 lean 0 / 8 turn 360 hip 0 0 0",
        Topple());

    /// <summary>Four beats of the wings, on a wavering way.</summary>
    static string Flaps(bool isIdle)
    {
        var (tip, aside) = isIdle ? (0, 0.16f) : (16, 0.08f);
        var beats = new[] { (aside, 0.45f), (0, 0.3f), (-aside, 0.5f), (0, 0.32f) }.Select(place =>
            $"/ 3 R -28 L -28 hip {place.Item1} {place.Item2 + 0.1f} 0 / 4 R 42 L 42 hip {place.Item1} {place.Item2} 0 ");
        return $"home R 42 L 42 hip 0 .32 0 tip {tip} {string.Concat(beats)}";
    }
}
