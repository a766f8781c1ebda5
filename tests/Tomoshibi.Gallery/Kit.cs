/*
 * Builds the controls of the gallery as node trees, so that scenes need only give texts, places
 * and sizes. Nearly everything rests on Box, which turns distances from the top left into anchors
 * and offsets, and on Rounded, which supplies tinted backgrounds from one cached sprite per
 * radius. Larger controls put boxes and labels together and connect the parts to the component
 * that drives them. The nodes come back unattached, and the caller adds them to a parent, such as
 * the canvas made by Scene.
 */
using SkiaSharp;

namespace Tomoshibi.Gallery;

/// <summary>The controls of the gallery, ready to be placed. Places are distances from the parent's top left corner.</summary>
static class Kit
{
    /// <summary>Tracks, frames and what else stays in the background.</summary>
    public static readonly Color Shade = Color.FromHex("#efe3cd");

    static readonly Color s_faint = Color.FromHex("#a39280");
    /// <summary>
    /// Sprites by corner radius. They are white, so controls of any colour can share them, each
    /// image bringing its own tint.
    /// </summary>
    static readonly Dictionary<int, Sprite> s_rounded = [];

    /// <summary>A scene with a heading and what it shows.</summary>
    public static IEnumerable<Node> Scene(string title, params IEnumerable<Node> content)
    {
        var background = Box("Background", 0, 0, 0, 0, new Image { Color = Page.Paper });
        background.Stretch();
        // The background is the first child, so that heading and content are drawn over it.
        var canvas = new UINode("Canvas") { Components = { new Canvas() }, Children = { background, Label(title, 48, 28, 900, 48, 32) } };
        foreach (var node in content) canvas.Children.Add(node);
        return [new Node("Events") { Components = { new EventSystem() } }, canvas];
    }

    /// <summary>
    /// Anchor and pivot are both the top left corner. The y axis points up, so y is negated: a y of
    /// 84 lands 84 below the parent's top edge.
    /// </summary>
    public static UINode Box(string name, float x, float y, float width, float height, params Component[] components)
    {
        var node = new UINode(name) { Anchor = new(0, 1), Pivot = new(0, 1), AnchoredPosition = new(x, -y), Size = new(width, height) };
        foreach (var component in components) node.Components.Add(component);
        return node;
    }

    /// <summary>A sheet with a heading.</summary>
    public static UINode Card(string title, float x, float y, float width, float height, params Node[] content)
    {
        var card = Box(title, x, y, width, height, Rounded(Color.White));
        // Taking 56 off the width leaves the same margin of 28 on the right as on the left.
        card.Children.Add(Label(title, 28, 20, width - 56, 32, 22));
        foreach (var node in content) card.Children.Add(node);
        return card;
    }

    /// <summary>
    /// Sliced drawing keeps the corners at their radius whatever the size of the box. A radius not
    /// met before is drawn once and kept.
    /// </summary>
    public static Image Rounded(Color color, int radius = 12) => new()
    {
        Sprite = s_rounded.TryGetValue(radius, out var sprite) ? sprite : s_rounded[radius] = MakeRounded(radius),
        Kind = ImageKind.Sliced,
        Color = color,
    };

    public static UINode Label(string text, float x, float y, float width, float height, float size = 20,
        Alignment alignment = Alignment.Left) =>
        Box(text, x, y, width, height, new Text
        {
            Value = text,
            FontSize = size,
            Color = Page.Ink,
            Alignment = alignment,
            RaycastTarget = false,
        });

    public static UINode Button(string text, float x, float y, float width, float height, Color? color = null)
    {
        // Without a colour the button is lamp orange with white text; a given colour gets dark
        // text instead.
        var button = Box(text, x, y, width, height, Rounded(color ?? Page.Lamp), new Button { Colors = ButtonColors });
        var label = Label(text, 0, 0, width, height, 22, Alignment.Center);
        label.Get<Text>()!.Color = color is null ? Color.White : Page.Ink;
        button.Children.Add(label);
        return button;
    }

    public static UINode Toggle(string text, float x, float y, float width, bool isOn = false, ToggleGroup? group = null)
    {
        // One of several is chosen in a circle, each for itself in a square.
        var mark = Box("Mark", 7, 7, 18, 18, Rounded(Page.Lamp, group is null ? 4 : 9));
        // A radius of half the size makes a circle: 16 for the frame of 32, as 9 does for the mark
        // of 18.
        var frame = Box("Frame", 0, 4, 32, 32, Rounded(Shade, group is null ? 8 : 16));
        frame.Children.Add(mark);
        var toggle = new Toggle { TargetGraphic = frame.Get<Image>(), Mark = mark.Get<Image>(), Group = group };
        toggle.SetQuietly(isOn);
        // The toggle sits on the whole row, not on the frame, so the row includes the text.
        var node = Box(text, x, y, width, 40, new Image { Color = Color.Clear }, toggle);
        node.Children.Add(frame);
        node.Children.Add(Label(text, 46, 0, width - 46, 40));
        return node;
    }

