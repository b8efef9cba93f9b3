/*
 * Keeps all data sent to a tree leaf in order of arrival, nulls included, then hands key and data
 * to an optional callback.
 */
namespace Client.Tests;

/// <summary>Writes down what it hears.</summary>
internal sealed class Leaf : NTreeLeaf
{
    public List<object?> Heard { get; } = [];

    public Action<string?, object?>? Also { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        Heard.Add(data);
        Also?.Invoke(eventKey, data);
    }
}
