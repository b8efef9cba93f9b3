/*
 * Lets a value be read and written as a Vector4 by the name of a component's field or property.
 * The public Find walks the node's components in order and takes the first whose type has a
 * fitting member. The private Find does the slow part, reflection and compiling, and its result is
 * kept by type and name, so later channels only call ready delegates.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>A number, switch, vector or colour that a component of the node has under the track's name, whatever the case.</summary>
internal sealed class MemberChannel(Component component, MemberChannel.Access access) : Channel
{
    /// <summary>
    /// Misses are stored as null too, so a type without the member isn't searched again. The key
    /// keeps the name's spelling: alpha and Alpha are two entries.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), Access?> Known = new();

    public override Vector4 Value
    {
        get => access.Get(component);
        set => access.Set(component, value);
    }

    /// <param name="name">"alpha", or "Sprite.alpha" where several components have one.</param>
    public static Channel? Find(Node node, string name)
    {
        // Without a dot this is -1, so the member name below starts at 0 and is the whole name. In
        // "Sprite.alpha" it is 6.
        int dot = name.IndexOf('.');
        string? className = dot < 0 ? null : name[..dot];
        foreach (var component in node.Components)
        {
            var type = component.GetType();
            // Unlike the member's name, the class name must match in case, and a base class's name
            // doesn't count.
            if (className != null && type.Name != className)
                continue;
            if (Known.GetOrAdd((type, name[(dot + 1)..]), static k => Find(k.Item1, k.Item2)) is { } access)
                return new MemberChannel(component, access);
        }

        return null;
    }

    private static Access? Find(Type type, string name)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.IgnoreCase;
        var member = type.GetMember(name, MemberTypes.Field | MemberTypes.Property, any)
            .FirstOrDefault(m => m is FieldInfo or PropertyInfo { CanRead: true, CanWrite: true });
        if (member is null)
            return null;

        var owner = Expression.Parameter(typeof(Component));
        var given = Expression.Parameter(typeof(Vector4));
        // The delegates accept any Component, hence the cast; the type in the key guarantees that
        // it fits.
        var place = Expression.MakeMemberAccess(Expression.Convert(owner, type), member);
        var read = typeof(Numbers).GetMethod("From", [place.Type]);
        // Found by the type's runtime name, so a float needs ToSingle. A type lacking either
        // conversion gives null, and the search goes on with the next component.
        var write = typeof(Numbers).GetMethod("To" + place.Type.Name, [typeof(Vector4)]);
        return read is null || write is null
            ? null
            : new(
                Expression.Lambda<Func<Component, Vector4>>(Expression.Call(read, place), owner).Compile(),
                Expression.Lambda<Action<Component, Vector4>>(Expression.Assign(place, Expression.Call(write, given)), owner, given).Compile());
    }

    internal sealed record Access(Func<Component, Vector4> Get, Action<Component, Vector4> Set);

    /// <summary>The kinds of values that clips can move.</summary>
    private static class Numbers
    {
        public static Vector4 From(float v) => new(v, 0, 0, 0);
        public static Vector4 From(int v) => new(v, 0, 0, 0);
        public static Vector4 From(bool v) => new(v ? 1 : 0, 0, 0, 0);
        public static Vector4 From(Vector2 v) => new(v, 0, 0);
        public static Vector4 From(Vector3 v) => new(v, 0);
        public static Vector4 From(Vector4 v) => v;
        public static Vector4 From(Color v) => v;

        public static float ToSingle(Vector4 v) => v.X;
        /// <summary>
        /// Rounds rather than cuts off, so 2.6 becomes 3; a half goes to the even neighbour, 2.5 to
        /// 2.
        /// </summary>
        public static int ToInt32(Vector4 v) => (int)MathF.Round(v.X);
        public static bool ToBoolean(Vector4 v) => v.X >= 0.5f;
        public static Vector2 ToVector2(Vector4 v) => new(v.X, v.Y);
        public static Vector3 ToVector3(Vector4 v) => new(v.X, v.Y, v.Z);
        public static Vector4 ToVector4(Vector4 v) => v;
        public static Color ToColor(Vector4 v) => (Color)v;
    }
}
