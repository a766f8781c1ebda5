/*
 * Describes how Jin sounds, stands and fights. Each skill is a script on one clock: the first line
 * moves him, and the lines below place the hit, the lights and the sounds at times that his steps
 * have to reach. In Skill 9, 5 and 2 make 16, when the spear goes into the shadow; 16 of waiting
 * and 3 of pulling make 35, when the hit and the tearing come. In GreatSkill 9, 13, 4 and 3 make
 * 29: there the flame leaves the hook for the weapon, and the hit falls.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Jin
{
    public override Voice Voice { get; } = new(new(122, 1.13, 0.6) { Pace = 1.1, Lilt = 0.7 }, "oi", Mood.Plain);

    public override string[] Cries { get; } = ["ora", "simee", "kagenui", "tigiri"];

    /// <summary>
    /// These texts have no slashes and no step lengths, unlike the skills: each is a single stance
    /// to hold.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.6f, 0.45f, -0.7f),
        Rest: "hip -.08 -.02 0 turn 25 bend 5 R -.42 -.4 .52 20 L -.52 -.34 .56 20 blade .45 .88 -.2 look 30 nod 6 FR .16 .16 FL .14 0",
        Glad: "turn 60 twist 10 look 40 nod 4 R .2 -.7 .2 blade .3 .95 0 L .45 .55 .3 openL FR .14 -.1 FL .14 .1 toes 50 0 eyes 0",
        Sorry: "turn 70 twist 15 look 80 nod 16 R .3 -.6 .3 blade .1 1 0 L .1 -.9 .1 FR .18 0 FL .16 .1 toes 60 -20 eyes 0");

    // 影縫い. He stabs the shadow, waits until nothing moves any more, and pulls.
    public override string Skill => """
        ready / 9 hip 0 -.05 0 turn 20 twist 0 lean 0 R .25 .5 .35 L -.1 .3 .6 grip 1 blade 0 -.95 .3 / 5_ / 2! hip 0 -.5 .3 lean 34 R .1 -.35 .75 L 0 -.2 .8 blade 0 -.93 .36 FL .2 .6 / 16_ nod -10 / 3! hip 0 -.1 -.15 lean -14 R .35 .3 .2 L 0 .1 .6 blade .1 -.3 .95 mouth 1 / 13_ / 10 ready mouth 0
        0 face / 8 above / 50 wide
        8-50 goes 0 0 / 35 hit 4
        2-36 card flat 6 glow amber at targets ahead -1 lift .02 / 8-36 card flat 6 shadow black wide 2 at targets ahead -2.8 angle 180 lift .04 / 16 puff spark 8 steel lift .1 / 35-52 lane shard 8 violet black every 1 gap -.7 size .6 at targets
        2-35 tint night .4
        16 sound needle / 35 sound tear / 35 sound bass D2
        """;

    // 黒灯の契り. For once something hangs on the empty lantern hook: a black flame.
    public override string GreatSkill => """
        ready / 9 hip 0 0 0 turn 10 twist 0 lean 4 look -30 nod 20 grip 0 L .12 -.8 .3 R .35 -.6 .3 blade .1 1 0 / 13_ / 4 L -.1 -.1 .7 nod 4 look 0 / 3! L .5 -.2 -.3 R -.05 .1 .95 blade -.1 .3 1 lean 16 hip 0 -.3 .3 FL .2 .7 mouth 1 / 12_ / 10 ready mouth 0
        0 face / 22 past / 43 wide
        29 hit
        2-18 drift wisp 12 black in at hook reach 1.5 lift 0 / 12-29 card 1 glow violet at hook lift 0 near .3 / 12-29 card .45 flame black at hook lift 0 near .4 / 29-51 card .8 glow violet at weapon lift .6 / 29-51 card .5 flame black at weapon lift .6
        0-26 tint night .6 / 29-50 aura violet at self
        14 sound match / 29 sound bass G2
        """;
}
