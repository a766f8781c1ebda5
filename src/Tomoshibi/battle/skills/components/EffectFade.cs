namespace Tomoshibi;

/// <summary>Fades something out at the start of a clip, and in again at its end.</summary>
static class EffectFade
{
    /// <returns>1 where it is fully shown.</returns>
    public static float At(float t, ClipBehaviour clip, float fadeOutTime, float fadeInTime)
    {
        var left = (float)clip.Duration - t;
        if (t < fadeOutTime) return 1 - t / fadeOutTime;

        // In a stopped battle the effect runs on past the end of its clip.
        return left < fadeInTime ? Math.Clamp(1 - left / fadeInTime, 0, 1) : 0;
    }
}
