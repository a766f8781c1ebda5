/*
 * Tells how Shifu moves and strikes, with scripts in strings for his habits, his attack and his
 * two skills. The lines of one script share a count of time, and their numbers are kept in step by
 * hand. In Attack the steps up to the sudden brake last 6 + 4 + 4 + 4 + 4 + 4 = 26, and there the
 * hit, the flying luggage, the dust and the iron sound fall together. In Skill the hoof is up
 * after 8 + 5 + 5 + 4 = 22, which is when the hit comes. Walk ends in the pose that it begins
 * with, so it can repeat without a jump.
 */
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Content;

partial class Shifu
{
    public override Voice Voice { get; } = new(new(247, 0.93, 0.39), "ossu", Mood.Glad);

    /// <summary>
    /// A new Blow at each read. Its two names are plain strings, so the compiler won't notice a
    /// wrong one. The mark gets only its size here and no hue, so the colour of the blow doesn't
    /// change it.
    /// </summary>
    public override Blow Blow => CreatureBlows.Near("Blow", "Hooves", Hues.Steel, Marks.Blow(1.2f));

    // He carries everybody's luggage, and nods to each step.
    static Habits Habits { get; } = new(0.4f,
        Idle: "home / 22 squash .97 nod 6 / 3 tilt 12 / 14_ tilt 13 / 4 tilt 0 / 2 eyes 0 / 3 eyes 1 / 14 nod -4 look 14 / 18 home",
        Walk: "home R 22 L -22 FR 0 -.34 FL 0 .34 nod 6 / 8~ home squash .97 nod -5 bend 3 hip 0 .05 0 / 8 home R -22 L 22 FR 0 .34 FL 0 -.34 nod 6 / 8~ home squash .97 nod -5 bend -3 hip 0 .05 0 / 8 home R 22 L -22 FR 0 -.34 FL 0 .34 nod 6",
        Hurt: "home / 1! squash .86 tip -10 nod -18 eyes 2 R 24 L 30 / 5_ / 7 tip -26 hip 0 -.25 -.5 R -10 L -6 FR 0 .7 FL 0 .7 / 10_ tip -27 eyes 0 / 4~ look 16 / 4~ look -16 / 4~ look 10 / 4 look 0 eyes 1 / 10 home",
        Attack: "home / 8 squash .93 nod 24 hip 0 0 -.5 eyes 3 / 3 R 34 / 3 R -8 / 3 R 34 / 3 R 0 nod 30 / 5~ hip 0 .1 1 R 50 L 40 FR 0 -.5 FL 0 -.5 / 2! hip 0 0 2.1 nod 40 tip 8 R -10 L -10 squash .92 / 3! nod -24 tip -12 R 30 L 30 / 8_ / 9^ hip 0 0 0 tip 0 nod 0 / 3 squash .9 R 0 L 0 / 7 home",
        Fall: "home / 1! squash .86 tip -10 nod -16 eyes 2 / 6_ / 10 squash .8 nod 20 eyes 1 / 12 squash .56 nod 26 R 60 L 64 FR 0 1 FL 0 1 / 5~ squash .6 / 14_ squash .56 nod 34 tilt 14 eyes 0")
    {
        Joy = "home / 4 squash .8 / 8^ squash 1.1 tip -24 R 70 L 60 eyes -1 / 3 squash .84 tip 0 R 0 L 0 / 7^ squash 1.08 tip 16 FR 0 -.8 FL 0 -.8 / 3 squash .84 tip 0 FR 0 0 FL 0 0 / 8^ squash 1.1 tip -24 R 70 L 60 / 3 squash .84 tip 0 R 0 L 0 / 8 home",
    };

    // とつげきッス. It charges and brakes in time. The luggage on its back doesn't.
    public override string Attack => """
        home / 6 squash .88 tip -8 eyes 3 / 4~ tip 4 / 4~ FR 0 .4 0 FL 0 -.4 0 / 4~ FR 0 -.4 0 FL 0 .4 0 / 4! squash .84 tip -16 hip 0 0 .4 FR 0 0 0 FL 0 0 0 / 4! tip 14 lean 16 squash .92 / 8_ / 6 tip 0 lean 0 eyes 0 / 6 home
        0 lord / 12 pair / 40 wide
        4-46 goes 14 6 / 26 hit 3
        22-26 fly drop brown high .3 size .7 / 26 puff page 8 paper size .3 / 26 puff smoke 4 grey size .25
        8 sound wood wood wood wood every 3 / 26 sound iron
        """;

    // がんばれッス. It cheers lying down, for it is guarding the luggage. One hoof goes up.
    public override string Skill => """
        home / 8 squash .8 hip 0 -.5 0 tip 4 / 5_ / 5! R 60 lean -10 squash .84 eyes 0 / 4~ R 40 / 4! R 64 / 10_ / 8 home
        0 lord / 14 ours / 37 wide
        22 hit / 22 ring 1.4 orange / 22 puff glint 4 gold size .3 / 22-36 drift flame 5 orange up at targets reach .5 size .25
        18 sound wood wood every 8
        """;

    // おやつの時間ッス. It deals out buns, one each, and puts one more down where nobody stands.
    public override string GreatSkill => """
        home / 8 bend 20 lean 16 eyes 0 / 6_ / 4! bend -8 lean -10 tip -6 eyes 1 / 8_ / 6 bend 0 lean 0 / 6! lean 18 tip 6 / 12_ / 10 home
        0 lord / 16 ours / 52 wide
        34 hit / 18-34 fly bun brass paper high 1 size .5 / 34-58 card .55 bun brass paper at middle ahead -3 lift .28 / 30-58 relax
        34-54 drift glint 6 green up at targets reach .6
        18 sound ocarina G4 D5 G5 every 6
        """;
}
