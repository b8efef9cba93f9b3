namespace Client.Lua;

/// <summary>A component whose behaviour is an object of the scripts.</summary>
public class NLuaWidgetBase : Component
{
    /// <summary>The class of that object.</summary>
    [Authored] public string LuaClassName { get; set; } = "";

    /// <summary>Calls the object's function of the same name.</summary>
    public void Event(params object?[] param) => LuaScriptMgr.Instance?.CallOjectLuaFunction(this, "Event", param);
}
