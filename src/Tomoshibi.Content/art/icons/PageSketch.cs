/*
 * Paints a small likeness of a menu page by chained calls, each of which draws at once and hands
 * back the same sketch. Later calls lie over earlier ones, so Place, with its background, has to
 * come first, and panels before the words on them. Ring returns nothing and so ends a chain. Parts
 * and icons are looked up by name in two tables that all sketches share.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A page of the menu in small, in the page's own units: place, panels and buttons stand where the player finds them.</summary>
sealed class PageSketch(SKCanvas canvas)
{
    /// <summary>A place goes on beside the page, as in the widest window.</summary>
    public const float PlaceWidth = 1600;

    static readonly SKColor s_ink = new(0x2b, 0x27, 0x42);

    /// <summary>
    /// Built at the first use. Two pictures of the same name make ToDictionary throw, and an
    /// unknown name throws when it's looked up, so a misspelt part stops the drawing instead of
    /// leaving a gap.
    /// </summary>
    static readonly Lazy<Dictionary<string, Picture>> s_parts = new(static () => InterfacePictures.All.Concat(BoardPictures.All).Concat(DoorPictures.Quests).ToDictionary(static part => part.Name));
    static readonly Lazy<Dictionary<string, Picture>> s_icons = new(static () =>
        ItemPictures.All.Concat(UnitPictures.All).Concat(MemoriaPictures.All).ToDictionary(static icon => icon.Picture.Name, static icon => icon.Picture));

    /// <param name="title">On the page's sign.</param>
    public PageSketch Place(string name, string title)
    {
        // The page is 1280 wide, so (1280 - 1600) / 2 = -160 lets the place jut out by 160 on
        // either side.
        Draw(MenuPlaces.All.First(place => place.Name == name), (1280 - PlaceWidth) / 2, -240, scale: 1);
        // The sign grows by 28 a character, the size of the letters. Four full-width characters
        // give 72 + 112 = 184: the sign ends at 288 and its words, which begin at 160, near 272.
        Part("Signboard", 104, 74, 72 + title.Length * 28, 48);
        Part("ButtonRound", 98, 72, 52, 52).Part("IconBack", 111, 85, 26, 26);
        return Word(title, 160, 98, 28);
    }

    /// <summary>
    /// Hands the picture an area of the wanted size at scale 1, whereas Draw keeps the picture's
    /// own size and scales the canvas.
    /// </summary>
    public PageSketch Part(string name, float x, float y, float width, float height)
    {
        canvas.At(x, y, 1, page => s_parts.Value[name].Draw(page, SKRect.Create(width, height)));
        return this;
    }

    /// <param name="isGold">As the pages have headings and what something brings.</param>
    public PageSketch Word(string text, float x, float y, float size, bool isGold = false)
    {
        Writing.Write(canvas, text, x, y, size, isGold ? Palette.Gold : Palette.Cream, Palette.NightTop, SKTextAlign.Left);
        return this;
    }

    /// <summary>Lines of names and values, such as "HP 4120", from edge to edge.</summary>
    public PageSketch Values(float x, float y, float width, float size, params ReadOnlySpan<(string Name, string Value)> lines)
    {
        foreach (var (name, value) in lines)
        {
            Writing.Write(canvas, name, x, y, size * 0.86f, Palette.Moonlight, Palette.NightTop, SKTextAlign.Left);
            // Names hang on the left edge and values on the right one, so neither needs to know
            // how long the other is.
            Writing.Write(canvas, value, x + width, y, size, Palette.Cream, Palette.NightTop, SKTextAlign.Right);
            // At size 20 the next line stands 32 lower.
            y += size * 1.6f;
        }

        return this;
    }

    /// <summary>What a window of the page looks onto.</summary>
    public PageSketch View(Action<SKCanvas> scene, float x, float y, float width, float height)
    {
        var area = SKRect.Create(x, y, width, height);
        canvas.Save();
        Views.Framed(canvas, area, scene);
        // Restored before the edge is drawn, so that no clip or move made for the scene can touch
        // the brass.
        canvas.Restore();
        using var frame = Brush.Box(area, 5);
        canvas.BrassEdge(frame, 4);
        return this;
    }

    public PageSketch Button(string text, float x, float y, float width, float height, bool isFlame = false)
    {
        Part(isFlame ? "ButtonFlame" : "ButtonNight", x, y, width, height);
        // The letters follow the height of the button: at 60 they have a size of 24.
        Writing.Write(canvas, text, x + width / 2, y + height / 2, height * 0.4f, SKColors.White, isFlame ? new(0x8c, 0x34, 0x10) : Palette.NightTop);
        return this;
    }

    public PageSketch Tabs(float x, float y, float width, params ReadOnlySpan<string> names)
    {
        for (var i = 0; i < names.Length; i++)
        {
            // The first name is the chosen tab, on a row panel with dark ink; to show another as
            // chosen, it has to be passed first. With a width of 100 the tabs begin 0, 112 and 224
            // to the right of x.
            Part(i == 0 ? "PanelRow" : "Glass", x + i * (width + 12), y, width, 40);
            Writing.Write(canvas, names[i], x + i * (width + 12) + width / 2, y + 19, 20, i == 0 ? s_ink : Palette.Moonlight, SKColors.Transparent);
        }

        return this;
    }

    /// <summary>What players own, side by side.</summary>
    public PageSketch Icons(float x, float y, float size, params ReadOnlySpan<string> names)
    {
        for (var i = 0; i < names.Length; i++)
        {
            var left = x + i * (size * 1.12f);
            var icon = s_icons.Value[names[i]];
            // Scaled by the width alone: an icon 128 wide shown at 96 gets 0.75. The frame is
            // square, so it fits only icons as high as they are wide.
            Draw(icon, left, y, size / icon.Width);
            using var frame = Brush.Box(SKRect.Create(left, y, size, size), size * 0.08f);
            canvas.BrassEdge(frame, size * 0.04f);
        }

        return this;
    }

    /// <summary>A card with somebody's portrait.</summary>
    public PageSketch Person(Character who, float x, float y, float width, float height)
    {
        using var card = Brush.Box(SKRect.Create(x, y, width, height), 12);
        canvas.Save();
        canvas.ClipPath(card, antialias: true);
        canvas.Fill(card, Brush.Down(card.Bounds, new(0x3c, 0x4c, 0x8c), new(0x14, 0x1c, 0x48)));
        Portraits.Draw(canvas, card.Bounds, who, Crop.Card);
        // The clip keeps background and portrait within the round corners. It must be gone before
        // the edge, which lies along the same outline and would be cut.
        canvas.Restore();
        canvas.BrassEdge(card, 4);
        return this;
    }

    /// <summary>What the words below speak of.</summary>
    public void Ring(SKRect spot)
    {
        using var ring = Brush.Box(SKRect.Inflate(spot, 10, 10), 20);
        // The wide blurred stroke goes first as a glow, the narrow bright one on top of it. Both
        // run 10 outside the spot, so that they don't cover what they point to.
        canvas.Stroke(ring, 18, Palette.FlameEdge.WithAlpha(150), 6);
        canvas.Stroke(ring, 7, Palette.FlameHeart);
    }

    void Draw(Picture picture, float x, float y, float scale) => canvas.At(x, y, scale, page => picture.Draw(page, SKRect.Create(picture.Width, picture.Height)));
}
