using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tomoshibi.Server;

/// <summary>The records as the server sends and stores them. What is null is left out: the client keeps what it has.</summary>
static class ServerJson
{
    static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsOnly } },
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static string Write(object value) => JsonSerializer.Serialize(value, s_options);

    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, s_options)!;

    /// <summary>Reads what an older server stored: a part that has another form now starts anew, the rest stays.</summary>
    public static T ReadStored<T>(string json)
    {
        var parts = JsonNode.Parse(json)!.AsObject();
        while (true)
        {
            try
            {
                return parts.Deserialize<T>(s_options)!;
            }
            catch (JsonException exception) when (exception.Path?.Split('.', '[') is [_, var part, ..] && parts.Remove(part))
            {
                Engine.Log.Error($"The stored \"{part}\" can't be read any more: {exception.Message}");
            }
        }
    }

    // A record's properties only say again what is in its fields.
    static void KeepFieldsOnly(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is PropertyInfo) type.Properties.RemoveAt(i);
    }
}
