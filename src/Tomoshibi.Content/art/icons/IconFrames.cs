/*
 * Paints the layers that dress icons and hands them back from Draw as one UIIconFrameMaster. Draw
 * passes drawing methods to Whole or Part, which make a texture and work out the scale and offset
 * that put it in its place; the methods themselves work in the icon's canvas units, whether it is
 * small or large. Frames, stars and foil are drawn once and reused for several kinds of icon. Two
 * tables steer the look: s_metals by rank, and StarsOf by index of rarity. DrawSeal and DrawAwake
 * can also paint their signs straight onto another canvas.
 */
using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Draws what icons are dressed in: frames that grow richer with rank and rarity, seals of the classes, stars, awakening
/// lights and the foil of rare things.
/// </summary>
static class IconFrames
{
    const float Scale = 2;

    /// <summary>The classes of units, in their order.</summary>
    public const string ClassSigns = "剛巧謀陰陽天";

    // The two sizes of icons, in canvas units.
    static readonly SKRect s_small = new(0, 0, 128, 128);
    /// <summary>
    /// Both sizes begin at (0, 0), and Part relies on it: its offsets are reckoned from the icon's
    /// width and height, without taking off a left or top edge.
    /// </summary>
    static readonly SKRect s_large = new(0, 0, 300, 400);

    /// <summary>The colours of the frames, from the lowest rank or rarity to the highest.</summary>
    static readonly (SKColor Dark, SKColor Metal, SKColor Light)[] s_metals =
    [
        (new(0x3a, 0x36, 0x40), new(0x84, 0x7c, 0x86), new(0xc8, 0xc0, 0xc4)),
        (new(0x4e, 0x2c, 0x18), new(0xb0, 0x70, 0x40), new(0xee, 0xba, 0x88)),
        (new(0x34, 0x44, 0x62), new(0x90, 0xa8, 0xc8), new(0xf0, 0xf8, 0xff)),
        (new(0x6a, 0x3e, 0x0c), new(0xdc, 0x9c, 0x30), new(0xff, 0xf0, 0xb0)),
        (new(0x5c, 0x1c, 0x50), new(0xd8, 0x6c, 0xb0), new(0xff, 0xe0, 0xd0)),
        (new(0x24, 0x4a, 0x6a), new(0x70, 0xd0, 0xd8), new(0xff, 0xff, 0xe0)),
    ];

    /// <summary>The highest frame has all colours of a dawn, so that it is known at a glance from the silver one.</summary>
    static readonly SKColor[] s_dawn =
        [new(0xff, 0xf0, 0xa8), new(0xff, 0xb4, 0x50), new(0xff, 0x70, 0xa8), new(0xa8, 0x7c, 0xff), new(0x68, 0xe4, 0xf0), new(0xff, 0xf8, 0xc8)];

    static readonly SKColor[] s_memoriaClasses =
        [new(0xd8, 0x48, 0x3c), new(0x3c, 0x7c, 0xd8), new(0x3c, 0xa8, 0x5c), new(0xc0, 0x80, 0x30), new(0x80, 0x50, 0xb8)];

