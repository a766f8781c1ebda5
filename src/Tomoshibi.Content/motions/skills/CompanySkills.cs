using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The skills of the twelve, by the series of the person and the number of the skill's motions. Each is one idea that belongs to nobody
/// else, and that is understood without sound and effects; see <see cref="SkillScore"/> for the words.
/// </summary>
static class CompanySkills
{
    // Night falls round whoever begins, and the lantern at their belt burns up.
    const string Opening = "0 flare .5 / ";
    const int Dusk = 20;

    static readonly Dictionary<(int Series, int Number), string> s_texts = new()
    {
        // 灯・緋灯一閃. She sets off in the wrong direction. The lantern on her belt tugs her round, hips first, head last, and lights the road.
        [(100100, 11)] = """
            ready / 7 turn -55 twist -20 look -60 lean 14 hip -.15 -.2 0 FL .6 .1 R .3 -.6 -.3 blade .3 -.4 -.9 L .5 -.2 .3 / 5_ lean 18 / 6 turn 45 twist -60 look -60 hip .1 -.3 -.1 FL .17 .3 / 5~ ready lean 34 hip 0 -.3 .2 R .4 -.45 -.75 L .4 -.45 -.75 blade .2 .1 -1 / 8^ lean 38 / 2! hit at 4.6 lean 30 / 14_ hip 0 -.46 .5 lean 36 R -.6 -.6 .4 blade -.8 -.45 -.4 / 5 look 70 nod -4 / 10^ ready at 0 mouth 0
            0 face / 17 past / 26 pair / 54 wide
            20-62 goes 11 10 / 33 hit 5
            13-33 fly flame orange lasting high .1 hook size .35 / 26-54 fade others targets / 33 arc 2.4 gold / 33 puff spark 16 orange / 34-50 puff flame 12 orange at self ahead -.5
            33-42 tint orange .5 0 / 34 shake 2
            13 sound box D5 G5 D6 G6 every 5
            """,

        // 灯・灯守の掛け声. She hands the fire round, and hers gets no smaller.
        [(100100, 12)] = """
            ready R .6 -.2 .2 blade .8 .6 0 / 8 hip 0 -.3 0 lean 24 nod 20 L -.1 -.3 .5 R -.2 -.35 .5 eyes 0 / 4_ lean 26 / 6 hip 0 .04 0 lean -10 nod -16 L .4 .95 -.1 R .6 -.2 .1 blade .6 -.6 .2 eyes 1 mouth 1 / 16_ lean -12 / 6 L -.05 .1 .6 nod 16 tilt 10 lean 4 eyes -1 / 6_ tilt 12 / 10 ready mouth 0
            0 face / 16 ours / 48 wide
            34 hit
            18-34 fly flame orange high 1.5 / 34 flare .7 at targets lift .5 aside .2 / 37 flare .7
            16-34 tint night .3 .3 / 34-52 tint amber .25 0
            18 sound box G5 D6 G6 every 4
            """,

        // 厳・岩砕き. He gives the enemy time to step aside. Nobody sees him walk: he is there, like a door that is shut.
        [(100200, 11)] = """
            ready / 4 R .4 -.25 .65 L .4 -.2 .65 grip 0 blade -.3 -.3 1 / 4 R .5 .05 .6 L .5 .05 .6 blade -1 0 .1 turn 0 twist 0 lean 0 FR .3 0 FL .3 0 / 14_ nod -4 / 7 R .2 .95 .1 L .2 .95 .1 hip 0 .03 -.1 lean -12 / 5_ lean -16 / 3! hit / 16_ hip 0 -.5 .4 / 12 ready mouth 0
            0 face / 9 above / 54 wide
            9-54 goes 0 0 / 37 hit 5
            37-54 card flat 4.4 bolt black at targets ahead -1 lift .05 / 37 puff shard 10 steel size .35 / 37 puff smoke 4 grey size .2
            9-54 fade others targets / 38 shake 3
            37 sound taiko / 37 sound horn D3 / 52 sound iron
            """,

        // 厳・仁王立ち. He shuts a gate behind himself, without a sound.
        [(100200, 12)] = """
            ready / 9 hip 0 .02 0 turn 0 twist 0 lean -8 R .1 .5 .55 L -.1 .5 .55 grip -1 blade 0 -1 .1 FR .36 0 FL .36 0 toes 30 30 / 3_ lean -9 / 1! spin 180 / 9 hip 0 -.06 0 lean 0 R 0 .42 .6 L 0 .42 .6 / 23_ lean -5 nod -6 / 1! spin 0 / 8 ready
            0 face / 13 gate / 46 wide
            13-46 goes 0 0 front / 30 hit
            13-46 doors 15 / 28 shake 1.5
            28-44 puff smoke 6 grey at self aside -1.3 ahead .6 lift .1 reach .5 size .18 / 28-44 puff smoke 6 grey at self aside 1.3 ahead .6 lift .1 reach .5 size .18
            25-46 fade others covered / 13-46 fade others targets / 14-46 tint night .25
            30 sound horn G3
            """,

        // 颯太・三連早矢. Three letters by three roads, delivered in the same second. He listens for it.
        [(100300, 11)] = """
            ready / 7 turn 66 lean -14 L 0 .25 .97 R .3 .3 .05 off 0 .8 .6 hip 0 -.2 -.1 / 3_ lean -16 / 1! R .6 .4 -.5 mouth 1 / 5 L 0 .2 .97 R .34 .12 -.2 60 off 0 .2 1 hip 0 -.35 -.1 lean -4 / 2_ / 1! R .6 .15 -.6 / 5 L -.4 0 .9 off -.55 0 .85 R .3 0 -.2 60 hip 0 -.5 -.1 lean 8 / 2_ / 1! R .6 .1 -.6 / 7 ready turn 30 R .12 .5 .42 nod -8 lean -4 / 8_ lean -6 / 6 R .5 .85 -.2 eyes -1 / 8_ / 8 ready mouth 0
            0 face / 12 past / 33 theirs / 56 wide
            42 hit 2
            11-20 drift feather 1 green on at weapon reach .1 size .4 / 19-28 drift feather 1 green on at weapon reach .1 size .4 / 27-42 fly feather green high .5 size .4
            43-60 drift page 6 paper down at targets reach .8
            11 sound string / 11 sound flute D5 / 19 sound string / 19 sound flute G5 / 27 sound string / 27 sound flute D6 / 42 sound wood wood wood every 3
            """,

        // 颯太・追い風. He wets a finger and holds it up, and the wind turns.
        [(100300, 12)] = """
            ready / 6 R -.1 .32 .4 mouth .4 nod 6 turn 20 / 3_ / 6 R .3 .95 .1 nod -16 lean -8 mouth 0 / 8_ look 20 / 3! turn -30 twist -30 look 0 nod 0 R -.3 .1 1 lean 16 mouth 1 hip 0 -.2 .1 / 16_ lean 18 / 10 ready mouth 0
            0 face / 23 ours / 44 wide
            30 hit
            0-22 drift leaf 8 green against at middle reach 3 / 26-48 drift leaf 30 green on at middle reach 3 / 30 puff leaf 5 green at targets lift .1
            0 sound wind / 26 sound flute D5 G5 every 4
            """,

        // 澪・清流の舞. She dances, and the water does as it is told: it washes everybody's hands.
        [(100400, 11)] = """
            ready / 8 hip .14 -.16 0 turn -40 twist -30 R -.4 -.15 .75 blade -.8 .3 .4 L .65 .3 0 eyes 0 / 8~ hip 0 .02 0 turn 0 twist 0 R .25 .8 .4 blade .1 1 .1 L .7 .25 .2 nod -10 / 8 hip -.14 -.16 0 turn 45 twist 35 R .75 .15 -.1 blade .8 .35 -.3 L -.35 -.05 .75 / 8~ hip 0 .03 0 turn 0 twist 0 R .3 .9 .1 blade 0 1 0 L .7 .3 .2 / 6 hip 0 -.22 .1 lean 22 nod 8 R .1 -.05 .9 blade -.1 -.2 1 L .3 -.1 .7 eyes 1 mouth .5 / 12_ lean 24 / 10 ready mouth 0
            0 face / 11 ours / 52 wide
            38 hit
            8-52 card flat 8.5 brook blue water wide 2.8 at middle slide -4 / 12-52 drift leaf 9 green on slowly at middle reach 2 size .3 / 38 puff drop 8 water at targets / 38 puff drop 6 black at self
            20-56 relax / 8-52 tint ink .25
            8 sound harp D4 G4 D5 G5 D6 every 5 / 8 sound water
            """,

        // 澪・祓いの雫. She doesn't fight the dirt. She collects it in a basin and covers it with a cloth.
        [(100400, 12)] = """
            ready / 3 R .6 -.2 .2 blade .8 .6 0 / 7 hip 0 -.62 -.05 lean 22 nod 16 R .35 -.3 .4 blade .1 1 0 L 0 -.72 .6 FR .16 -.55 0 45 FL .16 .2 / 6_ / 5 L .05 .05 .85 lean 14 nod 0 / 18_ L -.05 -.2 .8 / 6 L -.05 -.75 .6 lean 26 nod 18 eyes 0 / 13_ / 10 ready eyes 1
            0 face / 14 side / 38 ours / 60 wide
            45 hit
            10-60 card flat 1 hole ink blue at self ahead .7 / 10-60 card flat 1.05 ring silver at self ahead .7 lift .05 / 14-20 fall .14 drop water at self ahead .7 high 1.2
            18-43 drift drop 18 violet black in reach 2.6 lift .4 ahead .7 size .2 / 44-62 card flat 1.25 hole paper silver at self ahead .7 lift .08
            10-45 tint night .3
            14 sound drop / 45 sound harp G4
            """,

        // 拳・日輪正拳. He rings the enemy like a temple bell: a small swing, a big swing, and then it is morning for half a second.
        [(100500, 11)] = """
            ready / 4 lean 34 hip 0 -.25 .1 R .3 -.5 -.6 L .3 -.5 -.6 / 8^ lean 20 / 5 hip 0 -.3 -.15 turn 45 twist 20 lean 4 R .25 -.3 -.35 30 L 0 0 .8 / 5~ hip 0 -.26 .12 turn 15 twist 0 R .1 -.2 .4 / 8 hip 0 -.36 -.35 turn 70 twist 42 lean -12 R .38 0 -.85 30 L -.1 .2 .9 mouth 1.5 / 5_ hip 0 -.38 -.38 / 2! hit mouth 1.5 / 14_ / 4 mouth 0 nod -14 look 20 / 8_ / 8^ ready
            0 face / 10 pair / 62 wide
            2-71 goes 10 8 / 37 hit 7 / 24 cry
            38-56 card 4.4 sun gold orange at targets aside 1.6 lift 1.5 / 38 ring 4 gold at targets / 43 ring 4 gold at targets / 48 ring 4 gold at targets / 37-41 blur .35
            10-62 fade others targets / 38 shake 3 / 37-54 tint ember .5 0
            38 sound temple D4
            """,

        // 拳・気合の呼吸. He breathes in, and the whole field leans towards him. He breathes out, and blows out his own lantern.
        [(100500, 12)] = """
            ready / 14 hip 0 .04 -.05 turn 0 twist 0 lean -18 nod -14 R .8 .15 -.25 L .8 .15 -.25 mouth 1.5 FR .3 0 FL .3 0 / 5_ / 3! hip 0 -.36 0 lean 14 nod -4 R .14 -.55 .1 75 L .14 -.55 .1 75 mouth 1.5 FR .42 0 FL .42 0 / 12_ / 5 nod 22 look -40 mouth .3 R .3 -.5 .4 0 L .3 -.5 .4 0 / 5_ / 8 ready mouth 0
            0 face / 14 side / 45 wide
            22 hit
            0-19 drift leaf 14 green in reach 2.5 / 0-19 drift wisp 10 amber in reach 2.5 / 22 ring 3 gold at self / 22 puff leaf 16 green at self size .13 reach .9 / 22-45 aura gold at self / 41-52 flare
            0-20 tint night 0 .5 / 22-40 tint amber .3 0
            0 sound breath / 22 sound wind
            """,

        // ももか・猫目乱舞. The light goes out. One sees nothing of her but her eyes, four times, and afterwards she has found something.
        [(100600, 11)] = """
            ready / 6 hip 0 -.62 -.15 lean 42 nod -20 R .6 -.4 -.3 L .6 -.4 -.3 / 3_ / 5^ hip 0 0 .6 lean 20 R .3 .4 .6 L .3 .4 .6 / 30 ready hip 0 -.72 -.05 lean 24 nod -18 tilt 14 R .1 .2 .6 L -.1 -.85 .6 FR .3 .1 0 30 FL .3 .1 0 30 eyes -1 / 14_ tilt 20 / 8 ready eyes 1
            0 face / 12 mark / 49 face / 60 wide
            19 hit 1 / 24 hit 1 / 29 hit 1 / 35 hit 4
            10-49 fade / 12-49 fade others targets
            12-19 card .5 eyes gold aside -.7 lift .9 / 19-24 card .5 eyes gold aside .7 lift .8 / 24-29 card .5 eyes gold lift 1.5 / 29-35 card .5 eyes gold aside -.4 ahead .6 lift .4
            19 arc pink angle 20 / 24 arc pink angle 200 / 29 arc pink angle 100 / 35 arc 2 pink angle -40
            48-66 card .2 glow gold at right / 11-40 tint black .85 / 40 total
            19 sound fiddle D5 / 24 sound fiddle G5 / 29 sound fiddle D6 / 35 sound fiddle D4
            """,

        // ももか・忍び足. Her footprints walk off without her.
        [(100600, 12)] = """
            ready / 6 hip 0 -.2 0 lean 12 L -.14 .34 .42 R .4 -.5 .2 tilt 12 eyes -1 / 9_ tilt 14 / 6 hip .12 -.35 0 turn -60 look 20 lean 30 tilt 0 R .6 .1 .3 L .6 .1 .3 FR .3 .2 .35 30 FL .1 -.1 0 35 eyes 1 / 6 hip -.12 -.35 .3 FR .1 .5 0 35 FL .3 .3 .35 30 / 6 hip 0 -.5 .4 FL .2 .7 0 30 / 5_ / 8 ready
            0 face / 14 after / 40 wide
            24 hit
            15-46 fade .35 / 18-44 lane paw 7 flat gold size .5 every 3 gap .6 / 6-20 tint night .3
            18 sound fiddle G5 D5 G5 G6 every 6
            """,

        // 鈴・跳弾花火. She shoots at the ground, turns her back and covers her ears. The firework bounces up, and bursts over the enemies.
        [(100700, 11)] = """
            ready / 7 R .1 -.5 .75 L .4 -.65 .1 60 blade 0 -.75 .65 turn 50 twist 15 hip 0 -.16 -.06 nod 16 / 4_ / 1! R .1 -.15 .65 blade 0 -.1 1 lean -10 / 3~ R .15 .1 .5 blade 0 .5 .8 / 8 turn 110 twist 30 look 90 hip 0 -.2 -.1 lean 10 nod 14 R .2 .35 .1 70 blade 0 .9 -.4 L .22 .35 .1 70 eyes 0 FR .2 .25 FL .16 -.1 / 14_ / 8 look 10 eyes 1 R .25 -.15 .42 30 L .12 -.62 .1 75 / 8_ / 10 ready
            0 face / 14 sky / 47 face / 55 wide
            33 hit 3
            12-33 fly spark gold high 3.5 size .6 / 33-50 card 3.4 burst red gold at targets lift 2.5 / 33-56 puff spark 40 red gold lift 2.5 size .9 reach 2.2 / 33-60 puff glint 16 gold red lift 2.5 size .5 reach 1.7 / 33 puff glint 8 red at neighbours
            33-48 tint red .4 0
            12 sound shot / 17 sound wood / 22 sound wood / 27 sound wood / 36 sound boom / 36 sound shamisen D4
            """,

        // 鈴・煙玉. Her firework for daytime. At night one sees its colours for a fifth of a second.
        [(100700, 12)] = """
            ready / 7 turn -35 twist -35 L .45 .5 -.5 R .25 -.15 .42 blade .3 .75 -.6 lean -8 / 3_ / 2! turn 20 twist 25 L -.1 .1 1 lean 22 mouth 1 / 3~ L -.3 -.4 .7 / 6 L -.16 .26 .42 30 eyes 0 nod 10 lean 0 turn 40 twist 10 mouth 0 / 20_ nod 12 / 10 ready eyes 1
            0 face / 12 theirs / 43 wide
            24 hit
            12-24 fly drop pink high 2 size .35 / 24-50 puff smoke 3 pink grey size .55 reach .7 lift .3 / 24-49 puff smoke 2 amber grey size .5 reach .8 lift .3 / 25-48 puff smoke 2 blue grey size .45 reach .6 lift .3
            24 react / 24-30 tint pink .5 0
            24 sound cork / 26 sound shamisen G4
            """,

        // 綴・頁嵐. She reads a thunderstorm aloud, word for word, and waits until every page is back.
        [(100800, 11)] = """
            ready / 7 L 0 -.1 .5 R -.32 -.02 .42 nod 22 / 8_ R -.26 -.08 .42 / 5 R .25 .75 .3 nod -6 / 6_ / 3! R .1 -.15 .95 nod 4 lean 8 / 13_ / 6 R .45 -.1 .6 L .1 -.2 .6 nod -10 lean 0 / 10_ look 14 / 3! R -.28 -.18 .5 L -.1 -.2 .5 nod 12 look 0 / 8 ready
            0 face / 17 theirs / 44 face / 61 wide
            29 hit 3
            5-30 drift page 24 paper up at self ahead .2 aside -.7 lift .7 reach .4 / 15-34 orbit page 20 2.4 paper at field lift 1.7 / 29-37 card upright 4 bolt ink
            36-59 drift page 12 paper in reach 2
            17-29 tint ink .5 .5 / 29-40 tint silver .25 0
            5 sound piano D4 G4 D5 every 7 / 29 sound shelf / 61 sound book
            """,

        // 綴・禁書の栞. It isn't bed hair, it's a bookmark. She takes it out, marks the weak page of every enemy, and puts it back.
        [(100800, 12)] = """
            ready / 7 R .12 .6 .12 tilt -8 nod 4 / 3_ / 6 R .05 .05 .85 nod 6 tilt 0 / 6_ / 2! R 0 -.2 1 lean 12 / 12_ / 6 R .14 .58 .1 lean 0 tilt 8 / 6~ R .16 .5 .12 / 8 ready
            0 face / 14 theirs / 38 face / 48 wide
            24 hit
            16-24 fall .9 page red wide .14 high 1.8 / 24-44 card flat 1.2 seal green / 24 react
            24 sound paper / 27 sound piano G4
            """,

        // 紫乃・夜露の呪. She apologises first. The dew rises instead of falling, and the blow makes no sound.
        [(100900, 11)] = """
            ready / 9 lean 36 nod 24 R -.1 -.3 .45 L -.2 -.35 .5 blade .3 .9 0 eyes 0 / 6_ / 7 hip 0 0 0 lean 0 nod -4 R 0 .15 .85 blade 0 .8 .5 L .2 -.1 .7 eyes 1 / 9_ / 4 turn 40 look 70 nod 20 R -.1 -.2 .5 blade .2 .95 0 L -.15 .25 .42 eyes 0 / 14_ / 6 look 10 eyes 1 / 6_ / 8 ready
            0 face / 20 theirs / 50 face / 61 wide
            34 hit
            12-34 drift drop 30 violet up at targets reach 1.4 size .12 / 24-34 fall .4 drop violet high 1.8 / 34 ring 1.5 violet / 34 puff wisp 6 violet
            12-48 tint violet .1 / 8-60 fog ink .015
            6 sound ocarina D5 G5 D5 every 7
            """,

        // 紫乃・宵の子守唄. For each of them she blows out one small light, as one does at bedtime.
        [(100900, 12)] = """
            ready / 9 hip .1 -.06 0 bend 8 R -.2 -.2 .45 L -.3 -.3 .5 blade .7 .7 .05 eyes 0 nod 8 mouth .5 / 9~ hip -.1 -.06 0 bend -8 / 9~ hip .1 -.06 0 bend 8 / 7 hip 0 0 0 bend 0 nod -6 L -.1 .1 .5 eyes 1 mouth 0 / 3! lean 16 nod 8 mouth .7 / 12_ / 8 lean 2 L -.3 -.3 .5 tilt 14 eyes -1 mouth 0 / 7_ / 8 ready eyes 1
            0 face / 24 theirs / 52 face / 64 wide
            37 hit
            8-37 card .5 flame amber ahead .5 lift .3 / 8-37 card 1.1 glow amber ahead .5 lift .35 / 38-66 card .6 moon blue lift 1.6 / 38-66 drift haze 6 blue down at targets reach .8 size .6
            8-66 relax / 8-37 tint night 0 .5 / 37-54 tint night .5 .5 / 54-64 tint night .5 0
            8 sound ocarina G4 D5 G4 every 9
            """,

        // 迅・影縫い. He stabs the shadow, waits until nothing moves any more, and pulls.
        [(101000, 11)] = """
            ready / 9 hip 0 -.05 0 turn 20 twist 0 lean 0 R .25 .5 .35 L -.1 .3 .6 grip 1 blade 0 -.95 .3 / 5_ / 2! hip 0 -.5 .3 lean 34 R .1 -.35 .75 L 0 -.2 .8 blade 0 -.93 .36 FL .2 .6 / 16_ nod -10 / 3! hip 0 -.1 -.15 lean -14 R .35 .3 .2 L 0 .1 .6 blade .1 -.3 .95 mouth 1 / 13_ / 10 ready mouth 0
            0 face / 8 above / 50 wide
            8-50 goes 0 0 / 35 hit 4
            2-36 card flat 6 glow amber at targets ahead -1 lift .02 / 8-36 card flat 6 shadow black wide 2 at targets ahead -2.8 angle 180 lift .04 / 16 puff spark 8 steel lift .1 / 35-52 lane shard 8 violet black every 1 gap -.7 size .6 at targets
            8-50 fade others targets / 2-35 tint night .4
            16 sound needle / 35 sound tear / 35 sound bass D2
            """,

        // 迅・黒灯の契り. For once something hangs on the empty lantern hook: a black flame.
        [(101000, 12)] = """
            ready / 9 hip 0 0 0 turn 10 twist 0 lean 4 look -30 nod 20 grip 0 L .12 -.8 .3 R .35 -.6 .3 blade .1 1 0 / 13_ / 4 L -.1 -.1 .7 nod 4 look 0 / 3! L .5 -.2 -.3 R -.05 .1 .95 blade -.1 .3 1 lean 16 hip 0 -.3 .3 FL .2 .7 mouth 1 / 12_ / 10 ready mouth 0
            0 face / 22 past / 43 wide
            29 hit
            2-18 drift wisp 12 black in at hook reach 1.5 lift 0 / 12-29 card 1 glow violet at hook lift 0 near .3 / 12-29 card .45 flame black at hook lift 0 near .4 / 29-51 card .8 glow violet at weapon lift .6 / 29-51 card .5 flame black at weapon lift .6
            0-26 tint night .6 / 29-50 aura violet at self
            14 sound match / 29 sound bass G2
            """,

        // ひなた・曙光の鎚. The hammer is heavier than she is. Where it comes down, a shutter opens in the floor.
        [(101100, 11)] = """
            ready / 7 hip 0 -.25 0 lean 20 R .2 -.6 .4 L .1 -.6 .45 grip -1 blade .2 -.3 .9 / 8 hip 0 .02 -.2 lean -22 R .15 .95 -.1 L -.1 .95 -.1 blade 0 .35 -.95 mouth 1 / 6~ hip .12 0 -.4 lean -28 bend 10 FR .3 -.55 / 6~ hip -.12 0 -.3 bend -10 FL .25 -.1 / 5 hip 0 .03 -.2 bend 0 lean -20 FR .26 -.24 / 3! hip 0 -.36 .3 lean 40 R 0 -.75 .65 L .1 -.7 .65 blade 0 -.75 .66 FL .22 .6 / 13_ / 7 hip 0 -.05 .1 lean -8 R .2 -.5 .45 grip 0 L .4 .35 .1 blade .1 -1 .2 nod -10 eyes -1 mouth 0 FL .2 .2 / 7_ / 10 ready eyes 1
            0 face / 10 side / 29 theirs / 52 face / 64 wide
            35 hit 4
            35-56 card flat 8 beam gold wide 3.4 at field / 34-58 card flat 2.4 door brown amber wide 6 at field ahead 2.7 slide -1.6 lift .06 / 34-58 card flat 2.4 door brown amber wide 6 at field ahead -2.7 slide 1.6 lift .06 / 36-56 drift glint 24 gold up at field reach 5
            36 shake 3 / 35-56 tint morning .32 0
            15 sound koto G4 D4 G3 every 5 / 35 sound bolt / 38 sound birds
            """,

        // ひなた・朝の祝詞. Two knocks, as on a bedroom door, since one hand holds the hammer. Light comes through the slats. At the last bow the crown slips.
        [(101100, 12)] = """
            ready / 7 lean 38 nod 12 turn 0 twist 0 R .5 -.4 .3 blade .55 .85 -.1 L -.2 -.3 .5 FR .1 0 FL .1 0 eyes 0 / 6 lean -2 nod -4 L .45 .1 .5 / 2! L -.15 .1 .5 / 4 L .45 .15 .5 / 2! L -.15 .1 .5 / 5_ / 8 lean 46 nod 24 / 11_ / 5 lean -4 nod -8 L .05 .62 .25 eyes 1 / 10_ / 8 ready
            0 face / 22 ours / 48 face / 60 wide
            34 hit
            15 ring .8 gold at self ahead .4 lift .7 / 21 ring .8 gold at self ahead .4 lift .7
            23-48 card upright 3 beam gold wide .5 at middle ahead -2 / 24-48 card upright 3 beam gold wide .5 at middle ahead -1 / 25-48 card upright 3 beam gold wide .5 at middle / 26-48 card upright 3 beam gold wide .5 at middle ahead 1 / 27-48 card upright 3 beam gold wide .5 at middle ahead 2
            34-42 orbit page 2 .35 paper spin 2400 at targets / 22-54 relax / 23-48 tint morning .3
            15 sound wood / 21 sound wood / 34 sound koto D4 G4 every 4
            """,

        // 星歌・星墜とし. She waves at a star. It leans over too far.
        [(101200, 11)] = """
            ready / 7 rest nod -30 lean -8 / 5 R .45 .9 .1 mouth 1 / 4~ R .8 .75 .1 / 4~ R .35 .95 .1 / 5 R .2 .5 .5 nod -34 / 8_ R .15 .3 .5 / 4 hip 0 -.45 0 lean 14 nod 10 R .22 .4 .1 60 L .22 .4 .1 60 eyes 0 / 14_ / 6 ready hip 0 -.3 .1 lean 24 nod 10 bend -14 R .25 -.75 .2 blade .2 -.6 .7 L .75 -.5 .35 eyes 1 / 4! hip 0 .04 0 lean -8 nod -24 bend 6 L .6 .8 .1 mouth 1 / 8_ / 8 ready mouth 0
            0 face / 14 sky / 55 face / 69 wide
            41 hit 4
            8-30 card 1 star silver at field lift 4 / 30-41 fall 2 star morning high 7 at field / 41 beam .8 gold / 41 ring 5 gold at field / 41 puff star 3 gold size .35 / 41 puff glint 6 gold
            56-63 card .4 star morning at left / 61-77 drift star 1 morning up size .5 reach .1 lift 1.2 aside -.45 / 42 shake 3
            14-41 tint night .5 .5 / 41-50 tint gold .6 0
            14 sound glass G5 D6 every 4 / 33 sound whistle / 41 sound boom / 46 sound glass D7
            """,

        // 星歌・巡る星座. She turns on the spot, and the stars turn with her.
        [(101200, 12)] = """
            ready / 7 rest R .95 .2 .1 L .95 .2 .1 nod -24 blade .9 .3 0 mouth 1 / 8~ spin 240 hip .08 .03 0 bend 10 FL .1 0 .2 30 FR .04 0 / 8~ spin 480 hip -.08 .03 0 bend -10 FR .1 0 .2 30 FL .04 0 / 8~ spin 720 hip .08 .03 0 bend 10 FL .1 0 .2 30 FR .04 0 / 6 hip 0 -.1 0 bend 0 FL .1 0 FR .1 0 R .3 1 0 L .3 1 0 eyes -1 / 12_ / 8 ready eyes 1 mouth 0
            0 face / 8 heaven / 51 wide
            37 hit / 12-37 time 2
            8-45 dome stars / 10-48 card .55 star silver at middle ahead 1.6 lift 3.3 / 12-48 card .55 star silver at middle ahead 1.75 lift 2.6 / 14-48 card .55 star silver at middle ahead 0.7 lift 2.4 / 16-48 card .55 star silver at middle ahead 0.5 lift 3.05 / 18-48 card .55 star silver at middle ahead -0.4 lift 3.2 / 20-48 card .55 star silver at middle ahead -1.3 lift 3.55 / 22-48 card .55 star silver at middle ahead -2.2 lift 3.45 / 37 card .7 ring silver at targets lift .6
            12 sound glass D5 G5 D6 G6 every 4 / 37 sound clock
            """,
    };

    public static IEnumerable<(int Series, int Number)> All => s_texts.Keys;

    /// <summary>Null for whoever has no skill of that number.</summary>
    public static SkillScore? Find(int series, int number)
    {
        if (!s_texts.TryGetValue((series, number), out var text)) return null;

        // The night's tint ends where the score's own first one begins.
        var next = new SkillScore(text).All("tint").Select(tint => tint.From).DefaultIfEmpty(int.MaxValue).Min();
        var dusk = next == 0 ? "" : next <= Dusk ? $"0-{next} tint night .35 .35" : $"0-{Dusk} tint night .35 0";
        return new(text + "\n" + (People.All[series].Attire.HasLantern ? Opening : "") + dusk);
    }
}
