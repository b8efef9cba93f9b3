namespace Client.Scene;

/// <summary>What the tutorial wants to know of a hero's page. Its script answers while it is on top.</summary>
public partial class NContainerLobby
{
    private const string HeroPage = "UICardInfo";

    /// <summary>0 for the clothes, 2 for the skills; -1 while another panel is on top.</summary>
    public int CardInfoOpenTabIndex() => TopViewName() == HeroPage ? AskHeroPage<int>("TabOpenIndex") : -1;

    public bool CardCanAddSkillSlot(int skillType) => AskHeroPage<bool>("CardCanAddSkillSlot", skillType);

    public bool CardCanQualityUp() => AskHeroPage<bool>("CardCanQualityUp");

    public bool CardCanStarUp() => AskHeroPage<bool>("CardCanStarUp");

    public bool CardCanEquip() => AskHeroPage<bool>("CardCanEquip");

    private T? AskHeroPage<T>(string function, params object?[] args) =>
        TopViewName() == HeroPage && ViewByNameSyn(HeroPage) is NLuaViewBase page && LuaScriptMgr.Instance is { } scripts
            ? scripts.CallOjectLuaFunction<T>(page, function, args)
            : default;
}