    /// <summary>
    /// Frames are indexed by rank from 0, but stars[0] belongs to rarity index 1 and stars[14] to
    /// 15. The slice [..5] therefore means one to five stars of grade 1, and for frames it leaves
    /// out the dawn.
    /// </summary>
    public static UIIconFrameMaster Draw()
    {
        IconLayer[] frames = [.. s_metals.Select((_, rank) => Whole(s_small, (canvas, area) => Frame(canvas, area, rank)))];
        IconLayer[] largeFrames = [.. s_metals.Select((_, rank) => Whole(s_large, (canvas, area) => Frame(canvas, area, rank)))];
        // Fifteen indices cover the pairs of one to five stars with a grade no higher than the
        // count: 5 + 4 + 3 + 2 + 1. Index 11, for example, means 11 - 7 = 4 stars of grade 3.
        IconLayer[] stars = [.. Enumerable.Range(1, 15).Select(index => Stars(s_small, index))];
        IconLayer[] largeStars = [.. Enumerable.Range(1, 15).Select(index => Stars(s_large, index))];
        // Goes to four stars, which are the indices 4, 8, 11 and 13; five stars, at 5, 9, 12, 14
        // and 15, take the stronger one. Other indices get an empty layer, which keeps the
        // positions in HoloMasks in step with the rarities.
        var foil = Whole(s_small, (canvas, area) => Foil(canvas, area, 120));
        var richFoil = Whole(s_small, (canvas, area) => Foil(canvas, area, 255));

        // Pictures end under the middle of their frame.
        var (scale, offset) = Inset(s_small, 6);
        var (largeScale, largeOffset) = Inset(s_large, 6);
        return new()
        {
            // Units' pictures aren't scaled to end under the frame: they are also shown without one, and have round corners themselves.
            UnitFrames = frames, UnitClasses = Seals(s_small, ClassSigns, Palette.Classes[1..]), UnitRarities = stars,
            UnitOverTalents = [Heart(s_small)], UnitAwakes = Awakes(s_small),

            UnitIconScaleLarge = largeScale, UnitIconOffsetLarge = largeOffset,
            UnitFramesLarge = largeFrames, UnitClassesLarge = Seals(s_large, ClassSigns, Palette.Classes[1..]), UnitRaritiesLarge = largeStars,
            UnitOverTalentsLarge = [Heart(s_large)], UnitAwakesLarge = Awakes(s_large),

            WeaponIconScale = scale, WeaponIconOffset = offset, WeaponFrames = frames, WeaponRarities = stars[..5],
            AvatarIconScale = scale, AvatarIconOffset = offset, AvatarFrames = frames, AvatarRarities = stars[..5],
            ItemIconScale = scale, ItemIconOffset = offset, ItemFrames = frames[..5], ItemRarities = stars[..5],

            // One for each rarity, like the frames.
            SoulPieceBases = [.. Enumerable.Repeat(Whole(s_small, Facets), 5)],
            SoulPieceFrames = [.. s_metals.Take(5).Select((_, rank) => Whole(s_small, (canvas, area) => ShardEdge(canvas, area, rank)))],
            SoulPieceMasks = [Whole(s_small, (canvas, area) => canvas.Fill(Shard(area), SKColors.White))],

            MemoriaIconScale = scale, MemoriaIconOffset = offset,
            MemoriaFrames = frames[..5], MemoriaClasses = Seals(s_small, "攻守援強進", s_memoriaClasses), MemoriaRarities = stars,
            MemoriaIconScaleLarge = largeScale, MemoriaIconOffsetLarge = largeOffset,
            MemoriaFramesLarge = largeFrames[..5], MemoriaClassesLarge = Seals(s_large, "攻守援強進", s_memoriaClasses), MemoriaRaritiesLarge = largeStars,

            ExpeditionIconScale = scale, ExpeditionIconOffset = offset, ExpeditionFrames = frames,

            HoloMasks = [.. Enumerable.Range(1, 15).Select(index => StarsOf(index).Count switch { 5 => richFoil, 4 => foil, _ => new() })],
        };
    }

    /// <summary>How many stars, and of which grade, an index of rarity means.</summary>
    static (int Count, int Grade) StarsOf(int index) => index switch
    {
        <= 5 => (index, 1),
        <= 9 => (index - 4, 2),
        <= 12 => (index - 7, 3),
        <= 14 => (index - 9, 4),
        _ => (5, 5),
    };

    /// <summary>
    /// Maps the icon's coordinates so that a picture fills what is left inside a margin. For the
    /// small icon and 6 units the inner side is 116, so the scale is 128 / 116 ≈ 1.103 and the
    /// offset -6 / 116 ≈ -0.052: the point 6/128 comes to 0 and 122/128 to 1. Width and height are
    /// reckoned apart, as the large icon isn't square.
    /// </summary>
    static (Vector2 Scale, Vector2 Offset) Inset(SKRect icon, float by)
    {
        var size = new Vector2(icon.Width, icon.Height);
        var inner = size - new Vector2(2 * by);
        return (size / inner, -new Vector2(by) / inner);
    }

