namespace Engine;

/// <summary>A component that changes what one sees until it has come to an end.</summary>
public interface IMoves
{
    /// <summary>False for what goes on for ever.</summary>
    bool IsMoving { get; }
}
