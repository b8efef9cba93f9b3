namespace Client.Features;

/// <summary>Lets the guide point at what a panel's script finds for a step.</summary>
public class NEventIntroLuaObjectHand : NEventIntroCustomHand
{
    [Authored] public NLuaViewBase m_luaScript { get; set; } = null!;
    [Authored] public string m_luaFunctionName { get; set; } = "";

    protected override Node? Find(NIntroInfo step) => Ask(m_luaFunctionName, step.ID) ?? Nothing($"IntroId : {step.ID} LuaHand failed");

    protected Node? Ask(string function, params object?[] arguments) =>
        LuaScriptMgr.Instance?.CallOjectLuaFunction<Node>(m_luaScript, function, arguments);
}
