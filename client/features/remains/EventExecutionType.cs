namespace Client.Features;

/// <summary>What an event does. The two talks differ in whether the player has an answer to choose.</summary>
public enum EventExecutionType
{
    ClosePanel = 1,
    StartPoint,
    EndPoint,
    GetReward,
    ElementDisappear,
    GetWeapon,
    Fight,
    TalkWithButton,
    TalkWithOutButton,
    Transaction,
    Explore,
    GetShoes,
    AddEnergy,
}
