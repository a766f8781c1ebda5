/*
 * Shapes the crow as a solid figure and names the strands that let its tail, thread and wings
 * trail behind its moves. Body passes on Build and the strands, and Build ties its sheets and
 * tubes to the same strands, so both sides must use the same fields. Build covers body and head
 * with feathers, then adds beak, wings, legs, tail, needle and thread. The local function Feather
 * places one feather along the wing and leaves its shape to Leaf, which also makes the tail.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class GateCrow
{
    public override CreatureBody Body => new(1.35f, Build, Habits)
    {
        Top = new(0, 520, 0), Hand = new(160, 760, -30), Foot = new(90, 60, 30), Trunk = (new(0, 600, 0), new(230, 560, 260)),
        Strands = [s_tail, .. s_thread, .. s_wingTips],
    };

    /// <summary>
    /// The wing's arm from shoulder to tip, shared by the tube of the arm and the roots of its
    /// feathers.
    /// </summary>
    static readonly Vector3[] s_wing = [new(130, 790, -40), new(330, 920, -110), new(560, 1050, -210), new(690, 1180, -330)];

    /// <summary>
    /// Must stay above s_thread: static fields are set in the order of the text, and s_thread reads
    /// this one.
    /// </summary>
    static readonly Vector3[] s_threadWay =
        [new(346, 982, 392), new(420, 800, 400), new(330, 620, 350), new(440, 420, 320), new(350, 200, 330), new(430, 40, 340)];

    /// <summary>
    /// Above 1 in each channel, so feather tips come out brighter than their base.
    /// </summary>
    static readonly Vector3 s_sheen = new(1.5f, 1.6f, 1.55f);

    static readonly Strand s_tail = Strand.Along("tail", "body", new(0, 330, -120), new(0, 140, -420)) with { Pace = 2, Hold = 0.9f };

    static readonly Strand[] s_thread = Array.ConvertAll(Strand.Pair("R_thread", "head", s_threadWay), thread => thread with { Pace = 0.9f, Hold = 0.4f });

    static readonly Strand[] s_wingTips =
        Array.ConvertAll(Strand.Pair("R_wing", "R_arm", new(430, 960, -150), new(900, 1150, -420)), wing => wing with { Pace = 2.4f, Hold = 1 });

    static void Build(Clay clay)
    {
        var (sculpture, blue) = (clay.Sculpture, clay.Of(0x384080));
        clay.Cover(Pelt.Feathers(blue, 300, 190, new(0, -1, -0.2f)) with { Lift = 0.2f, Tip = s_sheen }, () =>
            sculpture.Wrap(14, 9, blue, [new(900, 80), new(820, 150, 140, 130), new(640, 205, 205, 175), new(440, 190, 186, 175), new(300, 120, 110, 124), new(240, 0)]));

        var head = clay.Of(0x343c7c, bone: "head");
        clay.Cover(Pelt.Feathers(head, 130, 130, new(0, -0.4f, -1)) with { Width = 0.6f, Lift = 0.36f, Tip = s_sheen }, () => sculpture.Ball(14, 9, head, new(0, 985, 45), new(165, 155, 172)));
        sculpture.Tube(10, 8, clay.Of(0x524e7c, Sphere.Wet, "head"), [new(0, 985, 150), new(0, 992, 265), new(0, 962, 400), new(0, 900, 500), new(0, 812, 540)], [78, 62, 43, 25, 2]);
        sculpture.OnBothSides(() =>
        {
            clay.Eye(new(124, 1036, 148), 66, 0xff4050, 0.75f, lids: Lids.Angry, lid: 0x303c80);
            // The lowest row is the longest: 462 at the shoulder, nearly 560 at three quarters of
            // the wing and 527 at the tip. The next two rows are shorter and stand 16 and 30
            // further forward, so they cover its roots.
            for (var i = 0; i < 16; i++) Feather(i / 15f, 560 - 130 * MathF.Abs(i / 15f - 0.75f), 46, 0);
            for (var i = 0; i < 11; i++) Feather(i / 10f, 300, 52, 16);
            for (var i = 0; i < 11; i++) Feather(i / 10f, 170, 54, 30);
            sculpture.Tube(7, 8, clay.Hanging(clay.OfSide(0x3c4890, "arm"), s_wingTips), s_wing, [60, 46, 34, 10]);
            sculpture.Tube(8, 5, clay.Leg(0x4450a0, 330, 110), [new(92, 330, -6), new(94, 220, 4), new(94, 130, 16)], [84, 70, 24]);
            sculpture.Tube(6, 3, clay.Leg(0x8c7890, 330, 110), [new(92, 200, 8), new(92, 34, 30)], [24, 22]);
            foreach (var toe in new[] { -0.6f, 0, 0.6f }) sculpture.Tube(5, 2, clay.OfSide(0xa890a0, "foot", Sphere.Wet), [new(92, 30, 30), new(92 + 110 * toe, 26, 130), new(92 + 130 * toe, 2, 180)], [24, 20, 2]);
        });
        // Five tail feathers, 34 apart from -68 to 68, lean outwards a little more the further
        // they are from the middle.
        for (var i = 0; i < 5; i++) Leaf(clay.Hanging(clay.Of(0x4c58a8, bone: "body"), s_tail), new((i - 2) * 34, 330, -120), Vector3.Normalize(new((i - 2) * 0.16f, -0.55f, -0.8f)), 380, 58);

        // Its needle, and the thread that is night.
        sculpture.Tube(6, 4, clay.Of(0xf4f4ff, Sphere.Light, "head"), [new(-390, 800, 630), new(0, 900, 502), new(310, 978, 404)], [2, 15, 14]);
        // Its eye, through which the thread runs.
        sculpture.Tube(5, 10, clay.Of(0xf4f4ff, Sphere.Light, "head"), [.. Enumerable.Range(0, 11).Select(i => new Vector3(346 + 44 * MathF.Sin(i * MathF.Tau / 10), 986 + 20 * MathF.Cos(i * MathF.Tau / 10) + 10 * MathF.Sin(i * MathF.Tau / 10), 393 - 14 * MathF.Sin(i * MathF.Tau / 10)))], [8, 8]);
        // The thread starts almost at the middle of the needle's eye, so moving one means moving
        // the other.
        sculpture.Tube(4, 14, clay.Hanging(clay.Of(0xb070e8, Sphere.Light, "head"), s_thread[0]) with { Outline = 0 }, s_threadWay, [10, 10]);

        // Along the wing, from the body to its tip.
        void Feather(float place, float length, float half, float before)
        {
            var root = Spline.At(s_wing, place);
            // At the shoulder the feather points down, at the tip outwards and slightly up. It
            // turns from down to up at about 0.85 of the way.
            var way = Vector3.Normalize(new(0.15f + place * 1.1f, -0.9f + 1.25f * place * place, -0.12f - 0.5f * place));
            // The distance forward is also a switch: only a feather at exactly 0 gets the colours
            // of dawn, so the first row must keep that value.
            Leaf(clay.Hanging(clay.OfSide(0xffffff, "arm"), s_wingTips), root + new Vector3(0, 0, before), way, length, half, before == 0);
        }

        void Leaf(Look look, Vector3 root, Vector3 way, float length, float half, bool hasDawn = false)
        {
            // Lies across the feather, flat to the front. A way that points straight along z would
            // give no side at all; the ones used here all have a part in x or y.
            var side = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
            Vector3[] colors = hasDawn ? [Clay.Rgb(0x3c4890), Clay.Rgb(0x5a4894), Clay.Rgb(0xc86884), Clay.Rgb(0xffb068), Clay.Rgb(0xffe8a8)] : [Clay.Rgb(0x34408c), Clay.Rgb(0x4c58a8), Clay.Rgb(0x6c7cd0)];
            sculpture.Sheet([-1, 0, 1], Spline.Even(5), (u, v) =>
            {
                // Starts at 0.35 of the width and is full at v 0.25. After 0.75 it rounds off like
                // an ellipse: 0.87 at 0.875 and 0 at the tip. Max keeps rounding errors from
                // giving the root a negative number.
                var wide = half * Math.Min(1, 0.35f + 2.6f * v) * (v > 0.75f ? MathF.Sqrt(Math.Max(0, 1 - MathF.Pow((v - 0.75f) / 0.25f, 2))) : 1);
                // The middle line is raised and lighter, as a quill is. Squaring v holds the dark
                // colours longer: halfway along, a dawn feather has gone only a quarter of the way
                // through its list.
                return new(root + way * (length * v) + side * (u * wide) + Vector3.UnitZ * ((1 - MathF.Abs(u)) * half * 0.24f), Spline.At(colors, hasDawn ? v * v : v) * (u == 0 ? 1.1f : 0.92f));
            }, look with { Color = Vector3.One }, root - Vector3.UnitZ * 500);
        }
    }
}
