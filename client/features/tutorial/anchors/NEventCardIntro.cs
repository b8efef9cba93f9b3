namespace Client.Features;

/// <summary>Lets the guide point at a hero in the list of heroes.</summary>
public sealed class NEventCardIntro : NEventIntroCustomHand
{
    [Authored] public NCardPackageTableData m_cardTableData { get; set; } = null!;

    protected override async Task<Node?> InitEventObject(int introId)
    {
        // The list is filled while its panel opens.
        await Wait.Frame(Node);
        return m_cardTableData.GetWidgetByActorId(Step(introId).IntroPointParam);
    }
}
