using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What skills do, each as a sign of light on a dark seal.</summary>
static class SkillPictures
{
    static readonly (int Id, SKColor Color, string Sign)[] s_signs =
    [
        (1, new(0xff, 0xa0, 0x50), "M-130 110 C-60 60 60 -60 124 -140 C110 -40 40 70 -130 110 Z M-60 130 C0 110 80 40 120 -30 C116 50 50 120 -60 130 Z"),
        (2, new(0xff, 0xd0, 0x60), "M130 -130 L100 -20 L62 -52 L-60 80 L-70 140 L-102 114 L-140 104 L-92 62 L-82 48 L52 -62 L20 -100 Z"),
        (3, new(0xff, 0x70, 0x50), "M0 -140 L28 -60 L110 -100 L70 -22 L146 10 L64 40 L90 124 L16 78 L-26 146 L-42 62 L-130 80 L-76 12 L-140 -46 L-54 -46 L-60 -130 Z"),
        (4, new(0xa0, 0x80, 0xff), "M0 -140 L24 -30 L136 0 L24 30 L0 140 L-24 30 L-136 0 L-24 -30 Z M90 -110 L98 -78 L130 -70 L98 -62 L90 -30 L82 -62 L50 -70 L82 -78 Z"),
        (5, new(0x70, 0xe8, 0xa0), "M-36 -136 H36 V-36 H136 V36 H36 V136 H-36 V36 H-136 V-36 H-36 Z"),
        (6, new(0xff, 0x90, 0x40), "M0 -144 L110 -30 H54 V60 H-54 V-30 H-110 Z M-54 84 H54 V112 H-54 Z M-54 124 H54 V142 H-54 Z"),
        (7, new(0x70, 0x90, 0xe0), "M0 144 L110 30 H54 V-60 H-54 V30 H-110 Z M-54 -84 H54 V-112 H-54 Z M-54 -124 H54 V-142 H-54 Z"),
        (8, new(0x80, 0xc8, 0xff), "M0 -144 C40 -116 80 -106 122 -106 C126 10 96 100 0 146 C-96 100 -126 10 -122 -106 C-80 -106 -40 -116 0 -144 Z"),
        (9, new(0xc0, 0x70, 0xe0), "M0 -130 C80 -130 120 -80 116 -16 C114 20 96 40 70 52 V110 H30 V76 H14 V110 H-14 V76 H-30 V110 H-70 V52 C-96 40 -114 20 -116 -16 C-120 -80 -80 -130 0 -130 Z M-76 -20 C-76 20 -20 20 -24 -20 C-30 -50 -76 -50 -76 -20 Z M76 -20 C76 20 20 20 24 -20 C30 -50 76 -50 76 -20 Z"),
        (10, new(0x80, 0xf0, 0xd0), "M-140 -20 H60 C100 -20 100 -90 56 -90 C30 -90 24 -70 24 -60 H-6 C-6 -90 20 -120 60 -120 C140 -120 140 10 60 10 H-140 Z M-100 40 H80 C140 40 140 130 70 130 C40 130 20 110 20 90 H50 C50 100 60 104 70 104 C98 104 98 66 76 66 H-100 Z"),
        (11, new(0xff, 0x80, 0x30), "M0 -150 C24 -90 110 -40 110 40 C110 110 60 144 0 144 C-60 144 -110 110 -110 44 C-110 0 -78 -24 -62 -58 C-46 -40 -40 -26 -32 -10 C-36 -70 -20 -120 0 -150 Z"),
        (12, new(0xc8, 0xe0, 0xff), "M0 -146 L34 -46 L140 -46 L54 16 L86 118 L0 56 L-86 118 L-54 16 L-140 -46 L-34 -46 Z"),
    ];

    public static IEnumerable<IconPicture> All => s_signs.Select(sign => new IconPicture(
        new(ResourceNames.SkillIcon(sign.Id), 96, 96, 0, (canvas, _) => Paint(canvas, new(0, 0, 96, 96), seal => Seal(seal, sign.Sign, sign.Color))),
        UIIconData.TYPE.SKILLICON));

    static void Seal(SKCanvas canvas, string sign, SKColor color)
    {
        using var plate = Brush.Box(new(-190, -190, 190, 190), 56);
        canvas.Fill(plate, Brush.Down(plate.Bounds, color.Darker(0.62f), color.Darker(0.82f)));
        canvas.Glow(0, 0, 200, color, 0.6f);
        canvas.BrassEdge(plate, 16);
        canvas.Scale(0.86f);
        using var light = Brush.Path(sign);
        light.FillType = SKPathFillType.EvenOdd;
        canvas.Stroke(light, 22, color.WithAlpha(150), 12);
        canvas.Stroke(light, 9, color.Darker(0.7f));
        canvas.Fill(light, Brush.Down(light.Bounds, SKColors.White, color.Lighter(0.25f)));
    }
}
