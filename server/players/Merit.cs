namespace Server;

/// <summary>By what players are ranked.</summary>
internal enum Merit
{
    Power,
    Level,
    Storey,
}
