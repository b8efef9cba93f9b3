namespace Engine;

/// <summary>What may be typed into an input.</summary>
public enum InputValidation
{
    None,
    Integer,
    Alphanumeric,
}
