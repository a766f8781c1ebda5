using System.Globalization;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody who speaks in a scene, down to the knees and with every face that a scene asks for.</summary>
static class StoryPeople
{
    const float Width = 540;
    const float Height = 660;

    /// <summary>The faces, by the signs that scenes have for them.</summary>
    public static IReadOnlyDictionary<string, Mood> Faces { get; } = new Dictionary<string, Mood>
    {
        ["平"] = Mood.Calm,
        ["笑"] = Mood.Smile,
        ["大笑"] = Mood.Grin,
        ["険"] = Mood.Stern,
        ["照"] = Mood.Shy,
        ["驚"] = Mood.Surprised,
        ["伏"] = Mood.Lowered,
        ["閉"] = Mood.Closed,
    };

    // Children stand lower in the picture, as they do beside the others.
    static readonly Dictionary<string, (int Series, float Lowered)> s_cast = new()
    {
        ["灯"] = (100100, 44),
        ["厳"] = (100200, 0),
        ["颯太"] = (100300, 24),
        ["澪"] = (100400, 20),
        ["拳"] = (100500, 60),
        ["ももか"] = (100600, 60),
        ["鈴"] = (100700, 26),
        ["綴"] = (100800, 22),
        ["紫乃"] = (100900, 64),
        ["迅"] = (101000, 4),
        ["ひなた"] = (101100, 40),
        ["星歌"] = (101200, 116),
        ["お壱"] = (3010200, 90),
        ["宙"] = (3010300, 70),
        ["シフ"] = (3010100, 0),
        ["黒窯"] = (3010400, 0),
        ["佐吉"] = (3000500, 0),
        ["灯喰い"] = (3001000, 0),
        ["大鴉"] = (3001100, 0),
    };

    /// <summary>The picture's file. Without a sign people look as they mostly do; the things of the night have one face.</summary>
    public static string FileOf(string speaker, string? face)
    {
        var (series, _) = s_cast[speaker];
        return People.Find(series) is { } portrait ? $"figure_{series}_{(face is null ? portrait.Mood : Faces[face]).ToString().ToLowerInvariant()}" : $"figure_{series}";
    }

    /// <summary>Draws a picture by the name of its file.</summary>
    public static Picture Draw(string file)
    {
        var parts = file.Split('_');
        var series = int.Parse(parts[1], CultureInfo.InvariantCulture);
        var lowered = s_cast.Values.First(person => person.Series == series).Lowered;
        return new(file, Width, Height, 0, (canvas, _) =>
        {
            canvas.Translate(Width / 2, 0);
            if (People.Find(series) is { } portrait)
            {
                canvas.Scale(1.08f);
                canvas.Translate(-256, lowered);
                PortraitPainter.PaintFigure(canvas, portrait with { Mood = Enum.Parse<Mood>(parts[2], ignoreCase: true) });
                return;
            }

            canvas.Translate(0, Height * 0.52f);
            canvas.Scale(Width / 400);
            Creatures.All[series](canvas);
        }) { Scale = 1.5f };
    }
}
