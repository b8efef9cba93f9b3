using System.Collections;

namespace Client.Ui;

/// <summary>Shows one node after the other.</summary>
public class NEventContainerActivity : Component
{
    /// <summary>Seconds for each of them.</summary>
    [Authored] public float m_timeInterval { get; set; } = 1;

    [Authored] public List<Node> m_eventObjects { get; set; } = [];

    /// <summary>Hides them all.</summary>
    public virtual void Init()
    {
        foreach (var node in m_eventObjects)
            node.SetActive(false);
    }

    /// <summary>To be started as a routine; it ends when the last node has had its time.</summary>
    public virtual IEnumerator Event()
    {
        foreach (var node in m_eventObjects)
        {
            node.SetActive(true);
            yield return m_timeInterval;
        }
    }
}
