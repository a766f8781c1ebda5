using Tomoshibi.Engine;
using static Tomoshibi.Content.Visuals.Layers;

namespace Tomoshibi.Content.Visuals;

/// <summary>
/// Everyday blows: seen and heard on whoever is struck, and felt by everybody, as the world stands still for a moment. Skills bring stops
/// of their own.
/// </summary>
static class Strikes
{
    // Seconds. Short enough not to be noticed as such.
    const float Stop = 0.05f, LongStop = 0.13f;

    const float Stillness = 0.03f;

    /// <param name="sound">The part of its name that differs.</param>
    /// <param name="colors">What a critical one shines in.</param>
    /// <param name="hasFlown">It comes with a bullet.</param>
    public static Node Of(string sound, Color[] colors, bool isCritical, bool hasFlown, IEnumerable<(float Height, ParticleLook Look)> layers)
    {
        var hit = Heard(sound, isCritical ? layers.Concat(Marks.Critical(colors)) : layers);
        return Templates.Build(() =>
        {
            hit.Components.Add(new SlowMotion { m_Duration = isCritical ? LongStop : Stop, m_Speed = Stillness });
            if (isCritical) hit.Children.Add(Noise("SE_HIT_Critical01"));
            return hasFlown ? Landed(hit) : hit;
        });
    }

    /// <summary>Something that is only heard.</summary>
    public static Node Noise(string sound) => Templates.Build(() => new(sound)
    {
        Components = { new SEAudioClip { m_ClipName = sound }, new EventSEAudio { useStartSound = true }, new DestroyAtTime { destroyTime = 2 } },
    });
}
