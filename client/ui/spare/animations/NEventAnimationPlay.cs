/*
 * Starts its clip once in Start and again at each later OnEnable.
 */
namespace Client.Ui;

/// <summary>Plays whenever its node comes into view.</summary>
public sealed class NEventAnimationPlay : Component
{
    /// <summary>
    /// Set in Start, so an OnEnable that comes earlier leaves the first play to Start.
    /// </summary>
    private bool m_initStart;

    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    protected override void Start()
    {
        m_initStart = true;
        m_animation.Play();
    }

    protected override void OnEnable()
    {
        if (m_initStart)
            m_animation.Play();
    }
}
