/*
 * Gives 灯 her voice, cries, bearing and both skills, the motions as text that the compiler can't
 * check. A skill's first line lists poses between slashes, each headed by its length, and the
 * lines below name moments on the same clock. In Skill 7 + 5 + 6 + 5 + 8 + 2 make 33, where hit,
 * arc and puffs stand, and 14 + 5 + 10 more make 62, where her run ends. In GreatSkill 8 + 4 + 6 +
 * 16 make 34, its hit. Whoever changes a length must move those moments too.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Akari
{
    public override Voice Voice { get; } = new(new(280, 0.97, 0.25) { Lilt = 1.2 }, "nee", Mood.Plain);

    /// <summary>
    /// The base class wants two for blows and one for each skill, so there have to be four. "issen"
    /// is the end of the name 緋灯一閃.
    /// </summary>
    public override string[] Cries { get; } = ["ei", "taa", "issen", "ikuyo"];

    /// <summary>
    /// These poses use the same words as the skills' steps, but without slashes or lengths, as each
    /// is a single one.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.25f, 0.3f, 0.6f),
        Rest: "hip .07 -.03 0 bend -4 turn 5 L -.05 .1 .72 nod 4 look -12 tilt -8 R .2 -.9 0 blade .2 -.6 -.75 FL .16 .14",
        Glad: "hip .06 -.02 0 lean -4 bend 6 tilt 8 R .45 .85 -.3 blade .15 1 -.15 eyes -1 mouth 1 L -.1 .1 .45 70",
        Sorry: "hip 0 -.55 -.2 lean 26 nod 26 eyes 0 R .25 -.5 .6 L -.1 -.35 .6 blade 0 -1 .1 FR .16 -.7 0 45 FL .16 .15");

    // 緋灯一閃. She sets off in the wrong direction. The lantern on her belt tugs her round, hips first, head last, and lights the road.
    public override string Skill => """
        ready / 7 turn -55 twist -20 look -60 lean 14 hip -.15 -.2 0 FL .6 .1 R .3 -.6 -.3 blade .3 -.4 -.9 L .5 -.2 .3 / 5_ lean 18 / 6 turn 45 twist -60 look -60 hip .1 -.3 -.1 FL .17 .3 / 5~ ready lean 34 hip 0 -.3 .2 R .4 -.45 -.75 L .4 -.45 -.75 blade .2 .1 -1 / 8^ lean 38 / 2! hit at 1 lean 30 / 14_ hip 0 -.46 .5 lean 36 R -.6 -.6 .4 blade -.8 -.45 -.4 / 5 look 70 nod -4 / 10^ ready at 0 mouth 0
        0 face / 17 past / 26 pair / 54 wide
        20-62 goes 11 10 / 33 hit 5
        13-33 fly flame orange lasting high .1 hook size .35 / 33 arc 2.4 gold / 33 puff spark 16 orange / 34-50 puff flame 12 orange at self ahead -.5
        33-42 tint orange .5 0 / 34 shake 2
        13 sound box D5 G5 D6 G6 every 5
        """;

    // 灯守の掛け声. She hands the fire round, and hers gets no smaller.
    public override string GreatSkill => """
        ready R .6 -.2 .2 blade .8 .6 0 / 8 hip 0 -.3 0 lean 24 nod 20 L -.1 -.3 .5 R -.2 -.35 .5 eyes 0 / 4_ lean 26 / 6 hip 0 .04 0 lean -10 nod -16 L .4 .95 -.1 openL R .6 -.2 .1 blade .6 -.6 .2 eyes 1 mouth 1 / 16_ lean -12 / 6 L -.05 .1 .6 nod 16 tilt 10 lean 4 eyes -1 / 6_ tilt 12 / 10 ready mouth 0
        0 face / 16 ours / 48 wide
        34 hit
        18-34 fly flame orange high 1.5 / 34 flare .7 at targets lift .5 aside .2 / 37 flare .7
        16-34 tint night .3 .3 / 34-52 tint amber .25 0
        18 sound box G5 D6 G6 every 4
        """;
}
