/*
 * Models the hooded crow: a feathered cloak, arms and legs, two lit lanterns and a hood over a
 * masked face. Body hands Build to the creature's body along with the strands, and Build shapes
 * the parts from the cloak up to the head. Parts are tied to a bone such as head or arm, and those
 * made with Hanging to a strand as well. PaintLantern supplies the picture on the lantern paper.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class HoodedCrow
{
    /// <summary>
    /// Both strands that Build hangs parts on are listed here; a new one has to be added too.
    /// </summary>
    public override CreatureBody Body => new(1.07f, Build, Habits)
    {
        Top = new(0, 600, 0), Hand = new(190, 720, 20), Foot = new(70, 60, 20), Trunk = (new(0, 600, 0), new(230, 560, 230)),
        Strands = [s_lights, s_hem],
    };

    /// <summary>
    /// From the top down. The brim is wrapped over these sections and Seam reads them too, so the
    /// stitches follow when the brim changes shape.
    /// </summary>
    static readonly Section[] s_brim = [new(1060, 176, 150, 150), new(980, 208, 176, 176), new(880, 202, 168, 168), new(800, 164, 120, 130)];

    /// <summary>
    /// The lamp in Build refers to this strand by its name, "lights", so the two must be renamed
    /// together.
    /// </summary>
    static readonly Strand s_lights = Strand.Along("lights", "head", new(0, 700, 150), new(0, 500, 215)) with { Pace = 1.7f, Hold = 0.3f };

    static readonly Strand s_hem = Strand.Along("hem", "body", new(0, 480, 0), new(0, 320, 0), new(0, 150, 0)) with { Pace = 1.5f, Hold = 0.5f };

    static void Build(Clay clay)
    {
        var (sculpture, cloak) = (clay.Sculpture, clay.Hanging(clay.Of(0x544a74), s_hem));
        // Feathers grow towards the hem, from 0.7 at height 700 to 1.2 at 400.
        clay.Cover(Pelt.Feathers(cloak, 320, 175, new(0, -1, 0)) with { Lift = 0.2f, Tip = new(1.6f), Size = place => 0.7f + 0.5f * Spline.Smooth(700, 400, place.Y) }, () =>
            sculpture.Wrap(16, 8, cloak, [new(800, 100), new(700, 170, 136, 136), new(500, 200, 168, 168), new(330, 236, 206, 206), new(250, 246, 216, 216)]));
        // Down lies round its neck.
        var down = clay.Of(0x6c6090, bone: "body");
        // The ball reaches up to 820, but above 790 the size is 0, so no feathers stand up into
        // the hood.
        clay.Cover(Pelt.Feathers(down, 44, 120, new(0, -1, 0)) with { Tip = new(1.6f), Size = place => place.Y > 790 ? 0 : 1 }, () =>
            sculpture.Ball(12, 4, down, new(0, 770, 8), new(170, 50, 142)));
        // Given for the side where x is above zero; OnBothSides makes the other.
        sculpture.OnBothSides(() =>
        {
            sculpture.Tube(8, 6, clay.OfSide(0x544a78, "arm"), [new(150, 730, 0), new(250, 620, 60), new(250, 530, 200)], [56, 66, 60]);
            sculpture.Ball(8, 6, clay.OfSide(0x2c2840, "arm"), new(246, 520, 236), new(38, 40, 40));
            sculpture.Tube(6, 3, clay.Leg(0xa8a0b8, 200, 60), [new(70, 210, 10), new(72, 30, 20)], [17, 15]);
            // The toes spread from one point at x 72 to 32, 72 and 112.
            foreach (var toe in new[] { -0.5f, 0, 0.5f })
                sculpture.Tube(5, 2, clay.OfSide(0xa8a0b8, "foot"), [new(72, 22, 20), new(72 + 80 * toe, 12, 110)], [15, 4]);
            // The rod ends at height 626, just where the lantern's upper cap begins: 560 + 60 + 6.
            sculpture.Tube(4, 3, clay.Hanging(clay.Of(0xe8b850, Sphere.Metal, "head"), s_lights), [new(120, 770, 90), new(100, 690, 190), new(72, 626, 246)], [9, 9, 9]);
        });
        // Both lanterns share this one painted paper.
        var paper = clay.Painted(clay.Hanging(clay.Of(0xffffff, Sphere.Light, "head"), s_lights), 64, 64, PaintLantern);
        foreach (var x in new[] { -72f, 72 })
            sculpture.Within(Matrix4x4.CreateTranslation(x, 560, 250), () =>
            {
                sculpture.Wrap(10, 5, paper, [new(54, 30), new(30, 45), new(0, 49), new(-30, 45), new(-54, 30)]);
                // The caps span 52 to 66 and -62 to -48, so they cover the paper's open edges at
                // 54 and -54.
                foreach (var y in new[] { 60f, -54 }) sculpture.Wrap(8, 2, clay.Hanging(clay.Of(0x5c3c34, bone: "head"), s_lights), [new(y + 6, 0), new(y + 4, 33), new(y - 8, 33)]);
                // The light sits at the lantern's own centre and swings with it.
                clay.Lamp(default, 170, "lights");
            });

        // The head is larger than a person's.
        sculpture.Within(Clay.ToViewer * Matrix4x4.CreateTranslation(0, -800, 0) * Matrix4x4.CreateScale(1.26f) * Matrix4x4.CreateTranslation(0, 800, 10), () =>
        {
            // The head is built in a person's measure and enlarged by the matrix around it, about
            // height 800 so that the neck stays in place: a point at 950 ends at 800 + 150 * 1.26
            // = 989.
            var hood = clay.Of(0x54467c, bone: "head");
            sculpture.Ball(12, 8, clay.Of(0x181424, bone: "head"), new(0, 950, 10), new(150, 160, 110));
            // The ripple is 0 where v is 0 and grows with v to 0.035 of the width. A wave takes 2π
            // / 0.105, about 60 of angle.
            sculpture.Wrap(18, 9, hood, [new(1170, 0), new(1150, 70, 40, 90), new(1080, 160, 120, 170), new(980, 200, 168, 200), new(880, 194, 160, 190), new(790, 150, 110, 150)], (0, 44), (angle, v) => 0.035f * MathF.Sin(angle * 0.105f) * v);
            // The brim's opening widens by 18, from 30 to 48, and Seam's angle by the same 18 from
            // 36, which keeps the stitches 6 in from the edge.
            sculpture.Wrap(18, 9, hood with { Color = hood.Color * 1.15f }, s_brim, (30, 48));
            clay.Loft(14, 5, clay.Of(0xe4d8cc, bone: "head"), (90, 112, 108, 108, 934), (124, 104, 100, 102, 932), (142, 70, 70, 76, 928), (148, 0, 0, 0, 926));
            // It thins from 50 to 2 while it bends down by 200, which makes the hooked beak.
            sculpture.Tube(10, 9, clay.Of(0xcfc0bc, Sphere.Wet, "head"), [new(0, 912, 120), new(0, 900, 180), new(0, 866, 250), new(0, 806, 306), new(0, 712, 336)], [50, 44, 34, 22, 2]);
            // Eight stitches a side, each 0.06 long in steps of 0.125; the last ends at 0.975,
            // still on the brim.
            sculpture.OnBothSides(() =>
            {
                // Yellow stitches run along the edge.
                for (var i = 0; i < 8; i++)
                    sculpture.Tube(3, 1, clay.Of(0xffcc40, bone: "head") with { Outline = 0 }, [Seam(i / 8f + 0.04f), Seam(i / 8f + 0.1f)], [6, 6]);
                // Red paint round the eyes, as at a festival.
                sculpture.Within(Matrix4x4.CreateRotationY(0.3f) * Matrix4x4.CreateTranslation(56, 952, 138), () => sculpture.Ball(12, 4, clay.Of(0xd02c34, bone: "head") with { Outline = 0 }, default, new(48, 50, 12)));
                sculpture.Tube(5, 4, clay.Of(0xd02c34, bone: "head") with { Outline = 0 }, [new(24, 990, 142), new(62, 1014, 128), new(104, 996, 96)], [6, 13, 2], 0.6f);
                clay.Eye(new(62, 950, 146), 40, 0xf05048, 0.3f, lids: Lids.Angry, lid: 0xe8dccc);
            });
        });

        // Pushed out by 2 percent in x and z, or the stitches would sink into the brim. The height
        // is left alone.
        static Vector3 Seam(float down) => Section.At(s_brim, down).Edge(36 + 18 * down) * new Vector3(1.02f, 1, 1.02f);
    }

    static void PaintLantern(SKCanvas canvas, SKRect area)
    {
        Hides.Ground(canvas, area, new(0xf0, 0x90, 0x38), new(0xff, 0xe8, 0xa0), new(0xff, 0xd0, 0x70), new(0xe8, 0x80, 0x30));
        using var rib = new SKPaint { Color = new(0xa0, 0x48, 0x20, 0xa0), StrokeWidth = 2.5f };
        // In an area 64 high this gives six ribs, at 8, 18 and so on to 58. They run 6 past both
        // sides so that no gap shows where the paper meets itself.
        for (var y = area.Top + 8; y < area.Bottom; y += 10) canvas.DrawLine(area.Left - 6, y, area.Right + 6, y, rib);
    }
}
