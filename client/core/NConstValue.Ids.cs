namespace Client.Core;

public static partial class NConstValue
{
    /// <summary>Marks an empty place in a team or among the monsters of a phase.</summary>
    public const int EmptyActorID = 199999;
}
