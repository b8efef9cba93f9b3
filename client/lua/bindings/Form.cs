using System.Reflection;

namespace Client.Lua;

/// <summary>
/// One way to call a method: with so many arguments of these types. What a method hands back through its parameters follows
/// its result.
/// </summary>
internal sealed class Form
{
    /// <summary>Calls after which one made for the method's types is worth its while.</summary>
    private const int Often = 300;

    private readonly MethodBase _base;
    private readonly string _name;
    private readonly MethodInvoker? _method;
    private readonly ConstructorInvoker? _constructor;
    private readonly bool _onObject;

    /// <summary>What must stand before the arguments of a class's method that is called through an object.</summary>
    private readonly Type? _through;
    private readonly int _first;
    private readonly bool _answers;
    private readonly object?[] _defaults;
    private readonly Type[] _types;
    private readonly Func<LuaVm, int, object?>[] _readers;

    /// <summary>Where the arguments go among the parameters.</summary>
    private readonly int[] _places;
    private readonly int[] _returned;

    /// <summary>The arguments that are lists which the method may fill.</summary>
    private readonly int[] _lent;

    /// <summary>The list that those that follow make, if there may be any number.</summary>
    private readonly Type? _more;

    /// <summary>A list may stand for all of those. Not for what goes on to another script, which may want the list itself.</summary>
    private readonly bool _asList;

    private int _calls;
    private LuaCall? _typed;

    private Form(MethodBase method, ParameterInfo[] passed, bool throughObject)
    {
        var all = method.GetParameters();
        _base = method;
        string? property = method.IsSpecialName && method.Name is ['g' or 's', 'e', 't', '_', .. var rest] ? rest : null;
        _name = property ?? method.Name;
        _method = method is MethodInfo info ? MethodInvoker.Create(info) : null;
        _constructor = method is ConstructorInfo maker ? ConstructorInvoker.Create(maker) : null;
        _onObject = _method != null && !method.IsStatic;
        _through = throughObject ? method.DeclaringType : null;
        // Properties of a class are asked for with nothing in the object's place.
        _first = _onObject || throughObject || property != null ? 2 : 1;
        _answers = method is not MethodInfo { ReturnType: var type } || type != typeof(void);
        _defaults = [.. all.Select(p => p.HasDefaultValue ? p.DefaultValue : null)];
        _more = all is [.., var last] && last.IsDefined(typeof(ParamArrayAttribute)) ? last.ParameterType : null;
        _asList = !typeof(NLuaWidgetBase).IsAssignableFrom(method.DeclaringType);
        _types = [.. passed.Select(p => p.ParameterType.IsByRef ? p.ParameterType.GetElementType()! : p.ParameterType)];
        _readers = [.. passed.Select(Arguments.For)];
        _places = [.. passed.Select(p => p.Position)];
        _lent = property != null ? [] : [.. Enumerable.Range(0, _types.Length).Where(i => ListArgument.CanBeFilled(_types[i]))];
        _returned = [.. all.Where(p => p.ParameterType.IsByRef && !p.IsIn).Select(p => p.Position)];
    }

    /// <summary>Any number of arguments can follow, so their count doesn't tell whether these are meant.</summary>
    public bool HasMore => _more != null;

    /// <summary>It hands something back besides its result.</summary>
    public bool HasMany => _returned.Length > 0;

    /// <summary>Optional parameters may be left out from the end, which gives a method several forms.</summary>
    /// <param name="throughObject">For a method of the class itself: a script that has an object can't see which methods need it.</param>
    public static IEnumerable<Form> Of(MethodBase method, bool throughObject = false)
    {
        var passed = method.GetParameters().Where(p => !p.IsOut && !p.IsDefined(typeof(ParamArrayAttribute))).ToArray();
        for (int count = passed.Count(p => !p.IsOptional); count <= passed.Length; count++)
            yield return new(method, passed[..count], throughObject);
    }

    public bool Takes(int count) => _more is null ? count == _first - 1 + _types.Length : count >= _first - 1 + _types.Length;

    public bool Fits(LuaVm vm)
    {
        if (_through != null && !_through.IsInstanceOfType(vm.Object(1)))
            return false;

        for (int i = 0; i < _types.Length; i++)
        {
            if (!Arguments.Fits(vm, _first + i, _types[i]))
                return false;
        }

        return true;
    }

    public int Call(LuaVm vm, int count)
    {
        if (_typed != null)
            return _typed(vm, count);
        if (++_calls == Often && _returned.Length == 0 && _lent.Length == 0 && _more is null)
            Task.Run(() => _typed = TypedCall.Make(_base, _name, _first, _places, _readers, _defaults));

        var values = (object?[])_defaults.Clone();
        for (int i = 0; i < _readers.Length; i++)
            values[_places[i]] = _readers[i](vm, _first + i);
        if (_more != null)
            values[^1] = ReadMore(vm, _first + _readers.Length, count);

        var result = _constructor != null ? _constructor.Invoke(values.AsSpan())
            : _method!.Invoke(_onObject ? Members.Self(vm, _name) : null, values.AsSpan());
        foreach (int i in _lent)
            ListArgument.GiveBack(vm, _first + i, values[_places[i]]);
        if (_answers)
            vm.Push(result);
        foreach (int place in _returned)
            vm.Push(values[place]);
        return (_answers ? 1 : 0) + _returned.Length;
    }

    private Array ReadMore(LuaVm vm, int from, int to)
    {
        if (_asList && from == to && vm.Type(from) != LuaType.Nil && Arguments.Fits(vm, from, _more!))
            return (Array)Arguments.For(_more!)(vm, from)!;

        var element = _more!.GetElementType()!;
        var read = Arguments.For(element);
        var values = Array.CreateInstance(element, to - from + 1);
        for (int i = 0; i < values.Length; i++)
            values.SetValue(read(vm, from + i), i);
        return values;
    }
}
