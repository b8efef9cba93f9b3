/*
 * Play starts a routine that switches one effect node off and on for each level, then hides it or
 * leaves it standing; disabling hides it too.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Flashes once for each level that a hero has gained.</summary>
public sealed class NEventCardLevelUp : Component
{
    private const float Each = 0.3f;
    private const float AfterTheLast = 0.5f;

    [Authored] public Node m_eventObject { get; set; } = null!;

    /// <param name="isShow">The last flash stays.</param>
    public void Play(int count, bool isShow)
    {
        if (count != 0)
            StartRoutine(Flash(Math.Abs(count), isShow));
    }

    protected override void OnDisable() => m_eventObject.SetActive(false);

    private IEnumerator Flash(int count, bool isShow)
    {
        for (int i = 0; i < count; i++)
        {
            // An active node must go off first, or switching it on would change nothing.
            m_eventObject.SetActive(false);
            m_eventObject.SetActive(true);
            yield return Each;
        }

        // Three levels wait 3 × 0.3 + 0.5 = 1.4 in all.
        yield return AfterTheLast;
        m_eventObject.SetActive(isShow);
        if (isShow)
            m_eventObject.Get<ClipPlayer>()?.Stop();
    }
}
