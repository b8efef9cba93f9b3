namespace Engine;

/// <summary>What the word after a node's name adds to the node, and what the words behind it set.</summary>
public sealed class Kind(params Type[] components)
{
    internal static Kind Plain { get; } = new();

    /// <summary>For a word that nobody knows; what stands behind it can't be judged.</summary>
    internal static Kind Unknown { get; } = new();

    public Type[] Components => components;

    /// <summary>The properties that plain words set, first come, first served.</summary>
    public string[] Words { get; init; } = [];

    /// <summary>The property that a plain number sets.</summary>
    public string? Number { get; init; }

    /// <summary>Can be touched all over.</summary>
    public bool Hit { get; init; }

    /// <summary>Makes the node itself from the word behind the kind.</summary>
    public Func<string, Node>? Make { get; init; }

    /// <summary>Inactive until code copies it; names within are its own.</summary>
    public bool IsItem { get; init; }
}
