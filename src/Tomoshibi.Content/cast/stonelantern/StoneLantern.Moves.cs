/*
 * Holds how the lantern strikes, moves and casts its two skills. Habits is static and shared, and
 * Body passes it on with the model. Its own movements and both skills are text scripts of poses
 * parted by slashes, and the skills add lines of timed cues. Those cues hang together by number:
 * in Skill the shards gather from 4 to 24, and hit, beam and burst all start at 24; in GreatSkill
 * the orbit ends at 26 with the hit. Moving one means moving the others.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class StoneLantern
{
    /// <summary>
    /// Makes a new blow at each read, with the flash and the eight bits joined into one list of
    /// marks.
    /// </summary>
    public override Blow Blow => CreatureBlows.Far("Spell", "Chill", Hues.Ice, Bullets.Light(Shape.Shard, Hues.Ice), [.. Marks.Flash(0.8f, Hues.Ice), .. Marks.Bits(Shape.Shard, 8, Hues.Ice)]);

    // It walks corner by corner, as one moves heavy furniture.
    static Habits Habits { get; } = new(0.7f,
        Idle: "home / 36 squash .985 / 30 home / 5 tip 3 eyes 0 / 3! tip 0 eyes 1 / 4 tip -2 / 3! tip 0 / 26 home",
        Walk: "home / 6 roll 10 turn 16 hip 0 .1 .1 / 3! roll 0 hip 0 0 0 squash .97 / 3 squash 1 / 6 roll -10 turn -16 hip 0 .1 .1 / 3! roll 0 hip 0 0 0 squash .97 / 4 home",
        Hurt: Habits.Rock,
        Attack: "home / 10 squash .90 tip -8 lean -6 eyes 3 / 5_ squash .88 / 13^ squash 1.06 tip 10 hip 0 0 2.4 / 2! squash .84 tip 4 lean 10 hip 0 0 2.5 / 12_ squash .88 / 9 squash 1 / 9^ hip 0 0 0 / 3 squash .92 / 8 home",
        Fall: Habits.Topple(44));

    // It is lit, and it gets darker and colder.
    public override string Skill => """
        home / 9 squash .93 tip -5 / 6 squash 1.05 tip 4 / 12_ / 5 squash .97 / 10 home
        0 face / 14 theirs / 38 wide
        4-24 drift shard 12 blue in at self size .3 / 24 hit 2
        24 beam .8 blue / 24-40 lane shard 3 blue every 1 gap .3 size .9 at targets / 24 puff shard 8 blue size .35
        4-38 tint ink .45
        4 sound glass D6 G6 every 8
        """;

    // Frost draws a ring round the feet, like a child with chalk.
    public override string GreatSkill => """
        home / 8 tip 6 roll 8 / 8 tip 6 roll -8 / 8 tip 0 roll 0 squash .94 / 10_ / 10 home
        0 face / 9 mark / 40 wide
        26 hit / 9-26 orbit 2 .6 glint silver spin 700 lift .1 size .3 at targets / 18-44 card flat 1.5 ring silver / 22-44 card flat 1.3 seal blue / 26 puff shard 8 silver size .35
        6-40 tint ink .3
        8 sound needle needle every 9
        """;
}
