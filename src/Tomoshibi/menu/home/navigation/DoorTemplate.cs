using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The doors of pages that only lead on to others: one burns, the others are windows beside it.</summary>
static class DoorTemplate
{
    const float Gap = 8;

    // The doors' upper left corner, from the middle of the screen: there they stay together, however wide or tall it is.
    static readonly Vector2 s_corner = new(-616, 218);

    /// <summary>Darkens the pictures of closed doors.</summary>
    static readonly Color s_night = Color.FromHex("#545c88");

    /// <summary>Where most players want to go: at the lower right, like the flame of every page.</summary>
    public static ButtonSA Flame(string picture, string name, string words, Action pressed)
    {
        var look = Theme.Picture(picture).With(
            Burning(name).Sized(440, 60).At(Point.BottomLeft, 40, 52),
            Theme.Caption(words, Theme.ButtonText, Color.White, Alignment.Left).Sized(440, 30).At(Point.BottomLeft, 42, 22),
            Theme.Picture("ButtonRound").Sized(56, 56).At(Point.BottomRight, -20, 24).With(Theme.Picture("IconNext", Theme.Cream).Sized(24, 24)));
        look.Node.Add(new TweenScale { From = new(0.94f), To = Vector3.One, Delay = 0.2f, Duration = 0.15f, Ease = Ease.OutBack, PlaysWhenShown = true });
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.28f)).Sized(900, 800);
        glow.Node.Add(new TweenAlpha { From = 0.28f, To = 0.42f, Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return Theme.TapArea(pressed, look.UINode).Sized(608, 552).At(Point.Center, 312, -60).With(glow, look);
    }

    /// <summary>A window in the left half of the page, as wide as that.</summary>
    /// <param name="row">From above, from 0.</param>
    public static ButtonSA Wide(string picture, string name, string words, Action pressed, int row, float height = 152)
    {
        var door = Window(picture, name, pressed, 608, height, row);
        return door.With(Theme.Caption(words, Theme.SmallText, Theme.Moonlight, Alignment.Right).Sized(340, 30).At(Point.BottomRight, -20, 15));
    }

    /// <summary>A window in one of two columns.</summary>
    public static ButtonSA Small(string picture, string name, Action pressed, int column, int row) =>
        Window(picture, name, pressed, 296, 152, row, column);

    /// <summary>A door's look while it is locked.</summary>
    public static Component Locked(string picture, string name) => Theme.Picture(picture, s_night).Filling().With(
        Name(name, Theme.Moonlight), Theme.Picture("IconLock", Theme.Moonlight).Sized(34, 34).At(Point.BottomRight, -20, 16));

    /// <summary>A window that looks locked, but can be pressed: its place isn't open yet.</summary>
    /// <param name="opening">Says when it will be.</param>
    public static ButtonSA Closed(string picture, string name, string opening, Action pressed, int column, int row)
    {
        var door = Small(picture, name, pressed, column, row);
        var look = door.Node.Children[0].Get<ImageSA>()!;
        look.Color = s_night;
        look.Node.GetInChildren<Text>(includeInactive: true)!.Color = Theme.Moonlight;
        look.With(Theme.Caption(opening, Theme.ButtonText, Theme.Moonlight, Alignment.Right).Sized(120, 40).At(Point.BottomRight, -20, 12));
        return door;
    }

    static ButtonSA Window(string picture, string name, Action pressed, float width, float height, int row, int column = 0)
    {
        var look = Theme.Picture(picture).With(Name(name));
        var door = Theme.TapArea(pressed, look.UINode).Sized(width, height)
            .At(Point.Center, s_corner.X + column * (width + 16) + width / 2, s_corner.Y - row * (height + Gap) - height / 2).With(look);
        door.Node.Name = name;
        // Fades in the door, not its look, which has to be there at once when a lock opens.
        door.Node.Add(new CanvasGroup());
        door.Node.Add(new TweenAlpha { From = 0, Delay = row * 0.03f, Duration = 0.18f, PlaysWhenShown = true });
        return door;
    }

    static Text Name(string name, Color? color = null) =>
        Theme.Caption(name, Theme.LargeText, color, Alignment.Left).Sized(240, 40).At(Point.BottomLeft, 20, 12);

    static Text Burning(string name)
    {
        var word = Theme.Burning(name, Theme.HeroText);
        word.Alignment = Alignment.Left;
        return word;
    }
}
