/*
 * Renders every short sound, measures it and prints one row for each, grouped as the bundles are.
 * Rendering runs in parallel, but AsOrdered keeps the rows in the order of the list, so two
 * reports can be compared line by line.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Content.Sounds;

/// <summary>Tells about effects and voices in numbers: whatever differs from its group stands out.</summary>
static class SoundReport
{
    public static void Write(TextWriter output)
    {
        // The columns follow the field widths in Line; change both together.
        output.WriteLine("group     name                                     seconds   LUFS  peak delay click  side");
        var sounds = SoundBundles.ShortSounds(ShippedTables.Read()).SelectMany(group => group.Sounds.Select(sound => (group.Group, sound.Name, sound.Make)));
        foreach (var line in sounds.AsParallel().AsOrdered().Select(sound => Line(sound.Group, sound.Name, SoundMeasures.Of(sound.Make())))) output.WriteLine(line);
    }

    static string Line(string group, string name, SoundMeasures sound) =>
        $"{group,-9} {name,-40} {sound.Seconds,7:0.00} {sound.Loudness,6:0.0} {sound.Peak,5:0.00} {sound.Delay,5:0.00} {sound.Click,5:0.000} {sound.Side,5:0.0}";
}
