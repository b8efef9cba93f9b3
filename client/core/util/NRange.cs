namespace Client.Core;

/// <summary>A value that holds from one number to another, both included.</summary>
public sealed record NRange(int fromIndex, int toIndex, int value)
{
    public bool IsRange(int index) => fromIndex <= index && index <= toIndex;
}
