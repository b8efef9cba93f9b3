namespace Client.Features;

/// <summary>All bonds between heroes, and what they are worth to this player.</summary>
public sealed class NSysInspireList : NData<NSysInspire>
{
    /// <summary>Stars beyond these no longer count.</summary>
    public const int MostStars = 7;

    private List<NSysInspire> m_Inspires = [];

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    public override void Load(string text)
    {
        base.Load(text);
        m_Inspires = [.. ElementList.OrderBy(static bond => bond.ID)];
    }

    public List<NSysInspire> GetAllDatas() => m_Inspires;

    /// <summary>The bonds that strengthen a hero.</summary>
    public List<NSysInspire> GetInspires(int heroId) => m_Inspires.FindAll(bond => bond.HeroId == heroId);

    public NSysInspire? GetInspire(int heroId, int inspireType) => m_Inspires.Find(bond => bond.HeroId == heroId && bond.InspireType == inspireType);

    /// <summary>What a bond adds now, in tenths.</summary>
    public int GetAttrAdd(int heroId, int inspireType)
    {
        if (GetInspire(heroId, inspireType) is not { } bond)
            return 0;

        int stars = Stars(bond);
        int add = bond.HeroAdd * bond.InspireHeroIds.Count(static id => Find(id) != null) + bond.StarAdd * stars;
        return stars == MostStars * bond.InspireHeroIds.Count ? add + bond.MaxAdd : add;
    }

    /// <summary>The stars that count for a bond.</summary>
    public static int Stars(NSysInspire bond) => bond.InspireHeroIds.Sum(static id => Math.Min(Find(id)?.Star ?? 0, MostStars));

    public bool IsFullAttr(int heroId, int inspireType) =>
        GetInspire(heroId, inspireType) is { } bond && Stars(bond) == MostStars * bond.InspireHeroIds.Count;

    /// <summary>The bonds through which a hero strengthens others.</summary>
    public List<NSysInspire> GetCanInspiresAll(int heroId) => m_Inspires.FindAll(bond => bond.InspireHeroIds.Contains(heroId));

    /// <summary>Those of them that work for heroes of the player, and still grow.</summary>
    public List<NSysInspire> GetCanInspires(int heroId) =>
        Heroes.GetOwnedCardInfo(heroId)?.Star > MostStars ? [] : GetCanInspiresAll(heroId).FindAll(static bond => Find(bond.HeroId) != null);

    public List<NSysInspire> GetCanInspiresNot(int heroId) => GetCanInspiresAll(heroId).FindAll(static bond => Find(bond.HeroId) is null);

    public List<OwnedCardInfo> GetCanInspireOwnedCardInfo(int heroId) => [.. GetCanInspiresAll(heroId).Select(static bond => Find(bond.HeroId)).OfType<OwnedCardInfo>()];

    public bool HasContainsInspires() => Heroes.GetOwnedCards().Exists(hero => GetCanInspires(hero.ActorId).Count > 0);

    private static OwnedCardInfo? Find(int heroId) => Heroes.GetOwnedCardInfo(NManagerGame.BaseActorId(heroId));
}
