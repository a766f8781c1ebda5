/*
 * Holds colours as floats for arithmetic and as bytes for storage, with implicit conversions both
 * ways. Hex text becomes one packed number, then a Color32, then a Color, while blending and
 * scaling go through Vector4. Floats may leave the range from 0 to 1; only the conversion to bytes
 * clamps them.
 */
using System.Globalization;

namespace Tomoshibi.Engine;

/// <summary>A colour with parts from 0 to 1, alpha not multiplied in.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);

    public static Color Black => new(0, 0, 0);

    public static Color Clear => new(0, 0, 0, 0);

    /// <summary>"#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color FromHex(string hex) =>
        TryParseHex(hex, out var color) ? color : throw new FormatException($"\"{hex}\" is no colour.");

    public static bool TryParseHex(ReadOnlySpan<char> hex, out Color color)
    {
        // Set before the checks, so a failed parse leaves white in the result.
        color = White;
        var digits = hex.TrimStart('#');
        if (digits.Length is not (6 or 8)) return false;
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)) return false;

        // Six digits carry no alpha, so an opaque one is appended: FF8000 becomes FF8000FF, which
        // puts red in the top byte as with eight digits.
        if (digits.Length == 6) value = value << 8 | 0xff;
        color = new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) =>
        (Color)Vector4.Lerp((Vector4)from, (Vector4)to, Math.Clamp(t, 0, 1));

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Makes all parts stronger or weaker, alpha too.</summary>
    public static Color operator *(Color color, float factor) => (Color)((Vector4)color * factor);

    public static explicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator Color(Vector4 vector) => new(vector.X, vector.Y, vector.Z, vector.W);
}

/// <summary>A colour in four bytes, as vertices and textures hold it.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A)
{
    public static implicit operator Color32(Color color) =>
        new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    public static implicit operator Color(Color32 color) =>
        new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    /// <summary>
    /// The cast cuts off the fraction, so adding a half rounds to the nearest byte: 0.5 gives
    /// 127.5, then 128.
    /// </summary>
    static byte ToByte(float part) => part <= 0 ? (byte)0 : part >= 1 ? (byte)255 : (byte)(part * 255 + 0.5f);
}
