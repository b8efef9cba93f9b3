/*
 * Start looks the clip up by name, and Open and Close play it from opposite ends; without a clip
 * both do nothing.
 */
namespace Client.Presentation;

/// <summary>Something in a scene that a clip closes, and the same clip backwards opens.</summary>
public sealed class NObstacle : Component
{
    private ClipState? m_pAnimState;

    [Authored] public ClipPlayer m_pAnim { get; set; } = null!;
    [Authored] public string m_sAnimName { get; set; } = "";

    /// <summary>
    /// Backwards it has to begin at the clip's length, as from 0 there would be nothing left to
    /// play.
    /// </summary>
    public void Open() => Play(m_pAnimState?.Length ?? 0, speed: -1);

    public void Close() => Play(0, speed: 1);

    protected override void Start()
    {
        m_pAnimState = m_pAnim[m_sAnimName];
        if (m_pAnimState is null)
            Log.Error($"{Node.Name} has no anim {m_sAnimName} name!");
    }

    private void Play(float from, float speed)
    {
        if (m_pAnimState is not { } clip)
            return;

        (clip.Time, clip.Speed) = (from, speed);
        m_pAnim.Play(clip.Name);
    }
}
