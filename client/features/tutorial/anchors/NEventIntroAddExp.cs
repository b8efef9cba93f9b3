namespace Client.Features;

/// <summary>Lets the guide point at a hero to give a potion to.</summary>
public sealed class NEventIntroAddExp : NEventIntroCustomHand
{
    [Authored] public NHeroTableData m_tableData { get; set; } = null!;
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        int place = m_tableData.HeroIndexByPlayerIndex(step.IntroPointParam);
        if (place < 0)
            return Nothing($"intrId : {step.ID}, first hero not find!");

        m_tableView.ScrollViewToIndex(place / NHeroTableData.Columns);
        // Only the button beside the hero gives the potion.
        return m_tableData.HeroObjectByIndex(place)?.GetBelow<NEventLongPress>()?.Node ?? Nothing($"IntroId : {step.ID}, first hero not find object!");
    }
}
