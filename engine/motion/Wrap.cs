namespace Engine;

/// <summary>What a clip does at its end.</summary>
public enum Wrap
{
    Once,
    Loop,
    PingPong,
    /// <summary>Stays at the last picture and goes on playing.</summary>
    ClampForever,
}
