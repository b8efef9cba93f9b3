namespace Client.Scene;

/// <summary>Where a developer tries a panel by itself.</summary>
public sealed class NContainerTest : NViewContainerBase
{
    protected override void Prepare()
    {
        base.Prepare();
        RegisterViewBaseByPerfabPath("UILuaGuildBattleFortInfo", "UI/GuildFight/UILuaGuildBattleFortInfo");
    }
}
