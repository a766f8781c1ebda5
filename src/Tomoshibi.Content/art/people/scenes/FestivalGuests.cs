using System.Collections.Concurrent;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Those who come to festivals and bouts. Places are full of them, so each is painted once and kept.</summary>
static class FestivalGuests
{
    // Pixels a body unit: enough for those who stand nearest to us.
    const float Sharpness = 0.34f;

    static readonly SKRect s_field = new(-420, -520, 420, 880);
    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    static readonly Light s_lanterns = Light.Ahead(new(0xff, 0xb8, 0x70));

    static readonly SKColor s_black = new(0x4c, 0x3c, 0x58);
    static readonly SKColor s_brown = new(0x88, 0x54, 0x48);
    static readonly SKColor s_grey = new(0xc0, 0xb8, 0xc8);
    static readonly SKColor s_gold = new(0xf0, 0xb4, 0x58);
    static readonly SKColor s_rose = new(0xe8, 0x70, 0x80);

    static readonly Guest[] s_guests =
    [
        new(s_black, Hairstyle.Bristles, Headgear.Headband, new(0x40, 0x58, 0xa8), s_gold, Needlework.Wave) { Adds = Fan },
        new(s_brown, Hairstyle.Bob, Headgear.None, new(0xc8, 0x48, 0x58), s_gold, Needlework.Petals) { HasBow = true, Wears = FoxMask },
        new(s_grey, Hairstyle.Veteran, Headgear.None, new(0xe4, 0xd8, 0xcc), new(0x70, 0x60, 0x90), Needlework.Diamond) { Wears = StrawHat },
        new(s_black, Hairstyle.Bun, Headgear.Hairpin, new(0x38, 0x88, 0x80), s_rose, Needlework.Leaf) { HasBow = true },
        new(s_brown, Hairstyle.Tousled, Headgear.None, new(0x88, 0x60, 0xb0), new(0xe8, 0xd8, 0xc0), Needlework.Crescent) { Adds = Fan },
        new(s_black, Hairstyle.Bob, Headgear.Ears, new(0x48, 0x68, 0xb8), s_rose, Needlework.Star) { HasBow = true },
        new(new(0xa8, 0x50, 0x40), Hairstyle.OneTail, Headgear.HairTie, new(0xd8, 0x68, 0x50), new(0xff, 0xe0, 0x98), Needlework.Petals) { HasBow = true },
        new(s_black, Hairstyle.Windswept, Headgear.Headband, new(0xe8, 0xdc, 0xd0), new(0xc0, 0x48, 0x50), Needlework.Wave),
        new(s_black, Hairstyle.TwoTails, Headgear.None, new(0xf0, 0xa8, 0xb0), new(0x80, 0x58, 0xa8), Needlework.Petals) { HasBow = true },
        new(s_grey, Hairstyle.Bun, Headgear.Hairpin, new(0x70, 0x60, 0x98), s_gold, Needlework.Crescent) { HasBow = true },
        new(s_brown, Hairstyle.Tousled, Headgear.None, new(0x38, 0x78, 0x70), s_gold, Needlework.Diamond) { Wears = FoxMask },
    ];

    static readonly (Reach Left, Reach Right)[] s_watching = [(Reach.Down, Reach.Before), (Reach.Before, Reach.Before), (Reach.Hip, Reach.Down), (Reach.Down, Reach.Down)];
    static readonly (Reach Left, Reach Right)[] s_dancing = [(Reach.Up, Reach.Up), (Reach.Wide, Reach.Up), (Reach.Up, Reach.Up), (Reach.Up, Reach.Wide)];

    // What hangs from an arm that is held up.
    static readonly Dictionary<Reach, string> s_hanging = new()
    {
        [Reach.Up] = "M188 -124 L250 -116 C272 -50 282 30 272 124 C240 142 188 140 158 122 L130 40 Z",
        [Reach.Wide] = "M392 -24 C402 50 402 110 392 176 C356 194 306 192 274 174 L232 60 Z",
    };

