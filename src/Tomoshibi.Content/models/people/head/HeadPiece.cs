/*
 * Builds the stiff headgear of a person into the Sculpture it is given. Build picks one method by
 * what the person wears, and that method adds sheets, balls, tubes and plates whose looks come
 * from Of, so they share a single white cell of the atlas. Most pieces find their place in the
 * hair with OnSkull, by degrees round from the front, degrees up and a distance off the skull,
 * while Glasses and Hood use measures of their own. Flower, Ear and Crown are modelled round the
 * origin and moved into place by Within. FaultOf runs the same Build on a throwaway sculpture to
 * learn whether a piece can be made.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.HairWay;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>What people wear on their heads, and others may try on: stiff things that move with the head.</summary>
sealed class HeadPiece(Sculpture sculpture, Atlas atlas)
{
    readonly Cell _plain = atlas.Add(16, 16, (canvas, _) => canvas.Clear(SKColors.White));

    /// <summary>Whether others can put it on. What isn't is made with the hair.</summary>
    public static bool IsApart(Headgear piece) => piece is not (Headgear.None or Headgear.Beard or Headgear.HairTie or Headgear.Hairpin);

    /// <summary>Why nobody can wear the person's headgear in 3D, or null.</summary>
    public static string? FaultOf(Person person)
    {
        try
        {
            // A trial build, so the answer can't drift from what Build really supports. Only
            // NotSupportedException becomes an answer; other exceptions pass on to the caller.
            new HeadPiece(new(), new(32)).Build(person);
            return null;
        }
        catch (NotSupportedException fault)
        {
            return fault.Message;
        }
    }

    public void Build(Person person)
    {
        // Pieces made with the hair end here without an exception, so FaultOf returns null for
        // them too.
        if (!IsApart(person.Looks.Wears)) return;

        switch (person.Looks.Wears)
        {
            case Headgear.Headband: Headband(); break;
            case Headgear.Flower: Flower(person.Trim); break;
            case Headgear.Ears: sculpture.OnBothSides(() => Ear(person.Hair)); break;
            case Headgear.Horns: sculpture.OnBothSides(Horn); break;
            case Headgear.Crown: Crown(); break;
            case Headgear.Glasses: Glasses(person.Looks.Features.Glasses); break;
            case Headgear.Hood: Hood(person.Cloth, person.Trim); break;
            // A new Headgear value that IsApart lets through lands here until it gets a case
            // above, and FaultOf hands this message on.
            default: throw new NotSupportedException($"no figure in 3D can wear \"{person.Looks.Wears}\" yet. It would be built in HeadPiece.cs.");
        }
    }

    /// <summary>The surfaces of the body that it lies over.</summary>
    public static string[] Covers(Headgear piece) => piece switch
    {
        Headgear.Hood => ["hair", "tails", "cowlick", "tufts"],
        Headgear.Crown => ["cowlick", "tufts"],
        _ => [],
    };

    Look Of(SKColor color, Sphere sphere = Sphere.Cloth) => new(sphere, Tailor.Rgb(color)) { Cell = _plain };

    Look Gold => Of(Tailor.Gold, Sphere.Metal);

    /// <summary>Where a headband lies, in degrees: higher in front than behind.</summary>
    static float BandHeight(float round) => 17 - 22 * (1 - MathF.Cos(round * MathF.PI / 180)) / 2;

    void Headband()
    {
        var look = Of(new(0xff, 0xf4, 0xe2));
        // The test for 0 or 1 is exact, and works because the list holds just these values for the
        // borders. The rows at 0.2 and 0.8 stand 64 off and make the visible face.
        sculpture.Sheet(Even(24), [0, 0.2f, 0.8f, 1], (u, v) =>
        {
            var round = u * 360;
            // Its edges lie in the hair, however thick that is.
            return new(OnSkull(round, BandHeight(round) + (0.5f - v) * 10, v is 0 or 1 ? 38 : 64), 1.06f - 0.2f * v);
        }, look, Anatomy.Head);
        // Knotted behind the left ear, the ends fly: one sees them from the front, too.
        var knot = OnSkull(-132, 0, 62);
        // The band passes here: BandHeight(-132) is about -1.4 degrees, close to the knot's 0.
        // Whoever changes the slope of the band has to move the knot as well.
        sculpture.Ball(5, 3, look, knot, new(22, 22, 20));
        // Each end first flies aside and then falls: a quarter of its drop comes with 0.7 of its
        // way aside, so the first one passes (-64, -44, -34) before it ends at (-92, -176, -34).
        foreach (var end in new[] { new Vector3(-92, -176, -34), new(-34, -216, -62) })
            sculpture.Tube(4, 4, look, [knot, knot + end * new Vector3(0.7f, 0.25f, 1), knot + end * new Vector3(0.8f, 0.62f, 0.9f), knot + end], [8, 17, 21, 24], 0.2f, Vector3.UnitZ);
    }

    void Flower(SKColor color)
    {
        var place = OnSkull(-50, 32, 64);
        // Turned to the front a little, or one would see its edge.
        var out_ = Vector3.Normalize(Vector3.Normalize(place - Anatomy.Head) + Vector3.UnitZ * 0.5f);
        // Matrices apply from left to right: size first, then the turn from facing +Z to facing
        // out_, then the move. In another order the place itself would be scaled or turned.
        sculpture.Within(Matrix4x4.CreateScale(1.75f) * Matrix4x4.CreateFromQuaternion(Posing.Between(Vector3.UnitZ, out_)) * Matrix4x4.CreateTranslation(place), () =>
        {
            for (var petal = 0; petal < 5; petal++)
            {
                sculpture.Within(Matrix4x4.CreateRotationZ(petal * MathF.Tau / 5), () => sculpture.Sheet([0, 0.5f, 1], Even(6), (u, v) =>
                {
                    // No width at the root and practically none at the tip. The petal is widest
                    // where v to the power of 0.8 is a half, at about v = 0.42, which puts its
                    // belly nearer to the middle of the flower.
                    var half = 21 * MathF.Sin(MathF.PI * MathF.Pow(v, 0.8f)) * (u * 2 - 1);
                    // The sides rise above the midrib by a fifth of their distance from it, which
                    // cups the petal. The look is white, so the tint comes from these colours: 30
                    // percent white at the root, pure white at the tip.
                    return new(new(half, 6 + 38 * v, 9 * v * v + MathF.Abs(half) * 0.2f), Vector3.Lerp(Tailor.Rgb(color.Lighter(0.2f)), Vector3.One, 0.3f + 0.7f * v));
                }, Of(SKColors.White), new(0, 20, -100)));
            }

            sculpture.Ball(6, 4, Gold, new(0, 0, 9), new(11, 11, 8));
        });
    }

    void Ear(SKColor hair)
    {
        var root = OnSkull(42, 54, 22);
        sculpture.Within(Matrix4x4.CreateScale(1.32f) * Matrix4x4.CreateRotationZ(-0.5f) * Matrix4x4.CreateTranslation(root), () =>
        {
            // Its root lies deep in the hair. Shaded by it, the lowest faces would be dark patches.
            Vector3[] bends = [new(-50, -56, 0), new(-52, 46, 0), new(-22, 112, 0), new(6, 134, 0), new(36, 92, 0), new(56, 30, 0), new(48, -60, 0)];
            Vector2[] outline = [.. Even(8).Select(t => At(bends, t)).Select(point => new Vector2(point.X, point.Y))];
            sculpture.AsOne(() => sculpture.Plate(Of(hair, Sphere.Hair) with { IsAir = true }, outline, 40, 0.3f, new(2, 30)));
            // Its lower edge lies in the hair.
            Vector2[] inner = Array.ConvertAll(outline, point => Vector2.Lerp(point, new(2, 26), 0.34f) - Vector2.UnitY * (point.Y < 10 ? 30 : 0));
            // The inner plate sits 20 further forward, to show before the outer one. A corner of
            // the outline at (-50, -56) shrinks to about (-32, -28), and the extra 30 takes it
            // down to -58, as deep as the outer edge.
            sculpture.Within(Matrix4x4.CreateTranslation(0, 0, 20), () => sculpture.AsOne(() => sculpture.Plate(Of(new(0xff, 0xd8, 0xc8), Sphere.Skin) with { IsAir = true }, inner, 14, 0.3f, new(2, 30))));
        });
    }

    void Horn()
    {
        var root = OnSkull(36, 58, 34);
        Vector3[] way = [root, root + new Vector3(38, 44, 4), root + new Vector3(58, 96, 6), root + new Vector3(40, 150, 14)];
        sculpture.Sheet(Even(6), Even(7), (u, v) =>
        {
            // The ring is spanned by Z and by the cross product of the way's direction with Z.
            // That product vanishes where the way runs along Z, so the horn must keep rising
            // mainly in X and Y.
            var along = Along(way, v);
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // Falls to 0 at v = 1, which closes the horn to a point. The sine makes it up to 5
            // percent thicker or thinner on the way.
            var radius = 42 * MathF.Pow(1 - v, 0.75f) * (1 + 0.05f * MathF.Sin(v * 34));
            return new(At(way, v) + (Vector3.UnitZ * cos + Vector3.Cross(along, Vector3.UnitZ) * sin) * radius, 0.82f + 0.3f * v);
        }, Of(Palette.Paper, Sphere.Skin));
    }

    void Crown()
    {
        var place = OnSkull(0, 80, 50);
        // The turn about X tips the crown forward, so that its front lies lower than its back.
        sculpture.Within(Matrix4x4.CreateScale(1.35f) * Matrix4x4.CreateRotationX(0.12f) * Matrix4x4.CreateTranslation(place with { Z = place.Z - 10 }), () =>
        {
            // One of them in front.
            const int Points = 5, Cuts = 2;
            foreach (var inside in new[] { false, true })
            {
                sculpture.Sheet(Even(Points * Cuts), inside ? [0, 1] : [0, 0.5f, 1], (u, v) =>
                {
                    var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                    // 1 at u = 0, 0.2, 0.4 and so on, 0 halfway between. Rounding just below a
                    // whole number does no harm, as both ends of the period give 1. Heights at the
                    // upper edge thus run from 76 at a tip to 22.8 in a notch, and Cuts = 2 gives
                    // each of them a column.
                    var tip = MathF.Abs(u * Points % 1 * 2 - 1);
                    var height = 76 * v * (0.3f + 0.7f * MathF.Pow(tip, 1.5f));
                    // Both sides meet at the upper edge.
                    var radius = 62 + height * 0.16f - (inside && v < 1 ? 6 : 0);
                    return new(new(sin * radius, height, cos * radius), inside ? 0.9f : 1.1f - 0.1f * v);
                }, Gold, inside ? new(0, 20, 1000) : new(0, 20, 0));
            }

            // A round rim lies on the hair. What stood in it would be cut by its locks.
            sculpture.Sheet(Even(Points * Cuts), Even(3, 0.1f, 1.1f), (u, v) =>
            {
                // From 0.1 to 1.1 of a half turn, the profile starts above at a radius of about
                // 63, bulges to 69 at height 0 and ends below at about 57, tucked under the wall.
                var ((sin, cos), (across, up)) = (MathF.SinCos(u * MathF.Tau), MathF.SinCos(v * MathF.PI));
                var radius = 60 + across * 9;
                return new Vector3(sin * radius, up * 9, cos * radius);
            }, Gold, default(Vector3));

            for (var point = 0; point < Points; point++) Set(new(0xff, 0xf4, 0xe2), point * 360 / Points, 80, 9, 4, 3);
            // The sun's stone between two of the evening.
            Set(new(0xe0, 0x3c, 0x34), 0, 34, 14, 5, 3);
            // 36 degrees is the middle of a notch, where the wall is only 22.8 high, so these
            // stones sit lower than the red one below the front tip.
            foreach (var side in new[] { 1, -1 }) Set(new(0x4c, 0x94, 0xe8), 36 * side, 15, 9, 5, 3);
        });

        void Set(SKColor stone, float round, float height, float size, int columns, int rows)
        {
            var (sin, cos) = MathF.SinCos(round * MathF.PI / 180);
            // Follows the wall, which widens by 0.16 for each unit of height. The red stone has
            // its centre at 72.6, about 5 outside the wall's 67.4 there. Change both slopes
            // together.
            sculpture.Ball(columns, rows, Of(stone, Sphere.Wet), new Vector3(sin, 0, cos) * (63 + height * 0.16f + size * 0.3f) + Vector3.UnitY * height, new(size));
        }
    }

    void Glasses(GlassesShape shape)
    {
        var look = Of(shape.Frame, shape.Frame == Tone.Brass.Color ? Sphere.Metal : Sphere.Wet);
        var (size, thick) = (shape.Size / 1.12f, 0.9f * shape.Thick);
        foreach (var side in new[] { 1, -1 })
        {
            var middle = Anatomy.Head + new Vector3(66 * side, -76, 176);
            // Turns each lens outward, round the face. At size 1 its outer edge thereby comes to
            // lie about 12 behind the middle and its inner edge 12 before it, which is where the
            // temples and the bridge begin.
            sculpture.Within(Matrix4x4.CreateRotationY(0.22f * side) * Matrix4x4.CreateTranslation(middle), () =>
            {
                sculpture.Sheet(Even(3), Even(18), (u, v) =>
                {
                    // v runs round the lens, u round the thin wire of the frame.
                    var (sin, cos) = MathF.SinCos(v * MathF.Tau);
                    var (deep, over) = MathF.SinCos(u * MathF.Tau);
                    return new Vector3(cos * (54 * size + over * thick), sin * (52 * size + over * thick), deep * thick);
                }, look);
            });
            sculpture.Tube(3, 2, look, [middle + new Vector3(52 * size * side, 8, -12), middle + new Vector3(90 * side, 14, -80), middle + new Vector3(120 * side, 14, -180)], [thick, thick, thick]);
        }

        sculpture.Tube(3, 2, look, [Anatomy.Head + new Vector3(-16, -68, 188), Anatomy.Head + new Vector3(0, -62, 192), Anatomy.Head + new Vector3(16, -68, 188)], [thick, thick, thick]);
    }

    /// <summary>It leaves the face free, and falls onto the shoulders.</summary>
    void Hood(SKColor color, SKColor trim)
    {
        Section[] sections =
        [
            new(1288, 1, 1, 1), new(1274, 112, 84, 136), new(1210, 205, 172, 226), new(1110, 250, 214, 268), new(980, 258, 222, 262),
            new(860, 236, 204, 226), new(780, 196, 168, 186), new(738, 206, 150, 182),
        ];
        sculpture.Sheet(Even(20), AtBends(10, v => new(Section.At(sections, v).Width, Section.At(sections, v).Y, 0)), (u, v) =>
        {
            var section = Section.At(sections, v);
            // Half the angle of the opening at this height. At 966 the cloth runs from 62 to 298
            // degrees; from 1202 upward the opening is 0 and the cloth goes all the way round.
            var open = OpenAt(section.Y);
            // It falls in a few soft folds.
            var fold = MathF.Cos(u * MathF.Tau * 5) * Smooth(0.3f, 1, v);
            var point = section.Edge(open + (360 - open * 2) * u);
            return new(point * new Vector3(1 + 0.035f * fold, 1, 1 + 0.035f * fold), 0.98f + 0.14f * fold);
        }, Of(color));
        // The tip hangs aside, as the wind left it.
        sculpture.Tube(8, 5, Of(color), [new(70, 1180, -70), new(128, 1290, -92), new(206, 1338, -104), new(262, 1286, -104)], [112, 74, 34, 5]);
        // A rolled edge round the face.
        sculpture.Sheet(Even(26), Even(3), (u, v) =>
        {
            // Runs from low on one side over the top to low on the other. 2.72 stops short of half
            // a turn: the lowest point is at about 751, while a full half turn would reach 730,
            // below the last section at 738.
            var (sin, cos) = MathF.SinCos((u * 2 - 1) * 2.72f);
            var edge = BodyShape.SectionAt(sections, Middle + Half * cos);
            // Uses the same OpenAt as the cloth, so the roll stays on its edge. The sign picks the
            // side.
            var point = edge.Edge(OpenAt(edge.Y) * MathF.Sign(sin));
            var away = Vector3.Normalize(new Vector3(sin, cos, 0));
            var (depth, across) = MathF.SinCos(v * MathF.PI);
            return point + away * (across * 15) + Vector3.UnitZ * (depth * 16 - 2);
        }, Of(trim), Anatomy.Head);

        // Max keeps the root from a negative number, and so from NaN, at heights beyond the oval.
        static float OpenAt(float y) => 62 * MathF.Sqrt(Math.Max(1 - MathF.Pow((y - Middle) / Half, 2), 0));
    }

    // The opening of the hood: a long oval.
    const float Middle = 966, Half = 236;
}
