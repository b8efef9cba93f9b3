/*
 * Delivers a message by reflection: Deliver looks up the receiving method through Find once per
 * combination of component class, name and argument type, then invokes it from the cache.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Finds the operation that takes a message, by name and by what is sent along.</summary>
internal static class Messages
{
    /// <summary>
    /// A null value is kept too, so a class without a receiver is searched only once per key.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string, Type?), MethodInfo?> Receivers = new();

    public static void Deliver(Component to, string name, object? argument)
    {
        var receiver = Receivers.GetOrAdd((to.GetType(), name, argument?.GetType()), static k => Find(k.Item1, k.Item2, k.Item3));
        receiver?.Invoke(to, receiver.GetParameters().Length == 0 ? null : [argument]);
    }

    private static MethodInfo? Find(Type type, string name, Type? argument)
    {
        var named = type.GetMember(name, MemberTypes.Method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Cast<MethodInfo>().ToArray();
        // A one-parameter method wins: 5 goes to Hit(int) before Hit(), which would drop it. A
        // null argument fits any single parameter.
        return named.FirstOrDefault(m => m.GetParameters() is [var one] && (argument is null || one.ParameterType.IsAssignableFrom(argument)))
            ?? named.FirstOrDefault(m => m.GetParameters().Length == 0);
    }
}
