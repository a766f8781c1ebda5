/*
 * Models what a figure wears on its feet, as chosen by the attire. Make is the way in: it runs the
 * choice within OnBothSides, so each helper describes one foot only. Boots and greaves start from
 * the same boot shape, while sandals and slippers wrap a shared foot in sections and put a sole
 * below it. Wrapped feet are sandals on bare skin with bands added above.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Shoes of all kinds, and what is worn between them and the knee.</summary>
static class Footwear
{
    static readonly SKColor s_straw = new(0xd8, 0xb8, 0x80), s_white = new(0xf4, 0xf2, 0xf4);

    // A foot in a sock, from the ankle down.
    static readonly Section[] s_foot =
        [new(160, 39), new(102, 33, 36, 36), new(74, 36, 58, 42), new(46, 44, 92, 46), new(18, 46, 104, 47)];

    /// <param name="cuff">Turned over the edge of boots.</param>
    /// <param name="height">How far up boots reach.</param>
    public static void Make(Tailor tailor, SKColor? cuff = null, float height = 185) => tailor.Sculpture.OnBothSides(() =>
    {
        // Cuff and height reach boots alone. Whatever has no case of its own becomes a boot.
        switch (tailor.Attire.Shoes)
        {
            case Shoes.Greaves: Greave(tailor); break;
            case Shoes.Sandals: Sandal(tailor, s_white); break;
            case Shoes.Wraps: Wrapped(tailor); break;
            case Shoes.Slippers: Slipper(tailor); break;
            default: Boot(tailor, cuff, height); break;
        }
    });

    static void Boot(Tailor tailor, SKColor? cuff, float height)
    {
        var leather = tailor.Person.Leather;
        tailor.Shape.Boot(tailor.Leather(leather, Anatomy.Leg), Tailor.Rgb(leather.Darker(0.4f)), height);
        // Pairs of height and radius, from the top down. For a boot of 185 they run from 196 to
        // 164, narrow at both ends and wide between, so that the cuff closes against the leather.
        if (cuff is { } color)
            tailor.Shape.Leg(tailor.Felt(color, Anatomy.Leg), 10, 3, (height + 11, 45), (height + 9, 53), (height - 17, 52), (height - 21, 43));
    }

    /// <summary>Steel to the knee.</summary>
    static void Greave(Tailor tailor)
    {
        var steel = tailor.Steel(50, 60, tailor.Attire.Steel, Tailor.Gold, Anatomy.Leg);
        tailor.Shape.Boot(steel, Tailor.Rgb(tailor.Attire.Steel.Darker(0.55f)), 196);
        // The ball over the knee follows the shin alone, so that it stays stiff when the leg
        // bends.
        tailor.Shape.OnFoot(() => tailor.Sculpture.Ball(7, 4, steel with { Follow = Shin }, new(0, 212, 20), new(36, 38, 34)));
    }

    /// <summary>
    /// Gives the full weight to one bone, chosen by the side the point lies on.
    /// </summary>
    static Pull[] Shin(Vector3 point) => [new(point.X < 0 ? "L_shin" : "R_shin", 1)];

    /// <summary>
    /// The height replaces the top section of the shared foot. It has to stay above 102, where the
    /// next section lies, or the sections would no longer run downwards.
    /// </summary>
    static void Sandal(Tailor tailor, SKColor foot, float height = 160)
    {
        tailor.Shape.OnFoot(() =>
        {
            tailor.Sculpture.Wrap(9, 4, tailor.Felt(foot, Anatomy.Leg), [new(height, 35), .. s_foot[1..]]);
            Sole(tailor, s_straw);
            // From between the toes to both sides.
            var strap = tailor.Plain(tailor.Person.Leather, Anatomy.Leg);
            // Both straps start at one point between the toes, and only the sideways part is
            // mirrored, ending at 43 and -43.
            foreach (var side in new[] { 1, -1 })
                tailor.Sculpture.Tube(3, 2, strap, [new(0, 44, 100), new(20 * side, 64, 74), new(40 * side, 54, 34), new(43 * side, 20, 4)], [9, 9, 9, 9]);
        });
    }

    /// <summary>Sandals on bare feet, and bands of linen round the shins.</summary>
    static void Wrapped(Tailor tailor)
    {
        Sandal(tailor, tailor.Person.Looks.Skin, height: 115);
        (float Y, float Radius)[] bands = [.. Spline.Even(6).Select((t, i) => (205 - 105 * t, (i % 2 == 0 ? 44f : 50) - 6 * t))];
        // The radii alternate, 44 and then 49, and shrink towards the ankle, which makes ridges
        // like wound linen. The bands reach down to 100 and so cover the upper edge of the foot at
        // 115.
        tailor.Shape.Leg(tailor.Felt(s_white, Anatomy.Leg), 6, 6, bands);
    }

    /// <summary>Low shoes with a strap round the ankle.</summary>
    static void Slipper(Tailor tailor)
    {
        var leather = tailor.Leather(tailor.Person.Leather, Anatomy.Leg);
        tailor.Shape.OnFoot(() =>
        {
            tailor.Sculpture.Wrap(9, 4, tailor.Felt(tailor.Attire.Legs ?? s_white, Anatomy.Leg), s_foot);
            // The upper edge is slightly narrower than the sock and sinks into it, while the lower
            // sections are wider and cover it.
            tailor.Sculpture.Wrap(9, 2, leather, [new(50, 42, 80, 51), new(38, 50, 106, 53), new(16, 52, 117, 54)]);
            tailor.Sculpture.Wrap(8, 2, leather, [new(93, 39, 46, 43), new(84, 43, 55, 47), new(75, 42, 62, 47)]);
            Sole(tailor, tailor.Person.Leather.Darker(0.45f));
        });
    }

    /// <summary>
    /// The top section is narrower than the foot and hides inside it. Below, the sole is 53 where
    /// the foot is 46, so a rim stands out all round.
    /// </summary>
    static void Sole(Tailor tailor, SKColor color) => tailor.Sculpture.Wrap(8, 2, tailor.Felt(color, Anatomy.Leg), [new(20, 40, 100, 42), new(18, 53, 121, 57), new(0, 52, 119, 56)]);
}
