/*
 * Stores a field's value as a reference to an engine object and, on reading, keeps the target only
 * if it fits the field's type.
 */
namespace Tomoshibi.Engine;

/// <summary>Nodes and components of the same tree or of others, and assets.</summary>
sealed class ReferenceCodec(Type type) : ValueCodec
{
    public override string Signature => "→";

    public override void Write(object? value, AssetWriter output)
    {
        if (value is null) output.Bytes.Count(0);
        else if (value is EngineObject target) output.Reference(target);
        else throw new ContentException($"A {value.GetType().Name} in a field for {type.Name} can't be stored.");
    }

    public override object? Read(AssetReader input)
    {
        var target = input.Reference();
        // Null passes silently; a target of the wrong type is logged and becomes null.
        if (target is null || type.IsInstanceOfType(target)) return target;

        Log.Warning($"{input.Name}: {target} is no {type.Name}.");
        return null;
    }
}
