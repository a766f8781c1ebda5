/*
 * Describes how the ghost moves and strikes. The habits start from a hip height of .3, so it
 * floats, and all but Fall come back to that pose, which lets Idle and Walk repeat without a jump.
 * In the skills the body's steps and the effects below share one clock: in Skill 8, 3 and 3 make
 * 14, when the page flies, and it hits at 20, as the flight ends. In GreatSkill 10, 8 and 4 make
 * 22, when the needle sounds.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content;

partial class InkGhost
{
    /// <summary>
    /// From light to dark. The blow, its bullet and both kinds of marks take these same colours, so
    /// one change here recolours them all.
    /// </summary>
    static readonly Color[] s_ink = Colors("#7868c8", "#3c3478", "#181030");

    public override Blow Blow => CreatureBlows.Far("Blow", "Ink", s_ink, Bullets.Lump(Shape.Drop, 0.7f, s_ink), [.. Marks.Bits(Shape.Smoke, 5, s_ink), .. Marks.Bits(Shape.Drop, 12, s_ink)]);

    // It drifts, and the ink comes after it.
    static Habits Habits { get; } = new(0.2f,
        Idle: "home hip 0 .3 0 / 20~ hip .1 .5 0 bend 5 R 14 L 4 / 20~ hip 0 .3 0 bend 0 R 4 L 8 / 20~ hip -.1 .5 0 bend -5 R 4 L 14 / 20 home hip 0 .3 0",
        Walk: "home hip 0 .35 0 tip 12 lean 6 R 20 L 20 / 12~ hip .14 .45 0 roll 5 / 12~ hip 0 .35 0 roll 0 / 12~ hip -.14 .45 0 roll -5 / 12 home hip 0 .35 0 tip 12 lean 6 R 20 L 20",
        Hurt: "home hip 0 .3 0 / 1! squash .66 tip -14 hip 0 .2 -.3 eyes 2 R 50 L 50 / 4_ squash .7 / 8 squash 1.24 hip 0 .5 -1.5 tip -20 R 20 L 20 / 6 squash .84 bend 14 tip 0 / 6~ squash 1.1 bend -10 / 6~ squash .95 bend 6 eyes 3 / 14 home hip 0 .3 0",
        Attack: "home hip 0 .3 0 / 10 tip -22 hip 0 .4 -.6 R 60 L 60 eyes 3 / 5_ tip -24 squash 1.08 / 4! tip 34 hip 0 .7 2.2 R -10 60 L -10 60 squash .92 / 9_ tip 30 / 14 home hip 0 .3 0",
        Fall: "home hip 0 .3 0 / 1! squash .7 tip -14 eyes 2 R 50 L 50 / 4_ / 10 squash 1.14 tip -4 hip 0 .6 -.7 eyes 1 R 70 L 70 / 6 squash .9 lean 14 / 5! hip 0 0 -.7 squash .55 lean 20 R 0 L 0 eyes 0 / 14_ hip 0 -.05 -.7 squash .34 lean 0 / 8");

    // What it spits is a sentence, and it waits for somebody to read on.
    public override string Skill => """
        home / 8 tip -16 squash 1.08 lean -8 / 3_ / 3! tip 18 squash .9 lean 12 / 5_ / 12 tip 6 squash 1 R 40 L 40 bend 10 / 10 home
        0 face / 12 mark / 34 wide
        14-20 fly page ink high 1 size .6 / 20 hit 2
        20 puff smoke 6 ink size .35 / 20 puff drop 12 ink size .25 / 20-40 card .8 page paper at targets lift .75 near .5 spin 40
        14 sound drop / 20 sound paper
        """;

    // A black bar over each of us, as in a letter that was opened.
    public override string GreatSkill => """
        home / 10 R 70 L 70 tip -8 / 8_ / 4! R 0 L 0 tip 12 squash .94 / 12_ / 12 home
        0 face / 14 theirs / 38 wide
        24 hit / 17-44 card upright .24 stroke black wide .8 lift .89 near .6
        22 sound needle
        """;
}
