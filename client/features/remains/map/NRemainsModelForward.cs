/*
 * Turns a figure towards the hero while he is on a neighbouring cell. Get3DModel gives it its cell
 * and switches it on or off; Update then asks the map at intervals where that cell lies from the
 * hero.
 */
namespace Client.Features;

/// <summary>Lets a figure on the map look at the hero who stands beside it.</summary>
public sealed class NRemainsModelForward : Component
{
    private const float m_totalTime = 0.4f;

    private int m_currentIndex;
    private float m_time;
    private bool m_isUpdateForward;

    public void SetModelIndex(int index) => m_currentIndex = index;

    public void SetUpdateFroward(bool value) => m_isUpdateForward = value;

    protected override void Update()
    {
        if (!m_isUpdateForward || m_currentIndex <= 0 || NGlobal.MGame.RemainsPackage.Beginindex <= 0)
            return;

        if (m_time <= m_totalTime)
        {
            m_time += Time.Delta;
            return;
        }

        m_time -= m_totalTime;
        if (Yaw() is { } yaw)
            Node.LocalEuler = new(0, yaw, 0);
    }

    /// <summary>
    /// The map answers as seen from the hero, so the figure turns the other way: with the hero on 7
    /// and the figure on 6, it is on his left and faces right, 90. Null keeps the last turn.
    /// </summary>
    private float? Yaw() => NGlobal.MRemainsTerrain switch
    {
        null => null,
        var map when map.IsLeftAdiacent(m_currentIndex) => 90,
        var map when map.IsRightAdiacent(m_currentIndex) => -90,
        var map when map.IsDownAdiacent(m_currentIndex) => 0,
        var map when map.IsUpAdiacent(m_currentIndex) => 180,
        _ => null,
    };
}
