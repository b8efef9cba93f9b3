namespace Client.Features;

/// <summary>What is drawn on a map of the remains at a time.</summary>
public enum EMapLayer
{
    Ground,
    Things,
}