    static IconLayer Whole(SKRect icon, Action<SKCanvas, SKRect> draw) => Part(icon, icon, draw);

    /// <param name="area">The part of the icon that the layer covers.</param>
    static IconLayer Part(SKRect icon, SKRect area, Action<SKCanvas, SKRect> draw) => new()
    {
        Texture = Painting.Of((int)(area.Width * Scale), (int)(area.Height * Scale), canvas =>
        {
            // The drawing uses the icon's units, so the layer's corner is moved to the texture's
            // origin. A seal on the small icon covers 34.56 units from (2, 2): its texture is 69
            // pixels wide, its scale 128 / 34.56 ≈ 3.70 and its offset across -2 / 34.56 ≈ -0.058.
            // The other offset, -(128 - 36.56) / 34.56 ≈ -2.65, counts from the lower edge, as
            // texture coordinates rise from the bottom.
            canvas.Scale(Scale);
            canvas.Translate(-area.Left, -area.Top);
            draw(canvas, area);
        }, hasMipmaps: false),
        Scale = new(icon.Width / area.Width, icon.Height / area.Height),
        Offset = new(-area.Left / area.Width, -(icon.Height - area.Bottom) / area.Height),
    };

    static SKRect Shrink(SKRect area, float by) => SKRect.Inflate(area, -by, -by);

