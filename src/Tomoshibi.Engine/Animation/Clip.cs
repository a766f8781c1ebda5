using System.Runtime.CompilerServices;

namespace Tomoshibi.Engine;

public enum ClipWrap
{
    /// <summary>Stops at its end and rewinds.</summary>
    Once,
    Loop,

    /// <summary>Stays on its last pose.</summary>
    Hold,
}

/// <summary>A motion: poses for nodes by name, so that it fits every body that has nodes of these names.</summary>
public sealed class Clip : EngineObject, ICheckedAsset
{
    /// <summary>Poses a second; between two of them everything moves in a straight line.</summary>
    public const int Rate = 30;

    readonly ConditionalWeakTable<Node, Binding> _bindings = [];

    /// <summary>Motions are known by their names, so it goes with the clip into bundles.</summary>
    [field: Saved]
    public override string Name { get; set; } = "";

    /// <summary>Seconds.</summary>
    public float Length;

    public ClipWrap Wrap;

    public ClipTrack[] Tracks = [];

    /// <summary>Puts a tree into the pose of a time. Its nodes are looked up at the first call for it.</summary>
    public void Sample(Node root, float time)
    {
        if (!_bindings.TryGetValue(root, out var binding)) _bindings.Add(root, binding = new Binding(this, root));
        binding.Pose.Add(this, binding.Joints, WrapTime(time, Wrap), 1);
        binding.Pose.Show();
    }

    void ICheckedAsset.Check()
    {
        ICheckedAsset.DemandFinite<float>([Length]);
        foreach (var track in Tracks)
        {
            ICheckedAsset.DemandFinite<Vector3>(track.Positions);
            ICheckedAsset.DemandFinite<Quaternion>(track.Rotations);
            ICheckedAsset.DemandFinite<Vector3>(track.Scales);
            ICheckedAsset.DemandFinite<float>(track.Values);
        }
    }

    /// <summary>Brings a time that has run on into the clip.</summary>
    internal float WrapTime(float time, ClipWrap wrap) =>
        wrap == ClipWrap.Loop && Length > 0 ? Maths.Repeat(time, Length) : Math.Clamp(time, 0, Length);

    sealed class Binding
    {
        public Binding(Clip clip, Node root)
        {
            Pose = new Pose(root);
            Joints = Pose.Bind(clip);
        }

        public Pose Pose { get; }

        public int[] Joints { get; }
    }
}
