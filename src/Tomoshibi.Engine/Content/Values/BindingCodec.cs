/*
 * Stores a delegate as a reference to its target component and the method's name. Write and Read
 * both look the name up through Handlers.Find: Write refuses a method that isn't found there,
 * while Read logs a warning and gives null.
 */
namespace Tomoshibi.Engine;

/// <summary>
/// Bindings of events to methods of components. Only <see cref="HandlerAttribute">handlers</see> can be bound: what
/// content names must never reach anything else.
/// </summary>
sealed class BindingCodec(Type type) : ValueCodec
{
    public override string Signature => "()";

    public override void Write(object? value, AssetWriter output)
    {
        if (value is null)
        {
            output.Reference(null);
            return;
        }

        if (value is not Delegate { Target: Component target } binding)
            throw new ContentException("Only methods of components can be bound.");
        // Compares the method itself, not just its name, so an overload that Find doesn't return
        // is refused.
        if (Handlers.Find(target.GetType(), binding.Method.Name) != binding.Method)
            throw new ContentException($"{target.GetType().Name}.{binding.Method.Name} is bound and must be a [Handler].");

        output.Reference(target);
        output.Bytes.Text(binding.Method.Name);
    }

    public override object? Read(AssetReader input)
    {
        if (input.Reference() is not { } target) return null;

        var name = input.Bytes.Text();
        // A handler whose parameters don't fit the delegate type gives null here instead of an
        // exception, and ends in the same warning as an unknown name.
        var binding = Handlers.Find(target.GetType(), name) is { } method
            ? Delegate.CreateDelegate(type, target, method, throwOnBindFailure: false)
            : null;
        if (binding is null) Log.Warning($"{input.Name}: no handler \"{name}\" to bind.");
        return binding;
    }
}
