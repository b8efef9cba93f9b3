namespace Client.Features;

/// <summary>Heroes who fight for the player for a while: those of the guild's members, and those whom a level lends.</summary>
public sealed class NDataHiredPackage : NDataPackage
{
    public List<MercenaryInfo> ForRoad { get; } = [];
    public List<MercenaryInfo> ForTower { get; } = [];

    /// <summary>The heroes whom a level lends, or the one who was chosen.</summary>
    public List<MercenaryInfo> ForLevel { get; } = [];

    /// <summary>The team of a battle with a lent hero. It is empty if the player went without, and then it's a battle like any other.</summary>
    public List<OwnedCardInfo> Team { get; } = [];

    /// <summary>The chosen battle is that team's.</summary>
    public bool Fights => IsChoosing && Team.Count > 0;

    /// <summary>The lent hero in that team.</summary>
    public OwnedCardInfo? Helper => IsChoosing ? Team.Find(static hero => hero.IsMercenary) : null;

    /// <summary>A lent hero has fought already.</summary>
    public bool HasFought { get; set; }

    /// <summary>The player chooses a team with a lent hero.</summary>
    public bool IsChoosing { get; set; }

    /// <summary>The heroes whom the guild offers for a mode, or only the hired one.</summary>
    public List<MercenaryInfo> Guests(GuildMercenaryIndex mode) => mode switch
    {
        GuildMercenaryIndex.GODROAD_MER => ForRoad,
        GuildMercenaryIndex.DEMONTOWER_MER => ForTower,
        _ => [],
    };

    /// <summary>Offers the heroes that a level lends.</summary>
    public void Offer(int level)
    {
        ForLevel.Clear();
        int pool = NGlobal.DataHireHeroStageInfoList.GetPoolByLevel(level);
        ForLevel.AddRange(NGlobal.DataHireHeroInfoList.GetHeroListByIndex(pool).Select(static card => new MercenaryInfo { OwnedCardInfo = card, PayGold = 0 }));
    }

    public void Choose(OwnedCardInfo card)
    {
        ForLevel.Clear();
        ForLevel.Add(new() { OwnedCardInfo = card, IsMercenary = true });
    }

    /// <summary>Whether a level lends heroes to this player.</summary>
    public bool IsOffered(int level)
    {
        var config = NGlobal.SysConfig;
        int own = NGlobal.MGame.playerInfo.Level;
        return own <= config.GetIntConfigValue("HireHeroLimitLevel") && own >= config.GetIntConfigValue("HireHeroLimitLevel2")
            && config.GetIntConfigValue("HireHero") == 1 && (NGlobal.DataHireHeroStageInfoList.isHireLevel(level) || !HasFought);
    }
}
