using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content;

partial class StrawFigure
{
    static readonly Color[] s_straw = Colors("#f0dca0", "#b89048");

    public override Blow Blow => CreatureBlows.Near("Blow", "Straw", s_straw, [.. Marks.Flash(0.8f, s_straw), .. Marks.Bits(Shape.Leaf, 8, s_straw)]);

    // A blow only turns it round on its post.
    static Habits Habits { get; } = new(0.3f,
        Idle: "home / 22~ bend 4 tip 1 / 22~ bend 0 / 22~ bend -4 tip -1 / 22 home",
        Walk: "home / 4 squash .9 lean -6 / 8^ squash 1.08 lean 10 / 3 squash .88 lean 4 / 5 home",
        Hurt: "home / 1! tip -22 lean -20 turn 50 / 3_ tip -25 turn 60 / 5~ tip 16 lean 14 turn -36 / 5~ tip -11 lean -10 turn 24 / 5~ tip 7 lean 6 turn -14 / 5~ tip -3 turn 6 / 8 home",
        Attack: "home / 9 turn -70 lean -8 / 5_ turn -78 / 4! turn 200 lean 14 hip 0 0 .6 / 3~ turn 330 / 8 turn 372 lean 0 / 8 turn 360 hip 0 0 0",
        Fall: Habits.Topple());
}
