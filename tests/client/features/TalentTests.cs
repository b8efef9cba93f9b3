/*
 * Checks that the client's hints about which talents can be raised agree with what a local server
 * grants. The constructor loads the game data, logs in and loads the player; the test then sends
 * one request after another and reads the hints again after each answer.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>The client says of talents what the server then does.</summary>
public sealed class TalentTests : IDisposable
{
    private const int OldGrudges = 890001, TinOpener = 890004;

    private readonly HomeServer _home = new(startLevel: 18);

    public TalentTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Load();
    }

    private static NDataTalentPackage Talents => NGlobal.MGame.TalentPackage;

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Points_open_the_next_quality_and_that_the_next_talent()
    {
        // Each triple asks whether the first talent can gain points, whether it can advance in
        // quality, and whether the second talent can gain points.
        Assert.Equal((true, false, false), (Talents.IsDirtyToLevelUp(OldGrudges), Talents.IsDirtyToQualityUp(OldGrudges), Talents.IsDirtyToLevelUp(TinOpener)));
        Assert.True(Talents.IsDirtyToLobbyMenu(true, false));

        // Read before the request, because spending the points changes what is in reach.
        int points = Talents.PointsInReach(OldGrudges);
        _home.Do(done => NRequest.RequestTalentAddAllPoints(OldGrudges, () => done()));
        Assert.Equal(points, Talents.GetPlayerTalentInfoBySysTalentID(OldGrudges)!.Rank);
        Assert.Equal((false, true, false), (Talents.IsDirtyToLevelUp(OldGrudges), Talents.IsDirtyToQualityUp(OldGrudges), Talents.IsDirtyToLevelUp(TinOpener)));

        _home.Do(done => NRequest.RequestTalentAdvanced(OldGrudges, () => done()));
        Assert.Equal((true, false, true), (Talents.IsDirtyToLevelUp(OldGrudges), Talents.IsDirtyToQualityUp(OldGrudges), Talents.IsDirtyToLevelUp(TinOpener)));
        Assert.Equal(1, Talents.GetTalentCountByQuality(20));
    }
}
