namespace Client.Features;

/// <summary>The heroes of both players. They are chosen by turns, and the owner begins.</summary>
public sealed partial class NDataMPVPPackage
{
    private const int Titles = 3, TeamSize = 4;

    private readonly List<OwnedCardInfo> m_cardInfos = [];

    /// <summary>In the order in which they were chosen.</summary>
    private readonly List<OwnedCardInfo>[] m_roomCardInfos = [[], [], []];

    private PlayerCardTreasureProperty? m_pPlayerCardTreasureProperty;

    /// <summary>The heroes that this player can choose from.</summary>
    public List<OwnedCardInfo> GetCardInfos() => m_cardInfos;

    /// <summary>It is this player who chooses.</summary>
    public bool CanAddRoomCard()
    {
        int owner = CardsOf(MPVPTitle.Owner).Count, guest = CardsOf(MPVPTitle.Guester).Count;
        return IsRoomOwner ? owner == guest && owner < TeamSize : owner == guest + 1;
    }

    public void ConfirmCardInfo(OwnedCardInfo cardInfo)
    {
        CardsOf(RoomTitle).Add(cardInfo);
        Tell(EGameDataType.EMPVPConfirmCard, Convert.ToBase64String(Wire.Encode(cardInfo)));
    }

    public bool IsConfirmCardId(MPVPTitle title, int cardId) => CardsOf(title).Exists(card => card.Id == cardId);

    public bool IsSelectOver() => CardsOf(MPVPTitle.Owner).Count == TeamSize && CardsOf(MPVPTitle.Guester).Count == TeamSize;

    /// <summary>The strongest hero that is left.</summary>
    public OwnedCardInfo? GetMaxFightNumber() => Free().MaxBy(static card => card.FightNum);

    /// <summary>Any hero that is left.</summary>
    public OwnedCardInfo? GetRandomFightNumber()
    {
        var free = Free().ToList();
        if (free.Count > 0)
            return free[Random.Shared.Next(free.Count)];

        Log.Warning("GetRandomFightNumber Error");
        return null;
    }

    public int GetCardsFightNumber(MPVPTitle title) => CardsOf(title).Sum(static card => (int)card.FightNum);

    /// <summary>The team's health as the battle will begin with it.</summary>
    public int GetCardsHP(MPVPTitle title)
    {
        var side = title == MPVPTitle.Owner ? EActorSide.EAS_Attack : EActorSide.EAS_Defence;
        var sum = FP.Zero;
        foreach (var card in CardsOf(title))
            sum += NActorHero.FakeHeroOrigHP(card, null, side);
        return (int)Math.Ceiling(sum.AsDouble());
    }

    public OwnedCardInfo? GetLastRoomCard(MPVPTitle title) => CardsOf(title).LastOrDefault();

    public OwnedCardInfo? GetRoomCard(MPVPTitle title, int index) => CardsOf(title).ElementAtOrDefault(index);

    /// <summary>Scripts may ask for somebody who isn't in the room.</summary>
    private List<OwnedCardInfo> CardsOf(MPVPTitle title)
    {
        if (Enum.IsDefined(title))
            return m_roomCardInfos[(int)title];

        Log.Warning($"title : {title} not list<int>");
        return [];
    }

    private List<int> IdsOf(MPVPTitle title) => CardsOf(title).ConvertAll(static card => card.Id);

    private IEnumerable<OwnedCardInfo> Free() => m_cardInfos.Where(card => !IsConfirmCardId(RoomTitle, card.Id));

    private void ForgetCards()
    {
        m_cardInfos.Clear();
        foreach (var chosen in m_roomCardInfos)
            chosen.Clear();
    }

    private void Replace(MPVPTitle title, IEnumerable<OwnedCardInfo> cards)
    {
        CardsOf(title).Clear();
        CardsOf(title).AddRange(cards);
    }
}
