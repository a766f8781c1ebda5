namespace Tomoshibi;

/// <summary>The living pictures of the title: the valley, the harbour, and the river on the night of the festival.</summary>
public static class TitlePictures
{
    public const string Valley = "Prefabs/Title/Valley";
    public const string Harbour = "Prefabs/Title/Harbour";
    public const string Festival = "Prefabs/Title/Festival";

    const int FloatingCount = 26;
    const int UpstreamCount = 44;

    /// <summary>Where the water begins, in the harbour and at the river.</summary>
    const float Horizon = -74;

    /// <summary>The lamp of the lighthouse.</summary>
    static readonly Vector2 s_lamp = new(312, 92);

    static readonly Color[] s_fireworks =
        [Color.FromHex("#ffb454"), Color.FromHex("#ff7c8c"), Color.FromHex("#7cc8ff"), Color.FromHex("#c8a0ff"), Color.FromHex("#ffe8a8")];

    /// <summary>What the title stands on: one of the pictures after another.</summary>
    public static Component BuildPlayer(out SimpleVideoPlayer player)
    {
        var picture = new UINode("Picture").Add(new CanvasGroup()).Filling();
        player = new SimpleVideoPlayer
        {
            _IsAutoPlay = true,
            videoList = [Valley, Harbour, Festival],
            titleBaseSprite = "TitleStill",
            renderImage = picture.UINode,
            _Dark = new UINode("Dark").Add(new Image { Color = Theme.Night }).Filling(),
        };
        var background = new UINode("Background").Add(player).Filling().With(picture, player._Dark);
        background.Node.Add(new CoverScreen());
        return background;
    }

    [Template(Valley)]
    static Node BuildValley()
    {
        Artwork.Open("TitleValley");
        var lanterns = Lights("SkyLantern", 16);
        return Build("TitleValley", [(lanterns, Rise)], Layer("TitleSky"), Layer("TitleMountains"), Between(lanterns), Layer("TitleTown"), Layer("TitleRidge"));
    }

    [Template(Harbour)]
    static Node BuildHarbour()
    {
        Artwork.Open("TitleHarbour");
        var (lanterns, beams) = (Lights("WaterLantern", FloatingCount), Lights("LighthouseBeam", 2));
        foreach (var beam in beams) beam.UINode.Pivot = Point.Left;
        return Build("TitleHarbour", [(lanterns, Float), (beams, Sweep)],
            Layer("HarbourSky"), Layer("HarbourSea"), Between(lanterns), Layer("HarbourTown").With(beams), Layer("HarbourPier"));
    }

    [Template(Festival)]
    static Node BuildFestival()
    {
        Artwork.Open("TitleFestival");
        var (fireworks, lanterns) = (Lights("FireworkSparks", 5), Lights("WaterLantern", UpstreamCount));
        return Build("TitleFestival", [(fireworks, Burst), (lanterns, GoUpstream)],
            Layer("FestivalSky"), Between(fireworks), Layer("FestivalHills"), Layer("FestivalRiver"), Between(lanterns), Layer("FestivalBridge"));
    }

    static Node Build(string sheet, (Graphic[] Lights, LivingPicture.Motion Move)[] lights, params Component[] layers) =>
        new UINode(sheet).Add(new LivingPicture { Sheet = sheet, Layers = [.. layers.Select(static layer => layer.UINode)], Lights = lights })
            .Filling().With(layers).Node;

    static Component Layer(string name) => Theme.Picture(name);

    static Graphic[] Lights(string name, int count) => [.. Enumerable.Range(0, count).Select(_ => Theme.Picture(name))];

    static Component Between(Graphic[] lights) => new UINode("Lights").Add(new CanvasGroup()).Sized(0, 0).With(lights);

    // Each light has a height, a size and a sway of its own, all from its number. Steps of the golden ratio spread them without rows.

    static void Rise(Graphic lantern, int number, float time)
    {
        var far = number * 0.618f % 1;
        var way = (time / 46 * (1.4f - far) + number * 0.377f) % 1;
        Place(lantern, (number * 0.731f % 1 - 0.5f) * Canvas.DesignWidth + MathF.Sin(time * 0.5f + number) * 14, -230 + way * 640, 0.85f - far * 0.6f);
        lantern.Color = Color.White.WithAlpha(FadedAtEnds(way) * (1 - far * 0.4f));
    }

    static void Float(Graphic lantern, int number, float time)
    {
        var near = MathF.Pow((number + 0.5f) / FloatingCount, 1.5f);
        var way = (time / (420 - near * 200) + number * 0.618f) % 1;
        Place(lantern, (way - 0.5f) * 1500, Horizon - 8 - near * 190 + MathF.Sin(time * 1.1f + number) * 3 * near, 0.14f + near * 0.7f);
        lantern.Color = Color.White.WithAlpha(FadedAtEnds(way));
    }

    /// <summary>The lamp turns: from the side its light looks long, and short when it comes this way.</summary>
    static void Sweep(Graphic beam, int number, float time)
    {
        var turn = MathF.Cos(time * MathF.Tau / 16 + number * MathF.PI);
        beam.UINode.AnchoredPosition = s_lamp;
        beam.UINode.LocalScale = new(turn, 1.3f - 0.5f * MathF.Abs(turn), 1);
        beam.Color = Color.White.WithAlpha(0.35f + 0.4f * MathF.Abs(turn));
    }

    /// <summary>Every few seconds each climbs at another place, opens, and fades as it falls.</summary>
    static void Burst(Graphic firework, int number, float time)
    {
        var turn = time / 6 + number * 0.41f;
        var (seed, way) = ((int)turn * s_fireworks.Length + number * 3, turn % 1);
        var open = MathF.Max(0, way - 0.2f) / 0.8f;
        // The middle belongs to the game's name.
        var x = (seed % 2 * 2 - 1) * (250 + seed * 0.618f % 1 * 330);
        var top = 70 + seed * 0.377f % 1 * 200;
        Place(firework, x, open > 0 ? top - open * open * 40 : top - (0.2f - way) * 1300, 0.03f + (0.8f + seed * 0.23f % 0.7f) * (1 - MathF.Exp(-6 * open)));
        firework.Color = s_fireworks[seed % s_fireworks.Length].WithAlpha(1 - open * open);
    }

    /// <summary>They swim up the river, away from whoever let them go.</summary>
    static void GoUpstream(Graphic lantern, int number, float time)
    {
        var way = (time / 90 + 1 - (number + 0.5f) / UpstreamCount) % 1;
        var near = MathF.Pow(1 - way, 1.8f);
        var lane = number * 0.618f % 1 - 0.5f;
        Place(lantern, lane * (14 + near * 800) + MathF.Sin(time * 0.6f + number) * 8 * near, Horizon - 6 - near * 250, 0.05f + near * 0.85f);
        lantern.Color = Color.White.WithAlpha(FadedAtEnds(way));
    }

    static void Place(Graphic light, float x, float y, float size)
    {
        light.UINode.AnchoredPosition = new(x, y);
        light.UINode.LocalScale = new(size);
    }

    static float FadedAtEnds(float way) => MathF.Min(1, MathF.Min(way, 1 - way) * 6);
}
