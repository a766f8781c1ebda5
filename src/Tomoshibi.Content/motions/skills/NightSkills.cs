namespace Tomoshibi.Content.Motions;

/// <summary>
/// The skills of the creatures, by series and number of the motions. "blow" stands for the creature's everyday motion. See
/// <see cref="SkillScore"/>.
/// </summary>
static class NightSkills
{
    static readonly Dictionary<(int Series, int Number), string> s_texts = new()
    {
        // 煤鼠. It bites a corner off the lantern's light and chews.
        [(3000100, 11)] = """
            home / 7 squash .7 tip 10 eyes 3 / 3_ / 6^ squash 1.2 tip 20 hip 0 0 .5 R 50 L 50 / 2! squash .8 tip 30 hip 0 0 .8 / 4~ squash 1.05 tip 12 / 4~ squash .78 / 4~ squash 1.05 / 5 squash .82 tip 0 R 0 L 0 / 6^ hip 0 0 0 squash 1 / 5 home
            0 follow / 34 wide
            4-42 goes 10 8 / 18 hit 2 / 4-34 fade others targets
            18 puff spark 8 amber / 20-40 drift glint 6 amber up at self reach .3 size .25
            18 sound wood wood wood every 4
            """,
        // It shakes itself like a wet dog.
        [(3000100, 12)] = """
            home / 3 squash .8 eyes 0 / 2~ roll 26 squash 1 / 2~ roll -26 / 2~ roll 26 / 2~ roll -26 / 2~ roll 22 / 2~ roll -18 / 3! roll 0 squash 1.14 R 60 L 60 / 8_ / 4 squash .9 R 0 L 0 eyes 1 / 12 home
            0 low / 14 wide
            20 hit / 4 puff smoke 8 soot at self size .22 lift .5 / 10 puff smoke 8 soot at self size .28 lift .5 / 20 puff smoke 12 soot size .5
            5 sound paper paper every 8
            """,

        // 影狼. The wolf stays where it is. Its shadow pounces.
        [(3000200, 11)] = """
            home / 8 squash .88 tip -6 eyes 3 / 6_ squash .85 / 22_ squash .87 tip -8 / 10 home
            & home squash .6 / 5^ squash 1.1 tip -14 lean -8 / 5! tip 16 lean 14 squash .9 / 12_ lean 15 / 8 home
            0 lord / 12 prey / 36 wide
            8-38 shadow 9 7 / 20 hit 3 / 12-36 fade others targets
            20 arc 1.7 violet / 20-30 arc 1.5 violet angle 70 / 20 puff wisp 8 violet size .6 / 8-18 puff smoke 4 soot at self size .25 lift .1
            6-38 tint night .35
            9 sound breath / 20 sound tear
            """,
        // It howls. Far away somebody whistles for it, and it stops for a moment.
        [(3000200, 12)] = """
            home / 6 squash .92 tip 6 lean 8 / 5 squash 1.05 tip -18 lean -16 eyes 0 / 17_ lean -20 / 3 tip 0 lean 0 eyes 1 bend 12 / 9_ / 9 home
            0 lord / 20 ours / 41 wide
            26 hit / 9-21 ring 1.6 blue upright at head / 14-26 ring 2.2 blue upright at head / 26 ring 1.8 blue / 26-40 drift flame 6 blue up at targets reach .6 size .4
            0-40 tint night .35
            10 sound ocarina G4 / 33 sound whistle
            """,

        // 夜蛾. Every flame that the dust touches turns blue.
        [(3000300, 11)] = """
            blow
            0 face / 13 theirs / 36 wide
            2-24 drift glint 26 blue on at self reach .7 size .4 / 22 hit 1
            14-34 card .42 flame amber at targets lift .4 ahead .3 near .4 / 22-40 card .9 flame blue at targets lift .5 ahead .3 near .4 / 22-40 card 1.6 glow blue at targets lift .5 / 20-38 tint ink .3
            4 sound wind / 22 sound glass G6
            """,
        // It beats its wings slower and slower until one's own eyes close.
        [(3000300, 12)] = """
            home R 40 L 40 / 4 R -24 L -24 / 4 R 38 L 38 / 6 R -22 L -22 / 6 R 34 L 34 / 8 R -16 L -16 eyes 0 / 9 R 26 L 26 / 12 home
            0 face / 14 mark / 42 wide
            28 hit / 10-42 drift moon 9 blue down at targets reach .7 size .35 / 14-44 drift haze 8 ink down at targets reach .9 size 1 / 28 ring 1.6 violet
            6-44 tint night .4
            0 sound ocarina G4 D4 every 12
            """,

        // 墨坊主. What it spits is a sentence, and it waits for somebody to read on.
        [(3000400, 11)] = """
            home / 8 tip -16 squash 1.08 lean -8 / 3_ / 3! tip 18 squash .9 lean 12 / 5_ / 12 tip 6 squash 1 R 40 L 40 bend 10 / 10 home
            0 face / 12 mark / 34 wide
            14-20 fly page ink high 1 size .6 / 20 hit 2
            20 puff smoke 6 ink size .35 / 20 puff drop 12 ink size .25 / 20-40 card .8 page paper at targets lift .75 near .5 spin 40
            14 sound drop / 20 sound paper
            """,
        // A black bar over each of us, as in a letter that was opened.
        [(3000400, 12)] = """
            home / 10 R 70 L 70 tip -8 / 8_ / 4! R 0 L 0 tip 12 squash .94 / 12_ / 12 home
            0 face / 14 theirs / 38 wide
            24 hit / 17-44 card upright .24 stroke black wide .8 lift .89 near .6
            22 sound needle
            """,

        // 朽ち鎧. The swing carries its arm away; it fetches it and says sorry.
        [(3000500, 11)] = """
            home / 10 tip -8 lean -14 R 95 L 20 hip 0 0 -.4 eyes 3 / 8_ R 104 lean -17 / 3! tip 12 lean 28 R -6 L 30 hip 0 0 .8 / 8_ lean 30 / 8 tip 24 lean 34 R -20 / 6 lean 20 tip 10 R 0 eyes 0 / 10 home
            0 pair / 44 wide
            6-50 goes 12 9 / 21 hit 3 / 0-44 fade others targets
            21 arc 2.6 rust / 21 puff shard 5 rust size .4 / 21 puff shard 4 rust size .3 at neighbours
            21 sound iron
            """,
        // It presents arms to an officer who isn't there.
        [(3000500, 12)] = """
            home / 7 squash 1.03 R 40 lean -4 / 5 R 92 / 3! R 60 squash .98 lean 0 / 16_ / 9 home
            0 lord / 35 wide
            20 hit / 2-16 drift shard 16 rust in at self reach 1.8 size .4 / 15 puff spark 10 steel at chest size .3 / 20-34 card .7 glint steel at right / 20 ring 1.8 steel
            15 sound iron
            """,

        // 氷灯籠. It is lit, and it gets darker and colder.
        [(3000600, 11)] = """
            home / 9 squash .93 tip -5 / 6 squash 1.05 tip 4 / 12_ / 5 squash .97 / 10 home
            0 face / 14 theirs / 38 wide
            4-24 drift shard 12 blue in at self size .3 / 24 hit 2
            24 beam .8 blue / 24-40 lane shard 3 blue every 1 gap .3 size .9 at targets / 24 puff shard 8 blue size .35
            4-38 tint ink .45
            4 sound glass D6 G6 every 8
            """,
        // Frost draws a ring round the feet, like a child with chalk.
        [(3000600, 12)] = """
            home / 8 tip 6 roll 8 / 8 tip 6 roll -8 / 8 tip 0 roll 0 squash .94 / 10_ / 10 home
            0 face / 9 mark / 40 wide
            26 hit / 9-26 orbit 2 .6 glint silver spin 700 lift .1 size .3 at targets / 18-44 card flat 1.5 ring silver / 22-44 card flat 1.3 seal blue / 26 puff shard 8 silver size .35
            6-40 tint ink .3
            8 sound needle needle every 9
            """,

        // 鴉面. It throws three feathers, sees that they were its own, and feels its tail.
        [(3000700, 11)] = """
            home / 8 tip -6 lean -12 R 95 L 10 eyes 3 / 5_ / 3! tip 8 lean 18 R 0 L 30 / 8_ / 6 bend 18 R 40 lean 4 eyes 2 / 7_ / 8 home
            0 face / 15 theirs / 36 face
            16-22 fly feather violet size .9 / 22 hit 2
            22-38 card .9 feather violet at targets lift .6 angle 70 near .4 / 22 puff feather 4 violet size .35
            16 sound needle needle needle every 2
            """,
        // It spreads its cloak before our lanterns, very pleased with its necklace.
        [(3000700, 12)] = """
            home / 9 R 80 L 80 squash 1.05 lean -8 / 14_ R 86 L 86 / 6 bend 8 eyes 0 / 6 bend -8 / 10 home
            0 face / 16 theirs / 38 wide
            24 hit / 10-27 card 1.3 glow amber at targets lift .45 near .5 / 24 puff smoke 3 soot size .16 reach .25 lift .5 / 24 puff feather 5 violet size .35
            9-40 tint black .5
            9 sound wind
            """,

        // 迷い火. It mistakes somebody for home.
        [(3000800, 11)] = """
            home hip 0 .3 0 / 8 squash .8 eyes 1 / 4_ / 3! squash 1.25 tip 14 hip 0 .4 .6 / 8_ / 6 tip -8 eyes 0 / 12 home hip 0 .3 0
            0 low / 12 mark / 34 wide
            13-20 fly flame orange high .5 size .8 / 20 hit 2
            20 puff flame 10 orange size .5 / 20-32 tint orange .25 0
            13 sound match
            """,
        // It leaves half of itself behind and goes on smaller.
        [(3000800, 12)] = """
            home hip 0 .3 0 / 8 squash 1.2 / 4_ / 4! size .6 squash .9 eyes 0 / 12_ eyes 1 / 16 home hip 0 .3 0
            0 low / 14 mark / 36 wide
            12-22 fly flame amber high .7 size .8 / 22 hit
            22 ring 1.6 green / 22-40 drift cross 8 green up at targets reach .7 / 22-40 card .6 flame amber at targets lift .6 near .4
            22 sound box G5 D6 every 4
            """,

        // 福蛙. It jumps high, and hangs in the air for a moment before it falls on the enemy.
        [(3000900, 11)] = """
            home / 8 squash .65 eyes 3 / 8^ squash 1.15 hip 0 5 .3 FR 0 0 4.8 FL 0 0 4.8 R 60 L 60 / 8_ squash 1 hip 0 5.2 .4 FR 0 0 4.9 FL 0 0 4.9 eyes 2 / 4! squash .45 hip 0 0 .5 FR 0 0 0 FL 0 0 0 R 0 L 0 / 9_ / 9 home
            0 low / 9 pair / 42 wide
            4-46 goes 10 6 / 28 hit 3 / 9-42 fade others targets
            28 ring 2.6 gold / 28 puff glint 8 gold / 28 puff smoke 4 grey size .25 / 29 shake 2
            16 sound whistle / 28 sound taiko / 30 sound box G6 D7 every 2
            """,
        // At each croak coins shift in its belly.
        [(3000900, 12)] = """
            home / 5 squash .85 / 3! squash 1.15 / 5 squash .85 / 3! squash 1.18 / 5 squash .85 / 3! squash 1.2 / 8_ / 6 home
            0 low
            20 hit / 8 ring 1 gold at self / 16 ring 1.2 gold at self / 24 ring 1.4 gold at self / 8 puff hole 3 gold brass at self size .26 / 16 puff hole 4 gold brass at self size .26 / 24 puff hole 5 gold brass at self size .26
            20-38 drift cross 6 green up at targets reach .6
            8 sound box D6 G6 D7 every 8
            """,

        // 灯喰い・丸呑み. It says grace and swallows. Inside it is warm, and the lights of a town are burning. Then it is sorry, and gives back.
        [(3001000, 11)] = """
            home / 8 R 40 L 40 tip 8 eyes 0 / 8_ / 8 tip -14 lean -12 squash 1.06 R 66 L 66 eyes 3 / 4! tip 17 lean 14 squash .9 hip 0 0 .6 R 10 L 10 / 8 tip 4 lean 0 squash 1.06 hip 0 0 .2 eyes 0 / 16 squash 1.02 bend 4 / 14 squash 1.06 bend -4 / 8 squash .94 bend 0 eyes 2 / 4! tip 14 lean 12 squash .9 R 40 L 40 / 10_ / 10 home
            0 boss / 14 jaws / 28 mark / 72 jaws / 92 wide
            14-92 goes 0 10 / 78 hit 4
            0-14 fade others / 24-28 tint black 1 / 28-72 dome belly / 28-72 fade / 14-92 fade others targets 0 / 34-72 heads / 28-72 drift glow 50 amber up at targets reach 2.4 size .2 / 72-78 tint black 1
            78 puff wisp 10 violet size .5 / 78 ring 3 violet / 79 shake 3
            24 sound breath / 40 sound box G4 D5 G5 D5 every 8 / 78 sound taiko
            """,
        // 灯喰い・灯り吸い. It breathes in, and every lantern's light is pulled out long, like noodles.
        [(3001000, 12)] = """
            home / 14 tip -14 lean -12 squash 1.08 R 60 L 60 / 24_ tip -18 lean -16 squash 1.14 R 74 L 74 / 6! tip 8 lean 10 squash .92 R 10 L 10 eyes 0 / 14_ / 16 home
            0 boss / 14 theirs / 60 wide
            0-14 fade others / 44 hit / 16-44 drift wisp 26 amber up at targets reach .5 size .5 / 16-44 drift wisp 30 amber in at self reach 4 size .5 / 44 flare .4 at targets lift .5
            16-58 tint night .5
            14 sound wind / 44 sound drop
            """,

        // 夜帳の大鴉・帳落とし. The lights go out, and it is as large as a temple. Its wings are the curtain; they open, and they fall.
        [(3001100, 11)] = """
            home / 11 R 60 L 60 tip -8 squash 1.04 eyes 3 / 1! size 4.6 R -45 L -45 tip 26 lean 22 squash 1 / 5_ / 10 R 4 L 4 tip 22 lean 18 / 10_ size 5 R 12 L 12 tip 30 lean 22 / 6 R 26 L 26 tip 14 lean 6 / 5! R -42 L -42 tip 34 lean 30 / 6_ / 8 home size 1 R 60 L 60 / 14_ / 16 home
            0 boss / 12 temple / 54 sky / 84 wide
            62 hit 4
            0-12 fade others / 12-62 fade others targets / 7-12 fade / 54-62 fade / 12-62 dome curtain / 47 shake 2 / 62 puff feather 24 violet size .6 / 62-84 drift feather 16 night down at targets size .4 / 63 shake 3
            5-19 tint black 1 / 19-54 tint night .4 / 54-62 tint black .3 1 / 62-84 tint morning .3 0
            12 sound taiko / 16 sound needle needle needle every 5 / 43 sound wind / 62 sound shelf
            """,
        // 夜帳の大鴉・縫い羽根. It sews them to their own shadows: four stitches each, a knot, and it bites off the thread.
        [(3001100, 12)] = """
            home / 12 R 70 L 20 tip -6 eyes 3 / 8! R 10 tip 6 / 7! R 60 / 7! R 10 / 7! R 60 / 7! R 10 tip 10 / 8_ / 4! tip 16 lean 14 / 10_ / 12 home
            0 boss / 14 theirs / 72 wide
            0-14 fade others / 50 hit / 24-72 card flat 1.4 ring silver / 20 puff spark 3 silver lift .1 / 27 puff spark 3 silver lift .1 / 34 puff spark 3 silver lift .1 / 41 puff spark 3 silver lift .1
            18-48 fall .7 feather violet high 2 / 50 react / 50 puff feather 6 violet size .35
            20 sound needle needle needle needle every 7 / 50 sound paper
            """,
    };

    public static IEnumerable<(int Series, int Number)> All => s_texts.Keys;

    /// <summary>Null for whoever has no skill of that number.</summary>
    public static SkillScore? Find(int series, int number) => s_texts.TryGetValue((series, number), out var text) ? new(text) : null;
}
