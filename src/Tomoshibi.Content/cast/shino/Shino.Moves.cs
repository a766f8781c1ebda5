/*
 * Gives the voice, the cries, the stances and two skills, the latter as scripts in text. In a
 * skill the first line lists poses, parted by slashes and led by their lengths; the lines below
 * place views, hits, effects and sounds on the same count. In GreatSkill the lengths 9, 9, 9, 7
 * and 3 add up to 37, where the hit falls and the flame goes out, so a changed length means moving
 * the cues too.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Shino
{
    /// <summary>
    /// Built once for each instance, unlike the skills, which are constant text.
    /// </summary>
    public override Voice Voice { get; } = new(new(262, 0.86, 0.8) { Pace = 0.78, Lilt = 0.8 }, "ano ne", Mood.Sad);

    public override string[] Cries { get; } = ["kiete", "yaa", "yotuyu", "nenne"];

    /// <summary>
    /// Glad opens with the word rest and then names what differs, while Sorry spells out its own
    /// stance.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.35f, -0.9f, -0.3f),
        Rest: "hip 0 -.06 0 lean 6 R -.15 -.28 .46 L -.3 -.45 .5 blade .6 .8 .05 nod -2 look 24 tilt 8 FR .12 0 FL .12 .05 toes -8 -8",
        Glad: "rest hip 0 .02 0 look 0 nod 0 tilt 14 eyes -1 mouth .4",
        Sorry: "hip 0 -.8 -.1 lean 40 nod 26 R -.2 -.1 .5 L -.3 -.1 .5 blade .4 .2 -.9 FR .14 .1 0 20 FL .14 .1 0 20 eyes 0");

    // 夜露の呪. She apologises first. The dew rises instead of falling, and the blow makes no sound.
    public override string Skill => """
        ready / 9 lean 36 nod 24 R -.05 -.45 .5 L -.2 -.5 .5 blade .9 .4 .1 eyes 0 / 6_ / 7 hip 0 0 0 lean 0 nod -4 R 0 .15 .85 blade 0 .8 .5 L .2 -.1 .7 eyes 1 / 9_ / 4 turn 40 look 70 nod 20 R -.05 -.45 .5 blade .9 .45 .1 L -.15 .25 .42 openL eyes 0 / 14_ / 6 look 10 eyes 1 / 6_ / 8 ready
        0 face / 20 theirs / 50 face / 61 wide
        34 hit
        12-36 drift drop 36 violet up at targets reach 1.1 size .24 / 22-34 fall .8 drop violet high 2.4 / 34 ring 2.6 violet / 34 puff drop 14 violet size .24 reach 1 / 34 puff wisp 10 violet reach 1
        12-48 tint night .4 / 8-60 fog ink .015
        6 sound ocarina D5 G5 D5 every 7
        """;

    // 宵の子守唄. For each of them she blows out one small light, as one does at bedtime.
    public override string GreatSkill => """
        ready / 9 hip .1 -.06 0 bend 8 R -.2 -.2 .45 L -.3 -.3 .5 blade .7 .7 .05 eyes 0 nod 8 mouth .5 / 9~ hip -.1 -.06 0 bend -8 / 9~ hip .1 -.06 0 bend 8 / 7 hip 0 0 0 bend 0 nod -6 L -.1 .1 .5 openL eyes 1 mouth 0 / 3! lean 16 nod 8 mouth .7 / 12_ / 8 lean 2 L -.3 -.3 .5 tilt 14 eyes -1 mouth 0 / 7_ / 8 ready eyes 1
        0 face / 24 theirs / 52 face / 64 wide
        37 hit
        8-37 card .5 flame amber ahead .5 lift .3 / 8-37 card 1.1 glow amber ahead .5 lift .35 / 38-66 card .6 moon blue lift 1.6 / 38-66 drift haze 6 blue down at targets reach .8 size .6
        8-66 relax / 8-37 tint night 0 .5 / 37-54 tint night .5 .5 / 54-64 tint night .5 0
        8 sound ocarina G4 D5 G4 every 9
        """;
}
