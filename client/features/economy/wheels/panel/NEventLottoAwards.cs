/*
 * Fills one place of the draw's result from a LottoAwardsListData, showing an item directly and a
 * hero through the lobby's card presentation. The place shares NGlobal.MGame.IsBreak with the
 * result view, which sets the flag and waits for it to be cleared before the next prize. ShowItem
 * clears it at once, while ShowHero leaves it set for as long as a card is presented. Both store
 * the reward in itemData, from which OpenTips explains it.
 */
namespace Client.Features;

/// <summary>A place of the result: an item, or a hero who is presented first.</summary>
public sealed class NEventLottoAwards : NTreeLeaf2
{
    /// <summary>
    /// The lowest Quality that counts as good on the treasure wheel; 40 itself is included.
    /// </summary>
    private const int GoodTreasure = 40;

    private NRewardItemData itemData = new();

    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;
    [Authored] public NActorIcon m_actorIcon { get; set; } = null!;

    [Authored] public Label itemName { get; set; } = null!;

    /// <summary>Shows behind what is rare.</summary>
    [Authored(Optional = true)] public Node? effect { get; set; }

    /// <summary>
    /// Each wheel has its own measure of what is rare. LottoRMB has none, so no item counts as good
    /// there.
    /// </summary>
    public static bool IsGoodItem(LottoType lt, NSysItemInfo itemInfo) => lt switch
    {
        LottoType.LottoGold or LottoType.LottoVIP => itemInfo.Type == (int)EItemType.EST_GhostStone,
        LottoType.LottoHolyWeapon => itemInfo.Type == (int)EItemType.EST_Consume && itemInfo.ConsumeType == (int)EConsumeType.ECT_Weapon_Hung,
        LottoType.LottoTreasure => itemInfo.Quality >= GoodTreasure,
        _ => false,
    };

    /// <summary>Tells what it is.</summary>
    public void OpenTips() =>
        Views.Explain(NIntent.With(
            ("rewardItemData", itemData),
            ("iconGO", Node),
            ("oriention", 1),
            ("orientionOffsetX", 0f),
            ("orientionOffsetY", 0f)));

    internal void OnClick() => OpenTips();

    protected override void TreeData(string? eventKey, object? data)
    {
        var award = data as LottoAwardsListData;
        // Both patterns fail on null, so data without an award hides both widgets and leaves the
        // place empty.
        m_item.SetActive(award is { _type: LottoAwardsListData.Item });
        m_actorIcon.Node.SetActive(award is { _type: not LottoAwardsListData.Item });
        if (award is null)
            return;

        if (award._type == LottoAwardsListData.Item)
            ShowItem(award);
        else
            ShowHero(award);
        // An id that the item list doesn't know shows the effect without asking IsGoodItem.
        effect?.SetActive(NGlobal.SysItemInfoList[award._itemId] is not { } item || IsGoodItem(NGlobal.MGame.LottoPackage.LottoType, item));
    }

    private void ShowItem(LottoAwardsListData award)
    {
        m_item.SetItemId(award._itemId, award._count);
        itemName.Text = NGlobal.SysItemInfoList[award._itemId]?.Name ?? "";
        NManagerSoundEffect.Instance?.PlaySound("getitem");
        itemData = new() { AwardType = (int)CommonAwardType.ITEM, AwardId = award._itemId, AwardCount = award._count };
        // Releases the loop in the result view, which would otherwise stay at this place.
        NGlobal.MGame.IsBreak = false;
    }

    /// <summary>The result goes on when the player has closed the presentation.</summary>
    private void ShowHero(LottoAwardsListData award)
    {
        m_actorIcon.SetHeroListActorInfo(award._itemId);
        itemName.Text = NManagerGame.HeroName(award._itemId);
        itemData = new() { AwardType = (int)CommonAwardType.ACTOR, AwardId = award._itemId, AwardCount = award._count };
        // With id 0 no card is presented that could end the wait, so it is ended here.
        if (award._itemId == 0)
            NGlobal.MGame.IsBreak = false;
        else
            NContainerLobby.Instance?.ShowGetCard(award._itemId, award._count);
    }
}
