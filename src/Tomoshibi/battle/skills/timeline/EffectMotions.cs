/*
 * Collects the particles, animators, clip players and IMovesByClip parts of effect copies, and
 * poses them at the time of a clip. Add takes over a copy, MoveTo carries everything from the time
 * last shown to the new one, and Clear forgets the parts but leaves the copies for the caller to
 * destroy. Copies belong in before the first MoveTo, since particles and animators move on by
 * differences.
 */
namespace Tomoshibi;

/// <summary>
/// What moves in copies of effect templates. It goes by the time of a clip, backwards too, and never by itself; and a copy
/// stays for as long as its clip.
/// </summary>
public sealed class EffectMotions
{
    readonly List<ParticleSystem> _particles = [];
    readonly List<Animator> _animators = [];
    readonly List<ClipPlayer> _players = [];
    readonly List<IMovesByClip> _others = [];
    float _time;

    public void Add(Node copy)
    {
        foreach (var realtime in copy.GetAllInChildren<RealtimeAnimator>()) realtime.Destroy();
        foreach (var timer in copy.GetAllInChildren<DestroyAtTime>())
        {
            timer.SetSkipDestroy();
            timer.Destroy();
        }

        foreach (var particles in copy.GetAllInChildren<ParticleSystem>())
        {
            (particles.PlaysWhenShown, particles.UsesRealTime) = (true, false);
            _particles.Add(particles);
        }

        foreach (var animator in copy.GetAllInChildren<Animator>())
        {
            (animator.UsesRealTime, animator.Enabled) = (false, false);
            _animators.Add(animator);
        }

        foreach (var player in copy.GetAllInChildren<ClipPlayer>())
        {
            player.PlaysByItself = false;
            _players.Add(player);
        }

        _others.AddRange(copy.GetAllInChildren<IMovesByClip>());
    }

    /// <summary>Shows everything as it is at a time.</summary>
    public void MoveTo(float t)
    {
        // From 0.5 to 0.7 this is a step of 0.2; back to 0.3 it is negative, and particles and
        // animators are set anew from t.
        var delta = t - _time;
        _time = t;
        foreach (var particles in _particles)
        {
            if (!particles.Alive()) continue;

            if (delta >= 0) particles.Simulate(delta);
            else particles.Simulate(t, restart: true);
        }

        foreach (var animator in _animators)
        {
            if (!animator.Alive()) continue;

            // The place is given as a share of the length: 3 seconds into a length of 2 give 1.5.
            if (delta < 0) animator.Play(animator.State, animator.Length > 0 ? t / animator.Length : 0);
            animator.Advance(Math.Max(delta, 0));
        }

        foreach (var player in _players)
        {
            // Players take t itself, so they need no case for time that runs backwards.
            if (!player.Alive() || player.Clip is not { } clip || player[clip.Name] is not { } state) continue;

            (state.Enabled, state.Weight, state.Speed, state.Time) = (true, 1, 0, t);
            player.Sample();
        }

        foreach (var other in _others) other.MoveTo(t);
    }

    public void Clear()
    {
        // The next copies start at 0; a time left over would falsify their first step.
        _time = 0;
        _particles.Clear();
        _animators.Clear();
        _players.Clear();
        _others.Clear();
    }
}
