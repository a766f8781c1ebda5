namespace Tomoshibi;

/// <summary>Plays a short list of sounds in time, such as when a panel opens.</summary>
public sealed class SimpleSoundPlayDirector : Component
{
    public SimpleSoundPlayer? _Player;

    /// <summary>In the order of their times.</summary>
    public SimpleSoundPlayDirectorData[]? _Datas;

    /// <summary>Play whenever the object is shown.</summary>
    public bool _PlayAutomatically;

    Routine? _PlayCoroutine;

    public void Play()
    {
        if (!_Player.Alive() || _Datas is not { Length: > 0 }) return;

        _PlayCoroutine?.Stop();
        _PlayCoroutine = StartRoutine(PlayInTime(_Player, _Datas));
    }

    protected override void OnShown()
    {
        if (_PlayAutomatically) Play();
    }

    // One sound a frame at most, so that each is at least started before the next cuts it.
    static IEnumerator PlayInTime(SimpleSoundPlayer player, SimpleSoundPlayDirectorData[] datas)
    {
        var start = Time.RealNow;
        foreach (var data in datas)
        {
            while (Time.RealNow - start < data.fireTiming) yield return null;

            player.Play(data.soundName, data.type, null);
            yield return null;
        }
    }
}

[Saved]
public sealed class SimpleSoundPlayDirectorData
{
    public float fireTiming; // seconds after the start
    public string soundName = "";
    public SimpleSoundPlayer.SoundType type;
}
