/*
 * Stores a record as the name of its runtime type followed by its fields, and reads it back by
 * finding that type and handing a new instance to FieldTable.
 */
using System.Runtime.CompilerServices;

namespace Tomoshibi.Engine;

/// <summary>Objects marked <see cref="SavedAttribute"/>, field by field.</summary>
sealed class RecordCodec(Type type) : ValueCodec
{
    public override string Signature => type.Name;

    public override void Write(object? value, AssetWriter output)
    {
        output.TypeName(value?.GetType());
        if (value is not null) FieldTable.Of(value.GetType()).Write(value, output);
    }

    public override object? Read(AssetReader input)
    {
        // Records can hold records; a hostile file holds them without end.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var name = input.ReadName();
        if (name.Length == 0) return null;

        var actual = ContentTypes.Find(name);
        var record = type.IsAssignableFrom(actual) ? Activator.CreateInstance(actual!, nonPublic: true) : null;
        if (record is null) Log.Warning($"{input.Name}: \"{name}\" is no known {type.Name}.");
        // The fields follow the name in the stream whether or not a record could be made, so this
        // runs with null too.
        FieldTable.Read(record, input);
        return record;
    }
}
