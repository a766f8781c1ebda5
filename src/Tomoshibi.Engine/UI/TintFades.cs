using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>Fades the tints of graphics in real time: how controls answer to a touch.</summary>
public static class TintFades
{
    static readonly List<Fade> s_fades = [];

    /// <summary>Fades the tint to a colour, alpha included. No time sets it at once; a new fade replaces the old one.</summary>
    public static void FadeTint(this Graphic graphic, Color color, float seconds)
    {
        var running = s_fades.FindIndex(fade => fade.Graphic == graphic);
        if (running >= 0) s_fades.RemoveAt(running);

        var tint = graphic.CanvasRenderer.Tint;
        if (seconds <= 0) graphic.CanvasRenderer.Tint = color;
        else if (tint != color) s_fades.Add(new(graphic, tint, color, seconds));
    }

    internal static void Run()
    {
        if (s_fades.Count == 0) return;

        foreach (ref var fade in CollectionsMarshal.AsSpan(s_fades))
        {
            fade.Elapsed += Time.UnscaledDelta;
            fade.Graphic.CanvasRenderer.Tint = Color.Lerp(fade.From, fade.To, fade.Elapsed / fade.Seconds);
        }

        s_fades.RemoveAll(static fade => fade.Elapsed >= fade.Seconds || fade.Graphic.IsDestroyed);
    }

    internal static void Reset() => s_fades.Clear();

    record struct Fade(Graphic Graphic, Color From, Color To, float Seconds)
    {
        public float Elapsed;
    }
}
