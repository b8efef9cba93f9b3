namespace Client.Features;

/// <summary>Lets the guide point at what the script of a table finds for a step.</summary>
public class NEventIntroLuaTableDataHand : NEventIntroCustomHand
{
    [Authored] public NLuaTableData m_luaScript { get; set; } = null!;
    [Authored] public string m_luaFunctionName { get; set; } = "";

    protected virtual string Failure => "LuaTableDatahand failed!";

    protected override Node? Find(NIntroInfo step) =>
        LuaScriptMgr.Instance?.CallOjectLuaFunction<Node>(m_luaScript, m_luaFunctionName, step.ID)
        ?? Nothing($"IntroId : {step.ID} {Failure}");
}
