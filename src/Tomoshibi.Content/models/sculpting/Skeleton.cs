using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>A bone: where it stands in the resting figure, and the bone that carries it.</summary>
sealed record Joint(string Name, string? Parent, Vector3 Position);

/// <summary>
/// The bones of a figure. At rest none is turned, so all look where the figure looks. Names that begin with "L_" and "R_" are
/// mirror partners: mirrored figures swap them.
/// </summary>
sealed class Skeleton(params IEnumerable<Joint> joints)
{
    readonly Dictionary<string, Joint> _joints = joints.ToDictionary(joint => joint.Name);

    public IReadOnlyCollection<Joint> Joints => _joints.Values;

    public Joint this[string name] => _joints[name];

    /// <summary>The bones as nodes, by name. Millimetres become metres.</summary>
    public Dictionary<string, Node> ToNodes()
    {
        var nodes = new Dictionary<string, Node>();
        foreach (var joint in _joints.Values)
        {
            var parent = joint.Parent is null ? null : _joints[joint.Parent];
            var node = new Node(joint.Name) { LocalPosition = (joint.Position - (parent?.Position ?? default)) / 1000 };
            nodes.Add(joint.Name, node);
            if (parent is not null) nodes[parent.Name].Children.Add(node);
        }

        return nodes;
    }
}
