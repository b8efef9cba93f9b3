/*
 * Supplies ArenaCounter with the masters' ladder's figures, taken from the last reply that
 * NRequest.RequestMasterGame stored.
 */
namespace Client.Features;

/// <summary>Counts the fights on the masters' ladder, which needs no rest between them.</summary>
public sealed class MasterGameCounter : ArenaCounter
{
    private const int FightPrice = 9;
    private const int RivalsPrice = 16;

    protected override LevelType Arena => LevelType.ELTypeCrossServerMasterPvp;
    protected override string FreeFights => "Free_Master_num";
    protected override int Fought => Page.TodayChallengeCount;
    /// <summary>
    /// Zero means there is never a wait.
    /// </summary>
    protected override int SecondsLeft => 0;
    protected override (int Kind, int Count) FightsBought => (FightPrice, Page.BuyNumber);
    protected override (int Kind, int Count) RivalsBought => (RivalsPrice, Page.RefreshCount);
    protected override int Rank => Page.SelfRank;

    /// <summary>
    /// Looked up at each use, because a new reply replaces the whole object.
    /// </summary>
    private static MasterGameFindEnemiesResponse Page => NGlobal.MGame.MasterGame;

    protected override void FindRivals() => NRequest.RequestMasterGame(refresh: true);
}
