using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The marked members of a class: what templates set and what copies take along.</summary>
internal sealed class Members
{
    private static readonly ConcurrentDictionary<Type, Members> Known = new();

    /// <summary>Made aside and ahead: what a template names is copied soon.</summary>
    private readonly Task<Action<object, object, NodeCopy>> _copy;

    private Members(Type type)
    {
        All = [.. Find(type)];
        _copy = Task.Run(() => MakeCopy(type, All));
    }

    /// <summary>Those of base classes come first.</summary>
    public Member[] All { get; }

    public static Members Of(Type type) => Known.GetOrAdd(type, static t => new(t));

    /// <summary>Small and capital letters only count when names differ in nothing else.</summary>
    public Member? Find(string name) =>
        Array.Find(All, m => m.Authored != null && m.Name == name)
        ?? Array.Find(All, m => m.Authored != null && m.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Gives one object the values of another; the copy under way knows the counterparts of what they refer to.</summary>
    public void Copy(object from, object to, NodeCopy copy) => _copy.Result(from, to, copy);

    private static IEnumerable<Member> Find(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var names = new HashSet<string>();
        var classes = new Stack<Type>();
        for (var t = type; t != null && t != typeof(object); t = t.BaseType)
            classes.Push(t);

        foreach (var info in classes.SelectMany(t => t.GetProperties(own).Concat<MemberInfo>(t.GetFields(own))))
        {
            if (info.GetCustomAttribute<CopiedAttribute>() is { } mark && names.Add(info.Name))
                yield return new(info, mark);
        }
    }

    private static Action<object, object, NodeCopy> MakeCopy(Type type, Member[] members)
    {
        var from = Expression.Parameter(typeof(object));
        var to = Expression.Parameter(typeof(object));
        var copy = Expression.Parameter(typeof(NodeCopy));
        var assignments = members.Where(m => m.Authored is not { Derived: true }).Select(m =>
        {
            Expression value = Expression.MakeMemberAccess(Expression.Convert(from, type), m.Info);
            if (NodeCopy.Changes(m.Type))
                value = Expression.Convert(Expression.Call(copy, nameof(NodeCopy.Of), null, Expression.Convert(value, typeof(object))), m.Type);
            // Unbox keeps the place of a record that is a struct; Convert would fill a copy of it.
            var owner = type.IsValueType ? Expression.Unbox(to, type) : Expression.Convert(to, type);
            return Expression.Assign(Expression.MakeMemberAccess(owner, m.Info), value);
        });
        var made = Expression.Lambda<Action<object, object, NodeCopy>>(Expression.Block([.. assignments, Expression.Empty()]), from, to, copy).Compile();
        RuntimeHelpers.PrepareDelegate(made);
        return made;
    }
}
