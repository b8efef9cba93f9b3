/*
 * Shows a step's text and, for some steps, a line from the text's box to a target in the battle.
 * Open hides the line first, and Draw shows it a frame later, once both ends are set.
 */
using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>A text whose line leads to what it is about in the battle.</summary>
public sealed class NIntroTip : Component
{
    private static readonly Vector2 OverHead = new(0, 50);

    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public NDrawLine m_line { get; set; } = null!;
    [Authored] public Label m_label { get; set; } = null!;

    public void Open(int introId)
    {
        Node.SetActive(true);
        var step = NGlobal.IntroInfo[introId]!;
        m_label.Text = step.TextResource;
        m_line.Node.SetActive(false);
        // The parameter names the line's target only when it is 0 or less; from 1 up the text
        // stands alone.
        if (step.IntroShowTypeParam < 1)
            StartRoutine(Draw(step.IntroShowTypeParam));
    }

    public void Close() => Node.SetActive(false);

    private IEnumerator Draw(int target)
    {
        yield return null;
        // Taking off the node's own place makes the end relative to the node, as the start is.
        var end = NContainerGame.OnHud(IntroTargets.Find(target)) - (Vector3)Node.LocalPosition;
        m_line.SrcPoint = new(0, -m_sprite.Height / 2f);
        m_line.DesPoint = new Vector2(end.X, end.Y) + OverHead;
        m_line.Node.SetActive(true);
        m_line.Event();
    }
}
