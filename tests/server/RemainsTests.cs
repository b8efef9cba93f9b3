/*
 * Walks a team over the maps of the remains and checks steps, picking, fights, the gate and
 * energy. Enter sets the team and returns where it stands, then Step moves it by one cell and Do
 * acts on a thing beside it. The server keeps position, energy and finished things between visits,
 * so the order of calls in a test matters. The last test needs no server: it searches each map by
 * the rules for things that no team could come to.
 */
namespace Server.Tests;

/// <summary>A team on the first map of the remains, whose rows have six cells.</summary>
public sealed class RemainsTests : IDisposable
{
    private const int Court = 10101, Garden = 10102, Hall = 10103;
    /// <summary>
    /// Cells are numbered row by row, so adding 6 leads to the next row and adding 1 to the
    /// neighbour: from 3 to 9, and from 46 to the gate at 47.
    /// </summary>
    private const int Start = 3, AboveStart = 9, Herbs = 8, Mosshog = 40, BeforeGate = 46, Gate = 47;
    private const int PickHerbs = 20, Fight = 41, GoThrough = 10;
    private const int Potion = 230001;

    /// <summary>
    /// Up from the start through 9, 15, 21 and 27, aside to 28 and up to 34, which lies just below
    /// the foe at 40.
    /// </summary>
    private static readonly int[] WayToMosshog = [9, 15, 21, 27, 28, 34];

    private readonly TestServer _server = new(startLevel: 15);
    private readonly TestClient _player;

