namespace Tomoshibi.Content.Motions;

/// <summary>How somebody moves, and the poses that nobody else has: how they wait, rejoice and grieve.</summary>
sealed record Character(Manner Manner, string Rest, string Glad, string Sorry)
{
    /// <summary>For whoever has no poses of their own.</summary>
    public static readonly Character Plain = new(
        Manner.Plain,
        "hip .07 -.03 0 bend -4 turn 5 R .2 -.9 0 blade .2 -.6 -.75 FL .16 .14",
        "hip .06 -.02 0 lean -4 bend 6 tilt 8 R .45 .85 -.3 blade .15 1 -.15 eyes -1 mouth 1",
        "hip 0 -.08 0 lean 12 nod 22 eyes 0");

    /// <summary>Those among the companions who walk on two legs.</summary>
    public static IReadOnlyDictionary<int, Character> Companions { get; } = new Dictionary<int, Character>
    {
        [3010200] = new(new(0.7f, 0.4f, -0.3f),
            "hip 0 -.07 -.03 lean 12 nod -6 R .12 -.72 -.38 L .12 -.72 -.38 FR .11 .03 FL .1 0",
            "hip 0 -.05 0 lean 5 nod -4 tilt 7 R -.08 -.12 .5 L -.08 -.12 .5 FR .11 .03 FL .1 0 eyes -1 mouth 1",
            "hip 0 -.12 0 lean 17 nod 20 R -.2 -.3 .42 L -.2 -.3 .42 FR .1 0 FL .1 0 eyes 0"),
        [3010300] = new(new(0.35f, -0.2f, 0.2f),
            "hip .04 -.02 0 R -.26 -.05 .44 L -.16 .06 .44 30 nod 12 look 8 tilt -6 FR .1 .04 FL .1 0",
            "hip 0 -.02 0 R .34 .5 .15 L .1 -.75 .15 nod -12 FR .1 0 FL .12 .08 eyes -1 mouth 1",
            "lean 8 nod 20 R -.28 .24 .42 L .1 -.92 .08 FR .1 0 FL .1 0 eyes 0"),
    };

