/*
 * Lists what the classes open to Lua ask for that a script could not supply. The constructor's Lua
 * code gathers those classes in a global table and defines two helpers, which the test calls by
 * index to collect the visible members. Reached turns the members into the types the game hands
 * out, and Wanted gives the types a member asks for. Whatever neither the game's own list nor
 * Reached covers is tried by CanMake with real Lua expressions, so the test fails with one line
 * for each member and type left over.
 */
using System.Collections;
using System.Reflection;
using Google.Protobuf;

namespace Client.Tests.Lua;

public sealed class ScriptReachTests : IDisposable
{
    /// <summary>
    /// Non-public members stay out. Inherited instance members come along, but static ones of a
    /// base class don't, as FlattenHierarchy isn't set.
    /// </summary>
    private const BindingFlags Anything = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>What only the game itself has: who fights, lines of tables, and parts of its machinery.</summary>
    private static readonly Type[] OfTheGame =
    [
        typeof(NActor), typeof(NActionObj), typeof(NAPVPState), typeof(NCSVElement), typeof(NetMessage), typeof(AppleAccount), typeof(ICanvas),
        typeof(LabelMesh), typeof(RichTextItem), typeof(TimeZoneInfo), typeof(IEnumerator), typeof(IMessage),
        typeof(Func<string, string>), typeof(IDictionary), typeof(NRpcParams),
    ];

    /// <summary>One value of each kind that a script can write down.</summary>
    private static readonly string[] Written = ["1", "'1'", "true", "{}", "function() end", "ObjectList.New()", "Vector3.New(1, 2, 3)", "Vector2.New(1, 2)"];

    private readonly ScriptHost _host = new();
    /// <summary>
    /// Answers of CanMake by type, because one new question can run up to eight scripts.
    /// </summary>
    private readonly Dictionary<Type, bool> _made = [];

    /// <summary>
    /// A global counts as a class if getmetatable gives a string, which Lua does when the metatable
    /// has a string in its __metatable field. The list is filled once, so an index means the same
    /// class in both helpers. A lookup that raises an error still counts as seen, since the name
    /// exists there; just a plain nil means that scripts don't see it.
    /// </summary>
    public ScriptReachTests() => _host.Scripts.DoString("""
        classes = {}
        for _, value in pairs(_G) do
          if type(value) == 'table' and type(getmetatable(value)) == 'string' then classes[#classes + 1] = value end
        end
        function typeof(i) return classes[i] and classes[i].GetClassType() end
        function sees(i, name)
          local fine, value = pcall(function() return classes[i][name] end)
          return not fine or value ~= nil
        end
        """);

    public void Dispose() => _host.Dispose();

    /// <summary>A method is of no use to scripts if it wants something that they can neither write down nor get from the game.</summary>
    [Fact]
    public void Scripts_can_give_every_method_what_it_wants()
    {
        var members = new List<MemberInfo>();
        // Lua counts from 1. Past the end typeof gives nil, which is no Type, and that ends the
        // loop.
        for (int i = 1; _host.Scripts.CallLuaFunction<object>("typeof", i) is Type type; i++)
            members.AddRange(type.GetMembers(Anything).Where(member => IsMeant(member) && _host.Scripts.CallLuaFunction<bool>("sees", i, member.Name)));
        // If the loop ended early, few members would be checked and the test would pass without
        // having shown anything.
        Assert.True(members.Count > 5000, $"only {members.Count} members");

        var given = Reached(members);
        // The cheap checks come first and CanMake, which runs scripts, last. The two type checks
        // go in opposite directions: a wanted type may derive from one of the game's, while a type
        // handed out may derive from the wanted one.
        string[] useless = [.. (from member in members
                      from wanted in Wanted(member)
                      where !Array.Exists(OfTheGame, type => type.IsAssignableFrom(wanted))
                      where !given.Any(wanted.IsAssignableFrom) && !CanMake(wanted)
                      select $"{member.DeclaringType!.Name}.{member.Name} wants {wanted}").Distinct()];
        Assert.True(useless.Length == 0, string.Join('\n', useless));
    }

