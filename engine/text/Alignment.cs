namespace Engine;

public enum Alignment
{
    /// <summary>As the label's pivot says.</summary>
    Automatic = 0,
    Left = 1,
    Center = 2,
    Right = 3,
}