    static void Frame(SKCanvas canvas, SKRect area, int rank)
    {
        var (dark, metal, light) = s_metals[rank];
        var width = 6f;
        // The band's middle lies 1.5 + 3 = 4.5 units inside the edge, so the metal covers 1.5 to
        // 7.5. The inset of 6 that Draw gives to pictures falls within that, and no gap shows
        // between picture and frame.
        using var band = Brush.Box(Shrink(area, 1.5f + width / 2), 12);
        using var inner = Brush.Box(Shrink(area, 1 + width), 8);
        canvas.Stroke(inner, 3, new(0x08, 0x0a, 0x20, 0x90), 1.6f);
        canvas.Stroke(band, width + 1.6f, dark);
        // Colours and stops have to match in number, six each, so s_dawn must keep its six
        // entries. At the highest rank it replaces the metal for this stroke alone: lines and
        // fittings still take their colours from s_metals.
        using (var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, area.Top), new(area.Right, area.Bottom),
                rank == s_metals.Length - 1 ? s_dawn : [light, metal, dark.Lighter(0.12f), metal, light, metal],
                [0, 0.2f, 0.44f, 0.6f, 0.82f, 1], SKShaderTileMode.Clamp),
        })
            canvas.DrawPath(band, paint);
        canvas.Stroke(inner, 0.9f, light.WithAlpha(200));
        if (rank >= 2) Corners(canvas, Shrink(area, 9), rank);
        if (rank >= 4) canvas.Stroke(band, 3.4f, light.WithAlpha(110), 3);
    }

    // Small fittings; from gold on a stone is set in them.
    static void Corners(SKCanvas canvas, SKRect area, int rank)
    {
        var (dark, metal, light) = s_metals[rank];
        SKPoint[] corners = [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Left, area.Bottom), new(area.Right, area.Bottom)];
        foreach (var corner in corners)
        {
            using var plate = Brush.Star(corner.X, corner.Y, 7.5f, 3.6f, 4);
            canvas.Fill(plate, Brush.Down(plate.Bounds, light, metal));
            canvas.Stroke(plate, 1, dark);
            if (rank < 3) continue;

            using var stone = Brush.Circle(corner.X, corner.Y, 2.4f);
            canvas.Fill(stone, rank == 3 ? Palette.FlameEdge : rank == 4 ? new SKColor(0xff, 0x60, 0x9c) : new(0x50, 0xf0, 0xff));
            canvas.Glow(corner.X, corner.Y, 6, light, 0.6f);
        }
    }

    static IconLayer Stars(SKRect icon, int index)
    {
        var (count, grade) = StarsOf(index);
        // Sizes follow the icon's width: this is about 12.2 units on the small icon and 28.6 on
        // the large one. The layer reaches 2.1 times that plus 5 units up from the lower edge, so
        // on the small icon it begins at about 97 of 128.
        var size = icon.Width / 10.5f;
        // They lie on the frame's lower edge, so that the face above them stays free.
        var area = new SKRect(icon.Left + 8, icon.Bottom - size * 2.1f - 5, icon.Right - 8, icon.Bottom);
        return Part(icon, area, (canvas, _) =>
        {
            var inner = area with { Bottom = icon.Bottom - 7 };
            using var shade = new SKPaint { Shader = Brush.Down(inner, new(0x08, 0x0a, 0x20, 0), new(0x08, 0x0a, 0x20, 0xc8)) };
            canvas.DrawRect(inner, shade);
            // Taking off (count - 1) / 2 centres the row: on the small icon five stars stand at -2
            // to 2 steps of about 18.9 units. As many as the grade are large, from the left, so
            // index 7, three stars of grade 2, shows two large and one small.
            for (var i = 0; i < count; i++)
                InterfacePictures.RarityStar(canvas, area.MidX + (i - (count - 1) / 2f) * size * 1.55f, area.Bottom - size - 1, size * 2.1f, count, isLarge: i < grade);
        });
    }

    /// <summary>
    /// Signs and colours are paired by position, and a sign without a colour throws.
    /// Palette.Classes is passed from its second entry on, so entry 1 goes with the first of
    /// ClassSigns.
    /// </summary>
    static IconLayer[] Seals(SKRect icon, string signs, SKColor[] colors) =>
        [.. signs.Select((sign, i) => Seal(icon, sign.ToString(), colors[i]))];

    /// <summary>A class's seal, in the upper left corner.</summary>
    static IconLayer Seal(SKRect icon, string sign, SKColor color)
    {
        var size = icon.Width * 0.27f;
        return Part(icon, new(2, 2, 2 + size, 2 + size), (canvas, area) => DrawSeal(canvas, sign, area.MidX, area.MidY, size, color));
    }

    /// <summary>A lacquered disc with a sign, in a ring of brass.</summary>
    public static void DrawSeal(SKCanvas canvas, string sign, float x, float y, float size, SKColor color)
    {
        using var disc = Brush.Circle(x, y, size * 0.4f);
        canvas.Shadow(disc, 2, 1);
        canvas.Fill(disc, Brush.Down(disc.Bounds, color.Lighter(0.22f), color.Darker(0.28f)));
        canvas.BrassEdge(disc, size * 0.07f);
        Writing.Write(canvas, sign, x, y, size * 0.52f, SKColors.White, color.Darker(0.6f));
    }

    static IconLayer Heart(SKRect icon)
    {
        var size = icon.Width * 0.22f;
        return Part(icon, new(icon.Right - size - 5, 5, icon.Right - 5, 5 + size), (canvas, area) =>
        {
            using var heart = Symbols.All.First(symbol => symbol.Name == "Heart").Shape(Shrink(area, size * 0.12f));
            canvas.Stroke(heart, size * 0.14f, SKColors.White);
            canvas.Fill(heart, Brush.Down(area, new(0xff, 0x90, 0xa8), new(0xe0, 0x30, 0x58)));
        });
    }

    /// <summary>One small light for each rank above the first, down the right side.</summary>
    static IconLayer[] Awakes(SKRect icon)
    {
        // Makes six layers for ranks 0 to 5; rank 0 stays empty, and otherwise the rank is the
        // number of lights. The drawn ones cover the same area, so lights keep their places as
        // more are added. The fifth stands 0.7 + 4 × 1.02 = 4.78 sizes down and its flame ends at
        // 5.2, just inside the layer's 5.4.
        var size = icon.Width * 0.1f;
        return [.. Enumerable.Range(0, 6).Select(rank => rank == 0 ? new IconLayer() : Part(
            icon, new(icon.Right - size * 2f, icon.Height * 0.3f, icon.Right - 2, icon.Height * 0.3f + size * 5.4f), (canvas, area) =>
            {
                for (var i = 0; i < rank; i++) DrawAwake(canvas, area.MidX, area.Top + size * (0.7f + i * 1.02f), size);
            }))];
    }

    /// <summary>The light of one rank of awakening.</summary>
    public static void DrawAwake(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 0.75f, Palette.Flame, 0.9f);
        using var flame = Symbols.Flame(new(x - size * 0.42f, y - size * 0.5f, x + size * 0.42f, y + size * 0.42f));
        canvas.Stroke(flame, 1.6f, Palette.BrassDark.Darker(0.4f));
        canvas.Fill(flame, Brush.Down(flame.Bounds, Palette.FlameHeart, Palette.Flame));
    }

    static void Foil(SKCanvas canvas, SKRect area, byte strength)
    {
        // The fixed seed gives the same sparks in every run and in both foils, which differ in
        // strength alone. Changing the order or number of the random draws below moves the whole
        // pattern.
        var random = new Random(3);
        using var sheet = new SKPaint { Color = SKColors.White.WithAlpha((byte)(strength / 3)) };
        canvas.DrawRect(Shrink(area, 6), sheet);
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (8 + random.NextSingle() * (area.Width - 16), 8 + random.NextSingle() * (area.Height - 16));
            using var spark = Brush.Star(x, y, 3 + random.NextSingle() * 6, 0.9f, 4);
            canvas.Fill(spark, SKColors.White.WithAlpha(strength));
        }
    }

    /// <summary>The splinter of a soul: what shows of its owner's face.</summary>
    static SKPath Shard(SKRect area) => Brush.Polygon(
        At(area, 0.5f, 0.03f), At(area, 0.78f, 0.16f), At(area, 0.93f, 0.45f), At(area, 0.8f, 0.78f), At(area, 0.52f, 0.97f),
        At(area, 0.2f, 0.82f), At(area, 0.07f, 0.5f), At(area, 0.2f, 0.2f));

    static SKPoint At(SKRect area, float x, float y) => new(area.Left + area.Width * x, area.Top + area.Height * y);

    static void Facets(SKCanvas canvas, SKRect area)
    {
        using var shard = Shard(area);
        canvas.Save();
        canvas.ClipPath(shard, antialias: true);
        // Corners on the outline repeat points of Shard, so a change there has to be made here
        // too. The array of lights below holds one alpha for each facet, in the same order.
        SKPoint[][] facets =
        [
            [At(area, 0.5f, 0.03f), At(area, 0.2f, 0.2f), At(area, 0.36f, 0.3f)],
            [At(area, 0.2f, 0.2f), At(area, 0.07f, 0.5f), At(area, 0.24f, 0.56f), At(area, 0.36f, 0.3f)],
            [At(area, 0.93f, 0.45f), At(area, 0.8f, 0.78f), At(area, 0.7f, 0.62f)],
            [At(area, 0.52f, 0.97f), At(area, 0.2f, 0.82f), At(area, 0.4f, 0.74f)],
        ];
        byte[] lights = [110, 60, 44, 56];
        for (var i = 0; i < facets.Length; i++)
        {
            using var facet = Brush.Polygon(facets[i]);
            canvas.Fill(facet, SKColors.White.WithAlpha(lights[i]));
            canvas.Stroke(facet, 0.8f, SKColors.White.WithAlpha(120));
        }

        canvas.InnerShadow(shard, 9, new(0x60, 0xc0, 0xff, 0xa0));
        canvas.Restore();
    }

    static void ShardEdge(SKCanvas canvas, SKRect area, int rank)
    {
        var (dark, metal, light) = s_metals[rank];
        using var shard = Shard(area);
        canvas.Stroke(shard, 5, metal.WithAlpha(170), 3);
        canvas.Stroke(shard, 3.4f, dark);
        canvas.Stroke(shard, 2, light);
    }
}
