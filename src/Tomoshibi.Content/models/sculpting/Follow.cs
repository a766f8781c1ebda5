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

    /// <summary>Bends with a chain of bones: tails, capes.</summary>
    public static Follow Chain(params Joint[] chain) => point =>
    {
        var place = PlaceOn(chain, point);
        var (bone, part) = ((int)place, place - (int)place);
        Pull[] own = [new(chain[bone].Name, 1)];
        // Halfway between two joints a point moves with one bone alone.
        if (part < 0.5f && bone > 0) return Mix([new(chain[bone - 1].Name, 1)], own, 0.5f + part);
        return part > 0.5f && bone + 1 < chain.Length ? Mix(own, [new(chain[bone + 1].Name, 1)], part - 0.5f) : own;
    };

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

    // The joint's number, and how far it is to the next.
    static float PlaceOn(Joint[] chain, Vector3 point)
    {
        var (best, nearest) = (chain.Length - 1f, Vector3.DistanceSquared(point, chain[^1].Position));
        for (var i = 0; i + 1 < chain.Length; i++)
        {
            var (from, way) = (chain[i].Position, chain[i + 1].Position - chain[i].Position);
            var part = Math.Clamp(Vector3.Dot(point - from, way) / way.LengthSquared(), 0, 0.999f);
            var distance = Vector3.DistanceSquared(point, from + way * part);
            if (distance < nearest) (best, nearest) = (i + part, distance);
        }

        return best;
    }

    static float ShareOf(Pull[] pulls, string bone)
    {
        foreach (var pull in pulls)
            if (pull.Bone == bone) return pull.Share;
        return 0;
    }
}
