namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<ActivationCodeRequest, ActivationCodeResponse> ActivationCode = new(Connection.Lobby);
    public static readonly Rpc<CommonUserDataRequest, CommonUserDataResponse> CommonUserData = new(Connection.Lobby);
    public static readonly Rpc<PracticeLevelStartRequest, PracticeLevelStartResponse> PracticeLevelStart = new(Connection.Lobby);
    public static readonly Rpc<BecomeStartRequest, BecomeStartResponse> BecomeStart = new(Connection.Lobby);
    public static readonly Rpc<PracticeLevelEndRequest, PracticeLevelEndResponse> PracticeLevelEnd = new(Connection.Lobby);
    public static readonly Rpc<BecomeEndRequest, BecomeEndResponse> BecomeEnd = new(Connection.Lobby);
    public static readonly Rpc<SyncDemonTowerRequest, SyncDemonTowerResponse> SyncDemonTower = new(Connection.Lobby);
    public static readonly Rpc<DemonTowerBoxRewardRequest, DemonTowerBoxRewardResponse> DemonTowerBoxReward = new(Connection.Lobby);
    public static readonly Rpc<DemonTowerSkipLayerRequest, DemonTowerSkipLayerResponse> DemonTowerSkipLayer = new(Connection.Lobby);
    public static readonly Rpc<DemonTowerStartRequest, DemonTowerStartResponse> DemonTowerStart = new(Connection.Lobby);
    public static readonly Rpc<DemonTowerEndRequest, DemonTowerEndResponse> DemonTowerEnd = new(Connection.Lobby);
    public static readonly Rpc<GodRoadMopUpRequest, GodRoadMopUpResponse> GodRoadMopUp = new(Connection.Lobby);
    public static readonly Rpc<GodRoadStartRequest, GodRoadStartResponse> GodRoadStart = new(Connection.Lobby);
    public static readonly Rpc<GodRoadEndRequest, GodRoadEndResponse> GodRoadEnd = new(Connection.Lobby);
    public static readonly Rpc<GodRoadBoxRewardRequest, GodRoadBoxRewardResponse> GodRoadBoxReward = new(Connection.Lobby);
    public static readonly Rpc<SettingRequest, SettingResponse> Setting = new(Connection.Lobby);
    public static readonly Rpc<VipShopShowRequest, VipShopShowResponse> VipShopShow = new(Connection.Lobby);

    public static readonly Rpc<ResetSenvenStartRequest, ResetSenvenStartResponse> ResetSenvenStart = new(Connection.Lobby);
}
