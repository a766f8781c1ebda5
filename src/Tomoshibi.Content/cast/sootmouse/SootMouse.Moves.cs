/*
 * Holds how a mouse moves and fights: its blow, its habits for standing, walking and being hurt,
 * and two skills written as scripts. A script's first line gives poses with their lengths, and the
 * lines below set views, hits, effects and sounds on the same count. In Skill the lengths 7, 3, 6
 * and 2 bring the bite to its end at 18, where the hit, the sparks and the wooden sounds begin; a
 * changed length therefore means moving those cues as well.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content;

partial class SootMouse
{
    /// <summary>
    /// Two tones for the smoke of the blow.
    /// </summary>
    static readonly Color[] s_soot = Colors("#4c4460", "#1c1828");

    /// <summary>
    /// Put together at each read: a steel flash first, then six bits of smoke, spread into one list
    /// of marks.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Stab", "Bite", Hues.Steel, [.. Marks.Flash(0.8f, Hues.Steel), .. Marks.Bits(Shape.Smoke, 6, s_soot)]);

    // It sniffs, and lights the way with its candle.
    static Habits Habits { get; } = new(0.1f,
        Idle: "home / 12 squash .97 nod -7 R 8 L 4 / 3~ nod 3 / 3~ nod -6 / 3~ nod 2 / 10 home / 14 squash .96 look 20 R 16 / 3 eyes 0 / 3 eyes 1 / 12_ look 22 / 14 home",
        Walk: "home / 2 squash .86 tip 8 roll 4 / 4^ squash 1.08 tip 5 roll 0 R 18 L 18 / 2 squash .86 tip 8 roll -4 / 4^ squash 1.08 tip 5 roll 0 R 6 L 6 / 2 home",
        Hurt: Habits.Pop,
        Attack: "home / 8 squash .68 tip 10 hip 0 0 -.35 eyes 3 / 4_ squash .64 / 9^ squash 1.22 tip 24 hip 0 0 2.4 R 50 L 50 / 2! squash .80 tip 34 hip 0 0 2.7 mouth 1 / 5_ squash .84 / 8^ squash 1.1 tip -12 hip 0 0 .4 mouth 0 eyes 0 R 0 L 0 / 3 squash .80 hip 0 0 0 tip 0 / 8 home",
        Fall: Habits.Out)
    {
        Joy = "home / 4 squash .74 / 10^ squash 1.16 turn 180 R 70 L 50 eyes -1 / 3 squash .78 turn 200 / 4 squash .74 / 10^ squash 1.16 turn 350 R 70 L 50 / 3 squash .8 turn 360 R 0 L 0 / 8 squash 1",
    };

    // It bites a corner off the lantern's light and chews.
    public override string Skill => """
        home / 7 squash .7 tip 10 eyes 3 / 3_ / 6^ squash 1.2 tip 20 hip 0 0 .5 R 50 L 50 / 2! squash .8 tip 30 hip 0 0 .8 / 4~ squash 1.05 tip 12 / 4~ squash .78 / 4~ squash 1.05 / 5 squash .82 tip 0 R 0 L 0 / 6^ hip 0 0 0 squash 1 / 5 home
        0 follow / 34 wide
        4-42 goes 10 8 / 18 hit 2 / 4-34 fade others targets
        18 puff spark 8 amber / 20-40 drift glint 6 amber up at self reach .3 size .25
        18 sound wood wood wood every 4
        """;

    // It shakes itself like a wet dog.
    public override string GreatSkill => """
        home / 3 squash .8 eyes 0 / 2~ roll 26 squash 1 / 2~ roll -26 / 2~ roll 26 / 2~ roll -26 / 2~ roll 22 / 2~ roll -18 / 3! roll 0 squash 1.14 R 60 L 60 / 8_ / 4 squash .9 R 0 L 0 eyes 1 / 12 home
        0 low / 14 wide
        20 hit / 4 puff smoke 8 soot at self size .22 lift .5 / 10 puff smoke 8 soot at self size .28 lift .5 / 20 puff smoke 12 soot size .5
        5 sound paper paper every 8
        """;
}
