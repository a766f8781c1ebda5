/*
 * Turns an expression from a story into a pose for the arms and a face for the head. Showing
 * starts from the person's own face and returns a changed copy, so the own face stays as it was
 * for the next expression. Silent then takes a speaking, laughing or astonished mouth back to rest
 * when somebody else has the word, and leaves eyes, brows and blush alone.
 */
namespace Tomoshibi.Content.Art;

/// <summary>What people can show when they speak.</summary>
enum Expression { Calm, Smile, Laugh, Speaking, Angry, Stopping, Shy, Surprised, Sad, Closed, Hurt, Thankful }

/// <summary>
/// Inside this class the bare name Pose in an expression means the method, so the enum's values
/// need the prefix Art.
/// </summary>
static class Expressions
{
    /// <summary>What somebody's arms do in a story when their face shows this.</summary>
    public static Pose Pose(this Expression expression) => expression switch
    {
        Expression.Laugh or Expression.Surprised or Expression.Stopping => Art.Pose.Lively,
        Expression.Angry => Art.Pose.Angry,
        Expression.Shy or Expression.Sad or Expression.Hurt => Art.Pose.Low,
        Expression.Thankful => Art.Pose.Thankful,
        _ => Art.Pose.InStories,
    };

    /// <summary>The same face once somebody else speaks.</summary>
    public static Face Silent(this Face face) => face.Mouth switch
    {
        Mouth.Speaking or Mouth.Oh => face with { Mouth = Mouth.Calm },
        Mouth.Laughing => face with { Mouth = Mouth.Smile },
        _ => face,
    };

    /// <summary>The person's own face with another expression; what the expression doesn't need stays.</summary>
    public static Face Showing(this Face own, Expression expression, Looks looks)
    {
        // Begin with the own face, not with an earlier result: Smile adds 0.2 to the blush, and
        // the cut for age below would shrink the eyes again. Hurt sets the far lid alone, so the
        // near eye keeps its own. Calm softens a grim face without clearing it: an Anger of 0.5
        // becomes 0.25, one of 0.3 or less becomes 0. With Years above 0, Surprised opens to 1.2 ×
        // 0.82 = 0.984, while Sad at 0.5 stays.
        var face = expression switch
        {
            Expression.Smile => own with { Mouth = Mouth.Smile, Open = 0.9f, Anger = -0.15f, Up = 3, Tilt = 2, Blush = own.Blush + 0.2f },
            Expression.Laugh => own with { Mouth = Mouth.Laughing, Near = Lid.Arch, Far = Lid.Arch, Anger = -0.25f, Up = 7, Tilt = 5, Blush = own.Blush + 0.35f },
            Expression.Speaking => own with { Mouth = Mouth.Speaking, Open = 1, Anger = 0, Up = 2, Tilt = 1 },
            Expression.Angry => own with { Mouth = Mouth.Firm, Open = 0.82f, Anger = 1.15f, Up = -5, Tilt = -5, Blush = 0 },
            Expression.Stopping => own with { Mouth = Mouth.Oh, Open = 0.95f, Anger = 0.8f, Up = -2, Tilt = -2, Blush = 0 },
            Expression.Shy => own with { Mouth = Mouth.Shy, Open = 0.74f, Anger = -0.6f, Up = 2, Tilt = -6, Gaze = (8, 6), Blush = 1.5f },
            Expression.Surprised => own with { Mouth = Mouth.Oh, Open = 1.2f, Anger = -0.1f, Up = 11, Tilt = 4, Iris = 0.78f },
            Expression.Sad => own with { Mouth = Mouth.Sad, Open = 0.5f, Anger = -1, Up = 1, Tilt = -8, Gaze = (own.Gaze.Left, 11), Blush = 0 },
            Expression.Closed => own with { Mouth = Mouth.Calm, Near = Lid.Bowl, Far = Lid.Bowl, Anger = -0.2f, Up = 0, Tilt = -4 },
            Expression.Hurt => own with
            {
                Mouth = Mouth.Clenched, Open = 0.62f, Far = Lid.Squeezed, Anger = 0.7f, Up = -4, Tilt = -9, Gaze = (own.Gaze.Left, 3), Blush = 0, Sweats = true,
            },
            Expression.Thankful => own with { Mouth = Mouth.Smile, Near = Lid.Bowl, Far = Lid.Bowl, Anger = -0.3f, Up = 4, Tilt = -5, Blush = own.Blush + 0.2f },
            _ => own with { Mouth = Mouth.Calm, Open = Math.Min(own.Open, 0.95f), Anger = own.Anger > 0.3f ? 0.25f : 0 },
        };
        // Old people don't open their eyes as wide.
        return looks.Features.Years > 0 && face.Open > 0.7f ? face with { Open = face.Open * 0.82f } : face;
    }
}
