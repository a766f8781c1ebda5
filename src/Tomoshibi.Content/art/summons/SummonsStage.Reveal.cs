/*
 * Builds the last scene in two steps: a burst of light with the shape of a unit in it, then the
 * cards. Reveal joins both steps and hands them to the view. Cards prepares three hidden cards,
 * for a person, for pieces of a unit and for a memoria, which share one component type but fill
 * different fields of it. The small methods below make the parts of a card; they take the card,
 * store in it what they make, and return it to be hung into the tree.
 */
using Tomoshibi.Engine;
using Tomoshibi.UISA;

namespace Tomoshibi.Content.Art;

// Each drawn thing bursts out of its light, and then has a card.
static partial class SummonsStage
{
    /// <summary>
    /// Used for the growth of the shape and for the length of the step, so that both end together.
    /// </summary>
    const float BurstSeconds = 1.7f;
    static readonly Color s_night = Color.FromHex("#141a40");

    static SummonsSceneResult Reveal(SummonsEffectView view)
    {
        var scene = new SummonsSceneResult { _Step1 = Burst(), _Step2 = Cards() };
        view._ResultScene = scene;
        return new UINode("Reveal").Add(scene).Filling().With(scene._Step1, scene._Step2);
    }

    static SummonsResultSceneStep1 Burst()
    {
        var step = new SummonsResultSceneStep1
        {
            _Roll = InColors("Roll", static rank => Picture("Halo", s_colors[rank]).Sized(1500, 1500).Growing(0.1f, 0, 0.5f).FadingIn(0, 0.2f)).At(Point.Center),
            _Effect = InColors("Burst", Flood),
        };
        step._Effect.Filling();
        var shape = IconTemplate.Picture(800, 800);
        shape.UINode.Pivot = Point.Bottom;
        // Add returns the component it is given, so _Shape holds the UnitShapeIcon and not the
        // picture it draws on.
        step._Shape = shape.At(Point.Bottom, 0, -90).Growing(0.86f, 0, BurstSeconds, Ease.OutCubic).Node.Add(new UnitShapeIcon { _Icon = shape });
        var whole = new UINode("Burst").Add(step).Filling().With(
            // The colour comes a moment later, and until then the menu's header would be seen.
            Screen(s_night), step._Roll, step._Effect, shape, Sparks(16, 1200, 640, Color.White).At(Point.Bottom));
        step._MainCamera = whole.Node.Add(Lasting(BurstSeconds));
        return step;
    }

    /// <summary>The whole screen in the colour, brightest in the middle.</summary>
    static Component Flood(int rank)
    {
        // The ground is the colour mixed 45 percent with the night, so that the halos stand out
        // from it. The fan grows stronger with the rank, from 0.5 to 0.8.
        var color = s_colors[rank];
        return Group($"Flood{rank}").Filling().Sounding($"SE_SYS_Summon_Reveal0{rank + 1}").With(
            Screen(Color.Lerp(color, s_night, 0.45f)),
            Picture("Halo", color).Sized(1900, 1500),
            Picture("Fan", Color.White).Sized(1900, 1900).FadingIn(0, 0.3f, 0.5f + rank * 0.1f).Turning(24),
            Picture("Halo", Color.White).Sized(900, 900).FadingIn(0, 0.2f, 0.9f));
    }

    /// <summary>
    /// Reaches 200 beyond the screen on every side, and takes no touches.
    /// </summary>
    static Component Screen(Color color) =>
        new UINode("Color").Add(new Image { Color = color, RaycastTarget = false }).Filling(-200, -200, -200, -200);

