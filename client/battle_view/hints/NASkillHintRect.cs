/*
 * Shows the first iNum lanes of a fixed set, all of one size, and spreads them evenly over fAngle.
 */
namespace Client.BattleView;

/// <summary>One lane, or several that fan out.</summary>
public sealed class NASkillHintRect : NASkillHintShape
{
    [Authored] public Node[] m_pRects { get; set; } = [];

    protected override float Depth => 0.13f;

    public void SetPara(float fAngle, int iNum, float fWidth, float fLength, Color pColor, string sTex)
    {
        for (int i = 0; i < m_pRects.Length; i++)
        {
            m_pRects[i].SetActive(i < iNum);
            m_pRects[i].LocalScale = new(fWidth, 1, fLength);
            // Three lanes over 60 degrees get 30, 0 and -30; a single lane lies straight ahead,
            // which also avoids dividing by zero.
            m_pRects[i].LocalEuler = new(0, iNum > 1 ? fAngle / 2 - fAngle / (iNum - 1) * i : 0, 0);
        }

        SetMaterial(pColor, sTex);
    }
}
