namespace Client.BattleView;

/// <summary>Draws the whole way of a launch, for heroes whose row says so.</summary>
public sealed class NTrackHint : NASkillHint
{
    [Authored] public Color m_pColor { get; set; } = new(0, 255, 255);

    public void ShowTrack(bool bShow, bool bShowTrack, bool bShowEndPoint, ReadOnlySpan<NCrossPoint> pCrossPoints)
    {
        bShow &= pCrossPoints.Length > 1 && (bShowTrack || bShowEndPoint);
        if (bShow)
        {
            m_pLine.ShowRibbon = bShowTrack;
            m_pLine.ShowEndDot = bShowEndPoint;
            m_pLine.SetPara(m_pColor);
            m_pLine.SetLine(toEnemy: false, pCrossPoints);
        }

        m_pLine.SetActive(bShow);
    }
}
