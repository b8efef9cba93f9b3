namespace Client.Net;

/// <summary>Videos that bring a reward.</summary>
public static partial class NRequest
{
    /// <summary>Asks how many videos with a reward are left today.</summary>
    public static void GetAdInfoRequest(Callback callback) => Send(Rpcs.AdInfo, new(), reply =>
    {
        var game = NGlobal.MGame;
        (game.LastLookADTime, game.HasLookCount, game.TotalLookCount) = (reply.LastLookAdTime, reply.HasLookCount, reply.TotalCanLookCount);
        callback();
    });

    public static void GetReciveAdRewardRequest(Callback<ReciveAdRewardResponse> callback) =>
        Send(Rpcs.ReciveAdReward, new(), reply => callback(reply));
}
