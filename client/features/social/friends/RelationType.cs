namespace Client.Features;

/// <summary>What another player is to ours.</summary>
public enum RelationType
{
    None = 0,
    HaveApplied = 1,
    Friend = 2,
}
