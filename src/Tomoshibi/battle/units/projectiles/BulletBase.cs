namespace Tomoshibi;

/// <summary>Something that flies in a bow from an attacker to its target, and strikes when it lands.</summary>
public abstract class BulletBase : Component
{
    // How far ahead the projectile looks.
    const float Glimpse = 0.01f;

    public float m_Gravity = 9.8f;

    /// <summary>Seconds that it stays where it landed.</summary>
    public float m_DestroyDelay;

    /// <summary>Lets it fly by itself.</summary>
    /// <param name="gunner">Where it starts.</param>
    /// <param name="mainTarget">Not one that only stands too near.</param>
    public Routine Fire(Vector3 target, Vector3 gunner, bool mainTarget, Node? hitEffect, Action? onImpact)
    {
        var duration = FlightTime(target, gunner, mainTarget);
        if (duration >= 0 && float.IsFinite(duration)) return StartRoutine(_Fire(target, gunner, duration, hitEffect, onImpact));

        Log.Error($"{this} would never land.");
        return StartRoutine(_Fire(target, gunner, 0, hitEffect, onImpact));
    }

    /// <summary>Puts it where it is at a time of its flight, for timelines.</summary>
    /// <param name="blast">Flies on past the target.</param>
    public void TLFire(float t, float duration, Vector3 target, Vector3 gunner, bool blast) =>
        Place(target, gunner, blast ? t : Math.Min(t, duration), duration);

    /// <summary>Seconds.</summary>
    private protected abstract float FlightTime(Vector3 target, Vector3 gunner, bool mainTarget);

    IEnumerator _Fire(Vector3 target, Vector3 gunner, float duration, Node? hitEffect, Action? onImpact)
    {
        for (var t = 0f; t < duration; t += GameTime.deltaTime)
        {
            Place(target, gunner, t, duration);
            yield return null;
        }

        Node.Position = target;
        if (hitEffect.Alive())
        {
            var effect = hitEffect.Copy();
            (effect.Position, effect.Rotation) = (target, Node.Rotation);
        }

        onImpact?.Invoke();
        Node.Destroy(m_DestroyDelay);
    }

    void Place(Vector3 target, Vector3 gunner, float t, float duration)
    {
        Node.Position = At(t);
        Node.LookAt(At(t + Glimpse));

        // Gravity bends the straight way so that it still ends in the target.
        Vector3 At(float time)
        {
            var way = gunner + (target - gunner) * (time / duration);
            return way with { Y = way.Y + m_Gravity * 0.5f * time * (duration - time) };
        }
    }
}
