namespace Client.Features;

/// <summary>Raises a skill by a level, for a skill point and gold.</summary>
public sealed class NEventSkillAddPoint : NTreeLeaf
{
    private const int NoPointsLeft = 200;

    /// <summary>Works out what the skill does.</summary>
    private readonly NActorHero m_actorHero = new();

    [Authored] public NSkillInfoItem m_skillItem { get; set; } = null!;

    public void ButtonAddPoint()
    {
        var game = NGlobal.MGame;
        if (NGlobal.SkillRankInfoList[m_skillItem.SkillLevel] is not { Gold: var price })
            return;

        if (game.playerInfo.Gold < price)
            NContainerLobby.Instance?.GoldLack();
        else if (game.IsSkillPointEmpty())
            Views.Tip(NoPointsLeft);
        else
            Raise(game, price);
    }

    /// <summary>The player sees the new level at once; the server's answer brings the same record.</summary>
    private void Raise(NManagerGame game, int price)
    {
        var before = Belongings.Of(game, m_skillItem.CardInfo.ActorId);
        var card = NDataCardPackage.AddSkillLevelByType(m_skillItem.CardInfo, m_skillItem.SkillType, 1);
        game.playerInfo = game.playerInfo.With(player => player.Gold -= price);
        game.CardInfoPackage.ReplaceOwnedCardInfo(card, cacheOld: true);
        game.SubSkillPoint(1);
        var after = Belongings.Of(game, card.ActorId);
        PushOfPanelData("CardInfoData", card);
        if (game.SkillGains(m_actorHero, card, m_skillItem.SkillType) is { Count: > 0 } gains)
        {
            Push("_skillUpText", gains);
            Push("_updateEquip");
        }

        NRequest.RequestSkillUp(card.Id, NDataCardPackage.SkillLevelIndexByType(m_skillItem.SkillType), 1, static () => { }, () => TakeBack(game, before, after));
        NForestRoot.Broadcast("_propertyCheckValue", card.ActorId);
        Push("_skillInit");
    }

    /// <summary>Records are never changed in place: where another one stands by now, the server has sent it.</summary>
    private void TakeBack(NManagerGame game, Belongings before, Belongings after)
    {
        if (game.playerInfo == after.Player)
            game.playerInfo = before.Player;
        game.CardInfoPackage.RestoreOwnedCardInfo(before.Hero, after.Hero);
        game.RestoreSkillPoint(before.Points, after.Points);

        int hero = after.Hero.ActorId;
        NForestRoot.Broadcast("_propertyCheckValue", hero);
        if (!this.Alive() || m_skillItem.CardInfo.ActorId != hero)
            return;

        PushOfPanelData("CardInfoData", game.CardInfoPackage.GetOwnedCardInfo(hero));
        Push("_updateEquip");
        Push("_skillInit");
    }

    /// <summary>What a raise changes.</summary>
    private readonly record struct Belongings(PlayerInfo Player, OwnedCardInfo Hero, SyncSkillPoint Points)
    {
        public static Belongings Of(NManagerGame game, int actor) => new(game.playerInfo, game.CardInfoPackage.GetOwnedCardInfo(actor)!, game.syncSkill);
    }
}
