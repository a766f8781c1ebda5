/*
 * Holds how the frog moves and fights, mostly as short scripts in text. In the first line of a
 * skill the steps follow one another, and their leading numbers add up to the times that the later
 * lines use. In Skill 8 + 8 + 8 + 4 is 28, the moment it lands, and the hit, ring, puffs and drum
 * all stand at 28. In GreatSkill the croaks end at 8, 16 and 24, where the rings, coins and notes
 * are. Whoever changes the length of a step must move those times too.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class CoinFrog
{
    /// <summary>
    /// Joins two sets of marks into one list, the blow itself and eight glints in the same light
    /// hue. It is built anew at each read, whereas Habits is made once and shared by all frogs.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Blow", "Croak", Hues.Light, [.. Marks.Blow(0.9f), .. Marks.Bits(Shape.Glint, 8, Hues.Light)]);

    // All belly: it breathes with its throat and strikes with its weight.
    static Habits Habits { get; } = new(0.2f,
        Idle: "home / 9 squash .94 / 7 squash 1.03 / 9 squash .94 / 7 squash 1.02 / 2 eyes 0 / 3 eyes 1 / 9 squash .94 / 8 squash 1.02 / 14 home",
        Walk: "home / 5 squash .66 tip -8 / 9^ squash 1.26 tip 14 R 20 L 20 / 3! squash .62 tip 4 R 0 L 0 / 5 squash 1.05 tip 0 / 4 home",
        Hurt: "home / 1! squash .48 tip -8 eyes 2 hip 0 0 -.2 / 4_ squash .52 / 8^ squash 1.1 size 1.16 tip -30 hip 0 0 -1.8 R 50 L 50 / 2! squash .6 size 1 tip 0 R 0 L 0 / 4 squash 1.2 / 4 squash .85 / 4 squash 1.06 eyes 0 / 10_ squash 1 / 4 squash .7 eyes 1 / 9^ squash 1.2 hip 0 0 0 / 3 squash .7 / 7 home",
        Attack: "home / 8 squash .58 tip -8 eyes 3 / 5_ squash .54 / 11^ squash 1.3 tip -16 hip 0 0 2.4 R 60 L 60 / 2! squash .46 tip 6 hip 0 0 2.6 R 20 L 20 / 7_ squash .5 / 9^ squash 1.16 hip 0 0 0 tip 0 R 0 L 0 / 3 squash .7 / 8 home",
        Fall: Habits.Out);

    // It jumps high, and hangs in the air for a moment before it falls on the enemy.
    public override string Skill => """
        home / 8 squash .65 eyes 3 / 8^ squash 1.15 hip 0 5 .3 FR 0 0 4.8 FL 0 0 4.8 R 60 L 60 / 8_ squash 1 hip 0 5.2 .4 FR 0 0 4.9 FL 0 0 4.9 eyes 2 / 4! squash .45 hip 0 0 .5 FR 0 0 0 FL 0 0 0 R 0 L 0 / 9_ / 9 home
        0 low / 9 pair / 42 wide
        4-46 goes 10 6 / 28 hit 3
        28 ring 2.6 gold / 28 puff glint 8 gold / 28 puff smoke 4 grey size .25 / 29 shake 2
        16 sound whistle / 28 sound taiko / 30 sound box G6 D7 every 2
        """;

    // At each croak coins shift in its belly.
    public override string GreatSkill => """
        home / 5 squash .85 / 3! squash 1.15 / 5 squash .85 / 3! squash 1.18 / 5 squash .85 / 3! squash 1.2 / 8_ / 6 home
        0 low
        20 hit / 8 ring 1 gold at self / 16 ring 1.2 gold at self / 24 ring 1.4 gold at self / 8 puff hole 3 gold brass at self size .26 / 16 puff hole 4 gold brass at self size .26 / 24 puff hole 5 gold brass at self size .26
        20-38 drift cross 6 green up at targets reach .6
        8 sound box D6 G6 D7 every 8
        """;
}
