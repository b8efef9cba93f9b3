/*
 * Shows one tutorial step at a time by handing it to the child view that the step's show type in
 * the table selects. Open first closes the view of a different earlier step, then switches the
 * panel on and starts the new one. Close shuts that view and the panel, and CloseAndCompleteIntro
 * also reports the step as done from the callback it gives IntroFilms. m_introId carries the step
 * from Open to these later calls. The tip uses the same panel node but involves no step.
 */
namespace Client.Features;

/// <summary>The panel on which all steps of the tutorial show.</summary>
public sealed class UIGuide : NViewBase
{
    private const int FirstStep = 4899;

    /// <summary>
    /// Stays -1 until the first Open. Close leaves it as it is, so CloseAndCompleteIntro can still
    /// name the step after closing.
    /// </summary>
    private int m_introId = -1;

    [Authored] public NIntroForce m_introForce { get; set; } = null!;
    [Authored] public NIntroWeak m_introWeak { get; set; } = null!;
    [Authored] public NIntroVirtual m_introVirtual { get; set; } = null!;
    [Authored] public NIntroVirtualHand m_introVirtualHand { get; set; } = null!;
    [Authored] public NIntroFunctionOpen m_functionOpen { get; set; } = null!;
    [Authored] public NIntroGameWeak m_introGameWeak { get; set; } = null!;
    [Authored] public NIntroWeakHand m_introWeakHand { get; set; } = null!;
    [Authored] public NIntroInvisible m_introInvisible { get; set; } = null!;
    [Authored] public NIntroWeakNotDis m_introWeakNotDis { get; set; } = null!;
    [Authored] public Node m_gameTip { get; set; } = null!;

    /// <summary>Whether a step is up that the player sees.</summary>
    public bool IntroIsOpen =>
        new NIntroBase[] { m_introForce, m_introWeak, m_introVirtual, m_introVirtualHand, m_functionOpen, m_introGameWeak, m_introWeakHand, m_introWeakNotDis }
            .Any(static way => way.Node.ActiveInHierarchy);

    /// <param name="eventObject">What the step points at, if anything.</param>
    public void Open(int introId, Node? eventObject)
    {
        if (m_introId != introId && m_introId != -1)
            IntroByShowType(m_introId).Close(m_introId);

        Node.SetActive(true);
        m_introId = introId;
        if (introId == FirstStep)
            NManagerAnalytics.Instance.EventAppsFlyer("login_Guide_First");
        IntroFilms.ShowWith(introId);
        IntroByShowType(introId).Open(introId, eventObject);
        NContainerLobby.Instance?.CheckBriefChat(true);
    }

    public void Close()
    {
        IntroByShowType(m_introId).Close(m_introId);
        Node.SetActive(false);
        NContainerLobby.Instance?.CheckBriefChat(false);
    }

    /// <summary>The player has done what the step asks for.</summary>
    public void CloseAndCompleteIntro()
    {
        Close();
        IntroFilms.ShowAfter(m_introId, () => NGlobal.MIntro?.CompleteIntro(m_introId));
    }

    public void OpenTip() => ShowTip(true);

    public void CloseTip() => ShowTip(false);

    private void ShowTip(bool show)
    {
        Node.SetActive(show);
        m_gameTip.SetActive(show);
    }

    /// <summary>
    /// Type and view names don't pair up: WeakHand goes to m_introWeak, while PictureAndText and
    /// WeakText go to m_introWeakHand. A step missing from the table gives null, which ends at
    /// m_introForce like a type not listed.
    /// </summary>
    private NIntroBase IntroByShowType(int introId) => NGlobal.IntroInfo[introId]?.IntroShowType switch
    {
        EIntroShowType.WeakHand => m_introWeak,
        EIntroShowType.ForceVirtual => m_introVirtual,
        EIntroShowType.ForceVirtualHand => m_introVirtualHand,
        EIntroShowType.FunctionOpen => m_functionOpen,
        EIntroShowType.GameWeakHand => m_introGameWeak,
        EIntroShowType.PictureAndText or EIntroShowType.WeakText => m_introWeakHand,
        EIntroShowType.Invisible => m_introInvisible,
        EIntroShowType.WeakHandNotDisapper => m_introWeakNotDis,
        _ => m_introForce,
    };
}
