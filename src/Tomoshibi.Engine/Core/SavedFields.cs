using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>The fields of a type that make up its settings: what copies and content bundles carry.</summary>
static class SavedFields
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> s_fields = new();

    public static FieldInfo[] Of(Type type) => s_fields.GetOrAdd(type, Collect);

    /// <summary>The name under which a field is stored: that of its property for <c>[field: Saved]</c>.</summary>
    public static string NameOf(FieldInfo field) =>
        field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    static FieldInfo[] Collect(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level is not null && level != typeof(EngineObject); level = level.BaseType)
            fields.InsertRange(0, level.GetFields(Members).Where(IsSaved));
        return [.. fields];
    }

    static bool IsSaved(FieldInfo field) => field.IsPublic
        ? !field.IsInitOnly && !field.IsDefined(typeof(NotSavedAttribute))
        : field.IsDefined(typeof(SavedAttribute));
}
