/*
 * Holds the moth's motions as strings of keyed poses: its blow, its habits and its two skills. The
 * habits are built once, when the type is first set up, and kept in a static property; Blow is put
 * together anew at each read. Flaps writes the looping wing beats for standing and walking, while
 * the other motions are written out by hand.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class NightMoth
{
    public override Blow Blow => CreatureBlows.Far("Spell", "Flutter", Hues.Blue, Bullets.Lump(Shape.Glint, 0.6f, Hues.Blue), [.. Marks.Flash(0.6f, Hues.Blue), .. Marks.Bits(Shape.Glint, 12, Hues.Blue)]);

    /// <summary>
    /// Hurt and Attack begin and end on the same home pose, hip 0 .3 0, so that the idle beat can
    /// take over without a jump. Fall ends lying down and doesn't go home. Joy adds up its turns to
    /// a full 360, so it faces forward again.
    /// </summary>
    static Habits Habits { get; } = new(0.1f,
        Idle: Flaps(true),
        Walk: Flaps(false),
        Hurt: "home hip 0 .3 0 / 1! squash .7 tip -14 hip 0 .2 -.3 eyes 2 R 60 L 60 / 3_ / 5~ roll 40 hip .3 .7 -1 R -30 L 50 / 5~ roll -34 hip -.3 .8 -1.5 R 50 L -30 / 5~ roll 20 hip .2 .7 -1.4 R -20 L 40 eyes 0 / 6 roll 0 tip 6 hip 0 .5 -1.1 R 40 L 40 / 4 R -26 L -26 eyes 1 / 4 R 40 L 40 hip 0 .4 -.5 / 4 R -26 L -26 / 4 home hip 0 .3 0",
        Attack: "home hip 0 .3 0 / 8 tip -16 hip 0 .7 -.5 R 38 L 38 eyes 3 / 4_ tip -19 R 44 L 44 / 2! tip 24 hip 0 .4 .7 R -34 L -34 / 3~ R 26 L 26 / 3! R -36 L -36 / 3~ R 26 L 26 / 3! R -34 L -34 / 8_ hip 0 .3 .9 / 12 home hip 0 .3 0",
        Fall: "home hip 0 .3 0 / 1! squash .7 tip -10 eyes 2 R 30 L 30 / 4_ / 10 squash 1 tip -40 hip 0 .4 -1 R 55 L 55 / 12~ roll 24 hip .5 .2 -1.2 / 12~ roll -24 hip -.4 .1 -1.4 / 9 roll 0 tip -84 hip 0 .1 -1.5 R 20 L 20 eyes 0 / 20_")
    {
        Joy = "home hip 0 .3 0 / 4 R 50 L 50 / 4 R -30 L -30 hip .2 .7 0 turn 90 eyes -1 / 4 R 50 L 50 turn 150 / 4 R -30 L -30 hip 0 1 0 turn 200 / 4 R 50 L 50 turn 260 / 4 R -30 L -30 hip -.2 .7 0 turn 310 / 6 home hip 0 .3 0 turn 360",
    };

    // Every flame that the dust touches turns blue.
    public override string Skill => """
        blow
        0 face / 13 theirs / 36 wide
        2-24 drift glint 26 blue on at self reach .7 size .4 / 22 hit 1
        14-34 card .42 flame amber at targets lift .4 ahead .3 near .4 / 22-40 card .9 flame blue at targets lift .5 ahead .3 near .4 / 22-40 card 1.6 glow blue at targets lift .5 / 20-38 tint ink .3
        4 sound wind / 22 sound glass G6
        """;

    // It beats its wings slower and slower until one's own eyes close.
    public override string GreatSkill => """
        home R 40 L 40 / 4 R -24 L -24 / 4 R 38 L 38 / 6 R -22 L -22 / 6 R 34 L 34 / 8 R -16 L -16 eyes 0 / 9 R 26 L 26 / 12 home
        0 face / 14 mark / 42 wide
        28 hit / 10-42 drift moon 9 blue down at targets reach .7 size .35 / 14-44 drift haze 8 ink down at targets reach .9 size 1 / 28 ring 1.6 violet
        6-44 tint night .4
        0 sound ocarina G4 D4 every 12
        """;

    /// <summary>Four beats of the wings, on a wavering way.</summary>
    static string Flaps(bool isIdle)
    {
        // Idle sways twice as far aside as walking, .16 against .08, but walking leans forward by
        // 16.
        var (tip, aside) = isIdle ? (0, 0.16f) : (16, 0.08f);
        // The hip goes to one side, the middle, the other side and the middle again. The
        // downstroke lifts it by .1 above the place it then sinks to: the third beat goes to .6,
        // then .5.
        var beats = new[] { (aside, 0.45f), (0, 0.3f), (-aside, 0.5f), (0, 0.32f) }.Select(place =>
            $"/ 3 R -28 L -28 hip {place.Item1} {place.Item2 + 0.1f} 0 / 4 R 42 L 42 hip {place.Item1} {place.Item2} 0 ");
        // The opening pose equals the end of the last beat, wings at 42 and hip at 0 .32, so the
        // loop has no seam. Change both together.
        return $"home R 42 L 42 hip 0 .32 0 tip {tip} {string.Concat(beats)}";
    }
}
