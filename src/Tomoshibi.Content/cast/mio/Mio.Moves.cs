/*
 * Gives Mio her voice, cries, bearing and two skills. The poses are strings of counted steps, and
 * the skills' cues count along with them. In Skill 8 + 8 + 8 + 8 + 6 makes 38, where she bows and
 * the hit and both puffs of drops come. In GreatSkill 3 + 7 makes 10, where she has knelt and the
 * basin appears, and the steps up to the cloth make 45, where the hit and the harp come. Change a
 * step and the cues after it must move.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Mio
{
    public override Voice Voice { get; } = new(new(236, 1.02, 0.45) { Pace = 0.88, Lilt = 0.6 }, "ano", Mood.Plain);

    public override string[] Cries { get; } = ["haa", "nagare", "seiryuu", "harae"];

    /// <summary>
    /// Glad and Sorry open with rest and then name what differs, such as arms, blade and eyes. They
    /// say nothing of the feet, so a change to the stance in Rest is meant to reach them too.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.35f, 0.15f, -0.6f),
        Rest: "R .3 -.45 .45 L -.35 -.6 .45 blade .12 1 .06 nod 6 tilt 5 FR .1 0 FL .1 0 toes 0 0",
        Glad: "rest R -.1 -.25 .55 L -.3 -.25 .55 blade .75 .6 .1 tilt 12 lean 4 eyes -1",
        Sorry: "rest R -.1 -.2 .55 L -.3 -.2 .55 blade .8 .5 .1 nod 22 lean 8 eyes 0");

    // 清流の舞. She dances, and the water does as it is told: it washes everybody's hands.
    public override string Skill => """
        ready / 8 hip .14 -.16 0 turn -40 twist -30 R -.4 -.15 .75 blade -.8 .3 .4 L .65 .3 0 openL eyes 0 / 8~ hip 0 .02 0 turn 0 twist 0 R .25 .8 .4 blade .1 1 .1 L .7 .25 .2 nod -10 / 8 hip -.14 -.16 0 turn 45 twist 35 R .75 .15 -.1 blade .8 .35 -.3 L -.35 -.05 .75 / 8~ hip 0 .03 0 turn 0 twist 0 R .3 .9 .1 blade 0 1 0 L .7 .3 .2 / 6 hip 0 -.22 .1 lean 22 nod 8 R .1 -.05 .9 blade -.1 -.2 1 L .3 -.1 .7 eyes 1 mouth .5 / 12_ lean 24 / 10 ready mouth 0
        0 face / 11 ours / 52 wide
        38 hit
        8-52 card flat 8.5 brook blue water wide 2.8 at middle slide -4 / 12-52 drift leaf 9 green on slowly at middle reach 2 size .3 / 38 puff drop 8 water at targets / 38 puff drop 6 black at self
        20-56 relax / 8-52 tint ink .25
        8 sound harp D4 G4 D5 G5 D6 every 5 / 8 sound water
        """;

    // 祓いの雫. She doesn't fight the dirt. She collects it in a basin and covers it with a cloth.
    public override string GreatSkill => """
        ready / 3 R .6 -.2 .2 blade .8 .6 0 / 7 hip 0 -.62 -.05 lean 22 nod 16 R .65 -.35 .2 blade .65 .5 -.6 L 0 -.72 .6 FR .16 -.55 0 45 FL .16 .2 / 6_ / 5 L .05 .05 .85 openL lean 14 nod 0 / 18_ L -.05 -.2 .8 / 6 L -.05 -.75 .6 lean 26 nod 18 eyes 0 / 13_ / 10 ready eyes 1
        0 face / 14 side / 38 ours / 60 wide
        45 hit
        10-60 card flat 1 hole ink blue at self ahead .7 / 10-60 card flat 1.05 ring silver at self ahead .7 lift .05 / 14-20 fall .14 drop water at self ahead .7 high 1.2
        18-43 drift drop 18 violet black in reach 2.6 lift .4 ahead .7 size .2 / 44-62 card flat 1.25 hole paper silver at self ahead .7 lift .08
        10-45 tint night .3
        14 sound drop / 45 sound harp G4
        """;
}
