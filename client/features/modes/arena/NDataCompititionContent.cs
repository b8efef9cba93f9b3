/*
 * Supplies ArenaCounter with the values of one arena, read from the shared CompetionPackage on
 * each access, so no copy here can go stale. An event first brings the package up to date and then
 * goes on to the base class.
 */
namespace Client.Features;

/// <summary>Counts the fights of the arena.</summary>
public sealed class NDataCompititionContent : ArenaCounter
{
    private const int FightPrice = 9;
    private const int RivalsPrice = 16;

    protected override LevelType Arena => LevelType.ELTypePVP;
    protected override string FreeFights => "Free_Competition_num";
    protected override int Fought => Package.CurCompetionCount;
    /// <summary>
    /// Setting SyncCompetion also starts the timer, so the stored seconds and the timer belong
    /// together.
    /// </summary>
    protected override int SecondsLeft => Package.SyncCompetitionTimer.FullCompetitionTime(Package.SyncCompetion);
    protected override (int Kind, int Count) FightsBought => (FightPrice, Package.TodayBuyCount);
    protected override (int Kind, int Count) RivalsBought => (RivalsPrice, Package.FreshCount);
    protected override int Rank => Package.CurRank;
    protected override int Ticket => NGlobal.SysConfig.GetIntConfigValue("pvpItemId");

    private static NDataCompetitionPackage Package => NGlobal.MGame.CompetionPackage;

    protected override void TreeData(string? eventKey, object? data)
    {
        // Data that isn't an int, null included, leaves the count unchanged.
        Package.CurCompetionCount = data as int? ?? Package.CurCompetionCount;
        // The rest may have just ended.
        if (SecondsLeft < 1)
            Package.SyncCompetion = 0;
        base.TreeData(eventKey, data);
    }

    /// <summary>
    /// The count isn't sent to the server; the reply handler broadcasts it again.
    /// </summary>
    protected override void FindRivals() => NRequest.CompetitionReplaceRequest(Fought);
}
