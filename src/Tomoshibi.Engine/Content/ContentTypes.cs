using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>
/// The types that content may name: components, assets and records marked <see cref="SavedAttribute"/> of the registered
/// programs. Content comes from outside; nothing else is ever made from it.
/// </summary>
public static class ContentTypes
{
    static readonly ConcurrentDictionary<string, Type> s_types = new();

    static ContentTypes() => RegisterFrom(typeof(ContentTypes).Assembly);

    public static void RegisterFrom(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (IsContent(type)) s_types[NameOf(type)] = type;
    }

    public static Type? Find(string name) => s_types.GetValueOrDefault(name);

    internal static string NameOf(Type type) => type.FullName!;

    internal static bool IsRegistered(Type type) => Find(NameOf(type)) == type;

    static bool IsContent(Type type) => !type.IsAbstract && !type.IsGenericTypeDefinition
        && (type.IsAssignableTo(typeof(EngineObject)) || type.IsDefined(typeof(SavedAttribute)));
}
