namespace Client.Core;

/// <summary>Numbers of rows and steps that the code knows by itself.</summary>
public static partial class NConstValue
{
    /// <summary>The name of the player's settings on this device.</summary>
    public const string kSetKey = "set";

    /// <summary>Marks an empty place in a team or among the monsters of a phase.</summary>
    public const int EmptyActorID = 199999;

    public const int PVEIntroLevelID = 300000;
    public const int GodRoadID = 300001;
    public const int PVPLevelID = 300010;
    public const int MasterPPVPLevelID = 300011;

    /// <summary>Steps of the tutorial: the opening battle was seen, and the player has left all of it out.</summary>
    public const int DreamIntroId = 50;
    public const int IgnoreIntroId = 90000;

    /// <summary>Stands for every class of heroes.</summary>
    public const int AllCardType = 999;
}
