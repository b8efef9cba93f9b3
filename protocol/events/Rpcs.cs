namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<TalentAddPointRequest, TalentAddPointResponse> TalentAddPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentAddAllPointRequest, TalentAddAllPointResponse> TalentAddAllPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentAdvancedRequest, TalentAdvancedResponse> TalentAdvanced = new(Connection.Lobby);
    public static readonly Rpc<TalentQuickAddPointRequest, TalentQuickAddPointResponse> TalentQuickAddPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentQuickAddAllPointRequest, TalentQuickAddAllPointResponse> TalentQuickAddAllPoint = new(Connection.Lobby);
    public static readonly Rpc<TalentQuickAdvancedRequest, TalentQuickAdvancedResponse> TalentQuickAdvanced = new(Connection.Lobby);
    public static readonly Rpc<SyncEventRequest, SyncEventResponse> SyncEvent = new(Connection.Lobby);
    public static readonly Rpc<EventRewardRequest, EventRewardResponse> EventReward = new(Connection.Lobby);
    public static readonly Rpc<GetMonthPacketRequest, GetMonthPacketResponse> GetMonthPacket = new(Connection.Lobby);
    public static readonly Rpc<SyncOperActivityRequest, SyncOperActivityResponse> SyncOperActivity = new(Connection.Lobby);
    public static readonly Rpc<GetMonthOperActivityRequest, GetMonthOperActivityResponse> GetMonthOperActivity = new(Connection.Lobby);
    public static readonly Rpc<GetMonthOperActivityDotRequest, GetMonthOperActivityDotResponse> GetMonthOperActivityDot = new(Connection.Lobby);
    public static readonly Rpc<GetOperActivityRewardsRequest, GetOperActivityRewardsResponse> GetOperActivityRewards = new(Connection.Lobby);
    public static readonly Rpc<NoticeServerDoFacebookShareRequest, NoticeServerDoFacebookShareResponse> NoticeServerDoFacebookShare = new(Connection.Lobby);
    public static readonly Rpc<GetFacebookShareRewardRequest, GetFacebookShareRewardResponse> GetFacebookShareReward = new(Connection.Lobby);
}
