using System.Globalization;

namespace Client.Lua;

/// <summary>The game calls its scripts by the names of their global functions; objects of the scripts belong to components.</summary>
public partial class LuaScriptMgr
{
    private const int MostArguments = 9;

    /// <summary>Calls a global function of the scripts.</summary>
    /// <exception cref="LuaException"/>
    public virtual void CallLuaFunction(string funcName, params object?[] args) => Call<object>(funcName, args);

    /// <summary>The function's first result, or the type's empty value if there is no such function.</summary>
    /// <exception cref="LuaException"/>
    public virtual T? CallLuaFunction<T>(string funcName, params object?[] args) => Call<T>(funcName, args);

    /// <summary>Lets the scripts take part where they want to: a function that they don't have isn't missed.</summary>
    /// <returns>Whether they have it.</returns>
    /// <exception cref="LuaException"/>
    public static bool TryCall<T>(string funcName, out T? result, params ReadOnlySpan<object?> args)
    {
        result = default;
        return IsStarted && Instance is { } scripts && scripts.Vm.TryCall(funcName, args, out result);
    }

    /// <summary>Calls a function of the script object that is bound to a component.</summary>
    /// <exception cref="LuaException"/>
    public virtual void CallOjectLuaFunction(Component component, string funcName, params object?[] args) =>
        Call<object>("CallObject", [KeyOf(component), funcName, .. args]);

    /// <exception cref="LuaException"/>
    public virtual T? CallOjectLuaFunction<T>(Component component, string funcName, params object?[] args) =>
        Call<T>("CallObject", [KeyOf(component), funcName, .. args]);

    /// <summary>Calls an operation of the game's by its name, for scripts that choose it while they run.</summary>
    /// <exception cref="LuaException"/>
    internal object? CallMethod(object target, string name, LuaTable? arguments) =>
        DoString<LuaFunction>("return function(target, name, arguments) return target[name](target, unpack(arguments or {})) end")!.Call(target, name, arguments);

    /// <summary>Makes a component's script object.</summary>
    public void InstanceLuaObject(string luaClassName, Component component) =>
        CallLuaFunction("InstanceObject", luaClassName, KeyOf(component), component.Node, component);

    /// <summary>Runs a class's script, unless that was done.</summary>
    public void LoadLuaClass(string path) => CallLuaFunction("LoadClass", path);

    /// <summary>Loads a class and makes a component's object of it. Without the object the component goes on.</summary>
    internal void GiveObject(Component component, string module, string luaClassName)
    {
        try
        {
            LoadLuaClass($"{module}.{luaClassName}");
            InstanceLuaObject(luaClassName, component);
        }
        catch (LuaException e)
        {
            Log.Error($"{luaClassName} InitLuaAndAwake Catch exception {e.Report}");
        }
    }

    /// <summary>The component is gone. Scripts that want to let go of its object, and with it of its nodes, have a function for it.</summary>
    internal void ReleaseObject(Component component, Dictionary<string, Node>? nodes = null)
    {
        Vm.TryCall<object>("Release", [KeyOf(component)], out _);
        if (nodes is null)
            return;

        // The names stay, so that a script that still waits can ask whether its node is there.
        foreach (var name in nodes.Keys)
            nodes[name] = null!;
    }

    /// <summary>Under this name the scripts keep a component's object.</summary>
    internal static string KeyOf(Component component) => component.Id.ToString(CultureInfo.InvariantCulture);

    private T? Call<T>(string funcName, params ReadOnlySpan<object?> args)
    {
        if (args.Length > MostArguments)
            Log.Error("The number of parameters should not exceed 9.If necessary, add the corresponding method.");
        else if (Vm.TryCall<T>(funcName, args, out var result))
            return result;
        else
            Log.Error($"[{funcName}] method not found!!!");
        return default;
    }
}
