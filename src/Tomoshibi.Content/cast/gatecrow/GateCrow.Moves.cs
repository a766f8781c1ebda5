/*
 * Holds the crow's voice, its blow and the scripts of its moves. The steps in the first line of a
 * skill add up to the times in the lines below, so they must change together. In Skill the crow
 * grows to 4.6 at 12, just as the first fade ends, and it is back to size 1 at 62, when the second
 * fade ends and the hit falls. In GreatSkill the wing beats end at 20, 27, 34 and 41, and each
 * puts down a feather with a needle sound. Walk opens and closes in one and the same pose, so that
 * it can repeat without a jump.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class GateCrow
{
    /// <summary>
    /// Made once for each crow and then kept, while Blow beside it makes a new object at each read.
    /// </summary>
    public override Voice Voice { get; } = new(new(118, 1.12, 0.2), "oya", Mood.Plain);

    /// <summary>
    /// The cut marks and nine feathers become one list, in the same blue as the blow. It is marked
    /// as heavy, which fits Attack: the wings are raised for 12 + 8 counts and come down within 4.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Cut", "Wings", Hues.Blue, [.. Marks.Cut(2, 50), .. Marks.Bits(Shape.Feather, 9, Hues.Blue)], isHeavy: true);

    // Slow, as its wings are heavy.
    static Habits Habits { get; } = new(0.9f,
        Idle: "home / 26 squash .97 R 10 L 10 nod 5 / 3 look 20 tilt 8 / 20_ look 21 / 3 look -8 tilt -6 / 14_ / 20 home",
        Walk: "home R 26 L 26 hip 0 .3 0 tip 10 / 7 R -30 L -30 hip 0 .55 0 / 9 home R 26 L 26 hip 0 .3 0 tip 10",
        Hurt: "home / 2! tip -14 lean -14 squash .95 eyes 2 R 30 L 40 hip 0 0 -.1 / 5_ tip -17 / 5 R -26 L -30 hip 0 .2 -.5 FR 0 -.5 .3 FL 0 -.5 .3 / 5 R 34 L 34 hip 0 .2 -.8 FR 0 -.9 .2 FL 0 -.9 .2 / 4! R 0 L 0 hip 0 0 -.9 FR 0 -.9 0 FL 0 -.9 0 squash .92 tip 5 eyes 3 / 14_ lean 8 / 7 home R 30 L 30 hip 0 .2 -.4 FR 0 -.4 .2 FL 0 -.4 .2 / 6 home",
        Attack: "home / 12 tip -18 lean -8 squash 1.05 R 42 L 42 hip 0 .2 -.4 FR 0 -.3 .2 FL 0 -.3 .2 eyes 3 / 8_ tip -21 R 50 L 50 / 4! tip 20 lean 16 nod 20 R -34 30 L -34 30 hip 0 0 1 FR 0 .9 0 FL 0 .9 0 squash .93 / 10_ R -38 36 L -38 36 / 8 R 20 L 20 tip 4 / 14 home",
        Fall: "home / 2! tip -15 lean -14 eyes 2 R 45 L 60 / 10_ tip -18 / 12 tip 8 lean 16 squash .92 eyes 1 bend 7 R -10 L -10 / 12 tip -5 lean -10 bend -4 squash 1.05 R 40 L 40 / 4! tip 12 lean 24 nod 20 squash .66 R -40 20 L -40 20 / 3~ squash .74 / 30_ squash .6 tip 15 lean 30 nod 30 eyes 0");

    // 帳落とし. The lights go out, and it is as large as a temple. Its wings are the curtain; they open, and they fall.
    public override string Skill => """
        home / 11 R 60 L 60 tip -8 squash 1.04 eyes 3 / 1! size 4.6 R -45 L -45 tip 26 lean 22 squash 1 / 5_ / 10 R 4 L 4 tip 22 lean 18 / 10_ size 5 R 12 L 12 tip 30 lean 22 / 6 R 26 L 26 tip 14 lean 6 / 5! R -42 L -42 tip 34 lean 30 / 6_ / 8 home size 1 R 60 L 60 / 14_ / 16 home
        0 boss / 12 temple / 54 sky / 84 wide
        62 hit 4
        7-12 fade / 54-62 fade / 54-62 fade others targets / 12-62 dome curtain / 47 shake 2 / 62 puff feather 24 violet size .6 / 62-84 drift feather 16 night down at targets size .4 / 63 shake 3
        5-19 tint black 1 / 19-54 tint night .4 / 54-62 tint black .3 1 / 62-84 tint morning .3 0
        12 sound taiko / 16 sound needle needle needle every 5 / 43 sound wind / 62 sound shelf
        """;

    // 縫い羽根. It sews them to their own shadows: four stitches each, a knot, and it bites off the thread.
    public override string GreatSkill => """
        home / 12 R 70 L 20 tip -6 eyes 3 / 8! R 10 tip 6 / 7! R 60 / 7! R 10 / 7! R 60 / 7! R 10 tip 10 / 8_ / 4! tip 16 lean 14 / 10_ / 12 home
        0 boss / 14 theirs / 72 wide
        50 hit / 24-72 card flat 1.6 ring silver / 14-50 tint night .45 .45 / 50-62 tint violet .3 0
        14-20 fall 1.1 feather violet high 3 ahead -.5 / 20-54 card upright 1.1 feather violet lift .5 ahead -.5 / 20 puff spark 6 silver lift .1 ahead -.5
        21-27 fall 1.1 feather violet high 3 ahead .5 / 27-54 card upright 1.1 feather violet lift .5 ahead .5 / 27 puff spark 6 silver lift .1 ahead .5
        28-34 fall 1.1 feather violet high 3 aside -.4 / 34-54 card upright 1.1 feather violet lift .5 aside -.4 / 34 puff spark 6 silver lift .1 aside -.4
        35-41 fall 1.1 feather violet high 3 aside .4 / 41-54 card upright 1.1 feather violet lift .5 aside .4 / 41 puff spark 6 silver lift .1 aside .4
        50 react / 50 puff feather 10 violet size .4 reach 1 / 51 shake 1.5
        20 sound needle needle needle needle every 7 / 50 sound paper
        """;
}
