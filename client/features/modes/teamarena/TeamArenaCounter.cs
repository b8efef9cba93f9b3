/*
 * Supplies the ArenaCounter base with the numbers of the three-team arena. Everything but the
 * constants is read from APvpPackage at each access, so nothing is cached here and a changed
 * package shows at the next read.
 */
namespace Client.Features;

/// <summary>Counts the fights of the arena of three teams.</summary>
public sealed class TeamArenaCounter : ArenaCounter
{
    private const int FightPrice = 18;
    private const int RivalsPrice = 17;

    protected override LevelType Arena => LevelType.ELTypeAPVP;
    protected override string FreeFights => "Free_APVP_num";
    protected override int Fought => Package.TodayCompetitionedNum;
    protected override int SecondsLeft => Package.LeftTimer();
    protected override (int Kind, int Count) FightsBought => (FightPrice, Package.TodayBuyCount);
    protected override (int Kind, int Count) RivalsBought => (RivalsPrice, Package.FreshCount);
    protected override int Rank => Package.CurRank;

    private static NDataAPVPPackage Package => NGlobal.MGame.APvpPackage;

    protected override void FindRivals() => NRequest.APvpReplaceRequest(null);
}
