/*
 * Paints staffs, a hammer, things that shoot and a book around an origin that the caller has
 * placed, turned and scaled. Shapes are laid from back to front, so collars, bindings and stones
 * come after the parts whose joints they cover. Outlines of bars and rings are made by stroking
 * the same path again, narrower and brighter. Most colours are fixed; the light passed in tints
 * balls, ribbons and highlights, and the book takes none.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

static partial class Weapons
{
    /// <summary>A ring of brass with a ball of water in it.</summary>
    public static void Staff(SKCanvas canvas, SKColor light)
    {
        Shaft(canvas, -240, 800, 19, s_wood);
        Streamers(canvas, light.Lighter(0.6f), 16, "M6 -232 C60 -250 70 -180 150 -170", "M4 -226 C50 -230 60 -150 128 -110");
        canvas.Stroke("M0 -398 L0 -262 M-68 -330 L68 -330", 9, Tone.Brass.Line);
        canvas.Stroke("M0 -398 L0 -262 M-68 -330 L68 -330", 5, Tone.Brass.Color);
        // Three strokes on one circle make a rounded ring: 20 and 14 leave 3 units of dark line on
        // either side, and the 4 in the middle is the shine.
        using (var ring = Brush.Circle(0, -330, 66))
        {
            canvas.Stroke(ring, 20, Tone.Brass.Line);
            canvas.Stroke(ring, 14, Tone.Brass.Color);
            canvas.Stroke(ring, 4, Tone.Brass.Color.Lighter(0.55f));
        }

        canvas.Ball(0, -330, 32, Palette.Mix(light, new(0x1c, 0x84, 0xe0), 0.35f), 5);
        canvas.Ball(-68, -330, 10, Tone.Brass);
        canvas.Ball(68, -330, 10, Tone.Brass);
        // Hides where the ring, whose lowest point is about -254, meets the shaft's top at -240,
        // as well as the roots of the streamers.
        canvas.Form("M-22 -270 H22 L16 -226 H-16 Z", Tone.Brass, 7, 5);
    }

    /// <summary>A moon that holds a small evening in its arm.</summary>
    public static void MoonStaff(SKCanvas canvas, SKColor light)
    {
        Shaft(canvas, -240, 800, 18, new SKColor(0x74, 0x5c, 0x98));
        Streamers(canvas, light.Lighter(0.45f), 14, "M6 -226 C34 -244 50 -196 92 -206", "M4 -220 C34 -222 40 -160 78 -138");
        canvas.Form("M40 -410 C-50 -420 -96 -330 -50 -262 C-20 -220 40 -222 66 -258 C20 -250 -20 -276 -20 -324 C-20 -366 6 -396 40 -410 Z", Tone.Brass, 12, 5);
        // Sits in the opening of the crescent, whose inner edge bulges to about -20 on the left;
        // the moon's tips at (40, -410) and (66, -258) reach round it.
        canvas.Ball(27, -328, 27, light.Darker(0.06f), 5);
        canvas.Form("M-22 -262 H18 L14 -222 H-14 Z", Tone.Brass, 7, 5);
    }

    public static void Hammer(SKCanvas canvas, SKColor light)
    {
        Shaft(canvas, -210, 130, 25, s_wood);
        Grip(canvas, -50, 130, 27, new SKColor(0xa8, 0x48, 0x40), s_paper.Color);
        // Its lower edge at -196 covers the shaft's top at -210, so the head has to come after the
        // shaft. The sun's centre, -274, is the middle between -352 and -196.
        using var head = Brush.Path("M-118 -352 H118 C130 -316 130 -236 118 -196 H-118 C-130 -236 -130 -316 -118 -352 Z");
        canvas.Form(head, Tone.Brass, 16);
        canvas.Within(head, _ => canvas.Stroke("M-118 -330 H118 M-118 -218 H118", 5, light.Lighter(0.6f)));
        var cap = (Tone)new SKColor(0xd4, 0x50, 0x44);
        canvas.Form("M-124 -362 H-100 C-112 -320 -112 -230 -100 -186 H-124 C-140 -230 -140 -320 -124 -362 Z", cap, 8, 5);
        canvas.Form("M124 -362 H100 C112 -320 112 -230 100 -186 H124 C140 -230 140 -320 124 -362 Z", cap, 8, 5);
        using (var rays = Brush.Star(0, -274, 50, 35, 14))
        {
            // The rays are stroked before the fill, which leaves only the outer half of the line.
            // The sun below is filled first and keeps the whole width of its rim.
            canvas.Stroke(rays, 5, new(0xa8, 0x60, 0x20));
            canvas.Fill(rays, light.Lighter(0.5f));
        }

        using var sun = Brush.Circle(0, -274, 26);
        canvas.Fill(sun, SKColors.White);
        canvas.Stroke(sun, 5, new(0xff, 0xc0, 0x40));
    }

    /// <summary>A barrel for fireworks.</summary>
    public static void Gun(SKCanvas canvas, SKColor light)
    {
        canvas.Stroke("M-24 -40 C-62 -34 -56 22 -20 16", 12, Tone.Brass.Line);
        canvas.Stroke("M-24 -40 C-62 -34 -56 22 -20 16", 7, Tone.Brass.Color);
        canvas.Form("M-22 -70 H24 C24 10 40 70 76 150 L22 158 C-10 90 -24 10 -22 -70 Z", s_wood, 12);
        using (var barrel = Brush.Path("M-32 -64 L-42 -390 H42 L32 -64 Z"))
        {
            canvas.Form(barrel, new SKColor(0x4c, 0x54, 0x7c), 22);
            canvas.Within(barrel, _ => canvas.Stroke("M-24 -60 L-30 -400", 6, SKColors.White.WithAlpha(110)));
        }

        // Here width is half the band's width. Each band stands out some 6 or 7 units beyond the
        // barrel, which widens towards the muzzle: at -90 the barrel is about 33 to a side and the
        // band 40. The control points lie 6 lower than the ends, so the bands sag by 4.5 in the
        // middle and look wrapped round.
        foreach (var (y, width) in ((float, float)[])[(-90, 40), (-200, 42), (-306, 46)])
            canvas.Form($"M{-width} {y - 13} C{-width / 2} {y - 7} {width / 2} {y - 7} {width} {y - 13} L{width} {y + 13} C{width / 2} {y + 19} {-width / 2} {y + 19} {-width} {y + 13} Z", Tone.Brass, 9, 5);
        canvas.Form("M-50 -396 L-44 -346 C-22 -338 22 -338 44 -346 L50 -396 Z", Tone.Brass, 10, 5);
        canvas.Form("M-50 -396 C-50 -416 50 -416 50 -396 C50 -376 -50 -376 -50 -396 Z", Tone.Brass, 0, 5);
        // The dark opening goes over the brass rim and is smaller, 40 against 50 to a side, so
        // that a ring of brass remains.
        canvas.Form("M-40 -396 C-40 -408 40 -408 40 -396 C40 -384 -40 -384 -40 -396 Z", new SKColor(0x28, 0x1c, 0x38), 0, 0);
        canvas.Ball(0, -146, 15, Palette.Mix(light, new(0xff, 0xa0, 0x30), 0.6f));
        canvas.Form("M26 -74 C52 -90 62 -70 52 -56 L28 -46 Z", Tone.Brass, 5, 4);
    }

    /// <summary>A crossbow that shoots stars.</summary>
    public static void Crossbow(SKCanvas canvas, SKColor light)
    {
        canvas.Form("M-17 -290 H17 L22 150 H-22 Z", s_wood, 10);
        // The string is drawn back to (0, -104), where the bolt starts; the two points have to
        // stay the same. The bow, painted next, covers the string's ends.
        canvas.Stroke("M-176 -176 L0 -104 L176 -176", 4, SKColors.White);
        // The sine makes the bow 14 wide at both ends and 38 in the middle.
        using (var bow = Ribbon.Along("M-184 -180 C-120 -290 120 -290 184 -180", t => 14 + 24 * MathF.Sin(MathF.PI * t)))
        {
            canvas.Form(bow, new SKColor(0x4c, 0x6c, 0xd8), 9);
            canvas.Within(bow, _ => canvas.Stroke("M-180 -186 C-116 -296 116 -296 180 -186", 4, light.Lighter(0.5f)));
        }

        canvas.Stroke("M0 -104 L0 -330", 12, ((Tone)light).Line);
        canvas.Stroke("M0 -104 L0 -330", 7, light.Lighter(0.75f));
        using (var star = Brush.Star(0, -344, 58, 26)) canvas.Form(star, Tone.Warm(light.Lighter(0.6f)) with { Shade = light }, 9, 5);
        canvas.Form("M-28 -276 H28 L22 -234 H-22 Z", Tone.Brass, 8, 5);
        canvas.Ball(0, -206, 12, light);
    }

    /// <summary>A bow with its grip at (0, 0). Its string belongs to whoever draws it.</summary>
    public static void Bow(SKCanvas canvas, SKColor light)
    {
        // Both limbs start 10 units beyond the centre, so they overlap under the grip, and narrow
        // from 27 there to 14 at the tips, which the brass balls cap.
        foreach (var limb in (string[])["M-4 10 C-46 -90 -40 -190 52 -282", "M-4 -10 C-46 90 -40 190 52 282"])
        {
            using var wood = Ribbon.Along(limb, t => 27 - 13 * t);
            canvas.Form(wood, new SKColor(0xa4, 0x68, 0x38), 8);
        }

        canvas.Ball(53, -284, 9, Tone.Brass);
        canvas.Ball(53, 284, 9, Tone.Brass);
        // Mirrored above and below. At 58 and 28 high, each binding reaches inwards to about 44,
        // where the grip ends.
        foreach (var (x, y, turn) in ((float, float, float)[])[(-18, -58, -10), (-18, 58, 10)])
        {
            canvas.At(x, y, turn, 1, _ => canvas.Form("M-20 -14 H20 V14 H-20 Z", Tone.Brass, 7, 5));
        }

        using var grip = Brush.Box(new(-24, -44, 2, 44), 5);
        canvas.Form(grip, light.Darker(0.5f), 8, 5);
    }

    /// <summary>An open book, seen from the reader's other side; its spine runs through (0, 0).</summary>
    public static void Book(SKCanvas canvas)
    {
        canvas.Form("M-176 -66 C-110 -96 -40 -92 0 -66 C40 -92 110 -96 176 -66 L188 88 C120 62 50 66 4 92 C-50 66 -120 62 -188 88 Z", new SKColor(0x34, 0x78, 0x60), 8);
        foreach (var side in (float[])[-1, 1])
        {
            canvas.Save();
            // One right-hand page serves for both: a side of -1 flips it, lines included, about
            // the spine. Save and Restore keep the second flip from adding to the first.
            canvas.Scale(side, 1);
            canvas.Form("M0 -64 C40 -98 110 -100 160 -78 L170 66 C110 44 50 48 0 78 Z", side < 0 ? s_paper : new(s_paper.Color.Darker(0.03f), s_paper.Shade), 0, 5);
            for (var i = 0; i < 6; i++)
            {
                // Lines lie 19 apart, from -58 to 37 for the last one, and bend with the page's
                // upper edge.
                var y = -58 + i * 19;
                canvas.Stroke($"M18 {y + 10} C50 {y - 12} 104 {y - 16} 146 {y - 2}", 3.6f, new(0x9c, 0x8c, 0xa8));
            }

            canvas.Restore();
        }

        // Drawn after the loop and so unmirrored: the shadow falls beside the spine on the right
        // page only, and its alpha of 60 lets the lines show through.
        using var fold = Brush.Path("M0 -64 C10 -72 22 -80 34 -84 L30 56 C18 62 8 70 0 78 Z");
        canvas.Fill(fold, new SKColor(0x70, 0x54, 0x80, 60));
    }
}
