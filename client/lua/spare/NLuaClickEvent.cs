namespace Client.Lua;

/// <summary>Lets scripts hear of clicks on its node.</summary>
[Requires(typeof(EventListener))]
public sealed class NLuaClickEvent : Component
{
    private ScriptFunction? luafunction;
    private object? luaObject;
    private Callback? luacallback;

    /// <summary>Is called once.</summary>
    public Callback? Callback { set => luacallback = value; }

    /// <summary>Each call adds a listener; all of them call the function given last.</summary>
    public void AddClick(object? lobject, ScriptFunction function)
    {
        (luaObject, luafunction) = (lobject, function);
        EventListener.Get(Node).Click += _ => luafunction?.Invoke(luaObject);
    }

    public void RegisterCallback() => EventListener.Get(Node).Click += _ =>
    {
        var call = luacallback;
        luacallback = null;
        call?.Invoke();
    };

    protected override void OnDestroy() => (luafunction, luaObject, luacallback) = (null, null, null);
}
