/*
 * Clones a node tree in two passes that share one map from originals to twins. CopyTree makes the
 * twins of nodes and components, then FillComponents copies the saved fields and looks up each
 * engine reference in the map. The map must be complete before the second pass, since a field may
 * point anywhere in the tree.
 */
using System.Collections;

namespace Tomoshibi.Engine;

/// <summary>Copies trees: settings are copied, references inside the tree point into the copy, others stay as they are.</summary>
sealed class NodeCopier
{
    readonly Dictionary<EngineObject, EngineObject> _copies = [];

    public static Node Copy(Node original, Node? parent, Action<Node>? prepare)
    {
        var copier = new NodeCopier();
        var copy = Templates.Build(() =>
        {
            var root = copier.CopyTree(original);
            copier.FillComponents(original);
            return root;
        });
        copy.Name += "(Clone)";
        // Runs once the fields are filled but before the copy joins a parent or scene, so changes
        // made here precede its waking.
        prepare?.Invoke(copy);
        return Templates.BringToLife(copy, parent);
    }

    Node CopyTree(Node original)
    {
        var copy = original.MakeTwin();
        _copies[original] = copy;
        foreach (var component in original.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            copy.Components.Add(twin);
            _copies[component] = twin;
        }

        foreach (var child in original.Children) copy.Children.Add(CopyTree(child));
        return copy;
    }

    void FillComponents(Node original)
    {
        foreach (var component in original.Components) CopyFields(component, _copies[component]);
        foreach (var child in original.Children) FillComponents(child);
    }

    void CopyFields(object from, object to)
    {
        foreach (var field in SavedFields.Of(from.GetType())) field.SetValue(to, CopyValue(field.GetValue(from)));
    }

    /// <summary>
    /// The order of cases matters: an array is also an IList, but has no parameterless constructor
    /// and a fixed size, so CopyList would fail on it. An engine object outside the tree isn't in
    /// the map and stays shared.
    /// </summary>
    object? CopyValue(object? value) => value switch
    {
        null or string => value,
        EngineObject known => _copies.GetValueOrDefault(known, known),
        Delegate binding => CopyBinding(binding),
        Array array => CopyArray(array),
        IList list => CopyList(list),
        ValueType plain => IsSaved(plain) ? CopyRecord(plain) : plain,
        _ => IsSaved(value) ? CopyRecord(value)
            : throw new InvalidOperationException($"A template's field holds a {value.GetType()}, which its copies would share: mark the type [Saved]."),
    };

    /// <summary>
    /// A handler bound to a component of the tree moves to its twin; one with a static method or
    /// closure is shared.
    /// </summary>
    Delegate CopyBinding(Delegate binding) =>
        binding.Target is EngineObject target && _copies.TryGetValue(target, out var twin)
            ? Delegate.CreateDelegate(binding.GetType(), twin, binding.Method)
            : binding;

    Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        if (array.GetType().GetElementType()!.IsPrimitive) return copy;

        for (var i = 0; i < copy.Length; i++) copy.SetValue(CopyValue(array.GetValue(i)), i);
        return copy;
    }

    IList CopyList(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(CopyValue(item));
        return copy;
    }

    /// <summary>
    /// A struct arrives boxed, so the field writes land in the very box that is returned. Records
    /// aren't in the map: one held by two fields becomes two copies.
    /// </summary>
    object CopyRecord(object record)
    {
        var copy = Activator.CreateInstance(record.GetType(), nonPublic: true)!;
        CopyFields(record, copy);
        return copy;
    }

    static bool IsSaved(object value) => value.GetType().IsDefined(typeof(SavedAttribute), inherit: true);
}
