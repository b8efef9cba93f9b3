namespace Client.Lua;

/// <summary>Lets scripts add themselves to what a button or the like calls.</summary>
public sealed class NLuaEventRegister : Component
{
    public void RegisterEvent(CallbackList eventObject, object? luaObject, ScriptFunction? luafunction) =>
        eventObject.Add(() => luafunction?.Invoke(luaObject));
}
