/*
 * Sets how Gen sounds, stands and fights: his voice, his cries, three stances, and two moves
 * written as text. The first line of a move is his own motion; the lines below it name moments and
 * spans for camera, effects and sound. The two must agree by hand, because the step lengths add up
 * to those moments. In Skill 4+4+14+7+5+3 = 37, where the hit, the drum and the steel shards
 * stand. In GreatSkill 9+3+1 = 13 ends the turn of his back, and the gate stands from 13 to 46.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Gen
{
    public override Voice Voice { get; } = new(new(92, 1.26, 0.35) { Pace = 0.82, Lilt = 0.6 }, "umu", Mood.Plain);

    /// <summary>
    /// The last two are readings of the names noted above the two moves, 岩砕き and 仁王立ち.
    /// </summary>
    public override string[] Cries { get; } = ["fun", "nuu", "iwakudaki", "niou"];

    /// <summary>
    /// Sorry starts from the word rest and gives just lean, nod and eyes; Glad writes out hands,
    /// blade and feet.
    /// </summary>
    public override Bearing Bearing { get; } = new(new(0.95f, 0.5f, -0.5f),
        Rest: "hip 0 -.04 0 R -.36 -.02 .68 30 L -.3 -.02 .68 30 blade 0 -1 .3 FR .26 0 FL .26 0 toes 25 25",
        Glad: "lean -14 nod -12 R .32 -.15 .42 blade .35 .5 -.8 L .14 -.62 .1 75 FR .28 0 FL .28 0 toes 25 25 eyes -1 mouth 1.5",
        Sorry: "rest lean 16 nod 24 eyes 0");

    // 岩砕き. He gives the enemy time to step aside. Nobody sees him walk: he is there, like a door that is shut.
    public override string Skill => """
        ready / 4 R .4 -.25 .65 L .4 -.2 .65 grip 0 blade -.3 -.3 1 / 4 R .5 .05 .6 L .5 .05 .6 blade -1 0 .1 turn 0 twist 0 lean 0 FR .3 0 FL .3 0 / 14_ nod -4 / 7 R .2 .95 .1 L .2 .95 .1 hip 0 .03 -.1 lean -12 / 5_ lean -16 / 3! hit / 16_ hip 0 -.5 .4 / 12 ready mouth 0
        0 face / 21 pair / 30 above / 54 wide
        21-54 goes 0 0 / 37 hit 5
        37-54 card flat 4.4 bolt black at targets ahead -1 lift .05 / 37 puff shard 10 steel size .35 / 37 puff smoke 4 grey size .2 / 38 shake 3
        37 sound taiko / 37 sound horn D3 / 52 sound iron
        """;

    // 仁王立ち. He shuts a gate behind himself, without a sound.
    public override string GreatSkill => """
        ready / 9 hip 0 .02 0 turn 0 twist 0 lean -8 R .1 .5 .55 L -.1 .5 .55 grip -1 blade 0 -1 .1 FR .36 0 FL .36 0 toes 30 30 / 3_ lean -9 / 1! spin 180 / 9 hip 0 -.06 0 lean 0 R 0 .42 .6 L 0 .42 .6 / 23_ lean -5 nod -6 / 1! spin 0 / 8 ready
        0 face / 13 gate / 46 wide
        13-46 goes 0 0 front / 30 hit
        13-46 doors 15 / 28 shake 1.5
        28-44 puff smoke 6 grey at self aside -1.3 ahead .6 lift .1 reach .5 size .18 / 28-44 puff smoke 6 grey at self aside 1.3 ahead .6 lift .1 reach .5 size .18
        25-46 fade others covered / 14-46 tint night .25
        30 sound horn G3
        """;
}
