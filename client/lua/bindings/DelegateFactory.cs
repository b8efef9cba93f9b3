using System.Reflection;

namespace Client.Lua;

/// <summary>
/// Lets functions of scripts stand for the game's callbacks. The same function always gives equal callbacks, so that what
/// was added to a list of them can be taken out again.
/// </summary>
internal sealed class DelegateFactory(LuaVm vm)
{
    private readonly Dictionary<(nint Function, nint Self), WeakReference<LuaTarget>> _targets = [];
    private int _pruneAt = 256;

    /// <summary>Without a function the callback does nothing.</summary>
    public Delegate CreateDelegate(Type type, LuaFunction? function, LuaTable? self = null)
    {
        if (function is null)
            return Arguments.Nobody(type);

        var target = Target(function, self);
        if (type == typeof(ScriptFunction))
            return new ScriptFunction(target.Call);

        var shape = type.GetMethod("Invoke")!;
        var parameters = shape.GetParameters().Select(p => p.ParameterType).ToArray();
        var call = typeof(LuaTarget).GetMethod("Call" + parameters.Length);
        if (call is null || shape.ReturnType != typeof(void))
            throw new NotSupportedException($"Delegate {type.Name} not register");
        return Delegate.CreateDelegate(type, target, parameters.Length == 0 ? call : call.MakeGenericMethod(parameters));
    }

    /// <summary>The callbacks without the one made for a function.</summary>
    public Delegate? RemoveDelegate(Delegate from, LuaFunction function) =>
        Delegate.Remove(from, CreateDelegate(from.GetType(), function));

    private LuaTarget Target(LuaFunction function, LuaTable? self)
    {
        var key = (function.Address, self?.Address ?? 0);
        if (_targets.TryGetValue(key, out var known) && known.TryGetTarget(out var target) && target.Function.Vm == vm)
            return target;

        target = new(function, self);
        _targets[key] = new(target);
        if (_targets.Count > _pruneAt)
            Prune();
        return target;
    }

    private void Prune()
    {
        foreach (var (key, target) in _targets)
        {
            if (!target.TryGetTarget(out _))
                _targets.Remove(key);
        }

        _pruneAt = Math.Max(256, _targets.Count * 2);
    }
}
