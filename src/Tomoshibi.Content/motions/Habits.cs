namespace Tomoshibi.Content.Motions;

/// <summary>
/// How a kind of creature moves, in the words of <see cref="Word"/>. Hands are degrees that they are raised, feet lie away from their own
/// places, and lengths count in quarters of the body.
/// </summary>
/// <param name="Weight">0 to 1: light ones are thrown about, heavy ones have to put a foot back.</param>
sealed record Habits(float Weight, string Idle, string Walk, string Hurt, string Attack, string Fall)
{
    /// <summary>What a light blow does; hard ones hurt.</summary>
    public string Flinch => Weight < 0.5f
        ? "home / 1! squash .62 tip -10 hip 0 0 -.2 eyes 2 / 4_ squash .66 / 5 squash 1.1 tip 5 / 3 squash .94 / 5 home"
        : "home / 2! tip -8 lean -10 squash .95 eyes 2 / 6_ tip -9 / 9 home";

    const string Home = "home / 26 squash .95 tip 2 R 6 L 6 / 26 home";
    const string Hop = "home / 3 squash .8 / 7^ squash 1.1 tip 6 R 30 L 30 / 3 squash .84 / 4 home";

    const string Pop = "home / 1! squash .55 tip -10 hip 0 0 -.2 eyes 2 / 3_ squash .60 / 9^ squash 1.25 tip -38 hip 0 0 -2.2 R 70 L 70 / 2! squash .62 tip 8 R 20 L 20 / 6 squash 1.06 tip 0 eyes 1 / 5 squash .86 lean 16 bend 12 / 5~ bend -12 / 5~ bend 10 / 6 lean -6 bend 0 squash .94 eyes 0 / 12_ squash .95 / 6^ squash 1.1 hip 0 0 -1.1 / 3 squash .85 / 6^ squash 1.08 hip 0 0 0 / 3 squash .86 / 7 home";
    const string Nip = "home / 8 squash .68 tip 10 hip 0 0 -.35 eyes 3 / 4_ squash .64 / 9^ squash 1.22 tip 24 hip 0 0 2.4 R 50 L 50 / 2! squash .80 tip 34 hip 0 0 2.7 mouth 1 / 5_ squash .84 / 8^ squash 1.1 tip -12 hip 0 0 .4 mouth 0 eyes 0 R 0 L 0 / 3 squash .80 hip 0 0 0 tip 0 / 8 home";
    const string Out = "home / 1! squash .5 tip -12 eyes 2 / 4_ squash .55 / 12^ squash 1.2 tip -96 hip 0 .5 -2.4 R 80 L 80 / 2! squash .74 hip 0 .62 -2.5 / 6^ squash 1.05 tip -92 hip 0 .62 -2.9 / 2 squash .86 / 8 squash 1 eyes 1 R 50 L 50 / 14_ roll 8 R 20 L 20 / 10";
    const string Gutter = "home / 1! squash .55 tip -10 eyes 2 / 4_ squash .6 / 10^ squash 1.15 tip -14 hip 0 0 -1.4 / 8 size .55 tip 0 lean 10 eyes 1 / 3~ size .72 squash 1.15 / 10 size .34 squash .9 / 3~ size .42 squash 1.2 / 14 size .14 squash .8";
    const string Melt = "home / 1! squash .7 tip -14 eyes 2 R 50 L 50 / 4_ / 10 squash 1.14 tip -4 hip 0 .3 -.7 eyes 1 R 70 L 70 / 6 squash .9 lean 14 / 5! hip 0 -.7 -.7 squash .55 lean 20 R 0 L 0 / 14_ hip 0 -1.2 -.7 squash .22 lean 0 / 8";
    const string Dust = "home R 0 L 0 / 8 tip -16 hip 0 .5 -.5 R 38 L 38 / 4_ tip -19 R 44 L 44 / 2! tip 24 hip 0 .2 .7 R -34 L -34 / 3~ R 20 L 20 / 3! R -34 L -34 / 8_ hip 0 .1 .9 / 12 home";
    const string Leaf = "home / 1! squash .7 tip -10 eyes 2 R 30 L 30 / 4_ / 10 squash 1 tip -40 hip 0 .3 -1 R 55 L 55 / 12~ roll 24 hip .5 .2 -1.2 / 12~ roll -24 hip -.4 .1 -1.4 / 9 roll 0 tip -84 hip 0 .1 -1.5 R 20 L 20 eyes 1 / 20_";
    const string Whack = "home / 1! tip -24 lean -20 roll 6 / 3_ tip -26 / 5~ tip 17 lean 14 / 5~ tip -11 lean -10 / 5~ tip 7 lean 6 / 5~ tip -3 / 8 home";
    const string Rock = "home / 1! tip -12 lean -8 eyes 2 / 4_ tip -15 / 6 tip 7 lean 6 / 2! tip 0 squash .97 / 5 tip -4 / 3! tip 0 / 6 home";
    const string Leap = "home / 10 squash .90 tip -8 lean -6 eyes 3 / 5_ squash .88 / 13^ squash 1.06 tip 10 hip 0 0 2.4 / 2! squash .84 tip 4 lean 10 hip 0 0 2.5 / 12_ squash .88 / 9 squash 1 / 9^ hip 0 0 0 / 3 squash .92 / 8 home";
    const string Topple = "home / 1! tip -14 lean -8 eyes 2 / 4_ tip -17 / 8 tip 11 lean 8 / 8 tip -22 lean -6 / 9! tip -82 hip 0 0 -.4 lean 0 / 4~ tip -74 / 4! tip -82 hip 0 0 -.45 eyes 1 / 20_";
    const string Cool = "home / 1! tip -10 lean -6 squash .95 eyes 2 / 5_ / 10 tip 4 lean 8 squash 1.03 / 8 tip -3 lean -4 / 14 tip 0 lean 9 squash .93 eyes 1 / 20_ squash .91";
    const string Sink = "home / 2! tip -15 lean -14 eyes 2 mouth 1.3 R 45 L 60 / 10_ tip -18 / 12 tip 8 lean 16 squash .92 mouth 1 eyes 1 bend 7 R 10 L 10 / 12 tip -5 lean -10 bend -4 squash 1.05 mouth 1.6 R 30 L 30 / 4! tip 12 lean 18 squash .64 mouth .5 R -25 L -25 / 3~ squash .72 / 30_ squash .55 tip 15 lean 22";
    const string Gulp = "home / 14 tip -14 lean -12 squash 1.06 R 60 L 60 mouth .4 / 10_ tip -17 lean -15 squash 1.08 R 72 L 72 mouth 1.3 / 4! tip 17 lean 14 squash .90 hip 0 0 1.0 R 10 L 10 mouth 1.5 / 2! mouth -.4 / 12_ tip 19 squash .88 / 6 tip 10 lean 0 squash 1.08 mouth 0 / 6 squash .96 / 14 home";
    const string StepBack = "home / 2! tip -13 lean -12 squash .95 eyes 2 mouth 1 R 30 L 40 hip 0 0 -.08 / 6_ tip -16 lean -14 / 7 FR 0 -.45 .35 tip -19 bend 8 / 4! FR 0 -.95 0 hip 0 -.05 -.55 tip -4 squash .91 bend -3 / 6_ lean 14 tip 4 / 8 FL 0 -.6 .2 squash 1 eyes 3 / 4 FL 0 -.95 0 hip 0 0 -.95 tip 6 lean 8 mouth 0 R 0 L 0 / 12_ lean 10 / 14 tip 0 lean 0";

