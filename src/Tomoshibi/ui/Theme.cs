using Tomoshibi.UISA;

namespace Tomoshibi;

public enum ButtonLook
{
    /// <summary>Lantern light: what the player most likely wants.</summary>
    Flame,

    /// <summary>Night blue: the other ways.</summary>
    Night,

    /// <summary>Paper: quiet choices inside panels.</summary>
    Paper,
}

public enum GaugeLook
{
    /// <summary>Lantern light: action points, and whatever goes on.</summary>
    Flame,
    Life,
    Enemy,
    Battle,
    Experience,
}

/// <summary>
/// The game's look in one place: its colours and text sizes, and the parts that templates are put together from. Each
/// part comes as its main component, on a node of its own.
/// </summary>
public static class Theme
{
    public const float SmallText = 18;
    public const float ButtonText = 20;
    public const float NormalText = 22;
    public const float LargeText = 28;
    public const float TitleText = 34;
    public const float HeroText = 46;

    public const float ScrollBarWidth = 12;
    public const float GaugeRim = 3;

    static readonly Color s_embers = Color.FromHex("#8c3410");

    public static readonly Color Ink = Color.FromHex("#2b2742");
    public static readonly Color FaintInk = Color.FromHex("#7b6a55");
    public static readonly Color Cream = Color.FromHex("#fbf0d8");
    public static readonly Color Gold = Color.FromHex("#ffd98a");
    public static readonly Color Night = Color.FromHex("#141a3c");
    public static readonly Color Moonlight = Color.FromHex("#b4bee6");
    public static readonly Color Flame = Color.FromHex("#ffb854");
    public static readonly Color Closing = Color.FromHex("#8e244e");

    /// <summary>Paper that stands out among others: the player's own line, or something to take.</summary>
    public static readonly Color WarmPaper = Color.FromHex("#ffe6b0");

    /// <summary>Amounts that the player lacks.</summary>
    public static readonly Color Missing = Color.FromHex("#ff8a70");

    public static readonly Color Brass = Color.FromHex("#b9863c");

    /// <summary>A picture in its own size.</summary>
    public static ImageSA Picture(string name, Color? tint = null)
    {
        var picture = Frame(name);
        (picture.Kind, picture.Color, picture.RaycastTarget) = (ImageKind.Simple, tint ?? Color.White, false);
        picture.SetNativeSize();
        return picture;
    }

    /// <summary>A picture in a line of text. A layout that sets widths would otherwise take the size in which it was painted.</summary>
    public static ImageSA PictureInLine(string name, float size)
    {
        var picture = Picture(name).Sized(size, size);
        picture.Node.Add(new LayoutElement { PreferredWidth = size });
        return picture;
    }

    /// <summary>A picture whose corners keep their size when it is stretched: panels, plates, bars.</summary>
    public static ImageSA Frame(string name) => On(name, new ImageSA
    {
        Sprite = Artwork.Sprite(name) ?? Artwork.Missing(name),
        spriteAAA = Artwork.Alpha(name),
        Kind = ImageKind.Sliced,
    });

    /// <summary>A dialog's paper: shadow, frame and fibres.</summary>
    public static ImageSA Panel(float width, float height)
    {
        var fibres = Picture("PaperGrain").Filling(16, 16, 16, 16);
        fibres.Kind = ImageKind.Tiled;
        var shadow = Frame("PanelShadow").Filling(-22, -30, -22, -14);
        shadow.RaycastTarget = false;
        // The shadow lies behind, so the paper is a child as well.
        var paper = Frame("Panel").Filling().With(fibres);
        return On("Panel", new ImageSA { Color = Color.Clear }).Sized(width, height).With(shadow, paper);
    }

    public static Text Label(string text, float size = NormalText, Color? color = null, Alignment alignment = Alignment.Center) =>
        On("Label", new Text
        {
            Value = text,
            FontSize = size,
            Color = color ?? Ink,
            Alignment = alignment,
            RaycastTarget = false,
        });

    /// <summary>A text that stands on pictures: light, with a dark edge.</summary>
    public static Text Caption(string text, float size = NormalText, Color? color = null, Alignment alignment = Alignment.Center)
    {
        var caption = Label(text, size, color ?? Cream, alignment);
        caption.Node.Add(new Outline { Color = Night.WithAlpha(0.85f), Distance = new(1.6f, 1.6f) });
        return caption;
    }