    public RemainsTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// One step costs one energy, from 60 to 59. Entering again keeps place, energy and what was
    /// picked, and even a day later the next step leads to 58 and not to a fresh 60.
    /// </summary>
    [Fact]
    public void Steps_take_energy_and_what_was_picked_stays_picked()
    {
        var map = Enter(Court, "1;2;");
        Assert.Equal((Start, 60), (map.Index, map.MapEnergy));

        // Its own cell, one that isn't beside it, and one with something on it.
        foreach (int cell in (int[])[Start, AboveStart + 6, Herbs])
            Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RemainsMove, new() { IndexId = cell, LevelId = Court }));
        Assert.Equal(59, Step(AboveStart).MapEnergy);

        int before = _player.Ask(Rpcs.StuffInfoList, new()).OwnedStuffInfo.Single(stack => stack.ItemId == Potion).Count;
        var found = Do(Herbs, PickHerbs);
        Assert.Equal((Potion, before + 2), (found.Res.OwnedStuffInfo[0].ItemId, found.Res.OwnedStuffInfo[0].Count));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.Alternately, new() { IndexId = Herbs, ThingId = PickHerbs, LevelId = Court }));

        map = Enter(Court, "1;");
        Assert.Equal((AboveStart, 59, PickHerbs), (map.Index, map.MapEnergy, Assert.Single(map.AlreadyIndexsAndThing).ThingId));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(58, Step(Start).MapEnergy);
    }

    [Fact]
    public void Whoever_loses_a_fight_begins_at_the_start_and_the_foe_keeps_the_wounds()
    {
        Enter(Court, "1;");
        foreach (int cell in WayToMosshog)
            Step(cell);

        var lost = Attack();
        Assert.Equal((false, Start), (lost.IsWin, lost.BegainIndex));
        // The foe's strength equals what it had before this fight, so nobody had wounded it yet.
        // What it has left afterwards is where the second fight must begin.
        Assert.Equal(lost.MonsterFight, lost.PreMonsterHp);
        Assert.True(lost.BreMonsterHp < lost.PreMonsterHp);

        Enter(Court, "1;2;3;4;");
        foreach (int cell in WayToMosshog)
            Step(cell);
        var won = Attack();
        Assert.Equal((true, lost.BreMonsterHp), (won.IsWin, won.PreMonsterHp));
    }

    [Fact]
    public void A_weapon_helps_in_the_next_fight_already()
    {
        const int Puffcap = 22, FightPuffcap = 40, OtherHerbs = 29, Sword = 30;
        Enter(Court, "1;2;3;4;");
        // Stops at 28, which lies beside the lesser foe at 22 and the herbs at 29.
        foreach (int cell in WayToMosshog[..^1])
            Step(cell);
        int before = Do(Puffcap, FightPuffcap).PlayerLastHp;
        Do(OtherHerbs, PickHerbs);
        // The cell can be entered only because its herbs have just been picked, and from it the
        // sword at 30 is in reach.
        Step(OtherHerbs);
        Do(Sword, Sword);
        // The last two cells, 28 and 34, lead back from 29 to the way.
        foreach (int cell in WayToMosshog[^2..])
            Step(cell);
        var fight = Attack();
        Assert.True(fight.IsWin);
        // Turned round, this says that the team lost less than 0.4 of the foe's strength, by more
        // than one point.
        Assert.True(fight.PlayerLastHp + fight.PreMonsterHp * 0.4 > before + 1);
    }

    [Fact]
    public void The_gate_of_a_crossed_map_leads_out_again_and_pays_once()
    {
        Enter(Court, "1;2;3;4;");
        // A lost fight puts the team back at the start while the foe keeps its wounds, so walking
        // up again and again wins in the end.
        do
        {
            foreach (int cell in WayToMosshog)
                Step(cell);
        }
        while (!Attack().IsWin);
        Step(Mosshog);
        Step(BeforeGate);
        int diamonds = _player.Profile.Rmb;
        Assert.Equal(diamonds + 60, Cross());
        Enter(Court, "1;");
        // The team can use the gate at once without a step, but the 60 diamonds aren't paid again.
        Assert.Equal(diamonds + 60, Cross());

        int Cross() => _player.Ask(Rpcs.Alternately, new() { IndexId = Gate, ThingId = GoThrough, LevelId = Court }).Res.PlayerInfo.Rmb;
    }

    /// <summary>
    /// The second map is refused while the first isn't crossed. Energy can be bought three times
    /// for 20, 40 and 80 diamonds, and together they add 90 to the 60 at the start, which makes
    /// 150.
    /// </summary>
    [Fact]
    public void Maps_open_one_after_the_other_and_energy_has_its_price()
    {
        var (garden, energy) = (new EnterRemainsMapRequest { LevelId = Garden, UpdatePlayerTeamRequest = Team("1;") }, new BuyEnergyRequest { LevelId = Court });
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EnterRemainsMap, garden));
        Enter(Court, "1;");
        int diamonds = _player.Profile.Rmb;
        foreach (int price in (int[])[20, 40, 80])
            Assert.Equal(diamonds -= price, _player.Ask(Rpcs.BuyEnergy, energy).PlayerInfo.Rmb);
        Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.BuyEnergy, energy));
        Assert.Equal(150, Enter(Court, "1;").MapEnergy);
    }

    /// <summary>
    /// Spreads from the start over the cells a team could enter, until no further one is found.
    /// Then each thing must lie on a reached cell or beside one.
    /// </summary>
    [Theory]
    [InlineData(Court)]
    [InlineData(Garden)]
    [InlineData(Hall)]
    public void A_team_can_come_to_everything_on_a_map(int level)
    {
        var rules = new Rules(new(TestServer.Content));
        var (map, state) = (rules.RemainsMap(level), new Exploration());
        var open = new List<int>(rules.RemainsGrounds.Where(row => row.Number("LEVEL_ID") == level).Select(row => row.Number("INDEX")));
        var reached = new List<int> { map.Start };
        // Find gives 0 when nothing fits, which ends the search, so no cell may have the number 0.
        // Beside is asked first because CanEnter changes the state: a thing may be cleared only
        // once the team can stand next to it.
        while (open.Find(cell => reached.Exists(from => map.Beside(from, cell)) && CanEnter(cell)) is var next and not 0)
        {
            reached.Add(next);
            open.Remove(next);
        }

        Assert.All(rules.RemainsThings.Where(row => row.Number("LEVEL_ID") == level).Select(row => row.Number("INDEX")), thing =>
            Assert.Contains(reached, cell => cell == thing || map.Beside(cell, thing)));

        // Foes and what can be picked make way.
        bool CanEnter(int cell)
        {
            // The thing is looked up again after its event is marked as done, because what it
            // leaves behind decides whether the cell blocks.
            int thing = map.Thing(cell, state);
            if (rules.RemainsEvents.FirstOrDefault(row => row.Number("RESULT") != 0 && map.Offers(thing, row.Id)) is { } done)
                state.Done[cell] = done.Id;
            return map.Cost(cell) != null && !map.Blocks(map.Thing(cell, state));
        }
    }

    /// <summary>
    /// Heroes are given by their small numbers, each followed by a semicolon, as in "1;2;".
    /// </summary>
    private static UpdatePlayerTeamRequest Team(string heroes) => new() { PlayerCardIds = heroes, TeamId = (int)PlayerTeamIndex.PlayerTeam_Remian_Map_1 };

    private EnterRemainsMapResponse Enter(int level, string heroes) => _player.Ask(Rpcs.EnterRemainsMap, new() { LevelId = level, UpdatePlayerTeamRequest = Team(heroes) });

    /// <summary>
    /// Moves on the first map only, as do Do and Attack, so tests that use them must have entered
    /// Court.
    /// </summary>
    private RemainsMoveResponse Step(int cell) => _player.Ask(Rpcs.RemainsMove, new() { IndexId = cell, LevelId = Court });

    private AlternatelyResponse Attack() => Do(Mosshog, Fight);

    private AlternatelyResponse Do(int cell, int thing) => _player.Ask(Rpcs.Alternately, new() { IndexId = cell, ThingId = thing, LevelId = Court });
}
