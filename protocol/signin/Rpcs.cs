/*
 * Provides the two monthly sign-in descriptors, one to sync state and one to claim a reward, on
 * Connection.Lobby.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<GetMonthRegisterRewardRequest, GetMonthRegisterRewardResponse> GetMonthRegisterReward = new(Connection.Lobby);
    public static readonly Rpc<SyncMonthRegisterRequest, SyncMonthRegisterResponse> SyncMonthRegister = new(Connection.Lobby);
}
