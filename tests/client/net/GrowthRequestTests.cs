/*
 * Checks that requests to use, wear, promote and teach change the client's packages when a local
 * server answers them. The constructor prepares both tests in a fixed order: game data, the login,
 * the first static mail accepted, and Load last, so that the packages are fetched after the mail.
 * The tests then ask through NRequest and compare values kept from before with those read
 * afterwards.
 */
namespace Client.Tests.Net;

/// <summary>Heroes grow on the local server, and the client knows what has become of them.</summary>
public sealed class GrowthRequestTests : IDisposable
{
    private const int Potion = 230001;
    private const int Hero = 2;

    private readonly HomeServer _home = new();

    public GrowthRequestTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Do(done => _home.Line.Net.Send(Rpcs.ShowMail, new(), mails =>
            _home.Line.Net.Send(Rpcs.AcceptMail, new() { Id = { mails.StaticMailContent[0].Id } }, _ => done())));
        _home.Load();
    }

    private static NManagerGame Game => NGlobal.MGame;

    private static OwnedCardInfo Record => Game.CardInfoPackage.GetOwnedCardInfoById(Hero)!;

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Taps_on_a_potion_reach_the_hero_together()
    {
        int potions = Game.StuffInfoPackage.ItemCount(Potion);
        var heard = new List<int>();
        foreach (int tap in (int[])[1, 2, 3])
            NRequest.RequestUseConsumeItem(Potion, 1, Hero, () => heard.Add(tap));
        // Nothing has called SendCache yet, so the taps still wait on the client: no callback has
        // come and the level is 1.
        _home.Line.Pass(0.2);
        Assert.Equal((0, 1), (heard.Count, Record.Level));

        NGlobal.MNetCache.SendCache();
        _home.Line.Until(() => heard.Count > 0);
        // One use covers all three taps: only the last callback is called, while 3 potions are
        // gone.
        Assert.Equal([3], heard);
        Assert.Equal(potions - 3, Game.StuffInfoPackage.ItemCount(Potion));
        Assert.True(Record.Level > 1);
    }

    [Fact]
    public void A_hero_is_dressed_promoted_and_taught_and_the_player_pays()
    {
        _home.Do(done => NRequest.RequestAddExp(Potion, 3, Hero, _ => done()));
        _home.Do(done => NRequest.RequestOnePieceEquipItem(Hero, () => done()));
        Assert.True(Game.CardInfoPackage.CardCanQualityUp(Record.ActorId));
        // The one-piece request has put this on already, so the answer must be a notice and not
        // the callback.
        NRequest.RequestEquipItem(Hero, 1, () => Assert.Fail("it is worn already"));
        _home.Line.Until(() => _home.Line.Notice == NManagerLanguage.TextByKeyAndValue("2108"));

        var (quality, gold) = (Record.Quality, Game.playerInfo.Gold);
        _home.Do(done => NRequest.RequestQualityUp(Hero, _ => done()));
        Assert.Equal(quality + 10, Record.Quality);
        Assert.True(Game.playerInfo.Gold < gold);

        int points = Game.syncSkill.SkillPoint;
        _home.Do(done => NRequest.RequestSkillUp(Hero, 1, 1, () => done()));
        Assert.Equal((2, points - 1), (Record.Skill1Level, Game.syncSkill.SkillPoint));
    }
}
