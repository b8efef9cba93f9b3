using System.Collections;

namespace Client.Features;

/// <summary>Lets the gold of the last exchanges fly up, one after the other.</summary>
public sealed class NEventGoldChangeValue : NTreeLeaf
{
    private const float Interval = 0.3f;

    private readonly Queue<NEventGoldAnimation> _free = [];

    [Authored] public NEventGoldAnimation[] m_goldAnim { get; set; } = [];

    /// <summary>The key that takes away all that still show.</summary>
    [Authored] public string m_closeEventKey { get; set; } = "";

    protected override void OnStart() => TreeRoot?.AddListener(m_closeEventKey, (_, _) => Clear());

    protected override void OnDisable() => Clear();

    protected override void TreeData(string? eventKey, object? data)
    {
        Clear();
        StartRoutine(Show([.. NGlobal.MGame.rmbChangeGoldPackage.Add_buyGoldData]));
    }

    private IEnumerator Show(NBuyGoldData[] exchanges)
    {
        foreach (var exchange in exchanges)
        {
            if (_free.TryDequeue(out var slot))
                slot.Show(exchange.getGold, exchange.comboNum, _free.Enqueue);
            yield return Interval;
        }
    }

    private void Clear()
    {
        StopRoutines();
        foreach (var slot in m_goldAnim)
            slot.Close();
        _free.Clear();
        foreach (var slot in m_goldAnim)
            _free.Enqueue(slot);
    }
}
