/*
 * Adds this character's own layers to a battle picture: an arm, the braid, then flying pages and
 * the book with four fingers. Each override only hands painters to the picture, and within InFront
 * the pages go in ahead of the book.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 reads aloud, and the pages fly.</summary>
sealed class TsuzuriInBattle() : PersonInBattle(Cast.Tsuzuri, new(0x9c, 0xc4, 0xff), new(0x3c, 0x68, 0xa8), new(906, 216, -8, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Whisper, 0.66f, 0.2f) { Gaze = (5, 5) };

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
        PaintArm(canvas, new(new(1050, 430), new(1176, 566), new(1080, 650))));

    protected override void Before(LayeredPicture picture) => picture.Add(canvas =>
        Braid.Paint(canvas, "M990 300 C1050 380 1130 370 1226 300", Looks.Hair, new SKColor(0xd0, 0x40, 0x48)));

    protected override void InFront(LayeredPicture picture)
    {
        picture.Add(canvas =>
        {
            // Each tuple places one page by x, y, turn and size. The outline in Page is 58 units
            // wide, so at 0.8 it comes out about 46 wide.
            foreach (var (x, y, turn, size) in ((float, float, float, float)[])
                [(690, 76, -8, 0.8f), (586, 166, 24, 0.9f), (650, 248, -22, 1.12f), (752, 178, 12, 0.95f), (1066, 50, 14, 0.8f), (1136, 106, -18, 1.05f), (1222, 196, 16, 1.2f)])
                Page(canvas, new(x, y, turn, size));
        });
        picture.Add(canvas =>
        {
            // This placement holds for the fingers, too: their coordinates are the book's own, and
            // they move along with it.
            canvas.Place(700, 424, -9, 0.84f);
            Weapons.Book(canvas);
            for (var i = 0; i < 4; i++)
            {
                // The four fingers start at x 24, 49, 74 and 99. The two in the middle reach up to
                // y 44, the outer ones to 52.
                using var finger = Ribbon.Limb(new(24 + i * 25, 118), 14, new(28 + i * 25, 52 - (i is 1 or 2 ? 8 : 0)), 12);
                canvas.Form(finger, Skin, 5, 5);
            }
        });
    }

    static void Page(SKCanvas canvas, Placement place)
    {
        // Save and Restore keep one page's placement from adding to the next, as all of them share
        // a canvas.
        canvas.Save();
        canvas.Place(place);
        canvas.Form("M-28 -34 C-10 -44 10 -26 30 -36 L28 34 C8 44 -10 26 -30 36 Z", Tone.Warm(new(0xff, 0xf8, 0xe8)), 6, 5);
        canvas.Stroke("M-18 -18 C-6 -24 8 -12 20 -18 M-18 -2 C-6 -8 8 4 20 -2 M-18 14 C-6 8 8 20 18 14", 3.4f, new(0x70, 0x80, 0xc0));
        canvas.Restore();
    }
}
