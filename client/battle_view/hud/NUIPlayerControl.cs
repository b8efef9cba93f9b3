namespace Client.BattleView;

/// <summary>The player's side of the battle, and who aims.</summary>
public sealed partial class NUIPlayerControl : TeamPanel
{
    [Authored] public Label m_RankNum { get; set; } = null!;
    [Authored] public Node rankBack { get; set; } = null!;
    [Authored] public Label m_phaseLabel { get; set; } = null!;

    /// <summary>How many launches the boss has taken, of those that still earn a star.</summary>
    public void SetRank(string text)
    {
        rankBack.SetActive(text.Length > 0);
        m_RankNum.Text = text;
    }

    /// <summary>A hero's place on the panel.</summary>
    public NPlayerItem? PlayerItemByActorId(int actorId) =>
        Item(NGlobal.MPhase.ActorGroup.AttackList.FindIndex(actor => actor.ActorInfo.ID == actorId));

    /// <summary>Opens the menu, unless somebody is just aiming or the game has something else to show.</summary>
    public void BCMenu()
    {
        const int Busy = EControlState.ECS_GAMEUI | EControlState.ECS_GAMEEND | EControlState.ECS_GAMEGUIDE;
        if (NGlobal.MPhase.ActiveActor is { CurState: not EActorState.EAS_Aim } && (NGlobal.MBattleField.ControlState & Busy) == 0)
            NGlobal.BattleView.OpenMenu(withMenu: true);
    }
}
