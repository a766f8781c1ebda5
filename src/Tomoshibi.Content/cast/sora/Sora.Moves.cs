using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Sora
{
    public override Voice Voice { get; } = new(new(196, 1, 0.3), "anoo", Mood.Asking);

    public override Bearing Bearing { get; } = new(new(0.35f, -0.2f, 0.2f),
        Rest: "hip .04 -.02 0 R -.26 -.05 .44 L -.16 .06 .44 30 nod 12 look 8 tilt -6 FR .1 .04 FL .1 0",
        Glad: "hip 0 -.02 0 R .6 .62 .2 openR L .1 -.75 .15 nod -12 FR .1 0 FL .12 .08 eyes -1 mouth 1",
        Sorry: "lean 8 nod 20 R -.28 .24 .42 L .1 -.92 .08 FR .1 0 FL .1 0 eyes 0");

    // 星図の矢. He aims where they will stand tomorrow. He is a hand's breadth out, and they step into it.
    public override string Attack => """
        ready / 8 turn 40 twist 10 L 0 .2 .95 R .3 .1 -.1 60 nod -4 / 15_ R .36 .12 -.18 60 / 2! R .6 .15 -.6 openR mouth 1 / 9_ / 8 nod -16 look 10 R .2 .4 .4 / 6_ / 8 ready mouth 0
        0 side / 26 theirs / 50 wide
        3-26 card 1 bow blue at left lift 0 / 9-25 card .8 shaft silver angle -90 at left lift 0 / 14-36 card upright .9 ring blue aside .6 lift .7 / 25-36 fly shaft blue high .6 size .9 / 32 react / 36 hit 2
        36 puff glint 10 blue size .3 / 36 ring 1.6 blue
        25 sound string / 36 sound glass G5 D6 every 3
        """;

    // 軌道修正. He pushes the brass ring on his back by one notch, and the whole world jerks on by one.
    public override string Skill => """
        ready / 8 R .3 .5 -.4 L .3 .5 -.4 lean -6 nod -8 turn 0 twist 0 / 10_ R .35 .55 -.45 / 4! R .5 .1 .2 L .5 .1 .2 lean 10 nod 6 / 18_ / 14 ready
        0 face / 12 ours / 48 wide
        20-26 time .2 / 26-32 time 3 / 26 hit / 11-26 card flat 7.5 dial brass at middle / 26-46 card flat 7.5 dial gold angle 30 at middle / 26 ring 1.6 brass / 26 shake 1
        26 sound clock
        """;

    // 流星群. He points, and nothing comes. He turns round to excuse himself. They are one day late.
    public override string GreatSkill => """
        ready / 8 R .5 .9 .3 openR nod -20 lean -8 turn 0 twist 0 mouth 1 / 14_ / 8 turn 120 look 40 R .3 -.4 .4 L .3 -.4 .4 nod 10 mouth .4 / 12_ lean 14 / 6 turn 60 look -40 nod -24 lean -14 eyes 1 / 6! turn 0 look 0 R .5 .5 .2 L .5 .5 .2 openL mouth 1.5 / 16_ / 12 ready mouth 0
        0 face / 14 sky / 27 face / 40 sky / 74 wide
        40-62 drift wisp 34 orange ember hail at field reach 3 size 1 lift 5 ahead -2.2 / 54 hit 3
        54 puff flame 5 orange size .5 / 54 ring 2 orange / 55 shake 2 / 14-54 tint night .45 / 54-70 tint ember .35 0
        44 sound whistle / 54 sound boom
        """;
}
