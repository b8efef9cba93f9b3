namespace Client.Features;

/// <summary>Lets the guide point at the level that gives the thing a hero lacks.</summary>
public sealed class NEventIntroGetEquip : NEventIntroCustomHand
{
    [Authored] public UILevelMap m_levelMap { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        NContainerLobby.Instance?.GetEquipLevelId() is { } level and not 0 ? m_levelMap.GetChapterItemById(level) : null;
}
