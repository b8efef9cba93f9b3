namespace Client.BattleView;

/// <summary>The player's side of the battle, and who aims.</summary>
public sealed partial class NUIPlayerControl : TeamPanel
{
    private static readonly Color Few = new(0xF0, 0x5A, 0x5A), Some = new(0xFF, 0xD5, 0x6B), Many = new(0x87, 0xE8, 0x7F);

    [Authored] public Label m_RankNum { get; set; } = null!;
    [Authored] public Node rankBack { get; set; } = null!;
    [Authored] public Label m_phaseLabel { get; set; } = null!;

    /// <summary>How many launches are left in which the boss still earns all stars.</summary>
    public void SetRank(int left)
    {
        rankBack.SetActive(true);
        m_RankNum.Text = left < 1 ? "-" : NManagerLanguage.TextByKeyAndValue("battle_turn", left);
        m_RankNum.Color = left < 4 ? Few : left < 6 ? Some : Many;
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
