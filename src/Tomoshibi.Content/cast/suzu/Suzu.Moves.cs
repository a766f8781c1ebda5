using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Suzu
{
    public override Voice Voice { get; } = new(new(308, 1.02, 0.1) { Pace = 1.3 }, "saa", Mood.Plain);

    public override string[] Cries { get; } = ["don", "sorya", "hanabi", "kemuri"];

    public override Bearing Bearing { get; } = new(new(0.3f, 0.5f, 0.2f),
        Rest: "hip -.12 -.03 0 bend 7 turn -12 L .12 -.62 .1 75 R .25 -.15 .42 blade .3 .75 -.6 FR .18 .18 FL .1 0 look 10",
        Glad: "rest R .4 -.05 .4 blade .35 .92 .15 nod 6 look -14 tilt -6 eyes 0",
        Sorry: "turn 45 twist 10 look 50 nod 14 lean 6 R .1 -.92 .1 L -.5 -.4 .5 FR .16 0 FL .14 .1 eyes 0");

    // 跳弾花火. She shoots at the ground, turns her back and covers her ears. The firework bounces up, and bursts over the enemies.
    public override string Skill => """
        ready / 7 R .1 -.5 .75 L .4 -.65 .1 60 blade 0 -.75 .65 turn 50 twist 15 hip 0 -.16 -.06 nod 16 / 4_ / 1! R .1 -.15 .65 blade 0 -.1 1 lean -10 / 3~ R .15 .1 .5 blade 0 .5 .8 / 8 turn 110 twist 30 look 90 hip 0 -.2 -.1 lean 10 nod 14 R .2 .35 .1 70 blade 0 .9 -.4 L .22 .35 .1 70 openL eyes 0 FR .2 .25 FL .16 -.1 / 14_ / 8 look 10 eyes 1 R .25 -.15 .42 30 L .12 -.62 .1 75 / 8_ / 10 ready
        0 face / 14 sky / 47 face / 55 wide
        33 hit 3
        12-33 fly spark gold high 3.5 size .6 / 33-50 card 3.4 burst red gold at targets lift 2.5 / 33-56 puff spark 40 red gold lift 2.5 size .9 reach 2.2 / 33-60 puff glint 16 gold red lift 2.5 size .5 reach 1.7 / 33 puff glint 8 red at neighbours
        33-48 tint red .4 0
        12 sound shot / 17 sound wood / 22 sound wood / 27 sound wood / 36 sound boom / 36 sound shamisen D4
        """;

    // 煙玉. Her firework for daytime. At night one sees its colours for a fifth of a second.
    public override string GreatSkill => """
        ready / 7 turn -35 twist -35 L .45 .5 -.5 R .25 -.15 .42 blade .3 .75 -.6 lean -8 / 3_ / 2! turn 20 twist 25 L -.1 .1 1 openL lean 22 mouth 1 / 3~ L -.3 -.4 .7 / 6 L -.16 .26 .42 30 eyes 0 nod 10 lean 0 turn 40 twist 10 mouth 0 / 20_ nod 12 / 10 ready eyes 1
        0 face / 12 theirs / 43 wide
        24 hit
        12-24 fly drop pink high 2 size .35 / 24-50 puff smoke 3 pink grey size .55 reach .7 lift .3 / 24-49 puff smoke 2 amber grey size .5 reach .8 lift .3 / 25-48 puff smoke 2 blue grey size .45 reach .6 lift .3
        24 react / 24-30 tint pink .5 0
        24 sound cork / 26 sound shamisen G4
        """;
}
