using System.Collections;

namespace Client.Features;

/// <summary>One of the ways in which the guide shows a step.</summary>
public abstract class NIntroBase : Component
{
    public virtual void Open(int introId, Node? eventObject) => Node.SetActive(true);

    public virtual void Close(int introId) => Node.SetActive(false);

    protected static NIntroInfo Step(int introId) => NGlobal.IntroInfo[introId]!;

    protected static void CompleteStep() => NViewContainerBase.Instance?.CloseAndCompleteIntro();

    /// <summary>Waits until the player has touched something else, which is told, or another panel has come up.</summary>
    /// <param name="ignored">May be touched.</param>
    protected static IEnumerator Watch(Node? ignored, Action<Node?> turnedTo)
    {
        var before = Pointer.Selected;
        string? panel = NViewContainerBase.Instance?.TopViewName();
        yield return null;
        while (NViewContainerBase.Instance?.TopViewName() == panel)
        {
            if (Pointer.Selected is { } touched && touched != before && touched != ignored)
            {
                // What is touched gets its click when the finger is lifted.
                while (Pointer.Touch != null)
                    yield return null;
                turnedTo(touched);
                yield break;
            }

            yield return null;
        }

        turnedTo(null);
    }
}