    /// <summary>Rows of tables are there to be read, and callbacks to be called.</summary>
    private static bool IsMeant(MemberInfo member) =>
        member is MethodInfo { IsSpecialName: false, IsGenericMethod: false } or PropertyInfo && member.DeclaringType is { } type
        && type.Assembly != typeof(object).Assembly && !typeof(Delegate).IsAssignableFrom(type);

    /// <summary>
    /// Out, optional and by-ref-like parameters ask nothing of a script. A property asks for its
    /// own type if its setter is public, except on rows, which derive from NDataElement.
    /// </summary>
    private static IEnumerable<Type> Wanted(MemberInfo member) => member switch
    {
        MethodInfo method => method.GetParameters().Where(static p => !p.IsOut && !p.IsOptional && !p.ParameterType.IsByRefLike).Select(static p => Bare(p.ParameterType)),
        PropertyInfo { SetMethod.IsPublic: true } property when !typeof(NDataElement).IsAssignableFrom(property.DeclaringType) => [Bare(property.PropertyType)],
        _ => [],
    };

    /// <summary>All that the game hands out, also by way of other objects. Lists don't count: scripts want to fill their own.</summary>
    private static HashSet<Type> Reached(IEnumerable<MemberInfo> members)
    {
        var reached = new HashSet<Type>();
        var open = new Queue<MemberInfo>(members);
        // A type's members are queued when it is first added to the set, so types that refer to
        // each other don't keep the loop going.
        while (open.TryDequeue(out var member))
        {
            // What a callback receives is handed out too: a method that takes an Action<Foo> gives
            // the script a Foo.
            Type[] results = member switch
            {
                MethodInfo method => [method.ReturnType, .. method.GetParameters().SelectMany(static p => Heard(p.ParameterType))],
                PropertyInfo property => [property.PropertyType],
                _ => [],
            };
            // A generic type is replaced by its arguments and an array by its element, one level
            // deep: List<Foo> gives Foo, but Dictionary<int, List<Foo>> gives int and List<Foo>,
            // and the next check drops the latter.
            foreach (var result in results.SelectMany(static type => type.IsGenericType ? type.GetGenericArguments() : [type.IsArray ? type.GetElementType()! : Bare(type)]))
            {
                // This drops string as well, since it is enumerable; CanMake can still find it
                // through the written values.
                if (!typeof(IEnumerable).IsAssignableFrom(result) && result != typeof(object) && reached.Add(result))
                    Array.ForEach(result.GetMembers(Anything).Where(IsMeant).ToArray(), open.Enqueue);
            }
        }

        return reached;
    }

    private static IEnumerable<Type> Heard(Type callback) =>
        typeof(Delegate).IsAssignableFrom(callback) && callback.GetMethod("Invoke") is { } call ? call.GetParameters().Select(static p => p.ParameterType) : [];

    /// <summary>
    /// Turns ref int into int and int? into int, so that both are compared as the plain type.
    /// </summary>
    private static Type Bare(Type type) => type.IsByRef ? type.GetElementType()! : Nullable.GetUnderlyingType(type) ?? type;

    private bool CanMake(Type type)
    {
        if (_made.TryGetValue(type, out bool known))
            return known;

        // Single throws unless exactly one generic DoString exists, so another overload of that
        // kind would have to be told apart here.
        var run = typeof(LuaScriptMgr).GetMethods().Single(static m => m is { Name: "DoString", IsGenericMethod: true }).MakeGenericMethod(type);
        // Stops at the first expression that converts to the type. A null result counts as a
        // failure.
        return _made[type] = Array.Exists(Written, value =>
        {
            // Reflection wraps what the called method throws in TargetInvocationException, so a
            // failed script or conversion means no, while a wrong call by this code still
            // surfaces.
            try
            {
                return run.Invoke(_host.Scripts, [$"return {value}", "value"]) != null;
            }
            catch (TargetInvocationException)
            {
                return false;
            }
        });
    }
}
