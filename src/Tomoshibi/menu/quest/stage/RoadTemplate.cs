/*
 * Builds the road of the stage page in code and hands its parts to a StageMode, which is attached
 * to the finished root. Build makes one Place for each entry of StageRoad.Places and sorts their
 * nodes and texts into parallel arrays, where the same index means the same place. Stamp, Reward
 * and Walker then each create one more part and store in the StageMode what it has to move or
 * switch later. Positions are measured from the bottom centre of a root without size, so the parts
 * share one set of coordinates.
 */
namespace Tomoshibi;

/// <summary>What stands on the road of the stage page: its light, a stone lantern and a name at each place, the leader, the reward.</summary>
static class RoadTemplate
{
    const float NameWidth = 170;
    const float NameHeight = 34;
    static readonly Color s_later = Color.FromHex("#9aa4d0");

    public static StageMode Build()
    {
        var road = new StageMode { _AP = Theme.Caption("0", alignment: Alignment.Left) };
        // Made into an array at once: a lazy query would build new places for each of the lists
        // below.
        var places = Enumerable.Range(0, StageRoad.Places.Count).Select(index => new Place(index)).ToArray();
        road._StageRoads = [.. places.Select(static place => place.Light.Node)];
        road._ProgressRoot = [.. places.Select(static place => place.Root.Node)];
        road._ProgressActive = [.. places.Select(static place => place.Reached.Node)];
        road._ProgressCurrent = [.. places.Select(static place => place.Current.Node)];
        road._StageNamesActiveRoot = [.. places.Select(static place => place.ActiveName.Plate.Node)];
        road._StageNamesClearRoot = [.. places.Select(static place => place.ClearedName.Plate.Node)];
        road._StageNamesActive = [.. places.Select(static place => place.ActiveName.Text)];
        road._StageNamesDisActive = [.. places.Select(static place => place.LaterName.Text)];
        road._StageNamesCleared = [.. places.Select(static place => place.ClearedName.Text)];

        var whole = new UINode("Road").Add(new CanvasGroup()).Sized(0, 0).At(Point.Bottom);
        // The lights come first among the children, then the places, then stamp, reward and
        // walker. Drawn in that order, no light covers a lantern or a name, and the leader walks
        // in front.
        foreach (var place in places) whole.With(place.Light);
        foreach (var place in places) whole.With(place.Root);
        // The three calls fill the fields of the StageMode before it is added to the node, so it
        // is complete when attached.
        return whole.With(Stamp(road), Reward(road), Walker(road, [.. places.Select(static place => place.Root.UINode)])).Node.Add(road);
    }

    /// <summary>
    /// QuestProgressModel copies the AnchoredPosition of a place to the walker. That fits only
    /// while both are anchored to the bottom of the same parent, as the place roots are.
    /// </summary>
    static Component Walker(StageMode road, UINode[] places)
    {
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(192, 192).At(Point.Bottom, 0, -10);
        var figure = picture.Node.Add(new FigurePicture { _Picture = picture, _Turn = 40 });
        road._QuestProgressModel = new QuestProgressModel { _Figure = figure, _ProgressPositions = places };
        return new UINode("Walker").Add(road._QuestProgressModel).Sized(0, 0).At(Point.Bottom).With(picture);
    }

