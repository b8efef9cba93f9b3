namespace Client.Features;

/// <summary>Lets the guide point at the first thing that one of several scripts has for it.</summary>
public sealed class NEventMarketCardIntro : NEventIntroCustomHand
{
    [Authored] public NLuaWidgetBase[] m_luaScript { get; set; } = [];

    protected override Node? Find(NIntroInfo step) =>
        m_luaScript.Select(static script => LuaScriptMgr.Instance?.CallOjectLuaFunction<Node>(script, "GetIntroGameObject")).FirstOrDefault(static node => node.Alive());
}
