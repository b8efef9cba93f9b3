namespace Client.Net;

/// <summary>The rewards for the goals of a player's own weeks.</summary>
public static partial class NRequest
{
    /// <summary>Takes the reward of a goal of the first weeks.</summary>
    public static void RequestCeremonyGetReward(int sysCeremonyId, Callback<CeremonyGetRewardResponse> callback) =>
        Send(Rpcs.CeremonyGetReward, new() { SysCeremonyId = sysCeremonyId }, reply =>
        {
            if (reply.CeremonyState is { } state)
                NGlobal.MGame.CeremonyPackage.InitCeremony(state);
            callback(reply);
        });

    /// <summary>Takes the reward of a goal for those who have come back.</summary>
    public static void RequestReturnGetReward(int sysReturnId, Callback<ReturnGetRewardResponse> callback) =>
        Send(Rpcs.ReturnGetReward, new() { SysReturnId = sysReturnId }, reply =>
        {
            if (reply.CeremonyState is { } state)
                NGlobal.MGame.PlayerReturnPackage.InitPlayersReturn(state);
            callback(reply);
        });
}
