namespace Client.Features;

/// <summary>What happens in a room for two opponents, for the scripts that show it.</summary>
public enum MPVPEventStatus
{
    None,

    /// <summary>The heroes to choose from have come.</summary>
    SyncCards,
    EnterRoom,
    ExitRoom,

    /// <summary>The owner has closed the room.</summary>
    DimissRoom,

    /// <summary>Both teams stand, and the battle can begin.</summary>
    Ready,
    SocketClose,

    /// <summary>The opponent has chosen a hero.</summary>
    OtherConfirm,

    /// <summary>Both players wait for the choice of heroes.</summary>
    ReadySelectActor,
}