    static readonly ConcurrentDictionary<(int Guest, bool Dances), Lazy<SKImage>> s_fromBehind = [];
    static readonly ConcurrentDictionary<(int Guest, Face Face, SKColor Robe, bool AreArmsUp), Lazy<SKImage>> s_facing = [];

    /// <summary>From behind, on (0, 0), and about 120 units tall.</summary>
    public static void Draw(SKCanvas canvas, int number, bool dances) =>
        Draw(canvas, s_fromBehind.GetOrAdd((number % s_guests.Length, dances), static one => new(() => Paint(one.Guest, one.Dances))));

    /// <summary>With their face to the viewer, and as tall. They are seen small, so they are less sharp.</summary>
    /// <param name="robe">If not their own, such as that of a party.</param>
    public static void DrawFacing(SKCanvas canvas, int number, Face face, bool areArmsUp, SKColor? robe = null)
    {
        var guest = number % s_guests.Length;
        Draw(canvas, s_facing.GetOrAdd((guest, face, robe ?? s_guests[guest].Robe, areArmsUp), static one => new(() => PaintFacing(s_guests[one.Guest] with { Robe = one.Robe }, one.Face, one.AreArmsUp))));
    }

    static void Draw(SKCanvas canvas, Lazy<SKImage> guest)
    {
        canvas.Save();
        canvas.Scale(0.108f);
        canvas.Translate(0, -846);
        canvas.DrawImage(guest.Value, s_field, s_smooth);
        canvas.Restore();
    }

    static SKImage PaintFacing(Guest guest, Face face, bool areArmsUp)
    {
        var (robe, looks, skin) = (guest.Wardrobe, guest.Looks, Tone.Warm(Complexion.Fair));
        var head = new Head(looks, s_lanterns.Color);
        using var picture = new LayeredPicture(s_field.Width, s_field.Height, Sharpness / 2, s_lanterns, SKMatrix.CreateTranslation(-s_field.Left, -s_field.Top));
        picture.Add(canvas => Feet(canvas, skin));
        picture.Add(canvas => InHead(canvas, () => head.PaintBehind(canvas, isBlown: false)));
        picture.Add(canvas =>
        {
            Body.Neck(canvas, skin);
            robe.PaintTrunk(canvas);
        });
        foreach (var side in (float[])[-1, 1]) FromBehind.PaintArm(picture, robe, skin, areArmsUp ? Reach.Up : Reach.Down, side);
        picture.Add(canvas => InHead(canvas, () => head.PaintFace(canvas, face)), 0.35f);
        picture.Add(canvas => InHead(canvas, () =>
        {
            head.PaintHair(canvas);
            if (guest.Wears == StrawHat) canvas.At(-6, -84, 0, 0.9f, StrawHat);
        }), 0.8f, 0.25f);
        InHead(picture.Canvas, () => head.PaintBrows(picture.Canvas, face));
        return picture.Finish();

        static void InHead(SKCanvas canvas, Action paint) => canvas.At(-8, -184, 0, 1.06f, _ => paint());
    }

