/*
 * Searches an assembly by reflection for static methods that carry a given attribute, which Scenes
 * and Templates turn into registered delegates.
 */
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>Finds the methods that build templates and scenes.</summary>
static class Builders
{
    const BindingFlags Members = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// The query is lazy: types are read while the caller enumerates. Generic definitions are left
    /// out.
    /// </summary>
    public static IEnumerable<(MethodInfo Method, T Attribute)> In<T>(Assembly assembly) where T : Attribute =>
        from type in assembly.GetTypes()
        where !type.IsGenericTypeDefinition
        from method in type.GetMethods(Members)
        from attribute in method.GetCustomAttributes<T>()
        select (method, attribute);
}
