/*
 * Sends the requests that call a hero, buy skill points or raise a hero's quality, stars, skills
 * and extra properties, and writes the replies into the shared state under NGlobal.MGame.
 * TakeHero, TakeStuff and TakeGrowth do the storing before the caller's callback runs, so a
 * callback can already read the new state. A hero, stack or player record that a reply leaves out
 * keeps its stored value, while TakeNextReward overwrites both of its values.
 */
namespace Client.Net;

/// <summary>What makes a hero stronger. Requests name a hero by its record, panels by its kind.</summary>
public static partial class NRequest
{
    /// <summary>Calls a hero for its soul stones.</summary>
    /// <param name="id">The record of a hero whom the player can have.</param>
    public static void RequestCallCard(int id, Callback? callback) => Send(Rpcs.CallCard, new() { Id = id }, reply =>
    {
        var game = NGlobal.MGame;
        // A reply without a hero gives an empty record here, so the steps below still run, with a
        // default ActorId.
        var hero = TakeHero(reply.OwnedCardInfo);
        game.CardInfoPackage.RemoveWantedCardInfo(hero.ActorId);
        TakeStuff(reply.OwnedStuffInfo);
        game.playerInfo = reply.PlayerInfo ?? game.playerInfo;
        // Sent only after hero, stones and player are stored, because a listener that looked
        // earlier would read the old values.
        NForestRoot.Broadcast("_udateCardData");
        if (reply.WeaponInfos is { } weapons)
            game.WeaponPackage.InitActorWeaponInfo(weapons);
        NContainerLobby.Instance?.ShowGetCard(hero.ActorId, 0);
        NGlobal.MBehavior.CallCard(id);
        callback?.Invoke();
    });

    public static void RequestQualityUp(int playeractorid, Callback<OwnedCardInfo> callback) =>
        Send(Rpcs.QualityUp, new() { PlayerActorId = playeractorid }, reply =>
        {
            // No stacks are passed, so the cost is an empty span and only the hero and the player
            // are replaced.
            var hero = TakeGrowth(reply.OwnedCardInfo, reply.PlayerInfo);
            NGlobal.MBehavior.CardQualityUp(hero.Quality);
            TakeNextReward(reply.Reward, reply.NextValue);
            callback(hero);
        });

    public static void RequestStarUp(int playeractorid, Callback<OwnedCardInfo> callback) =>
        Send(Rpcs.StarUp, new() { PlayerActorId = playeractorid }, reply =>
        {
            var hero = TakeGrowth(reply.OwnedCardInfo, reply.PlayerInfo, reply.OwnedStuffInfo, reply.MasterGhostStone);
            NGlobal.MBehavior.CardStarUp(hero.Star);
            TakeNextReward(reply.Reward, reply.NextValue);
            callback(hero);
        });

    public static void RequestSkillUp(int playerActorId, int skillIndex, int count, Callback callback) =>
        Send(Rpcs.SkillUp, new() { PlayerActorId = playerActorId, SkillIndex = { skillIndex }, Count = { count } }, reply =>
        {
            var game = NGlobal.MGame;
            NGlobal.MBehavior.AddSkillPoint(1);
            // Calls TakeHero directly instead of TakeGrowth, so no _propertyCheckValue broadcast
            // goes out for a skill.
            TakeHero(reply.OwnedCardInfo);
            game.playerInfo = reply.PlayerInfo ?? game.playerInfo;
            if (reply.SyncSkillPoint is { } points)
                game.syncSkill = points;
            callback();
        });

    public static void RequestBuySkill(Callback callback) => Send(Rpcs.BuySkillPoint, new(), reply =>
    {
        var game = NGlobal.MGame;
        game.playerInfo = reply.PlayerInfo ?? game.playerInfo;
        game.syncSkill = reply.SyncSkillPoint ?? game.syncSkill;
        callback();
    });

    public static void ExtraPropertyLevelUpRequest(int id, int extraProId, Callback callback) =>
        Send(Rpcs.LevelUpExtraProperty, new() { PlayerActorId = id, ExtraProId = extraProId }, reply =>
        {
            TakeGrowth(reply.OwnedCardInfo, reply.PlayerInfo, reply.GhostStone, reply.MasterGhostStone);
            callback();
        });

    /// <summary>Stores a hero's new record and what its growth has cost. Only then do the panels look at the hero again.</summary>
    private static OwnedCardInfo TakeGrowth(OwnedCardInfo? record, PlayerInfo? player, params ReadOnlySpan<StuffInfo?> cost)
    {
        var hero = TakeHero(record);
        TakeStuff(cost);
        NGlobal.MGame.playerInfo = player ?? NGlobal.MGame.playerInfo;
        NForestRoot.Broadcast("_propertyCheckValue", hero.ActorId);
        return hero;
    }

    /// <summary>
    /// Turns null into an empty record, so callers need no null check, but stores only a record
    /// that really came.
    /// </summary>
    private static OwnedCardInfo TakeHero(OwnedCardInfo? hero)
    {
        if (hero != null)
            NGlobal.MGame.CardInfoPackage.ReplaceOwnedCardInfo(hero, cacheOld: true);
        return hero ?? new();
    }

    private static void TakeStuff(params ReadOnlySpan<StuffInfo?> stacks)
    {
        // A stack holds what the player has now, not what was spent, so it replaces the stored one
        // and nothing is subtracted.
        foreach (var stack in stacks)
        {
            if (stack != null)
                NGlobal.MGame.StuffInfoPackage.ReplaceStuffInfo(stack);
        }
    }

    /// <summary>
    /// Without a reward the first value becomes 0, so the reward of an earlier upgrade can't
    /// linger. Runs before the callback, which may read both values.
    /// </summary>
    private static void TakeNextReward(CommonReward? reward, int next) =>
        (NGlobal.MGame.CardInfoPackage.getRewardsValue, NGlobal.MGame.CardInfoPackage.nextRewardsValue) = (reward?.Count ?? 0, next);
}
