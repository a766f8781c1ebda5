/*
 * Builds the summons effect as a tree of nodes and packs it into the bytes of a bundle. Make hands
 * Build to the template builder; Build creates one view, passes it to Opening, Lineup and Reveal,
 * and hangs what they return, with the flash, under one node. The helpers make the pieces: a scene
 * with its clock, a picture from the shared sheet, a thing in four colours, rising sparks.
 */
using System.Numerics;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The presentation of a summons, as the game plays it. Everything is tied to the lower edge of the screen, like the places
/// behind it; what comes and goes is told by tweens, and the length of each scene by a clip.
/// </summary>
static partial class SummonsStage
{
    public const string Name = "PrefabSummonsEffect";

    /// <summary>
    /// The sheet is made when the first picture asks for it, and then kept. Names and sprites are
    /// paired by position; a name that came twice would make ToDictionary throw.
    /// </summary>
    static readonly Lazy<Dictionary<string, Sprite>> s_sprites = new(static () =>
    {
        var sheet = SheetMaker.Separate(SummonsLights.All);
        return sheet.Names.Zip(sheet.Sprites).ToDictionary(static sprite => sprite.First, static sprite => sprite.Second);
    });

    static readonly Color[] s_colors = [.. SummonsLights.Colors.Select(static color => new Color(color.Red / 255f, color.Green / 255f, color.Blue / 255f))];

    public static byte[] Make() => Bundles.Of(Name, Templates.Build(Build));

    static Node Build()
    {
        var view = new SummonsEffectView { _ModelManager = new UnitModelManager() };
        var whole = new UINode("Whole").Add(new CanvasGroup()).Filling();
        view._Anchor = whole.Node;
        var flash = new UINode("Flash").Add(new Image { Color = Color.White.WithAlpha(0), RaycastTarget = false }).Filling(-200, -200, -200, -200);
        view._Flash = flash.Node.Add(new TweenAlpha { From = 1, To = 0, Duration = 0.35f });
        whole.With(Opening(view), Lineup(view), Reveal(view), flash);
        // The manager that was made along with the view joins the same node, so that the view's
        // reference and the component are one object.
        return new UINode(Name).Add(view).Filling().With(whole).Node.Add(view._ModelManager).Node;
    }

    static T Scene<T>(string name, T scene, float seconds) where T : SummonsScene
    {
        var whole = new UINode(name).Add(scene).Filling();
        // The clip has a length and no movement: the animator is the scene's clock, whatever the
        // field that keeps it is called.
        scene._MainCamera = whole.Node.Add(Lasting(seconds));
        return scene;
    }

    static Animator Lasting(float seconds) =>
        new() { UsesRealTime = true, States = [new() { Name = "Play", Clip = new() { Name = "Play", Length = seconds, Wrap = ClipWrap.Hold } }] };

    static Image Picture(string name, Color? tint = null)
    {
        // A name that the sheet lacks throws here.
        var sprite = s_sprites.Value[name];
        var image = new UINode(name).Add(new Image { Sprite = sprite, Color = tint ?? Color.White, RaycastTarget = false });
        image.SetNativeSize();
        return image;
    }

    static Component Group(string name) => new UINode(name).Add(new CanvasGroup());

    /// <summary>One thing in four colours, of which the presentation chooses.</summary>
    static SummonsEffectElement InColors(string name, Func<int, Component> build)
    {
        var all = Enumerable.Range(0, s_colors.Length).Select(build).ToArray();
        foreach (var one in all) one.Node.Active = false;
        // Read by index, so fewer than four colours would throw. All have been hidden above.
        var element = new SummonsEffectElement { _EffectRarity1 = all[0].Node, _EffectRarity2 = all[1].Node, _EffectRarity3 = all[2].Node, _EffectRarity4 = all[3].Node };
        return new UINode(name).Add(element).Sized(0, 0).With(all);
    }

    /// <summary>Sparks that rise, each in its own time.</summary>
    static Component Sparks(int count, float width, float height, Color color)
    {
        var sparks = Group("Sparks").Sized(0, 0);
        for (var i = 0; i < count; i++)
        {
            // Steps of 0.618, wrapped at 1, spread the sparks without a visible row: the first
            // lies at −0.29 of the width, the second at 0.328.
            var x = ((i * 0.618f + 0.21f) % 1 - 0.5f) * width;
            // Spark 4 gets size 12 + 28 % 22 = 18, waits 1.48 seconds and rises for 3.2.
            var (size, wait, seconds) = (12 + i * 7 % 22, i * 0.37f % 2.2f, 2 + i * 0.3f % 1.4f);
            var spark = Picture("Twinkle", color.WithAlpha(0)).Sized(size, size).At(Point.Center, x);
            spark.Node.Add(new TweenPosition
            {
                From = new(x, i * 31 % 60, 0), To = new(x + (i % 3 - 1) * 40, height, 0), Delay = wait, Duration = seconds, Repeat = TweenRepeat.Loop, PlaysWhenShown = true,
            });
            // Delay and duration are those of the rise, so that a spark is gone just as it reaches
            // the top.
            spark.Node.Add(new TweenAlpha { From = 0.95f, To = 0, Delay = wait, Duration = seconds, Repeat = TweenRepeat.Loop, PlaysWhenShown = true });
            sparks.With(spark);
        }

        return sparks;
    }
}
