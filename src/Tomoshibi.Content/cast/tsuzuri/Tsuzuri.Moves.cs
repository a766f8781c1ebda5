using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Tsuzuri
{
    public override Voice Voice { get; } = new(new(212, 0.93, 0.65) { Pace = 0.95, Lilt = 0.4 }, "fumu", Mood.Plain);

    public override string[] Cries { get; } = ["soko", "tugi", "arasi", "siori"];

    public override Bearing Bearing { get; } = new(new(0.35f, -0.2f, -0.6f),
        Rest: "L -.12 -.44 .54 off 0 .9 .35 R -.3 .08 .42 nod 14 FR .1 0 FL .1 0 toes 5 5",
        Glad: "L -.4 -.35 .42 off 0 1 0 R -.4 -.3 .46 openR nod -4 tilt 10 FR .08 .05 FL .1 0 eyes -1",
        Sorry: "lean 8 nod 20 L -.25 .05 .45 off 0 1 0 R -.25 0 .45 FR .08 0 FL .08 0 eyes 0");

    // 頁嵐. She reads a thunderstorm aloud, word for word, and waits until every page is back.
    public override string Skill => """
        ready / 7 L 0 -.1 .5 R -.32 -.02 .42 openR nod 22 / 8_ R -.26 -.08 .42 / 5 R .25 .75 .3 nod -6 / 6_ / 3! R .1 -.15 .95 nod 4 lean 8 / 13_ / 6 R .45 -.1 .6 L .1 -.2 .6 nod -10 lean 0 / 10_ look 14 / 3! R -.28 -.18 .5 L -.1 -.2 .5 nod 12 look 0 / 8 ready
        0 face / 17 theirs / 44 face / 61 wide
        29 hit 3
        5-30 drift page 24 paper up at self ahead .2 aside -.7 lift .7 reach .4 / 15-34 orbit page 20 2.4 paper at field lift 1.7 / 29-37 card upright 4 bolt ink
        36-59 drift page 12 paper in reach 2
        17-29 tint ink .5 .5 / 29-40 tint silver .25 0
        5 sound piano D4 G4 D5 every 7 / 29 sound shelf / 61 sound book
        """;

    // 禁書の栞. It isn't bed hair, it's a bookmark. She takes it out, marks the weak page of every enemy, and puts it back.
    public override string GreatSkill => """
        ready / 7 R .12 .6 .12 tilt -8 nod 4 / 3_ / 6 R .05 .05 .85 nod 6 tilt 0 / 6_ / 2! R 0 -.2 1 lean 12 / 12_ / 6 R .14 .58 .1 lean 0 tilt 8 / 6~ R .16 .5 .12 / 8 ready
        0 face / 14 theirs / 38 face / 48 wide
        24 hit
        14-24 fall 1.2 page red wide .18 high 3 / 24-42 card upright 1.2 page red wide .18 lift 1.1 / 24-44 card flat 1.8 seal green / 24 react
        24 sound paper / 27 sound piano G4
        """;
}
