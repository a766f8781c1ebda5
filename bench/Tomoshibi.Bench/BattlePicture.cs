using BenchmarkDotNet.Attributes;
using Tomoshibi.Content.Places;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// A whole frame of a battle at 1280 × 720: ten people in a place at night, with sparks, as the three qualities draw it. Without a
/// graphics card a battle has 33 ms for a frame.
/// </summary>
[MemoryDiagnoser]
[MinColumn]
public class BattlePicture
{
    readonly List<ParticleSystem> _hits = [];
    GameWindow _window = null!;
    Company _company = null!;

    [Params(0, 1, 2)]
    public int Quality { get; set; }

    [GlobalSetup]
    public void Gather()
    {
        _window = new GameWindow("Bench", isHidden: true);
        _company = new Company(_window, 10, static i => (new((i % 2 == 0 ? -1 : 1) * (1 + i / 2 % 3) * 1.75f, 0, i / 6 * 2.4f - 0.6f), i % 2 == 0 ? 90 : -90));
        PictureQuality.Choose(Quality);
        _ = BattleMarks.Eye();
        _ = new ForestCamp(ForestCamp.Camp).Build(Vector3.Zero).ToArray();
        new Node("Light") { LocalEulerAngles = new(58, 38, 0) }.Add(new Light { CastsShadows = true });
        foreach (var template in new[] { HitEffects.Fire(), HitEffects.Ice(), HitEffects.Cut(), Blessings.GivenBack() })
        {
            var hit = template.Copy();
            hit.Get<DestroyAtTime>()!.SetSkipDestroy();
            hit.Position = new(_hits.Count * 0.6f - 4, 0, -0.6f);
            _hits.AddRange(hit.GetAllInChildren<ParticleSystem>());
        }

        for (var i = 0; i < 30; i++) Frame();
    }

    [GlobalCleanup]
    public void Leave()
    {
        _company.Dispose();
        _window.Dispose();
    }

    [Benchmark]
    public void Frame()
    {
        // Always their brightest moment.
        foreach (var hit in _hits) hit.Simulate(0.15f, restart: true);
        Runtime.Step(1 / 30.0);
    }
}
