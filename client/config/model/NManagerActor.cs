namespace Client.Config;

/// <summary>Finds what describes a unit, and stores what has become of a hero. A missing one is reported.</summary>
public sealed class NManagerActor
{
    public NDataCardPackage CardInfoPackage => NGlobal.MGame.CardInfoPackage;

    public NHeroInfo? GetHeroInfo(int id) => Found(NGlobal.HeroInfoList[id], id, "HeroInfoList");

    public NMonsterInfo? GetMonsterInfo(int id) => Found(NGlobal.MonsterInfoList[id], id, "MonsterInfoList");

    public OwnedCardInfo? GetOwnedCardInfo(int id) =>
        Found(CardInfoPackage.GetOwnedCardInfo(id), id, "NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo");

    public void ReplaceOwnedCardInfo(OwnedCardInfo info) => CardInfoPackage.ReplaceOwnedCardInfo(info, cacheOld: true);

    public void ReplaceOwnedCardInfoList(IEnumerable<OwnedCardInfo> list)
    {
        foreach (var info in list)
            ReplaceOwnedCardInfo(info);
    }

    /// <summary>Changes a hero that the player still has; one that is gone doesn't come back.</summary>
    public void ReplaceOwnedCardInfoEx(OwnedCardInfo info)
    {
        if (CardInfoPackage.GetOwnedCardInfoById(info.Id) != null)
            ReplaceOwnedCardInfo(info);
    }

    private static T? Found<T>(T? found, int id, string place) where T : class
    {
        if (found == null)
            Log.Error($"Can not find {id} in {place}!");
        return found;
    }
}
