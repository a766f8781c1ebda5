using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class Kiln
{
    public override Voice Voice { get; } = new(new(74, 1.2, 0.6), "gou", Mood.Sad);

    public override Blow Blow => CreatureBlows.Far("Blow", "Ember", Hues.Fire, Bullets.Lump(Shape.Glow, 1, Hues.Fire), [.. Marks.Flash(1, Hues.Fire), .. Marks.Bits(Shape.Flame, 9, Hues.Fire)]);

    // It simmers, coughs and boils over.
    static Habits Habits { get; } = new(0.7f,
        Idle: "home / 16 squash .97 / 14 squash 1.01 / 3~ bend 1.5 / 3~ bend -1.5 / 3~ bend 1.5 / 3 bend 0 / 10 squash .98 / 12 home",
        Walk: "home / 6 roll 6 turn 10 / 3! roll 0 squash .96 / 3 squash 1.01 / 6 roll -6 turn -10 / 3! roll 0 squash .96 / 4 home",
        Hurt: "home / 1! tip -10 squash .94 eyes 2 / 4_ tip -12 / 6 tip 5 / 2! tip 0 squash .9 eyes 0 / 3 squash 1.08 / 4 squash .92 / 3 squash 1.06 / 6 squash 1 eyes 1 / 6 home",
        Attack: "home / 10 squash .88 tip -8 eyes 3 / 3~ bend 2 / 3~ bend -2 / 3~ bend 2 / 3 bend 0 squash .84 / 3! tip 14 squash 1.14 hip 0 0 .7 / 2~ tip 6 / 2~ tip 11 / 2~ tip 6 / 10_ tip 9 squash 1.04 / 12 home",
        Fall: "home / 1! tip -10 lean -6 squash .95 eyes 2 / 5_ / 10 tip 4 lean 8 squash 1.03 / 8 tip -3 lean -4 / 14 tip 0 lean 9 squash .93 eyes 0 / 20_ squash .91");

    // 熾火投げ. The door opens by a finger. One ember looks out, sees the enemy, and goes.
    public override string Attack => """
        home / 8 squash .96 tip -3 / 5_ / 3! tip 6 squash 1.03 / 14_ / 12 home
        0 lord / 13 mark / 37 wide
        12-22 fall .8 flame orange high 3 / 22 hit 2
        22 puff flame 14 orange size .45 reach .9 / 22 ring 2 orange / 22-34 tint orange .25 0
        6 sound needle / 22 sound match
        """;

    // 焼き締め. It shuts its door. A shine runs over everybody, and then they sing, as pots do when they cool.
    public override string Skill => """
        home / 8 squash 1.04 tip -4 / 8_ / 4! squash .93 tip 0 / 18_ squash .95 / 12 home
        0 lord / 14 ours / 45 wide
        28 hit / 15-29 card upright 1.6 jar ember at targets lift .72 near .5 / 26-48 card upright 1.6 jar silver at targets lift .72 near .5 / 28 puff glint 4 silver size .35
        28 sound glass D7 G6 D7 every 5
        """;

    // 窯開き. Nobody speaks while it opens. White heat; and beside each enemy stands a new pot.
    public override string GreatSkill => """
        home / 14 squash .95 tip -3 / 16_ squash 1.06 tip -5 / 4~ roll 4 / 4~ roll -4 / 4~ roll 3 / 4! roll 0 tip 8 squash 1.04 / 24_ / 14 home
        0 lord / 30 theirs / 78 wide
        20-46 drift spark 34 morning orange on at self reach .6 size .3 / 18-46 heat 14 / 30-46 fly flame orange lasting high .5 size .7 / 46 hit 4
        46 beam 1 orange / 46 puff flame 12 orange size .5 / 50-84 card .6 jar ember lift .3 aside .7 / 47 shake 3
        20-46 tint orange .2 / 46-70 tint ember .5 0
        14 sound wind / 46 sound boom
        """;
}
