namespace Client.Features;

/// <summary>What kind of moment a step waits for.</summary>
public enum EIntroType
{
    None = 0,
    Normal = 1,
    Task = 2,
    CallCard = 6,
    LobbyStatus = 20,
    GameNormal = 50,
    TurnStart = 53,
    GameCondition = 54,
    GameEnd = 56,
    GameStatus = 70,
    Agian = 100,
}
