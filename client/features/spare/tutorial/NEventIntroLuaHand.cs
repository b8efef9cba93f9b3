namespace Client.Features;

/// <summary>Lets the guide point at what a global function of the scripts finds for a step.</summary>
public sealed class NEventIntroLuaHand : NEventIntroCustomHand
{
    /// <summary>Given to the function, which may look in it.</summary>
    [Authored] public Node m_luaGameObject { get; set; } = null!;
    [Authored] public string m_luaFunctionName { get; set; } = "";

    protected override Node? Find(NIntroInfo step) =>
        LuaScriptMgr.Instance?.CallLuaFunction<Node>(m_luaFunctionName, step.ID, m_luaGameObject) ?? Nothing($"IntroId : {step.ID} LuaHand failed");
}
