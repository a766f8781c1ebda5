using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>The saved fields of a type with the way each is stored.</summary>
sealed class FieldTable
{
    static readonly ConcurrentDictionary<Type, FieldTable> s_tables = new();

    // In order, by name and kind: a field that changed its type is another field.
    readonly OrderedDictionary<string, (FieldInfo Field, ValueCodec Codec)> _fields = [];

    FieldTable(Type type)
    {
        foreach (var field in SavedFields.Of(type))
        {
            ContentException.At($"{type.Name}.{SavedFields.NameOf(field)}", () =>
            {
                var codec = ValueCodec.For(field.FieldType);
                var key = $"{SavedFields.NameOf(field)}:{codec.Signature}";
                // A private field can have the name of one in the base class.
                if (!_fields.TryAdd(key, (field, codec))) _fields.Add($"{key}@{field.DeclaringType!.Name}", (field, codec));
            });
        }
    }

    public bool IsEmpty => _fields.Count == 0;

    public static FieldTable Of(Type type) => s_tables.GetOrAdd(type, type => new FieldTable(type));

    public void Write(object record, AssetWriter output)
    {
        output.Bytes.Count(_fields.Count);
        foreach (var (key, (field, codec)) in _fields)
        {
            ContentException.At($"{record.GetType().Name}.{SavedFields.NameOf(field)}", () =>
            {
                var value = field.GetValue(record);
                if (value is null && IsRequired(field)) throw new ContentException("is required and missing.");

                output.Name(key);
                output.Bytes.Block(() => codec.Write(value, output));
            });
        }
    }

    /// <summary>Fills an object in; what it has no field for is skipped. Without an object all is.</summary>
    public static void Read(object? record, AssetReader input)
    {
        var fields = record is null ? null : Of(record.GetType())._fields;
        var count = input.Bytes.Count();
        for (var i = 0; i < count; i++)
        {
            var key = input.ReadName();
            var block = input.Bytes.Block();
            if (fields is null) continue;

            if (fields.TryGetValue(key, out var entry)) entry.Field.SetValue(record, entry.Codec.Read(input.Inside(block)));
            else Log.Warning($"{input.Name}: {record!.GetType().Name} has no field \"{key}\".");
        }
    }

    // What the code says can't be null.
    static bool IsRequired(FieldInfo field) =>
        !field.FieldType.IsValueType && new NullabilityInfoContext().Create(field).ReadState == NullabilityState.NotNull;
}
