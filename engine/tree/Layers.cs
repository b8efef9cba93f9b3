namespace Engine;

/// <summary>Named groups of nodes that cameras and rays choose from; a mask has one bit for each.</summary>
public static class Layers
{
    public const int All = -1;

    private static readonly List<string> Names = ["Default"];

    public static int Of(string name)
    {
        int at = Names.IndexOf(name);
        if (at >= 0)
            return at;

        if (Names.Count == 32)
            throw new InvalidOperationException($"There is no room for the layer '{name}'.");

        Names.Add(name);
        return Names.Count - 1;
    }

    public static int Mask(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (var name in names)
            mask |= 1 << Of(name);
        return mask;
    }
}
