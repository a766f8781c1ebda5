using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class Ken
{
    public override Voice Voice { get; } = new(new(160, 1.08, 0.12) { Pace = 1.08, Lilt = 1.5 }, "hai", Mood.Shout);

    public override string[] Cries { get; } = ["osu", "toryaa", "nitirin", "kiai"];

    public override Bearing Bearing { get; } = new(new(0.45f, 0.8f, 1),
        Rest: "R .12 -.62 .1 75 L .12 -.62 .1 75 lean -8 nod 3 FR .28 0 FL .28 0 toes 20 20",
        Glad: "hip 0 -.3 0 R .45 .85 -.3 L .14 -.55 0 75 lean -6 nod -14 FR .5 0 FL .5 0 toes 35 35 mouth 1.5",
        Sorry: "hip 0 -.12 0 lean 6 nod -18 R .2 -.85 -.15 30 L .2 -.85 -.15 30 FR .26 0 FL .26 0 eyes 0 mouth 1.5");

    // 日輪正拳. He rings the enemy like a temple bell: a small swing, a big swing, and then it is morning for half a second.
    public override string Skill => """
        ready / 4 lean 34 hip 0 -.25 .1 R .3 -.5 -.6 L .3 -.5 -.6 / 8^ lean 20 / 5 hip 0 -.3 -.15 turn 45 twist 20 lean 4 R .25 -.3 -.35 30 L 0 0 .8 / 5~ hip 0 -.26 .12 turn 15 twist 0 R .1 -.2 .4 / 8 hip 0 -.36 -.35 turn 70 twist 42 lean -12 R .38 0 -.85 30 L -.1 .2 .9 mouth 1.5 / 5_ hip 0 -.38 -.38 / 2! hit mouth 1.5 / 14_ / 4 mouth 0 nod -14 look 20 / 8_ / 8^ ready
        0 face / 10 pair / 62 wide
        2-71 goes 10 8 / 37 hit 7 / 24 cry
        38-56 card 4.4 sun gold orange at targets aside 1.6 lift 1.5 / 38 ring 4 gold at targets / 43 ring 4 gold at targets / 48 ring 4 gold at targets / 37-41 blur .35
        38 shake 3 / 37-54 tint ember .5 0
        38 sound temple D4
        """;

    // 気合の呼吸. He breathes in, and the whole field leans towards him. He breathes out, and blows out his own lantern.
    public override string GreatSkill => """
        ready / 14 hip 0 .04 -.05 turn 0 twist 0 lean -18 nod -14 R .8 .15 -.25 L .8 .15 -.25 mouth 1.5 FR .3 0 FL .3 0 / 5_ / 3! hip 0 -.36 0 lean 14 nod -4 R .14 -.55 .1 75 L .14 -.55 .1 75 mouth 1.5 FR .42 0 FL .42 0 / 12_ / 5 nod 22 look -40 mouth .3 R .3 -.5 .4 0 L .3 -.5 .4 0 / 5_ / 8 ready mouth 0
        0 face / 14 side / 45 wide
        22 hit
        0-19 drift leaf 14 green in reach 2.5 / 0-19 drift wisp 10 amber in reach 2.5 / 22 ring 3 gold at self / 22 puff leaf 16 green at self size .13 reach .9 / 22-45 aura gold at self / 41-52 flare
        0-20 tint night 0 .5 / 22-40 tint amber .3 0
        0 sound breath / 22 sound wind
        """;
}
