namespace Client.Features;

/// <summary>A storey of the cloister.</summary>
public sealed class CloisterRow : NTableCell
{
    [Authored] public CloisterArch[] arches { get; set; } = [];

    /// <param name="data">The storey's first level.</param>
    public override void DrawCell(int index, object? data)
    {
        for (int i = 0; i < arches.Length; i++)
            arches[i].Show((int)data! + i);
    }
}
