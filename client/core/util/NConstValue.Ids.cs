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
    public const int CloisterID = 300002;
    public const int PVPLevelID = 300010;
    public const int MasterPPVPLevelID = 300011;

    /// <summary>Steps of the tutorial: the opening battle was seen, and the player has left all of it out.</summary>
    public const int DreamIntroId = 50;
    public const int IgnoreIntroId = 90000;

    /// <summary>Stands for every class of heroes.</summary>
    public const int AllCardType = 999;

    /// <summary>What monsters drop.</summary>
    public const int AngerID = 450000;
    public const int TreasureID = 450001;
    public const int GoldID = 450002;

    /// <summary>What lies on the field for heroes to run over.</summary>
    public const int MedicKit = 190001;
    public const int BoostShoes = 190002;
    public const int OffShield = 190003;
    public const int AngerKit = 190004;
    public const int ThunderBolt = 190005;

    /// <summary>The gold that composing takes for each chip.</summary>
    public const int ComposePrice = 5000;
}
