namespace Client.Config;

/// <summary>Keywords, letter by letter, so that a text is searched for all of them at once.</summary>
public sealed class NTrie
{
    private TrieNode trieNode = new();

    /// <summary>Forgets all keywords.</summary>
    public void InitTrieNode() => trieNode = new();

    public void AddTrieNode(string word)
    {
        if (word.Length == 0)
            return;

        var node = trieNode;
        foreach (char c in word)
        {
            if (node.Child(c) is not { } child)
                node.childNodes.Add(child = new(c));
            node = child;
        }

        node.isEnd = true;
    }

    /// <summary>Every occurrence of a keyword, by its start; of those with the same start the shorter ones first.</summary>
    public List<string> SearchAC(string s)
    {
        var found = new List<string>();
        for (int start = 0; start < s.Length; start++)
        {
            var node = trieNode.Child(s[start]);
            for (int end = start + 1; node != null; end++)
            {
                if (node.isEnd)
                    found.Add(s[start..end]);
                node = end < s.Length ? node.Child(s[end]) : null;
            }
        }

        return found;
    }

    /// <summary>Links each node to the longest other beginning of a keyword that its characters end with.</summary>
    public void BuildFailNodeBFS()
    {
        var queue = new Queue<TrieNode>([trieNode]);
        while (queue.TryDequeue(out var node))
        {
            foreach (var child in node.childNodes)
            {
                var other = node.faliNode;
                while (other != null && other.Child(child.nodeChar) is null)
                    other = other.faliNode;
                child.faliNode = other?.Child(child.nodeChar) ?? trieNode;
                queue.Enqueue(child);
            }
        }
    }
}
