namespace Client.Net;

/// <summary>Packs that are sold to a player for a while.</summary>
public static partial class NRequest
{
    /// <summary>Asks for the packs that are sold to this player for a while.</summary>
    public static void RequestPackagePush(int type, Callback callback) =>
        Send(Rpcs.ShowPackagePush, new() { Type = type, LevelId = NGlobal.MGame.SelectLevelID }, reply =>
        {
            NGlobal.MGame.RibbonPackage.SetShowPackages(reply);
            callback();
        });

    /// <summary>Asks to have a hero for good who was lent. The callback gets the page of that pack, or -1.</summary>
    public static void RequestHeroPacketForActorId(int actorId, Callback<int> callback) =>
        Send(Rpcs.ShowHeroPacketForActorId, new() { ActorId = actorId }, reply =>
        {
            if (reply.PackagePushItems.Count == 0)
                callback(-1);
            else
                RequestPackagePush(1, () => callback(NGlobal.MGame.RibbonPackage.PageOfHero(actorId)));
        });

    /// <summary>Asks for what is sold for a while to somebody who lacks a thing to wear.</summary>
    /// <param name="equip">The thing; 0 to ask only whether such an offer still runs.</param>
    public static void RequestLimitPackage(int type, int equip, Callback callback) =>
        Send(Rpcs.LimitTimePackagePushNew, new() { Type = type, EquipId = equip }, reply =>
        {
            NGlobal.MGame.RibbonPackage.SetLimitedPackages(reply);
            callback();
        });

    /// <summary>Asks for the packs around the hero of these days.</summary>
    public static void ShowHeroPackageReq(Callback callback) => Send(Rpcs.ShowHeroPackage, new(), reply =>
    {
        NGlobal.MGame.RibbonPackage.SetShowHeroPackageResponse(reply);
        LuaScriptMgr.Instance?.CallLuaFunction("ShowHeroRibbonBtnTime");
        NForestRoot.Broadcast("_isHeroRibbonShow", NGlobal.MGame.RibbonPackage.IsHeroRibbonActive());
        callback();
    });

    /// <summary>Takes what a pack for a month pays today. The caller takes it over.</summary>
    public static void GetMonthPacketRewardsRequest(MonthPacketType type, Callback<GetMonthPacketResponse> callback) =>
        Send(Rpcs.GetMonthPacket, new() { Type = type }, reply => callback(reply));
}
