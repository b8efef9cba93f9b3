namespace Client.Lua;

/// <summary>Tells its script which of its nodes was clicked or pressed, counted from 0.</summary>
public sealed class NLuaEventListener : NLuaWidgetBase
{
    protected override void Awake()
    {
        for (int i = 0; i < GameObjects.Length; i++)
        {
            int index = i;
            var listener = EventListener.Get(GameObjects[i]);
            listener.Click += _ => CallLua("OnClick", index);
            listener.Press += (_, pressed) => CallLua("OnPress", index, pressed);
        }

        base.Awake();
    }
}
