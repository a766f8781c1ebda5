using System.Runtime.InteropServices;
using System.Text;

namespace Tomoshibi.Engine;

/// <summary>A character with its glyph, and its distance from the start of the line.</summary>
record struct TextCharacter(int Index, Rune Rune, FontGlyph Glyph, TextStyle Style)
{
    public float X;

    public readonly float Width => Rune.Value == '\n' ? 0 : Glyph.Advance * Style.Size;
}

/// <summary>A line: its characters from the first up to, not including, the last.</summary>
readonly record struct TextLine(int Start, int End, float Width, float TextSize)
{
    public float Height => TextSize * TextLayout.LineHeight;
}

/// <summary>The characters of a text, broken into lines. Sizes grow in step with the text's size.</summary>
sealed class TextLayout
{
    /// <summary>Height of a line of text of size 1.</summary>
    public const float LineHeight = 1.2f;

    // A single character on a line of its own looks like a mistake, also with its full stop.
    const int ShortestEnd = 3;

    // The part of the width that a line fills at least to end with a phrase.
    const float ShortestLine = 0.6f;

    // Keeps a text on one line in a box of just its own width.
    const float Tolerance = 0.01f;

    readonly List<TextCharacter> _characters = [];
    readonly List<TextLine> _lines = [];
    float _size;
    float _brokenAt = -1;

    public ReadOnlySpan<TextCharacter> Characters => CollectionsMarshal.AsSpan(_characters);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    public void SetText(string text, TextStyle style, bool literally, Font font)
    {
        _characters.Clear();
        _size = style.Size;
        _brokenAt = -1;
        TextMarkup.Read(text, style, literally, _characters, font);
    }

    /// <summary>Breaks the text where a line would be wider than this.</summary>
    public void Break(float width)
    {
        if (_brokenAt == width) return;

        _brokenAt = width;
        _lines.Clear();
        for (var start = 0; start <= _characters.Count;) start = AddParagraph(start, width) + 1;
    }

    /// <summary>The size of all lines together.</summary>
    public Vector2 Measure(float lineSpacing)
    {
        var (width, height) = (0f, 0f);
        foreach (var line in _lines)
        {
            width = MathF.Max(width, line.Width);
            height += line.Height * lineSpacing;
        }

        return new(width, height - _lines[^1].Height * (lineSpacing - 1));
    }

    /// <summary>Breaks between phrases where that takes no more lines. Gives the end of the paragraph.</summary>
    int AddParagraph(int start, float width)
    {
        var first = _lines.Count;
        var end = AddLines(start, width, byPhrases: false);
        var count = _lines.Count;
        if (count == first + 1) return end;

        _lines.RemoveRange(first, count - first);
        AddLines(start, width, byPhrases: true);
        if (_lines.Count <= count) return end;

        _lines.RemoveRange(first, _lines.Count - first);
        return AddLines(start, width, byPhrases: false);
    }

    int AddLines(int start, float width, bool byPhrases)
    {
        var characters = CollectionsMarshal.AsSpan(_characters);
        var (canBreakAt, phraseAt, x) = (start, start, 0f);
        var i = start;
        for (; i < characters.Length; i++)
        {
            ref var character = ref characters[i];
            character.X = x;
            if (character.Rune.Value == '\n') break;

            if (i > start && LineBreaks.CanBreak(characters[i - 1].Rune, character.Rune))
            {
                canBreakAt = i;
                if (byPhrases && x >= width * ShortestLine && LineBreaks.IsBetweenPhrases(characters[i - 1].Rune, character.Rune)) phraseAt = i;
            }

            x += character.Width;
            if (x <= width + Tolerance || i == start || LineBreaks.IsSpace(character.Rune)) continue;

            // A word that is wider than the line breaks anywhere.
            var end = phraseAt > start ? phraseAt : canBreakAt > start ? canBreakAt : i;
            AddLine(start, end);
            (start, canBreakAt, phraseAt, x) = (end, end, end, 0);
            i = end - 1;
        }

        AddLastLine(start, i);
        return i;
    }

    /// <summary>The end of a paragraph. Where only a character or two are left for it, the line before gives it some.</summary>
    void AddLastLine(int start, int end)
    {
        if (start < end && end - start < ShortestEnd && _lines.Count > 0 && _lines[^1] is var before && before.End == start
            && (FindSplit(before.Start, end, byPhrases: true) ?? FindSplit(before.Start, end, byPhrases: false)) is { } split)
        {
            var characters = CollectionsMarshal.AsSpan(_characters);
            _lines.RemoveAt(_lines.Count - 1);
            AddLine(before.Start, split);
            var left = characters[split].X;
            for (var i = split; i < start; i++) characters[i].X -= left;
            var given = characters[start - 1].X + characters[start - 1].Width;
            for (var i = start; i < end; i++) characters[i].X += given;
            start = split;
        }

        AddLine(start, end);
    }

    /// <summary>Where two lines part that hold these characters, the second one no longer than the first.</summary>
    int? FindSplit(int start, int end, bool byPhrases)
    {
        var characters = Characters;
        for (var i = end - ShortestEnd; i - start >= end - i; i--)
        {
            var (before, after) = (characters[i - 1].Rune, characters[i].Rune);
            if (byPhrases ? LineBreaks.IsBetweenPhrases(before, after) : LineBreaks.CanBreak(before, after)) return i;
        }

        return null;
    }

    void AddLine(int start, int end)
    {
        var characters = Characters;
        var last = end;
        while (last > start && LineBreaks.IsSpace(characters[last - 1].Rune)) last--;
        var width = last == start ? 0 : characters[last - 1].X + characters[last - 1].Width;

        var size = start == end ? _size : 0;
        for (var i = start; i < end; i++) size = MathF.Max(size, characters[i].Style.Size);
        _lines.Add(new(start, end, width, size));
    }
}
