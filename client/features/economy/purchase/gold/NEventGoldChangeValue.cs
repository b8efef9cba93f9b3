using System.Collections;

namespace Client.Features;

/// <summary>Lets the gold of the last exchanges fly up, one after the other.</summary>
public sealed class NEventGoldChangeValue : NTreeLeaf
{
    private const float Interval = 0.3f;

    /// <summary>Places in which gold can show. One that is still busy may stand here as well.</summary>
    private readonly Queue<NEventGoldAnimation> queue = [];
    private readonly Queue<NBuyGoldData> m_buyGoldDataList = [];
    private bool m_showing;

    [Authored] public NEventGoldAnimation[] m_goldAnim { get; set; } = [];

    /// <summary>The key that takes away all that still show.</summary>
    [Authored] public string m_closeEventKey { get; set; } = "";

    protected override void OnStart()
    {
        Offer();
        TreeRoot?.AddListener(m_closeEventKey, (_, _) => Clear());
    }

    protected override void OnDisable() => Clear();

    protected override void TreeData(string? eventKey, object? data)
    {
        Offer();
        m_buyGoldDataList.Clear();
        foreach (var exchange in NGlobal.MGame.rmbChangeGoldPackage.Add_buyGoldData)
            m_buyGoldDataList.Enqueue(exchange);
        if (!m_showing)
            StartRoutine(Show());
    }

    /// <summary>What comes to a busy place, or finds none at all, isn't shown; the list of exchanges has it.</summary>
    private IEnumerator Show()
    {
        m_showing = true;
        while (m_buyGoldDataList.Count > 0 && queue.TryDequeue(out var slot))
        {
            var exchange = m_buyGoldDataList.Dequeue();
            if (!slot.Showing)
                slot.Show(exchange.getGold, exchange.comboNum, queue.Enqueue);
            yield return Interval;
        }

        m_showing = false;
    }

    private void Offer()
    {
        foreach (var slot in m_goldAnim)
            queue.Enqueue(slot);
    }

    private void Clear()
    {
        StopRoutines();
        m_showing = false;
        foreach (var slot in m_goldAnim)
            slot.Close();
        queue.Clear();
        m_buyGoldDataList.Clear();
    }
}
