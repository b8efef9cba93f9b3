/*
 * Holds the calls for what a player owns and improves: items, heroes, guardian beasts, runes,
 * skills, skins, talents, treasures and weapons. Each field names the request type, the response
 * type and the lobby connection, and is made once for callers to share. Names mostly follow one
 * pattern, the field's name plus Request and Response, but several break it, so check the type
 * arguments before deriving one name from another. Costs and limits are not part of these
 * declarations.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<StuffInfoListRequest, StuffInfoListResponse> StuffInfoList = new(Connection.Lobby);
    /// <summary>
    /// Selling has two calls with separate messages; a change to what SellPlayerItem sends leaves
    /// SellGoldItem as it was.
    /// </summary>
    public static readonly Rpc<SellPlayerItemRequest, SellPlayerItemResponse> SellPlayerItem = new(Connection.Lobby);
    public static readonly Rpc<SellGoldItemRequest, SellGoldItemResponse> SellGoldItem = new(Connection.Lobby);

    public static readonly Rpc<CallShenShouRequest, CallShenShouResponse> CallShenShou = new(Connection.Lobby);
    public static readonly Rpc<ShenShouExchangeSoulStoneRequest, ShenShouExchangeSoulStoneResponse> ShenShouExchangeSoulStone = new(Connection.Lobby);

    /// <summary>
    /// The beasts have upgrade messages of their own. QualityUp and StarUp below do not share them,
    /// although the words are the same.
    /// </summary>
    public static readonly Rpc<ShenShouQualityUpRequest, ShenShouQualityUpResponse> ShenShouQualityUp = new(Connection.Lobby);
    public static readonly Rpc<ShenShouRankUpRequest, ShenShouRankUpResponse> ShenShouRankUp = new(Connection.Lobby);
    public static readonly Rpc<ShenShouStarUpRequest, ShenShouStarUpResponse> ShenShouStarUp = new(Connection.Lobby);

    public static readonly Rpc<ShenShouInfoRequest, ShenShouInfoResponse> ShenShouInfo = new(Connection.Lobby);

    public static readonly Rpc<CallCardRequest, CallCardResponse> CallCard = new(Connection.Lobby);
    public static readonly Rpc<QualityUpRequest, QualityUpResponse> QualityUp = new(Connection.Lobby);
    /// <summary>
    /// Takes QualityUpRequest, the same type as QualityUp, and differs in its response. A change to
    /// that request therefore reaches both calls, and the request's type alone cannot tell which of
    /// them was meant.
    /// </summary>
    public static readonly Rpc<QualityUpRequest, StarUpResponse> StarUp = new(Connection.Lobby);

    public static readonly Rpc<ComposeItemRequest, ComposeItemResponse> ComposeItem = new(Connection.Lobby);
    /// <summary>
    /// Chips are composed through their own pair, so a handler for ComposeItemResponse does not fit
    /// here.
    /// </summary>
    public static readonly Rpc<ComposeChipItemRequest, ComposeChipItemResponse> ComposeChipItem = new(Connection.Lobby);

    public static readonly Rpc<QuickBuyItemRequest, QuickBuyItemResponse> QuickBuyItem = new(Connection.Lobby);
    public static readonly Rpc<EquipItemRequest, EquipItemResponse> EquipItem = new(Connection.Lobby);
    /// <summary>
    /// Has the same name as EFunctionType.QuickEquipItem, set to 37 there. The enum numbers what
    /// opens with level; this field describes the call itself.
    /// </summary>
    public static readonly Rpc<QuickEquipItemRequest, QuickEquipItemResponse> QuickEquipItem = new(Connection.Lobby);

    public static readonly Rpc<SyncJunglingPlayerTeamRequest, SyncJunglingPlayerTeamResponse> SyncJunglingPlayerTeam = new(Connection.Lobby);
    /// <summary>
    /// Sits among the Jungling calls, but neither its name nor its messages mention them, so look
    /// for other callers before changing it with the group.
    /// </summary>
    public static readonly Rpc<UpdatePlayerTeamListRequest, UpdatePlayerTeamListResponse> UpdatePlayerTeamList = new(Connection.Lobby);
    public static readonly Rpc<StartJunglingRequest, StartJunglingResponse> StartJungling = new(Connection.Lobby);
    public static readonly Rpc<RewardJunglingAwardRequest, RewardJunglingAwardResponse> RewardJunglingAward = new(Connection.Lobby);

    public static readonly Rpc<LevelUpExtraPropertyRequest, LevelUpExtraPropertyResponse> LevelUpExtraProperty = new(Connection.Lobby);

    /// <summary>
    /// Three calls list heroes: owned cards after, owned cards before, and the plain list. Each has
    /// its own response type, so results from the three have to be joined by the caller.
    /// </summary>
    public static readonly Rpc<PlayerActorListOwnedCardAfterRequest, PlayerActorListOwnedCardAfterResponse> PlayerActorListOwnedCardAfter = new(Connection.Lobby);
    public static readonly Rpc<PlayerActorListOwnedCardBeforeRequest, PlayerActorListOwnedCardBeforeResponse> PlayerActorListOwnedCardBefore = new(Connection.Lobby);
    public static readonly Rpc<PlayerActorListRequest, PlayerActorListResponse> PlayerActorList = new(Connection.Lobby);

    public static readonly Rpc<AddMarkCountStatusRequest, AddMarkCountStatusResponse> AddMarkCountStatus = new(Connection.Lobby);
    public static readonly Rpc<ChangeMarkStatusRequest, ChangeMarkStatusResponse> ChangeMarkStatus = new(Connection.Lobby);
    public static readonly Rpc<ShowActorMarkStatusRequest, ShowActorMarkStatusResponse> ShowActorMarkStatus = new(Connection.Lobby);

    /// <summary>
    /// This request and the next end in Reqeust, while CardRebornPreView uses Request. Copying a
    /// line within this group needs the ending checked.
    /// </summary>
    public static readonly Rpc<ShowCardRebornStuffReqeust, ShowCardRebornStuffResponse> ShowCardRebornStuff = new(Connection.Lobby);
    public static readonly Rpc<EnterCardRebornReqeust, EnterCardRebornResponse> EnterCardReborn = new(Connection.Lobby);
    public static readonly Rpc<CardRebornPreViewRequest, CardRebornPreViewResponse> CardRebornPreView = new(Connection.Lobby);

    public static readonly Rpc<PlayerRankToNineteenRequest, PlayerRankToNineteenResponse> PlayerRankToNineteen = new(Connection.Lobby);
    public static readonly Rpc<SyncOwnedCardRequest, SyncOwnedCardResponse> SyncOwnedCard = new(Connection.Lobby);

    public static readonly Rpc<PlayerCardTreasurePropertyRequest, PlayerCardTreasurePropertyResponse> PlayerCardTreasureProperty = new(Connection.Lobby);

    public static readonly Rpc<ItemExchangeRequest, ItemExchangeResponse> ItemExchange = new(Connection.Lobby);

    public static readonly Rpc<UseConsumeItemRequest, UseConsumeItemResponse> UseConsumeItem = new(Connection.Lobby);
    public static readonly Rpc<BuyExpConsumeItemRequest, BuyExpConsumeItemResponse> BuyExpConsumeItem = new(Connection.Lobby);

    public static readonly Rpc<OnePieceEquipItemRequest, OnePieceEquipItemResponse> OnePieceEquipItem = new(Connection.Lobby);
    /// <summary>
    /// The Pre form is a separate call with its own answer. Nothing in the declarations makes it
    /// run before OnePieceEquipItem.
    /// </summary>
    public static readonly Rpc<OnePieceEquipItemPreRequest, OnePieceEquipItemPreResponse> OnePieceEquipItemPre = new(Connection.Lobby);

    public static readonly Rpc<RuneCheckUpResultRequest, RuneCheckUpResultResponse> RuneCheckUpResult = new(Connection.Lobby);
    public static readonly Rpc<RuneLevelUpRequest, RuneLevelUpResponse> RuneLevelUp = new(Connection.Lobby);
    /// <summary>
    /// Shares no message with RuneLevelUp, so what one request gains the other does not.
    /// </summary>
    public static readonly Rpc<QuickRuneLevelUpRequest, QuickRuneLevelUpResponse> QuickRuneLevelUp = new(Connection.Lobby);

    public static readonly Rpc<RunePutActorRequest, RunePutActorResponse> RunePutActor = new(Connection.Lobby);
    public static readonly Rpc<SyncPlayerRuneMsgRequest, SyncPlayerRuneMsgResponse> SyncPlayerRuneMsg = new(Connection.Lobby);

    public static readonly Rpc<SkillUpRequest, SkillUpResponse> SkillUp = new(Connection.Lobby);
    public static readonly Rpc<BuySkillPointRequest, BuySkillPointResponse> BuySkillPoint = new(Connection.Lobby);
    /// <summary>
    /// The response is QuickSkillUpPointResponse, with Up in it, while the field and the request
    /// leave Up out. The name cannot be built from the field's name.
    /// </summary>
    public static readonly Rpc<QuickSkillPointRequest, QuickSkillUpPointResponse> QuickSkillPoint = new(Connection.Lobby);

    /// <summary>
    /// Getting a skin and using one are different calls; PlayerUseActorSkin is the second, and
    /// PlayerSkin is a third with its own messages.
    /// </summary>
    public static readonly Rpc<PlayerGetActorSkinRequest, PlayerGetActorSkinResponse> PlayerGetActorSkin = new(Connection.Lobby);

    public static readonly Rpc<PlayerIconRequest, PlayerIconResponse> PlayerIcon = new(Connection.Lobby);
    public static readonly Rpc<PlayerSkinRequest, PlayerSkinResponse> PlayerSkin = new(Connection.Lobby);
    public static readonly Rpc<PlayerUseActorSkinRequest, PlayerUseActorSkinResponse> PlayerUseActorSkin = new(Connection.Lobby);

    public static readonly Rpc<TalentAdvancedRequest, TalentAdvancedResponse> TalentAdvanced = new(Connection.Lobby);
    public static readonly Rpc<TalentQuickAddPointRequest, TalentQuickAddPointResponse> TalentQuickAddPoint = new(Connection.Lobby);
    /// <summary>
    /// Four forms of adding talent points exist, with and without Quick and All, and each has its
    /// own pair of types. A change meant for all of them has to be made in four places.
    /// </summary>
    public static readonly Rpc<TalentQuickAddAllPointRequest, TalentQuickAddAllPointResponse> TalentQuickAddAllPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentQuickAdvancedRequest, TalentQuickAdvancedResponse> TalentQuickAdvanced = new(Connection.Lobby);

    public static readonly Rpc<TalentAddPointRequest, TalentAddPointResponse> TalentAddPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentAddAllPointRequest, TalentAddAllPointResponse> TalentAddAllPoint = new(Connection.Lobby);

    /// <summary>
    /// The field ends in List but its messages do not: they are TreasureInfoRequest and
    /// TreasureInfoResponse. Search by type as well as by field when tracing this call.
    /// </summary>
    public static readonly Rpc<TreasureInfoRequest, TreasureInfoResponse> TreasureInfoList = new(Connection.Lobby);
    public static readonly Rpc<OpenTreasurePageRequest, OpenTreasurePageResponse> OpenTreasurePage = new(Connection.Lobby);
    public static readonly Rpc<TreasureRankUpRequest, TreasureRankUpResponse> TreasureRankUp = new(Connection.Lobby);
    /// <summary>
    /// Treasure_Decompose in EFunctionType, with the underscore, is 53, counted on from Weapon =
    /// 44. This field has no underscore and is a call, not a number.
    /// </summary>
    public static readonly Rpc<TreasureDecomposeRequest, TreasureDecomposeResponse> TreasureDecompose = new(Connection.Lobby);

    public static readonly Rpc<WeaponQuickRankUpRequest, WeaponQuickRankUpResponse> WeaponQuickRankUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponRankUpRequest, WeaponRankUpResponse> WeaponRankUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponQualityUpRequest, WeaponQualityUpResponse> WeaponQualityUp = new(Connection.Lobby);
    public static readonly Rpc<WeaponStarUpRequest, WeaponStarUpResponse> WeaponStarUp = new(Connection.Lobby);
}
