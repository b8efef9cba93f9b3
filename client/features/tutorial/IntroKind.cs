namespace Client.Features;

/// <summary>What is special about the steps of one type.</summary>
/// <param name="InGame">Steps of battles wait for their moment; the battle waits until they are done.</param>
internal sealed record IntroKind(EIntroType Type, bool InGame)
{
    /// <summary>Must hold besides what the table asks for.</summary>
    public Func<NIntroInfo, bool> IsDue { get; init; } = _ => true;

    /// <summary>The step has been told to the panels.</summary>
    public Action<int> WillIntro { get; init; } = _ => { };

    /// <summary>The step has become the next of its chain.</summary>
    public Action<int> ComingIntro { get; init; } = _ => { };
}
