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
            NViewContainerBase.Instance?.OpenTips(NoPointsLeft);
        else
            Raise(game, price);
    }

    /// <summary>The player sees the new level at once, and may go on raising; the server's answers bring the same records.</summary>
    private void Raise(NManagerGame game, int price)
    {
        var card = NDataCardPackage.AddSkillLevelByType(m_skillItem.CardInfo, m_skillItem.SkillType, 1);
        game.playerInfo = game.playerInfo.With(player => player.Gold -= price);
        game.CardInfoPackage.ReplaceOwnedCardInfo(card, cacheOld: true);
        game.SubSkillPoint(1);
        PushOfPanelData("CardInfoData", card);
        if (game.SkillGains(m_actorHero, card, m_skillItem.SkillType) is { Count: > 0 } gains)
        {
            Push("_skillUpText", gains);
            Push("_updateEquip");
        }

        NRequest.RequestSkillUp(card.Id, NDataCardPackage.SkillLevelIndexByType(m_skillItem.SkillType), 1, static () => { });
        NForestRoot.Broadcast("_propertyCheckValue", card.ActorId);
        Push("_skillInit");
    }
}
