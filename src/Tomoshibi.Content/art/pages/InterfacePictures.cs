/*
 * Draws the interface's pictures with Skia, from lists that pair each name, size and border with a
 * method that paints it. Reading a list paints nothing: the painter runs only when it is called
 * with a canvas and the area to fill. Most painters follow one order, because later strokes cover
 * earlier ones: shadow, fill, inner shadow, fine lines, and the brass edge near the end. The class
 * keeps no state, so painters get everything from their arguments and from Palette, Brush and
 * Symbols. Small painters such as Groove, Liquid, Knob and Plate serve several pictures, so a
 * change in one shows in all of those.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Panels, buttons, bars and marks: everything that screens are put together from.</summary>
static class InterfacePictures
{
    /// <summary>
    /// Each read builds the whole list anew, so a caller that needs it more than once does better
    /// to keep the result.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Panels,
        .. Buttons,
        .. Controls,
        .. Gauges,
        .. Marks,
        .. ItemPictures.Currencies,
        .. ArenaGrades.All,
        .. ArenaMedals.All,
    ];

    /// <summary>
    /// The numbers are width, height and border. A border must cover whatever may not be stretched:
    /// Panel's 36 at each side leaves 24 of its 96 for the middle. Where the border is wider than
    /// half the height, VerticalBorder = 0 is needed: TitlePlate's 44 above and below would make 88
    /// in a height of 48.
    /// </summary>
    static IEnumerable<Picture> Panels =>
    [
        new("Panel", 96, 96, 36, PaperPanel),
        new("PanelNight", 96, 96, 32, NightPanel),
        new("Glass", 64, 96, 18, Glass),
        new("Signboard", 64, 48, 18, Signboard),
        new("PanelInset", 64, 64, 16, InsetPanel),
        new("PanelRow", 80, 64, 18, RowPanel),
        new("PanelShadow", 96, 96, 40, (canvas, area) => canvas.Shadow(Brush.Box(Shrink(area, 18), 10), 9, 0, 200)),
        new("TitlePlate", 160, 48, 44, TitlePlate) { VerticalBorder = 0 },
        new("Caption", 96, 32, 30, Caption) { VerticalBorder = 0 },
        new("PlatePlain", 40, 34, 15, (canvas, area) => canvas.Fill(Brush.Box(area, 13), SKColors.White)),
        new("Bar", 32, 64, 10, Bar),
        new("Shelf", 32, 88, 10, Shelf),
        new("PaperGrain", 128, 128, 0, PaperGrain),
        new("White", 8, 8, 2, (canvas, area) => canvas.Clear(SKColors.White)),
        new("Line", 96, 6, 30, Line) { VerticalBorder = 0 },
    ];

    /// <summary>
    /// Button gives four pictures for each name: the plain one, then Highlighted, Pressed and
    /// Disabled. The round button spells out the same four endings by hand, and adds On, which is
    /// the plain shape with a face of flame colours.
    /// </summary>
    static IEnumerable<Picture> Buttons =>
    [
        .. Button("ButtonFlame", new(0xff, 0xb8, 0x54), new(0xe4, 0x6a, 0x26), Palette.FlameHeart, brass: 2.4f),
        .. Button("ButtonNight", new(0x40, 0x50, 0x98), new(0x24, 0x2f, 0x68), new(0xb4, 0xc8, 0xff), brass: 1.8f),
        .. Button("ButtonPaper", Palette.Paper.Lighter(0.5f), Palette.Paper.Darker(0.04f), SKColors.White, brass: 1.8f),
        new("ButtonRound", 72, 72, 0, (canvas, area) => RoundButton(canvas, area, pressed: false)),
        new("ButtonRoundHighlighted", 72, 72, 0, (canvas, area) =>
        {
            // The whole plain button comes first, since the ring only lies on top of it.
            RoundButton(canvas, area, pressed: false);
            // For a width of 72 the radius is 31.5, half a point inside the face's 32. The centre
            // sits one higher, as it does in the button that isn't pressed.
            using var ring = Brush.Circle(area.MidX, area.MidY - 1, area.Width / 2 - 4.5f);
            Ring(canvas, ring);
        }),
        new("ButtonRoundPressed", 72, 72, 0, (canvas, area) => RoundButton(canvas, area, pressed: true)),
        new("ButtonRoundDisabled", 72, 72, 0, (canvas, area) =>
        {
            // The same circle as RoundButton's when it isn't pressed, so the button keeps its
            // place when it is switched off. It gets no brass, like the disabled plates.
            using var shape = Brush.Circle(area.MidX, area.MidY - 1, area.Width / 2 - 4);
            canvas.Shadow(shape, 2, 3);
            canvas.Fill(shape, Brush.Down(area, new(0x3a, 0x3e, 0x58), new(0x2a, 0x2d, 0x44)));
        }),
        new("ButtonRoundOn", 72, 72, 0, (canvas, area) => RoundButton(canvas, area, pressed: false, new(0xff, 0xc4, 0x64), new(0xf0, 0x88, 0x34), new(0xd8, 0x58, 0x1e))),
        new("PlusCoin", 32, 32, 0, PlusCoin),
        new("TabOn", 72, 44, 20, (canvas, area) => Tab(canvas, area, on: true)),
        new("TabOff", 72, 44, 20, (canvas, area) => Tab(canvas, area, on: false)),
    ];

    /// <summary>
    /// SliderBack and SliderFill share size, border and rounding (half of 16 is 8), so the fill
    /// fits its groove exactly. Change them together. CheckMark has CheckBox's size for the same
    /// reason: it is laid out for a square of 40.
    /// </summary>
    static IEnumerable<Picture> Controls =>
    [
        new("Field", 64, 44, 14, Field),
        new("CheckBox", 40, 40, 0, Field),
        new("CheckMark", 40, 40, 0, CheckMark),
        new("SwitchOff", 88, 40, 0, (canvas, area) => Switch(canvas, area, on: false)),
        new("SwitchOn", 88, 40, 0, (canvas, area) => Switch(canvas, area, on: true)),
        new("SliderBack", 48, 16, 8, Groove),
        new("SliderFill", 48, 16, 8, (canvas, area) => Liquid(canvas, area, Palette.Flame)),
        new("SliderKnob", 40, 40, 0, Knob),
        new("ScrollBack", 12, 48, 6, Groove),
        new("ScrollKnob", 12, 48, 6, ScrollKnob),
    ];

    /// <summary>
    /// Filling hands Liquid an area from -30 to 46 for a picture that is only 16 wide. The round
    /// ends, with a radius of 8, and the ends of the shine therefore fall far outside, and only the
    /// straight middle is seen.
    /// </summary>
    static IEnumerable<Picture> Gauges =>
    [
        new("Purse", 64, 32, 15, Groove),
        new("GaugeBack", 64, 20, 10, (canvas, area) => Groove(canvas, area, 4)),
        Filling("GaugeFlame", Palette.Flame),
        Filling("GaugeLife", new(0x5b, 0xd0, 0x6b)),
        Filling("GaugeEnemy", new(0xe4, 0x4d, 0x43)),
        Filling("GaugeBattle", new(0xd8, 0x5f, 0x9b)),
        Filling("GaugeExperience", new(0x4f, 0xb4, 0xee)),
        new("PointFull", 20, 20, 0, (canvas, area) => Point(canvas, area, lit: true)),
        new("PointEmpty", 20, 20, 0, (canvas, area) => Point(canvas, area, lit: false)),
        new("Radar", 240, 240, 0, Radar),
    ];

    /// <summary>
    /// The order matters: RarityStar picks the first three by index. Equal Light and Dark, as in
    /// Rainbow, are a signal to MetalStar to use its own row of colours. The names become parts of
    /// picture names, such as StarCopperLarge.
    /// </summary>
    static (string Name, SKColor Light, SKColor Dark)[] Metals =>
    [
        ("Copper", new(0xf2, 0xb0, 0x84), new(0x9c, 0x52, 0x2a)),
        ("Silver", new(0xf2, 0xf6, 0xff), new(0x84, 0x96, 0xb6)),
        ("Gold", Palette.FlameHeart, new(0xe8, 0x9a, 0x24)),
        ("Rainbow", SKColors.White, SKColors.White),
    ];

    /// <summary>
    /// Each name must also be the name of a symbol in Symbols.All. Marks looks it up with First
    /// while painting, so a name without a symbol throws only then, not when the list is built.
    /// </summary>
    static (string Name, SKColor Color)[] Parts =>
    [
        ("Weapon", new(0xc8, 0x4a, 0x3c)),
        ("Cloth", new(0x3f, 0x7c, 0xc8)),
        ("Accessory", new(0x8a, 0x57, 0xc4)),
        ("Material", new(0x4a, 0x9c, 0x5c)),
    ];

    /// <summary>
    /// Elements count from 1: the first class sign becomes Element1 and takes Palette.Classes[1],
    /// so the colours need one entry more than there are signs, and entry 0 is passed over. Badge
    /// is an empty plate with a border, while BadgeNew has its word painted in and so has no
    /// border.
    /// </summary>
    static IEnumerable<Picture> Marks =>
    [
        new("Star", 32, 32, 0, (canvas, area) => Star(canvas, area, lit: true)),
        new("StarEmpty", 32, 32, 0, (canvas, area) => Star(canvas, area, lit: false)),
        .. Metals.SelectMany(metal => new Picture[]
        {
            new($"Star{metal.Name}", 26, 26, 0, (canvas, area) => MetalStar(canvas, area, metal.Light, metal.Dark, isLarge: false)),
            new($"Star{metal.Name}Large", 26, 26, 0, (canvas, area) => MetalStar(canvas, area, metal.Light, metal.Dark, isLarge: true)),
        }),
        new("Badge", 40, 24, 12, (canvas, area) => Badge(canvas, area, "")) { VerticalBorder = 0 },
        new("BadgeNew", 52, 24, 0, (canvas, area) => Badge(canvas, area, "NEW")),
        new("BadgeDot", 28, 28, 0, BadgeDot),
        new("PageDot", 10, 10, 0, (canvas, area) => canvas.Fill(Brush.Circle(area.MidX, area.MidY, area.Width / 2), SKColors.White)),
        new("Glow", 64, 64, 0, (canvas, area) => canvas.Glow(area.MidX, area.MidY, area.Width / 2, SKColors.White)),
        new("Dusk", 128, 128, 0, Dusk) { Scale = 1 },
        new("SkyLantern", 64, 88, 0, TitleScenery.SkyLantern),
        new("Selection", 96, 96, 30, Selection),
        .. IconFrames.ClassSigns.Select((sign, index) => new Picture($"Element{index + 1}", 40, 40, 0, (canvas, area) =>
            IconFrames.DrawSeal(canvas, sign.ToString(), area.MidX, area.MidY, area.Width, Palette.Classes[index + 1]))),
        new("Awake", 36, 36, 0, static (canvas, area) => IconFrames.DrawAwake(canvas, area.MidX, area.MidY, 24)),
        new("BoardRank", 36, 36, 0, BoardRank),
        .. Parts.Select(part => new Picture("Part" + part.Name, 32, 32, 0, (canvas, area) =>
            Seal(canvas, area, part.Color, Symbols.All.First(symbol => symbol.Name == part.Name).Shape(Shrink(area, 6))))),
        .. Symbols.All.Select(symbol => new Picture("Icon" + symbol.Name, 48, 48, 0, (canvas, area) =>
            canvas.Fill(symbol.Shape(area), SKColors.White))),
    ];

    /// <summary>Lies over people's feet: it grows darker downwards, and fades at the sides.</summary>
    static void Dusk(SKCanvas canvas, SKRect area)
    {
        // Reaches beyond the area by the margin on every side, so that the darkness doesn't stop
        // short at the area's edge.
        var whole = SKRect.Inflate(area, Picture.Margin, Picture.Margin);
        using var night = new SKPaint { Shader = Brush.Down(whole, Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(190), Palette.NightTop.WithAlpha(245)) };
        canvas.DrawRect(whole, night);
        // DstIn keeps what is already painted, multiplied by this shader's alpha; its colours
        // don't count. At 15% of the width the alpha is one half, so the 245 at the bottom becomes
        // about 122. It has to come after the night: painted first, it would have nothing to fade.
        using var sides = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(
                new(whole.Left, 0), new(whole.Right, 0),
                [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.3f, 0.7f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(whole, sides);
    }

    /// <summary>One of the board's special cells, as small as the light of an awakening.</summary>
    static void BoardRank(SKCanvas canvas, SKRect area)
    {
        // The glow is painted after the path is made but before the star is filled, so it shows
        // only around the star. The gradient runs over the star's own bounds, not the area's 36,
        // so that both of its end colours are seen.
        using var star = Brush.Star(area.MidX, area.MidY, 11, 8, 8);
        canvas.Glow(area.MidX, area.MidY, 17, new(0x7c, 0xc8, 0xff), 0.7f);
        canvas.Fill(star, Brush.Down(star.Bounds, new(0xd8, 0xf2, 0xff), new(0x3f, 0x8c, 0xe0)));
        canvas.BrassEdge(star, 2);
        using var heart = Brush.Star(area.MidX, area.MidY, 6, 2.2f, 4);
        canvas.Fill(heart, SKColors.White);
    }

    /// <summary>
    /// Each edge moves inwards by this much, so width and height lose twice as much: 96 shrunk by
    /// 18 leaves 60. The rectangle passed in stays as it was.
    /// </summary>
    static SKRect Shrink(SKRect area, float by) => SKRect.Inflate(area, -by, -by);

    static void PaperPanel(SKCanvas canvas, SKRect area)
    {
        // The thin line at 8 runs 6 inside this edge at 2. Both are tickets with nearly the same
        // corner size, so the line follows the notches.
        using var shape = Brush.Ticket(Shrink(area, 2), 14);
        canvas.Fill(shape, Brush.Down(area, Palette.Paper.Lighter(0.35f), Palette.Paper, Palette.PaperShade.Lighter(0.25f)));
        canvas.InnerShadow(shape, 7, Palette.Brass.WithAlpha(90));
        using var line = Brush.Ticket(Shrink(area, 8), 13);
        canvas.Stroke(line, 1, Palette.Brass.WithAlpha(190));
        canvas.BrassEdge(shape, 3.2f);
        // In a panel of 96 the rivets stand at 12 and 84 and reach 2.4 further, well within the
        // border of 36. Further in they would be stretched with the middle.
        foreach (var (x, y) in Corners(Shrink(area, 12))) Rivet(canvas, x, y, 2.4f);
    }

    /// <summary>Repeats without seams: laid over panels, whose own pictures are stretched and so carry no fibres.</summary>
    static void PaperGrain(SKCanvas canvas, SKRect area)
    {
        // The tile size must equal the picture's 128 by 128, or the edges no longer meet when it
        // repeats. The noise changes over three times as fast downwards (0.16) as across (0.045),
        // which draws it out into lying fibres.
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(0.045f, 0.16f, 4, 7, new SKSizeI(128, 128));
        // The first three rows ignore the noise and give one fixed brown. The last turns noise
        // into alpha: red and green of 0.5 give 0.05 + 0.0275 - 0.06 = 0.0175, and full ones
        // 0.095. Below about 0.39 the sum is negative and is cut to 0, which leaves clear gaps
        // between fibres.
        using var ink = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, 0.45f,
            0, 0, 0, 0, 0.3f,
            0, 0, 0, 0, 0.12f,
            0.1f, 0.055f, 0, 0, -0.06f,
        ]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = ink };
        // Fills all of the canvas that isn't clipped away, whatever the area is.
        canvas.DrawPaint(paint);
    }

    static void NightPanel(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(Shrink(area, 1.5f), 12);
        // Alphas of 240 and 244 out of 255 let a trace of what lies behind show through.
        canvas.Fill(shape, Brush.Down(area, new SKColor(0x2b, 0x35, 0x70, 0xf0), new SKColor(0x16, 0x1d, 0x44, 0xf4)));
        canvas.InnerShadow(shape, 8, new(0x08, 0x0b, 0x22, 0xb0));
        using var line = Brush.Box(Shrink(area, 6), 8);
        canvas.Stroke(line, 0.8f, Palette.BrassLight.WithAlpha(70));
        canvas.BrassEdge(shape, 2);
    }

    /// <summary>Lies on places and lets them through. It can't be pressed, so it has no brass.</summary>
    static void Glass(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(area, 14);
        canvas.Fill(shape, Brush.Down(area, new SKColor(0x24, 0x2e, 0x66, 0xe3), new SKColor(0x12, 0x18, 0x3c, 0xf5)));
        // A stroke lies half on each side of its path. Moving the path in by 0.75, half of 1.5,
        // and taking the same from the radius of 14 puts the stroke's outer side right on the edge
        // of the glass.
        using var line = Brush.Box(Shrink(area, 0.75f), 13.25f);
        canvas.Stroke(line, 1.5f, Palette.BrassLight.WithAlpha(71));
    }

    /// <summary>Carries the names of pages.</summary>
    static void Signboard(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(Shrink(area, 1), 8);
        canvas.Fill(shape, Brush.Down(area, new(0x2e, 0x3a, 0x7c), new(0x16, 0x1d, 0x48)));
        canvas.InnerShadow(shape, 5, new(0x08, 0x0b, 0x22, 0x90));
        canvas.BrassEdge(shape, 2);
    }

    static void InsetPanel(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(area, 8);
        // An alpha of 28 out of 255 only tints the panel beneath; the inner shadow does the work
        // of making it look sunken.
        canvas.Fill(shape, new SKColor(0x6b, 0x4a, 0x22, 0x1c));
        canvas.InnerShadow(shape, 4, new(0x4a, 0x30, 0x10, 0x58));
        canvas.Stroke(shape, 1, Palette.BrassLight.WithAlpha(120));
    }

    static void RowPanel(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(Shrink(area, 1), 9);
        canvas.Fill(shape, Brush.Down(area, Palette.Paper.Lighter(0.6f), Palette.Paper.Lighter(0.15f), Palette.PaperShade.Lighter(0.45f)));
        canvas.Stroke(shape, 1.8f, Palette.Brass);
        // The brass, 1.8 wide around 1, ends at 1.9. This line, 1 wide around 2.5, begins at 2, so
        // the two lie side by side without mixing.
        using var light = Brush.Box(Shrink(area, 2.5f), 8);
        canvas.Stroke(light, 1, SKColors.White.WithAlpha(150));
    }

    static void TitlePlate(SKCanvas canvas, SKRect area)
    {
        // Six corners, clockwise from the upper left, with a tip at half height on either side.
        // The slopes end 14 from the sides and the rivets 18, both inside the border of 44, so
        // only a plain middle is stretched.
        using var shape = Brush.Polygon(
            new(area.Left + 14, area.Top + 3), new(area.Right - 14, area.Top + 3), new(area.Right - 2, area.MidY),
            new(area.Right - 14, area.Bottom - 3), new(area.Left + 14, area.Bottom - 3), new(area.Left + 2, area.MidY));
        canvas.Fill(shape, Brush.Down(area, Palette.NightLow, Palette.Night, Palette.NightTop));
        canvas.BrassEdge(shape, 2.6f);
        Rivet(canvas, area.Left + 15, area.MidY, 3);
        Rivet(canvas, area.Right - 15, area.MidY, 3);
    }

    static void Caption(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(area, 4);
        // At a width of 96 the fades end at 24 and 72, inside the borders of 30, so a longer
        // caption keeps fades of the same length. The clear ends are the same night colour at
        // alpha 0, so only the strength changes, not the hue.
        canvas.Fill(shape, SKShader.CreateLinearGradient(
            new(area.Left, 0), new(area.Right, 0),
            [Palette.Night.WithAlpha(0), Palette.Night.WithAlpha(225), Palette.Night.WithAlpha(225), Palette.Night.WithAlpha(0)],
            [0, 0.25f, 0.75f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>
    /// The wood fills the margin too, but the brass is placed from the area itself: it runs from 1
    /// above the bottom to 2 below it.
    /// </summary>
    static void Bar(SKCanvas canvas, SKRect area) => Beam(canvas, SKRect.Inflate(area, Picture.Margin, Picture.Margin), edge: area.Bottom - 1);

    /// <summary>
    /// Bar's mirror image: the brass runs from 2 above the top to 1 below it.
    /// </summary>
    static void Shelf(SKCanvas canvas, SKRect area) => Beam(canvas, SKRect.Inflate(area, Picture.Margin, Picture.Margin), edge: area.Top - 2);

    /// <summary>Wood that runs across the screen, with a strip of brass along one edge.</summary>
    static void Beam(SKCanvas canvas, SKRect area, float edge)
    {
        using var shape = Brush.Box(area, 0);
        canvas.Fill(shape, Brush.Down(area, new(0x24, 0x2e, 0x66), new(0x14, 0x1a, 0x40)));
        // The strip is 3 high, and its upper 1 is then painted over with the lighter brass, as if
        // lit from above.
        using var brass = Brush.Box(new(area.Left, edge, area.Right, edge + 3), 0);
        canvas.Fill(brass, Palette.Brass);
        using var light = Brush.Box(new(area.Left, edge, area.Right, edge + 1), 0);
        canvas.Fill(light, Palette.BrassLight);
    }

    static void Line(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(new(area.Left, area.MidY - 0.8f, area.Right, area.MidY + 0.8f), 0.8f);
        var clear = Palette.Brass.WithAlpha(0);
        // The fades take 28.8 of the 96 at each end, just inside the border of 30. Wider fades
        // would be stretched along with the line.
        canvas.Fill(shape, SKShader.CreateLinearGradient(
            new(area.Left, 0), new(area.Right, 0), [clear, Palette.Brass, Palette.Brass, clear], [0, 0.3f, 0.7f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>
    /// All four share one size and border, so that one can replace another without a shift in
    /// layout. A brass of 0 marks the disabled one for Plate, which then also dims the inner line.
    /// </summary>
    static IEnumerable<Picture> Button(string name, SKColor top, SKColor low, SKColor light, float brass) =>
    [
        new(name, 80, 60, 24, (canvas, area) => Plate(canvas, area, top, low, light, brass, pressed: false)),
        new(name + "Highlighted", 80, 60, 24, (canvas, area) =>
        {
            Plate(canvas, area, top.Lighter(0.16f), low.Lighter(0.12f), light, brass, pressed: false);
            // Asks PlateOf for the same body that Plate has just used. One point further in, the
            // radius drops from 14 to 13, so the ring's corners run parallel to the plate's.
            using var ring = Brush.Box(Shrink(PlateOf(area, pressed: false), 1), 13);
            Ring(canvas, ring);
        }),
        new(name + "Pressed", 80, 60, 24, (canvas, area) => Plate(canvas, area, top.Darker(0.14f), low.Darker(0.1f), light, brass, pressed: true)),
        new(name + "Disabled", 80, 60, 24, (canvas, area) =>
            Plate(canvas, area, new(0x3a, 0x3e, 0x58), new(0x2a, 0x2d, 0x44), new(0x9a, 0x9c, 0xb0), brass: 0, pressed: false)),
    ];

    /// <summary>Lacquer with a line of light inside its edge. Only plates that can be pressed have brass.</summary>
    static void Plate(SKCanvas canvas, SKRect area, SKColor top, SKColor low, SKColor light, float brass, bool pressed)
    {
        // Everything below is measured from the body, not the area, so that lines, shading and
        // brass all sink together when the plate is pressed.
        var body = PlateOf(area, pressed);
        using var shape = Brush.Box(body, 14);
        canvas.Shadow(shape, 1.6f, pressed ? 1 : 3, 170);
        canvas.Fill(shape, Brush.Down(body, top, low));
        canvas.InnerShadow(shape, 4, low.Darker(0.4f).WithAlpha(120));
        using var line = Brush.Box(Shrink(body, 5), 10);
        // The width of the brass also tells whether the plate can be pressed: above 0 the line has
        // alpha 120, at 0 only 40, and the edge is left out.
        canvas.Stroke(line, 1.2f, light.WithAlpha((byte)(brass > 0 ? 120 : 40)));
        if (brass > 0) canvas.BrassEdge(shape, brass);
    }

    /// <summary>
    /// A pressed plate sinks by 2 and keeps its size. In an area of 80 by 60 it runs from 1 to 56,
    /// or from 3 to 58 when pressed: 55 high both times.
    /// </summary>
    static SKRect PlateOf(SKRect area, bool pressed) =>
        new(area.Left + 1, area.Top + (pressed ? 3 : 1), area.Right - 1, area.Bottom - (pressed ? 2 : 4));

    /// <summary>The light round what the mouse or the arrow keys have chosen.</summary>
    static void Ring(SKCanvas canvas, SKPath shape)
    {
        // The wide, half-clear stroke goes first; on top, it would dull the bright one.
        canvas.Stroke(shape, 5, Palette.FlameEdge.WithAlpha(170), 1);
        canvas.Stroke(shape, 2.6f, Palette.FlameHeart);
    }

    /// <summary>
    /// Colours given as a face win over both built-in sets, pressed or not. With none given the
    /// array is empty, and pressed chooses the colours. Pressing also lowers the centre by 1; the
    /// inner line repeats that shift, or it would no longer be concentric.
    /// </summary>
    static void RoundButton(SKCanvas canvas, SKRect area, bool pressed, params SKColor[] face)
    {
        using var shape = Brush.Circle(area.MidX, area.MidY - (pressed ? 0 : 1), area.Width / 2 - 4);
        canvas.Shadow(shape, 2, pressed ? 1 : 3);
        canvas.Fill(shape, Brush.Down(area, face.Length > 0 ? face : pressed
            ? [Palette.NightTop, Palette.Night]
            : [new(0x52, 0x63, 0xb0), Palette.Night, Palette.NightTop]));
        canvas.BrassEdge(shape, 3.4f);
        using var line = Brush.Circle(area.MidX, area.MidY - (pressed ? 0 : 1), area.Width / 2 - 9);
        canvas.Stroke(line, 0.8f, Palette.BrassLight.WithAlpha(110));
    }

    /// <summary>Stands beside money that can be bought.</summary>
    static void PlusCoin(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 2);
        canvas.Fill(shape, Brush.Down(area, new(0xff, 0xb8, 0x54), new(0xe4, 0x6a, 0x26)));
        canvas.BrassEdge(shape, 1.8f);
        // First throws if no symbol is called Plus.
        using var plus = Symbols.All.First(static symbol => symbol.Name == "Plus").Shape(Shrink(area, 7));
        canvas.Fill(plus, SKColors.White);
    }

    static void Tab(SKCanvas canvas, SKRect area, bool on)
    {
        // The shape goes 14 below the area, and its corners have a radius of 12, so they begin 2
        // below it. The sides thus run straight down past the area's bottom, where the tab meets
        // its page. A tab that is off starts 4 lower and looks shorter.
        using var shape = Brush.Box(new(area.Left + 1, area.Top + (on ? 1 : 5), area.Right - 1, area.Bottom + 14), 12);
        canvas.Fill(shape, on
            ? Brush.Down(area, Palette.Paper.Lighter(0.5f), Palette.Paper)
            : Brush.Down(area, new(0x55, 0x60, 0x9e), new(0x33, 0x3d, 0x76)));
        canvas.BrassEdge(shape, 2);
    }

    static void Field(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(Shrink(area, 1), 8);
        canvas.Fill(shape, Brush.Down(area, new(0xff, 0xfb, 0xf0), new(0xff, 0xf8, 0xe8)));
        canvas.InnerShadow(shape, 3.5f, new(0x6b, 0x4a, 0x22, 0x80));
        canvas.Stroke(shape, 1.8f, Palette.Brass);
    }

    static void CheckMark(SKCanvas canvas, SKRect area)
    {
        // In a square of 40 the mark goes from (8, 21) down to (17, 31) and up to (36, 5). The
        // path stays open, as it is only stroked.
        using var path = new SKPathBuilder();
        path.MoveTo(area.Left + 8, area.MidY + 1);
        path.LineTo(area.MidX - 3, area.Bottom - 9);
        path.LineTo(area.Right - 4, area.Top + 5);
        using var shape = path.Detach();
        // The dark stroke is 2.4 wider than the bright one above it, which leaves a rim of 1.2 on
        // each side.
        canvas.Stroke(shape, 7, Palette.FlameEdge.Darker(0.2f));
        canvas.Stroke(shape, 4.6f, Palette.Flame);
    }

    static void Switch(SKCanvas canvas, SKRect area, bool on)
    {
        var body = Shrink(area, 3);
        using var shape = Brush.Box(body, body.Height / 2);
        canvas.Fill(shape, on
            ? Brush.Down(body, Palette.FlameEdge, Palette.Flame)
            : Brush.Down(body, new(0x2a, 0x30, 0x58), new(0x4a, 0x52, 0x86)));
        canvas.InnerShadow(shape, 4, new(0, 0, 0, 110));
        canvas.BrassEdge(shape, 2);
        // The centre of the round end on the chosen side. At 88 by 40 the body runs from 3 to 85
        // and is 34 high, so the knob stands at 68 when on and at 20 when off.
        var x = on ? body.Right - body.Height / 2 : body.Left + body.Height / 2;
        if (on) canvas.Glow(x, body.MidY, 20, Palette.FlameHeart, 0.8f);
        // A square of 34 fills the body's height exactly, and Knob keeps 3 free within it. The 17
        // is half of that height and must follow if the switch changes size. The knob comes after
        // the glow, which then shines out from behind it.
        Knob(canvas, SKRect.Create(x - 17, body.MidY - 17, 34, 34));
    }

    static void Knob(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 3);
        canvas.Shadow(shape, 1.5f, 1.5f);
        canvas.Fill(shape, Brush.Across(area, SKColors.White, Palette.Paper, Palette.PaperShade.Darker(0.1f)));
        canvas.BrassEdge(shape, 2);
    }

    /// <summary>
    /// Half of the shorter side gives fully round ends in both directions: 8 for a slider of 48 by
    /// 16, 6 for a scroll bar of 12 by 48.
    /// </summary>
    static void Groove(SKCanvas canvas, SKRect area) => Groove(canvas, area, Math.Min(area.Width, area.Height) / 2);

    static void Groove(SKCanvas canvas, SKRect area, float radius)
    {
        using var shape = Brush.Box(area, radius);
        canvas.Fill(shape, new SKColor(0x14, 0x18, 0x36, 0xe0));
        canvas.InnerShadow(shape, 2.5f, new(0, 0, 0, 140));
        canvas.Stroke(shape, 1.4f, Palette.Brass);
    }

    static void Liquid(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var shape = Brush.Box(area, area.Height / 2);
        canvas.Fill(shape, Brush.Down(area, color.Lighter(0.45f), color, color.Darker(0.3f)));
        // The shine covers the upper part only: at a height of 16 it goes from 1.5 to about 6.7.
        // It keeps 3 away from the ends, so as not to stick out of their rounding.
        using var shine = Brush.Box(new(area.Left + 3, area.Top + 1.5f, area.Right - 3, area.Top + area.Height * 0.42f), 3);
        canvas.Fill(shine, SKColors.White.WithAlpha(110));
    }

    /// <summary>For bars that fill up: cut straight, whatever their length.</summary>
    static Picture Filling(string name, SKColor color) =>
        new(name, 16, 16, 0, (canvas, _) => Liquid(canvas, new(-30, 0, 46, 16), color));

    /// <summary>A point that can be spent: a small flame behind glass.</summary>
    static void Point(SKCanvas canvas, SKRect area, bool lit)
    {
        using var shape = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 1.5f);
        canvas.Fill(shape, lit
            ? Brush.Down(area, new(0xff, 0xc4, 0xdc), new(0xd8, 0x5f, 0x9b), new(0x94, 0x2c, 0x68))
            : Brush.Down(area, new(0x10, 0x14, 0x30), new(0x24, 0x2a, 0x56)));
        // The glow sits 2.5 from the centre, up and to the left, and reaches 6, which just meets
        // the circle's radius of 8.5. The brass comes after it and stays clean at the rim.
        if (lit) canvas.Glow(area.MidX - 1.5f, area.MidY - 2, 6, SKColors.White, 0.9f);
        canvas.BrassEdge(shape, 1.6f);
    }

    /// <summary>The web behind a chart of six values.</summary>
    static void Radar(SKCanvas canvas, SKRect area)
    {
        // From the largest ring to the smallest: only the outermost is filled, and its fill would
        // cover rings drawn before it.
        for (var ring = 5; ring > 0; ring--)
        {
            using var shape = Hexagon(ring / 5f);
            if (ring == 5) canvas.Fill(shape, Brush.Down(area, new(0x2b, 0x35, 0x70, 0xd0), new(0x16, 0x1d, 0x44, 0xe0)));
            canvas.Stroke(shape, 0.8f, Palette.BrassLight.WithAlpha(80));
        }

        using var outline = Hexagon(1);
        // Six corners are enough, even if the path lists its first point again to close itself.
        // Each axis is a polygon of two points, which makes a plain line from the centre.
        foreach (var corner in outline.Points.Take(6))
        {
            using var axis = Brush.Polygon(new(area.MidX, area.MidY), corner);
            canvas.Stroke(axis, 0.8f, Palette.BrassLight.WithAlpha(80));
        }

        canvas.BrassEdge(outline, 2);

        SKPath Hexagon(float size) => Brush.Polygon([.. Enumerable.Range(0, 6).Select(i =>
        {
            // Corner 0 is at the top, and the others follow clockwise; the cosine is subtracted
            // because y grows downwards. In an area of 240 at full size, corner 0 is (120, 0) and
            // corner 1, at 60 degrees, about (224, 60).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 6);
            return new SKPoint(area.MidX + sin * size * area.Width / 2, area.MidY - cos * size * area.Height / 2);
        })]);
    }

    /// <summary>Large ones have a bright edge.</summary>
    /// <summary>A star of a unit's or card's rarity, in its metal, around a point.</summary>
    /// <param name="isLarge">One of the first, as many as the grade.</param>
    public static void RarityStar(SKCanvas canvas, float x, float y, float size, int rarity, bool isLarge)
    {
        // Up to 2 is copper, 3 is silver, and anything higher is gold. Rainbow is never chosen
        // here.
        var (_, light, dark) = Metals[rarity switch { <= 2 => 0, 3 => 1, _ => 2 }];
        canvas.Save();
        canvas.Translate(x, y);
        // MetalStar's strokes and glow have fixed widths made for a square of 26. Scaling the
        // canvas instead of the area keeps their proportions: a size of 52 doubles everything. The
        // move comes first, so x and y stay in the caller's units.
        canvas.Scale(size / 26);
        MetalStar(canvas, new(-13, -13, 13, 13), light, dark, isLarge);
        canvas.Restore();
    }

    static void MetalStar(SKCanvas canvas, SKRect area, SKColor light, SKColor dark, bool isLarge)
    {
        // Large and small stars have pictures of the same 26 points and differ only in radius, 12
        // against 9.5, so a row of mixed stars keeps even steps.
        var radius = area.Width / 2 - (isLarge ? 1 : 3.5f);
        using var shape = Brush.Star(area.MidX, area.MidY + 1, radius, radius * 0.5f);
        // The fill then covers the inner half of this stroke, so 1.5 or 1.2 of the dark outline
        // stays visible.
        canvas.Stroke(shape, isLarge ? 3 : 2.4f, new(0x1c, 0x14, 0x28));
        canvas.Fill(shape, light == dark
            ? Brush.Across(area, new(0xff, 0x8a, 0xa0), new(0xff, 0xe0, 0x70), new(0x80, 0xf0, 0xa0), new(0x70, 0xb8, 0xff), new(0xd0, 0x90, 0xff))
            : Brush.Down(area, light, dark));
        if (!isLarge) return;

        canvas.Stroke(shape, 0.9f, SKColors.White.WithAlpha(210));
        canvas.Glow(area.MidX - 2, area.MidY - 3, 7, SKColors.White, 0.8f);
    }

    static void ScrollKnob(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(area, area.Width / 2);
        canvas.Fill(shape, Brush.Across(area, Palette.BrassLight, Palette.Brass, Palette.BrassDark));
    }

    static void Star(SKCanvas canvas, SKRect area, bool lit)
    {
        using var shape = Brush.Star(area.MidX, area.MidY + 1, area.Width / 2 - 2, area.Width / 4.2f);
        // An unlit star is a half-clear hollow with a faint edge, and needs none of the layers
        // below.
        if (!lit)
        {
            canvas.Fill(shape, new SKColor(0x10, 0x14, 0x30, 0xa0));
            canvas.Stroke(shape, 1.2f, Palette.Brass.WithAlpha(150));
            return;
        }

        canvas.Stroke(shape, 3.6f, Palette.BrassDark.Darker(0.3f));
        canvas.Fill(shape, Brush.Down(area, Palette.FlameHeart, Palette.Flame, Palette.FlameEdge));
        canvas.Stroke(shape, 0.8f, Palette.FlameHeart);
    }

    static void Badge(SKCanvas canvas, SKRect area, string text)
    {
        using var shape = Brush.Box(Shrink(area, 1), 9);
        canvas.Fill(shape, Brush.Down(area, new(0xff, 0x7a, 0x5a), new(0xd8, 0x2e, 0x3a)));
        canvas.Stroke(shape, 1.8f, SKColors.White);
        // The system picks the actual typeface for this family name, so the letters can differ a
        // little between machines.
        using var font = new SKFont(SKTypeface.FromFamilyName("sans-serif", SKFontStyle.Bold), 13);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // The y given to DrawText is the baseline, not the middle. Moving it down by 4.8 brings
        // capitals of size 13 about to the centre. An empty text leaves just the plate.
        canvas.DrawText(text, area.MidX, area.MidY + 4.8f, SKTextAlign.Center, font, paint);
    }

    static void BadgeDot(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 2);
        canvas.Fill(shape, Brush.Down(area, new(0xff, 0x7a, 0x5a), new(0xd8, 0x2e, 0x3a)));
        canvas.Stroke(shape, 2, SKColors.White);
    }

    static void Selection(SKCanvas canvas, SKRect area)
    {
        // Only stroked, never filled, so whatever is selected stays visible inside. The corners
        // end 16 from the sides, within the border of 30.
        using var shape = Brush.Box(Shrink(area, 6), 10);
        canvas.Stroke(shape, 7, Palette.Flame.WithAlpha(200), 4);
        canvas.Stroke(shape, 3.4f, Palette.FlameHeart);
    }

    /// <summary>A white sign in a round brass setting.</summary>
    static void Seal(SKCanvas canvas, SKRect area, SKColor color, SKPath sign)
    {
        // Takes over the sign and disposes of it at the end, so callers must pass a path made for
        // this one call and not use it afterwards.
        using var shape = Brush.Circle(area.MidX, area.MidY, area.Width / 2 - 2);
        canvas.Fill(shape, Brush.Down(area, color.Lighter(0.35f), color, color.Darker(0.35f)));
        canvas.BrassEdge(shape, 2.2f);
        canvas.Fill(sign, SKColors.White);
        sign.Dispose();
    }

    static void Rivet(SKCanvas canvas, float x, float y, float radius)
    {
        using var shape = Brush.Circle(x, y, radius);
        // The gradient spans the rivet's own bounds; across the whole panel, each rivet would show
        // just one shade of it.
        canvas.Fill(shape, Brush.Across(shape.Bounds, Palette.BrassLight, Palette.Brass, Palette.BrassDark));
        canvas.Stroke(shape, 0.6f, Palette.BrassDark);
    }

    static IEnumerable<(float X, float Y)> Corners(SKRect area) =>
        [(area.Left, area.Top), (area.Right, area.Top), (area.Right, area.Bottom), (area.Left, area.Bottom)];
}
