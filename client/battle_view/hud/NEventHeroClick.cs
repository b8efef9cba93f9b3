using System.Collections;

namespace Client.BattleView;

/// <summary>A hero's place on the panel under a finger: a tap arms the skill, and a long press while the heroes are busy tells about the hero.</summary>
public sealed class NEventHeroClick : NTreeLeaf
{
    private const float Look = 1;

    private bool m_show;

    [Authored] public CallbackList m_clickEvent { get; set; } = new();

    /// <summary>The keys that open and close what is told. The first one's value is the hero's place.</summary>
    [Authored] public string m_longPressEventKey { get; set; } = "";
    [Authored] public string m_longPressOffEventKey { get; set; } = "";

    /// <summary>How long a press is a long one, in seconds.</summary>
    [Authored] public float m_timeCheck { get; set; } = 1;

    /// <summary>The hero's place in the team.</summary>
    public int Index { get; set; }

    private static bool Acting => NGlobal.MBattleField.IsControlState(EControlState.ECS_GAME);

    internal void OnClick()
    {
        StopRoutines();
        if (Acting)
            return;

        if (m_show)
            Close();
        else
            m_clickEvent.Run();
    }

    internal void OnPress(bool pressed)
    {
        if (!pressed)
        {
            Close();
        }
        else if (Acting && !m_show)
        {
            m_show = true;
            StartRoutine(Show());
        }
    }

    private IEnumerator Show()
    {
        yield return m_timeCheck;
        Push(m_longPressEventKey, Index);
        do
            yield return Look;
        while (Acting);
        Close();
    }

    private void Close()
    {
        StopRoutines();
        m_show = false;
        Push(m_longPressOffEventKey);
    }
}
