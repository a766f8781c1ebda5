namespace Tomoshibi.Content.Models;

/// <summary>Tells which bones move a point of the resting figure.</summary>
delegate Pull[] Follow(Vector3 point);

/// <summary>How much one bone moves a point.</summary>
readonly record struct Pull(string Bone, float Share);

static class Follows
{
    /// <summary>Moves with one bone, as a stiff thing.</summary>
    public static Follow Bone(string name)
    {
        Pull[] pull = [new(name, 1)];
        return _ => pull;
    }

    /// <summary>Goes over from one to another.</summary>
    /// <param name="share">How much the second counts, from 0 to 1.</param>
    public static Pull[] Mix(Pull[] first, Pull[] second, float share)
    {
        if (share <= 0) return first;
        if (share >= 1) return second;

        return
        [
            .. first.Concat(second.Select(pull => pull with { Share = 0 })).DistinctBy(pull => pull.Bone).Select(pull =>
                new Pull(pull.Bone, ShareOf(first, pull.Bone) * (1 - share) + ShareOf(second, pull.Bone) * share)),
        ];
    }

    static float ShareOf(Pull[] pulls, string bone)
    {
        foreach (var pull in pulls)
            if (pull.Bone == bone) return pull.Share;
        return 0;
    }
}
