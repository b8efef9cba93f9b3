namespace Client.Lua;

/// <summary>The game's way into its scripts. Without a host no script runs, and whoever calls one goes on without an answer.</summary>
public abstract class LuaScriptMgr : Component
{
    public static LuaScriptMgr? Instance { get; protected set; }

    /// <summary>From the first start of the scripts on.</summary>
    public static bool IsStarted { get; protected set; }

    public abstract void StartLuaVM();

    /// <summary>Runs the main script.</summary>
    public abstract void StartMain();

    /// <summary>Runs a script that isn't run at the start, by its dotted name.</summary>
    public virtual void DoFile(string fileName) { }

    /// <summary>Calls a global function of the scripts.</summary>
    public abstract void CallLuaFunction(string funcName, params object?[] args);

    /// <summary>The function's first result, or the type's empty value if the call fails.</summary>
    public abstract T? CallLuaFunction<T>(string funcName, params object?[] args);

    /// <summary>Calls a function of the script object that is bound to a component.</summary>
    public abstract void CallOjectLuaFunction(Component component, string funcName, params object?[] args);
}
