/*
 * Paints a standing figure in a field 512 wide, with its axis at x 256. PaintFigure calls the
 * painters from back to front, from hair and cape through weapon, legs and clothes to arms,
 * lantern and face, so that each covers the joins of those before. The outlines share fixed
 * measures: shoulders, belt, hands and hems must keep fitting together when one of them changes.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Whole figures: the same head on a body with clothes to the ground, a lantern in one hand and a weapon in the other.</summary>
static partial class PortraitPainter
{
    static readonly SKColor s_boots = new(0x6a, 0x44, 0x38);

    /// <summary>On a field 512 wide, from above the head to the soles at 1080. Without a weapon the other hand is free.</summary>
    public static void PaintFigure(SKCanvas canvas, Portrait person, WeaponType? weapon = null, SKColor light = default)
    {
        BackHair(canvas, person);
        if (person.Outfit is Outfit.Cloak or Outfit.Armour) Cape(canvas, person);
        // Before the arms, so that the hand closes over the grip. Without a weapon the light is
        // not used.
        if (weapon is { } held) Held(canvas, held, light);
        Legs(canvas, person);
        LowerClothes(canvas, person);
        Neck(canvas, person);
        Body(canvas, person);
        Collar(canvas, person);
        Arm(canvas, person, mirrored: false);
        Arm(canvas, person, mirrored: true);
        canvas.Save();
        // The point of the left hand, which spans about y 622 to 668. The lantern follows the arms
        // and so hangs in front of the hand.
        canvas.Translate(118, 652);
        canvas.Scale(1.7f);
        CampScenery.Lantern(canvas, 0, 0, 1);
        canvas.Restore();
        // A braid falls over the shoulder, so it has to wait until clothes and arms are done.
        if (person.Back == HairBack.Braid) BraidInFront(canvas, person);
        Face(canvas, person);
        FrontHair(canvas, person);
        Extras(canvas, person);
    }

    static void Held(SKCanvas canvas, WeaponType weapon, SKColor light)
    {
        // Size, lean in degrees, and the point of the weapon's own picture that lies in the hand.
        // Types without a line of their own take the last one.
        var (size, turn, grip) = weapon switch
        {
            WeaponType.BigSword => (1.6f, 14, new SKPoint(0, 128)),
            WeaponType.Spear => (2, 8, new(0, 30)),
            WeaponType.Wand => (1.45f, 1, new(0, 40)), // its wide ring stays in the picture
            WeaponType.Club => (1.6f, 14, new(0, 120)),
            WeaponType.Bow => (1.35f, 8, new(49, 0)),
            WeaponType.Crossbow => (1.1f, 20, new(0, 110)),
            WeaponType.Gun => (1.15f, 22, new(50, 130)),
            WeaponType.HandUnit => (0.55f, 0, new(0, 40)),
            WeaponType.Magic => (0.7f, 10, new(-20, 80)),
            _ => (1.25f, 12, new(0, 128)),
        };
        // The calls act on the drawing from the last to the first: the grip moves to the origin,
        // then comes the scale, then the turn, then the way to the hand at (384, 646). The grip
        // thus stays in the hand whatever size and turn are. For the big sword the picture's
        // middle, 128 above the grip, becomes 204.8 and lands near (433, 447), leaning outwards.
        canvas.Save();
        canvas.Translate(384, 646);
        canvas.RotateDegrees(turn);
        canvas.Scale(size);
        canvas.Translate(-grip.X, -grip.Y);
        EquipmentPictures.Draw(canvas, weapon, light);
        canvas.Restore();
    }

    static void Cape(SKCanvas canvas, Portrait person)
    {
        Painted(canvas, "M176 392 C110 560 84 760 66 952 C120 984 180 966 256 978 C332 966 392 984 446 952 C428 760 402 560 336 392 Z",
            person.Cloth.Darker(0.12f), person.Cloth.Darker(0.5f), person.Cloth.Darker(0.7f));
        using var folds = SKPath.ParseSvgPathData("M150 560 C130 700 124 840 120 964 M362 560 C382 700 388 840 392 964");
        canvas.Stroke(folds, 4, person.Cloth.Darker(0.6f).WithAlpha(150));
    }

    static void Legs(SKCanvas canvas, Portrait person)
    {
        var trousers = person.Outfit == Outfit.Dress ? Palette.Paper : person.Cloth.Darker(0.35f);
        foreach (var mirrored in new[] { false, true })
        {
            canvas.Save();
            // Mirrors about x 256, so x becomes 512 - x: the leg from 192 to 254 appears again
            // from 258 to 320.
            if (mirrored) canvas.Scale(-1, 1, 256, 0);
            Painted(canvas, "M192 660 L254 660 L250 960 H202 Z", trousers.Lighter(0.08f), trousers.Darker(0.2f), trousers.Darker(0.6f));
            Painted(canvas, "M196 898 H254 L254 1030 C254 1066 182 1070 172 1054 C168 1034 198 1022 200 1000 Z", s_boots.Lighter(0.2f), s_boots.Darker(0.3f), s_boots.Darker(0.65f));
            // The cuff covers the join where the boot begins at y 898 over the trousers.
            Painted(canvas, "M192 890 H257 V916 H192 Z", person.Trim.Lighter(0.15f), person.Trim.Darker(0.15f), person.Trim.Darker(0.6f));
            canvas.Restore();
        }
    }

    public static void LowerClothes(SKCanvas canvas, Portrait person)
    {
        var (cloth, trim, line) = (person.Cloth, person.Trim, person.Cloth.Darker(0.65f));
        // Each outline starts at y 590, under the torso painted later, and comes with folds that
        // must end near its own hem. The coat is open in front: its slit widens from 8 at y 620 to
        // 44 at y 880 and shows the legs.
        var (outline, folds) = person.Outfit switch
        {
            Outfit.Robe => ("M190 590 C168 720 150 860 138 980 C200 1004 312 1004 374 980 C362 860 344 720 322 590 Z", "M226 620 L206 990 M256 620 V998 M286 620 L306 990"),
            Outfit.Dress => ("M192 590 C160 680 112 740 96 826 C130 862 160 838 186 860 C212 838 232 864 256 860 C280 864 300 838 326 860 C352 838 382 862 416 826 C400 740 352 680 320 590 Z", "M212 620 C190 720 170 780 164 846 M256 620 V856 M300 620 C322 720 342 780 348 846"),
            Outfit.Coat => ("M186 590 C164 700 146 790 140 884 C176 896 210 892 234 880 L252 620 H260 L278 880 C302 892 336 896 372 884 C366 790 348 700 326 590 Z", "M198 620 C186 720 180 800 178 886 M314 620 C326 720 332 800 334 886"),
            Outfit.Armour => ("M184 590 L150 770 L204 790 L256 764 L308 790 L362 770 L328 590 Z", "M172 650 H340 M162 706 H350 M256 600 V764"),
            _ => ("M188 590 L162 784 C200 802 312 802 350 784 L324 590 Z", "M222 620 L210 792 M290 620 L302 792"),
        };
        Painted(canvas, outline, cloth.Lighter(0.08f), cloth.Darker(0.3f), line);
        using var shade = SKPath.ParseSvgPathData(folds);
        canvas.Stroke(shade, 4, cloth.Darker(0.5f).WithAlpha(150));
        if (person.Outfit == Outfit.Armour)
            foreach (var rivet in new[] { (186f, 676f), (256, 676), (326, 676), (176, 736), (336, 736) })
            {
                using var stud = Brush.Circle(rivet.Item1, rivet.Item2, 7);
                canvas.Fill(stud, Brush.Down(stud.Bounds, trim.Lighter(0.5f), trim));
            }
    }

    static void Body(SKCanvas canvas, Portrait person)
    {
        Painted(canvas, "M172 398 C204 380 308 380 340 398 C352 460 332 540 326 606 H186 C180 540 160 460 172 398 Z",
            person.Cloth.Lighter(0.14f), person.Cloth.Darker(0.18f), person.Cloth.Darker(0.65f));
        // The belt, from 574 to 614, hides both the torso's lower edge at 606 and the upper edge
        // of the lower clothes at 590.
        Painted(canvas, "M182 574 H330 L332 614 H180 Z", person.Trim.Lighter(0.2f), person.Trim.Darker(0.25f), person.Trim.Darker(0.65f));
    }

    static void Arm(SKCanvas canvas, Portrait person, bool mirrored)
    {
        canvas.Save();
        if (mirrored) canvas.Scale(-1, 1, 256, 0);
        // The hand comes first, so that sleeve and cuff cover the wrist. Mirrored it spans about x
        // 368 to 408, round the point where Held puts the grip.
        Painted(canvas, "M104 622 C96 650 110 668 126 666 C142 664 148 646 144 624 Z", person.Skin.Lighter(0.1f), person.Skin, person.Skin.Darker(0.55f));
        var wide = person.Outfit is Outfit.Robe or Outfit.Dress;
        Painted(canvas, wide
                ? "M178 398 C136 410 108 500 76 610 C100 642 140 640 162 628 C172 560 190 500 200 446 Z"
                : "M178 398 C142 408 118 500 98 616 C112 632 138 632 152 624 C168 556 190 500 200 446 Z",
            person.Cloth.Lighter(0.2f), person.Cloth.Darker(0.2f), person.Cloth.Darker(0.65f));
        Painted(canvas, wide ? "M80 596 C104 624 140 626 164 612 L161 632 C136 646 98 644 74 614 Z" : "M100 594 C114 608 142 610 157 602 L152 628 C136 636 110 636 96 618 Z",
            person.Trim.Lighter(0.2f), person.Trim.Darker(0.1f), person.Trim.Darker(0.6f));
        if (person.Outfit == Outfit.Armour)
            Painted(canvas, "M196 392 C150 384 118 420 112 476 C140 494 176 488 198 470 Z", person.Trim.Lighter(0.45f), person.Trim.Darker(0.25f), person.Trim.Darker(0.65f));
        canvas.Restore();
    }
}
