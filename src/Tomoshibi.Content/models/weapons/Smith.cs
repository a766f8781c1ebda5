/*
 * Builds weapons out of simple solids (plates, tubes, wraps, balls and sheets) that it adds to one
 * Sculpture, with painted cells in one Atlas. Forge picks a builder by weapon type, while Shield
 * stands apart and is called by itself. The builders set parts in local frames through Within,
 * Twice and OnBothSides, and share the small pieces Shaft, Grip, Ring, Gem and Star. Most colours
 * come from Of over a single white cell; blades and book pages paint cells of their own. No method
 * hands back a mesh: the result is what has been added to the sculpture and the atlas.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Makes the weapons of the icons: the same parts in the same colours. They stand upright with the grip at the origin; the
/// fingers of the hand that holds them point to the right.
/// </summary>
/// <param name="light">The colour that shines in it.</param>
sealed class Smith(Sculpture sculpture, Atlas atlas, SKColor light)
{
    // The staff of the evening, 宵闇の杖.
    const int Evening = 20200;

    static readonly SKColor s_wood = new(0x8c, 0x58, 0x38);
    static readonly SKColor s_steel = new(0xe8, 0xf0, 0xfc);
    static readonly SKColor s_darkSteel = new(0x6c, 0x7c, 0xa0);
    static readonly SKColor s_grip = new(0x6c, 0x3c, 0x60);
    static readonly SKColor s_red = new(0xc0, 0x44, 0x40);
    static readonly SKColor s_evening = new(0xa4, 0x74, 0xe8);
    /// <summary>
    /// A quarter turn that takes (x, y, z) to (z, y, -x). Rings, moons and stars are drawn flat in
    /// x and y, so after it their faces look along x, the way the fingers point.
    /// </summary>
    static readonly Matrix4x4 s_aside = Matrix4x4.CreateRotationY(MathF.PI / 2);

    /// <summary>
    /// Added once when the smith is made and shared by all looks from Of, so a further plain colour
    /// takes no more room in the atlas.
    /// </summary>
    readonly Cell _plain = atlas.Add(12, 12, (canvas, _) => canvas.Clear(SKColors.White));

    /// <summary>
    /// A type without a case adds nothing and raises no error. Actor.LengthOf keeps its own lengths
    /// for these types, not derived from here: a sword's tip lies at 52 + 440 = 492 and is 520
    /// there. Whoever makes a weapon longer should look at both.
    /// </summary>
    public void Forge(MstWeapon.Param weapon)
    {
        switch (weapon.weaponType)
        {
            case WeaponType.Sword: Sword(30, 440, grip: 104); break;
            // For both hands.
            case WeaponType.BigSword: Sword(64, 620, grip: 200); break;
            case WeaponType.Knife: Knife(); break;
            case WeaponType.Spear: Spear(); break;
            case WeaponType.Bow: Bow(); break;
            case WeaponType.Crossbow: Crossbow(); break;
            case WeaponType.Wand: Wand(hasMoon: weapon.modelId == Evening); break;
            case WeaponType.Club: Hammer(); break;
            case WeaponType.Gun: Gun(); break;
            case WeaponType.Magic: Book(); break;
            case WeaponType.HandUnit: Gauntlet(); break;
            case WeaponType.Monster: Tongs(); break;
        }
    }

    /// <summary>A round one, over the back of the left hand and its wrist.</summary>
    public void Shield() => sculpture.Within(Matrix4x4.CreateTranslation(-40, 0, 57), () =>
    {
        // Sixteen corners, 22.5 degrees apart. The rim ring below has the same radius of 172, so
        // the two must change together.
        Vector2[] round = [.. Enumerable.Range(0, 16).Select(i => Polar(i * MathF.Tau / 16, 172))];
        sculpture.Plate(Of(s_wood.Lighter(0.1f)), round, 22, 0.12f);
        Ring(172, 11);
        Ring(92, 6);
        sculpture.Ball(10, 4, Brass, new(0, 0, 12), new(44, 44, 26));
        Gem(new(0, 0, 38), 14);
    });

    /// <summary>
    /// The colour lies in the look and the cell stays white. Blade and the book's page do the
    /// reverse, with Vector3.One as the colour and the painting in the cell.
    /// </summary>
    Look Of(SKColor color, Sphere sphere = Sphere.Cloth) => new(sphere, Tailor.Rgb(color)) { Cell = _plain };

    Look Brass => Of(Tailor.Gold, Sphere.Metal);

    /// <summary>Steel with a line of light along its middle.</summary>
    Look Blade(int width, int height) => new(Sphere.Metal, Vector3.One)
    {
        Cell = atlas.Add(width, height, (canvas, area) =>
        {
            // The ground goes 8 beyond the cell on each side, so that its border is painted too.
            using (var ground = new SKPaint { Shader = Brush.Down(area, s_steel, s_steel.Darker(0.06f), s_darkSteel) }) canvas.DrawRect(SKRect.Inflate(area, 8, 8), ground);
            using var half = new SKPaint { Color = s_darkSteel.WithAlpha(70) };
            // Starts at the middle and is a full cell wide, so it darkens the right half and runs
            // past the right border. That gives the blade a bright and a dark side.
            canvas.DrawRect(area.MidX, area.Top - 8, area.Width, area.Height + 16, half);
            using var line = Brush.Path($"M{area.MidX} {area.Top + area.Height * 0.2f} V{area.Bottom}");
            // The same line twice: first broad and coloured, then about a third as wide and nearly
            // white on top. In the other order the broad stroke would cover the bright core.
            canvas.Stroke(line, area.Width * 0.2f, light.Lighter(0.1f), 1);
            canvas.Stroke(line, area.Width * 0.07f, light.Lighter(0.6f));
        }),
    };

    void Grip(float low, float high, float radius = 11)
    {
        sculpture.Wrap(6, 1, Of(s_grip), [new(high, radius), new(low, radius)]);
        // Rings start 12 above the lower end and stop 6 below the upper, a quarter of the length
        // apart but at least 20. The sword's grip from -52 to 44 has them at -40, -16, 8 and 32;
        // the knife's, from -40 to 28, would get steps of 17 and so has three, at -28, -8 and 12.
        for (var y = low + 12; y < high - 6; y += Math.Max(20, (high - low) / 4)) sculpture.Wrap(6, 1, Brass, [new(y + 4, radius + 2), new(y - 4, radius + 2)]);
    }

    /// <summary>
    /// Only sizes above 20 get the finer ball. The wand's 32 does, but the big sword's pommel with
    /// exactly 20 does not.
    /// </summary>
    void Gem(Vector3 place, float size) => sculpture.Ball(size > 20 ? 8 : 5, size > 20 ? 5 : 3, Of(light.Lighter(0.2f), Sphere.Wet), place, new(size));

    void Sword(float half, float length, float grip)
    {
        const float guard = 52;
        // The tip's height grows with the width, so broad and narrow blades taper at the same
        // angle: 51 for the sword, 108.8 for the big one.
        var point = half * 1.7f;
        sculpture.Within(Matrix4x4.CreateTranslation(0, guard, 0), () =>
        {
            sculpture.Plate(Blade(30, 110), [new(0, length), new(half, length - point), new(half * 0.86f, 0), new(-half * 0.86f, 0), new(-half, length - point)], half * 0.5f, 0.55f, new(0, length * 0.4f));
            var reach = half + 40;
            sculpture.Plate(Brass, [new(-reach, 20), new(-half * 0.5f, 8), new(half * 0.5f, 8), new(reach, 20), new(reach - 8, -6), new(half * 0.4f, -16), new(-half * 0.4f, -16), new(-reach + 8, -6)], 26, 0.35f);
        });
        // The grip ends at 44, inside the guard, whose lower middle edge lies at 52 - 16 = 36, so
        // no gap shows. Its other end is 52 - 104 = -52 for the sword and -148 for the big one;
        // the hand is at 0.
        Grip(guard - grip, guard - 8, half > 40 ? 14 : 11);
        Gem(new(0, guard - grip - 10, 0), half > 40 ? 20 : 15);
        foreach (var z in new[] { 13f, -13 }) Gem(new(0, guard, z), 9);
    }

    void Knife()
    {
        sculpture.Within(Matrix4x4.CreateTranslation(0, 34, 0), () =>
        {
            // Not symmetric: the belly bulges to x = 26, on the side of the fingers, which is
            // where Actor.Hold turns the edge.
            sculpture.Plate(Blade(24, 60), [new(-10, 200), new(14, 160), new(26, 90), new(16, 0), new(-14, 0), new(-8, 90)], 12, 0.5f, new(6, 80));
            sculpture.Plate(Brass, [new(-32, 10), new(32, 10), new(26, -8), new(-26, -8)], 20, 0.3f);
        });
        Grip(-40, 28, 9);
        Gem(new(0, -46, 0), 12);
    }

    /// <summary>Round, through just these sections.</summary>
    void Turned(int columns, Look look, params Section[] profile) =>
        sculpture.Sheet(Even(columns), Even(profile.Length - 1), (u, v) => profile[(int)MathF.Round(v * (profile.Length - 1))].Edge(u * 360), look);

    void Shaft(float low, float high, float radius = 10)
    {
        sculpture.Wrap(6, 1, Of(s_wood), [new(high, radius), new(low, radius)]);
        sculpture.Wrap(6, 2, Brass, [new(low + 34, radius + 1), new(low + 26, radius + 4), new(low, radius + 2)]);
        // Stays round the origin whatever the ends are, since the hand is there. A shaft must
        // therefore reach beyond 58 both ways.
        sculpture.Wrap(6, 1, Of(s_grip), [new(58, radius + 2), new(-58, radius + 2)]);
    }

    void Spear()
    {
        Shaft(-560, 640);
        sculpture.Within(Matrix4x4.CreateTranslation(0, 650, 0), () =>
        {
            sculpture.Plate(Blade(34, 80), [new(0, 230), new(44, 110), new(24, 30), new(12, 0), new(-12, 0), new(-24, 30), new(-44, 110)], 24, 0.5f, new(0, 100));
            sculpture.OnBothSides(() => sculpture.Plate(Of(s_steel.Darker(0.1f), Sphere.Metal), [new(10, 14), new(50, 30), new(88, 74), new(80, 20), new(46, -6), new(10, -8)], 14, 0.4f, new(46, 14)));
            // Covers the joint: it spans 610 to 664 in the spear's own heights, and the shaft ends
            // at 640.
            sculpture.Wrap(6, 2, Brass, [new(12, 14), new(-8, 18), new(-40, 13)]);
        });
        foreach (var (x, z, length) in new[] { (-26f, 8f, 120f), (14, 16, 100), (-6, -18, 136) })
            sculpture.Tube(4, 3, Of(s_red), [new(0, 612, 0), new(x, 612 - length * 0.5f, z), new(x * 1.7f, 612 - length, z * 1.3f)], [6, 10, 3], 0.5f);
    }

    void Wand(bool hasMoon)
    {
        Shaft(-470, 440);
        sculpture.Within(s_aside * Matrix4x4.CreateTranslation(0, 510, 0), () =>
        {
            if (hasMoon)
            {
                Moon();
            }
            else
            {
                Ring(62, 11);
                Gem(default, 32);
                sculpture.OnBothSides(() => sculpture.Ball(6, 4, Brass, new(58, 56, 0), new(12)));
                sculpture.Ball(6, 4, Brass, new(0, 82, 0), new(14));
            }

            // Hides the shaft's end at 440, as it spans 420 to 454 once raised by 510.
            sculpture.Wrap(6, 2, Brass, [new(-56, 12), new(-70, 17), new(-90, 12)]);
            // Folded paper, as it hangs in shrines.
            sculpture.OnBothSides(() => sculpture.Sheet([0, 1], Even(6), (u, v) =>
            {
                // Odd rows move 14 aside, which makes the zigzag. Rounding comes before the cast
                // because v * 6 may fall just short of a whole number, and a plain cast would then
                // take the row before.
                var sway = (int)MathF.Round(v * 6) % 2 * 14;
                return new Vector3(34 + sway + u * 22, -54 - 150 * v, 6);
            }, Of(SKColors.White), new(40, -100, -100)));
        });
    }

    /// <summary>A crescent, and the light of the evening in its arms.</summary>
    void Moon()
    {
        // The angles run from 0.4 down to -4 radians, from right of the top round the left side to
        // the lower right, so the crescent opens towards positive x. The radii swell from 2 to 28
        // and shrink again, which gives it its horns.
        sculpture.Tube(5, 10, Brass, [.. Even(8, 0.4f, -4).Select(angle => new Vector3(Polar(angle, 70), 0))], [2, 13, 21, 26, 28, 26, 21, 13, 2], 0.6f);
        sculpture.Ball(8, 5, Of(s_evening, Sphere.Wet), new(12, 10, 0), new(29));
    }

    void Ring(float radius, float thick) => sculpture.Sheet(Even(4), Even(14), (u, v) =>
    {
        // v goes round the ring and u round its thickness. For the wand's ring of 62 and 11, u = 0
        // lies on the outer edge at 73 and u = 0.5 on the inner one at 51.
        var (sin, cos) = MathF.SinCos(v * MathF.Tau);
        var (depth, across) = MathF.SinCos(u * MathF.Tau);
        return new Vector3(cos * (radius + across * thick), sin * (radius + across * thick), depth * thick);
    }, Brass);

    void Hammer()
    {
        Shaft(-230, 400, 12);
        // Turned first, then raised. The other way round the lift would be turned as well, and the
        // head would lie at x = -430 instead of on top of the shaft.
        sculpture.Within(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 430, 0), () =>
        {
            sculpture.Wrap(12, 1, Brass, [new(104, 72), new(-104, 72)]);
            // Each cap begins at 98, inside the barrel that ends at 104, and closes at radius 0.
            sculpture.Twice(new(1, -1, 1), () => Turned(12, Brass, new(98, 72), new(106, 84), new(150, 84), new(161, 74), new(162, 0)));
            foreach (var y in new[] { 62f, -62 }) sculpture.Wrap(12, 1, Of(s_red, Sphere.Metal), [new(y + 13, 76), new(y - 13, 76)]);
        });
        foreach (var z in new[] { 72f, -72 })
        {
            sculpture.Within(Matrix4x4.CreateTranslation(0, 430, z), () =>
                sculpture.Plate(Of(Palette.FlameHeart, Sphere.Light), [.. Enumerable.Range(0, 16).Select(i => Polar(i * MathF.Tau / 16, i % 2 == 0 ? 44 : 27))], 14, 0.5f));
        }
    }

    /// <summary>
    /// Angles count from the top, clockwise when x points right and y up: 0 gives (0, radius) and a
    /// quarter turn (radius, 0).
    /// </summary>
    static Vector2 Polar(float angle, float radius) => new(MathF.Sin(angle) * radius, MathF.Cos(angle) * radius);

    void Bow()
    {
        // Only the upper half is described; the mirror makes the lower. Limb, grip and string must
        // therefore begin at y = 0, or the bow would have a gap in its middle.
        sculpture.Twice(new(1, -1, 1), () =>
        {
            sculpture.Tube(6, 7, Of(s_wood.Lighter(0.1f)), [new(0, 0, 0), new(4, 120, 0), new(-14, 260, 0), new(-72, 372, 0), new(-74, 412, 0)], [13, 13, 11, 8, 5], 0.8f);
            sculpture.Wrap(6, 1, Of(s_grip), [new(44, 17), new(0, 18)]);
            sculpture.Wrap(6, 1, Brass, [new(56, 17), new(44, 19)]);
            sculpture.Tube(4, 1, Of(new(0xf4, 0xf0, 0xe4)) with { Outline = 0 }, [new(-74, 404, 0), new(-74, 0, 0)], [2, 2]);
        });
        // Outside the mirror because it sits on the middle itself, where it would be made twice.
        Gem(new(17, 0, 0), 9);
    }

    void Crossbow()
    {
        sculpture.Tube(6, 3, Of(s_wood), [new(0, -130, 0), new(0, 0, 0), new(0, 240, 0)], [20, 17, 15]);
        sculpture.Tube(6, 2, Of(s_grip), [new(0, 0, 0), new(34, -26, 0), new(58, -50, 0)], [13, 14, 15]);
        sculpture.Twice(new(1, 1, -1), () =>
        {
            sculpture.Tube(5, 4, Of(new(0x5c, 0x70, 0xc0), Sphere.Metal), [new(0, 214, 0), new(0, 226, 90), new(0, 176, 186)], [15, 13, 6], 0.6f);
            // Runs from the limb's tip back to y = 60 on the stock, so together with its mirror
            // image it forms the V of a drawn string.
            sculpture.Tube(3, 1, Of(SKColors.White) with { Outline = 0 }, [new(0, 178, 184), new(0, 60, 0)], [2, 2]);
        });
        sculpture.Wrap(6, 2, Brass, [new(252, 10), new(240, 21), new(206, 20)]);
        Star(new(0, 286, 0), 40);
        Gem(new(-18, 90, 0), 10);
    }

    void Star(Vector3 place, float size) => sculpture.Within(s_aside * Matrix4x4.CreateTranslation(place), () =>
        sculpture.Plate(Of(light.Lighter(0.6f), Sphere.Light), [.. Enumerable.Range(0, 8).Select(i => Polar(i * MathF.Tau / 8, i % 2 == 0 ? size : size * 0.36f))], size * 0.5f, 0.6f));

    void Gun()
    {
        var iron = Of(new(0x5c, 0x60, 0x78), Sphere.Metal);
        sculpture.Wrap(8, 5, iron, [new(330, 20), new(331, 34), new(300, 30), new(40, 24), new(-20, 26), new(-30, 0)]);
        foreach (var y in new[] { 316f, 190, 70 }) sculpture.Wrap(8, 2, Brass, [new(y + 13, 28), new(y, 36), new(y - 13, 28)]);
        // The butt lies behind the hand, on the side of the fingers.
        sculpture.Tube(6, 4, Of(s_wood), [new(0, 60, 0), new(14, -30, 0), new(44, -104, 0), new(52, -150, 0)], [18, 20, 26, 32], 0.62f);
        sculpture.Tube(4, 4, Brass, [new(24, 60, 0), new(56, 40, 0), new(50, 6, 0), new(24, 0, 0)], [4, 4, 4, 4]);
        // Fills the muzzle: its 20 equals the barrel's first radius.
        sculpture.Ball(8, 3, Of(Palette.Flame, Sphere.Light), new(0, 326, 0), new(20, 6, 20));
        Gem(new(-30, 130, 0), 10);
    }

    void Book()
    {
        // Made once before the loop, so both pages show the same cell.
        var page = new Look(Sphere.Cloth, Vector3.One)
        {
            Cell = atlas.Add(70, 90, (canvas, area) =>
            {
                canvas.Clear(Palette.Paper.Lighter(0.4f));
                using var ink = new SKPaint { Color = new(0x70, 0x60, 0x70, 0xb0), StrokeWidth = 2.4f };
                // Line ends are ragged but the same each time: y = 12 stops 84 % 22 = 18 short of
                // the margin, y = 21 stops 15 short and y = 66 none. The sign is drawn afterwards,
                // over the lines.
                for (var y = 12; y < 84; y += 9) canvas.DrawLine(area.Left + 8, area.Top + y, area.Right - 8 - y * 7 % 22, area.Top + y, ink);
                using var sign = Brush.Star(area.MidX, area.Top + 34, 17, 7, 6);
                canvas.Fill(sign, light);
            }),
        };
        foreach (var side in new[] { 1, -1 })
        {
            // The hand lies on the cover, and whoever holds it sees the pages.
            sculpture.Within(Matrix4x4.CreateRotationY(MathF.PI + side * 0.21f) * Matrix4x4.CreateTranslation(0, 0, -18), () =>
            {
                // Half the cover's width of 124, which puts its inner edge on the axis of the
                // turn. Both halves meet there as a spine, each tilted by about 12 degrees.
                sculpture.Within(Matrix4x4.CreateTranslation(side * 62, 0, 0), () =>
                {
                    sculpture.Plate(Of(new(0x44, 0x5c, 0x98)), [new(-62, 84), new(62, 84), new(62, -84), new(-62, -84)], 9, 0.06f);
                    sculpture.Within(Matrix4x4.CreateTranslation(-side * 2, 0, 12), () => sculpture.Plate(page, [new(-56, 77), new(56, 77), new(56, -77), new(-56, -77)], 20, 0.05f));
                    // Multiplied by side, so that the metal sits on the outer upper corner of
                    // either cover.
                    sculpture.Within(Matrix4x4.CreateTranslation(0, 0, -5), () => sculpture.Plate(Brass, [new(side * 62, 84), new(side * 34, 84), new(side * 62, 56)], 7, 0.3f, new(side * 54, 76)));
                });
            });
        }
    }

    /// <summary>Over the wrist, the back of the hand and the knuckles.</summary>
    void Gauntlet() => sculpture.Within(Matrix4x4.CreateTranslation(0, 0, -11) * Matrix4x4.CreateRotationY(MathF.Asin(Anatomy.Arm.X)), () =>
    {
        // The frame is shifted by 11 before it is turned, so the shift follows the arm's slant.
        // Arm.X serves as the sine of that slant and must stay within -1 and 1, or the angle is
        // not a number.
        var red = Of(s_red);
        sculpture.Tube(7, 3, red, [new(-112, 0, 0), new(-80, 0, 0), new(-34, 0, 0), new(-6, 0, -4)], [46, 41, 38, 39], 0.9f, Vector3.UnitZ);
        sculpture.Tube(7, 2, Brass, [new(-120, 0, 0), new(-110, 0, 0), new(-100, 0, 0)], [44, 50, 45], 0.9f, Vector3.UnitZ);
        sculpture.Ball(7, 4, Of(new(0xf0, 0xc8, 0x90), Sphere.Metal), new(8, 0, -10), new(38, 42, 28));
        // Four knuckles 16 apart, centred on the hand: 24, 8, -8 and -24.
        for (var knuckle = 0; knuckle < 4; knuckle++)
            sculpture.Ball(5, 2, Of(s_steel, Sphere.Metal), new(36, 24 - knuckle * 16, -18), new(13, 8, 13));
        Gem(new(2, 0, -36), 12);
    });

    /// <summary>Of a hearth: two long rods on one ring, and their tips have just been in the embers.</summary>
    void Tongs()
    {
        var iron = Of(new(0x8c, 0x94, 0xb4), Sphere.Metal);
        sculpture.OnBothSides(() =>
        {
            sculpture.Tube(6, 4, iron, [new(9, -70, 0), new(11, 60, 0), new(38, 330, 0), new(16, 540, 0)], [12, 12, 11, 9]);
            sculpture.Ball(6, 4, Of(Palette.Flame, Sphere.Light), new(16, 550, 0), new(15, 46, 15));
        });
        // With radius 20 and thickness 5 the ring reaches up to -63, past the rods' ends at -70,
        // and so holds them together.
        sculpture.Within(Matrix4x4.CreateTranslation(0, -88, 0), () => Ring(20, 5));
        sculpture.Wrap(6, 2, Brass, [new(52, 20), new(40, 22), new(28, 20)]);
    }
}