    public static UINode Slider(string name, float x, float y, float width, float value, float max = 1, bool wholeNumbers = false)
    {
        var track = Box("Track", 0, 0, 0, 0, Rounded(Shade, 5));
        // Taking 13 off above and below a height of 36 leaves a bar of 10, whose radius of 5 gives
        // it round ends.
        track.Stretch(left: 0, bottom: 13, right: 0, top: 13);
        var fill = Box("Fill", 0, 0, 0, 0, Rounded(Page.Lamp, 5));
        fill.Stretch();
        track.Children.Add(fill);

        // The handle stays whole at both ends.
        var way = Box("Way", 0, 0, 0, 0);
        // The margin of 16 is half the handle's width, so the handle's middle can reach the ends
        // of the way without its edge leaving the control.
        way.Stretch(left: 16, right: 16);
        var handle = new UINode("Handle") { Components = { Rounded(Page.Lamp, 16), new Shadow { Color = Page.Ink.WithAlpha(0.35f) } } };
        // Stretched first, then sized: 32 wide and 4 less than the control's 36 in height, which
        // with a radius of 16 makes a circle.
        handle.Stretch();
        (handle.Pivot, handle.SizeDelta) = (new(0.5f), new(32, -4));
        way.Children.Add(handle);

        var node = Box(name, x, y, width, 36, new Image { Color = Color.Clear }, new Slider
        {
            Max = max,
            WholeNumbers = wholeNumbers,
            Value = value,
            Fill = fill,
            Handle = handle,
            TargetGraphic = handle.Get<Image>(),
        });
        // The track goes in before the way, so the handle is drawn on top of it.
        node.Children.Add(track);
        node.Children.Add(way);
        return node;
    }

    public static UINode Scrollbar(float x, float y, float width, float height, TrackDirection direction = TrackDirection.TopToBottom)
    {
        // Half the shorter side gives round ends whichever way the bar lies. Fractions are
        // dropped: a thickness of 13 gives 6.
        var radius = (int)Math.Min(width, height) / 2;
        var handle = new UINode("Handle") { Components = { Rounded(Page.Lamp, radius) } };
        handle.Stretch();
        var bar = new Scrollbar { Handle = handle, Direction = direction, TargetGraphic = handle.Get<Image>() };
        var node = Box("Scrollbar", x, y, width, height, Rounded(Shade, radius), bar);
        node.Children.Add(handle);
        return node;
    }

    public static UINode Field(string hint, float x, float y, float width, float height = 48, bool multiline = false)
    {
        var label = new Text
        {
            FontSize = 22,
            Color = Page.Ink,
            Wrap = multiline,
            Alignment = multiline ? Alignment.TopLeft : Alignment.Left,
        };
        var placeholder = new Text { Value = hint, FontSize = 22, Color = s_faint, Alignment = label.Alignment, RaycastTarget = false };
        // The mask cuts off text that is longer than the field, at the inner margin and not at the
        // edge of the box.
        var area = new UINode("Area")
        {
            Components = { new RectMask() },
            Children = { new UINode("Hint") { Components = { placeholder } }, new UINode("Text") { Components = { label } } },
        };
        // Hint and text fill the same area, and the hint takes its alignment from the label, so
        // typing begins where the hint stood.
        foreach (var child in area.Children) ((UINode)child).Stretch();
        area.Stretch(left: 16, bottom: 8, right: 16, top: 8);

        var field = new InputField { Label = label, Placeholder = placeholder, Multiline = multiline };
        // Changes the highlight alone and keeps the other state colours of the field.
        field.Colors = field.Colors with { Highlighted = new(1, 0.95f, 0.85f) };
        var node = Box(hint, x, y, width, height, Rounded(Page.Paper), field);
        node.Children.Add(area);
        return node;
    }

    static StateColors ButtonColors => new()
    {
        Highlighted = new(1, 0.93f, 0.86f),
        Pressed = new(0.82f, 0.76f, 0.72f),
        Disabled = new(0.8f, 0.8f, 0.8f, 0.45f),
    };

    // Drawn at twice its size, so that it stays sharp on fine screens.
    static Sprite MakeRounded(int radius)
    {
        // Leaves four pixels between the corners to be stretched. Radius 12 gives 52 pixels with
        // corners and border of 24, which at two pixels per unit are 12 units again.
        var size = radius * 4 + 4;
        using var bitmap = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawRoundRect(0, 0, size, size, radius * 2, radius * 2, paint);
        return new Sprite(Texture.FromBitmap(bitmap)) { Border = new(radius * 2), PixelsPerUnit = 2 };
    }
}
