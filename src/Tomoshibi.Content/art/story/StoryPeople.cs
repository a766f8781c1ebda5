using System.Globalization;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody who speaks in a scene, down to the lower edge of the screen and with every face that a scene asks for.</summary>
static class StoryPeople
{
    const float Width = 632;
    const float Height = 704;

    /// <summary>What people show, by the signs that scenes have for it.</summary>
    public static IReadOnlyDictionary<string, Expression> Faces { get; } = new Dictionary<string, Expression>
    {
        ["平"] = Expression.Calm,
        ["笑"] = Expression.Smile,
        ["大笑"] = Expression.Laugh,
        ["話"] = Expression.Speaking,
        ["険"] = Expression.Angry,
        ["照"] = Expression.Shy,
        ["驚"] = Expression.Surprised,
        ["伏"] = Expression.Sad,
        ["閉"] = Expression.Closed,
        ["痛"] = Expression.Hurt,
    };

    // Children stand lower in the picture, as they do beside the others.
    static readonly Dictionary<string, (int Series, float Lowered)> s_cast = new()
    {
        ["灯"] = (100100, 22),
        ["厳"] = (100200, 0),
        ["颯太"] = (100300, 12),
        ["澪"] = (100400, 10),
        ["拳"] = (100500, 30),
        ["ももか"] = (100600, 30),
        ["鈴"] = (100700, 13),
        ["綴"] = (100800, 11),
        ["紫乃"] = (100900, 32),
        ["迅"] = (101000, 2),
        ["ひなた"] = (101100, 20),
        ["星歌"] = (101200, 58),
        ["お壱"] = (3010200, 45),
        ["宙"] = (3010300, 35),
        ["シフ"] = (3010100, 40),
        ["黒窯"] = (3010400, 0),
        ["佐吉"] = (3000500, 0),
        ["灯喰い"] = (3001000, 0),
        ["大鴉"] = (3001100, 0),
    };

    // No stage is large enough for them: the place shows them, and they speak from there.
    static readonly HashSet<string> s_giants = ["黒窯", "大鴉"];

    public static int SeriesOf(string speaker) => s_cast[speaker].Series;

    /// <summary>The picture's file, or none for those who are part of a place. Without a sign people look as they mostly do; the things of the night have one face.</summary>
    public static string FileOf(string speaker, string? face)
    {
        if (s_giants.Contains(speaker)) return "";

        var (series, _) = s_cast[speaker];
        return face is null || !Portraits.HasFaces(series) ? $"figure_{series}" : $"figure_{series}_{Faces[face].ToString().ToLowerInvariant()}";
    }

    /// <summary>Draws a picture by the name of its file.</summary>
    public static Picture Draw(string file)
    {
        var parts = file.Split('_');
        var series = int.Parse(parts[1], CultureInfo.InvariantCulture);
        // The things of the night need more room than people, and nothing of them is cut off.
        if (!Portraits.HasFaces(series)) return new(file, Width, Height, 0, (canvas, _) => canvas.At(Width / 2, 410, 1.45f, Creatures.All[series])) { Scale = 1.5f };

        var lowered = s_cast.Values.First(person => person.Series == series).Lowered;
        Expression? shown = parts.Length > 2 ? Enum.Parse<Expression>(parts[2], ignoreCase: true) : null;
        // Some have a picture for each side of the stage, beside each other: first that for the right, from where people look to the left.
        var sides = Portraits.HasTwoSides(series) ? 2 : 1;
        return new(file, Width * sides, Height, 0, (canvas, _) =>
        {
            Draw(isTurned: false);
            if (sides == 1) return;

            canvas.Scale(-1, 1, Width, 0);
            Draw(isTurned: true);

            void Draw(bool isTurned) => Portraits.Draw(canvas, new(0, lowered, Width, Height), series, Crop.Story, shown, shown?.Pose() ?? Pose.InStories, isTurned);
        }) { Scale = 1.5f };
    }
}
