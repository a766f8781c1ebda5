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

    /// <summary>Thrown back as flat as a pancake, and a shake of the head before it dares to come back.</summary>
    public const string Pop = "home / 1! squash .55 tip -10 hip 0 0 -.2 eyes 2 / 3_ squash .60 / 9^ squash 1.25 tip -38 hip 0 0 -2.2 R 70 L 70 / 2! squash .62 tip 8 R 20 L 20 / 6 squash 1.06 tip 0 eyes 1 / 5 squash .86 lean 16 bend 12 / 5~ bend -12 / 5~ bend 10 / 6 lean -6 bend 0 squash .94 eyes 0 / 12_ squash .95 / 6^ squash 1.1 hip 0 0 -1.1 / 3 squash .85 / 6^ squash 1.08 hip 0 0 0 / 3 squash .86 / 7 home";

    /// <summary>Onto its back, with the feet in the air.</summary>
    public const string Out = "home / 1! squash .5 tip -12 eyes 2 / 4_ squash .55 / 12^ squash 1.2 tip -90 hip 0 .5 -2.4 R 80 L 80 / 2! squash .74 hip 0 .62 -2.5 / 6^ squash 1.05 tip -86 hip 0 .62 -2.9 / 2 squash .86 / 8 squash 1 eyes 1 R 50 L 50 / 14_ roll 8 R 20 L 20 / 10";

    /// <summary>Stones tip on their edge.</summary>
    public const string Rock = "home / 1! tip -12 lean -8 eyes 2 / 4_ tip -15 / 6 tip 7 lean 6 / 2! tip 0 squash .97 / 5 tip -4 / 3! tip 0 / 6 home";

    /// <param name="turn">Square ones have to end on a side, not on a corner.</param>
    public static string Topple(int turn = 0) => $"home / 1! tip -14 lean -8 eyes 2 / 4_ tip -17 / 8 tip 11 lean 8 / 8 tip -22 lean -6 turn {turn} / 9! tip -82 hip 0 0 -.4 lean 0 / 4~ tip -74 / 4! tip -82 hip 0 0 -.45 eyes 1 / 20_";

    /// <summary>Giants don't fly: they have to put one foot back, and the other. They fall in two goes.</summary>
    public const string StepBack = "home / 2! tip -13 lean -12 squash .95 eyes 2 mouth 1 R 30 L 40 hip 0 0 -.08 / 6_ tip -16 lean -14 / 7 FR 0 -.45 .35 tip -19 bend 8 / 4! FR 0 -.95 0 hip 0 -.05 -.55 tip -4 squash .91 bend -3 / 6_ lean 14 tip 4 / 8 FL 0 -.6 .2 squash 1 eyes 3 / 4 FL 0 -.95 0 hip 0 0 -.95 tip 6 lean 8 mouth 0 R 0 L 0 / 12_ lean 10 / 10 tip 0 lean 0 FR 0 -.5 .3 FL 0 -.95 0 hip 0 0 -.5 / 10 home FL 0 -.4 .2 / 6 home";
}
