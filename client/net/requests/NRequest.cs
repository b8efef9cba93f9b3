using Google.Protobuf;

namespace Client.Net;

/// <summary>
/// All that the client can ask of its servers. An operation says what it asks and what becomes of the answer;
/// <see cref="NManagerNet.Send{TRequest, TReply}"/> sees to everything between.
/// </summary>
public static partial class NRequest
{
    public static void StartWait() => NViewContainerBase.StartWait();

    public static void StopWait() => NViewContainerBase.StopWait();

    private static void Send<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request, Action<TReply>? answered = null, Action? refused = null)
        where TRequest : IMessage<TRequest>, new()
        where TReply : class, IMessage<TReply>, new() =>
        NManagerNet.Instance.Send(rpc, request, answered, refused);

    /// <summary>Tells something of a battle that can't go on without the answer. If the server refuses it, the player is led out.</summary>
    private static void Report<TRequest, TReply>(BattleRpc<TRequest, TReply> rpc, TRequest request, Action<TReply> answered)
        where TRequest : IMessage<TRequest>, new()
        where TReply : class, IMessage<TReply>, new() =>
        Send(rpc, request, answered, Abandon);

    /// <summary>For a battle that has got no answer with which it could go on.</summary>
    private static void Abandon() => NContainerGame.Instance?.Abandon();

    /// <summary>
    /// Takes over what a reply tells of the player's belongings; what it leaves out stays as it was.
    /// The player's own record comes last, because panels look at everything when it changes.
    /// </summary>
    public static void Take(
        PlayerInfo? player = null, IEnumerable<StuffInfo?>? stacks = null, IEnumerable<OwnedCardInfo?>? heroes = null,
        SyncHeart? hearts = null, SyncSkillPoint? skillPoints = null, SyncCouragePoint? courage = null)
    {
        var game = NGlobal.MGame;
        // Each of these sets a clock to the moment it tells of, so the old one must not be set again.
        if (hearts != null)
            game.syncHeart = hearts;
        if (skillPoints != null)
            game.syncSkill = skillPoints;
        if (courage != null)
            game.syncCourage = courage;
        game.StuffInfoPackage.ReplaceStuffInfos((stacks ?? []).OfType<StuffInfo>());
        foreach (var hero in (heroes ?? []).OfType<OwnedCardInfo>())
        {
            game.CardInfoPackage.ReplaceOwnedCardInfo(hero, cacheOld: true);
            game.CardInfoPackage.RemoveWantedCardInfo(hero.ActorId);
        }

        if (player != null)
            game.playerInfo = player;
        NForestRoot.Broadcast("_treasureTalent");
    }

    /// <summary>Takes over a reward, which most replies bring in the same form, and celebrates what is new in it.</summary>
    public static void Take(CommonRewardRes? reward)
    {
        if (reward is null)
            return;

        NGlobal.MGame.Vip = reward.VipInfo ?? NGlobal.MGame.Vip;
        Take(reward.PlayerInfo, reward.OwnedStuffInfo, reward.OwnedCardInfo);
        Celebrate(reward.ShowNewCard);
        if (reward.PlayerGetActorSkinInfo.FirstOrDefault() is { } skin)
        {
            if (skin.IsSublimate)
                NGlobal.MGame.WeaponPackage.InitActorWeaponInfo(skin.WeaponInfos ?? new());
            NContainerLobby.Instance?.ShowGetNewSkin(skin.With(shown => shown.WeaponInfos = null));
        }
    }

    /// <summary>Of several new heroes, the first is celebrated.</summary>
    private static void Celebrate(IEnumerable<ShowNewCard> heroes)
    {
        if (heroes.FirstOrDefault() is not { } hero)
            return;

        NGlobal.MGame.WeaponPackage.InitActorWeaponInfo(hero.WeaponInfos ?? new());
        NContainerLobby.Instance?.ShowGetNewActor(new() { ActorId = hero.ActorId, StoneValue = hero.StoneValue }, null);
    }
}
