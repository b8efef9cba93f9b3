/*
 * Compares an incoming integer with the last state and, on a change, pushes the key and data of
 * each record for the new state, so several records may share one.
 */
namespace Client.Ui;

/// <summary>Pushes other keys when its value, a state, changes.</summary>
public sealed class NEventToggle : NTreeLeaf
{
    private int m_state = -1;

    [Authored] public List<NEventToogleState> eventStateList { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        // A first value of -1 also pushes nothing, because m_state starts there.
        if (data.AsInt() is not { } state || state == m_state)
            return;

        foreach (var record in eventStateList)
        {
            if (record.eventState != state)
                continue;

            Log.Info($"EventToogle {record.eventKey}, data : {record.Data}");
            Push(record.eventKey, record.Data);
        }

        m_state = state;
    }
}
