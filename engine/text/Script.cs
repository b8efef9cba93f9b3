namespace Engine;

/// <summary>Small letters below or above the line.</summary>
public enum Script
{
    None = 0,
    Sub = 1,
    Super = 2,
}
