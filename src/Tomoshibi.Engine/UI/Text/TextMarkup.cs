/*
 * Turns a string into the styled characters that TextLayout breaks into lines. Read walks the text
 * once and hands each '<' to ReadTag, which passes what lies inside the brackets to Open or Close;
 * these change Read's current style by reference. An opened tag pushes the style around it onto a
 * shared stack, and its closing tag brings that style back. As the stack is static, one Read must
 * end before another begins.
 */
using System.Globalization;
using System.Text;

namespace Tomoshibi.Engine;

/// <summary>How a stretch of text looks. No colour takes that of the text.</summary>
readonly record struct TextStyle(float Size, bool Bold = false, Color? Color = null);

/// <summary>Reads the tags &lt;b&gt;, &lt;color=…&gt; and &lt;size=…&gt;. Anything else in angle brackets is plain text.</summary>
static class TextMarkup
{
    /// <summary>
    /// Counts both brackets, so a '&lt;' whose '&gt;' comes later than this is plain text.
    /// </summary>
    const int LongestTag = 32;

    static readonly Dictionary<string, Color> s_colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White,
        ["black"] = Color.Black,
        ["grey"] = new(0.5f, 0.5f, 0.5f),
        ["red"] = new(1, 0, 0),
        ["orange"] = new(1, 0.65f, 0),
        ["yellow"] = new(1, 1, 0),
        ["green"] = new(0, 0.5f, 0),
        ["lime"] = new(0, 1, 0),
        ["cyan"] = new(0, 1, 1),
        ["blue"] = new(0, 0, 1),
        ["purple"] = new(0.5f, 0, 0.5f),
        ["magenta"] = new(1, 0, 1),
    };

    static readonly Stack<(string Tag, TextStyle Outside)> s_open = new();

    /// <summary>Adds each character with its style.</summary>
    public static void Read(string text, TextStyle style, bool literally, List<TextCharacter> characters, Font font)
    {
        // Tags that the last text left open must not be closed by this one.
        s_open.Clear();
        for (var i = 0; i < text.Length;)
        {
            if (!literally && text[i] == '<' && ReadTag(text.AsSpan(i), ref style) is var length and > 0)
            {
                // Tags add no character but still count in the index, so carets keep matching the
                // string as written.
                i += length;
                continue;
            }

            // Half of a pair, cut off by someone's length limit, becomes a replacement sign.
            if (!Rune.TryGetRuneAt(text, i, out var rune)) rune = Rune.ReplacementChar;
            // Without '\r', a "\r\n" makes one line break.
            if (rune.Value != '\r') characters.Add(new TextCharacter(i, rune, font.Find(rune), style));
            i += rune == Rune.ReplacementChar ? 1 : rune.Utf16SequenceLength;
        }
    }

    // The length of the tag, or 0 when it is none.
    static int ReadTag(ReadOnlySpan<char> text, ref TextStyle style)
    {
        var end = text[..Math.Min(text.Length, LongestTag)].IndexOf('>');
        if (end < 0) return 0;

        // "<>" gives an empty name here, which Open refuses.
        var tag = text[1..end];
        var isTag = tag.StartsWith("/") ? Close(tag[1..], ref style) : Open(tag, ref style);
        return isTag ? end + 1 : 0;
    }

    static bool Open(ReadOnlySpan<char> tag, ref TextStyle style)
    {
        var outside = style;
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        // Tag names must be in lower case, while colour names may be in any.
        switch (name)
        {
            case "b" when equals < 0:
                style = style with { Bold = true };
                s_open.Push(("b", outside));
                return true;
            case "color" when TryReadColor(value, out var color):
                style = style with { Color = color };
                s_open.Push(("color", outside));
                return true;
            case "size" when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0:
                style = style with { Size = size };
                s_open.Push(("size", outside));
                return true;
            default:
                return false;
        }
    }

    static bool Close(ReadOnlySpan<char> name, ref TextStyle style)
    {
        // Only the innermost tag can close: in "<b><size=30>x</b>" the "</b>" is shown as text,
        // and both styles stay on.
        if (!s_open.TryPeek(out var last) || !name.SequenceEqual(last.Tag)) return false;

        style = s_open.Pop().Outside;
        return true;
    }

    static bool TryReadColor(ReadOnlySpan<char> value, out Color color) => value.StartsWith("#")
        ? Color.TryParseHex(value, out color)
        : s_colors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out color);
}
