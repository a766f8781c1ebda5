/*
 * Holds how she sounds, how she carries herself and what her two skills do. A skill's first line
 * is her pose in steps, and the lines below count from its start, so the lengths of the steps must
 * fit them. In Skill the steps up to the end of the wait add up to 33, when the whistle sounds,
 * and the star strikes at 41 while she crouches. In GreatSkill the three turns end at 31, and her
 * arms are up at 37, when hit and clock come. Their spins are totals, 240, 480 and 720, so after
 * two full turns she faces as before.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Seika
{
    public override Voice Voice { get; } = new(new(225, 0.9, 0.2) { Pace = 0.92, Lilt = 1.9 }, "rara", Mood.Glad);

    /// <summary>
    /// The third cry is the name of Skill in Latin letters, and the fourth is the first word of
    /// GreatSkill's.
    /// </summary>
    public override string[] Cries { get; } = ["rara", "kirari", "hosi otosi", "meguru"];

    /// <summary>
    /// Three postures share one base: Rest, Glad and Sorry. In Rest and Sorry both arms get the
    /// same numbers, and so stay even.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.05f, -0.1f, -0.3f),
        Rest: "hip .05 0 0 bend -4 lean -8 nod -4 R 0 -.75 -.48 L 0 -.75 -.48 tilt 8 blade 0 -.6 -.8 FR .12 0 FL .1 .08",
        Glad: "bend 8 lean -8 nod -8 R .95 .25 .1 L .95 .35 .1 openL blade .9 .4 0 FR .06 0 FL .06 0 .25 40 eyes -1 mouth .6",
        Sorry: "hip 0 -.04 0 lean -6 nod -26 R -.3 -.2 .5 L -.3 -.2 .5 blade .6 -.6 .3 FR .06 0 FL .06 0 eyes 0");

    // 星墜とし. She waves at a star. It leans over too far.
    public override string Skill => """
        ready / 7 rest nod -30 lean -8 / 5 R .45 .9 .1 mouth 1 / 4~ R .8 .75 .1 / 4~ R .35 .95 .1 / 5 R .2 .5 .5 nod -34 / 8_ R .15 .3 .5 / 4 hip 0 -.45 0 lean 14 nod 10 R .22 .4 .1 60 L .22 .4 .1 60 openL eyes 0 / 14_ / 6 ready hip 0 -.3 .1 lean 24 nod 10 bend -14 R .25 -.75 .2 blade .2 -.6 .7 L .75 -.5 .35 eyes 1 / 4! hip 0 .04 0 lean -8 nod -24 bend 6 L .6 .8 .1 openL mouth 1 / 8_ / 8 ready mouth 0
        0 face / 14 sky / 55 face / 69 wide
        41 hit 4
        8-30 card 1 star silver at field lift 4 / 30-41 fall 2 star morning high 7 at field / 41 beam .8 gold / 41 ring 5 gold at field / 41 puff star 3 gold size .35 / 41 puff glint 6 gold
        26-62 card .4 star morning at left / 61-77 drift star 1 morning up size .5 reach .1 lift 1.2 aside -.45 / 42 shake 3
        14-41 tint night .5 .5 / 41-50 tint gold .6 0
        14 sound glass G5 D6 every 4 / 33 sound whistle / 41 sound boom / 46 sound glass D7
        """;

    // 巡る星座. She turns on the spot, and the stars turn with her.
    public override string GreatSkill => """
        ready / 7 rest R .95 .2 .1 L .95 .2 .1 openL nod -24 blade .9 .3 0 mouth 1 / 8~ spin 240 hip .08 .03 0 bend 10 FL .1 0 .2 30 FR .04 0 / 8~ spin 480 hip -.08 .03 0 bend -10 FR .1 0 .2 30 FL .04 0 / 8~ spin 720 hip .08 .03 0 bend 10 FL .1 0 .2 30 FR .04 0 / 6 hip 0 -.1 0 bend 0 FL .1 0 FR .1 0 R .3 1 0 L .3 1 0 eyes -1 / 12_ / 8 ready eyes 1 mouth 0
        0 face / 8 heaven / 51 wide
        37 hit / 12-37 time 2
        8-45 dome stars / 10-48 card .55 star silver at middle ahead 1.6 lift 3.3 / 12-48 card .55 star silver at middle ahead 1.75 lift 2.6 / 14-48 card .55 star silver at middle ahead 0.7 lift 2.4 / 16-48 card .55 star silver at middle ahead 0.5 lift 3.05 / 18-48 card .55 star silver at middle ahead -0.4 lift 3.2 / 20-48 card .55 star silver at middle ahead -1.3 lift 3.55 / 22-48 card .55 star silver at middle ahead -2.2 lift 3.45 / 37 card .7 ring silver at targets lift .6
        12 sound glass D5 G5 D6 G6 every 4 / 37 sound clock
        """;
}
