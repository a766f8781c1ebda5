/*
 * Gives the armour its voice, blow, everyday motions and two skills. In a skill script the first
 * line poses the body step by step, and the lines below set view, hit, effects and sound by a
 * count from the start. The two must agree: in Skill the steps 10, 8 and 3 add up to 21, when hit,
 * arc and sound come; in GreatSkill 7, 5 and 3 make 15 for sparks and sound. Whoever changes a
 * step's length must shift those counts too. Of the motions, Fall alone does not end at home, so
 * the armour stays down.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content;

partial class RustyArmour
{
    public override Voice Voice { get; } = new(new(96, 1.2, 0.9), "guu", Mood.Sad);

    /// <summary>
    /// Runs from light to dark, and serves both the blow itself and the shards that fly from it, so
    /// their colours agree.
    /// </summary>
    static readonly Color[] s_rust = Colors("#e89058", "#a85a38", "#4c2418");

    /// <summary>
    /// Both sets of marks are spread into one list, so the cut and its six shards belong to a
    /// single blow.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Cut", "Rust", s_rust, [.. Marks.Cut(1.3f, 60), .. Marks.Bits(Shape.Shard, 6, s_rust)]);

    // It stamps, and its helmet goes on rattling.
    static Habits Habits { get; } = new(0.6f,
        Idle: "home / 34 squash .975 lean 4 R 4 / 10 look 16 / 14_ look 18 / 3! look 0 tilt 6 / 3~ tilt -4 / 4 tilt 0 / 26 home",
        Walk: "home / 7 roll 4 turn -8 FR 0 .5 .35 L 0 16 / 4! roll 0 FR 0 .45 0 squash .97 / 3~ tilt 4 squash 1 / 7 roll -4 turn 8 FR 0 0 0 FL 0 .5 .35 L 0 -10 R 0 12 / 4! roll 0 FL 0 .45 0 squash .97 / 3~ tilt -4 squash 1 / 6 home",
        Hurt: "home / 1! tip -10 lean -12 turn -16 eyes 2 R 20 30 L 40 20 hip 0 0 -.15 / 5_ / 6 FR 0 -.6 .2 hip 0 0 -.5 / 3! FR 0 -.7 0 tip 4 lean 8 turn 0 squash .96 / 3~ tilt 9 / 3~ tilt -8 / 3~ tilt 5 eyes 3 / 10 home FR 0 -.2 .2 hip 0 0 -.2 / 7 home",
        Attack: "home / 9 turn 26 tip -7 lean -8 R 20 150 L 10 40 hip 0 0 -.3 eyes 3 / 6_ R 22 160 lean -11 / 3! turn -14 tip 10 lean 26 R -8 26 L 24 -20 hip 0 -.1 1 FR 0 .9 0 squash .95 / 3~ R -18 8 / 10_ lean 28 / 12 home",
        Fall: "home / 2! tip -12 lean -14 eyes 2 R 30 40 L 30 40 / 6_ / 9 tip 4 lean 12 squash .92 hip 0 -.1 0 / 4! squash .72 hip 0 -.3 .1 lean 20 R 10 20 L 10 20 / 12_ lean 24 / 7! tip 76 hip 0 0 1 squash .8 lean -16 eyes 0 R 24 78 L 24 78 / 3~ tip 70 / 3! tip 78 / 16_");

    // The swing carries its arm away; it fetches it and says sorry.
    public override string Skill => """
        home / 10 tip -8 lean -14 R 95 L 20 hip 0 0 -.4 eyes 3 / 8_ R 104 lean -17 / 3! tip 12 lean 28 R -6 L 30 hip 0 0 .8 / 8_ lean 30 / 8 tip 24 lean 34 R -20 / 6 lean 20 tip 10 R 0 eyes 0 / 10 home
        0 lord / 14 pair / 44 wide
        6-50 goes 12 9 / 21 hit 3
        21 arc 2.6 rust / 21 puff shard 5 rust size .4 / 21 puff shard 4 rust size .3 at neighbours
        21 sound iron
        """;

    // It presents arms to an officer who isn't there.
    public override string GreatSkill => """
        home / 7 squash 1.03 R 40 lean -4 / 5 R 92 / 3! R 60 squash .98 lean 0 / 16_ / 9 home
        0 lord / 35 wide
        20 hit / 2-16 drift shard 16 rust in at self reach 1.8 size .4 / 15 puff spark 10 steel at chest size .3 / 20-34 card .7 glint steel at right / 20 ring 1.8 steel
        15 sound iron
        """;
}