    /// <summary>A word on a small coloured plate: what somebody is, or is used for.</summary>
    public static ImageSA Tag(string text, Color color, float width)
    {
        var plate = Frame("PlatePlain").Sized(width, 28).With(Label(text, SmallText, Cream).Filling(top: -2));
        (plate.Color, plate.RaycastTarget) = (color, false);
        return plate;
    }

    /// <summary>A word on flame. White alone would be lost there, so its edge is as dark as embers.</summary>
    public static Text Burning(string text, float size)
    {
        var word = Label(text, size, Color.White);
        word.Bold = true;
        word.Node.Add(new Outline { Color = s_embers, Distance = new(size * 0.085f, size * 0.085f) });
        return word;
    }

    public static ButtonSA Button(string text, Action pressed, ButtonLook look = ButtonLook.Flame)
    {
        var button = Pressable<ButtonSA>("Button" + look, look == ButtonLook.Flame ? InterfaceSound.Decide : InterfaceSound.Tap).Sized(220, 62);
        button.Node.Name = text;
        button.Clicked.Bind(pressed);
        var label = look switch
        {
            ButtonLook.Flame => Burning(text, NormalText),
            ButtonLook.Night => Caption(text),
            _ => Label(text),
        };
        button.Label = label;
        return button.With(label.Filling(10, 6, 10, 2));
    }

    /// <summary>What a page is for: the verb, and below it what it costs.</summary>
    public static ButtonSA GoButton(string verb, Action pressed, Component? price = null, ButtonLook look = ButtonLook.Flame)
    {
        var button = Pressable<ButtonSA>("Button" + look, InterfaceSound.Decide).Sized(232, 96);
        button.Node.Name = verb;
        button.Clicked.Bind(pressed);
        var word = button.Label = look == ButtonLook.Flame ? Burning(verb, TitleText) : Caption(verb, LargeText);
        return price is null
            ? button.With(word.Filling(6, 4, 6, 0))
            : button.With(word.Filling(6, 34, 6, 6), price.At(Point.Bottom, 0, 10));
    }

    /// <summary>A round button, with a sign on it unless the caller puts something else there.</summary>
    public static ButtonSA RoundButton(string? sign, Action pressed)
    {
        var button = Pressable<ButtonSA>("ButtonRound", sign is "Back" or "Close" ? InterfaceSound.Cancel : InterfaceSound.Tap).Sized(64, 64);
        button.Clicked.Bind(pressed);
        if (sign is null) return button;

        button.Node.Name = sign;
        button.Sign = Picture("Icon" + sign, Gold);
        return button.With(button.Sign.Sized(30, 30));
    }

    /// <summary>A slip of glass for what is seldom needed. Taps reach it from a little beyond its edge, as it is small.</summary>
    public static ButtonSA Chip(string text, Action pressed, float width, float height)
    {
        const float Beyond = 4;
        var glass = Frame("Glass").Filling(Beyond, Beyond, Beyond, Beyond).With(Label(text, SmallText, Moonlight).Filling());
        return TapArea(pressed, glass.UINode).Sized(width + 2 * Beyond, height + 2 * Beyond).With(glass);
    }

    /// <summary>A place to tap without a frame of its own.</summary>
    /// <param name="look">What lies there: it moves when it is pressed, and swells under the mouse.</param>
    public static ButtonSA TapArea(Action pressed, UINode look)
    {
        var area = On("TapArea", new ButtonInvisibleCollider());
        var button = area.Node.Add(new ButtonSA { Transition = SelectableTransition.Animation });
        AddSound(button, InterfaceSound.Tap);
        button.Clicked.Bind(pressed);
        area.Node.Add(new PressOffset { Look = look });
        area.Node.Add(new HighlightSwell { Look = look });
        return button;
    }

    /// <summary>A line to type in.</summary>
    public static InputFieldSA Field(string placeholder, int characterLimit, float size = NormalText)
    {
        var text = Label("", size, alignment: Alignment.Left).Filling();
        (text.Literal, text.Wrap) = (true, false);
        var hint = Label(placeholder, size, FaintInk.WithAlpha(0.7f), alignment: Alignment.Left).Filling(14, 4, 14, 4);
        var frame = Frame("Field").Sized(420, 52).With(hint, new UINode("Window").Add(new RectMask()).Filling(14, 4, 14, 4).With(text));
        return frame.Node.Add(new InputFieldSA
        {
            Label = text,
            Placeholder = hint,
            CharacterLimit = characterLimit,
            TargetGraphic = frame,
        });
    }

