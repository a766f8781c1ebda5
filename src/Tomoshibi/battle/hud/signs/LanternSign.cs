namespace Tomoshibi;

/// <summary>
/// Words on lanterns, a letter each. What the lanterns do says what has happened: they are lit for a beginning, rise for a
/// victory, and go out for a defeat.
/// </summary>
static class LanternSign
{
    /// <summary>Seconds that a beginning takes.</summary>
    public const float BeginningTime = 1.7f;

    // Beyond the edges of tall screens, too.
    const float OutOfSight = 640;

    static readonly Color s_letter = Color.FromHex("#6a1c14");
    static readonly Color s_coldLetter = Color.FromHex("#23234a");

    /// <summary>Dark lanterns fall, are lit one after the other, and fly up. The sign takes itself away.</summary>
    public static UINode Beginning(string word)
    {
        const float Pitch = 196;
        const float FlyAt = 1.4f;

        var sign = Shade("Beginning", 0.5f);
        sign.Components.Add(new LeavesBySelf { Seconds = BeginningTime });
        for (var i = 0; i < word.Length; i++)
        {
            var (lantern, light, _) = Lantern(word[i], s_letter);
            light.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.08f, Delay = 0.42f + i * 0.1f, PlaysWhenShown = true });
            lantern.Children.Add(Glint(0.42f + i * 0.1f));
            lantern.Children.Add(OverlaySparks.Burst(size: 110, count: 12, delay: 0.42f + i * 0.1f));
            lantern.Add(new TweenPosition
            {
                From = new(0, OutOfSight, 0), To = Vector3.Zero, Duration = 0.32f, Delay = i * 0.06f, Ease = Ease.OutBack, PlaysWhenShown = true,
            });
            var way = new UINode("Way") { Children = { lantern } };
            way.Add(new TweenPosition
            {
                From = Vector3.Zero, To = new(0, OutOfSight, 0), Duration = 0.28f, Delay = FlyAt, Ease = Ease.InQuad, PlaysWhenShown = true,
            });
            sign.Children.Add(At(way, (i - (word.Length - 1) / 2f) * Pitch, 60, 1.12f));
        }

        return sign;
    }

    /// <summary>Lit lanterns rise out of warm light, and many small ones behind them.</summary>
    /// <param name="x">How far to the right of the middle.</param>
    public static UINode Victory(float x = 0)
    {
        var sign = Shade("Victory", 0.35f);
        sign.Children.Add(Theme.Picture("Glow", Color.FromHex("#ff9a48").WithAlpha(0.5f)).Sized(1500, 1100).At(Point.Center, x));
        sign.Children.Add(RisingLanterns.Build());
        AddPair(sign, "勝利", x, s_letter, static (lantern, place) =>
        {
            lantern.Body.Add(new TweenPosition { From = new(0, -OutOfSight, 0), To = Vector3.Zero, Duration = 0.55f, Ease = Ease.OutBack, PlaysWhenShown = true });
            var letter = lantern.Letter;
            letter.Add(new CanvasGroup { Alpha = 0 });
            letter.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.08f, Delay = 0.45f + place * 0.14f, PlaysWhenShown = true });
            letter.Add(new TweenScale { From = new(2.1f), To = Vector3.One, Duration = 0.16f, Delay = 0.45f + place * 0.14f, PlaysWhenShown = true });
        });
        return sign;
    }

    /// <summary>Two lanterns flicker, and go out.</summary>
    /// <inheritdoc cref="Victory"/>
    public static UINode Defeat(float x = 0)
    {
        var flicker = new Curve(new(0, 0), new(0.2f, 0.7f), new(0.35f, 0.2f), new(0.6f, 0.85f), new(0.75f, 0.4f), new(1, 1));
        var sign = Shade("Defeat", 0.7f);
        AddPair(sign, "敗北", x, s_coldLetter, (lantern, place) =>
            lantern.Light.Add(new TweenAlpha { From = 1, To = 0, Duration = 0.45f, Delay = 0.1f + place * 0.35f, Curve = flicker, PlaysWhenShown = true }));
        return sign;
    }

    /// <summary>One that has gone out, in which something still glimmers.</summary>
    public static UINode Ember(char letter, float size)
    {
        var lantern = Lantern(letter, s_coldLetter);
        lantern.Light.Active = false;
        var glow = Theme.Picture("Glow", Theme.Flame).Sized(150, 130).At(Point.Center, 0, -14);
        glow.Node.Add(new TweenAlpha { From = 0.3f, To = 1, Duration = 1.4f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        lantern.Body.Children.Add(glow.Node);
        // Draws the letter over the glow.
        lantern.Letter.SiblingIndex = lantern.Body.Children.Count - 1;
        return At(lantern.Body, 0, 0, size);
    }

    static void AddPair(UINode sign, string word, float x, Color letter, Action<Lamp, int> move)
    {
        for (var i = 0; i < word.Length; i++)
        {
            var lantern = Lantern(word[i], letter);
            move(lantern, i);
            sign.Children.Add(At(new UINode("Way") { Children = { lantern.Body } }, x + (i == 0 ? -140 : 140), 40, 1.75f));
        }
    }

    /// <summary>Fills the screen, whose picture it darkens.</summary>
    static UINode Shade(string name, float darkness)
    {
        var shade = new UINode("Shade").Add(new Image { Color = Theme.Night.WithAlpha(darkness), RaycastTarget = false }).Filling();
        shade.Node.Add(new CanvasGroup());
        shade.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.15f, PlaysWhenShown = true });
        var sign = new UINode(name) { Active = false, Children = { shade } };
        sign.Stretch();
        return sign;
    }

    static Lamp Lantern(char letter, Color ink)
    {
        var light = new UINode("Light").Add(new CanvasGroup()).Filling().With(Theme.Picture("SignLantern").At(Point.Center));
        // The body's middle lies above that of the picture, which ends with the tassel.
        var text = Theme.Label(letter.ToString(), 84, ink).Sized(120, 120).At(Point.Center, 0, 12);
        text.Bold = true;
        return new(new UINode("Lantern") { Children = { Theme.Picture("SignLanternDark").At(Point.Center), light, text } }, light.Node, text.Node);
    }

    /// <summary>Nothing is seen of it before its time.</summary>
    static Component Glint(float delay)
    {
        var glint = Theme.Picture("IconSummon", Theme.Cream).Sized(150, 150).At(Point.Center, 24, 34);
        glint.Node.Add(new TweenScale { From = Vector3.Zero, To = new(1.2f), Duration = 0.22f, Delay = delay, PlaysWhenShown = true });
        glint.Node.Add(new TweenAlpha { From = 1, To = 0, Duration = 0.22f, Delay = delay, Ease = Ease.InQuad, PlaysWhenShown = true });
        return glint;
    }

    static UINode At(UINode node, float x, float y, float size)
    {
        var place = new UINode("Place") { LocalScale = new(size), Children = { node } };
        return place.At(Point.Center, x, y);
    }

    /// <param name="Light">Shows it lit, and fades as a whole.</param>
    readonly record struct Lamp(UINode Body, Node Light, Node Letter);
}
