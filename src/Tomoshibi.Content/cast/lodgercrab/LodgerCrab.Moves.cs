/*
 * Scripts the crab's blow, habits and two skills as strings, so the compiler can't check their
 * wording. Steps are split by slashes and open with a count. In a skill the first line poses the
 * body, and the lines below set hits, pictures and sounds at running totals of those counts. In
 * Skill 6 + 5 + 8 + 4 + 4 makes 27, where the claw snaps and the hit, door and smoke begin; in
 * GreatSkill 5 + 5 + 4 + 5 makes 19, where the eyes are in and it darkens. Whoever changes an
 * early step must move the later cues too.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class LodgerCrab
{
    /// <summary>
    /// A new Blow is built at each read, unlike Habits, which is made once. The two spreads join
    /// the claw marks and six drops into one list, so a single snip shows both. The claws are given
    /// the same steel hue as the blow itself.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Cut", "Snip", Hues.Steel, [.. Marks.Claws(0.9f, Hues.Steel), .. Marks.Bits(Shape.Drop, 6, Hues.Ice)]);

    // It goes sideways, on three legs at a time, and its claws snap.
    static Habits Habits { get; } = new(0.4f,
        Idle: "home / 14 squash .96 R 8 L 10 / 4 nod -12 tilt 8 / 10_ R 2 / 5 nod 4 tilt -6 / 12_ squash 1.01 / 2 eyes 0 / 3 eyes 1 / 4 R 16 / 3! R -4 / 5 R 14 / 3! R -4 / 14 home",
        Walk: "home tip 6 hip 0 .04 0 / 4~ FR 0 .5 .3 FL 0 -.5 0 roll 4 / 4~ FR 0 .5 0 FL 0 -.5 0 hip 0 -.02 0 / 4~ FR 0 -.5 0 FL 0 .5 .3 roll -4 hip 0 .04 0 / 4~ FR 0 -.5 0 FL 0 .5 0 hip 0 -.02 0 / 3~ home tip 6 hip 0 .04 0",
        Hurt: "home / 1! squash .62 tip -10 nod -50 eyes 2 R 40 L 40 / 4_ squash .66 / 8^ squash 1.15 tip -16 hip 0 0 -1.5 R 70 L 70 nod -70 / 2! squash .66 tip 6 R 10 L 10 / 5 squash 1.04 tip 0 / 10_ squash .92 / 4 nod -30 eyes 1 / 6_ look 20 / 5 look -20 / 5 nod 0 look 0 eyes 3 / 4~ FR 0 .5 .3 hip 0 0 -1 / 4~ FR 0 0 0 FL 0 .5 .3 hip 0 0 -.5 / 4 home",
        Attack: "home / 8 squash .8 tip -12 hip 0 0 -.4 R 40 L 20 eyes 3 / 4_ tip -14 R 50 / 3! squash .96 tip 15 hip 0 0 2.2 R -74 L -20 / 4_ R -78 / 3 tip 8 R -20 / 2! tip 17 R -82 hip 0 0 2.4 / 8_ / 10 home",
        Fall: "home / 1! squash .6 tip -10 eyes 2 R 50 L 50 / 4_ / 10^ squash 1.1 tip -100 hip 0 .6 -1.4 R 80 L 80 / 2! squash .8 tip -150 hip 0 .4 -1.8 / 5 squash 1 tip -142 / 4 tip -150 / 12 R 30 L 60 eyes 0 / 16_ R 10 L 20");

    // 門前払い. Before the visitor has said a word, the door is shut.
    public override string Skill => """
        home turn 48 / 6 squash .95 nod -24 / 5_ nod -30 / 8 turn 0 squash .78 tip -12 nod 0 R 46 L 30 eyes 3 / 4_ R 54 / 4! squash 1 tip 16 hip 0 0 .4 R -84 L -30 / 10_ R -80 / 5 tip 0 hip 0 0 0 R 0 L 0 / 9 home
        0 lord / 12 prey / 42 wide
        4-50 goes 10 9 / 27 hit 2
        27-44 card upright 1.5 door brown amber wide .9 at targets lift .75 ahead .5 slide .6 / 27 puff smoke 6 brown size .35 / 28 shake 1
        8 sound wood wood every 5 / 27 sound book
        """;

    // 居留守. Its eyes go in, the claws shut the entrance, and it is dark. After a while, one looks whether they have gone.
    public override string GreatSkill => """
        home turn 56 / 5 look 16 / 5 look -16 / 4 look 0 / 5! nod -92 squash .84 R 56 L 62 / 15_ squash .82 / 5 nod -30 R 20 / 8_ look 12 / 4! nod -92 R 56 look 0 / 7_ / 10 home
        0 face / 58 wide
        19 hit / 19-34 tint black .6 / 34-44 tint black .35 / 44-56 tint black .6
        6 sound wood wood every 5 / 19 sound book / 30 sound wood wood wood every 4 / 44 sound book
        """;
}
