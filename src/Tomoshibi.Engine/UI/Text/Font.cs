using System.Text;
using SkiaSharp;

namespace Tomoshibi.Engine;

/// <summary>
/// Finds the glyph of each character: in its own typeface, else in the first of the system's that has one.
/// </summary>
public sealed class Font : EngineObject
{
    // Rounded Japanese typefaces that fit the game, for each system that players have.
    static readonly string[] s_rounded =
        ["MotoyaLMaru", "Hiragino Maru Gothic ProN", "HGMaruGothicMPRO", "BIZ UDPGothic", "Yu Gothic UI", "Meiryo"];

    static readonly Dictionary<string, FontFace> s_faces = [];
    static Font? s_default;

    readonly Dictionary<int, FontGlyph> _glyphs = [];
    readonly FontFace _face;

    Font(SKTypeface typeface)
    {
        _face = FaceOf(typeface);
        Name = _face.Name;
    }

    /// <summary>The system's typeface that fits the game best, or one that has Japanese letters at least.</summary>
    /// <exception cref="InvalidOperationException">The system has none.</exception>
    public static SKTypeface Rounded =>
        s_rounded.Select(SKFontManager.Default.MatchFamily).FirstOrDefault(typeface => typeface is not null)
        ?? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["ja"], '灯')
        ?? throw new InvalidOperationException("No font on this system has Japanese letters. Install one, such as Noto Sans CJK JP, and start again.");

    /// <summary>The font of texts that name none.</summary>
    public static Font Default
    {
        get => s_default ??= new(Rounded);
        set => s_default = value;
    }

    internal FontGlyph Find(Rune character)
    {
        if (_glyphs.TryGetValue(character.Value, out var glyph)) return glyph;

        return _glyphs[character.Value] = _face.Find(character) ?? FindElsewhere(character) ?? _face.Missing;
    }

    static FontGlyph? FindElsewhere(Rune character)
    {
        var typeface = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["ja"], character.Value);
        return typeface is null ? null : FaceOf(typeface).Find(character);
    }

    static FontFace FaceOf(SKTypeface typeface)
    {
        if (s_faces.TryGetValue(typeface.FamilyName, out var face)) return face;

        return s_faces[typeface.FamilyName] = new FontFace(typeface);
    }
}

/// <summary>A glyph with the width that it takes, as a part of the text's size.</summary>
readonly record struct FontGlyph(FontFace Face, ushort Index, float Advance);

/// <summary>One typeface of the system.</summary>
sealed class FontFace(SKTypeface typeface)
{
    // Widths are measured large and without fitting to pixels, so that lines break alike on every screen.
    const float MeasuredSize = 1000;

    readonly SKFont _font = new(typeface, MeasuredSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
    readonly SKFont _drawn = new(typeface) { Subpixel = true, Hinting = SKFontHinting.None };

    public string Name => typeface.FamilyName;

    /// <summary>The box that stands for characters that no typeface has.</summary>
    public FontGlyph Missing => Measure(0);

    public FontGlyph? Find(Rune character)
    {
        var index = _font.GetGlyph(character.Value);
        return index == 0 ? null : Measure(index);
    }

    /// <summary>The outline of a glyph whose pen starts at the origin, y down; null for blanks.</summary>
    public SKPath? GetOutline(ushort glyph, float size, bool bold)
    {
        (_drawn.Size, _drawn.Embolden) = (size, bold);
        return _drawn.GetGlyphPath(glyph);
    }

    FontGlyph Measure(ushort index) => new(this, index, _font.GetGlyphWidths([index])[0] / MeasuredSize);
}
