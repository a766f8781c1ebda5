/*
 * Shapes neckwear from felt and adds it to the tailor's sculpture, either wound round the neck or
 * as two ends hanging behind.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Models;

/// <summary>Wound round the neck, with one end on the chest.</summary>
static class Scarf
{
    public static void Wind(Tailor tailor, SKColor color)
    {
        var look = tailor.Felt(color, Anatomy.Trunk);
        // The cosine repeats after 90 degrees, so four ridges go round; the shift of 60 degrees
        // from top to bottom slants them like wound cloth.
        tailor.Sculpture.Wrap(14, 4, look, [new(786, 70, 70, 72), new(772, 108, 106, 104), new(740, 124, 120, 116), new(706, 92, 84, 88)],
            swell: (angle, v) => 0.06f * MathF.Cos((angle + v * 60) * MathF.PI / 45));
        // Starts at height 730, inside the winding's 786 to 706, so the end seems to come out of
        // it.
        tailor.Sculpture.Tube(4, 4, look with { Follow = Anatomy.Torso }, [new(-52, 730, 108), new(-62, 680, 120), new(-74, 610, 122), new(-84, 540, 112)], [18, 30, 36, 42], 0.25f, Vector3.UnitZ);
    }

    /// <summary>Two long ends that swing behind the back.</summary>
    public static void Fly(Tailor tailor, SKColor color)
    {
        var end = tailor.Felt(color, Follows.Chain(Anatomy.Scarf.Bones));
        Vector3[] way = [.. Anatomy.Scarf.Bones.Select((bone, i) => bone.Position + new Vector3(36 + 20 * i, 0, 0)), Anatomy.Scarf.End + new Vector3(104, -30, 0)];
        tailor.Sculpture.Tube(4, 6, end, way, [26, 46, 60, 72], 0.2f, Vector3.UnitZ);
        // Offsets undo the sideways shift above: 36 - 40 = -4, 56 - 86 = -30, 76 - 130 = -54, so
        // the ends spread apart. Needs at least two bones.
        tailor.Sculpture.Tube(4, 4, end, [way[0] - new Vector3(40, 0, 0), way[1] - new Vector3(86, 10, -6), way[2] - new Vector3(130, -20, -6)], [24, 44, 60], 0.2f, Vector3.UnitZ);
    }
}
