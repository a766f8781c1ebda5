using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Tomoshibi;

/// <summary>
/// Records to JSON and back, for the server, the local files and the stored settings alike: a record's public fields
/// by their exact names, base class first, in the order they are declared. Unknown members are skipped, missing ones
/// keep the record's own defaults, a missing list is written as an empty one.
/// </summary>
public static class JsonMapper
{
    /// <summary>For writers that build a text around the records, such as the body of a request.</summary>
    public static readonly JsonWriterOptions WriterOptions = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = WriterOptions.Encoder,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsInOrder } },
        Converters =
        {
            new JsonInt(), new JsonLong(), new JsonBool(), new JsonFloat(), new JsonDouble(), new JsonText(),
            new JsonVector3(), new JsonQuaternion(),
        },
    };

    public static string ToJson<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <exception cref="JsonException">The text is no JSON, or not that of a <typeparamref name="T"/>.</exception>
    public static T? FromJson<T>(string json) => JsonSerializer.Deserialize<T>(json, Options);

    /// <summary>Writes a record, or null, as the next value of a larger text.</summary>
    public static void WriteObject<T>(Utf8JsonWriter writer, T value) => JsonSerializer.Serialize(writer, value, Options);

    static void KeepFieldsInOrder(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;

        var fields = type.Properties.Where(p => p.AttributeProvider is FieldInfo).OrderBy(Depth).ToArray();
        type.Properties.Clear();
        foreach (var field in fields)
        {
            if (IsList(field.PropertyType) && field.Get is { } get)
                field.Get = record => OrEmpty(get(record), field.PropertyType);
            type.Properties.Add(field);
        }
    }

    static int Depth(JsonPropertyInfo field)
    {
        var depth = 0;
        for (var type = ((FieldInfo)field.AttributeProvider!).DeclaringType; type is not null; type = type.BaseType) depth++;
        return depth;
    }

    static bool IsList(Type type) =>
        type.IsArray || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    static object OrEmpty(object? list, Type type)
    {
        if (!type.IsArray) return list ?? Activator.CreateInstance(type)!;

        var element = type.GetElementType()!;
        if (list is null) return Array.CreateInstance(element, 0);
        if (!element.IsArray) return list;

        var rows = (Array)((Array)list).Clone();
        for (var i = 0; i < rows.Length; i++) rows.SetValue(OrEmpty(rows.GetValue(i), element), i);
        return rows;
    }
}
