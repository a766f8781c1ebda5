/*
 * Turns loosely typed JSON values into plain C# ones and writes them back in one strict form.
 * JsonMapper puts an instance of each concrete converter into its serializer options, so they act
 * on the record fields of these types. The number and flag converters take null as zero or false.
 * Doubles, floats and the parts of vectors and quaternions are all written by
 * JsonDouble.WriteNumber, so fractions look alike everywhere. JsonFloats walks an object by member
 * names, while its subclasses supply the names and convert the parts.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tomoshibi;

// The server is loose with the types of plain values: numbers arrive as texts, flags as 0 and 1, and a null stands
// for zero.

sealed class JsonInt : JsonConverter<int>
{
    /// <summary>
    /// A text such as " -5 " gives -5, while "1.5" throws a JsonException. The invariant culture
    /// keeps the result independent of the device's language.
    /// </summary>
    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.Null => 0,
        JsonTokenType.String => int.TryParse(reader.GetString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new JsonException("A text stands where a whole number is expected."),
        _ => reader.GetInt32(),
    };

    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

sealed class JsonLong : JsonConverter<long>
{
    public override long Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? 0 : reader.GetInt64();

    public override void Write(Utf8JsonWriter writer, long value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
}

sealed class JsonBool : JsonConverter<bool>
{
    /// <summary>
    /// 0 is false and any other whole number is true, so 2 counts as true; a quoted text makes
    /// GetBoolean throw.
    /// </summary>
    public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.Null => false,
        JsonTokenType.Number => reader.GetInt64() != 0,
        _ => reader.GetBoolean(),
    };

    public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) => writer.WriteBooleanValue(value);
}

sealed class JsonText : JsonConverter<string>
{
    public override string? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.Number) return reader.GetString();
        // 12 becomes "12"; a number that is no whole long goes through double, so 1.50 becomes
        // "1.5".
        return reader.TryGetInt64(out var number)
            ? number.ToString(CultureInfo.InvariantCulture)
            : reader.GetDouble().ToString(CultureInfo.InvariantCulture);
    }

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}

sealed class JsonDouble : JsonConverter<double>
{
    public override double Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? 0 : reader.GetDouble();

    public override void Write(Utf8JsonWriter writer, double value, JsonSerializerOptions options) => WriteNumber(writer, value);

    /// <summary>15 digits where they are enough, else 17, and always recognisable as a fraction: 3 is written 3.0.</summary>
    public static void WriteNumber(Utf8JsonWriter writer, double value)
    {
        // Has to come first, because the raw write at the end checks nothing and would let an
        // invalid text into the JSON.
        if (!double.IsFinite(value)) throw new JsonException($"JSON has no number {value}.");

        var text = value.ToString("G15", CultureInfo.InvariantCulture);
        // 0.1 survives 15 digits. The sum of 0.1 and 0.2 would come back from "0.3" as a different
        // number, so it is written with 17 as 0.30000000000000004.
        if (double.Parse(text, CultureInfo.InvariantCulture) != value) text = value.ToString("G17", CultureInfo.InvariantCulture);
        if (text.AsSpan().IndexOfAny('.', 'E') < 0) text += ".0";
        // Written raw because WriteNumberValue would turn 3.0 into 3 again.
        writer.WriteRawValue(text, skipInputValidation: true);
    }
}

sealed class JsonFloat : JsonConverter<float>
{
    public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? 0 : (float)reader.GetDouble();

    /// <summary>
    /// Widened to double, 0.1f is not quite 0.1 and is written as 0.10000000149011612; narrowed
    /// again on reading, that gives the same float.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, float value, JsonSerializerOptions options) =>
        JsonDouble.WriteNumber(writer, value);
}

/// <summary>A value of a few floats, as an object with one member for each.</summary>
abstract class JsonFloats<T>(params string[] names) : JsonConverter<T>
{
    protected abstract T Make(ReadOnlySpan<float> parts);

    protected abstract float Part(T value, int index);

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw new JsonException($"An object is expected for a {type.Name}.");

        Span<float> parts = stackalloc float[names.Length];
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            // Members may come in any order, and the name has to be fetched before the reader
            // moves on to the value. An unknown name gives -1 and its value is skipped whole, even
            // a nested one: {"y":2,"w":9,"x":1} read as a Vector3 sets only y and x.
            var index = Array.IndexOf(names, reader.GetString());
            reader.Read();
            if (index >= 0) parts[index] = (float)reader.GetDouble();
            else reader.Skip();
        }
        return Make(parts);
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        for (var i = 0; i < names.Length; i++)
        {
            writer.WritePropertyName(names[i]);
            JsonDouble.WriteNumber(writer, Part(value, i));
        }
        writer.WriteEndObject();
    }
}

/// <summary>
/// The names, Make and Part have to agree on the order, since only the index links them: index 0 is
/// x in all three.
/// </summary>
sealed class JsonVector3() : JsonFloats<Vector3>("x", "y", "z")
{
    protected override Vector3 Make(ReadOnlySpan<float> parts) => new(parts);

    protected override float Part(Vector3 value, int index) => value[index];
}

sealed class JsonQuaternion() : JsonFloats<Quaternion>("x", "y", "z", "w")
{
    protected override Quaternion Make(ReadOnlySpan<float> parts) => new(parts[0], parts[1], parts[2], parts[3]);

    protected override float Part(Quaternion value, int index) => value[index];
}
