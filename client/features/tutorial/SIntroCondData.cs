namespace Client.Features;

/// <summary>Something that must hold for a step to show. Type 0 asks for nothing.</summary>
public readonly record struct SIntroCondData(int CondtionType, int Param1, int Param2)
{
    /// <summary>From "type,first,second", of which the end may be missing.</summary>
    public static SIntroCondData Read(string text)
    {
        var numbers = text.Split(',').Select(part => part.AsInt() ?? 0).ToArray();
        return new(numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2));
    }
}