    /// <summary>A box to tick, with its text beside it.</summary>
    public static ToggleSA CheckBox(string text, float width)
    {
        var mark = Picture("CheckMark").At(Point.Center);
        var box = Picture("CheckBox").At(Point.Left).With(mark);
        var area = On("CheckBox", new ButtonInvisibleCollider()).Sized(width, 48);
        return area.With(box, Label(text, alignment: Alignment.Left).Filling(left: 52)).Node.Add(new ToggleSA
        {
            Mark = mark,
            TargetGraphic = box,
        });
    }

    /// <summary>A knob on a groove, with whole steps from 0 up to the highest.</summary>
    public static SliderSA Slider(float width, int max)
    {
        // The margin belongs to the parent. With one of its own, an empty bar would have a negative width, and show as a speck beside the groove.
        var fill = Frame("SliderFill").Filling();
        var groove = Frame("SliderBack").Filling(0, 12, 0, 12).With(On("Inside", new CanvasGroup()).Filling(2, 2, 2, 2).With(fill));
        var knob = Picture("SliderKnob");
        knob.UINode.Stretch(-20, 0, -20, 0);
        knob.RaycastTarget = true;
        var way = On("Way", new CanvasGroup()).Filling(20, 0, 20, 0).With(knob);
        return On("Slider", new ButtonInvisibleCollider()).Sized(width, 40).With(groove, way).Node.Add(new SliderSA
        {
            Max = max,
            WholeNumbers = true,
            Fill = fill.UINode,
            Handle = knob.UINode,
            TargetGraphic = knob,
        });
    }

    /// <summary>A groove with a bar in it.</summary>
    public static ImageSA Gauge(GaugeLook look, float width, float height, out ImageSA bar)
    {
        bar = Frame("Gauge" + look).Filling(GaugeRim, GaugeRim, GaugeRim, GaugeRim);
        (bar.Kind, bar.FillMethod, bar.RaycastTarget) = (ImageKind.Filled, FillMethod.Horizontal, false);
        var groove = Frame("GaugeBack").Sized(width, height).With(bar);
        groove.RaycastTarget = false;
        return groove;
    }

    /// <summary>Stands at the right edge of what it scrolls.</summary>
    public static ScrollbarSA ScrollBar()
    {
        var handle = Frame("ScrollKnob").Filling();
        var bar = Frame("ScrollBack").At(Point.Right).Sized(ScrollBarWidth, 0).With(handle);
        (bar.UINode.AnchorMin, bar.UINode.AnchorMax) = (new(1, 0), new(1, 1));
        return bar.Node.Add(new ScrollbarSA { Handle = handle.UINode, Direction = TrackDirection.BottomToTop, TargetGraphic = handle });
    }

    /// <summary>Any control that looks like one of the button pictures, with its pressed and disabled states.</summary>
    public static T Pressable<T>(string picture, string sound = InterfaceSound.Tap) where T : ButtonSA, new()
    {
        var frame = Frame(picture);
        var control = frame.Node.Add(new T
        {
            TargetGraphic = frame,
            Transition = SelectableTransition.SpriteSwap,
            Sprites = States(picture, Artwork.Sprite),
            spriteStateAAA = States(picture, Artwork.Alpha),
        });
        AddSound(control, sound);
        return control;
    }

    // The sound comes first: what is pressed may take the button away.
    static void AddSound(Button button, string sound)
    {
        button.Node.Add(new SEAudioClip { m_ClipName = sound });
        button.Clicked.Bind(button.Node.Add(new UIButtonSEAudio()).OnClick);
    }

    static StateSprites States(string picture, Func<string, Sprite?> find) => new()
    {
        Highlighted = find(picture + "Highlighted"),
        Pressed = find(picture + "Pressed"),
        Disabled = find(picture + "Disabled"),
    };

    static T On<T>(string name, T part) where T : Component => new UINode(name).Add(part);
}
