/*
 * Holds how Momoka sounds and moves: voice, cries, bearing, and two skills written as scripts. The
 * scripts are plain text, so the compiler checks nothing in them. In both, the first line gives
 * poses with their lengths and the later lines place cues on the same count. The lengths add up to
 * 66 in Skill (6 + 3 + 5 + 30 + 14 + 8) and to 46 in GreatSkill, which is where the latest cue
 * ends. Changing a pose's length therefore shifts the poses after it against hits, arcs and
 * sounds, as at 19, 24, 29 and 35.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Voice Voice { get; } = new(new(300, 0.86, 0.3) { Pace = 1.12, Lilt = 1.5 }, "nyaa", Mood.Asking);

    public override string[] Cries { get; } = ["nya", "hunyaa", "ranbu", "sinobi"];

    /// <summary>
    /// These poses use the notation of the skills' first lines. Rest is nearly the crouch that
    /// Skill returns to, with the same hip, lean and nod, so a change here should be matched there.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.1f, 0.1f, 0.8f),
        Rest: "hip 0 -.72 -.05 lean 24 nod -18 tilt 12 R .2 .1 .5 L -.1 -.85 .6 blade .9 .4 -.3 off 0 0 1 FR .3 .1 0 30 FL .3 .1 0 30 toes 35 35",
        Glad: "hip .05 -.05 0 bend 12 tilt 14 R .3 .35 .45 60 L .3 .35 .45 60 blade .9 .3 .2 off .9 .3 .2 FL .1 -.3 .3 50 FR .05 0 eyes -1 mouth 1",
        Sorry: "hip 0 -.86 -.2 lean 34 nod 14 R -.1 -.5 .75 L -.1 -.5 .75 blade .6 -.2 .7 off .6 -.2 .7 FR .16 .22 FL .16 .22 eyes 0");

    // 猫目乱舞. The light goes out. One sees nothing of her but her eyes, four times, and afterwards she has found something.
    public override string Skill => """
        ready / 6 hip 0 -.62 -.15 lean 42 nod -20 R .6 -.4 -.3 L .6 -.4 -.3 / 3_ / 5^ hip 0 0 .6 lean 20 R .3 .4 .6 L .3 .4 .6 / 30 ready hip 0 -.72 -.05 lean 24 nod -18 tilt 14 R .1 .2 .6 L -.1 -.85 .6 FR .3 .1 0 30 FL .3 .1 0 30 eyes -1 / 14_ tilt 20 / 8 ready eyes 1
        0 face / 12 mark / 49 face / 60 wide
        19 hit 1 / 24 hit 1 / 29 hit 1 / 35 hit 4
        10-49 fade
        12-19 card .5 eyes gold aside -.7 lift .9 / 19-24 card .5 eyes gold aside .7 lift .8 / 24-29 card .5 eyes gold lift 1.5 / 29-35 card .5 eyes gold aside -.4 ahead .6 lift .4
        19 arc pink angle 20 / 24 arc pink angle 200 / 29 arc pink angle 100 / 35 arc 2 pink angle -40
        48-66 card .2 glow gold at right / 11-40 tint black .85 / 40 total
        19 sound fiddle D5 / 24 sound fiddle G5 / 29 sound fiddle D6 / 35 sound fiddle D4
        """;

    // 忍び足. Her footprints walk off without her.
    public override string GreatSkill => """
        ready / 6 hip 0 -.2 0 lean 12 L -.14 .34 .42 R .4 -.5 .2 tilt 12 eyes -1 / 9_ tilt 14 / 6 hip .12 -.35 0 turn -60 look 20 lean 30 tilt 0 R .6 .1 .3 L .6 .1 .3 FR .3 .2 .35 30 FL .1 -.1 0 35 eyes 1 / 6 hip -.12 -.35 .3 FR .1 .5 0 35 FL .3 .3 .35 30 / 6 hip 0 -.5 .4 FL .2 .7 0 30 / 5_ / 8 ready
        0 face / 14 after / 40 wide
        24 hit
        15-46 fade .35 / 18-44 lane paw 7 flat gold size .5 every 3 gap .6 / 6-20 tint night .3
        18 sound fiddle G5 D5 G5 G6 every 6
        """;
}
