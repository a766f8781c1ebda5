/*
 * Calls methods of components by name, and only those marked with HandlerAttribute that take at
 * most one parameter. TryInvoke looks the name up in a table built by reflection and cached per
 * type, checks the argument and runs the method. What the handler throws is logged and goes no
 * further.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>Marks a method that may be called by name: names can come from downloaded content, so nothing else is reachable.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HandlerAttribute : Attribute;

/// <summary>Finds and calls handlers; each type is looked through once.</summary>
static class Handlers
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, Dictionary<string, MethodInfo>> s_handlers = new();

    public static MethodInfo? Find(Type type, string method) => s_handlers.GetOrAdd(type, Collect).GetValueOrDefault(method);

    /// <returns>Whether the component has such a handler.</returns>
    public static bool TryInvoke(Component target, string method, object? argument)
    {
        if (target.IsDestroyed || Find(target.GetType(), method) is not { } handler) return false;

        Invoke(handler, target, argument);
        // True means that a handler exists, even if it refused the argument or threw.
        return true;
    }

    static void Invoke(MethodInfo handler, Component target, object? argument)
    {
        var parameters = handler.GetParameters();
        // A handler without parameters is called whatever the argument is, which is then dropped.
        if (parameters.Length == 1 && !Fits(argument, parameters[0].ParameterType))
        {
            Log.Error($"{target}: \"{handler.Name}\" does not take {argument?.GetType().Name ?? "nothing"}.");
            return;
        }

        try
        {
            handler.Invoke(target, BindingFlags.DoNotWrapExceptions, null, parameters.Length == 0 ? [] : [argument], null);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>
    /// Null fits string and int? but not int; nothing is converted, so an int does not fit float.
    /// </summary>
    static bool Fits(object? argument, Type type) =>
        argument is null ? !type.IsValueType || Nullable.GetUnderlyingType(type) is not null : type.IsInstanceOfType(argument);

    static Dictionary<string, MethodInfo> Collect(Type type)
    {
        var handlers = new Dictionary<string, MethodInfo>();
        // Goes from the type itself up towards Component: private handlers of base classes are
        // found too, and TryAdd lets the most derived method of a name win.
        for (var level = type; level != typeof(Component) && level is not null; level = level.BaseType)
        {
            foreach (var method in level.GetMethods(Members))
            {
                if (method.GetParameters().Length <= 1 && method.GetCustomAttribute<HandlerAttribute>() is not null)
                    handlers.TryAdd(method.Name, method);
            }
        }

        return handlers;
    }
}
