namespace Client.Features;

/// <summary>Lets the guide point at a building of the guild, which the step counts.</summary>
public sealed class NEventIntroGuildModel : NEventIntroCustomHand
{
    [Authored] public NLuaTableData m_luaScript { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        LuaScriptMgr.Instance?.CallOjectLuaFunction<NTableCell>(m_luaScript, "GetModelObjectByIndex", step.IntroPointParam)?.Node
        ?? Nothing($"IntroGuildModel : {step.ID} not find eventObject");
}
