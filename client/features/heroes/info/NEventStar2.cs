/*
 * Switches on the first nodes of a row, as many as it is told, and hides the rest.
 */
namespace Client.Features;

/// <summary>Shows as many stars as it is told.</summary>
public sealed class NEventStar2 : Component
{
    [Authored(Optional = true)] public Layout? m_grid { get; set; }
    [Authored] public Node[] m_stars { get; set; } = [];

    public void Event(int number)
    {
        // A number out of range is only logged: of 5 stars, 7 lights all and -1 none.
        if (number < 0 || number > m_stars.Length)
            Log.Error($"EventStar2 number : {number} error!");
        for (int i = 0; i < m_stars.Length; i++)
            m_stars[i].SetActive(i < number);
        m_grid?.Reposition();
    }
}
