/*
 * Builds the node trees of two signs that show for a moment during a battle: the boss's band and
 * the caption of a skill. The texts start empty and are filled by components on the signs; for the
 * boss, these look up the wave's living boss once the sign exists. Both signs carry LeavesBySelf,
 * which limits their time on screen.
 */
namespace Tomoshibi;

/// <summary>The band across the screen that a boss breaks out of, and the words below the fight.</summary>
static class BandSigns
{
    /// <summary>Above the battle's overlay, below the dialogs.</summary>
    public const int SortingOrder = 10;

    static readonly Color s_orange = Color.FromHex("#ff9a3c");

    /// <summary>Announces a boss, and takes itself away.</summary>
    public static Node Boss()
    {
        const float Height = 336;

        var name = Struck(122, "#ffffff", "#ffb070", "#6a0c1c", Alignment.Left).Sized(760, 170).At(Point.Center, -190, -18);
        var band = Band("BossBand", Height, 3, s_orange);
        // At 150 from the middle and 30 high, each line reaches 165, just within the band's half
        // height of 168. As children of the band they tilt and open with it, and they run in
        // opposite directions.
        band.With(Warning(150, 1), Warning(-150, -1));
        var beast = Picture(out var picture, 640, 853).At(Point.Center, 330, 30);
        var tag = Theme.Tag("強敵", Color.FromHex("#c8342c"), 112).At(Point.Center, -500, 92);
        var sign = new UINode("Boss")
        {
            Components =
            {
                new Canvas { SortingOrder = SortingOrder }, new LeavesBySelf { Seconds = 1.8f },
                new BossRoundSignName { m_Text = name }, new BossRoundSignPicture { _Picture = picture },
            },
        };
        // Later children are drawn over earlier ones: the shade lies lowest, then band, beast and
        // tag, and the name stays readable on top.
        sign.Children.Add(new UINode("Shade").Add(new Image { Color = Theme.Night.WithAlpha(0.45f), RaycastTarget = false }).Filling());
        sign.Children.Add(band);
        sign.Children.Add(beast);
        sign.Children.Add(tag);
        sign.Children.Add(name);
        // The delay of 0.3 s outlasts the 0.12 s in which the band opens, so the letters come onto
        // a finished band.
        sign.Add(new WritesItself { _Text = name, _Delay = 0.3f, _Interval = 0.07f });
        return sign;
    }

    /// <summary>Says in two lines who attacks, and how; for skills without a cut-in.</summary>
    public static Node Caption()
    {
        var glow = Theme.Label("", Theme.LargeText, Theme.Flame.WithAlpha(0.6f)).Filling(0, -2, 0, 2);
        var words = Theme.Caption("", Theme.LargeText).Filling();
        // Built inactive: the fade below plays when the caption is shown, not when it is built.
        var caption = new UINode("Caption") { Active = false }.Add(new SkillCaptionType0 { m_BaseText = words, m_EffText = glow }).Sized(900, 92).At(Point.Bottom, 0, 190);
        // Lets the tween fade frame, glow and words as one.
        caption.Node.Add(new CanvasGroup());
        caption.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.15f, PlaysWhenShown = true });
        caption.Node.Add(new LeavesBySelf { Seconds = 1.6f });
        var back = Theme.Frame("Caption").Filling();
        back.RaycastTarget = false;
        // The glow goes in before the words, so that it lies behind them.
        return caption.With(back, glow, words).Node;
    }

    static Image Band(string picture, float height, float tilt, Color edge)
    {
        var band = new UINode("Band") { LocalEulerAngles = new(0, 0, tilt) }.Add(new Image { Sprite = Artwork.Sprite(picture), RaycastTarget = false })
            .Sized(1900, height).At(Point.Center);
        // Opens from a thin line: 2% of a height of 336 is about 7 units.
        band.Node.Add(new TweenScale { From = new(1, 0.02f, 1), To = Vector3.One, Duration = 0.12f, PlaysWhenShown = true });
        return band.With(Edge(Point.Top, edge), Edge(Point.Bottom, edge));
    }

    static Image Edge(Vector2 side, Color color) => new UINode("Edge").Add(new Image { Color = color, RaycastTarget = false }).Sized(1900, 6).At(side);

    /// <summary>The word that runs along an edge of the boss's band.</summary>
    static Text Warning(float y, int direction)
    {
        const float Way = 240;

        var words = Theme.Label(string.Concat(Enumerable.Repeat("強敵　", 26)), 22, s_orange.WithAlpha(0.55f)).Sized(2600, 30).At(Point.Center, 0, y);
        words.Wrap = false;
        // Moves from -120 to 120, or back for direction -1. The tween sets the whole position, so
        // y is repeated to keep the line at its edge. Its 1.8 s equal the boss sign's lifetime, so
        // the words don't come to rest before it leaves.
        words.Node.Add(new TweenPosition
        {
            From = new(-Way / 2 * direction, y, 0), To = new(Way / 2 * direction, y, 0), Duration = 1.8f, Ease = Ease.Linear, PlaysWhenShown = true,
        });
        return words;
    }

    static Component Picture(out UnitUpperBodyIcon loader, float width, float height)
    {
        var icon = IconTemplate.Picture(width, height);
        // The loader sits on the picture's own node and is handed out, because
        // BossRoundSignPicture needs it to load the boss.
        loader = icon.Node.Add(new UnitUpperBodyIcon { _Icon = icon });
        return icon;
    }

    /// <summary>
    /// Best fit shrinks a long name into its box, so the size given is the largest it gets.
    /// </summary>
    static Text Struck(float size, string top, string foot, string rim, Alignment alignment)
    {
        var text = Theme.Label("", size, Color.White, alignment);
        (text.Bold, text.BestFit) = (true, true);
        text.Node.Add(new StruckLetters { Size = size, Top = Color.FromHex(top), Foot = Color.FromHex(foot), Color = Color.FromHex(rim) });
        return text;
    }
}
