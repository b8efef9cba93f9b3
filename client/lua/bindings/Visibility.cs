using System.Collections;
using System.Reflection;
using Google.Protobuf;

namespace Client.Lua;

/// <summary>Which classes and members scripts may see.</summary>
internal static class Visibility
{
    /// <summary>What the game keeps to itself: for each class the names of its members.</summary>
    private static readonly Dictionary<string, string[]> Hidden = LuaVm.OwnLines("hidden_members.txt")
        .Select(line => line.Split(": "))
        .ToDictionary(parts => parts[0], parts => parts[1].Split(", "));

    private static readonly Assembly[] Ours = [typeof(Visibility).Assembly, typeof(Node).Assembly, typeof(Rpc).Assembly];

    /// <summary>
    /// A script can get hold of any object by way of others, so most of the platform is closed: from an object's type it is
    /// one step to files and programs.
    /// </summary>
    public static bool IsOpen(Type type) =>
        Ours.Contains(type.Assembly) || type.IsEnum || type.IsArray || typeof(Delegate).IsAssignableFrom(type)
        || typeof(IMessage).IsAssignableFrom(type) || type == typeof(DateTime) || type == typeof(TimeSpan)
        || type.Namespace == "System.Numerics" || (type.Namespace ?? "").StartsWith("System.Collections", StringComparison.Ordinal)
        || (type.Namespace == "Google.Protobuf.Collections" && typeof(IEnumerable).IsAssignableFrom(type));

    /// <summary>A member that a class hides stays hidden where others override it. Callbacks can only be called: they could be made of hidden members, too.</summary>
    public static bool IsOpen(MemberInfo member)
    {
        if (member.IsDefined(typeof(ObsoleteAttribute)) || member.DeclaringType == typeof(Delegate))
            return false;

        for (var type = member.DeclaringType; type != null; type = type.BaseType)
        {
            if (Hidden.TryGetValue(type.Name.Split('`')[0], out var names) && names.Contains(member is ConstructorInfo ? "New" : member.Name))
                return false;
        }

        return true;
    }
}