    /// <summary>Comes down in the sky when the section is done.</summary>
    static Component Stamp(StageMode road)
    {
        var stamp = Theme.Picture("Stamp").Sized(104, 104).At(Point.Bottom);
        // Scaling goes around the pivot: from the centre the stamp shrinks from 2.4 times its size
        // onto its spot instead of sliding.
        stamp.UINode.Pivot = Point.Center;
        road._ClearStamp = stamp.UINode;
        // Unlike the sparks of ClearBanner, neither tween is set to play when shown; StageMode
        // gets both to start them.
        road._TweenSectionEnd_Scale = stamp.Node.Add(new TweenScale { From = new(2.4f), To = Vector3.One, Duration = 0.35f, Ease = Ease.InQuad });
        road._TweenSectionEnd_Alpha = stamp.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.25f });
        return stamp;
    }

    /// <summary>As wide as the way from one stage to the next: StageMode moves it by its width for each stage after the first.</summary>
    static Component Reward(StageMode road)
    {
        var step = StageRoad.Places[1].X - StageRoad.Places[0].X;
        road._RewardIcon = IconTemplate.Icon(80).At(Point.Bottom);
        road._RewardAmount = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Sized(76, 26).At(Point.Bottom, 0, 2);
        var got = Theme.Picture("CheckMark").Sized(44, 44).At(Point.Bottom, 0, 20);
        road._GotItem = got.Node;
        var box = new UINode("Reward").Add(new CanvasGroup()).Sized(step, 110).At(Point.Bottom).With(
            Theme.Caption("踏破報酬", Theme.SmallText, Theme.Gold).Sized(step, 26).At(Point.Top, 0, 6),
            Theme.Frame("Signboard").Sized(90, 90).At(Point.Bottom, 0, -5), road._RewardIcon, road._RewardAmount, got);
        road._RewardRoot = box.UINode;
        // The outer node holds the spot above the first place, so the box inside starts at 0 and
        // its own position is purely the way it has moved along.
        return new UINode("Rewards").Add(new CanvasGroup()).Sized(0, 0).At(Point.Bottom, StageRoad.Places[0].X, 474).With(box);
    }

    /// <summary>One of the five places.</summary>
    sealed class Place
    {
        public readonly Component Light;
        public readonly Component Root;
        public readonly Component Reached;
        public readonly Component Current;
        /// <summary>
        /// The plates of the three names share one spot. Build passes on the nodes of the other two
        /// but only the text of this one, so it lies beneath them and is seen when both are off.
        /// </summary>
        public readonly (Component Plate, Text Text) LaterName = Name("PlatePlain", Color.FromHex("#1a2048"), s_later);
        public readonly (Component Plate, Text Text) ActiveName = Name("PlatePlain", Theme.Cream, Theme.Ink);
        public readonly (Component Plate, Text Text) ClearedName = Name("PlatePlain", Color.FromHex("#242e66"), Theme.Cream);

        public Place(int index)
        {
            var (point, area) = (StageRoad.Places[index], StageRoad.LightTo(index));
            // Places further along the road are smaller.
            var size = 1 - index * 0.09f;
            // The rectangle from StageRoad uses the same coordinates as the places, so its middle
            // and lower edge place the picture directly.
            Light = Theme.Picture($"RoadLight{index}").Sized(area.Width, area.Height).At(Point.Bottom, area.Center.X, area.Min.Y);
            // Repeats plate and lantern in their lit form, with the same sizes and offsets as the
            // unlit ones in Root. Switched on, it covers those exactly; a change to one pair has
            // to be made to the other.
            Reached = new UINode("Reached").Add(new CanvasGroup()).Sized(0, 0).With(
                Theme.Picture("Glow", Theme.Flame.WithAlpha(0.5f)).Sized(190 * size, 150 * size).At(Point.Center, 44 * size, 66 * size),
                Plate("RoadPlateLit", size), Lantern("RoadLanternLit", size));
            Current = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.8f)).Sized(150 * size, 54 * size);
            ActiveName.Text.Bold = true;
            // Room for the tick.
            ClearedName.Text.Filling(left: 24, right: 6);
            ClearedName.Text.BestFit = true;
            ClearedName.Plate.With(Theme.Picture("IconCheck", Color.FromHex("#9ad08a")).Sized(16, 16).At(Point.Left, 8));
            // Not scaled by size, like the plates themselves: names stay readable at the far end,
            // where lanterns have shrunk to 0.64.
            var below = index % 2 == 0 ? -40 : -44;
            Root = new UINode($"Place{index}").Add(new CanvasGroup()).Sized(0, 0).At(Point.Bottom, point.X, point.Y).With(
                Plate("RoadPlate", size), Lantern("RoadLantern", size), Reached, Current,
                LaterName.Plate.At(Point.Center, 0, below), ActiveName.Plate.At(Point.Center, 0, below), ClearedName.Plate.At(Point.Center, 0, below));
        }

        static Component Plate(string picture, float size) => Theme.Picture(picture).Sized(64 * size, 24 * size);

        /// <summary>Stands at the side of the road.</summary>
        static Component Lantern(string picture, float size)
        {
            // With the pivot at the bottom the offset marks the lantern's foot, so a lantern of
            // any size stands on the ground and grows upwards.
            var lantern = Theme.Picture(picture).Sized(64 * size, 96 * size).At(Point.Center, 52 * size, 8 * size);
            lantern.UINode.Pivot = Point.Bottom;
            return lantern;
        }

        /// <summary>
        /// Gives back plate and text separately, because Build lists nodes and texts in different
        /// arrays and the constructor adjusts the text of some.
        /// </summary>
        static (Component Plate, Text Text) Name(string picture, Color color, Color ink)
        {
            var text = Theme.Label("", Theme.SmallText, ink).Filling();
            var plate = Theme.Frame(picture).Sized(NameWidth, NameHeight).With(text);
            (plate.Color, plate.RaycastTarget) = (color, false);
            return (plate, text);
        }
    }
}
