namespace Client.Features;

/// <summary>Stars that keep their places; those that a hero lacks can't be seen.</summary>
public sealed class NActorStarGroupNoGrid : Component
{
    [Authored] public Sprite[] m_starts { get; set; } = [];

    public void SetStartCount(int count)
    {
        if (count > m_starts.Length)
        {
            Log.Error("SetStartCount count >= starts.Length");
            return;
        }

        for (int i = 0; i < m_starts.Length; i++)
            m_starts[i].Alpha = i < count ? 1 : 0;
    }
}
