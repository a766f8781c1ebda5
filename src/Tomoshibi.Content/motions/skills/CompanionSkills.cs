namespace Tomoshibi.Content.Motions;

/// <summary>
/// The three skills of each companion, by series and number of the motions. They step up at the middle of our side; a caption says what
/// they do. See <see cref="SkillScore"/>.
/// </summary>
static class CompanionSkills
{
    static readonly Dictionary<(int Series, int Number), string> s_texts = new()
    {
        // シフ・とつげきッス. It charges and brakes in time. The luggage on its back doesn't.
        [(3010100, 1)] = """
            home / 6 squash .88 tip -8 eyes 3 / 4~ tip 4 / 4~ FR 0 .4 0 FL 0 -.4 0 / 4~ FR 0 -.4 0 FL 0 .4 0 / 4! squash .84 tip -16 hip 0 0 .4 FR 0 0 0 FL 0 0 0 / 4! tip 14 lean 16 squash .92 / 8_ / 6 tip 0 lean 0 eyes 0 / 6 home
            0 lord / 12 pair / 40 wide
            4-46 goes 14 6 / 26 hit 3 / 0-40 fade others targets
            22-26 fly drop brown high .3 size .7 / 26 puff page 8 paper size .3 / 26 puff smoke 4 grey size .25
            8 sound wood wood wood wood every 3 / 26 sound iron
            """,
        // シフ・がんばれッス. It cheers lying down, for it is guarding the luggage. One hoof goes up.
        [(3010100, 11)] = """
            home / 8 squash .8 hip 0 -.5 0 tip 4 / 5_ / 5! R 60 lean -10 squash .84 eyes 0 / 4~ R 40 / 4! R 64 / 10_ / 8 home
            0 lord / 14 ours / 37 wide
            22 hit / 22 ring 1.4 orange / 22 puff glint 4 gold size .3 / 22-36 drift flame 5 orange up at targets reach .5 size .25
            18 sound wood wood every 8
            """,
        // シフ・おやつの時間ッス. It deals out buns, one each, and puts one more down where nobody stands.
        [(3010100, 12)] = """
            home / 8 bend 20 lean 16 eyes 0 / 6_ / 4! bend -8 lean -10 tip -6 eyes 1 / 8_ / 6 bend 0 lean 0 / 6! lean 18 tip 6 / 12_ / 10 home
            0 lord / 16 ours / 52 wide
            34 hit / 18-34 fly bun brass paper high 1 size .5 / 34-58 card .55 bun brass paper at middle ahead -3 lift .28 / 30-58 relax
            34-54 drift glint 6 green up at targets reach .6
            18 sound ocarina G4 D5 G5 every 6
            """,

        // お壱・火箸しつけ. She doesn't hit. She takes it by the ear with her fire tongs, and it sits down.
        [(3010200, 1)] = """
            ready / 9 hip 0 -.04 0 turn 0 twist 0 lean 12 R .1 -.45 .45 blade 0 .5 .9 L -.2 -.6 -.2 nod 6 / 9_ / 6! R .05 .2 .95 blade 0 .1 1 lean 18 nod -4 hip 0 -.08 .1 / 6 R .05 0 .8 blade 0 -.05 1 bend 8 / 6_ / 8 ready
            0 face / 9 pair / 38 wide
            9-40 goes 0 0 / 24 hit 2 / 9-38 fade others targets
            24 puff spark 5 ember / 24 arc .9 ember angle 80
            20 sound iron
            """,
        // お壱・囲炉裏の守り. A tap between each pair of shoulder blades, and everybody stands straight, inside a hearth.
        [(3010200, 11)] = """
            ready / 8 lean 16 nod 10 R .1 -.5 .5 turn 0 twist 0 / 6_ / 4! R .1 .3 .85 lean 6 nod -4 / 6 R .1 -.1 .5 / 4! R .1 .35 .85 / 10_ / 10 ready
            0 face / 12 ours / 41 wide
            26 hit / 10-46 card flat 6.5 hearth rust brown at middle / 12-46 drift flame 10 orange up at middle reach .6 size .5 / 12-46 drift spark 14 ember up at middle reach 1 size .25 / 18 puff spark 5 amber at targets lift .7 size .25 / 14-46 tint ember .2
            18 sound wood wood wood wood wood every 2
            """,
        // お壱・婆の生姜湯. Steam first, then the bowls, and nobody puts theirs down before it is empty.
        [(3010200, 12)] = """
            ready / 10 lean 24 nod 18 R .1 -.45 .55 L -.1 -.45 .55 turn 0 twist 0 / 8~ R .25 -.45 .5 / 8~ R -.05 -.45 .55 / 6 R .05 -.1 .75 L .05 -.1 .75 lean 8 nod 0 / 4! R .05 0 .9 L .05 0 .9 mouth .5 / 14_ eyes -1 / 6 eyes 1 / 10 ready
            0 face / 18 ours / 58 wide
            42 hit / 10-30 drift smoke 5 silver up at self reach .2 size .14 lift .6 ahead .4 aside -.22 / 26-42 fly bowl brass high .8 size .5 / 41-64 card .5 bowl brass at targets ahead .4 lift .5 near .3 / 34-64 relax
            42-64 drift glint 6 amber up at targets reach .5 size .2
            14 sound water / 42 sound box D5 G5 every 8
            """,

        // 宙・星図の矢. He aims where they will stand tomorrow. He is a hand's breadth out, and they step into it.
        [(3010300, 1)] = """
            ready / 8 turn 40 twist 10 L 0 .2 .95 R .3 .1 -.1 60 nod -4 / 15_ R .36 .12 -.18 60 / 2! R .6 .15 -.6 mouth 1 / 9_ / 8 nod -16 look 10 R .2 .4 .4 / 6_ / 8 ready mouth 0
            0 side / 26 theirs / 50 wide
            3-26 card 1 bow blue at left lift 0 / 9-25 card .8 shaft silver angle -90 at left lift 0 / 14-36 card upright .9 ring blue aside .6 lift .7 / 25-36 fly shaft blue high .6 size .9 / 32 react / 36 hit 2
            36 puff glint 10 blue size .3 / 36 ring 1.6 blue
            25 sound string / 36 sound glass G5 D6 every 3
            """,
        // 宙・軌道修正. He pushes the brass ring on his back by one notch, and the whole world jerks on by one.
        [(3010300, 11)] = """
            ready / 8 R .3 .5 -.4 L .3 .5 -.4 lean -6 nod -8 turn 0 twist 0 / 10_ R .35 .55 -.45 / 4! R .5 .1 .2 L .5 .1 .2 lean 10 nod 6 / 18_ / 14 ready
            0 face / 12 ours / 48 wide
            20-26 time .2 / 26-32 time 3 / 26 hit / 11-26 card flat 7.5 dial brass at middle / 26-46 card flat 7.5 dial gold angle 30 at middle / 26 ring 1.6 brass / 26 shake 1
            26 sound clock
            """,
        // 宙・流星群. He points, and nothing comes. He turns round to excuse himself. They are one day late.
        [(3010300, 12)] = """
            ready / 8 R .2 .95 .35 nod -20 lean -8 turn 0 twist 0 mouth 1 / 14_ / 8 turn 120 look 40 R .3 -.4 .4 L .3 -.4 .4 nod 10 mouth .4 / 12_ lean 14 / 6 turn 60 look -40 nod -24 lean -14 eyes 1 / 6! turn 0 look 0 R .5 .5 .2 L .5 .5 .2 mouth 1.5 / 16_ / 12 ready mouth 0
            0 face / 14 sky / 27 face / 40 sky / 74 wide
            40-62 drift wisp 34 orange ember hail at field reach 3 size 1 lift 5 ahead -2.2 / 54 hit 3
            54 puff flame 5 orange size .5 / 54 ring 2 orange / 55 shake 2 / 14-54 tint night .45 / 54-70 tint ember .35 0
            44 sound whistle / 54 sound boom
            """,

        // 黒窯・熾火投げ. The door opens by a finger. One ember looks out, sees the enemy, and goes.
        [(3010400, 1)] = """
            home / 8 squash .96 tip -3 / 5_ / 3! tip 6 squash 1.03 / 14_ / 12 home
            0 lord / 13 mark / 37 wide
            13-22 fly glow ember high 1 size .5 / 22 hit 2
            22 puff flame 10 ember size .35 / 22-34 tint orange .25 0
            6 sound needle / 22 sound match
            """,
        // 黒窯・焼き締め. It shuts its door. A shine runs over everybody, and then they sing, as pots do when they cool.
        [(3010400, 11)] = """
            home / 8 squash 1.04 tip -4 / 8_ / 4! squash .93 tip 0 / 18_ squash .95 / 12 home
            0 lord / 14 ours / 45 wide
            28 hit / 15-29 card upright 1.6 jar ember at targets lift .72 near .5 / 26-48 card upright 1.6 jar silver at targets lift .72 near .5 / 28 puff glint 4 silver size .35
            28 sound glass D7 G6 D7 every 5
            """,
        // 黒窯・窯開き. Nobody speaks while it opens. White heat; and out walk new stone lanterns, one for each enemy.
        [(3010400, 12)] = """
            home / 14 squash .95 tip -3 / 16_ squash 1.06 tip -5 / 4~ roll 4 / 4~ roll -4 / 4~ roll 3 / 4! roll 0 tip 8 squash 1.04 / 24_ / 14 home
            0 lord / 30 theirs / 78 wide
            20-46 drift spark 34 morning orange on at self reach .6 size .3 / 18-46 heat 14 / 46 hit 4
            46 beam 1 orange / 46 puff flame 12 orange size .5 / 46-80 card .5 glow ember lift .4 aside .6 / 47 shake 3
            20-46 tint orange .2 / 46-70 tint ember .5 0
            14 sound wind / 46 sound boom
            """,
    };

    public static IEnumerable<(int Series, int Number)> All => s_texts.Keys;

    /// <summary>Null for whoever has no skill of that number.</summary>
    public static SkillScore? Find(int series, int number) => s_texts.TryGetValue((series, number), out var text) ? new(text + "\n0-40 caption") : null;
}
