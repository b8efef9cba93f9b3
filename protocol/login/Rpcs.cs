namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<LoginRequest, LoginResponse> Login = new(Connection.Lobby);
    public static readonly Rpc<ZorqLoginRequest, ZorqLoginResponse> ZorqLogin = new(Connection.Lobby);
    public static readonly Rpc<GuestLoginRequest, LoginResponse> GuestLogin = new(Connection.Lobby);
    public static readonly Rpc<BindingAccountRequest, BindingAccountResponse> BindingAccount = new(Connection.Lobby);
    public static readonly Rpc<UpdateNickNameRequest, UpdateNickNameResponse> UpdateNickName = new(Connection.Lobby);
    public static readonly Rpc<QueryProductResultRequest, QueryProductResultResponse> QueryProductResult = new(Connection.Lobby);
    public static readonly Rpc<TryPlayRequest, TryPlayResponse> TryPlay = new(Connection.Lobby);
    public static readonly Rpc<SyncHeartRequest, SyncHeartResponse> SyncHeart = new(Connection.Lobby);
    public static readonly Rpc<BuyHeartRequest, BuyHeartResponse> BuyHeart = new(Connection.Lobby);
    public static readonly Rpc<UpdateUserGuideRequest, UpdateUserGuideResponse> UpdateUserGuide = new(Connection.Lobby);

    public static readonly Rpc<UpdateUserIconRequest, UpdateUserIconResponse> UpdateUserIcon = new(Connection.Lobby);
}
