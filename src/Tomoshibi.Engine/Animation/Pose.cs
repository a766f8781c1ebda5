using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>Gathers what clips say about the nodes of a tree, each by its weight, and shows the mixture.</summary>
sealed class Pose(Node root)
{
    readonly List<Joint> _joints = [];

    /// <summary>Looks up the nodes of a clip: a joint for each track, below 0 where the tree has no such node.</summary>
    public int[] Bind(Clip clip)
    {
        var nodes = new Dictionary<string, Node> { [""] = root };
        foreach (var child in root.Children) AddNames(child, nodes);
        return Array.ConvertAll(clip.Tracks, track => nodes.TryGetValue(track.Node, out var node) ? JointOf(node, track.ValueName) : -1);
    }

    public void Add(Clip clip, int[] joints, float time, float weight)
    {
        var place = Math.Max(time * Clip.Rate, 0);
        var joined = CollectionsMarshal.AsSpan(_joints);
        for (var i = 0; i < joints.Length; i++)
            if (joints[i] >= 0) joined[joints[i]].Add(clip.Tracks[i], (int)place, place - (int)place, weight);
    }

    /// <summary>Moves the nodes. What no clip spoke of since the last time stays as it is.</summary>
    public void Show()
    {
        foreach (ref var joint in CollectionsMarshal.AsSpan(_joints)) joint.Show();
    }

    static void AddNames(Node node, Dictionary<string, Node> nodes)
    {
        nodes.TryAdd(node.Name, node);
        foreach (var child in node.Children) AddNames(child, nodes);
    }

    int JointOf(Node node, string valueName)
    {
        var known = _joints.FindIndex(joint => joint.Node == node && joint.ValueName == valueName);
        if (known >= 0) return known;

        _joints.Add(new Joint(node, valueName));
        return _joints.Count - 1;
    }

    struct Joint(Node node, string valueName)
    {
        readonly Component? _target = valueName.Length > 0 ? node.Get<IClipTarget>() as Component : null;
        Vector3 _position, _scale;
        Quaternion _rotation;
        float _value, _positionWeight, _scaleWeight, _rotationWeight, _valueWeight;

        public readonly Node Node = node;

        public readonly string ValueName = valueName;

        public void Add(ClipTrack track, int pose, float rest, float weight)
        {
            if (Around(track.Positions, pose) is var (position, nextPosition))
            {
                _position += Vector3.Lerp(position, nextPosition, rest) * weight;
                _positionWeight += weight;
            }

            if (Around(track.Scales, pose) is var (scale, nextScale))
            {
                _scale += Vector3.Lerp(scale, nextScale, rest) * weight;
                _scaleWeight += weight;
            }

            if (Around(track.Rotations, pose) is var (rotation, nextRotation))
            {
                var turn = Quaternion.Lerp(rotation, nextRotation, rest) * weight;
                // Both signs mean the same rotation: the one nearer to the others takes the short way.
                _rotation += Quaternion.Dot(_rotation, turn) < 0 ? -turn : turn;
                _rotationWeight += weight;
            }

            if (Around(track.Values, pose) is var (value, nextValue))
            {
                _value += Maths.Lerp(value, nextValue, rest) * weight;
                _valueWeight += weight;
            }
        }

        public void Show()
        {
            if (_positionWeight > 0) Node.LocalPosition = _position / _positionWeight;
            if (_scaleWeight > 0) Node.LocalScale = _scale / _scaleWeight;
            if (_rotationWeight > 0 && _rotation.LengthSquared() > 0) Node.LocalRotation = Quaternion.Normalize(_rotation);
            if (_valueWeight > 0 && _target.Alive())
                _target.Guard((Name: ValueName, Value: _value / _valueWeight),
                    static (self, number) => ((IClipTarget)self).SetClipValue(number.Name, number.Value));
            (_position, _scale, _rotation, _value) = (default, default, default, 0);
            (_positionWeight, _scaleWeight, _rotationWeight, _valueWeight) = (0, 0, 0, 0);
        }

        // The pose before a time and the one after it.
        static (T, T)? Around<T>(T[]? poses, int pose) =>
            poses is not { Length: > 0 } ? null : (poses[Math.Min(pose, poses.Length - 1)], poses[Math.Min(pose + 1, poses.Length - 1)]);
    }
}
