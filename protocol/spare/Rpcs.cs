/*
 * Declares the descriptors for a wide set of event features, among them battle pass, dice, mining,
 * slots, Storm Land building, market and tasks, tower exploration and the world tree. Blank lines
 * group related calls, but the grouping is only visual, since the fields are all direct members of
 * Rpcs. Each one is a plain Rpc built with Connection.Lobby. They are created by the static
 * initialization of Rpcs, so an exception from any one constructor would surface as a
 * TypeInitializationException and leave the whole class unusable, not just the failing feature.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetOperActivityMainInfoRequest, GetOperActivityMainInfoResponse> GetOperActivityMainInfo = new(Connection.Lobby);

    /// <summary>
    /// Updating a status is separate from reading the main info above, so a caller that needs fresh
    /// information after the update has to ask for it or find it in the response.
    /// </summary>
    public static readonly Rpc<UpdateActivityStatusRequest, UpdateActivityStatusResponse> UpdateActivityStatus = new(Connection.Lobby);

    public static readonly Rpc<BattlePassMessageRequest, BattlePassMessageResponse> BattlePassMessage = new(Connection.Lobby);
    public static readonly Rpc<GetBattlePassAllRewardRequest, GetBattlePassAllRewardResponse> GetBattlePassAllReward = new(Connection.Lobby);
    public static readonly Rpc<GetBattlePassFreeRewardRequest, GetBattlePassFreeRewardResponse> GetBattlePassFreeReward = new(Connection.Lobby);

    /// <summary>
    /// The short name is shared with no prefix for its feature, so a reference reads simply as
    /// Rpcs.Light. The same holds for Build, Sell and Revive further down.
    /// </summary>
    public static readonly Rpc<LightRequest, LightResponse> Light = new(Connection.Lobby);

    public static readonly Rpc<GetCeremonyExchangeRequest, GetCeremonyExchangeResponse> GetCeremonyExchange = new(Connection.Lobby);
    public static readonly Rpc<GetCeremonyRechargeInfoRequest, GetCeremonyRechargeInfoResponse> GetCeremonyRechargeInfo = new(Connection.Lobby);

    public static readonly Rpc<OpenChestRequest, OpenChestResponse> OpenChest = new(Connection.Lobby);
    public static readonly Rpc<OpenLottoHmiRequest, OpenLottoHmiResponse> OpenLottoHmi = new(Connection.Lobby);

    /// <summary>
    /// ChoiceReward and ChristmasReward below are different calls with different payloads, although
    /// they sit near the same event and have similar names.
    /// </summary>
    public static readonly Rpc<ChoiceRewardRequest, ChoiceRewardResponse> ChoiceReward = new(Connection.Lobby);
    public static readonly Rpc<EnterChristmasActivityRequest, EnterChristmasActivityResponse> EnterChristmasActivity = new(Connection.Lobby);
    public static readonly Rpc<OpenFruitRequest, OpenFruitResponse> OpenFruit = new(Connection.Lobby);

    public static readonly Rpc<ChristmasRewardRequest, ChristmasRewardResponse> ChristmasReward = new(Connection.Lobby);
    /// <summary>
    /// The field and both payload types begin with a lower-case letter. C# is case-sensitive, so
    /// callers have to write getRmbConsume exactly as declared.
    /// </summary>
    public static readonly Rpc<getRmbConsumeRequest, getRmbConsumeResponse> getRmbConsume = new(Connection.Lobby);

    public static readonly Rpc<FlopActivityRequest, FlopActivityResponse> FlopActivity = new(Connection.Lobby);
    public static readonly Rpc<FlopForRequest, FlopForResponse> FlopFor = new(Connection.Lobby);

    public static readonly Rpc<BuyForageRequest, BuyForageResponse> BuyForage = new(Connection.Lobby);
    public static readonly Rpc<BuyMilitaryOrdersRequest, BuyMilitaryOrdersResponse> BuyMilitaryOrders = new(Connection.Lobby);

    /// <summary>
    /// DiceSource, ReceiveDice and ThrowDice each have their own payload pair. These declarations
    /// put no order between them, so any rule such as receiving dice before throwing them has to be
    /// enforced elsewhere.
    /// </summary>
    public static readonly Rpc<DiceSourceRequest, DiceSourceResponse> DiceSource = new(Connection.Lobby);
    public static readonly Rpc<HeroFinderEntryRequest, HeroFinderEntryResponse> HeroFinderEntry = new(Connection.Lobby);
    public static readonly Rpc<ReceiveDiceRequest, ReceiveDiceResponse> ReceiveDice = new(Connection.Lobby);
    public static readonly Rpc<ThrowDiceRequest, ThrowDiceResponse> ThrowDice = new(Connection.Lobby);

    public static readonly Rpc<MiningDigRequest, MiningDigResponse> MiningDig = new(Connection.Lobby);
    /// <summary>
    /// Opening a box is not part of the MiningDig exchange. A dig that leads to a box needs this
    /// second call, with its own request.
    /// </summary>
    public static readonly Rpc<MiningOpenBoxRequest, MiningOpenBoxResponse> MiningOpenBox = new(Connection.Lobby);

    public static readonly Rpc<MiningRankRequest, MiningRankResponse> MiningRank = new(Connection.Lobby);
    public static readonly Rpc<MiningRewardRequest, MiningRewardResponse> MiningReward = new(Connection.Lobby);

    public static readonly Rpc<GetAccumulationPrizeRequest, GetAccumulationPrizeResponse> GetAccumulationPrize = new(Connection.Lobby);
    public static readonly Rpc<GetRevivalCoinRequest, GetRevivalCoinResponse> GetRevivalCoin = new(Connection.Lobby);
    /// <summary>
    /// Separate from GetRevivalCoin, so obtaining a coin and reviving are two exchanges and either
    /// can fail while the other succeeds.
    /// </summary>
    public static readonly Rpc<ReviveRequest, ReviveResponse> Revive = new(Connection.Lobby);
    public static readonly Rpc<StartPrizeWheelRequest, StartPrizeWheelResponse> StartPrizeWheel = new(Connection.Lobby);

    public static readonly Rpc<GetPuzzleComboRewardRequest, GetPuzzleComboRewardResponse> GetPuzzleComboReward = new(Connection.Lobby);

    /// <summary>
    /// Tops up power through a different contract from PlaySlotsMachine, so a result from one can't
    /// stand in for the other's response type.
    /// </summary>
    public static readonly Rpc<AddSlotsMachinePowerRequest, AddSlotsMachinePowerResponse> AddSlotsMachinePower = new(Connection.Lobby);
    public static readonly Rpc<PlaySlotsMachineRequest, PlaySlotsMachineResponse> PlaySlotsMachine = new(Connection.Lobby);

    public static readonly Rpc<BuildRequest, BuildResponse> Build = new(Connection.Lobby);
    public static readonly Rpc<SaveCastleHeroRequest, SaveCastleHeroResponse> SaveCastleHero = new(Connection.Lobby);
    /// <summary>
    /// The name begins with StomeLand in the field and both payload types, so a text search for
    /// StormLand doesn't reach it.
    /// </summary>
    public static readonly Rpc<StomeLandSpeedUpRequest, StomeLandSpeedUpResponse> StomeLandSpeedUp = new(Connection.Lobby);
    public static readonly Rpc<UpdateBuildingInfoRequest, UpdateBuildingInfoResponse> UpdateBuildingInfo = new(Connection.Lobby);

    public static readonly Rpc<OpenMarketPageRequest, OpenMarketPageResponse> OpenMarketPage = new(Connection.Lobby);
    /// <summary>
    /// Previewing and receiving have different response types. Code that displays a preview is
    /// therefore not tied to the shape of the received reward, and the two can change separately.
    /// </summary>
    public static readonly Rpc<PreviewMarketRewardRequest, PreviewMarketRewardResponse> PreviewMarketReward = new(Connection.Lobby);
    public static readonly Rpc<ReceiveMarketRewardRequest, ReceiveMarketRewardResponse> ReceiveMarketReward = new(Connection.Lobby);
    /// <summary>
    /// Takes the general types SellRequest and SellResponse, with nothing in the declaration
    /// linking it to the market calls beside it. Check those types before reusing it for another
    /// kind of sale.
    /// </summary>
    public static readonly Rpc<SellRequest, SellResponse> Sell = new(Connection.Lobby);

    public static readonly Rpc<OpenMinePageRequest, OpenMinePageResponse> OpenMinePage = new(Connection.Lobby);
    /// <summary>
    /// Opening the page and starting from it are separate calls, each with its own payloads, so
    /// showing the page needs only OpenMinePage.
    /// </summary>
    public static readonly Rpc<StartMinePageRequest, StartMinePageResponse> StartMinePage = new(Connection.Lobby);

    public static readonly Rpc<ReceiveTaskRewardRequest, ReceiveTaskRewardResponse> ReceiveTaskReward = new(Connection.Lobby);
    public static readonly Rpc<RefreshStormLandDailyTaskRequest, RefreshStormLandDailyTaskResponse> RefreshStormLandDailyTask = new(Connection.Lobby);
    /// <summary>
    /// Locking a task is independent of RefreshStormLandDailyTask by declaration. Whether a refresh
    /// respects a lock can't be expressed by these fields, so callers shouldn't infer it from their
    /// being grouped.
    /// </summary>
    public static readonly Rpc<StormLandTaskLockRequest, StormLandTaskLockResponse> StormLandTaskLock = new(Connection.Lobby);

    public static readonly Rpc<StormLandEntryRequest, StormLandEntryResponse> StormLandEntry = new(Connection.Lobby);
    /// <summary>
    /// The prefix is Syn here, not Sync, in the field and in both payload types, so the three names
    /// match each other.
    /// </summary>
    public static readonly Rpc<SynStormLandTaskRequest, SynStormLandTaskResponse> SynStormLandTask = new(Connection.Lobby);

    public static readonly Rpc<TowerExplorerRankRequest, TowerExplorerRankResponse> TowerExplorerRank = new(Connection.Lobby);
    /// <summary>
    /// Paired with TowerExplorerResonse, spelled that way in the type name. TowerExplorerRank above
    /// uses the ordinary Response ending, so the two can't be found with one suffix search.
    /// </summary>
    public static readonly Rpc<TowerExplorerRequest, TowerExplorerResonse> TowerExplorer = new(Connection.Lobby);

    /// <summary>
    /// Resetting uses neither the request nor the response type of TreasureExplore, so state held
    /// from an earlier exploration isn't replaced through the same response type and needs its own
    /// update.
    /// </summary>
    public static readonly Rpc<ResetTreasureExploreRequest, ResetTreasureExploreResponse> ResetTreasureExplore = new(Connection.Lobby);
    public static readonly Rpc<TreasureExploreRequest, TreasureExploreResponse> TreasureExplore = new(Connection.Lobby);
    public static readonly Rpc<TreasureMesRequest, TreasureMesResponse> TreasureMes = new(Connection.Lobby);

    public static readonly Rpc<GetWorldTreeRewardRequest, GetWorldTreeRewardResponse> GetWorldTreeReward = new(Connection.Lobby);
    /// <summary>
    /// Reset and ripen take distinct request types, which keeps one from being passed to the other
    /// by mistake when the fields are swapped.
    /// </summary>
    public static readonly Rpc<WorldTreeResetRequest, WorldTreeResetResponse> WorldTreeReset = new(Connection.Lobby);
    public static readonly Rpc<WorldTreeRipeRequest, WorldTreeRipeResponse> WorldTreeRipe = new(Connection.Lobby);
}
