namespace Client.Lua;

/// <summary>A click calls a function of its script.</summary>
public sealed class NLuaEventButton : NLuaWidgetBase
{
    [Authored] public string EventName { get; set; } = "OnClick";

    public void OnClick() => CallLua(EventName);
}
