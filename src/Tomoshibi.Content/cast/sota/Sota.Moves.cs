/*
 * Holds how the courier sounds, stands and fights. Both skills are scripts in text: the first line
 * is a row of poses parted by slashes, and the lines below it are cues with their own times. The
 * two must be kept in step by hand. In Skill the poses before the first release last 7 + 3 + 1 =
 * 11, and the next two releases fall at 19 and 27, just where the string and flute sound. In
 * GreatSkill 6 + 3 + 6 + 8 + 3 = 26, where the second drift of leaves begins.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Sota
{
    public override Voice Voice { get; } = new(new(190, 1.03, 0.2) { Pace = 1.2, Lilt = 1.3 }, "yoo", Mood.Glad);

    /// <summary>
    /// One array for the life of the object, so a caller that writes into it changes what later
    /// readers get.
    /// </summary>
    public override string[] Cries { get; } = ["hoi", "yotto", "sanren", "oikaze"];

    /// <summary>
    /// The three poses use the same words as the scripts below. He leans -6 at rest and -8 when
    /// glad, but 12 the other way when sorry.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.15f, 0.3f, 1),
        Rest: "hip .12 -.03 0 bend -9 lean -6 R .45 .62 -.35 60 L .45 .62 -.35 60 off -.7 .7 0 FL .05 .22 0 -18 FR .15 -.02",
        Glad: "hip -.05 -.02 0 bend -8 lean -8 R .6 .85 .1 openR L .6 .85 .1 FR .1 -.25 .35 40 FL .08 0 eyes -1 mouth 1",
        Sorry: "hip 0 -.08 0 lean 12 nod 18 R -.25 .25 .42 eyes 0");

    // 三連早矢. Three letters by three roads, delivered in the same second. He listens for it.
    public override string Skill => """
        ready / 7 turn 66 lean -14 L 0 .25 .97 R .3 .3 .05 off 0 .8 .6 hip 0 -.2 -.1 / 3_ lean -16 / 1! R .6 .4 -.5 mouth 1 / 5 L 0 .2 .97 R .34 .12 -.2 60 off 0 .2 1 hip 0 -.35 -.1 lean -4 / 2_ / 1! R .6 .15 -.6 / 5 L -.4 0 .9 off -.55 0 .85 R .3 0 -.2 60 hip 0 -.5 -.1 lean 8 / 2_ / 1! R .6 .1 -.6 / 7 ready turn 30 R .12 .5 .42 openR nod -8 lean -4 / 8_ lean -6 / 6 R .5 .85 -.2 eyes -1 / 8_ / 8 ready mouth 0
        0 face / 12 side / 33 theirs / 56 wide
        42 hit 2
        11-20 drift feather 1 green on at weapon reach .1 size .4 / 19-28 drift feather 1 green on at weapon reach .1 size .4 / 27-42 fly feather green high .5 size .4
        43-60 drift page 6 paper down at targets reach .8
        11 sound string / 11 sound flute D5 / 19 sound string / 19 sound flute G5 / 27 sound string / 27 sound flute D6 / 42 sound wood wood wood every 3
        """;

    // 追い風. He wets a finger and holds it up, and the wind turns.
    public override string GreatSkill => """
        ready / 6 R -.1 .32 .4 mouth .4 nod 6 turn 20 / 3_ / 6 R .3 .95 .1 openR nod -16 lean -8 mouth 0 / 8_ look 20 / 3! turn -30 twist -30 look 0 nod 0 R -.3 .1 1 lean 16 mouth 1 hip 0 -.2 .1 / 16_ lean 18 / 10 ready mouth 0
        0 face / 23 ours / 44 wide
        30 hit
        0-22 drift leaf 8 green against at middle reach 3 / 26-48 drift leaf 30 green on at middle reach 3 / 30 puff leaf 5 green at targets lift .1
        0 sound wind / 26 sound flute D5 G5 every 4
        """;
}
