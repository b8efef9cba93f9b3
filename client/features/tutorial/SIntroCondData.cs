namespace Client.Features;

/// <summary>Something that must hold for a step to show. Type 0 asks for nothing.</summary>
public readonly record struct SIntroCondData(EIntroConditionType CondtionType, int Param1, int Param2)
{
    /// <summary>From "type,first,second", of which the end may be missing.</summary>
    public static SIntroCondData Read(string text)
    {
        var numbers = text.Split(',').Select(part => part.AsInt() ?? 0).ToArray();
        if (numbers.Length > 3)
            Log.Error($"itemCondArray.length : {numbers.Length}");
        return new((EIntroConditionType)numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2));
    }
}
