/*
 * Tells how the wolf moves and strikes, mostly as scripts in strings, where the steps of a pose
 * track stand between slashes and open with their length. Habits is one static set for the class,
 * while the blow and both skills come through overridden properties. The lines of a skill share
 * one count of time, so a changed step can put others out of time. In Skill the shadow has the
 * range 8-38, which is 30 long, and its track after the ampersand lasts 5 + 5 + 12 + 8 = 30. Walk
 * ends in the pose that it begins with.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class ShadowWolf
{
    /// <summary>
    /// Built anew at each read. Hues.Dark is given twice, once for the blow and once for its claw
    /// marks, so another colour has to be set in both places.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Cut", "Growl", Hues.Dark, Marks.Claws(1.1f, Hues.Dark));

    // The low walk of something that follows a smell.
    static Habits Habits { get; } = new(0.3f,
        Idle: "home / 20 squash .95 nod 10 look -12 / 5 look -10 nod 4 / 14_ look -8 / 18 squash .98 look 14 nod 8 / 20 home",
        Walk: "home R 38 L 24 FR 0 -.5 FL 0 -.34 tip -7 hip 0 .14 0 nod 4 / 4~ home R 6 L -4 FR 0 -.05 FL 0 .12 squash .95 / 4~ home R -34 L -40 FR 0 .5 FL 0 .56 tip 7 hip 0 -.05 0 nod -8 / 4~ home R -4 L -14 FR 0 .1 FL 0 0 hip 0 .08 0 squash 1.04 / 4 home R 38 L 24 FR 0 -.5 FL 0 -.34 tip -7 hip 0 .14 0 nod 4",
        Hurt: "home / 1! squash .84 tip -12 lean -16 eyes 2 hip 0 0 -.2 R -24 L -20 / 4_ squash .86 tip -14 / 7^ squash 1.04 tip -6 hip 0 0 -1.2 R 30 L 30 / 3 squash .86 lean 12 R -10 L -10 / 12_ lean 15 look 12 eyes 3 / 8^ hip 0 0 0 R 30 L 30 lean 0 look 0 / 3 squash .9 R 0 L 0 / 7 home",
        Attack: "home / 9 squash .84 tip -5 nod 12 hip 0 0 -.6 eyes 3 R 20 L 24 / 6_ squash .8 hip 0 0 -.7 / 4~ squash 1.06 tip -20 hip 0 .2 .4 R 70 L 76 / 4^ squash 1.08 tip -6 hip 0 0 1.6 R 84 L 84 FR 0 -.7 FL 0 -.6 / 2! squash .88 tip 14 hip 0 0 2.2 lean 12 nod 14 R 10 L 10 FR 0 .2 FL 0 .2 / 7_ squash .9 / 9^ squash 1.04 tip -6 hip 0 0 .2 R 30 L 30 / 3 squash .88 hip 0 0 0 R 0 L 0 / 7 home",
        Fall: "home / 1! squash .8 tip -14 lean -14 eyes 2 / 5_ / 8^ squash 1.04 roll 30 hip 0 0 -1.2 / 6! squash .8 roll 82 hip 0 0 -1.4 eyes 0 / 5~ roll 76 / 5! roll 84 / 20_ squash .84");

    // The wolf stays where it is. Its shadow pounces.
    public override string Skill => """
        home / 8 squash .88 tip -6 eyes 3 / 6_ squash .85 / 22_ squash .87 tip -8 / 10 home
        & home squash .6 / 5^ squash 1.1 tip -14 lean -8 / 5! tip 16 lean 14 squash .9 / 12_ lean 15 / 8 home
        0 lord / 12 prey / 36 wide
        8-38 shadow 9 7 / 20 hit 3
        20 arc 1.7 violet / 20-30 arc 1.5 violet angle 70 / 20 puff wisp 8 violet size .6 / 8-18 puff smoke 4 soot at self size .25 lift .1
        6-38 tint night .35
        9 sound breath / 20 sound tear
        """;

    // It howls. Far away somebody whistles for it, and it stops for a moment.
    public override string GreatSkill => """
        home / 6 squash .92 tip 6 lean 8 / 5 squash 1.05 tip -18 lean -16 eyes 0 / 17_ lean -20 / 3 tip 0 lean 0 eyes 1 bend 12 / 9_ / 9 home
        0 lord / 20 ours / 41 wide
        26 hit / 9-21 ring 1.6 blue upright at head / 14-26 ring 2.2 blue upright at head / 26 ring 1.8 blue / 26-40 drift flame 6 blue up at targets reach .6 size .4
        0-40 tint night .35
        10 sound ocarina G4 / 33 sound whistle
        """;
}
