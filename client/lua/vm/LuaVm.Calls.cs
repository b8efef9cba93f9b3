using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static Client.Lua.LuaApi;

namespace Client.Lua;

/// <summary>An operation for scripts. It gets the number of arguments on the stack, and returns how many results it has pushed.</summary>
public delegate int LuaCall(LuaVm vm, int count);

public sealed unsafe partial class LuaVm
{
    private const int PlacesForSure = 16;

    private readonly List<LuaCall> _calls = [];
    private readonly ConcurrentQueue<int> _released = new();
    private readonly int _failed;

    /// <summary>Pushes an operation. What it throws is raised as an error of the script that called it.</summary>
    public void PushFunction(LuaCall call)
    {
        lua_rawgeti(_state, REGISTRY, _wrap);
        PushBare(call);
        Check(lua_pcall(_state, 1, 1, 0));
    }

    /// <summary>Calls a global function, unless the scripts have none of that name.</summary>
    /// <exception cref="LuaException"/>
    public bool TryCall<T>(string function, ReadOnlySpan<object?> arguments, out T? result)
    {
        result = default;
        int top = Prepare();
        Push(function);
        lua_rawget(_state, GLOBALS);
        if (lua_type(_state, -1) != LuaType.Function)
        {
            lua_settop(_state, top);
            return false;
        }

        result = CallPushed<T>(top, arguments);
        return true;
    }

    /// <summary>The global function of a name. A missing one is reported.</summary>
    public LuaFunction? Function(string name)
    {
        Push(name);
        lua_rawget(_state, GLOBALS);
        var found = Read(-1) as LuaFunction;
        lua_settop(_state, -2);
        if (found is null)
            Log.Warning($"The scripts have no function {name}.");
        return found;
    }

    internal T? Call<T>(LuaFunction function, ReadOnlySpan<object?> arguments)
    {
        int top = Prepare();
        lua_rawgeti(_state, REGISTRY, function.Number);
        return CallPushed<T>(top, arguments);
    }

    internal void Run(LuaFunction function, ReadOnlySpan<double> arguments)
    {
        int top = Prepare();
        lua_rawgeti(_state, REGISTRY, function.Number);
        foreach (double argument in arguments)
            lua_pushnumber(_state, argument);
        Finish(top, arguments.Length, 0);
        lua_settop(_state, top);
    }

    internal void Release(int number)
    {
        if (_state != 0)
            luaL_unref(_state, REGISTRY, number);
    }

    /// <summary>May be called from any thread.</summary>
    internal void ReleaseLater(int number) => _released.Enqueue(number);

    /// <summary>Pushes an operation whose failure comes as a result, for scripts that know how to tell.</summary>
    private void PushBare(LuaCall call)
    {
        _calls.Add(call);
        lua_pushnumber(_state, _calls.Count - 1);
        lua_pushcclosure(_state, (nint)(delegate* unmanaged[Cdecl]<nint, int>)&Dispatch, 1);
    }

    /// <summary>
    /// All calls of scripts arrive here. No exception may leave it, and no function of the engine that raises errors may be
    /// called within: both would end the program.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Dispatch(nint state)
    {
        const int ownValue = GLOBALS - 1;
        var vm = _current!;
        nint caller = vm._state;
        vm._state = state;
        try
        {
            return vm._calls[(int)lua_tonumber(state, ownValue)](vm, lua_gettop(state));
        }
        catch (Exception e)
        {
            return vm.Fail(e is TargetInvocationException { InnerException: { } cause } ? cause : e);
        }
        finally
        {
            vm._state = caller;
        }
    }

    private int Fail(Exception fault)
    {
        // The message of a script's own error names its place already.
        int blamed = fault is LuaException ? 0 : 2;
        lua_settop(_state, 0);
        lua_rawgeti(_state, REGISTRY, _failed);
        Push(fault.Message);
        lua_pushnumber(_state, blamed);
        return 3;
    }

    /// <summary>Begins a call; what is on the stack so far stays.</summary>
    private int Prepare()
    {
        int top = lua_gettop(_state);
        lua_rawgeti(_state, REGISTRY, _trace);
        return top;
    }

    private T? CallPushed<T>(int top, ReadOnlySpan<object?> arguments)
    {
        if (arguments.Length > PlacesForSure && lua_checkstack(_state, arguments.Length) == 0)
            throw new LuaException("too many arguments");

        foreach (var argument in arguments)
            Push(argument);
        return Finish<T>(top, arguments.Length);
    }

    private T? Finish<T>(int top, int arguments)
    {
        Finish(top, arguments, 1);
        try
        {
            return lua_type(_state, -1) == LuaType.Nil ? default : Arguments.Read<T>(this, lua_gettop(_state));
        }
        finally
        {
            lua_settop(_state, top);
        }
    }

    private void Finish(int top, int arguments, int results)
    {
        if (lua_pcall(_state, arguments, results, top + 1) == 0)
            return;

        var message = TextAt(-1) ?? "a script failed with a value that is no text";
        lua_settop(_state, top);
        throw new LuaException(message);
    }
}
