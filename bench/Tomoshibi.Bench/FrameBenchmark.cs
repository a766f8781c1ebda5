using System.Collections;
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What it costs to call many objects in a frame.</summary>
[MemoryDiagnoser]
public class FrameBenchmark
{
    [GlobalSetup(Target = nameof(Objects))]
    public void MakeObjects()
    {
        Runtime.Start();
        for (var i = 0; i < 10_000; i++) new Node().Add<Counter>();
        Runtime.Step(1 / 60.0);
    }

    [GlobalSetup(Target = nameof(Routines))]
    public void MakeRoutines()
    {
        Runtime.Start();
        for (var i = 0; i < 5_000; i++) new Node().Add<Counter>().Begin();
        Runtime.Step(1 / 60.0);
    }

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>10,000 objects with a per-frame call.</summary>
    [Benchmark]
    public void Objects() => Runtime.Step(1 / 60.0);

    /// <summary>5,000 such objects, each with a routine that waits for the next frame.</summary>
    [Benchmark]
    public void Routines() => Runtime.Step(1 / 60.0);

    sealed class Counter : Component
    {
        int _frames;

        public void Begin() => StartRoutine(Count());

        protected override void OnFrame() => _frames++;

        IEnumerator Count()
        {
            while (true)
            {
                _frames++;
                yield return null;
            }
        }
    }
}
