/*
 * Draws a person from vector outlines in one fixed system of coordinates, 512 by 512, with the
 * middle line of the face at x 256. Paint calls the layers in turn and each covers what lies
 * beneath it, so the order of the calls puts the neck under the collar and the fringe over the
 * brows. Painted fills an outline and strokes its edge for the plain parts; what has to stay
 * within another shape is drawn between ClipPath and Restore. What varies comes from the Portrait:
 * its Mood changes eyes, brows and mouth, its other values choose outlines and colours.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Paints head and shoulders of a person on a field of 512 by 512, from the back of the hair to the front.</summary>
static partial class PortraitPainter
{
    /// <summary>
    /// Face fills this outline, clips to it and strokes it, so all three stay in step when it
    /// changes. The eyes, brows, blush and mouth have their own fixed coordinates and don't follow
    /// it.
    /// </summary>
    const string FaceLine = "M177 214 C175 268 188 306 220 334 C238 350 274 350 292 334 C324 306 337 268 335 214 C334 150 300 122 256 122 C212 122 178 150 177 214 Z";

    /// <summary>
    /// Draws in the present coordinates of the canvas and clips nothing at the edge of the field:
    /// the clothes go down to y 520, and cutting them off is left to the canvas or the caller.
    /// </summary>
    public static void Paint(SKCanvas canvas, Portrait person)
    {
        BackHair(canvas, person);
        Neck(canvas, person);
        Clothes(canvas, person);
        // The braid hangs over the shoulder, so it must come after the clothes, but before the
        // face and the fringe, which cover its upper end where they meet.
        if (person.Back == HairBack.Braid) BraidInFront(canvas, person);
        Face(canvas, person);
        FrontHair(canvas, person);
        Extras(canvas, person);
    }

    /// <summary>The face alone, filling a field of 400 by 400 round its middle.</summary>
    public static void PaintCentered(SKCanvas canvas, Portrait person)
    {
        // The origin of the canvas has to be the middle of the wanted field already. The point
        // (256, 237), about the middle of the face, lands on it, and 366 units of the portrait
        // fill 400: x from 73 to 439 and y from 54 to 420. What reaches further is still drawn.
        canvas.Save();
        canvas.Scale(400 / 366f);
        canvas.Translate(-256, -237);
        Paint(canvas, person);
        canvas.Restore();
    }

    static void BackHair(SKCanvas canvas, Portrait person)
    {
        // Tails come before the hair of the head in their lists, so that it covers their roots.
        // Braid has no entry and gets the long hair of the last arm; its knots are added by
        // BraidInFront.
        string[] shapes = person.Back switch
        {
            HairBack.Short => ["M162 230 C150 130 200 88 256 88 C312 88 362 130 350 230 C356 270 346 300 330 316 L182 316 C166 300 156 270 162 230 Z"],
            HairBack.Bob => ["M152 232 C140 126 196 84 256 84 C316 84 372 126 360 232 C372 290 366 336 346 366 C336 350 330 346 322 350 L190 350 C182 346 176 350 166 366 C146 336 140 290 152 232 Z"],
            HairBack.Ponytail =>
            [
                "M330 120 C400 96 446 150 436 230 C430 300 452 350 428 420 C424 380 408 372 396 400 C400 330 372 290 378 230 C380 190 362 160 330 150 Z",
                "M162 230 C150 130 200 88 256 88 C312 88 362 130 350 230 C354 270 346 296 330 310 L182 310 C166 296 158 270 162 230 Z",
            ],
            HairBack.Twintails =>
            [
                "M172 150 C110 120 62 170 70 260 C76 330 52 380 78 452 C88 420 100 412 114 430 C110 360 138 310 136 250 C136 215 150 190 180 180 Z",
                "M340 150 C402 120 450 170 442 260 C436 330 460 380 434 452 C424 420 412 412 398 430 C402 360 374 310 376 250 C376 215 362 190 332 180 Z",
                "M162 230 C150 130 200 88 256 88 C312 88 362 130 350 230 C354 270 346 296 330 310 L182 310 C166 296 158 270 162 230 Z",
            ],
            _ => ["M150 234 C138 124 196 82 256 82 C316 82 374 124 362 234 C376 310 392 390 398 480 C380 470 372 474 362 490 L150 490 C140 474 132 470 114 480 C120 390 136 310 150 234 Z"],
        };
        foreach (var shape in shapes) Painted(canvas, shape, person.Hair.Darker(0.18f), person.Hair.Darker(0.45f), person.Hair.Darker(0.65f));
    }

    static void Neck(SKCanvas canvas, Portrait person)
    {
        // The neck widens down to y 400, well below the upper edge of the clothes, so that no gap
        // shows at any collar.
        Painted(canvas, "M226 320 L224 372 C212 386 190 392 180 400 L332 400 C322 392 300 386 288 372 L286 320 Z",
            person.Skin.Darker(0.14f), person.Skin, person.Skin.Darker(0.5f));
        // The shadow that the chin throws. It starts at y 330, higher than the chin, because the
        // face is painted over its upper part later.
        using var shade = SKPath.ParseSvgPathData("M226 330 C240 362 272 362 286 330 L287 352 C272 378 240 378 225 352 Z");
        canvas.Fill(shade, Shade(person.Skin).WithAlpha(150));
    }

    public static void Clothes(SKCanvas canvas, Portrait person)
    {
        var (cloth, trim) = (person.Cloth, person.Trim);
        var line = cloth.Darker(0.65f);
        // The lower edge lies at y 520, 8 units outside the field, so that its outline doesn't
        // show as a line along the bottom of a picture cut at 512.
        Painted(canvas, "M70 520 C78 440 122 404 196 386 C220 410 292 410 316 386 C390 404 434 440 442 520 Z", cloth.Lighter(0.1f), cloth.Darker(0.3f), line);
        if (person.Outfit == Outfit.Armour)
        {
            // Shoulder plates go on the cloth before the collar, which then covers their inner
            // ends.
            Painted(canvas, "M66 508 C56 440 104 396 172 396 C186 430 178 470 160 500 Z", trim.Lighter(0.45f), trim.Darker(0.25f), line);
            Painted(canvas, "M446 508 C456 440 408 396 340 396 C326 430 334 470 352 500 Z", trim.Lighter(0.45f), trim.Darker(0.25f), line);
        }

        Collar(canvas, person);
        // Light from the lantern that everyone of the company carries.
        using var rim = SKPath.ParseSvgPathData("M70 520 C78 440 122 404 196 386");
        canvas.Stroke(rim, 5, Palette.Flame.WithAlpha(120), 2.5f);
    }

    /// <summary>What is worn round the neck, the same on busts and whole figures.</summary>
    static void Collar(SKCanvas canvas, Portrait person)
    {
        var (cloth, trim) = (person.Cloth, person.Trim);
        var line = cloth.Darker(0.65f);
        // Cloak has no case of its own and gets the collar of the default, as does any outfit not
        // named here.
        switch (person.Outfit)
        {
            case Outfit.Robe:
                // The two halves cross near (255, 488). The one at the right of the picture is
                // painted second and so lies on top; changing the order would close the robe the
                // other way.
                Painted(canvas, "M196 384 L262 500 L242 520 L206 520 C184 470 172 430 170 396 Z", trim.Lighter(0.2f), trim.Darker(0.1f), line);
                Painted(canvas, "M316 384 L236 520 L282 520 C318 470 338 430 342 396 Z", trim.Lighter(0.3f), trim, line);
                break;
            case Outfit.Armour:
                Painted(canvas, "M196 386 C206 420 306 420 316 386 L330 400 C322 446 190 446 182 400 Z", trim.Lighter(0.35f), trim, line);
                break;
            case Outfit.Coat:
                Painted(canvas, "M192 372 L160 408 L226 500 L250 430 Z", trim.Lighter(0.15f), trim.Darker(0.15f), line);
                Painted(canvas, "M320 372 L352 408 L286 500 L262 430 Z", trim.Lighter(0.2f), trim.Darker(0.1f), line);
                break;
            case Outfit.Dress:
                Painted(canvas, "M176 396 C206 436 306 436 336 396 C346 424 330 452 306 448 C296 466 276 466 256 456 C236 466 216 466 206 448 C182 452 166 424 176 396 Z", SKColors.White, trim.Lighter(0.5f), line);
                Painted(canvas, "M256 440 L222 424 L226 462 Z M256 440 L290 424 L286 462 Z", trim, trim.Darker(0.3f), line);
                break;
            default:
                Painted(canvas, "M178 380 C150 396 146 424 160 440 C200 470 312 470 352 440 C366 424 362 396 334 380 C322 420 190 420 178 380 Z", trim.Lighter(0.25f), trim.Darker(0.2f), line);
                break;
        }

        // Comes after the switch, since the clasp sits on the collar and would otherwise vanish
        // beneath it.
        if (person.Outfit is Outfit.Cloak or Outfit.Armour) Clasp(canvas, 256, 448);
    }

    static void Clasp(SKCanvas canvas, float x, float y)
    {
        // The glow goes first, so that it shines out round the plate instead of lying over it.
        canvas.Glow(x, y, 46, Palette.Flame, 0.55f);
        using var plate = Brush.Circle(x, y, 17);
        canvas.Fill(plate, Brush.Down(plate.Bounds, Palette.FlameHeart, Palette.Flame, Palette.FlameEdge));
        canvas.BrassEdge(plate, 5);
    }

    static void Face(SKCanvas canvas, Portrait person)
    {
        var skin = person.Skin;
        // The ears are painted before the face, which hides their inner edges: this one reaches to
        // about x 182, while the face begins near 176.
        Painted(canvas, "M176 232 C162 222 154 238 160 258 C164 274 174 280 182 276 Z", skin, Shade(skin), skin.Darker(0.5f));
        Painted(canvas, "M336 232 C350 222 358 238 352 258 C348 274 338 280 330 276 Z", skin, Shade(skin), skin.Darker(0.5f));

        using var face = SKPath.ParseSvgPathData(FaceLine);
        canvas.Fill(face, Brush.Down(face.Bounds, skin.Darker(0.03f), skin.Lighter(0.18f), skin));
        canvas.Save();
        // From here to Restore everything stays on the skin: the shadow of the hair, the blush and
        // the shade of the jaw all have outlines that run past the cheeks.
        canvas.ClipPath(face, antialias: true);
        // The fringe's shadow on the forehead.
        using var fringe = SKPath.ParseSvgPathData(FringeLine(person.Front));
        // FrontHair later paints the same outline unmoved, so only a strip of shadow 11 units high
        // shows under its lower edge. The clip was set before the move and stays where it is; the
        // move back puts the blush and jaw in their right places.
        canvas.Translate(0, 11);
        canvas.Fill(fringe, Shade(skin).WithAlpha(150));
        canvas.Translate(0, -11);
        Blush(canvas, 204, 300);
        Blush(canvas, 308, 300);
        // Shade on the right cheek, away from the lantern light, which Clothes and FrontHair put
        // on the left edges.
        using var jaw = SKPath.ParseSvgPathData("M330 240 C326 300 300 336 262 350 L350 350 L350 240 Z");
        canvas.Fill(jaw, Shade(skin).WithAlpha(60));
        canvas.Restore();
        // Stroked only after Restore: the line is centred on the edge, and the clip would cut away
        // its outer half.
        canvas.Stroke(face, 2.6f, skin.Darker(0.55f));

        // Both eyes stand 39 units from the middle line at 256, and Eye draws one shape for both,
        // turned round for the second.
        Eye(canvas, person, 217, mirrored: false);
        Eye(canvas, person, 295, mirrored: true);
        Brows(canvas, person);
        using var nose = SKPath.ParseSvgPathData("M254 297 C257 301 260 301 262 299");
        canvas.Stroke(nose, 2.4f, skin.Darker(0.38f));
        Mouth(canvas, person);
    }

    static void Blush(SKCanvas canvas, float x, float y)
    {
        // The red stays the same while its alpha falls from 0x70 to 0, so only the strength fades.
        // The circle has the radius of the gradient, 24, and therefore ends without a visible
        // edge.
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(x, y), 24, [new(0xff, 0x6a, 0x5a, 0x70), new(0xff, 0x6a, 0x5a, 0)], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, 24, paint);
    }

    static void Eye(SKCanvas canvas, Portrait person, float x, bool mirrored)
    {
        // Moves the origin to the middle of the eye, so the outlines below count from there, with
        // negative x towards the temple. The mirroring comes after the move and thus turns the eye
        // round its own middle. Both early returns and the end must each undo this Save, or all
        // that follows on the face would be shifted.
        canvas.Save();
        canvas.Translate(x, 262);
        if (mirrored) canvas.Scale(-1, 1);
        if (person.Mood == Mood.Closed)
        {
            ClosedEye(canvas, person);
            canvas.Restore();
            return;
        }

        // Changes the height of the whole eye, lashes too. It multiplies with the size of the iris
        // below: for Surprised the half height of the iris is 21 * 0.8 * 1.12, about 18.8, and its
        // half width 12.4 instead of 15.5, which leaves more white round it.
        canvas.Scale(1, person.Mood switch { Mood.Stern => 0.84f, Mood.Surprised => 1.12f, _ => 1 });

        using var white = SKPath.ParseSvgPathData("M-23 -2 C-18 -22 12 -26 21 -6 C22 8 14 21 -2 22 C-14 21 -22 10 -23 -2 Z");
        canvas.Fill(white, Brush.Down(white.Bounds, new(0xd4, 0xd6, 0xe6), SKColors.White));
        canvas.Save();
        // The iris is as tall as the white or taller, so the clip lets the lids cut it off. The
        // usual one reaches from -22 to 20, while the white starts at about -19; lowered by 10, it
        // loses its lower part instead.
        canvas.ClipPath(white, antialias: true);
        var (gaze, size) = person.Mood switch { Mood.Lowered => (10, 1), Mood.Surprised => (0, 0.8f), _ => (-1, 1f) };
        using var iris = Ellipse(0, gaze, 15.5f * size, 21 * size);
        canvas.Fill(iris, Brush.Down(iris.Bounds, person.Eyes.Darker(0.62f), person.Eyes, person.Eyes.Lighter(0.5f)));
        canvas.Stroke(iris, 2.4f, person.Eyes.Darker(0.7f));
        using var pupil = Ellipse(0, gaze - 2, 6 * size, 9.5f * size);
        canvas.Fill(pupil, person.Eyes.Darker(0.85f));
        // Shadow of the upper lid, painted over iris and pupil while the clip still keeps it
        // inside the eye.
        using var lid = SKPath.ParseSvgPathData("M-26 -24 H26 V-10 C12 -17 -12 -16 -26 -4 Z");
        canvas.Fill(lid, new SKColor(0x20, 0x18, 0x38, 0x60));
        canvas.Restore();
        // The clip must be gone by now, because lid and lashes reach beyond the white. Lights and
        // open lashes are left out, as the lid would be in their place.
        if (person.Mood == Mood.Lowered)
        {
            LoweredLid(canvas, person);
            canvas.Restore();
            return;
        }

        // The lights sit on the same side of both eyes.
        var side = mirrored ? 1 : -1;
        // The sign makes up for the mirroring. In the first eye -6.5 lands at x 210.5; in the
        // second +6.5 is turned round and lands at 295 - 6.5 = 288.5, left of the middle both
        // times.
        using var light = Ellipse(side * 6.5f, -9, 5.4f, 6.4f);
        canvas.Fill(light, SKColors.White);
        using var spark = Ellipse(side * -5.5f, 9, 3, 3.4f);
        canvas.Fill(spark, SKColors.White.WithAlpha(210));

        var lash = person.Hair.Darker(0.72f);
        using var upper = SKPath.ParseSvgPathData("M-30 3 C-24 -20 -6 -30 8 -27 C17 -25 23 -17 24 -7 C17 -17 8 -20 -1 -20 C-13 -19 -21 -10 -30 3 Z");
        canvas.Fill(upper, lash);
        using var lower = SKPath.ParseSvgPathData("M-14 21 C-6 25 4 24 11 19");
        canvas.Stroke(lower, 2, lash.WithAlpha(170));
        using var fold = SKPath.ParseSvgPathData("M-22 -25 C-12 -35 6 -37 17 -30");
        canvas.Stroke(fold, 1.8f, person.Skin.Darker(0.45f));
        canvas.Restore();
    }

    static void ClosedEye(SKCanvas canvas, Portrait person)
    {
        var lash = person.Hair.Darker(0.72f);
        // The two short lashes at the end are open lines without any area, so Fill leaves them out
        // and only the Stroke below shows them.
        using var line = SKPath.ParseSvgPathData("M-28 2 C-18 14 8 17 24 3 C10 10 -14 9 -28 2 Z M-26 3 L-33 8 M-20 9 L-25 15");
        canvas.Fill(line, lash);
        canvas.Stroke(line, 2.6f, lash);
    }

    // The upper lid with its lashes, half over the eye.
    static void LoweredLid(SKCanvas canvas, Portrait person)
    {
        // Plain skin without an outline, so that it merges with the face. It covers the eye down
        // to about y 4, just above the middle of the lowered iris at 10, and the lashes hide its
        // lower edge.
        using var lid = SKPath.ParseSvgPathData("M-27 -4 C-18 -28 12 -30 23 -8 L23 0 C12 4 -12 6 -27 2 Z");
        canvas.Fill(lid, person.Skin);
        using var lash = SKPath.ParseSvgPathData("M-31 5 C-18 -1 8 -4 25 -3 C12 2 -10 8 -31 5 Z");
        canvas.Fill(lash, person.Hair.Darker(0.72f));
        canvas.Stroke(lash, 2, person.Hair.Darker(0.72f));
        using var fold = SKPath.ParseSvgPathData("M-20 -12 C-8 -20 8 -20 18 -14");
        canvas.Stroke(fold, 1.6f, person.Skin.Darker(0.4f));
    }

    static void Brows(SKCanvas canvas, Portrait person)
    {
        // The right brow is the left one mirrored at 256, each x becoming 512 - x: 190 turns into
        // 322, 238 into 274. Change both together. Moods without an arm, Closed among them, get
        // the last pair.
        var (left, right) = person.Mood switch
        {
            Mood.Stern => ("M190 216 C204 210 222 214 238 224", "M322 216 C308 210 290 214 274 224"),
            Mood.Shy or Mood.Lowered => ("M188 222 C202 212 220 206 236 206", "M324 222 C310 212 292 206 276 206"),
            Mood.Surprised => ("M188 206 C202 193 222 193 238 201", "M324 206 C310 193 290 193 274 201"),
            _ => ("M188 216 C202 205 222 205 238 212", "M324 216 C310 205 290 205 274 212"),
        };
        foreach (var line in new[] { left, right })
        {
            using var brow = SKPath.ParseSvgPathData(line);
            canvas.Stroke(brow, 4.6f, person.Hair.Darker(0.5f));
        }
    }

    static void Mouth(SKCanvas canvas, Portrait person)
    {
        var line = person.Skin.Darker(0.62f);
        // An open mouth is filled first, then the tongue, then the outline, so that the tongue
        // doesn't cover the line of the lips. Moods with an open mouth return early; the others
        // share the single line at the end.
        if (person.Mood == Mood.Grin)
        {
            using var open = SKPath.ParseSvgPathData("M238 313 C248 317 264 317 274 313 C272 332 262 337 256 337 C250 337 240 332 238 313 Z");
            canvas.Fill(open, new SKColor(0x9c, 0x34, 0x3c));
            using var tongue = SKPath.ParseSvgPathData("M246 328 C252 322 262 322 267 328 C262 337 250 337 246 328 Z");
            canvas.Fill(tongue, new SKColor(0xf0, 0x86, 0x80));
            canvas.Stroke(open, 2.4f, line);
            return;
        }

        if (person.Mood == Mood.Surprised)
        {
            using var round = Ellipse(256.5f, 321, 6.5f, 8);
            canvas.Fill(round, new SKColor(0x9c, 0x34, 0x3c));
            canvas.Stroke(round, 2.4f, line);
            return;
        }

        using var shut = SKPath.ParseSvgPathData(person.Mood switch
        {
            Mood.Smile => "M240 315 C249 324 263 324 272 315",
            Mood.Stern => "M244 321 C252 317 262 317 269 321",
            Mood.Shy => "M248 318 C253 322 260 321 264 317",
            _ => "M244 317 C252 322 262 322 269 316",
        });
        canvas.Stroke(shut, 3, line);
    }

    static void FrontHair(SKCanvas canvas, Portrait person)
    {
        // The outline that Face used for the shadow on the forehead. Both must ask for the same
        // HairFront, or the shadow wouldn't fit the hair.
        using var hair = SKPath.ParseSvgPathData(FringeLine(person.Front));
        canvas.Fill(hair, Brush.Down(hair.Bounds, person.Hair.Lighter(0.12f), person.Hair, person.Hair.Darker(0.22f)));
        canvas.Save();
        // Shine and strands are the same for all fringes and are cut to the one at hand. Without
        // the clip they would run across the bare forehead where Open is parted. The outline waits
        // for Restore, to keep its full width.
        canvas.ClipPath(hair, antialias: true);
        using var ring = SKPath.ParseSvgPathData("M160 190 C180 150 220 140 256 141 C292 140 332 150 352 190 C334 166 296 158 256 159 C216 158 178 166 160 190 Z");
        canvas.Fill(ring, person.Hair.Lighter(0.55f).WithAlpha(150));
        foreach (var strand in Strands)
        {
            using var line = SKPath.ParseSvgPathData(strand);
            canvas.Stroke(line, 2.2f, person.Hair.Darker(0.42f).WithAlpha(150));
        }

        canvas.Restore();
        canvas.Stroke(hair, 3, person.Hair.Darker(0.62f));
        // Lantern light along the crown.
        using var rim = SKPath.ParseSvgPathData("M160 214 C156 140 200 97 252 95");
        canvas.Stroke(rim, 3.4f, Palette.FlameHeart.WithAlpha(130), 1.6f);
    }

    static readonly string[] Strands =
    [
        "M250 92 C226 120 204 160 196 214", "M256 92 C250 130 240 170 226 206",
        "M262 92 C272 130 286 170 300 204", "M266 94 C296 118 320 160 326 212", "M240 94 C206 112 182 150 176 200",
    ];

    /// <summary>
    /// Closed outlines that reach from the crown to the tips. Their lower edge counts twice, as the
    /// end of the hair and, through Face, as the edge of its shadow.
    /// </summary>
    static string FringeLine(HairFront front) => front switch
    {
        HairFront.Straight => "M156 300 C146 170 190 92 256 92 C322 92 366 170 356 300 C350 312 340 310 336 296 C336 264 334 244 331 226 L316 236 L306 224 L290 238 L278 225 L262 239 L248 225 L232 238 L220 224 L205 236 L194 225 L181 228 C178 246 176 266 176 296 C172 310 162 312 156 300 Z",
        HairFront.Spiky => "M158 262 C138 216 146 160 168 134 C160 130 158 118 164 108 C176 118 188 116 196 108 C200 92 214 78 232 76 C230 86 236 92 246 90 C262 72 290 72 306 86 C300 90 300 98 308 104 C324 100 342 106 350 122 C342 122 338 128 342 138 C366 166 372 220 354 262 C350 244 344 232 334 218 C334 232 328 244 318 250 C318 230 308 210 296 196 C290 216 278 230 262 238 C264 222 258 206 250 196 C238 216 222 232 200 240 C204 226 202 214 198 206 C184 220 168 240 158 262 Z",
        HairFront.Swept => "M158 290 C146 168 188 92 262 92 C328 94 364 170 354 290 C346 270 340 240 330 214 C300 216 270 202 250 178 C246 204 222 232 188 242 C176 254 166 270 158 290 Z",
        HairFront.Wavy => "M150 322 C138 300 156 280 146 256 C132 170 186 90 256 90 C326 90 380 170 366 256 C356 280 374 300 362 322 C350 336 336 320 342 300 C348 280 330 262 334 232 C322 246 304 240 302 220 C290 238 268 236 264 214 C252 236 226 238 222 218 C212 238 190 244 178 230 C182 262 164 280 170 300 C176 320 162 336 150 322 Z",
        HairFront.Open => "M154 318 C142 172 190 92 256 92 C322 92 370 172 358 318 C350 330 338 322 336 306 C338 250 318 180 262 140 L256 132 L250 140 C194 180 174 250 176 306 C174 322 162 330 154 318 Z",
        _ => "M156 296 C146 168 190 92 256 92 C322 92 366 168 356 296 C350 308 342 300 338 284 C338 256 334 234 326 214 C322 230 314 242 304 246 C304 222 294 200 280 184 C264 212 236 234 204 242 C210 228 212 216 210 206 C194 222 180 250 174 284 C170 300 162 308 156 296 Z",
    };

    static void BraidInFront(SKCanvas canvas, Portrait person)
    {
        // Six knots from top to bottom, each over the one before. They are 36 high but only 27
        // apart, so they overlap by 9. The sine, in radians, sways them a little while they drift
        // left and get narrower: the last is at about (328, 471) with a half width of 14 instead
        // of 21.
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (352 + MathF.Sin(i) * 4 - i * 4, 336 + i * 27f);
            using var knot = Ellipse(x, y, 21 - i * 1.4f, 18);
            canvas.Fill(knot, Brush.Across(knot.Bounds, person.Hair.Lighter(0.15f), person.Hair.Darker(0.3f)));
            canvas.Stroke(knot, 2.6f, person.Hair.Darker(0.62f));
        }
    }

    /// <summary>
    /// Painted last, over the hair. A value without a case draws nothing. Shapes that come in pairs
    /// are mirrored at 256, either in their numbers, like the horns, or by the canvas, like the
    /// ears.
    /// </summary>
    public static void Extras(SKCanvas canvas, Portrait person)
    {
        var line = person.Hair.Darker(0.62f);
        switch (person.Extra)
        {
            case Extra.Glasses:
                foreach (var x in new[] { 216f, 296f })
                {
                    using var lens = Brush.Box(new(x - 31, 238, x + 31, 288), 20);
                    canvas.Fill(lens, new SKColor(0xd8, 0xe8, 0xff, 0x38));
                    // The thin light line on the wide dark one leaves 1.2 units of dark at each
                    // side, which makes the rim look round.
                    canvas.Stroke(lens, 4, Palette.BrassDark);
                    canvas.Stroke(lens, 1.6f, Palette.BrassLight);
                }

                break;
            case Extra.Ears:
                Ear(canvas, person, mirrored: false);
                Ear(canvas, person, mirrored: true);
                break;
            case Extra.Horns:
                Painted(canvas, "M190 122 C150 108 130 70 142 34 C158 66 184 78 216 100 Z", Palette.Paper, Palette.PaperShade.Darker(0.35f), line);
                Painted(canvas, "M322 122 C362 108 382 70 370 34 C354 66 328 78 296 100 Z", Palette.Paper, Palette.PaperShade.Darker(0.35f), line);
                break;
            case Extra.Flower:
                // Petals stand 72 degrees apart, the first at the right. Their inner edges stop 3
                // units short of the middle, and the heart with its radius of 8, painted last,
                // closes the gap.
                for (var i = 0; i < 5; i++)
                {
                    var angle = MathF.Tau * i / 5;
                    using var petal = Brush.Circle(338 + MathF.Cos(angle) * 15, 158 + MathF.Sin(angle) * 15, 12);
                    canvas.Fill(petal, Brush.Down(petal.Bounds, SKColors.White, person.Trim));
                    canvas.Stroke(petal, 2, person.Trim.Darker(0.45f));
                }

                using (var heart = Brush.Circle(338, 158, 8)) canvas.Fill(heart, Palette.Flame);
                break;
            case Extra.Headband:
                Painted(canvas, "M152 196 C180 156 332 156 360 196 L360 216 C332 178 180 178 152 216 Z", person.Trim.Lighter(0.2f), person.Trim.Darker(0.2f), person.Trim.Darker(0.6f));
                break;
            case Extra.Hood:
                // An arch, not a full shape: the outline returns along an inner edge and leaves
                // the face free.
                Painted(canvas, "M128 400 C96 200 150 62 256 56 C362 62 416 200 384 400 C376 404 362 396 356 384 C384 230 340 104 256 100 C172 104 128 230 156 384 C150 396 136 404 128 400 Z", person.Cloth.Lighter(0.12f), person.Cloth.Darker(0.25f), person.Cloth.Darker(0.65f));
                break;
            case Extra.Beard:
                // Covers whatever Mouth has drawn, so the mood no longer shows there. The small
                // second contour puts lips on the beard through its outline.
                Painted(canvas, "M186 292 C196 316 218 306 238 308 C250 304 262 304 274 308 C294 306 316 316 326 292 C326 344 296 396 256 402 C216 396 186 344 186 292 Z M242 318 C250 324 262 324 270 318 C264 328 248 328 242 318 Z", person.Hair.Lighter(0.1f), person.Hair.Darker(0.25f), line);
                break;
            case Extra.Scar:
                using (var scar = SKPath.ParseSvgPathData("M318 228 L330 300 M314 250 L330 246 M318 274 L334 270")) canvas.Stroke(scar, 3, person.Skin.Darker(0.35f));
                break;
            case Extra.Years:
                Painted(canvas, "M204 100 C196 40 316 40 308 100 C290 116 222 116 204 100 Z", person.Hair.Lighter(0.1f), person.Hair.Darker(0.2f), line);
                using (var pin = SKPath.ParseSvgPathData("M190 62 L324 88")) canvas.Stroke(pin, 7, Palette.Brass);
                // One path of five separate lines: under both eyes, at both sides of the mouth and
                // across the forehead.
                using (var lines = SKPath.ParseSvgPathData("M184 288 C192 294 204 296 214 294 M328 288 C320 294 308 296 298 294 M230 306 C226 314 228 322 234 328 M282 306 C286 314 284 322 278 328 M226 196 C244 191 268 191 286 196"))
                    canvas.Stroke(lines, 2.4f, person.Skin.Darker(0.34f));
                break;
            case Extra.Crown:
                Painted(canvas, "M196 116 L188 62 L222 88 L256 46 L290 88 L324 62 L316 116 C290 104 222 104 196 116 Z", Palette.BrassLight, Palette.Brass, Palette.BrassDark.Darker(0.3f));
                break;
        }
    }

    static void Ear(SKCanvas canvas, Portrait person, bool mirrored)
    {
        canvas.Save();
        // Mirrors round x 256 instead of 0, so that 166 becomes 346 and the second ear stays on
        // the head.
        if (mirrored) canvas.Scale(-1, 1, 256, 0);
        Painted(canvas, "M166 148 C146 100 148 56 162 30 C196 46 222 72 232 102 C206 108 182 124 166 148 Z", person.Hair.Lighter(0.1f), person.Hair.Darker(0.1f), person.Hair.Darker(0.62f));
        Painted(canvas, "M176 122 C166 94 166 70 172 54 C192 66 206 80 212 98 C198 102 186 110 176 122 Z", new(0xff, 0xd8, 0xc8), new(0xe8, 0xa8, 0x98), person.Hair.Darker(0.3f));
        canvas.Restore();
    }

    /// <summary>
    /// The colours run from the top to the bottom of the shape's own bounds, so a taller outline
    /// stretches them. The line is centred on the edge and adds 1.5 units all round.
    /// ParseSvgPathData gives null for text it can't read, so a slip in an outline shows up here as
    /// an exception.
    /// </summary>
    static void Painted(SKCanvas canvas, string outline, SKColor top, SKColor low, SKColor line)
    {
        using var shape = SKPath.ParseSvgPathData(outline);
        canvas.Fill(shape, Brush.Down(shape.Bounds, top, low));
        canvas.Stroke(shape, 3, line);
    }

    /// <summary>
    /// Skin in shadow turns towards red instead of just getting darker. Callers lower the alpha
    /// where the shadow lies over skin already painted.
    /// </summary>
    static SKColor Shade(SKColor skin) => Palette.Mix(skin, new(0xb4, 0x5a, 0x62), 0.42f);

    /// <summary>
    /// Width and height are measured from the middle, so they are half the size: 6.5 by 8 round
    /// (256.5, 321) spans 250 to 263 and 313 to 329. Detach hands the path over before the builder
    /// is disposed; the caller has to dispose of it.
    /// </summary>
    static SKPath Ellipse(float x, float y, float width, float height)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - width, y - height, x + width, y + height));
        return path.Detach();
    }
}
