/*
 * Points as its base class does, but compares the top panel's name each frame with the one found
 * at opening, and closes at the first difference. Touches don't end it.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Points at something until another panel comes up.</summary>
public sealed class NIntroWeakNotDis : NIntroWeak
{
    public override void Open(int introId, Node? eventObject)
    {
        Point(introId, eventObject);
        StartRoutine(Stay(introId));
    }

    private IEnumerator Stay(int introId)
    {
        string? panel = NViewContainerBase.Instance?.TopViewName();
        while (NViewContainerBase.Instance?.TopViewName() == panel)
            yield return null;
        Close(introId);
    }
}
