/*
 * Keeps plain values in the package, so they outlive any single opening of a panel; nothing here
 * checks or broadcasts them, and all start at 0 or false except IsInviteOpened, which starts true.
 */
namespace Client.Features;

/// <summary>What the panels' scripts keep from one opening to the next.</summary>
public sealed partial class NDataActivityPackage
{
    public int ChargePanelIndex { get; set; }
    public int TabIndex { get; set; }
    public int Template7_TabIndex { get; set; }
    public int OpenCount { get; set; }
    public int CurOpenCount { get; set; }
    public bool IsInviteOpened { get; set; } = true;
    public bool IsPointForType8 { get; set; }
    public bool IsPointForType9 { get; set; }
    public bool IsPointForType11 { get; set; }
    public bool IsPointForType12 { get; set; }
    public bool IsPointForType13 { get; set; }
}
