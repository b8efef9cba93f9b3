namespace Client.BattleView;

/// <summary>The end of a recorded battle: who fought, who has won, and whether to see it again.</summary>
public sealed class NUIVideoResult : NViewBase
{
    [Authored] public NVideoPlayerItem m_pVideoAttackInfo { get; set; } = null!;
    [Authored] public NVideoPlayerItem m_pVideoDefenceInfo { get; set; } = null!;

    /// <summary>Over the defender and over the attacker; they change places when the attacker has won.</summary>
    [Authored] public Node m_pWinGO { get; set; } = null!;
    [Authored] public Node m_pLoseGO { get; set; } = null!;

    private static LevelSceneData Fight => NGlobal.MBattleField.LevelSceneData;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (Fight.Attacker is { } attacker)
            m_pVideoAttackInfo.Init(attacker);
        if (Fight.Defender is { } defender)
            m_pVideoDefenceInfo.Init(defender);
        if (Fight.Replay?.AttackerWins == true)
            (m_pWinGO.LocalPosition, m_pLoseGO.LocalPosition) = (m_pLoseGO.LocalPosition, m_pWinGO.LocalPosition);
    }

    public void PlayAgain() => NGlobal.MScene.OpenGameScene(Fight);

    public void Exit() => NGlobal.MScene.OpenLobbyScene();

    public override void KeyBack() => Exit();
}