    /// <summary>The twelve, by the series of the unit.</summary>
    public static IReadOnlyDictionary<int, Character> Known { get; } = new Dictionary<int, Character>
    {
        [100100] = new(new(0.25f, 0.3f, 0.6f),
            "hip .07 -.03 0 bend -4 turn 5 L -.05 .1 .72 nod 4 look -12 tilt -8 R .2 -.9 0 blade .2 -.6 -.75 FL .16 .14",
            "hip .06 -.02 0 lean -4 bend 6 tilt 8 R .45 .85 -.3 blade .15 1 -.15 eyes -1 mouth 1 L -.1 .1 .45 70",
            "hip 0 -.55 -.2 lean 26 nod 26 eyes 0 R .25 -.5 .6 L -.1 -.35 .6 blade 0 -1 .1 FR .16 -.7 0 45 FL .16 .15"),
        [100200] = new(new(0.95f, 0.5f, -0.5f),
            "hip 0 -.04 0 R -.36 -.02 .68 30 L -.3 -.02 .68 30 blade 0 -1 .3 FR .26 0 FL .26 0 toes 25 25",
            "lean -14 nod -12 R .32 -.15 .42 blade .35 .5 -.8 L .14 -.62 .1 75 FR .28 0 FL .28 0 toes 25 25 eyes -1 mouth 1.5",
            "rest lean 16 nod 24 eyes 0"),
        [100300] = new(new(0.15f, 0.3f, 1),
            "hip .12 -.03 0 bend -9 lean -6 R .45 .62 -.35 60 L .45 .62 -.35 60 off -.7 .7 0 FL .05 .22 0 -18 FR .15 -.02",
            "hip -.05 -.02 0 bend -8 lean -8 R .6 .85 .1 L .6 .85 .1 FR .1 -.25 .35 40 FL .08 0 eyes -1 mouth 1",
            "hip 0 -.08 0 lean 12 nod 18 R -.25 .25 .42 eyes 0"),
        [100400] = new(new(0.35f, 0.15f, -0.6f),
            "R .3 -.45 .45 L -.35 -.6 .45 blade .12 1 .06 nod 6 tilt 5 FR .1 0 FL .1 0 toes 0 0",
            "rest R -.1 -.25 .55 L -.3 -.25 .55 blade .75 .6 .1 tilt 12 lean 4 eyes -1",
            "rest R -.1 -.2 .55 L -.3 -.2 .55 blade .8 .5 .1 nod 22 lean 8 eyes 0"),
        [100500] = new(new(0.45f, 0.8f, 1),
            "R .12 -.62 .1 75 L .12 -.62 .1 75 lean -8 nod 3 FR .28 0 FL .28 0 toes 20 20",
            "hip 0 -.3 0 R .45 .85 -.3 L .14 -.55 0 75 lean -6 nod -14 FR .5 0 FL .5 0 toes 35 35 mouth 1.5",
            "hip 0 -.12 0 lean 6 nod -18 R .2 -.85 -.15 30 L .2 -.85 -.15 30 FR .26 0 FL .26 0 eyes 0 mouth 1.5"),
        [100600] = new(new(0.1f, 0.1f, 0.8f),
            "hip 0 -.72 -.05 lean 24 nod -18 tilt 12 R .2 .1 .5 L -.1 -.85 .6 blade .9 .4 -.3 off 0 0 1 FR .3 .1 0 30 FL .3 .1 0 30 toes 35 35",
            "hip .05 -.05 0 bend 12 tilt 14 R .3 .35 .45 60 L .3 .35 .45 60 blade .9 .3 .2 off .9 .3 .2 FL .1 -.3 .3 50 FR .05 0 eyes -1 mouth 1",
            "hip 0 -.86 -.2 lean 34 nod 14 R -.1 -.5 .75 L -.1 -.5 .75 blade .6 -.2 .7 off .6 -.2 .7 FR .16 .22 FL .16 .22 eyes 0"),
        [100700] = new(new(0.3f, 0.5f, 0.2f),
            "hip -.12 -.03 0 bend 7 turn -12 L .12 -.62 .1 75 R .25 -.15 .42 blade .3 .75 -.6 FR .18 .18 FL .1 0 look 10",
            "rest R .4 -.05 .4 blade .35 .92 .15 nod 6 look -14 tilt -6 eyes 0",
            "turn 45 twist 10 look 50 nod 14 lean 6 R .1 -.92 .1 L -.5 -.4 .5 FR .16 0 FL .14 .1 eyes 0"),
        [100800] = new(new(0.35f, -0.2f, -0.6f),
            "L -.12 -.44 .54 R -.3 .08 .42 nod 14 FR .1 0 FL .1 0 toes 5 5",
            "L -.4 -.35 .42 R -.4 -.3 .46 nod -4 tilt 10 FR .08 .05 FL .1 0 eyes -1",
            "lean 8 nod 20 L -.25 .05 .45 R -.25 0 .45 FR .08 0 FL .08 0 eyes 0"),
        [100900] = new(new(0.35f, -0.9f, -0.3f),
            "hip 0 -.06 0 lean 6 R -.15 -.28 .46 L -.3 -.45 .5 blade .6 .8 .05 nod -2 look 24 tilt 8 FR .12 0 FL .12 .05 toes -8 -8",
            "rest hip 0 .02 0 look 0 nod 0 tilt 14 eyes -1 mouth .4",
            "hip 0 -.8 -.1 lean 40 nod 26 R -.2 -.1 .5 L -.3 -.1 .5 blade .4 .2 -.9 FR .14 .1 0 20 FL .14 .1 0 20 eyes 0"),
        [101000] = new(new(0.6f, 0.45f, -0.7f),
            "hip -.08 -.02 0 turn 25 bend 5 R -.42 -.4 .52 20 L -.52 -.34 .56 20 blade .45 .88 -.2 look 30 nod 6 FR .16 .16 FL .14 0",
            "turn 60 twist 10 look 40 nod 4 R .2 -.7 .2 blade .3 .95 0 L .45 .55 .3 FR .14 -.1 FL .14 .1 toes 50 0 eyes 0",
            "turn 70 twist 15 look 80 nod 16 R .3 -.6 .3 blade .1 1 0 L .1 -.9 .1 FR .18 0 FL .16 .1 toes 60 -20 eyes 0"),
        [101100] = new(new(0.5f, 1, 0),
            "turn -10 lean -4 R .42 -.72 .4 blade .05 -1 .1 L -.22 .16 .46 30 tilt -8 nod 12 FR .1 .1 FL .1 0",
            "turn -14 lean -14 nod -12 R .35 -.1 .3 blade .4 .6 -.7 L -.15 .22 .5 60 FR .12 .1 FL .1 0 eyes -1 mouth 1.5",
            "hip 0 -.58 -.2 lean 14 nod 16 R -.2 0 .45 L -.2 0 .45 blade .9 -.3 .1 FR .12 -.62 0 50 FL .12 -.58 0 50 eyes 0"),
        [101200] = new(new(0.05f, -0.1f, -0.3f),
            "hip .05 0 0 bend -4 lean -8 nod -4 R 0 -.75 -.48 L 0 -.75 -.48 tilt 8 blade 0 -.6 -.8 FR .12 0 FL .1 .08",
            "bend 8 lean -8 nod -8 R .95 .25 .1 L .95 .35 .1 blade .9 .4 0 FR .06 0 FL .06 0 .25 40 eyes -1 mouth .6",
            "hip 0 -.04 0 lean -6 nod -26 R -.3 -.2 .5 L -.3 -.2 .5 blade .6 -.6 .3 FR .06 0 FL .06 0 eyes 0"),
    };
}
