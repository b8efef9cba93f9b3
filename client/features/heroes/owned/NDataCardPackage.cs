using System.Runtime.CompilerServices;

namespace Client.Features;

/// <summary>The heroes: those that the player owns, and those that are still being collected.</summary>
public sealed partial class NDataCardPackage : NDataPackage
{
    private static readonly Comparer<OwnedCardInfo> Strength = Comparer<OwnedCardInfo>.Create(static (one, other) =>
        (other.Level, other.Quality, other.Star, one.ActorId).CompareTo((one.Level, one.Quality, one.Star, other.ActorId)));

    private readonly Dictionary<int, OwnedCardInfo> m_cacheOldMap = [];

    /// <summary>Heroes that came and weren't shown to the player yet.</summary>
    public List<int> NewCardIds { get; } = [];

    /// <summary>The records have all their fields; the login brings only the main ones.</summary>
    public bool isGetAllCardInfo { get; set; }

    /// <summary>What the last growth of a hero has earned, and what the next will.</summary>
    public int getRewardsValue { get; set; }
    public int nextRewardsValue { get; set; }

    private List<OwnedCardInfo> Owned { get; set; } = [];
    private List<WantedCardInfo> Wanted { get; set; } = [];

    /// <summary>Takes the list of owned heroes and that of wanted ones.</summary>
    public override void SetData(object? pData)
    {
        if (pData is not object[] and not null)
            throw new ArgumentException("The heroes come as two lists.", nameof(pData));

        Owned = (pData as object[])?[0] as List<OwnedCardInfo> ?? [];
        Wanted = (pData as object[])?[1] as List<WantedCardInfo> ?? [];
        base.SetData(pData);
    }

    public override void RequestData()
    {
        m_cacheOldMap.Clear();
        NRequest.RequestCardInfoList(null);
    }

    public List<OwnedCardInfo> GetOwnedCards() => Owned;

    /// <summary>The strongest first.</summary>
    public List<int> GetOwnedCardIdsBySort() => [.. Owned.Order(Strength).Select(card => card.ActorId)];

    /// <summary>Negative if the first of two owned heroes is the stronger one.</summary>
    public static int CompareCard(int actorId1, int actorId2) =>
        Strength.Compare(NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actorId1), NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actorId2));

    public List<WantedCardInfo> GetWantedCards() => Wanted;

    public OwnedCardInfo? GetOwnedCardInfo(int actorId) => Owned.Find(card => card.ActorId == actorId);

    public OwnedCardInfo? GetOwnedCardInfoById(int id) => Owned.Find(card => card.Id == id);

    public WantedCardInfo? GetWantedCardInfo(int actorId) => Wanted.Find(card => card.ActorId == actorId);

    public bool IsOwnedCard(int actorId) => GetOwnedCardInfo(actorId) != null;

    public bool IsOwnedCard(int actorId, int quality) => GetOwnedCardInfo(actorId)?.Quality >= quality;

    public int GetOwnedCardCount() => Owned.Count;

    public int GetStarCardCount(int starCount) => Owned.Count(card => card.Star >= starCount);

    public int GetQualityCardCount(int quality) => Owned.Count(card => card.Quality >= quality);

    public int GetLevelCardCount(int level) => Owned.Count(card => card.Level >= level);

    public static float GetStarConfigByActorIdAndStar(int actorId, int star) => NGlobal.SysActorStarConfigList.GetConfigByActorIdAndStar(actorId, star);

    /// <summary>The record before the last change, for views that show what has grown.</summary>
    public OwnedCardInfo? GetOldOwnCardInfo(int cardId) => m_cacheOldMap.GetValueOrDefault(cardId);

    /// <summary>Stores a hero's new record; a hero that wasn't owned is now.</summary>
    public void ReplaceOwnedCardInfo(OwnedCardInfo info, bool cacheOld)
    {
        if (!HasData())
            return;

        int place = Owned.FindIndex(card => card.ActorId == info.ActorId);
        if (place >= 0)
        {
            if (cacheOld)
                m_cacheOldMap[info.ActorId] = Owned[place];
            Owned[place] = info;
        }
        else
        {
            Owned.Add(info);
            if (!NewCardIds.Contains(info.ActorId))
                NewCardIds.Add(info.ActorId);
            NGlobal.MGame.ActivityPackage.HeroJoined();
        }

        NGlobal.MEventSystem.TriggerEvents("SystemCard", "EventCardInfoChanged");
    }

    /// <summary>Takes back a change that the server has refused, unless it has sent a newer record since.</summary>
    public void RestoreOwnedCardInfo(OwnedCardInfo before, OwnedCardInfo changed)
    {
        if (GetOwnedCardInfo(changed.ActorId) == changed)
            ReplaceOwnedCardInfo(before, cacheOld: false);
    }

    public void ReplaceOwnedCardInfoForLua(byte[] buffer, bool cacheOld) => ReplaceOwnedCardInfo(Wire.Decode<OwnedCardInfo>(buffer), cacheOld);

    public void RemoveWantedCardInfo(int actorid) => Wanted.RemoveAll(card => card.ActorId == actorid);

    /// <summary>The strongest first.</summary>
    public void SortOwnedCardInfo()
    {
        if (HasData())
            Owned.Sort(Strength);
    }

    /// <summary>Those first that are nearest to joining, by the soul stones that are in the bag now.</summary>
    public void SortWantedCardInfo()
    {
        if (!HasData())
            return;

        FillWantedCardData();
        NManagerGame.ListSort(Wanted, [new("StoneValue", up: false), new("ActorId", up: true)]);
    }

    /// <summary>Counts the soul stones for each.</summary>
    public void FillWantedCardData()
    {
        if (!HasData())
            return;

        for (int i = 0; i < Wanted.Count; i++)
        {
            Wanted[i] = Wanted[i].With(hero =>
            {
                hero.HaveStone = NGlobal.MGame.GetStoneByActorID(hero.ActorId);
                hero.StoneValue = (float)hero.HaveStone / hero.GhostStone;
                hero.IsShow |= hero.HaveStone > 0;
            });
        }
    }

    /// <summary>Before the login has brought the heroes, nothing can be done with them.</summary>
    private bool HasData([CallerMemberName] string operation = "")
    {
        if (m_pData is null)
            Log.Warning($"{operation} m_pData is null!");
        return m_pData != null;
    }
}