    static SummonsResultSceneStep2 Cards()
    {
        var step = new SummonsResultSceneStep2
        {
            _PrefabUnitReward = Person(),
            _PrefabUnitPiece = Piece(),
            _PrefabMemoria = Memoria(),
            _UnitEffect = InColors("Light", static rank => Light(s_colors[rank], 0.3f + rank * 0.08f)),
        };
        // The lights stand 270 left of the middle, as do the upper body and the memoria's picture,
        // so they shine from behind these.
        step._UnitEffect.At(Point.Center, -270, 0);
        // Has one colour whatever the rank, and is a node of its own, so that it can be shown
        // apart from the units' light.
        var warm = Light(Theme.Flame, 0.4f).At(Point.Center, -270, 0);
        step._MemoriaEffect = warm.Node;
        return new UINode("Cards").Add(step).Filling().With(
            PageTemplate.Place(Picture("Dark")), Light(Color.FromHex("#5068c8"), 0.3f).At(Point.Center, -270, 0), step._UnitEffect, warm,
            step._PrefabUnitReward, step._PrefabUnitPiece, step._PrefabMemoria);
    }

    static Component Light(Color color, float strength) => Group("Light").Sized(0, 0).With(
        Picture("Halo", color).Sized(1300, 1300).FadingIn(0, 0.3f, 0.6f), Picture("Fan", color).Sized(1900, 1900).FadingIn(0, 0.4f, strength).Turning(60));

    static SummonsResultReward Person()
    {
        var card = new SummonsResultReward { _Voice = new SimpleSoundPlayer { _IsOnDestoryStop = true } };
        var figure = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(340, 340).At(Point.BottomRight, -20, 4);
        card._Figure = figure.Node.Add(new FigurePicture { _Picture = figure, _Turn = -16 });
        // Adding the voice returns the voice, so the card is fetched again from their common node.
        // It is surely there, because Card has added it first.
        return Card("Person", card).With(UpperBody(card), Band(card, 88), Tag(card), Ruby(card), figure, Stars(card)).Node.Add(card._Voice).Node.Get<SummonsResultReward>()!;
    }

    static SummonsResultReward Piece()
    {
        var card = new SummonsResultReward();
        card._Message = Caption(Theme.NormalText, Theme.Cream).Sized(500, 70).At(Point.BottomRight, -40, 64);
        var icon = new UINode("Icon").Add(new Icon { RaycastTarget = false }).Sized(128, 128).At(Point.BottomRight, -560, 36);
        var amount = Caption(Theme.LargeText, Theme.Cream, Alignment.Right).Sized(124, 36).At(Point.BottomRight, -562, 28);
        amount.Bold = true;
        // Takes both the icon and the text for the amount, which is hung in after the icon and so
        // lies over it.
        card._PieceIcon = icon.Node.Add(new CommonIcon { _Icon = icon, _Amount = amount });
        return Card("Piece", card).With(UpperBody(card), Band(card, 88), Tag(card), Ruby(card), Stars(card), icon, amount, card._Message);
    }

    static SummonsResultReward Memoria()
    {
        var icon = IconTemplate.Picture(390, 520);
        var card = new SummonsResultReward { _MemoriaIcon = icon.Node.Add(new MemoriaLargeIcon { _Icon = icon, _DispRarity = false }) };
        // Growth and turn are on the group and leave the icon inside untouched. The turn goes from
        // 12 to 4 degrees, so the picture comes to rest slightly aslant.
        var picture = Group("Picture").Sized(390, 520).At(Point.Center, -270, 0).Growing(0.8f, 0, 0.4f, Ease.OutBack).With(icon);
        picture.Node.Add(new TweenRotation { From = new(0, 0, 12), To = new(0, 0, 4), Duration = 0.5f, Ease = Ease.OutCubic, PlaysWhenShown = true });
        // Without a tag or ruby above it, the name can stand at the middle of the band, and in
        // smaller writing.
        return Card("Memoria", card).With(picture, Band(card, 64, 0), Stars(card));
    }

    static SummonsResultReward Card(string name, SummonsResultReward card)
    {
        var whole = new UINode(name).Add(card).Filling();
        // Hidden from the start, so that the three cards do not lie over each other. Tweens with
        // PlaysWhenShown begin once a card is made active.
        whole.Node.Active = false;
        return whole;
    }

