/*
 * Builds the 128 by 128 icons of weapons and clothing, and two more for empty slots. All reads the
 * master lists and costume tables and gives each icon a callback that paints once it is run.
 * Weapon lays backdrop, glow and tilt, then Draw picks a painter by weapon type. Piece does the
 * same for single garments, shields and jewellery, but hands upper garments to OnStand, which also
 * shows whole costumes. The painters share the colours at the top and draw round 0,0 with y
 * growing downwards, so place and scale come from their caller.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Weapons, drawn upright and laid across their icons, and the costumes of the company.</summary>
static class EquipmentPictures
{
    /// <summary>
    /// Wood and steel come in pairs, light and dark, for the two colours that Shape and Brush.Down
    /// take. The grip has a single colour, and its users derive the second with Lighter or Darker.
    /// </summary>
    static readonly SKColor s_wood = new(0x8c, 0x58, 0x38);
    static readonly SKColor s_darkWood = new(0x4c, 0x2c, 0x24);
    static readonly SKColor s_steel = new(0xe8, 0xf0, 0xfc);
    static readonly SKColor s_darkSteel = new(0x6c, 0x7c, 0xa0);
    static readonly SKColor s_grip = new(0x54, 0x2c, 0x50);

    /// <summary>
    /// Icons are named by model, so weapons that share a modelId get one icon, painted from the
    /// first of them in the list. The third group leaves out the ids that the second has already
    /// drawn as costumes; without that filter, two pictures would claim the same name. The last two
    /// stand for empty slots.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. MstWeapon.instance.list.DistinctBy(weapon => weapon.modelId).Select(weapon => new IconPicture(
            new(ResourceNames.WeaponIcon(weapon.modelId), 128, 128, 0, (canvas, _) => Weapon(canvas, weapon)), UIIconData.TYPE.WEAPON)),
        .. Costumes.All.Concat(Costumes.Townwear).Select(costume => new IconPicture(
            new(ResourceNames.AvatarIcon(costume.Key), 128, 128, 0, (canvas, _) => OnStand(canvas, costume.Value)), UIIconData.TYPE.AVATAR)),
        .. MstAvatar.instance.list.Where(avatar => !Costumes.All.ContainsKey(avatar.avatarId) && !Costumes.Townwear.ContainsKey(avatar.avatarId)).Select(avatar => new IconPicture(
            new(ResourceNames.AvatarIcon(avatar.avatarId), 128, 128, 0, (canvas, _) => Piece(canvas, avatar)), UIIconData.TYPE.AVATAR)),
        Nothing(ResourceNames.WeaponIconEmpty, UIIconData.TYPE.WEAPON, "M-96 -70 V-30 C-96 10 -36 10 -36 -30 M36 -70 V-30 C36 10 96 10 96 -30 M-130 -76 H130"),
        Nothing(ResourceNames.AvatarIconEmpty, UIIconData.TYPE.AVATAR, "M0 -40 V-64 C34 -72 30 -122 0 -122 C-18 -122 -28 -110 -28 -96 M0 -40 L-134 54 C-146 66 -138 80 -122 80 H122 C138 80 146 66 134 54 Z"),
    ];

    /// <summary>Hooks or a hanger on which nothing hangs.</summary>
    static IconPicture Nothing(string name, UIIconData.TYPE type, string outline) => new(new(name, 128, 128, 0, (canvas, _) =>
    {
        SKRect area = new(0, 0, 128, 128);
        // The box keeps 7 clear on every side, which leaves 114 by 114 and room for the dashed
        // edge within the icon.
        using var field = Brush.Box(SKRect.Inflate(area, -7, -7), 12);
        canvas.Fill(field, Palette.Night.WithAlpha(0x90));
        using var dashes = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = Palette.Brass.WithAlpha(0xb0), PathEffect = SKPathEffect.CreateDash([10, 8], 0),
        };
        canvas.DrawPath(field, dashes);
        Paint(canvas, area, sign => Line(sign, outline, 13, Palette.Brass.WithAlpha(0xb0)));
    }), type);

    static void Weapon(SKCanvas canvas, MstWeapon.Param weapon)
    {
        SKRect area = new(0, 0, 128, 128);
        // Whole hundreds of the modelId choose the colour: 1203 / 100 is 12, and 12 % 7 is 5. All
        // models of one hundred therefore share a colour, and Palette.Classes must have entries 0
        // to 6.
        var light = Palette.Classes[weapon.modelId / 100 % 7];
        Backdrop.Night(canvas, area, Palette.Mix(Palette.Night, light, 0.45f));
        Paint(canvas, area, field =>
        {
            field.Glow(0, 0, 190, light, 0.7f);
            // The painters draw upright, and this turn lays the weapon across the icon, clockwise:
            // a sword's tip at 0,-170 comes to about 109,-130. Book, gauntlet and claws stay
            // upright. Any other type is turned, the whetstone and star iron too, so a new painter
            // must allow for it or be added to the exceptions.
            if (weapon.weaponType is not (WeaponType.Magic or WeaponType.HandUnit or WeaponType.Monster)) field.RotateDegrees(40);
            Draw(field, weapon.weaponType, light);
        });
    }

    /// <summary>Upright, on a field of 400 by 400 round its middle.</summary>
    static void Draw(SKCanvas canvas, WeaponType type, SKColor light)
    {
        // WeaponType.Monster has no case of its own and gets its claws from the default, as does
        // any type not listed, so an unknown type still yields a picture. Claws are the one shape
        // that ignores the light.
        switch (type)
        {
            case WeaponType.Sword: Blade(canvas, 24, 170, light); break;
            case WeaponType.BigSword: Blade(canvas, 46, 176, light); break;
            case WeaponType.Knife: Pair(canvas, light); break;
            case WeaponType.Spear: Spear(canvas, light); break;
            case WeaponType.Bow: Bow(canvas, light); break;
            case WeaponType.Crossbow: Crossbow(canvas, light); break;
            case WeaponType.Wand: Wand(canvas, light); break;
            case WeaponType.Club: Hammer(canvas, light); break;
            case WeaponType.Gun: Gun(canvas, light); break;
            case WeaponType.Magic: Book(canvas, light); break;
            case WeaponType.HandUnit: Gauntlet(canvas, light); break;
            case WeaponType.StrengthWeapon: Whetstone(canvas, light); break;
            case WeaponType.EvolveWeapon: StarIron(canvas, light); break;
            default: Claws(canvas); break;
        }
    }

    /// <summary>
    /// The glow reaches three times the size of the stone and goes first, so that it lies round the
    /// stone and not over it. A gem of size 15 has a glow of 45 and a rim of 3.3.
    /// </summary>
    static void Gem(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        canvas.Glow(x, y, size * 3, color, 0.8f);
        using var stone = Brush.Circle(x, y, size);
        canvas.Fill(stone, Brush.Across(stone.Bounds, SKColors.White, color, color.Darker(0.4f)));
        canvas.Stroke(stone, size * 0.22f, color.Darker(0.65f));
    }

    /// <summary>
    /// Half is half the width of the blade, and reach is how far the tip stands above the middle.
    /// Only the blade and the guard follow them; grip and gems stay put, so both kinds of sword
    /// share one hilt.
    /// </summary>
    static void Blade(SKCanvas canvas, float half, float reach, SKColor light)
    {
        // The edges begin to slope 1.8 halves below the tip: at -126.8 for the sword with 24 and
        // 170, at -93.2 for the big one with 46 and 176. Towards the guard the blade narrows to
        // 0.86 of its width.
        Shape(canvas, $"M0 {-reach} L{half} {-reach + half * 1.8f} L{half * 0.86f} 70 H{-half * 0.86f} L{-half} {-reach + half * 1.8f} Z", s_steel, s_darkSteel, 5);
        // Covers just the right half, from the middle line outwards, and is half transparent, so
        // the steel below shows through and the blade seems to have a ridge.
        Shape(canvas, $"M0 {-reach} L{half} {-reach + half * 1.8f} L{half * 0.86f} 70 H0 Z", SKColors.White.WithAlpha(170), s_darkSteel.WithAlpha(60), 0);
        Line(canvas, $"M0 {-reach + half * 2} V50", half * 0.22f, light.WithAlpha(200), 1);
        // The guard stands out 44 beyond the blade on both sides, so it grows with it: 68 from the
        // middle for the sword, 90 for the big one.
        Shape(canvas, $"M{-half - 44} 62 C-20 78 20 78 {half + 44} 62 L{half + 36} 92 C20 100 -20 100 {-half - 36} 92 Z", Palette.BrassLight, Palette.BrassDark, 5);
        Shape(canvas, "M-13 94 H13 V160 H-13 Z", s_grip.Lighter(0.2f), s_grip.Darker(0.3f), 4);
        Line(canvas, "M-13 110 L13 120 M-13 126 L13 136 M-13 142 L13 152", 4, Palette.Brass);
        Gem(canvas, 0, 172, 15, light);
        Gem(canvas, 0, 80, 12, light);
    }

    static void Pair(SKCanvas canvas, SKColor light)
    {
        // Both knives turn round 0,0, and with the 40 degrees from Weapon they end at -38 and 40,
        // a nearly even cross. Save and Restore keep the first turn from adding to the second. The
        // knife drawn last lies on top.
        foreach (var turn in new[] { -78f, 0 })
        {
            canvas.Save();
            canvas.RotateDegrees(turn);
            Shape(canvas, "M-8 -166 C34 -130 40 -40 18 40 H-18 C-4 -40 -4 -110 -8 -166 Z", s_steel, s_darkSteel, 5);
            Line(canvas, "M10 -120 C24 -70 20 -20 8 30", 4, light.WithAlpha(200), 1);
            Shape(canvas, "M-40 36 H40 L32 60 H-32 Z", Palette.BrassLight, Palette.BrassDark, 5);
            Shape(canvas, "M-13 58 H13 L16 132 H-16 Z", s_grip.Lighter(0.25f), s_grip.Darker(0.3f), 4);
            Gem(canvas, 0, 140, 13, light);
            canvas.Restore();
        }
    }

    static void Spear(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-9 -80 H9 V196 H-9 Z", s_wood, s_darkWood, 4);
        Line(canvas, "M-9 20 L9 30 M-9 44 L9 54 M-9 68 L9 78", 4, Palette.Brass);
        // The head comes after the shaft and hides its upper end: the shaft starts at -80, while
        // the head reaches down to -60.
        Shape(canvas, "M0 -194 L34 -110 C26 -84 16 -74 12 -60 H-12 C-16 -74 -26 -84 -34 -110 Z", s_steel, s_darkSteel, 5);
        Shape(canvas, "M34 -104 C60 -110 74 -92 76 -66 C56 -76 34 -70 14 -62 Z M-34 -104 C-60 -110 -74 -92 -76 -66 C-56 -76 -34 -70 -14 -62 Z", s_steel.Darker(0.1f), s_darkSteel.Darker(0.2f), 4);
        Line(canvas, "M0 -170 V-80", 5, light, 1);
        Line(canvas, "M-10 -48 C-46 -20 -40 10 -56 36 M8 -48 C-20 -10 -14 20 -28 44", 9, new(0xd0, 0x3c, 0x3c));
    }

    static void Bow(SKCanvas canvas, SKColor light)
    {
        // The string runs between the tips of the bow at x -30, so the two have to be moved
        // together. It goes first, and the arrow crosses over it and the grip later.
        Line(canvas, "M-30 -176 L-30 176", 3, SKColors.White.WithAlpha(220));
        Shape(canvas, "M-30 -178 C60 -140 96 -60 62 0 C96 60 60 140 -30 178 C36 120 50 60 30 0 C50 -60 36 -120 -30 -178 Z", s_wood.Lighter(0.25f), s_darkWood, 5);
        Shape(canvas, "M28 -30 H70 V30 H28 Z", s_grip.Lighter(0.2f), s_grip, 4);
        Line(canvas, "M-120 0 H150", 7, s_darkWood);
        // The notch of the arrowhead lies at 148 and the shaft ends at 150, so the steel hides the
        // blunt end.
        Shape(canvas, "M186 0 L138 -22 L148 0 L138 22 Z", s_steel, s_darkSteel, 3);
        Shape(canvas, "M-132 -4 L-104 -26 H-74 L-92 0 L-74 26 H-104 L-132 4 Z", light.Lighter(0.5f), light, 3);
        Gem(canvas, 49, 0, 11, light);
    }

    static void Crossbow(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-18 -120 H18 V120 C18 160 -18 160 -18 120 Z", s_wood, s_darkWood, 5);
        Shape(canvas, "M-160 -40 C-110 -116 110 -116 160 -40 L140 -34 C90 -84 -90 -84 -140 -34 Z", new(0x70, 0x80, 0xc0), new(0x2c, 0x38, 0x78), 5);
        // The string is drawn back to 0,30, just where the bolt begins on the next line. Whoever
        // moves one must move the other.
        Line(canvas, "M-156 -40 L0 30 L156 -40", 3, SKColors.White.WithAlpha(220));
        Line(canvas, "M0 30 V-150", 8, light.Lighter(0.5f));
        using (var star = Brush.Star(0, -160, 34, 14, 4)) canvas.Fill(star, Brush.Down(star.Bounds, SKColors.White, light));
        // Here the glow follows the star, unlike in a gem, so that it shines over the star and the
        // bolt as well.
        canvas.Glow(0, -160, 70, light, 0.9f);
        Gem(canvas, 0, 80, 12, light);
    }

    static void Wand(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-10 -90 H10 L8 196 H-8 Z", s_wood.Lighter(0.1f), s_darkWood, 4);
        using (var ring = Brush.Circle(0, -118, 52))
        {
            // A wide dark stroke under a narrower brass one on the same circle leaves a dark rim
            // on both sides. The other way round, the brass would vanish.
            canvas.Stroke(ring, 18, Palette.BrassDark.Darker(0.3f));
            canvas.BrassEdge(ring, 12);
        }

        Gem(canvas, 0, -118, 30, light);
        foreach (var x in new[] { -52f, 52 })
        {
            using var small = Brush.Circle(x, -60, 12);
            canvas.Fill(small, Brush.Down(small.Bounds, Palette.BrassLight, Palette.Brass));
            canvas.Stroke(small, 3, Palette.BrassDark);
        }

        Line(canvas, "M-11 -50 C-60 -10 -20 40 -50 90 M11 -50 C50 0 20 40 40 80", 8, SKColors.White.WithAlpha(220));
    }

    static void Hammer(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-12 -70 H12 V196 H-12 Z", s_wood, s_darkWood, 5);
        Shape(canvas, "M-108 -150 H108 L120 -110 L108 -56 H-108 L-120 -110 Z", Palette.BrassLight, Palette.BrassDark, 6);
        Shape(canvas, "M-70 -150 H-50 V-56 H-70 Z M50 -150 H70 V-56 H50 Z", new(0xc0, 0x48, 0x40), new(0x70, 0x1c, 0x2c), 3);
        using (var sun = Brush.Star(0, -103, 38, 24, 12)) canvas.Fill(sun, Brush.Down(sun.Bounds, SKColors.White, light));
        canvas.Glow(0, -103, 90, light, 0.9f);
    }

    static void Gun(SKCanvas canvas, SKColor light)
    {
        // This adds to the 40 degrees from Weapon, so the gun leans by 54. The turn isn't taken
        // back here, so whatever the caller paints next on this canvas would lean too.
        canvas.RotateDegrees(14);
        Shape(canvas, "M-30 -186 H30 L26 70 H-26 Z", new(0x5c, 0x60, 0x78), new(0x20, 0x22, 0x38), 5);
        Shape(canvas, "M-38 -192 H38 V-162 H-38 Z M-33 -90 H33 V-70 H-33 Z M-31 10 H31 V30 H-31 Z", Palette.BrassLight, Palette.BrassDark, 4);
        Shape(canvas, "M-24 60 H40 C70 96 84 140 80 180 L34 172 C30 130 8 110 -24 104 Z", s_wood, s_darkWood, 5);
        canvas.Glow(0, -196, 70, Palette.Flame, 0.9f);
        using (var spark = Brush.Star(0, -196, 40, 14, 8)) canvas.Fill(spark, Brush.Down(spark.Bounds, SKColors.White, Palette.Flame));
        Gem(canvas, 0, -30, 13, light);
    }

    static void Book(SKCanvas canvas, SKColor light)
    {
        // Books are spared the turn in Weapon, so this slight tilt is all they get. It also stays
        // on the canvas after the return.
        canvas.RotateDegrees(-8);
        Shape(canvas, "M-150 -96 C-100 -120 -40 -116 0 -90 C40 -116 100 -120 150 -96 V110 C100 90 40 94 0 120 C-40 94 -100 90 -150 110 Z", new(0x54, 0x6c, 0xa8), new(0x24, 0x30, 0x5c), 6);
        Shape(canvas, "M-134 -86 C-90 -106 -36 -100 0 -76 V100 C-36 78 -90 76 -134 92 Z M134 -86 C90 -106 36 -100 0 -76 V100 C36 78 90 76 134 92 Z", Palette.Paper.Lighter(0.4f), Palette.PaperShade, 3);
        // Writing fills the left page only, since the right one carries the glowing sign round x
        // 66.
        Line(canvas, "M-112 -54 C-80 -64 -50 -60 -22 -46 M-112 -24 C-80 -34 -50 -30 -22 -16 M-112 6 C-80 -4 -50 0 -22 14 M-112 36 C-80 26 -50 30 -22 44", 5, new(0x70, 0x60, 0x70, 0xb0));
        canvas.Glow(66, -8, 100, light, 0.9f);
        using var sign = Brush.Star(66, -4, 44, 18, 6);
        canvas.Fill(sign, Brush.Down(sign.Bounds, light.Lighter(0.5f), light.Darker(0.1f)));
    }

    static void Gauntlet(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-74 20 H74 L92 170 H-92 Z", new(0xc0, 0x54, 0x3c), new(0x60, 0x20, 0x28), 6);
        Shape(canvas, "M-84 60 H84 L86 80 H-86 Z M-90 130 H90 L92 150 H-92 Z", Palette.BrassLight, Palette.BrassDark, 4);
        Shape(canvas, "M-92 -110 C-92 -150 92 -150 92 -110 V10 C92 44 -92 44 -92 10 Z", new(0xf0, 0xc8, 0x90), new(0x9c, 0x60, 0x40), 6);
        // The knuckles stand 46 apart and are 42 wide. The gap of 4 is less than the outline of 5,
        // so neighbouring outlines touch and read as one fist.
        foreach (var x in new[] { -69f, -23, 23, 69 })
        {
            using var knuckle = Brush.Box(new(x - 21, -146, x + 21, -66), 19);
            canvas.Fill(knuckle, Brush.Down(knuckle.Bounds, s_steel, s_darkSteel));
            canvas.Stroke(knuckle, 5, new(0x38, 0x34, 0x50));
        }

        Shape(canvas, "M-98 -40 C-130 -20 -120 30 -60 34 L20 26 C30 0 0 -14 -40 -12 Z", new(0xf8, 0xd8, 0xa4), new(0xb0, 0x74, 0x4c), 5);
        Gem(canvas, 40, -16, 20, light);
    }

    static void Claws(SKCanvas canvas)
    {
        foreach (var x in new[] { -90f, -30, 30, 90 })
            Shape(canvas, $"M{x - 22} -130 C{x + 40} -80 {x + 36} 40 {x - 34} 150 C{x - 6} 40 {x - 4} -60 {x - 22} -130 Z", SKColors.White, new(0x9c, 0x3c, 0x50), 5);
    }

    static void Whetstone(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-150 -20 L-110 -70 H150 L170 -30 V50 L130 90 H-150 Z", new(0xb8, 0xc0, 0xd0), new(0x58, 0x60, 0x7c), 6);
        // The lit upper face shares three corners with the stone beneath, -150,-20, -110,-70 and
        // 150,-70. They have to change together, or the face slips off its block.
        Shape(canvas, "M-150 -20 L-110 -70 H150 L112 -20 Z", SKColors.White, new(0xa8, 0xb4, 0xc8), 4);
        Line(canvas, "M-90 -44 L40 -46 M-40 -56 L100 -58", 4, light.WithAlpha(200), 1);
    }

    static void StarIron(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-130 100 L-150 10 L-70 -90 L30 -120 L130 -50 L150 60 L60 120 Z", new(0x70, 0x78, 0xa0), new(0x20, 0x24, 0x48), 6);
        // The outer corners of these facets are corners of the lump above, so that they end at its
        // edge.
        Shape(canvas, "M-70 -90 L-30 0 L30 -120 Z M-30 0 L130 -50 L60 120 Z", new(0xa0, 0xac, 0xd8), new(0x44, 0x4c, 0x80), 3);
        canvas.Glow(-10, 10, 90, light, 0.9f);
        using var star = Brush.Star(-10, 10, 50, 18, 4);
        canvas.Fill(star, Brush.Down(star.Bounds, SKColors.White, light));
    }

    /// <summary>A piece of clothing, a shield or jewellery. Whole costumes are drawn elsewhere.</summary>
    static void Piece(SKCanvas canvas, MstAvatar.Param avatar)
    {
        // Rounds down to the hundred, which is the key of the wearer: 1203 becomes 1200. The
        // garments and headgear below look up that key directly and throw if nobody has it.
        var wearer = avatar.avatarId / 100 * 100;
        if (avatar.avatarType == AvatarType.Upper)
        {
            OnStand(canvas, Costumes.All[wearer]);
            return;
        }

        SKRect area = new(0, 0, 128, 128);
        // The colour comes from the wearer's trim. Where no painted person has the key, the
        // hundreds of the id choose it, as for weapons: 1203 gives entry 5.
        var light = PaintedPeople.All.GetValueOrDefault(wearer)?.Trim ?? Palette.Classes[avatar.avatarId / 100 % 7];
        Backdrop.Night(canvas, area, Palette.Mix(Palette.Night, light, 0.4f));
        Paint(canvas, area, field =>
        {
            field.Glow(0, 0, 190, light, 0.6f);
            switch (avatar.avatarType)
            {
                case AvatarType.Downer:
                    // Room for coats that swing.
                    field.Scale(0.7f);
                    // The clip is set after the scaling but before the move, so it stays fixed on
                    // the icon: 280 to each side becomes 196 of the field.
                    field.ClipRect(new(-280, -190, 280, 250));
                    // Brings the point 30,500 of the costume to the middle. PaintTrunk paints the
                    // whole trunk, and of it the clip leaves x -250 to 310 and y 310 to 750, the
                    // lower part.
                    field.Translate(-30, -500);
                    Costumes.All[wearer].PaintTrunk(field);
                    break;

                case AvatarType.Head or AvatarType.Accessory: HeadgearPainter.PaintAlone(field, PaintedPeople.All[wearer]); break;
                case AvatarType.Buckler: RoundShield(field, light); break;
                case AvatarType.StrengthAvatar or AvatarType.StrengthAccessory: Cloth(field, light); break;
                case AvatarType.EvolveAvatar: Thread(field, light); break;
                default: Cord(field, light); break;
            }
        });
    }

    static void RoundShield(SKCanvas canvas, SKColor light)
    {
        using var disc = Brush.Circle(0, 0, 150);
        canvas.Fill(disc, Brush.Down(disc.Bounds, s_wood.Lighter(0.25f), s_darkWood));
        // At 60 from the middle a circle of 150 is 137.5 high, so the outer seams stop at 136, and
        // the rim, painted afterwards, covers their ends.
        Line(canvas, "M-60 -136 V136 M0 -150 V150 M60 -136 V136", 4, s_darkWood);
        canvas.Stroke(disc, 26, Palette.BrassDark.Darker(0.3f));
        canvas.BrassEdge(disc, 18);
        Gem(canvas, 0, 0, 34, light);
    }

    static void Cloth(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-140 -90 C-60 -130 40 -60 140 -100 L150 80 C60 120 -40 50 -150 100 Z", light.Lighter(0.2f), light.Darker(0.4f), 6);
        foreach (var (x, y) in new[] { (-80f, -20f), (20, 20), (90, -30), (-40, 60) })
        {
            using var flower = Brush.Star(x, y, 26, 14, 5);
            canvas.Fill(flower, Palette.BrassLight);
        }
    }

    static void Thread(SKCanvas canvas, SKColor light)
    {
        Shape(canvas, "M-90 -130 H90 V-96 H-90 Z M-90 96 H90 V130 H-90 Z", s_wood.Lighter(0.2f), s_darkWood, 5);
        // The thread fills the gap between the two plates, from -96 to 96, and covers their inner
        // edges.
        Shape(canvas, "M-64 -96 C-40 -40 -40 40 -64 96 H64 C40 40 40 -40 64 -96 Z", SKColors.White, light, 5);
        Line(canvas, "M-56 -60 L56 -40 M-48 -24 L48 -4 M-48 16 L48 36 M-54 54 L54 74", 4, light.Darker(0.3f));
        Line(canvas, "M52 60 C110 70 130 110 100 160", 5, SKColors.White, 1);
    }

    static void Cord(SKCanvas canvas, SKColor light)
    {
        // The same path is drawn twice, 26 wide in the dark and 16 wide in the light, which leaves
        // an edge of 5 on both sides. Both strings must stay equal.
        Line(canvas, "M0 -150 C-130 -120 -130 20 0 0 C130 20 130 -120 0 -150 M0 0 L-60 150 M0 0 L60 150", 26, light.Darker(0.5f));
        Line(canvas, "M0 -150 C-130 -120 -130 20 0 0 C130 20 130 -120 0 -150 M0 0 L-60 150 M0 0 L60 150", 16, light.Lighter(0.2f));
        Gem(canvas, 0, 0, 22, light);
    }

    static void OnStand(SKCanvas canvas, Costume costume)
    {
        SKRect area = new(0, 0, 128, 128);
        Backdrop.Night(canvas, area, Palette.Mix(Palette.Night, costume.Trim.Color, 0.4f));
        // Puts the costume's 0,0 at pixel 62,34. At 0.29 the icon then shows the costume from
        // about -117 down to 324, and the rest falls outside.
        canvas.Translate(62, 34);
        canvas.Scale(0.29f);
        Shape(canvas, "M-20 -60 H24 V40 H-20 Z M-42 -76 C-42 -116 46 -116 46 -76 C46 -44 -42 -44 -42 -76 Z", s_wood.Lighter(0.3f), s_darkWood, 6);
        // The stand is already there, so the trunk hides its post, and the shoulders go last to
        // lie over the trunk.
        costume.PaintTrunk(canvas);
        costume.PaintShoulders(canvas);
    }
}
