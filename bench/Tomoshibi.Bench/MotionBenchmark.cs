/*
 * Measures three kinds of movement apart from each other: blended skeletons, a timeline and a
 * search for a path. Each benchmark has its own setup and uses only what that one has made. Bodies
 * runs through whole frames of the runtime, Timeline evaluates its director directly, and Path
 * needs just the map. All input is computed or comes from a fixed seed, so every run gets the
 * same.
 */
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What moves in a battle, without the drawing.</summary>
[MemoryDiagnoser]
public class MotionBenchmark
{
    /// <summary>
    /// Handed to each search, so that a call needs no new list for its result.
    /// </summary>
    readonly List<Vector3> _path = [];
    Director _director = null!;
    NavMesh _map = null!;

    [GlobalSetup(Target = nameof(Bodies))]
    public void MakeBodies()
    {
        Runtime.Start();
        var clips = new[] { MakeClip("walk"), MakeClip("run") };
        for (var i = 0; i < 10; i++)
        {
            var body = new Node("Body");
            var parent = body;
            for (var bone = 0; bone < 60; bone++)
            {
                var next = new Node($"Bone{bone}");
                next.SetParent(parent);
                // Bone 0 hangs on the body alone. The others form chains that start again at the
                // body after each multiple of 6: 1 to 6, 7 to 12, and at last 55 to 59.
                parent = bone % 6 == 0 ? body : next;
            }

            var player = body.Add<ClipPlayer>();
            foreach (var clip in clips)
            {
                // Both clips are enabled at half weight, so that each frame has to blend two
                // motions for every bone.
                var state = player.Add(clip, clip.Name);
                (state.Enabled, state.Weight) = (true, 0.5f);
            }
        }
    }

    [GlobalSetup(Target = nameof(Timeline))]
    public void MakeTimeline()
    {
        Runtime.Start();
        // Clips start a second apart and last 1.2 s, so neighbours overlap for 0.2 s: from 1.0 to
        // 1.2, the first two are both active.
        _director = new Node().Add(new Director
        {
            Asset = new Timeline
            {
                Tracks = [.. Enumerable.Range(0, 5).Select(_ => new Track
                {
                    Clips = [.. Enumerable.Range(0, 4).Select(i => new TimelineClip { Start = i, Duration = 1.2, Asset = new Nothing() })],
                })],
            },
        });
        _director.Play();
    }

    [GlobalSetup(Target = nameof(Path))]
    public void MakeMap()
    {
        // A field of 14 by 14 squares with pillars in it: about 170 pieces.
        var random = new Random(1);
        var map = new NavMeshBuilder();
        for (var x = 0; x < 14; x++)
            for (var z = 0; z < 14; z++)
            {
                // Leaves out about one square in eight, but never the corners (0, 0) and (13, 13),
                // where Path starts and ends.
                if (random.Next(8) == 0 && x + z is not (0 or 26)) continue;

                map.Add([new(x, 0, z), new(x, 0, z + 1), new(x + 1, 0, z + 1), new(x + 1, 0, z)]);
            }

        _map = NavMesh.Read(map.ToArray());
    }

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>A frame of ten characters of 60 bones, each between two motions.</summary>
    [Benchmark]
    public void Bodies() => Runtime.Step(1 / 60.0);

    /// <summary>An evaluation of a timeline of 20 clips on five tracks.</summary>
    [Benchmark]
    public void Timeline()
    {
        // Goes round within 4 s, in about 133 calls, and so meets single clips as well as
        // overlaps.
        _director.Time = (_director.Time + 0.03) % 4;
        _director.Evaluate();
    }

    /// <summary>The way across such a map.</summary>
    [Benchmark]
    public void Path() => _map.FindPath(new(0.5f, 0, 0.5f), new(13.5f, 0, 13.5f), _path);

    /// <summary>
    /// The tracks name the bones that MakeBodies creates, so names and number must agree. Each has
    /// 31 rotations, whose first angle rises from 0 to 30 while the second stays at the bone's
    /// number.
    /// </summary>
    static Clip MakeClip(string name) => new()
    {
        Name = name,
        Length = 1,
        Wrap = ClipWrap.Loop,
        Tracks = [.. Enumerable.Range(0, 60).Select(bone => new ClipTrack
        {
            Node = $"Bone{bone}",
            Rotations = [.. Enumerable.Range(0, 31).Select(i => Maths.FromEuler(new(i, bone, 0)))],
        })],
    };

    /// <summary>
    /// Track and Nothing add no work of their own, which leaves the cost of the timeline itself.
    /// </summary>
    sealed class Track : TimelineTrack
    {
        public override TrackMixer CreateMixer(Director director) => new Mixer();

        sealed class Mixer : TrackMixer;
    }

    sealed class Nothing : ClipAsset
    {
        public override ClipBehaviour Create(Director director) => new Behaviour();

        sealed class Behaviour : ClipBehaviour;
    }
}
