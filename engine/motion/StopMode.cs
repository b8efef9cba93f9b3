namespace Engine;

/// <summary>Which other clips end when one starts.</summary>
public enum StopMode
{
    SameLayer,
    All,
}
