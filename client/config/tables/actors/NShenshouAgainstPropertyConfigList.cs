namespace Client.Config;

public sealed class NShenshouAgainstPropertyConfigList : NData<NShenshouAgainstPropertyConfig>
{
    public int[]? GetAgainstProperty(int property) => ElementList.Find(row => row.Property == property)?.Against_Property;

    /// <summary>Whether an element is strong (or, with <paramref name="isAgainst"/> false, weak) against another.</summary>
    public bool IsAgainstProperty(int property, bool isAgainst, int toProperty)
    {
        foreach (var row in ElementList)
        {
            if (row.Property == property && (isAgainst ? row.Against_Property : row.AntiAgainstProperty) is { } others)
                return others.Contains(toProperty);
        }

        return false;
    }
}
