/*
 * Paints the caped tunic for flat pictures: trunk and shoulders from the front, PaintBack and
 * PaintOverBack from behind. All of them share one set of coordinates, with the neck near 0 and y
 * growing downwards. Each paints from the innermost layer out, since what comes later covers what
 * is there, and most details run past their shape and are cut off by Within. The Sew method of the
 * same class makes the garment in 3D from its own numbers, so a change of cut has to be made in
 * both.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A traveller's tunic, slit in front over a pleated skirt, with a short cape: flames are sewn on all of its hems.</summary>
sealed partial class CapedTunic(Tone cloth, Tone trim, float waist) : Costume(cloth, trim, waist)
{
    /// <summary>
    /// These follow the lower edges of the two outlines in PaintTrunk and reach slightly past their
    /// corners, -178 against -172 on the left, so that the trim leaves no gap at the sides. Change
    /// them together with the outlines.
    /// </summary>
    const string LeftHem = "M-178 548 C-130 590 -74 592 -30 566", RightHem = "M10 566 C70 596 150 588 218 538";

    // The short cape's edge from behind, from its left end.
    const string Scallops = "Q-138 122 -110 108 Q-82 134 -55 114 Q-28 138 0 118 Q28 138 55 114 Q82 134 110 108 Q138 122 166 90";

    static readonly SKColor s_gold = new(0xff, 0xe0, 0x96);

    public override bool IsShort => true;

    /// <summary>
    /// Darker than the tunic, so that the two stand apart. Front and back both take it from here
    /// and so match.
    /// </summary>
    Tone Wool => Cloth.Color.Darker(0.34f);

    /// <summary>
    /// Goes from the skirt and the shadow on it to the tunic's tails, the bodice, the buttons, and
    /// at last the belt with its pouch.
    /// </summary>
    public override void PaintTrunk(SKCanvas canvas)
    {
        // Waist moves only the upper corners: at 0.9 they lie at -82.8 and 104.4, while the foot
        // still runs from -170 to 212.
        using var skirt = Brush.Path($"M{-92 * Waist} 330 C-112 420 -150 560 -170 800 H212 C186 560 150 420 {116 * Waist} 330 Z");
        canvas.Form(skirt, Wool, 20);
        canvas.Within(skirt, _ =>
        {
            // Runs from -240 to 300, well past the skirt on both sides, and is cut off at its
            // outline.
            canvas.Hem("M-240 640 C-100 668 120 666 300 628", 13, Trim, Trim.Color);
            Pleats(canvas, Wool, 1.9f, 8, 360);
            // The tunic's shadow.
            using var under = Brush.Path("M-200 330 H240 V544 C150 600 60 612 -10 584 C-80 610 -140 600 -200 560 Z");
            // Reaches about 20 lower than the tails that soon cover it, so only a rim is left to
            // see. With an alpha of 130 out of 255 the pleats show through by half.
            canvas.Fill(under, new SKColor(0x3c, 0x28, 0x60, 130));
        });
        Tail(canvas, $"M{-94 * Waist} 322 C-118 410 -154 480 -172 546 C-130 586 -74 588 -28 562 C-28 480 -20 400 -12 330 Z", LeftHem, ["M-70 350 C-84 430 -104 500 -118 600", "M-40 350 C-46 430 -56 510 -66 600"]);
        // Comes second and overlaps the left tail by 4 at the waist, from -16 to -12. At the hem
        // the two are 36 apart, from -28 to 8: that is the slit through which the skirt shows.
        Tail(canvas, $"M-16 330 C-8 400 4 480 8 562 C70 592 150 584 212 536 C192 460 146 390 {118 * Waist} 322 Z", RightHem, ["M26 350 C36 430 50 510 56 600", "M62 350 C78 430 104 500 116 600", "M92 350 C116 420 150 490 168 580"]);

        using var trunk = Body.Trunk(Waist);
        // Goes down to 332, while the tails begin at 322 at the sides, so that no gap opens
        // between them.
        using var bodice = Above(trunk, 332);
        canvas.Form(bodice, Cloth, 20);
        canvas.Within(bodice, _ =>
        {
            canvas.Stitch("M-72 100 C-92 170 -76 250 -66 330 M92 100 C106 170 88 250 78 330", Cloth.Lit);
            canvas.Fold("M116 110 C112 170 96 210 50 246", 17, Cloth, 0.7f);
            canvas.Fold("M-104 120 C-100 180 -84 220 -52 250", 14, Cloth, 0.7f);
            canvas.Fold("M104 316 C80 296 60 286 34 282", 14, Cloth, 0.7f);
            canvas.Fold("M-88 310 C-72 294 -56 286 -40 284", 12, Cloth, 0.7f);
            canvas.Fold("M96 236 C92 270 88 300 84 330", 14, Cloth, 0.6f);
            // The strip that the buttons sit on. It runs on to 340, past the bodice's end, and is
            // cut there.
            canvas.Form("M-34 80 C-34 180 -34 260 -36 340 H10 C10 260 8 180 8 80 Z", Cloth.Color.Darker(0.12f), 8, 5);
            canvas.Stroke("M-34 80 C-34 180 -34 260 -36 340 M8 80 C8 180 10 260 10 340", 4.4f, Trim.Color);
        });
        foreach (var y in (float[])[146, 194, 242])
        {
            // The same cord twice: 9 wide in the line's colour, then 5 wide in the trim's, which
            // leaves an edge of 2 on either side.
            canvas.Stroke($"M-42 {y - 3} C-30 {y + 5} 4 {y + 5} 16 {y - 3}", 9, Trim.Line);
            canvas.Stroke($"M-42 {y - 3} C-30 {y + 5} 4 {y + 5} 16 {y - 3}", 5, Trim.Color);
            // A curve's middle takes a quarter from its ends and three quarters from its control
            // points: y - 3 and y + 5 make y + 3. For 146 the cord hangs to 149, and there the
            // button sits.
            canvas.Ball(Body.Middle, y + 3, 8, Tone.Brass, 3.4f);
        }

        Belt(canvas);
        canvas.Form("M36 352 C34 346 40 342 46 342 H88 C94 342 98 346 97 352 L92 398 C90 406 84 410 78 410 H54 C46 410 40 404 39 398 Z", Tone.Leather, 9, 5);
        // The flap, over the pouch's upper part; the stud then goes on top of it.
        canvas.Form("M34 350 C36 340 96 338 99 348 C98 372 84 382 68 384 C50 384 36 372 34 350 Z", Tone.Leather.Lit, 8, 5);
        canvas.Ball(68, 374, 6, Tone.Brass, 3);
    }

    /// <summary>
    /// Paints the lining first, then the short cape, the collar over its upper edge, and the
    /// tassels with their clasp.
    /// </summary>
    public override void PaintShoulders(SKCanvas canvas)
    {
        // Its lining turns outwards at both ends.
        canvas.Form("M-150 52 C-176 84 -176 108 -166 124 C-140 132 -120 128 -104 116 Z M176 52 C198 84 202 104 194 122 C170 132 150 128 132 118 Z", Trim, 10);
        using var cape = Brush.Path("M-58 -2 C-100 8 -146 30 -164 96 C-140 122 -116 112 -92 122 C-66 134 -44 114 -14 128 C16 114 40 136 68 124 C96 114 120 130 148 116 C164 110 178 112 192 94 C178 32 120 6 64 -4 C30 24 -26 24 -58 -2 Z");
        const string Edge = "M-164 88 C-140 112 -116 102 -92 112 C-66 124 -44 104 -14 118 C16 104 40 126 68 114 C96 104 120 120 148 106 C164 100 178 102 194 84";
        canvas.Overhang(cape, Cloth, 16);
        canvas.Within(cape, _ =>
        {
            // Edge is the cape's lower outline raised by about 10, -92 122 becoming -92 112, so
            // that the trim isn't lost outside the shape. Whoever reshapes one has to reshape the
            // other.
            canvas.Hem(Edge, 13, Trim, s_gold);
            canvas.Sew("M-150 68 C-120 92 -66 100 -14 94 C50 106 130 100 180 66", Needlework.Flame, 27, 1.1f, Trim.Color);
            foreach (var fold in (string[])["M-74 10 C-104 34 -124 66 -134 116", "M-40 24 C-58 50 -68 78 -74 126", "M88 12 C122 36 142 66 152 112", "M46 26 C62 52 74 82 80 122", "M2 30 C6 60 4 90 2 120"])
                canvas.Fold(fold, 17, Cloth, 0.5f);
        });
        canvas.Form("M-60 -34 C-72 -8 -62 22 -20 38 C24 42 68 24 74 -30 C58 -26 46 -20 40 -8 C16 10 -18 10 -36 -8 C-40 -20 -48 -30 -60 -34 Z", Trim, 10);
        canvas.Stitch("M-60 -14 C-56 12 -36 24 -14 28 C20 32 54 18 66 -12", s_gold);
        canvas.Tassel(-24, 54, 0.62f, Trim, 8);
        canvas.Tassel(2, 54, 0.62f, Trim, -6);
        // After the tassels, so that it hides where they are tied on.
        canvas.Ball(-10, 44, 16, Tone.Brass, 5);
        canvas.Ball(-10, 44, 8, new SKColor(0xf0, 0x5c, 0x2c), 2.4f);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        // Back hands over the lower edge of the skirt it paints, so the hem fits without a path of
        // its own. The path that comes back is only disposed of here.
        using var skirt = Back(canvas, Wool, 700, 26, foot => canvas.Hem(foot, 13, Trim, Trim.Color));
    }

    /// <summary>
    /// The long cape lies undermost, then the short one with its scallops, and the collar closes
    /// both at the neck.
    /// </summary>
    public override void PaintOverBack(SKCanvas canvas)
    {
        Cape(canvas, Cloth, Trim, Needlework.Flame);
        // Scallops has no starting point of its own: a path must have come to -166 90 before it,
        // and goes on from 166 90 after it. The outline and the hem both rely on that.
        using (var cape = Brush.Path($"M-60 0 C-104 10 -146 34 -166 90 {Scallops} C146 34 104 10 60 0 C30 20 -30 20 -60 0 Z"))
        {
            canvas.Overhang(cape, Cloth, 16);
            canvas.Within(cape, _ =>
            {
                // The hem uses the very edge of the cape, moved up by 10 to lie inside it.
                // Restoring at once keeps the flames and folds where their own numbers put them.
                canvas.Save();
                canvas.Translate(0, -10);
                canvas.Hem($"M-166 90 {Scallops}", 13, Trim, s_gold);
                canvas.Restore();
                canvas.Sew("M-150 64 C-100 94 100 94 150 64", Needlework.Flame, 27, 1.1f, Trim.Color);
                foreach (var fold in (string[])["M-74 10 C-104 34 -124 66 -134 116", "M-34 20 C-48 50 -58 78 -62 126", "M74 10 C104 34 124 66 134 116", "M34 20 C48 50 58 78 62 126"]) canvas.Fold(fold, 17, Cloth, 0.5f);
            });
        }

        canvas.Form("M-62 -30 C-40 -18 40 -18 62 -30 C70 -4 64 14 50 22 C20 34 -20 34 -50 22 C-64 14 -70 -4 -62 -30 Z", Trim, 10);
        canvas.Stitch("M-56 8 C-30 24 30 24 56 8", s_gold);
    }

    /// <summary>
    /// Paints one half of the parted tunic. The outline must be closed, as it also cuts off what is
    /// painted within; the hem should follow its lower edge.
    /// </summary>
    void Tail(SKCanvas canvas, string outline, string hem, string[] folds)
    {
        using var tail = Brush.Path(outline);
        canvas.Overhang(tail, Cloth, 16);
        canvas.Within(tail, _ =>
        {
            canvas.Save();
            // Lifts trim and flames off the edge by 9, so that less of them is cut away. The folds
            // come after Restore, as they are written for the unmoved canvas.
            canvas.Translate(0, -9);
            canvas.Hem(hem, 26, Trim, s_gold);
            canvas.Sew(hem, Needlework.Flame, 25, 0.95f, s_gold);
            canvas.Restore();
            // Their ends lie below the hem, at 600 for instance, so they run right through the
            // trim and stop at the outline.
            foreach (var fold in folds) canvas.Fold(fold, 22, Cloth, 0.8f);
        });
    }
}