    static Component UpperBody(SummonsResultReward card)
    {
        var picture = IconTemplate.Picture(540, 720).At(Point.Bottom, -270, 0);
        card._UpperBodyIcon = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture });
        // PlaysWhenShown is not set here, unlike for the band. The tween is handed to the card
        // instead.
        card._UpperBodyFade = picture.Node.Add(new TweenAlpha { From = 0, Duration = 0.35f });
        return picture;
    }

    /// <summary>The name on its slanted band, which comes in from the right.</summary>
    /// <param name="y">Below the middle, people's names leave room for what stands above them.</param>
    static Component Band(SummonsResultReward card, float size, float y = -40)
    {
        // The box grows with the writing, to 114.4 high for 88 and 83.2 for 64, but stays 520
        // wide. BestFit makes longer names smaller to fit.
        card._Name = Caption(size, Color.White).Sized(520, size * 1.3f).At(Point.Left, 112, y);
        card._Name.Bold = card._Name.BestFit = true;
        var isNew = new UINode("New").Add(new Image { Sprite = s_new.Value, RaycastTarget = false }).Sized(78, 36).At(Point.TopRight, -150, -26);
        card._New = isNew.Node;
        var band = Picture("NameBand").At(Point.Right, 60, 0).With(card._Name, isNew);
        // To must equal the place given by At above, or the band would come to rest elsewhere. The
        // name and the badge are its children and slide in with it.
        band.Node.Add(new TweenPosition { From = new(460, 0, 0), To = new(60, 0, 0), Duration = 0.3f, Ease = Ease.OutCubic, PlaysWhenShown = true });
        return band;
    }

    static Text Tag(SummonsResultReward card) => card._Tag = Line(Theme.LargeText, Theme.Gold, 70);

    static Text Ruby(SummonsResultReward card) => card._Ruby = Line(Theme.ButtonText, Theme.Moonlight, 34);

    /// <summary>
    /// Tag and Ruby share this and differ in height, 70 and 34, both above a person's name at -40.
    /// </summary>
    static Text Line(float size, Color color, float y) => Caption(size, color).Sized(480, 40).At(Point.Right, -92, y).FadingIn(0.2f, 0.2f);

    static Text Caption(float size, Color color, Alignment alignment = Alignment.Left) => Theme.Caption("", size, color, alignment);

    /// <summary>They stand on the band's upper edge.</summary>
    static Component Stars(SummonsResultReward card)
    {
        // Takes the place after the regular stars: with four colours that is place 4, at 4 · 54 =
        // 216. It hangs in the row of the highest rank alone, and the card keeps its node to
        // handle it apart from the row.
        var last = Star(s_colors.Length);
        card._LastStar = last.Node;
        card._Star = InColors("Stars", rank =>
        {
            var row = Group($"Stars{rank}").Sized(0, 0);
            // A rank shows one star more than its number: rank 0 has one, and rank 3 has four
            // beside the last star.
            for (var i = 0; i <= rank; i++) row.With(Star(i));
            return rank == s_colors.Length - 1 ? row.With(last) : row;
        });
        return card._Star.At(Point.Right, -560, 126);

        // Each star starts 0.09 seconds after the one to its left, and shrinks into place from 2.4
        // times its size.
        static Component Star(int place) =>
            Picture("NameStar").At(Point.Center, place * 54).FadingIn(place * 0.09f, 0.08f).Growing(2.4f, place * 0.09f, 0.2f);
    }

    /// <summary>
    /// Made at the first use and then shared by the cards, so the badge's sheet is drawn once.
    /// </summary>
    static readonly Lazy<Sprite> s_new = new(static () => SheetMaker.Separate(InterfacePictures.All.Where(static picture => picture.Name == "BadgeNew")).Sprites[0]);
}
