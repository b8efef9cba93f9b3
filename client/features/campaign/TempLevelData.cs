namespace Client.Features;

/// <summary>The level whose record changed last, and the stars that it had before; -1 for none.</summary>
public sealed class TempLevelData
{
    public int levelid { get; set; } = -1;
    public int starcount { get; set; } = -1;

    public void Reset() => levelid = starcount = -1;
}
