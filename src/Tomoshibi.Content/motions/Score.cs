/*
 * Turns a text into a list of keys, each with its frames, its arrival and a full set of values.
 * Read splits the text at the slashes, takes the timing from each part but the first, and leaves
 * the other tokens to Apply. Apply looks a name up among the poses, then the hand words, then the
 * words with numbers. Poses are looked up at the time of reading, so their owner may add more
 * between two calls.
 */
using System.Globalization;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// Reads motions from lines of text. Keys are parted by "/": frames since the last one with a mark for the arrival, then what
/// changes. "+" adds to a value, and the name of a pose sets all.
/// </summary>
/// <param name="poses">The poses that a text may name.</param>
sealed class Score(IReadOnlyDictionary<string, Moment> poses)
{
    /// <summary>
    /// Each word covers Count values in a row from First, so this table leans on the order of the
    /// Word enum.
    /// </summary>
    static readonly Dictionary<string, (Word First, int Count)> s_words = new()
    {
        ["hip"] = (Word.HipX, 3), ["turn"] = (Word.Turn, 1), ["twist"] = (Word.Twist, 1), ["lean"] = (Word.Lean, 1), ["bend"] = (Word.Bend, 1),
        ["tip"] = (Word.Tip, 1), ["roll"] = (Word.Roll, 1), ["nod"] = (Word.Nod, 1), ["look"] = (Word.Look, 1), ["tilt"] = (Word.Tilt, 1),
        ["R"] = (Word.RightX, 4), ["L"] = (Word.LeftX, 4), ["blade"] = (Word.BladeX, 3), ["off"] = (Word.OffX, 3), ["grip"] = (Word.Grip, 1),
        ["FR"] = (Word.RightFootX, 4), ["FL"] = (Word.LeftFootX, 4), ["toes"] = (Word.RightToes, 2), ["at"] = (Word.At, 1), ["spin"] = (Word.Spin, 1),
        ["mouth"] = (Word.Mouth, 1), ["eyes"] = (Word.Eyes, 1), ["squash"] = (Word.Squash, 1), ["size"] = (Word.Size, 1),
    };

    // No number follows these. A hand that holds a weapon stays a fist.
    static readonly Dictionary<string, (Word Word, float Value)> s_hands = new()
    {
        ["openR"] = (Word.RightOpen, 1), ["openL"] = (Word.LeftOpen, 1), ["fistR"] = (Word.RightOpen, 0), ["fistL"] = (Word.LeftOpen, 0),
    };

    public List<Key> Read(string text)
    {
        var keys = new List<Key>();
        var moment = new Moment();
        foreach (var part in text.Split('/'))
        {
            var tokens = new Queue<string>(part.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            // The first key has nothing to count from, so its text starts directly with words and
            // a time there would be taken for a name.
            var (frames, arrival) = keys.Count == 0 ? (0, Arrival.Stop) : Timing(tokens);
            // Values carry over from the key before. Without the copy all keys would share one
            // moment and show the last pose.
            moment = moment.Copy();
            while (tokens.TryDequeue(out var name)) Apply(name, tokens, moment);
            keys.Add(new(frames, arrival, moment));
        }

        return keys;
    }

    /// <summary>A single pose.</summary>
    public Moment Pose(string text) => Read(text)[0].Moment;

    static (int, Arrival) Timing(Queue<string> tokens)
    {
        if (!tokens.TryDequeue(out var token)) throw new FormatException("A motion has nothing after a \"/\".");

        // The marks stand in the order of Arrival after Stop. No mark gives -1 and so Stop; the _
        // of 30_ gives 2 and so Hold, which is 3.
        var mark = "~!_^=".IndexOf(token[^1], StringComparison.Ordinal);
        return int.TryParse(mark < 0 ? token : token[..^1], CultureInfo.InvariantCulture, out var frames)
            ? (frames, (Arrival)(mark + 1))
            : throw new FormatException($"A motion has \"{token}\" after a \"/\", where the frames until the next key belong.");
    }

    void Apply(string name, Queue<string> tokens, Moment moment)
    {
        if (poses.TryGetValue(name, out var pose))
        {
            // At and Spin stay as they are, so a figure moved to at -1.3 remains there when ready
            // is named.
            for (var word = (Word)0; (int)word < Moment.Words; word++)
                if (word is not (Word.At or Word.Spin)) moment[word] = pose[word];
            return;
        }

        if (s_hands.TryGetValue(name, out var hand))
        {
            moment[hand.Word] = hand.Value;
            return;
        }

        // A number too many ends here as well: hip 0 0 0 5 reports 5 as an unknown word.
        if (!s_words.TryGetValue(name, out var known)) throw new FormatException($"A motion has the unknown word \"{name}\".");

        for (var i = 0; i < known.Count; i++)
        {
            var word = known.First + i;
            // Only peeks, since the next token may already be another name. Numbers left out
            // become 0: FR .2 -.7 sets its third and fourth values to 0.
            var hasNumber = tokens.TryPeek(out var token) && (char.IsDigit(token[0]) || "+-.".Contains(token[0]));
            if (!hasNumber) moment[word] = 0;
            else if (tokens.Dequeue() is ['+', .. var more]) moment[word] += Number(more);
            else moment[word] = Number(token!);
        }
    }

    /// <summary>
    /// Reads the decimal point alike whatever the system's language.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
