namespace Client.Features;

/// <summary>Base of those whose widget is found only when a step opens, such as a row of a list. If there is none, nothing opens.</summary>
public abstract class NEventIntroCustomHand : NEventIntroHand
{
    protected abstract Node? Find(NIntroInfo step);

    protected override async void OpenIntro(int introId)
    {
        // Panels choose their page and fill their lists while they open.
        await Wait.Frame(Node);
        m_eventObject = Find(Step(introId));
        if (m_eventObject.Alive())
            base.OpenIntro(introId);
    }

    /// <summary>The answer of those that have nothing to point at; the reason is logged.</summary>
    protected static Node? Nothing(string why)
    {
        Log.Warning(why);
        return null;
    }
}
