/*
 * Describes how the crow moves and strikes, almost wholly as script text: a plain blow, the five
 * motions of its habits and two skills. In a skill the first line moves the body, and the lines
 * under it set facing, effects and sounds on the same clock. The step lengths therefore have to
 * add up to the times below: in Skill 8, 5 and 3 make 16, when the feathers fly and the needles
 * sound, and the hit at 22 falls where their flight ends. Whoever changes a step has to shift
 * those times too.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class HoodedCrow
{
    /// <summary>
    /// The two spreads join both sets of marks into one list, the stab first and the five feathers
    /// after it. The blow is built anew at each read.
    /// </summary>
    public override Blow Blow => CreatureBlows.Far("Stab", "Feathers", Hues.Dark, Bullets.Quill(Hues.Blue), [.. Marks.Stab(0.8f), .. Marks.Bits(Shape.Feather, 5, Hues.Blue)]);

    // A bird under the cloak: its head is never still, and never slow.
    static Habits Habits { get; } = new(0.4f,
        Idle: "home / 3 look 24 tilt 8 / 16_ look 25 / 2 look -14 tilt -6 / 12_ / 3 nod 12 look 0 tilt 0 / 3 nod 0 / 3 nod 10 / 4 nod 0 / 18 squash .97 R 8 L 8 / 14 home",
        Walk: "home / 4 nod 16 FR 0 .5 .3 squash .96 / 3 nod -6 FR 0 .45 0 squash 1 roll 3 / 4 nod 16 FR 0 0 0 FL 0 .5 .3 squash .96 / 3 nod -6 FL 0 .45 0 squash 1 roll -3 / 3 home",
        Hurt: "home / 1! tip -10 lean -18 eyes 2 squash .9 R 70 L 70 hip 0 0 -.2 / 3_ / 4 R 20 L 20 hip 0 .3 -.7 / 4 R 76 L 76 hip 0 .3 -1.1 / 4 R 20 L 20 hip 0 0 -1.2 squash .86 / 10_ lean 14 look 20 eyes 3 / 9 home hip 0 0 -.4 / 6 home",
        Attack: "home / 8 lean -16 nod -12 R 30 L 30 hip 0 0 -.3 eyes 3 / 5_ lean -19 / 3! lean 26 nod 26 tip 12 hip 0 0 1 R 10 40 L 10 40 FR 0 .7 0 / 3~ lean 6 nod -4 / 3! lean 30 nod 30 / 8_ / 12 home",
        Fall: "home / 2! tip -10 lean -16 eyes 2 R 60 L 60 / 6_ / 10 tip 0 lean 12 R 80 L 80 squash 1.05 / 8 lean 34 nod 26 R 20 L 20 squash .9 / 12_ lean 38 eyes 0 / 8 squash .42 lean 20 nod 10 R 0 L 0 / 16_ squash .38");

    // It throws three feathers, sees that they were its own, and feels its tail.
    public override string Skill => """
        home / 8 tip -6 lean -12 R 95 L 10 eyes 3 / 5_ / 3! tip 8 lean 18 R 0 L 30 / 8_ / 6 bend 18 R 40 lean 4 eyes 2 / 7_ / 8 home
        0 face / 15 theirs / 36 face
        16-22 fly feather violet size .9 / 22 hit 2
        22-38 card .9 feather violet at targets lift .6 angle 70 near .4 / 22 puff feather 4 violet size .35
        16 sound needle needle needle every 2
        """;

    // It spreads its cloak before our lanterns, very pleased with its necklace.
    public override string GreatSkill => """
        home / 9 R 80 L 80 squash 1.05 lean -8 / 14_ R 86 L 86 / 6 bend 8 eyes 0 / 6 bend -8 / 10 home
        0 face / 16 theirs / 38 wide
        24 hit / 10-27 card 1.3 glow amber at targets lift .45 near .5 / 24 puff smoke 3 soot size .16 reach .25 lift .5 / 24 puff feather 5 violet size .35
        9-40 tint black .5
        9 sound wind
        """;
}
