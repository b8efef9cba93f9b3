namespace Client.Features;

/// <summary>A level of the cloister: who holds it, what is left of the team, and what it gives.</summary>
public sealed class UILuaCloisterInfo : NViewBase
{
    private const int ResetPrice = 13;

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public NActorIcon[] enemies { get; set; } = [];
    [Authored] public Bar blood { get; set; } = null!;
    [Authored] public RewardSlots rewards { get; set; } = null!;

    /// <summary>Goes into battle.</summary>
    [Authored] public Node fight { get; set; } = null!;

    /// <summary>Passes a level without a battle that the player has won before.</summary>
    [Authored] public Node sweep { get; set; } = null!;

    /// <summary>Lets somebody new into a level that was passed.</summary>
    [Authored] public Node reset { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static int Rank => Game.SelectCloisterRank;
    private static CloisterItemMessage Level => Game.CloisterPackage.GetItemByRank(Rank) ?? new();

    /// <summary>The strength with which a team wins without fighting.</summary>
    private static int Power => (int)Math.Ceiling(Level.OwnedCardInfos.Sum(static hero => hero.FightNum));

    /// <summary>How often the player can still let somebody new move in.</summary>
    private static int ResetsLeft => Game.CloisterPackage.GetItemResetMaxCount() - Level.ResetTime;

    /// <summary>What the next victory here brings. Later ones bring less than the first, and nobody shall pay for a reward that was taken.</summary>
    private static List<NRewardItemData> NextRewards => Level.State != RuneItemState.RuneItemState_Pass ? RewardsAfter(Level.ResetTime)
        : ResetsLeft > 0 ? RewardsAfter(Level.ResetTime + 1) : [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        var (level, player) = (Level, Level.PlayerInfo ?? new());
        Push("_cloisterLevel", NManagerLanguage.TextByKeyAndValue("cloister_level", Rank));
        Push("_cloisterHolder", player.NickName);
        Push("_cloisterPower", NManagerLanguage.TextByKeyAndValue("cloister_power", Power));
        head.SetPlayerHeadIcon(player.Icon, player.Iconkuang, player.Level);
        for (int i = 0; i < enemies.Length; i++)
        {
            enemies[i].Node.SetActive(i < level.OwnedCardInfos.Count);
            if (i < level.OwnedCardInfos.Count)
                enemies[i].SetActorInfo(level.OwnedCardInfos[i]);
        }

        bool passed = level.State == RuneItemState.RuneItemState_Pass;
        blood.Value = passed ? 0 : level.OwnedCardInfos.FirstOrDefault()?.OwnedCardInfoHpMp.ElementAtOrDefault(KeptHealth.Cloister)?.Hp ?? 1;
        rewards.Show(NextRewards);
        fight.SetActive(!passed);
        sweep.SetActive(!passed && Rank <= Game.CloisterPackage.GetMaxPassIndex());
        reset.SetActive(passed);
    }

    public void Fight() => NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Cloister, isRoomer: false);

    public void Sweep() => NRequest.RequestCloisterPlayerTeam(Power);

    public void Reset()
    {
        if (ResetsLeft < 1)
        {
            Views.Tip("cloister_no_reset");
            return;
        }

        int price = Game.SysPurchaseCost(ResetPrice, Level.ResetTime);
        Views.Ask(NManagerLanguage.TextByKeyAndValue("cloister_reset_ask", price, ResetsLeft), EMessageType.EMT_TWOBTN, () => NRequest.RequestResetCloisterMessage(RefreshPanel, price));
    }

    private static List<NRewardItemData> RewardsAfter(int resets) => NGlobal.SysCloisterDrop.GetDropItem(Rank, resets)?.AwardList ?? [];
}
