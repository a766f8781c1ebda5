using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A page of the menu in small, in the page's own units: place, panels and buttons stand where the player finds them.</summary>
sealed class PageSketch(SKCanvas canvas)
{
    /// <summary>A place goes on beside the page, as in the widest window.</summary>
    public const float PlaceWidth = 1600;

    static readonly SKColor s_cream = new(0xfb, 0xf0, 0xd8);
    static readonly SKColor s_ink = new(0x2b, 0x27, 0x42);
    static readonly SKColor s_moonlight = new(0xb4, 0xbe, 0xe6);

    static readonly Lazy<Dictionary<string, Picture>> s_parts = new(static () => InterfacePictures.All.Concat(BoardPictures.All).ToDictionary(static part => part.Name));
    static readonly Lazy<Dictionary<string, Picture>> s_icons = new(static () =>
        ItemPictures.All.Concat(UnitPictures.All).Concat(MemoriaPictures.All).ToDictionary(static icon => icon.Picture.Name, static icon => icon.Picture));

    /// <param name="title">On the page's sign.</param>
    public PageSketch Place(string name, string title)
    {
        Draw(MenuPlaces.All.First(place => place.Name == name), (1280 - PlaceWidth) / 2, -240, scale: 1);
        Part("Signboard", 104, 74, 60 + title.Length * 28, 48);
        Part("ButtonRound", 98, 72, 52, 52).Part("IconBack", 111, 85, 26, 26);
        return Word(title, 160, 98, 28);
    }

    public PageSketch Part(string name, float x, float y, float width, float height)
    {
        s_parts.Value[name].Draw(canvas, SKRect.Create(x, y, width, height));
        return this;
    }

    public PageSketch Word(string text, float x, float y, float size)
    {
        Writing.Write(canvas, text, x, y, size, s_cream, Palette.NightTop, SKTextAlign.Left);
        return this;
    }

    /// <summary>Bars in place of text.</summary>
    public PageSketch Lines(float x, float y, float width, int count = 2)
    {
        for (var i = 0; i < count; i++)
        {
            using var line = Brush.Box(SKRect.Create(x, y + i * 26, width * (i == count - 1 ? 0.6f : 1), 10), 5);
            canvas.Fill(line, s_moonlight.WithAlpha(90));
        }

        return this;
    }

    public PageSketch Button(string text, float x, float y, float width, float height, bool isFlame = false)
    {
        Part(isFlame ? "ButtonFlame" : "ButtonNight", x, y, width, height);
        Writing.Write(canvas, text, x + width / 2, y + height / 2, height * 0.4f, SKColors.White, isFlame ? new(0x8c, 0x34, 0x10) : Palette.NightTop);
        return this;
    }

    public PageSketch Tabs(float x, float y, float width, params ReadOnlySpan<string> names)
    {
        for (var i = 0; i < names.Length; i++)
        {
            Part(i == 0 ? "PanelRow" : "Glass", x + i * (width + 12), y, width, 40);
            Writing.Write(canvas, names[i], x + i * (width + 12) + width / 2, y + 19, 20, i == 0 ? s_ink : s_moonlight, SKColors.Transparent);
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
        canvas.Restore();
        canvas.BrassEdge(card, 4);
        return this;
    }

    /// <summary>What the words below speak of.</summary>
    public void Ring(SKRect spot)
    {
        using var ring = Brush.Box(SKRect.Inflate(spot, 10, 10), 20);
        canvas.Stroke(ring, 18, Palette.FlameEdge.WithAlpha(150), 6);
        canvas.Stroke(ring, 7, Palette.FlameHeart);
    }

    void Draw(Picture picture, float x, float y, float scale)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        picture.Draw(canvas, SKRect.Create(picture.Width, picture.Height));
        canvas.Restore();
    }
}
