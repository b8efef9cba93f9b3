namespace Server;

/// <summary>
/// The server's log. Clients can cause a fault as often as they like, so the first one of each kind stands for all. Their own words may be in it, which
/// must neither command the terminal that shows them nor look like other lines.
/// </summary>
internal sealed class Journal(Action<string> write)
{
    private const int LongestText = 400;

    private readonly HashSet<string> _kinds = [];

    /// <param name="kind">All are remembered, so there may only be so many, whatever clients send.</param>
    /// <param name="fault">Is told with the places that it came through.</param>
    public void Write(string kind, string text, Exception? fault = null)
    {
        lock (_kinds)
        {
            if (!_kinds.Add(kind))
                return;
        }

        string line = fault is null ? text : $"{text} {fault.GetType()}: {fault.Message}";
        line = string.Concat(line.Take(LongestText).Select(static letter => char.IsControl(letter) ? $"\\u{(int)letter:x4}" : $"{letter}"));
        write(fault is null ? line : $"{line}\n{fault.StackTrace}");
    }
}
