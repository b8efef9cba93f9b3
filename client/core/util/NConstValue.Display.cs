using System.Numerics;

namespace Client.Core;

/// <summary>How things look that the panels show of a battle, and of what players say.</summary>
public static partial class NConstValue
{
    public static readonly Color[] gameColor = [new(220, 46, 27), new(235, 194, 0), new(32, 208, 43), new(31, 158, 205)];
    public static readonly int[] gameFontSize = [26, 30, 34];

    /// <summary>From where a hero stands to the mark of its skill.</summary>
    public static readonly Vector3 UIBiasPos = new(0, -16, 0);
}
