namespace Client.Net;

/// <summary>The wishing well.</summary>
public static partial class NRequest
{
    public static void RequestWishingWellInfo() => NManagerNet.Instance.Look(static () =>
        Send(Rpcs.GetWishingWellInfo, new(), static reply => NGlobal.MGame.WishingWellPackage.SyncWishingWellInfo(reply.WishingWellInfo)));

    /// <summary>Throws diamonds into the well. The callback gets what comes out.</summary>
    /// <param name="type">The money that is wished for, a <see cref="CommonAwardType"/>.</param>
    public static void RequestUseWishingWell(int type, Callback<List<NRewardItemData>> callBack) =>
        Send(Rpcs.UseWishingWell, new() { Type = (CommonAwardType)type }, reply =>
        {
            Take(reply.PlayerInfo, reply.StuffInfo);
            NGlobal.MGame.WishingWellPackage.AddTodayExchangeCount(type);
            callBack([.. reply.Reward.Select(NRewardItemData.Of)]);
        });
}
