/*
 * Declares the descriptors for event and minigame calls such as slots, mining, the prize wheel,
 * the world tree and treasure exploration. Each is a plain Rpc built with Connection.Lobby, so
 * none of these games selects a connection of its own. The fields are independent of one another:
 * rules such as having to open, play or reset first are not expressed here. Being static, each
 * descriptor is one object shared by all its callers.
 */
namespace Protocol;

public static partial class Rpcs
{
    /// <summary>
    /// Adding power and playing are two calls with separate payloads. Using PlaySlotsMachine does
    /// not imply this one, so a caller that needs both must issue both.
    /// </summary>
    public static readonly Rpc<AddSlotsMachinePowerRequest, AddSlotsMachinePowerResponse> AddSlotsMachinePower = new(Connection.Lobby);
    public static readonly Rpc<ChoiceRewardRequest, ChoiceRewardResponse> ChoiceReward = new(Connection.Lobby);
    public static readonly Rpc<EnterChristmasActivityRequest, EnterChristmasActivityResponse> EnterChristmasActivity = new(Connection.Lobby);
    public static readonly Rpc<FlopActivityRequest, FlopActivityResponse> FlopActivity = new(Connection.Lobby);
    public static readonly Rpc<FlopForRequest, FlopForResponse> FlopFor = new(Connection.Lobby);
    public static readonly Rpc<GetAccumulationPrizeRequest, GetAccumulationPrizeResponse> GetAccumulationPrize = new(Connection.Lobby);
    public static readonly Rpc<GetCeremonyExchangeRequest, GetCeremonyExchangeResponse> GetCeremonyExchange = new(Connection.Lobby);
    public static readonly Rpc<GetCeremonyRechargeInfoRequest, GetCeremonyRechargeInfoResponse> GetCeremonyRechargeInfo = new(Connection.Lobby);
    public static readonly Rpc<GetOperActivityMainInfoRequest, GetOperActivityMainInfoResponse> GetOperActivityMainInfo = new(Connection.Lobby);
    public static readonly Rpc<GetPuzzleComboRewardRequest, GetPuzzleComboRewardResponse> GetPuzzleComboReward = new(Connection.Lobby);
    public static readonly Rpc<GetRevivalCoinRequest, GetRevivalCoinResponse> GetRevivalCoin = new(Connection.Lobby);
    public static readonly Rpc<GetWorldTreeRewardRequest, GetWorldTreeRewardResponse> GetWorldTreeReward = new(Connection.Lobby);
    /// <summary>
    /// A bare name on a class that spans many features: callers see only Rpcs.Light, so the payload
    /// types LightRequest and LightResponse are the guide to what it exchanges.
    /// </summary>
    public static readonly Rpc<LightRequest, LightResponse> Light = new(Connection.Lobby);
    public static readonly Rpc<MiningDigRequest, MiningDigResponse> MiningDig = new(Connection.Lobby);
    public static readonly Rpc<MiningOpenBoxRequest, MiningOpenBoxResponse> MiningOpenBox = new(Connection.Lobby);
    public static readonly Rpc<MiningRankRequest, MiningRankResponse> MiningRank = new(Connection.Lobby);
    /// <summary>
    /// Kept apart from MiningRank, so reading a ranking and asking for a reward have different
    /// payload types and can change independently.
    /// </summary>
    public static readonly Rpc<MiningRewardRequest, MiningRewardResponse> MiningReward = new(Connection.Lobby);
    public static readonly Rpc<OpenFruitRequest, OpenFruitResponse> OpenFruit = new(Connection.Lobby);
    public static readonly Rpc<PlaySlotsMachineRequest, PlaySlotsMachineResponse> PlaySlotsMachine = new(Connection.Lobby);
    public static readonly Rpc<ResetTreasureExploreRequest, ResetTreasureExploreResponse> ResetTreasureExplore = new(Connection.Lobby);
    public static readonly Rpc<ReviveRequest, ReviveResponse> Revive = new(Connection.Lobby);
    public static readonly Rpc<StartPrizeWheelRequest, StartPrizeWheelResponse> StartPrizeWheel = new(Connection.Lobby);
    public static readonly Rpc<TowerExplorerRankRequest, TowerExplorerRankResponse> TowerExplorerRank = new(Connection.Lobby);
    /// <summary>
    /// The response type is spelled TowerExplorerResonse. A search for names ending in Response
    /// doesn't find it, and a rename must also reach the code that consumes the result.
    /// </summary>
    public static readonly Rpc<TowerExplorerRequest, TowerExplorerResonse> TowerExplorer = new(Connection.Lobby);
    public static readonly Rpc<TreasureExploreRequest, TreasureExploreResponse> TreasureExplore = new(Connection.Lobby);
    public static readonly Rpc<TreasureMesRequest, TreasureMesResponse> TreasureMes = new(Connection.Lobby);
    /// <summary>
    /// Resetting has its own descriptor beside WorldTreeRipe and GetWorldTreeReward, so the three
    /// steps are told apart by the field used, not by a mode value in one shared request type.
    /// </summary>
    public static readonly Rpc<WorldTreeResetRequest, WorldTreeResetResponse> WorldTreeReset = new(Connection.Lobby);
    public static readonly Rpc<WorldTreeRipeRequest, WorldTreeRipeResponse> WorldTreeRipe = new(Connection.Lobby);
}
