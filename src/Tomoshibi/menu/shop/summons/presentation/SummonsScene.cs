namespace Tomoshibi;

/// <summary>One of the scenes that a summons is presented in.</summary>
public abstract class SummonsScene : Component
{
    // The share of the animation after which nothing moves any more.
    const float End = 0.95f;

    /// <summary>Plays the scene, unless it goes by the player's taps.</summary>
    public Animator? _MainCamera;

    public virtual bool IsSceneEnd => _MainCamera?.NormalisedTime >= End;

    /// <summary>Makes it ready for the next summons.</summary>
    public virtual void Initialize()
    {
    }

    public virtual void Release()
    {
    }

    public virtual void EffectStart(List<SummonsReward> rewards)
    {
    }

    public virtual void OnTapScreen()
    {
    }

    protected override void OnDestroyed() => Release();
}
