namespace Client.Features;

/// <summary>Lets the guide point at a level of the campaign's map.</summary>
public sealed class NEventIntroLevel : NEventIntroCustomHand
{
    [Authored] public UILevelMap m_levelMap { get; set; } = null!;

    protected override async Task<Node?> InitEventObject(int introId)
    {
        // The map chooses its page while it opens.
        await Wait.Frame(Node);
        return m_levelMap.GetChapterItemById(Step(introId).IntroPointParam);
    }
}
