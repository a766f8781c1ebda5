/*
 * Builds the scene where lights rise from the town's tower to their places in the sky, for one
 * drawn thing or for ten. Lineup hangs the town, the roots and two light items into the scene and
 * fills its fields. Light makes an item with its trail, and SkyLight draws what it carries for a
 * rank.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

// Over the town a light rises for each drawn thing.
static partial class SummonsStage
{
    const float LineupSeconds = 4;

    // Up from the middle of the lower edge.
    static readonly Vector2 s_tower = new(-44, 270);

    /// <summary>
    /// Ten places from left to right, measured from the middle of the lower edge like s_tower,
    /// because Root stands there.
    /// </summary>
    static readonly Vector2[] s_places =
    [
        new(-514, 369), new(-400, 314), new(-287, 503), new(-173, 426), new(-57, 587), new(57, 478), new(168, 560), new(284, 399), new(397, 468), new(511, 310),
    ];

    static SummonsSceneLineup Lineup(SummonsEffectView view)
    {
        var scene = Scene("Lineup", new SummonsSceneLineup(), LineupSeconds);
        view._LineupScene = scene;
        var town = PageTemplate.Place(Picture("Town"));
        scene._DomeNight = town.Node;
        var (one, ten) = (Root("Light"), Root("Lights"));
        (scene._RollRoot1, scene._RollRoot10) = (one.Node, ten.Node);
        (scene._DummyRollItem1, scene._DummyRollItem10) = (Light(1.9f), Light(1));
        var (around1, around10) = (Around(10), Around(22));
        (scene._EffectRoot1, scene._EffectRoot10) = (around1.Node, around10.Node);
        scene._RollData1 = new() { pos = new(-10, 470), startTime = 0.6f };
        // The index sets the delay, so the lights start from left to right: the first at 0.3
        // seconds, the tenth at 0.3 + 9 · 0.17 = 1.83, well within LineupSeconds.
        scene._RollData10 = [.. s_places.Select(static (place, index) => new AnimationInfo { pos = place, startTime = 0.3f + index * 0.17f })];

        var world = Group("World").Filling().Growing(1.1f, 0, LineupSeconds, Ease.OutQuad);
        world.UINode.Pivot = new(0.5f, 0.2f);
        var sleeping = Root("Templates").With(scene._DummyRollItem1, scene._DummyRollItem10);
        return scene.With(world.With(town, around1, around10, one, ten, sleeping));
    }

    static Component Root(string name) => Group(name).Sized(0, 0).At(Point.Bottom);

    static Component Around(int sparks) => Root("Around").With(Sparks(sparks, 1300, 620, Theme.Flame));

    /// <summary>
    /// The size widens the trail, the halo and the light itself, but not the fan of the higher
    /// ranks.
    /// </summary>
    static SummonsRollElement Light(float size)
    {
        var light = new SummonsRollElement
        {
            _Town = s_tower,
            _Element = InColors("Lantern", rank => SkyLight(rank, size)),
            _Effect = InColors("Trail", static rank => Picture("Beam", s_colors[rank]).Filling().FadingIn(0, 0.15f, 0.6f)),
        };
        light._Effect.Filling();
        var path = Group("Path").Sized(60 * size, 100);
        path.UINode.Pivot = Point.Bottom;
        // Starts without height. As the pivot is at the bottom, the trail shoots up from its lower
        // end.
        path.Node.Add(new TweenScale { From = new(1, 0, 1), Duration = 0.28f, Ease = Ease.OutQuad, PlaysWhenShown = true });
        light._Path = path.UINode;
        return new UINode("Light").Add(light).Sized(0, 0).With(path.With(light._Effect), light._Element);
    }

    static Component SkyLight(int rank, float size)
    {
        var color = s_colors[rank];
        // Ranks count from 0 and sounds from 1, so rank 3 plays Light04.
        var light = Group($"Light{rank}").Sized(0, 0).Sounding($"SE_SYS_Summon_Light0{rank + 1}");
        if (rank >= 2) light.With(Picture("Fan", color).Sized(rank == 3 ? 680 : 400, rank == 3 ? 680 : 400).FadingIn(0.1f, 0.4f, rank == 3 ? 0.5f : 0.35f).Turning(30));
        light.With(
            Picture("Halo", color).Sized(230 * size, 230 * size).FadingIn(0, 0.15f, 0.8f).Growing(2, 0, 0.5f),
            Picture($"SkyLight{rank}").Sized(64 * size, 88 * size).FadingIn(0, 0.1f).Growing(0.2f, 0, 0.35f, Ease.OutBack));
        return light;
    }
}
