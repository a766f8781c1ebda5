using System.Collections.Concurrent;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What somebody does in their portrait: rest in the camp, take part in a story, speak in it with their hands, draw back, or wait for the player.</summary>
enum Pose { AtRest, InStories, Lively, Low, Waiting }

/// <summary>
/// Whoever needs a picture of somebody says who it is, which part they want and, where it isn't the usual one, with what
/// expression. Each is painted once, and all pictures are cut from that.
/// </summary>
static class Portraits
{
    static readonly Dictionary<int, AtRest> s_sitters = new()
    {
        [100100] = new AkariAtRest(),
        [100200] = new GenAtRest(),
        [100300] = new SotaAtRest(),
        [100400] = new MioAtRest(),
        [100500] = new KenAtRest(),
        [100600] = new MomokaAtRest(),
        [100700] = new SuzuAtRest(),
        [100800] = new TsuzuriAtRest(),
        [100900] = new ShinoAtRest(),
        [101000] = new JinAtRest(),
        [101100] = new HinataAtRest(),
        [101200] = new SeikaAtRest(),
        [3010100] = new ShifuAtRest(),
        [3010200] = new OichiAtRest(),
        [3010300] = new SoraAtRest(),
    };

    static readonly Dictionary<(int Series, Pose Pose), AtRest> s_others = new()
    {
        [(100100, Pose.InStories)] = new AkariInStories(),
        [(100100, Pose.Lively)] = new AkariLively(),
        [(100100, Pose.Low)] = new AkariLow(),
        [(100100, Pose.Waiting)] = new AkariWaits(),
        [(100200, Pose.Lively)] = new GenLively(),
        [(100200, Pose.Low)] = new GenLow(),
        [(100300, Pose.Lively)] = new SotaLively(),
        [(100300, Pose.Low)] = new SotaLow(),
        [(100400, Pose.Lively)] = new MioLively(),
        [(100400, Pose.Low)] = new MioLow(),
        [(100500, Pose.InStories)] = new KenInStories(),
        [(100500, Pose.Lively)] = new KenLively(),
        [(100500, Pose.Low)] = new KenLow(),
        [(100600, Pose.Lively)] = new MomokaLively(),
        [(100600, Pose.Low)] = new MomokaLow(),
        [(100700, Pose.InStories)] = new SuzuInStories(),
        [(100700, Pose.Lively)] = new SuzuLively(),
        [(100700, Pose.Low)] = new SuzuLow(),
        [(100800, Pose.InStories)] = new TsuzuriInStories(),
        [(100800, Pose.Lively)] = new TsuzuriLively(),
        [(100800, Pose.Low)] = new TsuzuriLow(),
        [(100900, Pose.Lively)] = new ShinoLively(),
        [(100900, Pose.Low)] = new ShinoLow(),
        [(101000, Pose.Lively)] = new JinLively(),
        [(101000, Pose.Low)] = new JinLow(),
        [(101100, Pose.InStories)] = new HinataInStories(),
        [(101100, Pose.Lively)] = new HinataLively(),
        [(101100, Pose.Low)] = new HinataLow(),
        [(101200, Pose.Lively)] = new SeikaLively(),
        [(101200, Pose.Low)] = new SeikaLow(),
    };

    // So that not all heads in a row are turned the same way. Nobody with a scar or a mole; SceneLight has their lamps at the right.
    static readonly HashSet<int> s_lookRight = [100200, 100500, 100600, 100900, 101200];

    static readonly ConcurrentDictionary<AtRest, Lazy<SKImage>> s_usual = [];

    /// <summary>Everybody whom one can meet, by series: the things of the night too.</summary>
    public static IEnumerable<int> All => s_sitters.Keys.Concat(Creatures.All.Keys);

    /// <summary>Those who fight together: neither companions nor the things of the night.</summary>
    public static IReadOnlyList<int> Company { get; } = [.. BattlePortraits.All.Keys];

    /// <summary>Those who show what they feel.</summary>
    public static bool HasFaces(int series) => s_sitters.ContainsKey(series);

    /// <summary>Turning their picture round isn't enough to let them look to the right: their clothes would be closed the wrong way.</summary>
    public static bool HasTwoSides(int series) => s_sitters.TryGetValue(series, out var sitter) && sitter.Turned != sitter;

    /// <param name="isTurned">The canvas is turned round, so that they look to the right.</param>
    public static void Draw(SKCanvas canvas, SKRect area, int series, Crop crop, Expression? expression = null, Pose pose = Pose.AtRest, bool isTurned = false)
    {
        canvas.Save();
        if (crop.IsAlone && s_lookRight.Contains(series))
        {
            isTurned = true;
            canvas.Scale(-1, 1, area.MidX, 0);
        }

        if (crop.IsFree) canvas.SaveLayer(area, null);
        if (!HasFaces(series)) Creatures.Draw(canvas, area, series);
        else Draw(canvas, area, isTurned ? Sitter(series, pose).Turned : Sitter(series, pose), crop, expression);
        if (crop.IsFree)
        {
            FadeOut(canvas, area);
            canvas.Restore();
        }

        canvas.Restore();
    }

    /// <summary>Nobody has all poses: who has no lively one just takes part, and who has none for stories rests.</summary>
    public static AtRest Sitter(int series, Pose pose) =>
        s_others.TryGetValue((series, pose), out var sitter) ? sitter
        : pose is Pose.Lively or Pose.Low ? Sitter(series, Pose.InStories)
        : s_sitters[series];

    static void Draw(SKCanvas canvas, SKRect area, AtRest sitter, Crop crop, Expression? expression)
    {
        if (expression is not { } shown)
        {
            Cut(canvas, area, sitter, crop, s_usual.GetOrAdd(sitter, static sitter => new(() => sitter.Paint(sitter.Face))).Value);
            return;
        }

        // Only one scene or another asks for it, so it isn't kept.
        using var portrait = sitter.Paint(sitter.Showing(shown));
        Cut(canvas, area, sitter, crop, portrait);
    }

    static void FadeOut(SKCanvas canvas, SKRect area)
    {
        using var edges = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(
                new(area.Left, 0), new(area.Right, 0),
                [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.06f, 0.94f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(area, edges);
    }

    static void Cut(SKCanvas canvas, SKRect area, AtRest sitter, Crop crop, SKImage portrait)
    {
        // Hair that stands up may end at the edge.
        var headroom = sitter.Tall > 55 ? crop.Headroom : 0;
        var (width, above) = ((crop.Width + crop.Grows * sitter.Tall + headroom) * sitter.Room, (crop.Above + sitter.Tall + headroom) * sitter.Room);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / width);
        canvas.Translate(width / 2 - sitter.Head.X - crop.Aside, above - sitter.Head.Y);
        // Only much smaller pictures need mipmaps.
        var isSmall = canvas.TotalMatrix.ScaleX < AtRest.Scale / 2;
        canvas.DrawImage(portrait, new SKRect(0, 0, AtRest.Width, AtRest.Height), new SKSamplingOptions(SKFilterMode.Linear, isSmall ? SKMipmapMode.Linear : SKMipmapMode.None));
        canvas.Restore();
    }
}
