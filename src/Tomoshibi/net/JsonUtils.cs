using System.Text.Json;

namespace Tomoshibi;

/// <summary>Writes the values of a request body that a JSON writer has no single call for.</summary>
public static class JsonUtils
{
    /// <summary>Writes an absent array as an empty one.</summary>
    public static void WriteArray(this Utf8JsonWriter writer, string name, int[]? values)
    {
        writer.WriteStartArray(name);
        foreach (var value in values ?? []) writer.WriteNumberValue(value);
        writer.WriteEndArray();
    }

    /// <inheritdoc cref="WriteArray(Utf8JsonWriter, string, int[])"/>
    public static void WriteArray(this Utf8JsonWriter writer, string name, long[]? values)
    {
        writer.WriteStartArray(name);
        foreach (var value in values ?? []) writer.WriteNumberValue(value);
        writer.WriteEndArray();
    }

    /// <inheritdoc cref="WriteArray(Utf8JsonWriter, string, int[])"/>
    public static void WriteArray(this Utf8JsonWriter writer, string name, string?[]? values)
    {
        writer.WriteStartArray(name);
        foreach (var value in values ?? []) writer.WriteStringValue(value);
        writer.WriteEndArray();
    }

    /// <summary>Writes an absent record as null.</summary>
    public static void WriteRecord(this Utf8JsonWriter writer, string name, WireRecord? record)
    {
        writer.WritePropertyName(name);
        if (record == null) writer.WriteNullValue();
        else record.WriteObject(writer);
    }

    /// <summary>Writes an absent array as an empty one.</summary>
    public static void WriteRecords(this Utf8JsonWriter writer, string name, WireRecord?[]? records)
    {
        writer.WriteStartArray(name);
        foreach (var record in records ?? [])
        {
            if (record == null) writer.WriteNullValue();
            else record.WriteObject(writer);
        }
        writer.WriteEndArray();
    }
}
