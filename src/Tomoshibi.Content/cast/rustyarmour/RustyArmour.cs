/*
 * Paints the armour from back to front, so the order of the calls decides what covers what. The
 * ember glow and the trunk with its laced rows come first, then the shoulder plates, the helmet
 * over them, and last the moss. Trunk and shoulders get their laces from the same local function,
 * Lacing.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content;

/// <summary>Nobody is in it but the fire of loyalty, which still keeps watch.</summary>
sealed partial class RustyArmour() : Monster(3000500, "佐吉")
{
    public override void Paint(SKCanvas canvas)
    {
        SKColor steel = new(0x80, 0x7c, 0x94), dark = new(0x28, 0x22, 0x38), cord = new(0xc0, 0x4c, 0x40);
        canvas.Glow(0, 20, 200, Firelight.Ember, 0.45f);
        canvas.Body("M-92 96 H92 L112 250 H-112 Z", steel.Darker(0.25f), dark, 4, 14, 0);
        canvas.Warm("M-92 96 H92 L112 250 H-112 Z", 0, 96, 110, Firelight.Ember, 0.9f);
        // Every row lies 26 lower and reaches 4 further out on both sides, from 98 at the top to
        // 110 at the bottom, to follow the flare of the trunk.
        for (var i = 0; i < 4; i++) Lacing($"M{-98 - i * 4} {136 + i * 26} C-50 {142 + i * 26} 50 {142 + i * 26} {98 + i * 4} {136 + i * 26}", 7);
        foreach (var side in new[] { -1, 1 })
        {
            // Without the restore below, the mirroring of the left side would stay on for the
            // right side and for the helmet.
            canvas.Save();
            canvas.Scale(side, 1);
            // Plates of the shoulder, from the lowest up.
            for (var i = 3; i >= 0; i--)
            {
                var (near, far, y) = (74 + i * 8, 150 + i * 10, 92 + i * 28);
                var plate = $"M{near} {y + 4} C{near + 24} {y - 12} {far - 30} {y - 8} {far} {y + 14} L{far + 6} {y + 46} C{far - 30} {y + 28} {near + 30} {y + 26} {near + 4} {y + 36} Z";
                canvas.Body(plate, steel.Lighter(0.1f), dark.Lighter(0.12f), 3.4f, 8, 3);
                // The number is different for all eight plates: 1, 4, 7, 10 on the left and 3, 6,
                // 9, 12 on the right.
                canvas.Rust(plate, i * 3 + side + 2);
                Lacing($"M{near + 6} {y + 24} C{near + 30} {y + 14} {far - 30} {y + 16} {far - 2} {y + 33}", 5);
            }

            canvas.Restore();
        }

        GuardHelmet.Paint(canvas, isInhabited: true, isWhole: false);
        // Moss, and the little that grows where one stands still for years.
        canvas.Body("M-126 112 C-118 98 -104 104 -98 96 C-88 92 -82 104 -74 104 C-78 116 -118 122 -126 112 Z", new(0x8c, 0xb0, 0x60), new(0x38, 0x60, 0x48), 2.4f, 4, 0);
        Line(canvas, "M-102 100 C-104 84 -112 76 -116 70 M-102 92 C-98 82 -92 78 -86 78", 3, new(0x7c, 0xa8, 0x5c));
        // The two balls sit on the upper ends of the stalks just drawn, so they move with them.
        foreach (var (x, y) in new[] { (-116f, 68f), (-85, 77) }) canvas.Ball(x, y, 5.4f, new SKColor(0xff, 0xf0, 0xc0), 2);

        void Lacing(string way, float width)
        {
            // The dark line is 3 wider than the rope, which leaves a rim of 1.5 on either side.
            Line(canvas, way, width + 3, dark.Darker(0.4f));
            Rope(canvas, way, width, cord.Darker(0.45f), cord.Lighter(0.1f));
        }
    }
}
