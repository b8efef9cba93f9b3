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
            NRequest.RequestSkillUp(m_skillItem.CardInfo.Id, NDataCardPackage.SkillLevelIndexByType(m_skillItem.SkillType), 1, ShowGrowth);
    }

    private void ShowGrowth()
    {
        if (!this.Alive() || NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(m_skillItem.CardInfo.ActorId) is not { } card)
            return;

        PushOfPanelData("CardInfoData", card);
        if (NGlobal.MGame.SkillGains(m_actorHero, card, m_skillItem.SkillType) is { Count: > 0 } gains)
            Push("_skillUpText", gains);
        Push("_skillInit");
        NForestRoot.Broadcast("_propertyCheckValue", card.ActorId);
    }
}
