/*
 * Declares the descriptors for signing in, binding accounts, updating user settings and reporting
 * client events. All of them are plain Rpc values built with Connection.Lobby, including the login
 * calls, so no separate login connection is selected here. The fields hold no session data and
 * impose no order between login and the other calls; that has to come from the code that uses
 * them.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<CheckBindingAccountRequest, CheckBindingAccountResponse> CheckBindingAccount = new(Connection.Lobby);
    public static readonly Rpc<BindingFBAccountRequest, BindingFBAccountResponse> BindingFBAccount = new(Connection.Lobby);

    /// <summary>
    /// Has its own response type, unlike GuestLogin and Login, so code that handles LoginResponse
    /// doesn't cover this path by itself.
    /// </summary>
    public static readonly Rpc<ZorqLoginRequest, ZorqLoginResponse> ZorqLogin = new(Connection.Lobby);
    /// <summary>
    /// Returns the same LoginResponse as Login, so one handler can process both results. Only the
    /// request differs, which means a new field on LoginResponse has to make sense for guests too.
    /// </summary>
    public static readonly Rpc<GuestLoginRequest, LoginResponse> GuestLogin = new(Connection.Lobby);
    public static readonly Rpc<BindingAccountRequest, BindingAccountResponse> BindingAccount = new(Connection.Lobby);

    public static readonly Rpc<AdInfoRequest, AdInfoResponse> AdInfo = new(Connection.Lobby);
    /// <summary>
    /// The spelling Recive is used alike in the field, the request and the response, so a rename
    /// has to cover all three names together.
    /// </summary>
    public static readonly Rpc<ReciveAdRewardRequest, ReciveAdRewardResponse> ReciveAdReward = new(Connection.Lobby);

    public static readonly Rpc<SyncConfigRequest, SyncConfigResponse> SyncConfig = new(Connection.Lobby);

    public static readonly Rpc<ClientLogRequest, ClientLogResponse> ClientLog = new(Connection.Lobby);
    public static readonly Rpc<GlobalTtlRequest, GlobalTtlResponse> GlobalTtl = new(Connection.Lobby);

    public static readonly Rpc<LoginRequest, LoginResponse> Login = new(Connection.Lobby);

    public static readonly Rpc<UpdateNickNameRequest, UpdateNickNameResponse> UpdateNickName = new(Connection.Lobby);
    public static readonly Rpc<UpdateUserGuideRequest, UpdateUserGuideResponse> UpdateUserGuide = new(Connection.Lobby);
    public static readonly Rpc<UpdateUserIconRequest, UpdateUserIconResponse> UpdateUserIcon = new(Connection.Lobby);

    public static readonly Rpc<SettingRequest, SettingResponse> Setting = new(Connection.Lobby);
    public static readonly Rpc<SetPushStateRequest, SetPushStateResponse> SetPushState = new(Connection.Lobby);
    public static readonly Rpc<ResetSenvenStartRequest, ResetSenvenStartResponse> ResetSenvenStart = new(Connection.Lobby);

    public static readonly Rpc<ClickOtherHeroPushRequest, ClickOtherHeroPushResponse> ClickOtherHeroPush = new(Connection.Lobby);
    public static readonly Rpc<MaiDianRequest, MaiDianResponse> MaiDian = new(Connection.Lobby);
    public static readonly Rpc<MallTrackRequest, MallTrackResponse> MallTrack = new(Connection.Lobby);
    public static readonly Rpc<RecordHeroPushRequest, RecordHeroPushResponse> RecordHeroPush = new(Connection.Lobby);
    public static readonly Rpc<RecordScreenCountRequest, RecordScreenCountResponse> RecordScreenCount = new(Connection.Lobby);

    public static readonly Rpc<CommonUserDataRequest, CommonUserDataResponse> CommonUserData = new(Connection.Lobby);
}
