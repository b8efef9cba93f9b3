namespace Engine;

/// <summary>Its alpha counts for everything below its node.</summary>
public interface IFades
{
    float FinalAlpha { get; }
}
