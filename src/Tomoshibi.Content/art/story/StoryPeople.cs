using System.Globalization;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody who speaks in a scene, down to the lower edge of the screen and with every face that a scene asks for.</summary>
static class StoryPeople
{
    const float Width = 632;
    const float Height = 704;
    const string ListeningEnd = "_listening";

    /// <summary>What people show, by the signs that scenes have for it.</summary>
    public static IReadOnlyDictionary<string, Expression> Faces { get; } = new Dictionary<string, Expression>
    {
        ["平"] = Expression.Calm,
        ["笑"] = Expression.Smile,
        ["大笑"] = Expression.Laugh,
        ["話"] = Expression.Speaking,
        ["険"] = Expression.Angry,
        ["制"] = Expression.Stopping,
        ["照"] = Expression.Shy,
        ["驚"] = Expression.Surprised,
        ["伏"] = Expression.Sad,
        ["閉"] = Expression.Closed,
        ["痛"] = Expression.Hurt,
        ["拝"] = Expression.Thankful,
    };

    /// <summary>The picture's file, or none for those who are part of a place. Without a sign people look as they mostly do; the things of the night have one face.</summary>
    public static string FileOf(string speaker, string? face)
    {
        var who = Cast.Called(speaker);
        if (who.IsPartOfPlaces) return "";

        return face is null || !Portraits.HasFaces(who) ? $"figure_{who.Series}" : $"figure_{who.Series}_{Faces[face].ToString().ToLowerInvariant()}";
    }

    /// <summary>The file once somebody else speaks: the usual pose, and a mouth that is shut. None if both are so already.</summary>
    public static string ListeningFileOf(string speaker, string? face)
    {
        var who = Cast.Called(speaker);
        if (who.InStories is not { } usual) return "";

        // Nobody goes on laughing or squeezing an eye shut while others speak.
        if (face == "大笑") return FileOf(speaker, "笑");
        if (face == "痛") return FileOf(speaker, "平");

        if (face is not null && Portraits.Of(who, Faces[face].Pose()) != usual) return FileOf(speaker, face) + ListeningEnd;

        // Mostly there is a picture already that does.
        var shown = face is null ? usual.Face : usual.Showing(Faces[face]);
        return shown.Silent() == shown ? "" : FileOf(speaker, shown.Silent().Mouth == Mouth.Smile ? "笑" : "平");
    }

    /// <summary>Draws a picture by the name of its file.</summary>
    public static Picture Draw(string file)
    {
        var parts = file.Split('_');
        var who = Cast.Find(int.Parse(parts[1], CultureInfo.InvariantCulture))!;
        // The things of the night need more room than people, and nothing of them is cut off.
        if (who is Monster monster) return new(file, Width, Height, 0, (canvas, _) => canvas.At(Width / 2, 410, 1.45f, monster.Paint)) { Scale = 1.5f };

        Expression? shown = parts.Length > 2 ? Enum.Parse<Expression>(parts[2], ignoreCase: true) : null;
        var listens = file.EndsWith(ListeningEnd, StringComparison.Ordinal);
        var pose = listens ? Pose.InStories : shown?.Pose() ?? Pose.InStories;
        // Some have a picture for each side of the stage, beside each other: first that for the right, from where people look to the left.
        var sides = Portraits.HasTwoSides(who) ? 2 : 1;
        return new(file, Width * sides, Height, 0, (canvas, _) =>
        {
            Draw(isTurned: false);
            if (sides == 1) return;

            canvas.Scale(-1, 1, Width, 0);
            Draw(isTurned: true);

            void Draw(bool isTurned) => Portraits.Draw(canvas, new(0, who.Lowered, Width, Height), who, Crop.Story, shown, pose, isTurned, listens);
        }) { Scale = 1.5f };
    }
}