    const string Pounce = "home / 9 squash .86 tip -6 hip 0 0 -.6 eyes 3 / 5_ squash .82 hip 0 0 -.7 / 8^ squash 1.08 tip 16 hip 0 0 2 R 34 L 34 / 2! squash .88 tip 12 hip 0 0 2.2 lean 12 R 0 L 0 / 6_ squash .9 / 9^ squash 1.04 tip -6 hip 0 0 .2 / 3 squash .88 hip 0 0 0 / 7 home";
    const string Shied = "home / 1! squash .84 tip -12 lean -16 eyes 2 hip 0 0 -.2 / 4_ squash .86 tip -14 / 7^ squash 1.04 tip -6 hip 0 0 -1.2 / 3 squash .88 lean 10 / 6 squash 1 lean 0 eyes 3 / 8^ hip 0 0 0 / 3 squash .92 / 7 home";
    const string Collapse = "home / 1! squash .8 tip -14 lean -14 eyes 2 / 5_ / 8^ squash 1.04 roll 30 hip 0 0 -1.2 / 6! squash .8 roll 82 hip 0 .3 -1.4 eyes 0 / 5~ roll 76 / 5! roll 84 / 20_ squash .84";
    const string Float = "home hip 0 .3 0 / 20~ hip .1 .5 0 bend 5 R 10 L 4 / 20~ hip 0 .3 0 bend 0 / 20~ hip -.1 .5 0 bend -5 R 4 L 10 / 20 home hip 0 .3 0";
    const string Flap = "home hip 0 .3 0 R 40 L 40 / 4 R -26 L -26 hip 0 .42 0 / 4 home hip 0 .3 0 R 40 L 40";
    const string Swoop = "home / 10 tip -22 hip 0 .4 -.6 R 40 L 40 eyes 3 / 4_ tip -24 / 4! tip 30 hip 0 .2 2.2 R -10 L -10 / 9_ tip 26 / 14 home";
    const string Stroke = "home / 8 tip -8 lean -14 R 95 L 20 hip 0 0 -.4 eyes 3 / 5_ R 104 lean -17 / 3! tip 12 lean 26 R -6 L 30 hip 0 0 1 FR 0 .8 0 / 9_ lean 28 R -10 / 12 home";
    const string Lumber = "home / 10 bend 5 FR 0 .4 .3 / 8 bend -4 FR 0 0 0 / 10 bend -5 FL 0 .4 .3 / 8 home";
    const string Breathing = "home / 38 squash .96 lean 3 R 5 L 5 bend 1 / 38 home";
    const string Trot = "home R 24 L -24 FR 0 .4 0 FL 0 -.4 0 / 6~ squash .95 tip 2 / 6 home R -24 L 24 FR 0 -.4 0 FL 0 .4 0 / 6~ squash .95 tip 2 / 6 home R 24 L -24 FR 0 .4 0 FL 0 -.4 0";

    public static readonly Habits Hopper = new(0.1f, Home, Hop, Pop, Nip, Out);
    public static readonly Habits Spark = new(0.1f, Float, Hop, Pop, Nip, Gutter);
    public static readonly Habits Prowler = new(0.3f, Breathing, Trot, Shied, Pounce, Collapse);
    public static readonly Habits Flutterer = new(0.1f, Flap, Flap, Pop, Dust, Leaf);
    public static readonly Habits Floater = new(0.2f, Float, Float, Pop, Swoop, Melt);
    public static readonly Habits Puppet = new(0.5f, Breathing, Lumber, Shied, Stroke, Collapse);
    public static readonly Habits Stone = new(0.7f, Home, Hop, Rock, Leap, Topple);
    public static readonly Habits Oven = new(0.7f, Home, Hop, Rock, Leap, Cool);
    public static readonly Habits Post = new(0.3f, Home, Hop, Whack, Leap, Topple);
    public static readonly Habits Giant = new(1, Breathing, Lumber, StepBack, Gulp, Sink);
}
