namespace Server;

/// <summary>Other looks for heroes. A skin has its hero's number with one more digit.</summary>
internal static class SkinRequests
{
    private const int SkinsPerHero = 10;

    public static void Add(RequestTable table) => table.Add(Rpcs.PlayerUseActorSkin, Wear);

    public static IEnumerable<int> SkinsOf(this Player player, Hero hero) => player.Skins.Where(skin => skin / SkinsPerHero == hero.Kind);

    /// <summary>Gives a skin, or what it costs in place of one that is there already.</summary>
    public static void Dress(this Call call, int skin)
    {
        bool isNew = call.Player.Skins.Add(skin);
        var news = new PlayerGetActorSkinInfo { SkinId = skin, IsHavaSkin = !isNew, IsHavaActor = Find(call, skin) != null };
        call.Player.NewSkins.Add(news);
        if (isNew)
            return;

        var offer = call.Rules.Exchanges.First(row => Awards.Of(row.Numbers("ITEM_GET")).Any(thing => thing.Type == CommonAwardType.SKIN && thing.Id == skin));
        Award[] price = [.. Awards.Of(offer.Numbers("ITEM_COST"))];
        call.Give(price);
        news.StuffItems.Add(price.Select(Awards.AsItem));
    }

    /// <summary>The hero's own number takes its skin off.</summary>
    private static PlayerUseActorSkinResponse Wear(Call call, PlayerUseActorSkinRequest request)
    {
        var isOwnLook = call.Rules.HeroKinds.Contains(request.SkinId);
        if (!isOwnLook && !call.Player.Skins.Contains(request.SkinId))
            throw new RefusedException(ErrorCode.PLAYER_NOT_HAVA_SKIN);

        var hero = (isOwnLook ? call.Player.Heroes.Find(hero => hero.Kind == request.SkinId) : Find(call, request.SkinId))
            ?? throw new RefusedException(ErrorCode.PLAYER_NOT_HAVA_ACTORO);
        hero.Skin = isOwnLook ? 0 : request.SkinId;
        return new() { OwnedCardInfo = call.Card(hero) };
    }

    private static Hero? Find(Call call, int skin) => call.Player.Heroes.Find(hero => hero.Kind == skin / SkinsPerHero);
}
