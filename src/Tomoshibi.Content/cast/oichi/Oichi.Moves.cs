using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Oichi
{
    public override Voice Voice { get; } = new(new(208, 1, 0.6), "doree", Mood.Plain);

    public override Bearing Bearing { get; } = new(new(0.7f, 0.4f, -0.3f),
        Rest: "hip 0 -.07 -.03 lean 12 nod -6 R .12 -.72 -.38 L .12 -.72 -.38 FR .11 .03 FL .1 0",
        Glad: "hip 0 -.05 0 lean 5 nod -4 tilt 7 R -.08 -.12 .5 L -.08 -.12 .5 FR .11 .03 FL .1 0 eyes -1 mouth 1",
        Sorry: "hip 0 -.12 0 lean 17 nod 20 R -.2 -.3 .42 L -.2 -.3 .42 FR .1 0 FL .1 0 eyes 0");

    // 火箸しつけ. She doesn't hit. She takes it by the ear with her fire tongs, and it sits down.
    public override string Attack => """
        ready / 9 hip 0 -.04 0 turn 0 twist 0 lean 12 R .1 -.45 .45 blade 0 .5 .9 L -.2 -.6 -.2 nod 6 / 9_ / 6! R .05 .2 .95 blade 0 .1 1 lean 18 nod -4 hip 0 -.08 .1 / 6 R .05 0 .8 blade 0 -.05 1 bend 8 / 6_ / 8 ready
        0 face / 9 pair / 38 wide
        9-40 goes 0 0 / 24 hit 2
        24 puff spark 5 ember / 24 arc .9 ember angle 80
        20 sound iron
        """;

    // 囲炉裏の守り. A tap between each pair of shoulder blades, and everybody stands straight, inside a hearth.
    public override string Skill => """
        ready / 8 lean 16 nod 10 R .1 -.5 .5 turn 0 twist 0 / 6_ / 4! R .1 .3 .85 lean 6 nod -4 / 6 R .1 -.1 .5 / 4! R .1 .35 .85 / 10_ / 10 ready
        0 face / 12 ours / 41 wide
        26 hit / 10-46 card flat 6.5 hearth rust brown at middle / 12-46 drift flame 10 orange up at middle reach .6 size .5 / 12-46 drift spark 14 ember up at middle reach 1 size .25 / 18 puff spark 5 amber at targets lift .7 size .25 / 14-46 tint ember .2
        18 sound wood wood wood wood wood every 2
        """;

    // 婆の生姜湯. Steam first, then the bowls, and nobody puts theirs down before it is empty.
    public override string GreatSkill => """
        ready / 10 lean 24 nod 18 R .1 -.45 .55 L -.1 -.45 .55 turn 0 twist 0 / 8~ R .25 -.45 .5 / 8~ R -.05 -.45 .55 / 6 R .05 -.1 .75 L .05 -.1 .75 lean 8 nod 0 / 4! R .05 0 .9 L .05 0 .9 openL mouth .5 / 14_ eyes -1 / 6 eyes 1 / 10 ready
        0 face / 18 ours / 58 wide
        42 hit / 10-30 drift smoke 5 silver up at self reach .2 size .14 lift .6 ahead .4 aside -.22 / 26-42 fly bowl brass high .8 size .5 / 41-64 card .5 bowl brass at targets ahead .4 lift .5 near .3 / 34-64 relax
        42-64 drift glint 6 amber up at targets reach .5 size .2
        14 sound water / 42 sound box D5 G5 every 8
        """;
}
