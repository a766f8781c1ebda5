/*
 * Sets how Hinata sounds, stands and fights. Each move is a text whose first line is her own
 * motion, with the camera, effects and sounds on the lines below. Nothing ties the two together
 * but the numbers: step lengths add up to the moments named further down. In Skill 7+8+6+6+5+3 =
 * 35, where the hammer lands, the light opens and the bolt sounds. In GreatSkill the knocks end at
 * 7+6+2 = 15 and 15+4+2 = 21, where the rings and the wood sounds stand, and the bow ends at 34
 * with the hit. Whoever changes a step's length must shift what follows it.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Hinata
{
    public override Voice Voice { get; } = new(new(362, 0.97, 0.15) { Pace = 0.82, Lilt = 0.9 }, "ara", Mood.Asking);

    /// <summary>
    /// One array is built with the instance and handed out at each read, so a caller must not write
    /// to it. The last two cries are readings from the names noted above the moves: 曙光 and 祝詞.
    /// </summary>
    public override string[] Cries { get; } = ["yaa", "hikari", "syokou", "norito"];

    /// <summary>
    /// Unlike Gen's, her Sorry does not start from rest: she kneels, with the hip at -.58, so
    /// hands, blade and feet are all given anew.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.5f, 1, 0),
        Rest: "turn -10 lean -4 R .42 -.72 .4 blade .05 -1 .1 L -.2 .08 .6 30 openL tilt -8 nod 12 FR .1 .1 FL .1 0",
        Glad: "turn -14 lean -14 nod -12 R .35 -.1 .3 blade .4 .6 -.7 L -.15 .22 .5 60 openL FR .12 .1 FL .1 0 eyes -1 mouth 1.5",
        Sorry: "hip 0 -.58 -.2 lean 14 nod 16 R -.2 0 .45 L -.2 0 .45 blade .9 -.3 .1 FR .12 -.62 0 50 FL .12 -.58 0 50 eyes 0");

    // 曙光の鎚. The hammer is heavier than she is. Where it comes down, a shutter opens in the floor.
    public override string Skill => """
        ready / 7 hip 0 -.25 0 lean 20 R .2 -.6 .4 L .1 -.6 .45 grip -1 blade .2 -.3 .9 / 8 hip 0 .02 -.2 lean -22 R .6 .6 0 L 0 .5 .45 blade .5 .6 -.6 mouth 1 / 6~ hip .12 0 -.4 lean -28 bend 10 FR .3 -.55 / 6~ hip -.12 0 -.3 bend -10 FL .25 -.1 / 5 hip 0 .03 -.2 bend 0 lean -20 FR .26 -.24 / 3! hip 0 -.36 .3 lean 40 R 0 -.75 .65 L .1 -.7 .65 blade 0 -.75 .66 FL .22 .6 / 13_ / 7 hip 0 -.05 .1 lean -8 R .2 -.5 .45 grip 0 L .4 .35 .1 openL blade .1 -1 .2 nod -10 eyes -1 mouth 0 FL .2 .2 / 7_ / 10 ready eyes 1
        0 face / 10 side / 29 theirs / 52 face / 64 wide
        35 hit 4
        35-58 card flat 8 beam morning wide 4.4 at field / 36-56 beam 3.6 gold at field / 34-58 card flat 2.4 door brown amber wide 6 at field ahead 2.7 slide -1.6 lift .06 / 34-58 card flat 2.4 door brown amber wide 6 at field ahead -2.7 slide 1.6 lift .06 / 36-56 drift glint 24 gold up at field reach 5
        36 shake 3 / 35-56 tint morning .32 0
        15 sound koto G4 D4 G3 every 5 / 35 sound bolt / 38 sound birds
        """;

    // 朝の祝詞. Two knocks, as on a bedroom door, since one hand holds the hammer. Light comes through the slats. At the last bow the crown slips.
    public override string GreatSkill => """
        ready / 7 lean 38 nod 12 turn 0 twist 0 R .5 -.4 .3 blade .55 .85 -.1 L -.2 -.3 .5 FR .1 0 FL .1 0 eyes 0 / 6 lean -2 nod -4 L .45 .1 .5 / 2! L -.15 .1 .5 / 4 L .45 .15 .5 / 2! L -.15 .1 .5 / 5_ / 8 lean 46 nod 24 / 11_ / 5 lean -4 nod -8 L .05 .62 .25 openL eyes 1 / 10_ / 8 ready
        0 face / 22 ours / 48 face / 60 wide
        34 hit
        15 ring .8 gold at self ahead .4 lift .7 / 21 ring .8 gold at self ahead .4 lift .7
        23-48 card upright 3 beam gold wide .5 at middle ahead -2 / 24-48 card upright 3 beam gold wide .5 at middle ahead -1 / 25-48 card upright 3 beam gold wide .5 at middle / 26-48 card upright 3 beam gold wide .5 at middle ahead 1 / 27-48 card upright 3 beam gold wide .5 at middle ahead 2
        34-42 orbit page 2 .35 paper spin 2400 at targets / 22-54 relax / 23-48 tint morning .3
        15 sound wood / 21 sound wood / 34 sound koto D4 G4 every 4
        """;
}
