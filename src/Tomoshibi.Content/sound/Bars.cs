namespace Tomoshibi.Content.Sounds;

/// <summary>
/// The way all music here is written: bars between "|", each shared out evenly among its words. "-" lets the last word go
/// on, "." is silence.
/// </summary>
static class Bars
{
    public static IEnumerable<(double Beat, double Beats, string Word)> Read(string text, int beatsPerBar)
    {
        var bars = text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var (word, start, end) = (".", 0.0, 0.0);
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var words = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < words.Length; i++)
            {
                var beat = (bar + (double)i / words.Length) * beatsPerBar;
                end = beat + (double)beatsPerBar / words.Length;
                if (words[i] == "-") continue;

                if (word != ".") yield return (start, beat - start, word);
                (word, start) = (words[i], beat);
            }
        }

        if (word != ".") yield return (start, end - start, word);
    }
}
