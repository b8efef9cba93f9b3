namespace Client.Features;

/// <summary>The notice that a step is to be shown, or is done.</summary>
public sealed record SIntroData(int IntroId, EIntroState IntroState);

public enum EIntroState
{
    None,
    Open,
    Close,
}
