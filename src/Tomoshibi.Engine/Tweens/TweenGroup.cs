/*
 * Starts its tweens together, then looks in each late frame until none plays and invokes Finished
 * once.
 */
namespace Tomoshibi.Engine;

/// <summary>Plays several tweens as one; it is finished with the last of them.</summary>
public sealed class TweenGroup : Component
{
    bool _isPlaying;

    public Tween[] Tweens = [];

    public Signal Finished = new();

    public void PlayForward()
    {
        foreach (var tween in Tweens) tween.PlayForward();
        _isPlaying = true;
    }

    public void PlayBackward()
    {
        foreach (var tween in Tweens) tween.PlayBackward();
        _isPlaying = true;
    }

    public void JumpToStart()
    {
        foreach (var tween in Tweens) tween.JumpToStart();
    }

    protected override void OnLateFrame()
    {
        if (!_isPlaying) return;

        // A stopped tween counts as done, while one that loops holds Finished back.
        foreach (var tween in Tweens)
            if (tween.IsPlaying) return;
        // Cleared first, so a handler of Finished can play the group again.
        _isPlaying = false;
        Finished.Invoke();
    }
}
