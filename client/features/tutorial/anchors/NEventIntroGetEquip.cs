namespace Client.Features;

/// <summary>Lets the guide point at the level that gives the thing a hero lacks.</summary>
public sealed class NEventIntroGetEquip : NEventIntroCustomHand
{
    [Authored] public UILevelMap m_levelMap { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        int level = NContainerLobby.Instance?.GetEquipLevelId() ?? 0;
        return (level != 0 ? m_levelMap.GetChapterItemById(level) : null) ?? Nothing($"IntroId : {step.ID}, levelId : {level} not exit!");
    }
}
