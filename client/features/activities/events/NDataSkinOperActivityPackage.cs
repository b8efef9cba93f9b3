namespace Client.Features;

/// <summary>The activity of the month, about a skin.</summary>
public sealed class NDataSkinOperActivityPackage : NDataPackage
{
    public bool isMonthOperActivity { get; set; }
}
