/*
 * Holds how the creature sounds, strikes and moves, mostly as scripts in text that other code
 * plays. Habits is one shared set for the class, and Body passes it on with the figure. In both
 * skills the first line holds the poses and the lines below hold the scene, and their times belong
 * together: the pose steps before the spitting out in Skill add up to 78, where its hit stands,
 * and those in GreatSkill give 14 + 24 + 6 = 44. Whoever changes the length of a pose must
 * therefore shift the later times of the scene as well.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class LightEater
{
    public override Voice Voice { get; } = new(new(62, 1.2, 0.5), "aa", Mood.Sad);

    /// <summary>
    /// Each read builds a new blow. The two sets of marks are joined into one list, the blow's
    /// before those of the claws, and both are sized a little differently, at 1.7 and 1.8.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Blow", "Gulp", Hues.Dark, [.. Marks.Blow(1.7f), .. Marks.Claws(1.8f, Hues.Dark)], isHeavy: true);

    // So heavy that each step takes long.
    static Habits Habits { get; } = new(1,
        Idle: "home / 30 squash .96 lean 4 R 5 L 5 mouth .3 / 26 squash 1.01 lean 0 mouth 0 / 10 bend 5 look 10 / 24_ bend 6 look 12 / 26 home",
        Walk: "home / 10 bend 6 roll 3 FR 0 .45 .35 L 0 18 / 4! FR 0 .4 0 roll 0 squash .95 mouth .3 / 6 squash 1 bend 0 mouth 0 / 10 bend -6 roll -3 FR 0 0 0 FL 0 .45 .35 R 0 18 L 0 0 / 4! FL 0 .4 0 roll 0 squash .95 mouth .3 / 6 home",
        Hurt: Habits.StepBack,
        Attack: "home / 14 tip -14 lean -12 squash 1.06 R 60 L 60 mouth .6 / 10_ tip -17 lean -15 squash 1.08 R 72 L 72 mouth 1.5 / 4! tip 17 lean 14 squash .90 hip 0 0 1.0 R 10 30 L 10 30 mouth 1.8 / 2! mouth -.3 / 12_ tip 19 squash .88 / 6 tip 10 lean 0 squash 1.08 mouth 0 / 6 squash .96 / 14 home",
        Fall: "home / 2! tip -15 lean -14 eyes 2 mouth 1.3 R 45 L 60 / 10_ tip -18 / 12 tip 8 lean 16 squash .92 mouth 1 eyes 1 bend 7 R 10 L 10 / 12 tip -5 lean -10 bend -4 squash 1.05 mouth 1.6 R 30 L 30 / 4! tip 12 lean 18 squash .64 mouth .8 R -25 L -25 / 3~ squash .72 / 30_ squash .55 tip 15 lean 22 eyes 0")
    {
        Joy = "home / 14 tip -12 lean -10 squash 1.06 R 60 L 60 mouth 1.4 eyes -1 / 8_ mouth 1.6 / 3~ bend 4 / 3~ bend -4 / 3~ bend 4 / 3~ bend -4 / 12 home",
    };

    // 丸呑み. It says grace and swallows. Inside it is warm, and the lights of a town are burning. Then it is sorry, and gives back.
    public override string Skill => """
        home / 8 R 40 L 40 tip 8 eyes 0 / 8_ / 8 tip -14 lean -12 squash 1.06 R 66 L 66 eyes 3 / 4! tip 17 lean 14 squash .9 hip 0 0 .6 R 10 L 10 / 8 tip 4 lean 0 squash 1.06 hip 0 0 .2 eyes 0 / 16 squash 1.02 bend 4 / 14 squash 1.06 bend -4 / 8 squash .94 bend 0 eyes 2 / 4! tip 14 lean 12 squash .9 R 40 L 40 / 10_ / 10 home
        0 boss / 14 jaws / 28 mark / 72 jaws / 92 wide
        14-92 goes 0 10 / 78 hit 4
        24-28 tint black 1 / 28-72 dome belly / 28-72 fade / 34-72 heads / 28-72 drift glow 50 amber up at targets reach 2.4 size .2 / 72-78 tint black 1
        78 puff wisp 10 violet size .5 / 78 ring 3 violet / 79 shake 3
        24 sound breath / 40 sound box G4 D5 G5 D5 every 8 / 78 sound taiko
        """;

    // 灯り吸い. It breathes in, and every lantern's light is pulled out long, like noodles.
    public override string GreatSkill => """
        home / 14 tip -14 lean -12 squash 1.08 R 60 L 60 / 24_ tip -18 lean -16 squash 1.14 R 74 L 74 / 6! tip 8 lean 10 squash .92 R 10 L 10 eyes 0 / 14_ / 16 home
        0 boss / 14 theirs / 60 wide
        44 hit / 16-44 drift wisp 26 amber up at targets reach .5 size .5 / 16-44 drift wisp 30 amber in at self reach 4 size .5 / 44 flare .4 at targets lift .5
        16-58 tint night .5
        14 sound wind / 44 sound drop
        """;
}
