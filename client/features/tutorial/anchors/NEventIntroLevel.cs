namespace Client.Features;

/// <summary>Lets the guide point at a level of the campaign's map.</summary>
public sealed class NEventIntroLevel : NEventIntroCustomHand
{
    [Authored] public UILevelMap m_levelMap { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_levelMap.GetChapterItemById(step.IntroPointParam) ?? Nothing($"IntroId : {step.ID}, levelId : {step.IntroPointParam} not exit!");
}
