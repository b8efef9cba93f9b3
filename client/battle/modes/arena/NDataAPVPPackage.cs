namespace Client.Battle;

/// <summary>The arena in which the others needn't be there.</summary>
public sealed class NDataAPVPPackage : NDataPackage
{
    public bool IsAttackedAPVP { get; set; }

    /// <summary>The season, in seconds of the server's clock.</summary>
    public int StartTimeAPVP { get; set; }
    public int EndTimeAPVP { get; set; }
}
