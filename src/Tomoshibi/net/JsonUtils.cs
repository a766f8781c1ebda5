using System.Text.Json;

namespace Tomoshibi;

/// <summary>Writes the values of a request body that a JSON writer has no single call for.</summary>
public static class JsonUtils
{
    /// <summary>Writes an absent record as null.</summary>
    public static void WriteRecord(this Utf8JsonWriter writer, string name, WireRecord? record)
    {
        writer.WritePropertyName(name);
        if (record is null) writer.WriteNullValue();
        else record.WriteObject(writer);
    }

    /// <summary>Leaves an absent list out of the body.</summary>
    public static void WriteList<T>(this Utf8JsonWriter writer, string name, T[]? values)
    {
        if (values is null) return;

        writer.WritePropertyName(name);
        JsonMapper.WriteObject(writer, values);
    }
}
