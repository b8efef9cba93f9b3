/*
 * Puts a hand and two circles beside a target and moves the whole node along with it each frame.
 * Awake keeps the authored places of the three sprites, Open shifts them by the step's offset, and
 * Follow runs until the target is gone.
 */
using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>A hand that stays on its target.</summary>
public sealed class NEventHandIntro : Component
{
    private Vector3 m_handLocalPosition;
    private Vector3 m_circle1LocalPosition;
    private Vector3 m_circle2LocalPosition;

    [Authored] public Sprite m_hand { get; set; } = null!;
    [Authored] public Sprite m_circle1 { get; set; } = null!;
    [Authored] public Sprite m_circle2 { get; set; } = null!;

    public void Open(int introId, Node eventObject)
    {
        Node.SetActive(true);
        var step = NGlobal.IntroInfo[introId]!;
        var offset = new Vector3(step.Offset, 0);
        m_hand.Flip = step.Mirror ? Flip.Horizontal : Flip.None;
        // Only the authored place is mirrored, not the offset: a hand at x 30 with an offset of 5
        // stands at 35, or mirrored at -25.
        m_hand.Node.LocalPosition = (step.Mirror ? m_handLocalPosition * new Vector3(-1, 1, 1) : m_handLocalPosition) + offset;
        m_circle1.Node.LocalPosition = m_circle1LocalPosition + offset;
        m_circle2.Node.LocalPosition = m_circle2LocalPosition + offset;
        StopRoutines();
        StartRoutine(Follow(eventObject));
    }

    public void Close() => Node.SetActive(false);

    /// <summary>
    /// Open overwrites these places, so it must start from kept ones, or offsets would add up from
    /// step to step.
    /// </summary>
    protected override void Awake() => (m_handLocalPosition, m_circle1LocalPosition, m_circle2LocalPosition) =
        (Place(m_hand), Place(m_circle1), Place(m_circle2));

    private static Vector3 Place(Sprite sprite) => (Vector3)sprite.Node.LocalPosition;

    private IEnumerator Follow(Node target)
    {
        while (target.Alive())
        {
            Node.Position = target.Position;
            yield return null;
        }
    }
}
