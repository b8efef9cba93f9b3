namespace Server;

/// <summary>The server's log. Clients can cause a fault as often as they like, so the first one of each kind stands for all.</summary>
internal sealed class Journal(Action<string> write)
{
    private readonly HashSet<string> _kinds = [];

    /// <param name="kind">All are remembered, so there may only be so many, whatever clients send.</param>
    public void Write(string kind, string text)
    {
        lock (_kinds)
        {
            if (!_kinds.Add(kind))
                return;
        }

        write(text);
    }
}
