namespace Tomoshibi.Engine;

/// <summary>The one way from sources to the loudspeakers.</summary>
public static class Audio
{
    static Mixer s_mixer = new();
    static IAudioOutput s_output = new SilentOutput();

    /// <summary>Holds all sound while the program is in the background.</summary>
    public static bool IsPaused
    {
        get => s_mixer.IsPaused;
        set => s_mixer.IsPaused = value;
    }

    /// <summary>Everything that plays from now on goes to this output.</summary>
    internal static void Start(IAudioOutput? output)
    {
        Reset();
        if (output is null) return;

        s_output = output;
        s_output.Start(s_mixer);
    }

    /// <summary>Real time went by. Only the silent output needs to be told.</summary>
    internal static void Advance(double seconds) => s_output.Advance(seconds);

    internal static void Play(Voice voice) => s_mixer.Add(voice);

    internal static void Reset()
    {
        s_output.Dispose();
        s_mixer = new Mixer();
        s_output = new SilentOutput();
        s_output.Start(s_mixer);
    }
}
