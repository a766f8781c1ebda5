/*
 * Builds and plays the banners for a finished stage, section, world or talk. Each template method
 * calls Build with its own words, time on screen and number of sparks, and Build puts everything
 * under one CanvasGroup whose alpha a single tween drives. Once started, the component runs Play,
 * which fades the banner in, holds it, fades it out and destroys its node, so nobody has to close
 * it.
 */
namespace Tomoshibi;

/// <summary>Celebrates across the screen what has been finished, and goes by itself.</summary>
public sealed class ClearBanner : Component
{
    /// <summary>
    /// Each name serves twice: as the end of the template's path and as the name of the banner's
    /// node.
    /// </summary>
    public const string StageClear = "PrefabScenarioStageClear";
    public const string SectionClear = "PrefabScenarioSectionClear";
    public const string WorldClear = "PrefabScenarioWorldClear";
    public const string WorldComplete = "PrefabScenarioWorldComplete";
    public const string QuietTalkClear = "PrefabScenarioQuietTalkClear";

    const float FadeTime = 0.35f;

    // Over the panel of the stage, which nobody needs meanwhile: above it one sees the leader walk on, and the stamp come down.
    const float Bottom = 25;
    const float BandHeight = 126;

    /// <summary>
    /// The whole time on screen, both fades included, so it has to be longer than FadeTime.
    /// </summary>
    public float _Seconds;
    public TweenAlpha _Fade = null!;

    protected override void OnStarted() => StartRoutine(Play());

    IEnumerator Play()
    {
        _Fade.PlayForward();
        // The fade in runs during this wait. With 2.5 seconds the fade out begins at 2.15 and the
        // node goes at 2.5.
        yield return Wait.Seconds(_Seconds - FadeTime);
        _Fade.PlayBackward();
        yield return Wait.Seconds(FadeTime);
        Node.Destroy();
    }

    [Template("Prefabs/MenuQuest/" + StageClear)]
    static Node BuildStage() => Build(StageClear, "踏破", "次の灯りへ", 2.5f, sparks: 6);

    [Template("Prefabs/MenuQuest/" + SectionClear)]
    static Node BuildSection() => Build(SectionClear, "一話 踏破", "道に灯りがそろった", 3, sparks: 10);

    [Template("Prefabs/MenuQuest/" + WorldClear)]
    static Node BuildWorld() => Build(WorldClear, "章 踏破", "この地に灯りが戻った", 5, sparks: 18);

    [Template("Prefabs/MenuQuest/" + WorldComplete)]
    static Node BuildComplete() => Build(WorldComplete, "完全踏破", "灯し残しは、もうない", 5, sparks: 24);

    [Template("Prefabs/MenuQuest/" + QuietTalkClear)]
    static Node BuildQuietTalk() => Build(QuietTalkClear, "幕間 読了", "また、いつもの夜へ", 5, sparks: 12);

    static Node Build(string name, string words, string line, float seconds, int sparks)
    {
        var word = Theme.Burning(words, 72);
        word.Node.Add(new TweenScale { From = new(1.5f), To = Vector3.One, Duration = 0.3f, Ease = Ease.OutBack, PlaysWhenShown = true });
        var band = new UINode("Band").Add(new Image { Color = Theme.Night.WithAlpha(0.92f), RaycastTarget = false }).Filling();
        // Starts at alpha 0, so that nothing shows before the fade. The width of 0 is made good by
        // the anchors, set next to the left and right ends: the band is as wide as its parent.
        var whole = new UINode("Whole").Add(new CanvasGroup { Alpha = 0 }).Sized(0, BandHeight).At(Point.Bottom, 0, Bottom);
        (whole.UINode.AnchorMin, whole.UINode.AnchorMax) = (Point.BottomLeft, Point.BottomRight);
        whole.With(
            band,
            Theme.Picture("Glow", Theme.Flame.WithAlpha(0.55f)).Sized(1100, 230),
            Wide(Edge(), BandHeight / 2, 3), Wide(Edge(), -BandHeight / 2, 3),
            word.Sized(900, 100).At(Point.Center, 0, 13),
            Theme.Caption(line, color: Theme.Gold).Sized(900, 36).At(Point.Center, 0, -43));
        for (var i = 0; i < sparks; i++) whole.With(Spark(i, sparks));

        var banner = new ClearBanner
        {
            _Seconds = seconds,
            _Fade = whole.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = FadeTime }),
        };
        return new UINode(name) { Components = { new Canvas(), banner }, Children = { whole } };
    }

    static Component Edge() => new UINode("Edge").Add(new Image { Color = Theme.Gold, RaycastTarget = false });

    /// <summary>
    /// Stretches a part from side to side at height y from the middle. With the anchors at both
    /// ends the 0 in SizeDelta adds nothing to the parent's width; only the height counts.
    /// </summary>
    static Component Wide(Component part, float y, float height)
    {
        part = part.At(Point.Center, 0, y);
        (part.UINode.AnchorMin, part.UINode.AnchorMax, part.UINode.SizeDelta) = (Point.Left, Point.Right, new(0, height));
        return part;
    }

    /// <summary>Sparks rise from the band, each in its own time.</summary>
    static Component Spark(int index, int count)
    {
        // Shares out a width of 1100 evenly around the middle, each spark in the centre of its
        // share. Of 6 sparks the first stands at about -458 and the last at 458.
        var x = (index + 0.5f) / count * 1100 - 550;
        // The remainders scatter sizes from 10 to 25 and delays below 1.1 seconds without chance,
        // so a banner looks the same each time. Spark 1 has size 17 and waits 0.37; spark 3 has
        // size 15 and waits about 0.01.
        var (size, wait) = (10 + index * 7 % 16, index * 0.37f % 1.1f);
        var spark = Theme.Picture("Glow", Theme.Flame).Sized(size, size).At(Point.Center, x, -60);
        // By the remainder of its index a spark drifts 40 to the left, straight up, or 40 to the
        // right.
        spark.Node.Add(new TweenPosition
        {
            From = new(x, -70, 0), To = new(x + (index % 3 - 1) * 40, 90, 0), Delay = wait, Duration = 1.6f, Ease = Ease.OutQuad,
            Repeat = TweenRepeat.Loop, PlaysWhenShown = true,
        });
        // Delay, duration and loop match those of the movement, so the spark has faded out by the
        // time it jumps back down.
        spark.Node.Add(new TweenAlpha { From = 1, To = 0, Delay = wait, Duration = 1.6f, Repeat = TweenRepeat.Loop, PlaysWhenShown = true });
        return spark;
    }
}
