/*
 * Shows a text on one side of a marker that follows the target, and waits for the player's next
 * move. Open starts two routines, Follow for the marker and the inherited Watch for the ending. A
 * touch on the target completes the step, while another touch or a change of the top panel only
 * closes it.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Marks what has just been opened to the player, until it is touched or passed over.</summary>
public sealed class NIntroFunctionOpen : NIntroBase
{
    private const int TextOnTheLeft = -1;

    [Authored] public Node m_go { get; set; } = null!;
    [Authored] public NEventBounds m_leftObject { get; set; } = null!;
    [Authored] public Label m_leftText { get; set; } = null!;
    [Authored] public NEventBounds m_rightObject { get; set; } = null!;
    [Authored] public Label m_rightText { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        if (eventObject is null)
            return;

        var step = Step(introId);
        // Only -1 chooses the left side; any other parameter shows the right one.
        bool left = step.IntroShowTypeParam == TextOnTheLeft;
        m_leftObject.Node.SetActive(left);
        m_rightObject.Node.SetActive(!left);
        (left ? m_leftText : m_rightText).Text = step.TextResource;
        (left ? m_leftObject : m_rightObject).Event();

        StartRoutine(Follow(eventObject));
        // Nothing is ignored here, so that a touch on the target is reported too. A change of
        // panel reports null, which never equals the target.
        StartRoutine(Watch(null, touched =>
        {
            if (touched == eventObject)
                NGlobal.MIntro?.CompleteIntro(introId);
            Close(introId);
        }));
    }

    public override void Close(int introId)
    {
        base.Close(introId);
        // Comes after the base has hidden the node.
        NContainerLobby.Instance?.CheckBriefChat(false);
    }

    private IEnumerator Follow(Node target)
    {
        while (target.Alive())
        {
            m_go.Position = target.Position;
            yield return null;
        }
    }
}
