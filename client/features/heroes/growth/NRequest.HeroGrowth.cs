namespace Client.Net;

/// <summary>What makes a hero stronger. Requests name a hero by its record, panels by its kind.</summary>
public static partial class NRequest
{
    /// <summary>Calls a hero for its soul stones.</summary>
    /// <param name="id">The record of a hero whom the player can have.</param>
    public static void RequestCallCard(int id, Callback? callback) => Send(Rpcs.CallCard, new() { Id = id }, reply =>
    {
        Take(reply.PlayerInfo, [reply.OwnedStuffInfo], [reply.OwnedCardInfo]);
        NForestRoot.Broadcast("_udateCardData");
        if (reply.WeaponInfos is { } weapons)
            NGlobal.MGame.WeaponPackage.InitActorWeaponInfo(weapons);
        NContainerLobby.Instance?.ShowGetCard(reply.OwnedCardInfo?.ActorId ?? 0, 0);
        NGlobal.MBehavior.CallCard(id);
        callback?.Invoke();
    });

    public static void RequestQualityUp(int playeractorid, Callback<OwnedCardInfo> callback) =>
        Send(Rpcs.QualityUp, new() { PlayerActorId = playeractorid }, reply =>
        {
            var hero = reply.OwnedCardInfo ?? new();
            Take(reply.PlayerInfo, heroes: [reply.OwnedCardInfo]);
            TellGrowth(hero);
            NGlobal.MBehavior.CardQualityUp(hero.Quality);
            TakeNextReward(reply.Reward, reply.NextValue);
            callback(hero);
        });

    public static void RequestStarUp(int playeractorid, Callback<OwnedCardInfo> callback) =>
        Send(Rpcs.StarUp, new() { PlayerActorId = playeractorid }, reply =>
        {
            var hero = reply.OwnedCardInfo ?? new();
            Take(reply.PlayerInfo, [reply.OwnedStuffInfo, reply.MasterGhostStone], [reply.OwnedCardInfo]);
            TellGrowth(hero);
            NGlobal.MBehavior.CardStarUp(hero.Star);
            TakeNextReward(reply.Reward, reply.NextValue);
            callback(hero);
        });

    /// <param name="refused">Takes back what was shown already.</param>
    public static void RequestSkillUp(int playerActorId, int skillIndex, int count, Callback callback, Action? refused = null) =>
        Send(Rpcs.SkillUp, new() { PlayerActorId = playerActorId, SkillIndex = { skillIndex }, Count = { count } }, reply =>
        {
            NGlobal.MBehavior.AddSkillPoint(1);
            Take(reply.PlayerInfo, heroes: [reply.OwnedCardInfo], skillPoints: reply.SyncSkillPoint);
            callback();
        }, refused);

    /// <summary>Dresses a hero in one of his skins; his own number takes it off.</summary>
    public static void UseActorSkin(int skinId, Callback callback) => Send(Rpcs.PlayerUseActorSkin, new() { SkinId = skinId }, reply =>
    {
        Take(heroes: [reply.OwnedCardInfo]);
        callback();
    });

    /// <summary>The reply always tells how many points there are now, also by leaving them out when there are none.</summary>
    public static void RequestBuySkill(Callback callback) => Send(Rpcs.BuySkillPoint, new(), reply =>
    {
        Take(reply.PlayerInfo, skillPoints: reply.SyncSkillPoint ?? new());
        callback();
    });

    public static void ExtraPropertyLevelUpRequest(int id, int extraProId, Callback callback) =>
        Send(Rpcs.LevelUpExtraProperty, new() { PlayerActorId = id, ExtraProId = extraProId }, reply =>
        {
            Take(reply.PlayerInfo, [reply.GhostStone, reply.MasterGhostStone], [reply.OwnedCardInfo]);
            TellGrowth(reply.OwnedCardInfo);
            callback();
        });

    /// <summary>Lets the panels look at a hero again.</summary>
    private static void TellGrowth(OwnedCardInfo? hero)
    {
        NForestRoot.Broadcast("_propertyCheckValue", hero?.ActorId ?? 0);
        NForestRoot.Broadcast("_cardPoint");
    }

    private static void TakeNextReward(CommonReward? reward, int next) =>
        (NGlobal.MGame.CardInfoPackage.getRewardsValue, NGlobal.MGame.CardInfoPackage.nextRewardsValue) = (reward?.Count ?? 0, next);
}