    static SKImage Paint(int number, bool dances)
    {
        var guest = s_guests[number];
        var (robe, looks) = (guest.Wardrobe, guest.Looks);
        var skin = Tone.Warm(looks.Skin);
        var arms = dances ? s_dancing : s_watching;
        var (left, right) = arms[number % arms.Length];
        using var picture = new LayeredPicture(s_field.Width, s_field.Height, Sharpness, s_lanterns, SKMatrix.CreateTranslation(-s_field.Left, -s_field.Top));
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
            guest.Adds?.Invoke(canvas);
        });
        picture.Add(canvas => canvas.At(0, -156, number % 3 * 5 - 5, 1.06f, head =>
        {
            HeadFromBehind.Paint(head, looks);
            guest.Wears?.Invoke(head);
        }));
        return picture.Finish();

        void Arms(bool isBefore)
        {
            foreach (var (reach, side) in ((Reach, float)[])[(left, -1), (right, 1)])
            {
                if (reach == Reach.Before != isBefore) continue;

                if (s_hanging.TryGetValue(reach, out var sleeve)) picture.Add(canvas => Hanging(canvas, robe, sleeve, side));
                FromBehind.PaintArm(picture, robe, skin, reach, side);
            }
        }
    }

    static void Hanging(SKCanvas canvas, SummerRobe robe, string outline, float side)
    {
        canvas.Save();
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

    /// <summary>Put into the sash.</summary>
    static void Fan(SKCanvas canvas) => canvas.At(58, 236, 24, 1, static fan =>
    {
        fan.Form("M-7 0 H7 V110 H-7 Z", new SKColor(0xc8, 0x98, 0x68), 4);
        fan.Form("M0 20 C-70 30 -92 -40 -76 -84 C-56 -128 56 -128 76 -84 C92 -40 70 30 0 20 Z", Tone.Warm(new(0xfa, 0xf0, 0xe0)), 9);
        using var sun = Brush.Circle(0, -50, 34);
        fan.Fill(sun, new SKColor(0xe0, 0x58, 0x58));
    });

    /// <summary>Turned to the back, where it looks at whoever stands in the queue behind.</summary>
    static void FoxMask(SKCanvas canvas)
    {
        canvas.Stroke("M-128 -50 C-60 -30 60 -30 128 -50", 9, new(0xc8, 0x40, 0x48));
        canvas.Form("M-92 -128 C-96 -90 -90 -60 -78 -30 C-60 20 -26 74 0 78 C26 74 60 20 78 -30 C90 -60 96 -90 92 -128 C70 -118 48 -100 34 -84 H-34 C-48 -100 -70 -118 -92 -128 Z", Tone.Warm(new(0xff, 0xf6, 0xea)), 12);
        foreach (var side in (float[])[-1, 1])
        {
            canvas.Form($"M{side * 80} -108 C{side * 80} -88 {side * 76} -74 {side * 70} -64 L{side * 50} -84 Z", new SKColor(0xe0, 0x58, 0x58), 0, 0);
            canvas.Stroke($"M{side * 58} -34 C{side * 44} -40 {side * 30} -30 {side * 20} -14", 9, new(0x50, 0x28, 0x38));
            canvas.Stroke($"M{side * 50} 2 L{side * 26} 12 M{side * 40} 22 L{side * 22} 26", 6, new(0xe0, 0x58, 0x58));
        }

        canvas.Ball(0, 52, 11, new SKColor(0x50, 0x28, 0x38), 0);
        canvas.Stroke("M0 -62 V-34", 10, new(0xe0, 0x58, 0x58));
    }

    static void StrawHat(SKCanvas canvas)
    {
        Tone straw = new SKColor(0xe8, 0xbc, 0x78);
        using var hat = Brush.Path("M-206 -8 C-130 -44 -70 -166 0 -186 C70 -166 130 -44 206 -8 C120 44 -120 44 -206 -8 Z");
        canvas.Form(hat, straw, 16);
        canvas.Within(hat, _ =>
        {
            for (var i = -6; i <= 6; i++) canvas.Stroke($"M{i * 4} -186 C{i * 14} -120 {i * 26} -50 {i * 34} 40", 4, straw.Shade.WithAlpha(170));
            canvas.Stroke("M-120 -60 C-60 -30 60 -30 120 -60", 16, new(0xb8, 0x48, 0x58));
        });
    }

    /// <param name="Motif">Printed on the robe.</param>
    sealed record Guest(SKColor Hair, Hairstyle Style, Headgear Headgear, SKColor Robe, SKColor Sash, string Motif)
    {
        public bool HasBow { get; init; }

        public SummerRobe Wardrobe => new(Robe, Sash, Motif, HasBow, HasBow ? 0.92f : 1.04f);

        public Looks Looks => new(Complexion.Fair, Hair, s_brown, Sash, Sash, Style, Headgear);

        /// <summary>On the head, in its units.</summary>
        public Action<SKCanvas>? Wears { get; init; }

        /// <summary>At the sash.</summary>
        public Action<SKCanvas>? Adds { get; init; }
    }
}
