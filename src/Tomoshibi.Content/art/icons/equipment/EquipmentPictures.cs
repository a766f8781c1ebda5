/*
 * Lists the icon pictures for weapons and avatars and holds the painters that they call. All pairs
 * a name and a size of 128 by 128 with a callback, so nothing is painted until a picture is asked
 * for. Weapon and Piece lay a night backdrop and then work on a field round its middle, where Draw
 * or a switch picks the shape by type. Costumes go through Hung instead, which sets its own scale
 * in icon pixels.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Weapons, drawn upright and laid across their icons, and the costumes of the company.</summary>
static partial class EquipmentPictures
{
    static readonly SKColor s_wood = new(0x8c, 0x58, 0x38);
    /// <summary>
    /// Bow and Crossbow lay this, half clear, under their white strings.
    /// </summary>
    static readonly SKColor s_darkWood = new(0x4c, 0x2c, 0x24);
    static readonly SKColor s_steel = new(0xe8, 0xf0, 0xfc);
    static readonly SKColor s_darkSteel = new(0x6c, 0x7c, 0xa0);
    static readonly SKColor s_grip = new(0x54, 0x2c, 0x50);

    /// <summary>
    /// Each read builds a new list and goes through the master tables again, so they have to be
    /// loaded first.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. MstWeapon.instance.list.DistinctBy(weapon => weapon.modelId).Select(weapon => new IconPicture(
            new(ResourceNames.WeaponIcon(weapon.modelId), 128, 128, 0, (canvas, _) => Weapon(canvas, weapon)), UIIconData.TYPE.WEAPON)),
        .. Cast.All.Where(who => who.Costume is not null).Select(who => new IconPicture(
            new(ResourceNames.AvatarIcon(who.Series), 128, 128, 0, (canvas, _) => Hung(canvas, who.Costume!, Stand)), UIIconData.TYPE.AVATAR)),
        .. MstAvatar.instance.list.Where(avatar => Cast.Find(avatar.avatarId)?.Costume is null).Select(avatar => new IconPicture(
            new(ResourceNames.AvatarIcon(avatar.avatarId), 128, 128, 0, (canvas, _) => Piece(canvas, avatar)), UIIconData.TYPE.AVATAR)),
        Nothing(ResourceNames.WeaponIconEmpty, UIIconData.TYPE.WEAPON, "M-96 -70 V-30 C-96 10 -36 10 -36 -30 M36 -70 V-30 C36 10 96 10 96 -30 M-130 -76 H130"),
        Nothing(ResourceNames.AvatarIconEmpty, UIIconData.TYPE.AVATAR, "M0 -40 V-64 C34 -72 30 -122 0 -122 C-18 -122 -28 -110 -28 -96 M0 -40 L-134 54 C-146 66 -138 80 -122 80 H122 C138 80 146 66 134 54 Z"),
    ];

    /// <summary>Hooks or a hanger on which nothing hangs.</summary>
    static IconPicture Nothing(string name, UIIconData.TYPE type, string outline) => new(new(name, 128, 128, 0, (canvas, _) =>
    {
        SKRect area = new(0, 0, 128, 128);
        using var field = Brush.Box(SKRect.Inflate(area, -7, -7), 12);
        canvas.Fill(field, Palette.Night.WithAlpha(0x90));
        using var dashes = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = Palette.Brass.WithAlpha(0xb0), PathEffect = SKPathEffect.CreateDash([10, 8], 0),
        };
        canvas.DrawPath(field, dashes);
        // The outline is given in field units, with the origin in the middle, unlike the frame,
        // which is in icon pixels.
        Paint(canvas, area, sign => Line(sign, outline, 13, Palette.Brass.WithAlpha(0xb0)));
    }), type);

    static void Weapon(SKCanvas canvas, MstWeapon.Param weapon)
    {
        SKRect area = new(0, 0, 128, 128);
        // Takes the hundreds of the model, round seven colours: 1203 gives 12 % 7 = 5. The id must
        // not be negative, or the index would be too.
        var light = Palette.Classes[weapon.modelId / 100 % 7];
        Backdrop.Night(canvas, area, light.Shaded(0.5f));
        Paint(canvas, area, field =>
        {
            field.Glow(0, 0, 190, light, 0.7f);
            // Lays the upright drawing along the diagonal, where a square has the most room: a
            // corner of the field is about 283 from the middle, a side only 200. Books, gauntlets
            // and monsters' weapons stay upright.
            if (weapon.weaponType is not (WeaponType.Magic or WeaponType.HandUnit or WeaponType.Monster)) field.RotateDegrees(40);
            // Corners have room for what is long, but not for what is broad at its end.
            field.Scale(weapon.weaponType switch
            {
                WeaponType.Sword or WeaponType.BigSword or WeaponType.Spear => 1.16f,
                WeaponType.Club or WeaponType.Crossbow => 0.9f,
                _ => 1,
            });
            Draw(field, weapon, light);
        });
    }

    /// <summary>Upright, on a field of 400 by 400 round its middle.</summary>
    static void Draw(SKCanvas canvas, MstWeapon.Param weapon, SKColor light)
    {
        // Each kind has two makes.
        var isLater = MstWeapon.instance.list.Any(other => other.weaponType == weapon.weaponType && other.modelId < weapon.modelId);
        // A weapon counts as later if its type has any lower modelId. With models 100, 200 and 300
        // of one type, the first gives false and both others true, so a third model looks like the
        // second.
        switch (weapon.weaponType)
        {
            case WeaponType.Sword: Sword(canvas, light, isLater); break;
            case WeaponType.BigSword: BigSword(canvas, light, isLater); break;
            case WeaponType.Knife: Pair(canvas, light, isLater); break;
            case WeaponType.Spear: Spear(canvas, light, isLater); break;
            case WeaponType.Bow: Bow(canvas, light, isLater); break;
            case WeaponType.Crossbow: Crossbow(canvas, light, isLater); break;
            case WeaponType.Wand: Wand(canvas, light, isLater); break;
            case WeaponType.Club: Hammer(canvas, light, isLater); break;
            case WeaponType.Gun: Gun(canvas, light, isLater); break;
            case WeaponType.Magic: Book(canvas, light, isLater); break;
            case WeaponType.HandUnit: Gauntlet(canvas, light, isLater); break;
            case WeaponType.StrengthWeapon: Whetstone(canvas, light); break;
            case WeaponType.EvolveWeapon: StarIron(canvas, light); break;
            // Catches the types without a case, monsters' weapons among them. The cast gives the
            // two methods a delegate type, so that the chosen one can be called on the spot.
            default: (isLater ? Tongs : (Action<SKCanvas>)Claws)(canvas); break;
        }
    }

    /// <summary>
    /// Everything is a share of size, so a gem keeps its look at any scale: size 10 has a glow of
    /// 30, a rim of 4 and a highlight of radius 2.4.
    /// </summary>
    public static void Gem(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        canvas.Glow(x, y, size * 3, color, 0.8f);
        using var stone = Brush.Circle(x, y, size);
        // The bright centre lies half a size away, to the lower right. The far edge is therefore
        // 1.5 sizes from it, exactly where the gradient ends in its darkest colour.
        canvas.Fill(stone, SKShader.CreateRadialGradient(
            new(x + size * 0.3f, y + size * 0.4f), size * 1.5f, [color.Lighter(0.6f), color, color.Shaded(0.45f), color.Shaded(0.7f)], [0, 0.36f, 0.74f, 1], SKShaderTileMode.Clamp));
        canvas.Stroke(stone, size * 0.4f, Matter.Gold.Shaded(0.84f));
        canvas.Stroke(stone, size * 0.2f, Matter.Gold.Lighter(0.35f));
        // Opposite the bright side, and small enough to stay within the rim: it reaches about 0.72
        // of the size, and the rim begins at 0.8.
        using var light = Brush.Circle(x - size * 0.32f, y - size * 0.36f, size * 0.24f);
        canvas.Fill(light, SKColors.White);
    }

    /// <summary>A piece of clothing, a shield or jewellery. Whole costumes are drawn elsewhere.</summary>
    static void Piece(SKCanvas canvas, MstAvatar.Param avatar)
    {
        // Rounds down to the hundred to find whose piece it is: 1203 belongs to 1200. Clothes need
        // a wearer with a costume, and headwear and accessories a Human with an entry for this id;
        // the other types do without.
        var wearer = Cast.Find(avatar.avatarId / 100 * 100);
        if (avatar.avatarType == AvatarType.Upper)
        {
            // Hung lays its own backdrop, so this has to return before the one below.
            Hung(canvas, wearer!.Costume!, Hanger);
            return;
        }

        SKRect area = new(0, 0, 128, 128);
        var light = (wearer as Human)?.Looks.Trim ?? Palette.Classes[avatar.avatarId / 100 % 7];
        Backdrop.Night(canvas, area, light.Shaded(0.5f));
        Paint(canvas, area, field =>
        {
            field.Glow(0, 0, 190, light, 0.6f);
            switch (avatar.avatarType)
            {
                case AvatarType.Downer:
                    // Room for coats that swing.
                    field.Scale(0.7f);
                    // Set before the move, so it counts in field units. After the move it lets
                    // through the costume from y = 310 to 750, which leaves out the upper part.
                    field.ClipRect(new(-280, -190, 280, 250));
                    field.Translate(-30, -500);
                    wearer!.Costume!.PaintTrunk(field);
                    break;

                case AvatarType.Head or AvatarType.Accessory: ((Human)wearer!).Headwear[avatar.avatarId](field); break;
                case AvatarType.Buckler: RoundShield(field, light, avatar.rarity > 3); break;
                case AvatarType.StrengthAvatar: Brocade(field); break;
                case AvatarType.StrengthAccessory: PolishingCloth(field); break;
                case AvatarType.EvolveAvatar: Thread(field, light); break;
                default: Cord(field, light); break;
            }
        });
    }

    /// <summary>A whole costume, which somebody could stand in.</summary>
    static void Stand(SKCanvas canvas)
    {
        // Centred on x = 2, like the hanger. The costume is painted afterwards and hides the foot
        // of the neck.
        canvas.Wood("M-20 -60 H24 V40 H-20 Z", Matter.Oak, 6);
        canvas.Solid("M-44 -78 C-44 -124 48 -124 48 -78 C48 -42 -44 -42 -44 -78 Z", Matter.Oak, 6);
        canvas.Metal("M-26 -50 H30 V-34 H-26 Z", Matter.Gold, 5);
    }

    /// <summary>One piece of clothing.</summary>
    static void Hanger(SKCanvas canvas)
    {
        const string Hook = "M2 -10 V-44 C44 -58 38 -112 2 -112 C-18 -112 -30 -100 -30 -84";
        Line(canvas, Hook, 22, Matter.Gold.Shaded(0.84f));
        Line(canvas, Hook, 11, Matter.Gold.Lighter(0.2f));
        // Comes after the hook to cover its lower end, which reaches down to y = -10 behind the
        // wood.
        canvas.Wood("M2 -26 C56 -20 96 4 122 40 H-118 C-92 4 -52 -20 2 -26 Z", Matter.Oak, 6);
    }

    static void Hung(SKCanvas canvas, Costume costume, Action<SKCanvas> from)
    {
        SKRect area = new(0, 0, 128, 128);
        // Must come before the move and scale, as its area is in icon pixels.
        Backdrop.Night(canvas, area, costume.Trim.Color.Shaded(0.5f));
        canvas.Translate(62, 34);
        // Costume point (100, 200) lands at (62 + 29, 34 + 58) = (91, 92). The icon ends at about
        // y = 324 of the costume, so what is lower falls outside.
        canvas.Scale(0.29f);
        // The stand or hanger lies behind the trunk, and the shoulders go on last, over both.
        from(canvas);
        costume.PaintTrunk(canvas);
        costume.PaintShoulders(canvas);
    }
}
