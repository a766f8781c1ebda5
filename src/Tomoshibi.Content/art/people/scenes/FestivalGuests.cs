/*
 * Draws numbered guests into scenes, from behind or from the front. Who turns a number into a
 * guest and a robe, and that pair, with pose, light and sharpness, is the key of a cached picture.
 * Paint and PaintFacing build such a picture from back to front between Empty and Finish, at a
 * size that is the same for everybody; the private Draw then scales, mirrors and places it.
 * Pictures stay in the two static dictionaries, which all callers share.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Those who come to festivals and bouts. Places are full of them, so each is painted once and kept.</summary>
static class FestivalGuests
{
    // Pixels a body unit: enough for those who stand nearest to us, and for all others.
    const float Near = 0.34f, Far = 0.17f;

    /// <summary>
    /// The part of the body's units that a picture holds, 840 by 1400. Empty and Draw both rely on
    /// it; what is drawn beyond it is lost.
    /// </summary>
    static readonly SKRect s_field = new(-420, -520, 420, 880);
    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    static readonly Wear[] s_robes =
    [
        new(new(0x40, 0x58, 0xa8), new(0xf0, 0xb4, 0x58), Needlework.Wave),
        new(new(0xe0, 0x60, 0x60), new(0xff, 0xe0, 0x98), Needlework.Petals),
        new(new(0x88, 0x60, 0xb0), new(0xe8, 0xd8, 0xc0), Needlework.Crescent),
        new(new(0xe8, 0xdc, 0xd0), new(0xc0, 0x48, 0x50), Needlework.Leaf),
        new(new(0x38, 0x88, 0x80), new(0xe8, 0x70, 0x80), Needlework.Leaf),
        new(new(0xf0, 0xa8, 0xb0), new(0x80, 0x58, 0xa8), Needlework.Petals),
        new(new(0xe0, 0xa0, 0x48), new(0x58, 0x50, 0x98), Needlework.Diamond),
    ];

    /// <summary>
    /// Chosen by the guest's index, so somebody keeps their pose in each robe.
    /// </summary>
    static readonly (Reach Left, Reach Right)[] s_watching = [(Reach.Down, Reach.Before), (Reach.Before, Reach.Before), (Reach.Hip, Reach.Down), (Reach.Down, Reach.Down)];
    static readonly (Reach Left, Reach Right)[] s_dancing = [(Reach.Up, Reach.Up), (Reach.Wide, Reach.Up), (Reach.Up, Reach.Up), (Reach.Up, Reach.Wide)];

    // What hangs from an arm that is held up.
    static readonly Dictionary<Reach, string> s_hanging = new()
    {
        [Reach.Up] = "M188 -124 L250 -116 C272 -50 282 30 272 124 C240 142 188 140 158 122 L130 40 Z",
        [Reach.Wide] = "M392 -24 C402 50 402 110 392 176 C356 194 306 192 274 174 L232 60 Z",
    };

    /// <summary>
    /// The key must hold all that the painting depends on; anything left out would show one guest
    /// the picture of another. GetOrAdd may make a second Lazy when threads meet, but only the
    /// stored one is asked for its value, so each picture is painted once.
    /// </summary>
    static readonly ConcurrentDictionary<(int Guest, Wear Wear, bool Dances, PlaceLight Light, float Sharpness), Lazy<SKImage>> s_fromBehind = [];
    static readonly ConcurrentDictionary<(int Guest, Wear Wear, Face Face, bool AreArmsUp, bool LooksRight, PlaceLight Light, float Sharpness), Lazy<SKImage>> s_facing = [];

    /// <summary>From behind, on (0, 0); grown-ups are about 120 units tall.</summary>
    /// <param name="number">Who it is, and in which robe.</param>
    /// <param name="isLitFromRight">Else light that comes from one side comes from the left.</param>
    public static void Draw(SKCanvas canvas, int number, bool dances, PlaceLight light, bool isLitFromRight)
    {
        var (guest, robe) = Who(number);
        // The side of the light is not in the key: Draw mirrors the one picture, which is lit from
        // the left.
        Draw(canvas, guest, isLitFromRight, s_fromBehind.GetOrAdd((guest, s_robes[robe], dances, light, SharpnessOn(canvas)),
            static one => new(() => Paint(FestivalGuest.All[one.Guest], one.Guest, one.Wear, one.Dances, one.Light, one.Sharpness))));
    }

    /// <summary>With their face to the viewer, and as tall. They look towards the light.</summary>
    /// <param name="robe">If not their own, such as that of a party.</param>
    public static void DrawFacing(SKCanvas canvas, int number, Face face, bool areArmsUp, PlaceLight light, bool looksRight = false, SKColor? robe = null)
    {
        // With a robe given, the number is first reduced to the guest. Sash and motif are then the
        // same each time, and numbers 5 and 17 share one picture.
        var (guest, own) = Who(robe is null ? number : number % FestivalGuest.All.Length);
        var wear = robe is { } cloth ? s_robes[own] with { Cloth = cloth } : s_robes[own];
        Draw(canvas, guest, looksRight, s_facing.GetOrAdd((guest, wear, face, areArmsUp, looksRight, light, SharpnessOn(canvas)),
            static one => new(() => PaintFacing(FestivalGuest.All[one.Guest], one.Wear, one.Face, one.AreArmsUp, one.LooksRight, one.Light, one.Sharpness))));
    }

    /// <summary>How high a bench somebody needs to see as much as grown-ups do.</summary>
    public static float Bench(int number) => MathF.Max(0, 1 - FestivalGuest.All[number % FestivalGuest.All.Length].Tall) * 90;

    /// <summary>Everybody has two robes, so that we needn't paint too many.</summary>
    static (int Guest, int Robe) Who(int number)
    {
        // With 12 guests and 7 robes, number 5 is guest 5 in robe 5, number 17 the same guest in
        // robe (5 + 3) % 7 = 1, and number 29 is like 5 again. Numbers must not be negative, as
        // their remainder would be no index.
        var guest = number % FestivalGuest.All.Length;
        return (guest, (guest + number / FestivalGuest.All.Length % 2 * 3) % s_robes.Length);
    }

    /// <summary>
    /// Read before Draw scales the canvas. Only two results are possible, which limits the cache to
    /// two sizes of each picture.
    /// </summary>
    static float SharpnessOn(SKCanvas canvas) => MathF.Abs(canvas.TotalMatrix.ScaleY) > 0.66f ? Near : Far;

    static void Draw(SKCanvas canvas, int number, bool isMirrored, Lazy<SKImage> picture)
    {
        var guest = FestivalGuest.All[number];
        canvas.Save();
        canvas.Scale(0.108f * guest.Tall);
        canvas.Scale(isMirrored ? -guest.Wide : guest.Wide, 1);
        // Points pass through this first, then through the scales above: y = 846, at the sandals,
        // lands on 0, whatever Tall is.
        canvas.Translate(0, -846);
        canvas.DrawImage(picture.Value, s_field, s_smooth);
        canvas.Restore();
    }

    static SKImage PaintFacing(FestivalGuest guest, Wear wear, Face face, bool areArmsUp, bool isTurned, PlaceLight light, float sharpness)
    {
        Costume costume = Robe(guest, wear);
        // Draw will mirror this picture, so the costume is turned beforehand; the view from behind
        // has no such step.
        if (isTurned) costume = costume.Turned;
        var (looks, skin) = (guest.Looks, Tone.Warm(guest.Looks.Skin));
        var head = new Head(looks, light.Edges.Color);
        using var picture = Empty(light, sharpness);
        picture.Add(canvas => Feet(canvas, skin));
        picture.Add(canvas => InHead(canvas, () => head.PaintBehind(canvas, isBlown: false)));
        picture.Add(canvas =>
        {
            Body.Neck(canvas, skin);
            costume.PaintTrunk(canvas);
        });
        foreach (var side in (float[])[-1, 1]) FromBehind.PaintArm(picture, costume, skin, areArmsUp ? Reach.Up : Reach.Down, side);
        picture.Add(canvas => InHead(canvas, () => head.PaintFace(canvas, face)), 0.35f);
        picture.Add(canvas => InHead(canvas, () =>
        {
            head.PaintHair(canvas);
            guest.Wears?.Invoke(canvas, false);
        }), 0.8f, 0.25f);
        // After the hair, so that it doesn't cover the brows.
        InHead(picture.Canvas, () => head.PaintBrows(picture.Canvas, face));
        return Finish(picture, light);

        // Keeps the chin in place for each size: y = 158 in the head lands on -16, whether
        // HeadSize is 1.06 or 1.36.
        void InHead(SKCanvas canvas, Action paint) => canvas.At(-8, -16 - 158 * guest.HeadSize, 0, guest.HeadSize, _ => paint());
    }

    static SKImage Paint(FestivalGuest guest, int number, Wear wear, bool dances, PlaceLight light, float sharpness)
    {
        var (robe, looks) = (Robe(guest, wear), guest.Looks);
        var skin = Tone.Warm(looks.Skin);
        var arms = dances ? s_dancing : s_watching;
        var (left, right) = arms[number % arms.Length];
        using var picture = Empty(light, sharpness);
        picture.Add(canvas => Feet(canvas, skin));
        Arms(isBefore: true);
        picture.Add(canvas =>
        {
            canvas.Form("M-42 -130 V10 H42 V-130 Z", skin, 8, 5);
            robe.PaintBack(canvas);
        });
        Arms(isBefore: false);
        picture.Add(canvas =>
        {
            robe.PaintOverBack(canvas);
            guest.InSash?.Invoke(canvas);
        });
        // The tilt is -5, 0 or 5 by the guest's index, so a crowd doesn't hold its heads alike.
        picture.Add(canvas => canvas.At(0, -147 * guest.HeadSize, number % 3 * 5 - 5, guest.HeadSize, head =>
        {
            HeadFromBehind.Paint(head, looks);
            guest.Wears?.Invoke(head, true);
        }));
        return Finish(picture, light);

        void Arms(bool isBefore)
        {
            foreach (var (reach, side) in ((Reach, float)[])[(left, -1), (right, 1)])
            {
                // Arms runs twice, and each arm passes here in just one run: those held before the
                // body are painted ahead of the back, which then hides them, and the others after
                // it.
                if (reach == Reach.Before != isBefore) continue;

                if (s_hanging.TryGetValue(reach, out var sleeve)) picture.Add(canvas => Hanging(canvas, robe, sleeve, side));
                FromBehind.PaintArm(picture, robe, skin, reach, side);
            }
        }
    }

    static SummerRobe Robe(FestivalGuest guest, Wear wear) => new(wear.Cloth, wear.Sash, wear.Motif, guest.HasBow, guest.Waist);

    static LayeredPicture Empty(PlaceLight light, float sharpness) =>
        new(s_field.Width, s_field.Height, sharpness, light.Edges, SKMatrix.CreateTranslation(-s_field.Left, -s_field.Top));

    static SKImage Finish(LayeredPicture picture, PlaceLight light)
    {
        // Comes after all layers, so that one light falls across the whole figure, from lit on the
        // left to shaded on the right.
        picture.Tint(Brush.Across(new(-150, -200, 190, 0), light.Lit, Palette.Mix(light.Lit, light.Shaded, 0.4f), light.Shaded));
        return picture.Finish();
    }

    static void Hanging(SKCanvas canvas, SummerRobe robe, string outline, float side)
    {
        canvas.Save();
        // The outlines are drawn for the right arm; a side of -1 mirrors them for the left.
        canvas.Scale(side, 1);
        using (var sleeve = Brush.Path(outline))
        {
            canvas.Form(sleeve, robe.Cloth, 14);
            canvas.Within(sleeve, _ => robe.Print(canvas, sleeve.Bounds));
        }

        canvas.Restore();
    }

    /// <summary>In sandals of wood.</summary>
    static void Feet(SKCanvas canvas, Tone skin)
    {
        foreach (var x in (float[])[-50, 50])
        {
            canvas.Form($"M{x - 24} 760 L{x - 20} 812 C{x - 34} 836 {x + 34} 836 {x + 20} 812 L{x + 24} 760 Z", skin, 8);
            canvas.Form($"M{x - 38} 826 H{x + 38} V842 H{x + 26} V858 H{x - 26} V842 H{x - 38} Z", new SKColor(0xb0, 0x78, 0x58), 6);
        }
    }

    /// <param name="Motif">Printed on the cloth.</param>
    readonly record struct Wear(SKColor Cloth, SKColor Sash, string Motif);
}
