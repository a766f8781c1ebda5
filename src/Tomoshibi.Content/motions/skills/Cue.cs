using System.Globalization;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// One part of a skill's score: when, what, and in which words. "34-48 puff flame 12 orange at self lift .6" is a burst of twelve orange
/// flames. Bare numbers are the part's own amounts, in its order; some words are followed by theirs. Reading uses a cue up.
/// </summary>
sealed class Cue
{
    static readonly string[] s_named = ["size", "wide", "lift", "ahead", "aside", "reach", "high", "every", "gap", "spin", "angle", "slide", "near"];

    readonly string _text;
    readonly List<string> _words = [];
    readonly Queue<float> _numbers = [];
    readonly Dictionary<string, float> _named = [];

    public Cue(string text)
    {
        _text = text;
        var tokens = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (tokens.Length < 2 || tokens[0].Split('-') is not [var from, .. var to] || !int.TryParse(from, CultureInfo.InvariantCulture, out var start))
            throw Fault("a part begins with its frames, as in \"34-48 puff\"");

        (From, Part) = (start, tokens[1]);
        if (to is [var last]) To = int.TryParse(last, CultureInfo.InvariantCulture, out var end) ? end : throw Fault($"\"{last}\" is no frame");

        for (var i = 2; i < tokens.Length; i++)
        {
            if (float.TryParse(tokens[i], CultureInfo.InvariantCulture, out var number)) _numbers.Enqueue(number);
            else if (s_named.Contains(tokens[i]) && float.TryParse(tokens.ElementAtOrDefault(i + 1), CultureInfo.InvariantCulture, out var amount)) _named[tokens[i++]] = amount;
            else _words.Add(tokens[i]);
        }
    }

    /// <summary>The first frame.</summary>
    public int From { get; }

    /// <summary>The frame in which it is over, where the score says so.</summary>
    public int? To { get; }

    public string Part { get; }

    /// <summary>What is left, in order: notes and the like.</summary>
    public string[] TakeWords()
    {
        string[] words = [.. _words];
        _words.Clear();
        return words;
    }

    public int FramesOr(int otherwise) => To - From ?? otherwise;

    /// <summary>The next bare number.</summary>
    public float Number(float otherwise) => _numbers.TryDequeue(out var number) ? number : otherwise;

    /// <summary>The number after a word.</summary>
    public float Number(string word, float otherwise) => _named.Remove(word, out var number) ? number : otherwise;

    public bool Has(string word) => _words.Remove(word);

    /// <summary>The word after "at".</summary>
    public string Place(string otherwise)
    {
        var at = _words.IndexOf("at");
        if (at < 0) return otherwise;

        var place = _words.ElementAtOrDefault(at + 1) ?? throw Fault("a place follows \"at\"");
        _words.RemoveRange(at, 2);
        return place;
    }

    public Shape Shape(Shape otherwise)
    {
        foreach (var word in _words)
        {
            if (!Enum.TryParse<Shape>(word, ignoreCase: true, out var shape)) continue;

            _words.Remove(word);
            return shape;
        }

        return otherwise;
    }

    /// <summary>Colours by name: a particle takes them one after the other.</summary>
    public Color[] Colors(string otherwise)
    {
        var names = _words.FindAll(Paints.Knows);
        _words.RemoveAll(Paints.Knows);
        return Paints.Of(names.Count > 0 ? [.. names] : [otherwise]);
    }

    /// <exception cref="FormatException">Something was written that the part doesn't know.</exception>
    public void Finish()
    {
        var left = _words.Concat(_named.Keys).Concat(_numbers.Select(number => number.ToString(CultureInfo.InvariantCulture))).ToArray();
        if (left.Length == 0) return;

        throw Fault($"\"{string.Join(' ', left)}\" says nothing here. SkillScore, Kit and Pictures tell what each part takes. Colours are {string.Join(", ", Paints.Names)}; "
            + $"shapes are {string.Join(", ", Enum.GetNames<Shape>()).ToLowerInvariant()}; a number can follow {string.Join(", ", s_named)}");
    }

    /// <summary>To be thrown by whoever can't read it.</summary>
    public FormatException Fault(string words) => new($"\"{_text}\": {words}.");
}
