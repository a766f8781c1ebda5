namespace Tomoshibi.Content.Sounds;

/// <summary>Tells a composer about the music in numbers, and lets them hear it.</summary>
static class MusicReport
{
    /// <summary>All pieces that have a part in their names; each is also stored as a file to listen to when there is a folder for it.</summary>
    public static void Write(TextWriter output, string part, string? folder)
    {
        if (folder is not null) Directory.CreateDirectory(folder);
        output.WriteLine("piece      seconds  LUFS  peak  held steps leaps rhythms most news silence rubs in bars");
        foreach (var (name, compose) in SoundBundles.Songs.Where(song => song.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        {
            var song = compose();
            var sound = song.Perform();
            var (tune, whole) = (new TuneStatistics(song), Mastering.Loudness(sound));
            output.WriteLine(
                $"{name}  {song.Seconds,6:0.0} {whole,6:0.0} {Mastering.Peak(sound),5:0.00} {tune.HeldOver,5:0%} {tune.Steps,5:0%} {tune.Leaps,5:0%} "
                + $"{tune.Rhythms,7} {tune.CommonestRhythm,4:0%} {tune.LastNews,4:0%} {tune.Silence,7:0%} {string.Join(' ', tune.Rubs.Select(bar => $"{bar:0.0}"))}");
            if (folder is not null) WaveFile.Save(Path.Combine(folder, name + ".wav"), sound);
        }
    }
}
