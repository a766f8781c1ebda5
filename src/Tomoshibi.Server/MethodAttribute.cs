using System.Reflection;

namespace Tomoshibi.Server;

/// <summary>Marks a static method that answers the calls of one path: <c>Response Name(Call call)</c>.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class MethodAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>All marked methods, by path.</summary>
    public static Dictionary<string, Func<Call, Response>> FindAll() => (
        from type in Assembly.GetExecutingAssembly().GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        let attribute = method.GetCustomAttribute<MethodAttribute>()
        where attribute is not null
        select (attribute.Path, Answer: method.CreateDelegate<Func<Call, Response>>()))
        .ToDictionary(found => found.Path, found => found.Answer);
}
