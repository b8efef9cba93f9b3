namespace Client.Features;

/// <summary>Points at something in a battle, which goes on when the player does anything else.</summary>
public sealed class NIntroGameWeak : NIntroWeak
{
    private const int ComesAgain = 1;

    private int m_introId;

    public override void Open(int introId, Node? eventObject)
    {
        m_introId = introId;
        Point(introId, eventObject);
    }

    public void CloseOther()
    {
        Log.Warning($"Close Other : {m_introId}");
        Close(m_introId);
        if (Step(m_introId).IntroShowTypeParam == ComesAgain)
        {
            Log.Warning($"undo complete : {m_introId}");
            NGlobal.MIntro?.UndoCompleteIntro(m_introId);
        }

        NContainerGame.Instance?.CompleteIntro();
    }
}
