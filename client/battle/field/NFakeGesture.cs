namespace Client.Battle;

/// <summary>Aims and launches as a finger would, for the tutorial, which shows how it is done.</summary>
public sealed class NFakeGesture
{
    private TSVector2 m_vPressPos;
    private TSVector2 m_vLastDir;
    private TSVector2 m_vLastPos;
    private TSVector2 m_vOldDir;

    private static NManagerPhase Phase => NGlobal.MPhase;

    /// <summary>Aims where the last gesture did, or straight ahead.</summary>
    public void OnPress(TSVector2 presspos)
    {
        Phase.Press(presspos);
        m_vPressPos = presspos;
        m_vLastDir = m_vLastPos = TSVector2.zero;
        m_vOldDir = m_vOldDir.IsZero ? TSVector2.up : m_vOldDir.Normalized;
        Phase.Aim(m_vOldDir, presspos);
    }

    public void OnDir(TSVector2 vCurPos)
    {
        var direction = m_vPressPos - vCurPos;
        if (direction.IsZero)
            return;

        m_vLastDir = m_vOldDir = direction;
        m_vLastPos = vCurPos;
        Phase.Aim(direction, vCurPos);
    }

    /// <summary>Lets go; true when the hero was launched.</summary>
    public bool OnRelease()
    {
        if (m_vLastDir.IsZero)
            return false;

        Phase.Aim(m_vLastDir, m_vLastPos);
        bool launched = Phase.Attack(m_vLastDir);
        m_vLastDir = m_vOldDir = m_vLastPos = TSVector2.zero;
        return launched;
    }
}
