using System.Collections.Concurrent;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What somebody does in their portrait: rest in the camp, take part in a story, speak in it with their hands, are angry, draw back, put their palms together, fight in the arena, or wait for the player.</summary>
enum Pose { AtRest, InStories, Lively, Angry, Low, Thankful, Fighting, Waiting }

/// <summary>
/// Whoever needs a picture of somebody says who it is, which part they want and, where it isn't the usual one, with what
/// expression. Each is painted once, and all pictures are cut from that.
/// </summary>
static class Portraits
{
    static readonly ConcurrentDictionary<Portrait, Lazy<SKImage>> s_usual = [];

    /// <summary>Everybody whom one can meet: the things of the night too.</summary>
    public static IEnumerable<Character> All => Cast.All.Where(static who => HasFaces(who) || who is Monster);

    /// <summary>Those who show what they feel.</summary>
    public static bool HasFaces(Character who) => who.AtRest is not null;

    /// <summary>Turning their picture round isn't enough to let them look to the right: their clothes would be closed the wrong way.</summary>
    public static bool HasTwoSides(Character who) => who.AtRest is { } portrait && portrait.Turned != portrait;

    /// <param name="isTurned">The canvas is turned round, so that they look to the right.</param>
    /// <param name="isSilent">Their mouth is shut, whatever the expression.</param>
    public static void Draw(SKCanvas canvas, SKRect area, Character who, Crop crop, Expression? expression = null, Pose pose = Pose.AtRest, bool isTurned = false, bool isSilent = false)
    {
        canvas.Save();
        if (crop.IsAlone && who.LooksRight)
        {
            isTurned = true;
            canvas.Scale(-1, 1, area.MidX, 0);
        }

        if (crop.IsFree) canvas.SaveLayer(area, null);
        if (who is Monster monster) monster.Paint(canvas, area, isIcon: crop == Crop.Icon || crop == Crop.Face);
        else Draw(canvas, area, isTurned ? Of(who, pose).Turned : Of(who, pose), crop, expression, isSilent);
        if (crop.IsFree)
        {
            FadeOut(canvas, area);
            canvas.Restore();
        }

        canvas.Restore();
    }

    public static Portrait Of(Character who, Pose pose) => pose switch
    {
        Pose.InStories => who.InStories,
        Pose.Lively => who.Lively,
        Pose.Angry => who.Angry,
        Pose.Low => who.Low,
        Pose.Thankful => who.Thankful,
        Pose.Fighting => who.Fighting,
        Pose.Waiting => who.Waiting,
        _ => who.AtRest,
    } ?? throw new ArgumentException($"There is no portrait of {who.Name}.");

    static void Draw(SKCanvas canvas, SKRect area, Portrait portrait, Crop crop, Expression? expression, bool isSilent)
    {
        if (expression is not { } shown)
        {
            Cut(canvas, area, portrait, crop, s_usual.GetOrAdd(portrait, static portrait => new(() => portrait.Paint(portrait.Face))).Value);
            return;
        }

        // Only one scene or another asks for it, so it isn't kept.
        var face = portrait.Showing(shown);
        using var image = portrait.Paint(isSilent ? face.Silent() : face);
        Cut(canvas, area, portrait, crop, image);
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

    static void Cut(SKCanvas canvas, SKRect area, Portrait portrait, Crop crop, SKImage image)
    {
        // Hair that stands up may end at the edge.
        var headroom = portrait.Tall > 55 ? crop.Headroom : 0;
        var (width, above) = ((crop.Width + crop.Grows * portrait.Tall + headroom) * portrait.Room, (crop.Above + portrait.Tall + headroom) * portrait.Room);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(area.Width / width);
        canvas.Translate(width / 2 - portrait.Head.X - crop.Aside, above - portrait.Head.Y);
        // Only much smaller pictures need mipmaps.
        var isSmall = canvas.TotalMatrix.ScaleX < Portrait.Scale / 2;
        canvas.DrawImage(image, new SKRect(0, 0, Portrait.Width, Portrait.Height), new SKSamplingOptions(SKFilterMode.Linear, isSmall ? SKMipmapMode.Linear : SKMipmapMode.None));
        canvas.Restore();
    }
}
