using System.Globalization;

namespace Tomoshibi.Engine;

/// <summary>A text with a caret and a selection, and the steps of editing it.</summary>
sealed class TextEditor
{
    int _anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int Start => Math.Min(Caret, _anchor);

    public int End => Math.Max(Caret, _anchor);

    public bool HasSelection => Caret != _anchor;

    public string Selection => Text[Start..End];

    /// <summary>The most characters that the text may have; 0 for any number.</summary>
    public int Limit { get; set; }

    public void Reset(string text)
    {
        Text = text;
        Caret = _anchor = text.Length;
    }

    public void SelectAll() => (_anchor, Caret) = (0, Text.Length);

    public void MoveTo(int index, bool select = false)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!select) _anchor = Caret;
    }

    /// <summary>One character to the left or right; a selection is left at its edge.</summary>
    public void Step(int way, bool select)
    {
        if (HasSelection && !select) MoveTo(way < 0 ? Start : End);
        else MoveTo(Neighbour(way), select);
    }

    /// <summary>Puts text in the place of the selection, as much of it as there is room for.</summary>
    public void Insert(string text)
    {
        var (start, end) = (Start, End);
        if (Limit > 0) text = Cut(text, Limit - (Text.Length - (end - start)));
        Text = string.Concat(Text.AsSpan(0, start), text, Text.AsSpan(end));
        MoveTo(start + text.Length);
    }

    /// <summary>Removes the selection, or the character on one side of the caret.</summary>
    public void Delete(int way)
    {
        if (!HasSelection) _anchor = Neighbour(way);
        Insert("");
    }

    static string Cut(string text, int room)
    {
        if (text.Length <= room) return text;
        if (room <= 0) return "";

        return text[..(char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];
    }

    // What reads as one character may be several in the string: emoji, letters with marks.
    int Neighbour(int way)
    {
        if (way > 0) return Caret + StringInfo.GetNextTextElementLength(Text, Caret);

        var (previous, next) = (0, 0);
        while (next < Caret) (previous, next) = (next, next + StringInfo.GetNextTextElementLength(Text, next));
        return previous;
    }
}
