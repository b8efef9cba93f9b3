namespace Engine;

public enum LayoutKind
{
    /// <summary>Cells of one size.</summary>
    Grid,

    /// <summary>Rows and columns as large as what they hold.</summary>
    Table,
}
