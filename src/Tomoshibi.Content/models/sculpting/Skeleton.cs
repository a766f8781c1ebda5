using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>A bone: where it stands in the resting figure, and the bone that carries it.</summary>
sealed record Joint(string Name, string? Parent, Vector3 Position)
{
    /// <summary>Only for bones that carry things, never skin.</summary>
    public Quaternion Turn { get; init; } = Quaternion.Identity;

    /// <summary>How much lower it stands than the figure was sculpted, with all that hangs on it.</summary>
    public float Sunk { get; init; }

    /// <summary>Broad figures have it further out.</summary>
    public bool IsOutside { get; init; }

    /// <summary>Moves skin alone, and carries no other bones: so broad figures can have it wider, and nothing else.</summary>
    public bool IsBroad { get; init; }

    /// <summary>What it moves has no size, until a motion gives it one.</summary>
    public bool IsHidden { get; init; }
}

/// <summary>
/// The bones of a figure. At rest those that move skin look where the figure looks. Names that begin with "L_" and "R_" are
/// mirror partners: mirrored figures swap them.
/// </summary>
sealed class Skeleton(params IEnumerable<Joint> joints)
{
    readonly Dictionary<string, Joint> _joints = joints.ToDictionary(joint => joint.Name);

    public IReadOnlyCollection<Joint> Joints => _joints.Values;

    /// <summary>How broad the figure is built. What is sculpted for one fits all.</summary>
    public float Wide { get; init; } = 1;

    /// <summary>The chains among the bones that swing by themselves.</summary>
    public IReadOnlyList<Strand> Strands { get; private init; } = [];

    /// <summary>The same figure with more that hangs on it, and built broader if need be.</summary>
    public Skeleton With(Strand[] strands, float wide = 1) =>
        new([.. Joints, .. strands.SelectMany(strand => strand.Bones)]) { Wide = wide, Strands = [.. Strands, .. strands] };

    public Joint this[string name] => _joints[name];

    /// <summary>The bones as nodes, by name. Millimetres become metres.</summary>
    public Dictionary<string, Node> ToNodes()
    {
        var nodes = new Dictionary<string, Node>();
        foreach (var joint in _joints.Values)
        {
            var parent = joint.Parent is null ? null : _joints[joint.Parent];
            var place = (joint.Position - (parent?.Position ?? default)) / 1000;
            if (joint.IsOutside) place.X *= Wide;
            place.Y -= joint.Sunk / 1000;
            var node = new Node(joint.Name) { LocalPosition = place, LocalRotation = joint.Turn };
            if (joint.IsHidden) node.LocalScale = Vector3.Zero;
            if (joint.IsBroad) node.LocalScale = new(Wide, 1, (1 + Wide) / 2);
            nodes.Add(joint.Name, node);
            if (parent is not null) nodes[parent.Name].Children.Add(node);
        }

        return nodes;
    }
}
