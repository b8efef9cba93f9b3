namespace Client.Ui;

/// <summary>Plays a texture that holds a row of equal pictures, one after the other, in real time.</summary>
public abstract class FrameStrip : Component
{
    private int m_index;
    private double m_lastUpdateTime;
    private float m_seqWidth;

    [Authored] public int m_seqCount { get; set; } = 1;

    /// <summary>Seconds for each picture.</summary>
    [Authored] public float m_seqTimeInterval { get; set; } = 1;

    [Authored] public Picture m_texture { get; set; } = null!;

    protected override void Update()
    {
        if (Time.Unscaled - m_lastUpdateTime < m_seqTimeInterval)
            return;

        m_texture.UvRect = m_texture.UvRect with { X = m_seqWidth * m_index };
        m_index = (m_index + 1) % Math.Max(1, m_seqCount);
        m_lastUpdateTime = Time.Unscaled;
    }

    /// <summary>Begins to show single pictures.</summary>
    protected void Cut()
    {
        m_seqWidth = 1f / Math.Max(1, m_seqCount);
        m_texture.UvRect = m_texture.UvRect with { Width = m_seqWidth };
    }
}
