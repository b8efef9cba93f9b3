namespace Client.Config;

/// <summary>A character of some keywords, with those that may follow it.</summary>
public sealed class TrieNode(char nodeChar = '\0')
{
    public char nodeChar { get; } = nodeChar;

    public List<TrieNode> childNodes { get; } = [];

    /// <summary>Where a search goes on that finds no child here.</summary>
    public TrieNode? faliNode { get; set; }

    /// <summary>A keyword ends here.</summary>
    public bool isEnd { get; set; }

    public TrieNode? Child(char next)
    {
        foreach (var child in childNodes)
        {
            if (child.nodeChar == next)
                return child;
        }

        return null;
    }
}
