using System.Reflection;
using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// Base of the records that travel to and from the game server. The public fields are named after the wire keys;
/// answers are read into them by name, and <see cref="WriteObject"/> writes them in the order of their declaration.
/// </summary>
public abstract class WireRecord
{
    public void WriteObject(Utf8JsonWriter writer)
    {
        writer.WriteStartObject();
        foreach (var field in GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            writer.WritePropertyName(field.Name);
            WriteValue(writer, field.FieldType, field.GetValue(this));
        }
        writer.WriteEndObject();
    }

    // The server tells "no elements" from "no record": an absent array goes out as [], anything else absent as null.
    static void WriteValue(Utf8JsonWriter writer, Type type, object? value)
    {
        if (type.IsArray)
        {
            writer.WriteStartArray();
            foreach (var element in (Array?)value ?? Array.Empty<object>())
                WriteValue(writer, type.GetElementType()!, element);
            writer.WriteEndArray();
        }
        else if (value is WireRecord record)
            record.WriteObject(writer);
        else if (type.IsEnum)
            writer.WriteNumberValue(Convert.ToInt32(value));
        else
            JsonSerializer.Serialize(writer, value, type);
    }
}
