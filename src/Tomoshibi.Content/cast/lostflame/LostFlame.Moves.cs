/*
 * Scripts the flame's blow, habits and two skills as strings of counted steps, which the compiler
 * can't check. Habits is also what the figure's Body takes. Much of the acting is done by size and
 * squash: Hurt shrinks it to .52 and lets it flare up again, and Fall ends at .14 without going
 * home. In the skills the hit is set at the count where the flying flame arrives, 20 after 13-20
 * and 22 after 12-22, so a longer flight needs a later hit and later effects.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class LostFlame
{
    /// <summary>
    /// Built with Far, so it takes a flame as its bullet besides the marks. The list in brackets
    /// joins a flash and nine flame bits into what one hit shows. The bullet and the marks use the
    /// same fire hue, and should be changed together.
    /// </summary>
    public override Blow Blow => CreatureBlows.Far("Blow", "Ember", Hues.Fire, Bullets.Lump(Shape.Flame, 0.8f, Hues.Fire), [.. Marks.Flash(0.8f, Hues.Fire), .. Marks.Bits(Shape.Flame, 9, Hues.Fire)]);

    // It flickers; hurt, it nearly goes out.
    static Habits Habits { get; } = new(0.1f,
        Idle: "home hip 0 .2 0 / 6~ squash 1.06 bend 3 / 5~ squash .97 bend -2 / 7~ squash 1.05 bend 4 hip 0 .35 0 / 5~ squash .96 / 6~ squash 1.04 bend -4 / 5~ squash .98 bend 2 hip 0 .25 0 / 6 home hip 0 .2 0",
        Walk: "home / 3 squash .76 / 7^ squash 1.24 tip 10 R 40 L 40 / 3 squash .8 tip 0 R 0 L 0 / 3 squash 1.06 / 2 home",
        Hurt: "home / 1! squash .5 size .9 tip -14 eyes 2 / 4_ squash .55 / 8^ squash 1.2 size .7 hip 0 0 -1.6 R 50 L 50 / 3 squash .7 size .55 R 0 L 0 / 3~ squash .8 bend 8 / 3~ squash .7 bend -8 / 3~ squash .8 bend 6 eyes 0 / 10_ size .52 bend 0 / 6 size 1.1 squash 1.25 eyes 1 / 4 size 1 squash .9 / 8^ squash 1.1 hip 0 0 0 / 3 squash .85 / 6 home",
        Attack: "home / 8 squash .66 size .9 eyes 3 / 5_ squash .6 / 8^ squash 1.3 size 1.15 tip 26 hip 0 0 2.3 R 60 L 60 / 2! squash .7 size 1.4 tip 10 hip 0 0 2.6 / 5_ size 1.3 / 8^ squash 1.1 size 1 hip 0 0 .2 tip 0 R 0 L 0 / 3 squash .82 hip 0 0 0 / 7 home",
        Fall: "home / 1! squash .55 tip -10 eyes 2 / 4_ squash .6 / 10^ squash 1.15 tip -14 hip 0 0 -1.4 / 8 size .55 tip 0 lean 10 eyes 1 / 3~ size .72 squash 1.15 / 10 size .34 squash .9 / 3~ size .42 squash 1.2 / 14 size .14 squash .8");

    // It mistakes somebody for home.
    public override string Skill => """
        home hip 0 .3 0 / 8 squash .8 eyes 1 / 4_ / 3! squash 1.25 tip 14 hip 0 .4 .6 / 8_ / 6 tip -8 eyes 0 / 12 home hip 0 .3 0
        0 low / 12 mark / 34 wide
        13-20 fly flame orange high .5 size .8 / 20 hit 2
        20 puff flame 10 orange size .5 / 20-32 tint orange .25 0
        13 sound match
        """;

    // It leaves half of itself behind and goes on smaller.
    public override string GreatSkill => """
        home hip 0 .3 0 / 8 squash 1.2 / 4_ / 4! size .6 squash .9 eyes 0 / 12_ eyes 1 / 16 home hip 0 .3 0
        0 low / 14 mark / 36 wide
        12-22 fly flame amber high .7 size .8 / 22 hit
        22 ring 1.6 green / 22-40 drift cross 8 green up at targets reach .7 / 22-40 card .6 flame amber at targets lift .6 near .4
        22 sound box G5 D6 every 4
        """;
}
