namespace Client.Lua;

/// <summary>Calls a function of a script again and again while the finger stays.</summary>
public sealed class NLuaButtonLongPress : Component
{
    private bool m_isPress;
    private double m_lastPressTime;

    /// <summary>The component to which the script's object belongs.</summary>
    [Authored] public Component ClickCallback { get; set; } = null!;
    [Authored] public string callbackFunctionName { get; set; } = "";

    /// <summary>Real seconds before the first call and between calls.</summary>
    [Authored] public float triggerTimeDely { get; set; } = 0.2f;

    /// <summary>Press and release take turns.</summary>
    internal void OnPress(bool pressed)
    {
        if (!Enabled)
            return;

        m_isPress = !m_isPress;
        m_lastPressTime = m_isPress ? Time.Unscaled : 0;
    }

    protected override void Update()
    {
        if (!m_isPress || Time.Unscaled - m_lastPressTime <= triggerTimeDely || !Pointer.Holds(Node))
            return;

        m_lastPressTime = Time.Unscaled;
        LuaScriptMgr.Instance?.CallOjectLuaFunction(ClickCallback, callbackFunctionName);
    }

    protected override void OnDisable() => (m_isPress, m_lastPressTime) = (false, 0);
}
