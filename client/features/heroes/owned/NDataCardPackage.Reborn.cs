namespace Client.Features;

/// <summary>What a hero has become since the player got him, which he could give up to start over.</summary>
public sealed partial class NDataCardPackage
{
    private const int FirstQuality = 10;

    public bool IsLevelUp(int actorId) => GetOwnedCardInfo(actorId)?.Level > 1;

    public bool IsStarUp(int actorId) => GetOwnedCardInfo(actorId)?.Star > NGlobal.SysActorList[actorId]?.DefaultStar;

    public bool IsQualityUp(int actorId) => GetOwnedCardInfo(actorId) is { } hero && (hero.Quality > FirstQuality || Filled(hero).Count > 0);

    public bool IsWeaponUp(int actorId) => Array.Exists(NDataWeaponPackage.Kinds, kind =>
        NGlobal.MGame.WeaponPackage.GetWeaponItemByActorIdAndType(actorId, kind) is { } weapon && (weapon.Rank > 1 || weapon.Star > 0));

    public bool IsThisCardBaseUp(int actorId) => IsLevelUp(actorId) || IsQualityUp(actorId) || IsWeaponUp(actorId);

    public bool IsThisCardUp(int actorId) => IsThisCardBaseUp(actorId) || IsStarUp(actorId);

    public List<OwnedCardInfo> GetCanRebornCard() => Owned.FindAll(hero => IsThisCardUp(hero.ActorId));
}
