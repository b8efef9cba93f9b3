/*
 * Checks how a battle is set up from the record that a server sends. The first tests parse
 * formation strings and drop lists; the later ones build a battle from a changed record and look
 * at its state, its result or its signature. NGlobal.MGame is static, so tests that depend on the
 * player's data put a fresh one there before the battle is made.
 */
using Protocol;

namespace Client.Tests;

public class StartRecordTests
{
    [Theory]
    [InlineData("1;2;3", new[] { 1, 2, 3 })]
    [InlineData("1;;x;4;", new[] { 1, 4 })]
    [InlineData("", new int[0])]
    public void Formations_are_read_leniently(string stance, int[] places)
    {
        // Pieces that are empty or not a number are skipped and leave no gap: "1;;x;4;" gives 1
        // and 4.
        var record = new LevelSceneData();
        record.ParsePlayerCardStance(stance);
        Assert.Equal(places, record.playerCardStanceIndex);
    }

    [Fact]
    public void Three_teams_keep_a_place_for_each_hero()
    {
        // The result has 2 + 1 + 3 = 6 places. The first team has two heroes, so its 7 is dropped;
        // the second has no text and the third is one short, so 199999 fills both places.
        var record = new LevelSceneData { DefenceTeamCount = [2, 1, 3] };
        record.ParseEnemyPlayerCardStance("5;6;7", "", "1;2");
        Assert.Equal([5, 6, 199999, 1, 2, 199999], record.enemyCardStanceIndex);
    }

    [Fact]
    public void Monsters_take_the_drops_in_order_and_bosses_share_theirs()
    {
        var record = Battles.Level(300105);
        record.monsterDropList = ["11,1", "0,5", "13,3"];
        record.bossDropList = ["7,1", "7,2", "0,5", "8,0"];
        var mode = new Battles(record).Field.BattleFieldState;

        // Both lists are flattened phase by phase, so that types[i] belongs to drops[i].
        var drops = mode.DefenceDrops.SelectMany(static phase => phase).ToList();
        var types = mode.SysPhaseInfos.SelectMany(static phase => phase.MonsterTypes!).ToList();
        var common = drops.Where((_, i) => types[i] != EMonsterType.EMT_Boss).Select(static drop => Text(drop.DropDict)).ToList();
        // The entry "0,5" brings nothing but still uses up the second monster's turn, so "13,3"
        // goes to the third.
        Assert.Equal(["11:1", "", "13:3"], common[..3]);
        Assert.All(common[3..], Assert.Empty);
        // Amounts of the same item are added, 1 + 2 = 3, while an item 0 or an amount of 0 leaves
        // no trace.
        Assert.Equal("7:3", Text(drops[types.IndexOf(EMonsterType.EMT_Boss)].DropDict));

        static string Text(Dictionary<int, int> items) => string.Join(' ', items.Select(static item => $"{item.Key}:{item.Value}"));
    }

    /// <summary>A server may know nobody who fights.</summary>
    [Theory]
    [InlineData(EGameType.EGT_PVE, false, EBattleRes.EBR_Lose)]
    [InlineData(EGameType.EGT_Cloister, true, EBattleRes.EBR_Win)]
    [InlineData(EGameType.EGT_PVP, false, EBattleRes.EBR_Lose)]
    [InlineData(EGameType.EGT_APVP, false, EBattleRes.EBR_Lose)]
    [InlineData(EGameType.EGT_MPVE, false, EBattleRes.EBR_Lose)]
    [InlineData(EGameType.EGT_MPVP, false, EBattleRes.EBR_Lose)]
    public void A_battle_without_anybody_on_a_side_is_over_before_its_first_turn(EGameType type, bool hasOwn, EBattleRes result)
    {
        NGlobal.MGame = new();
        var record = Battles.Arena();
        (record.gameType, record.userids, record.usernames, record.zoneIds) = (type, [], [], []);
        // With heroes of one's own and no foes the battle is won; with both sides empty it is
        // lost.
        record.playerCardInfo = hasOwn ? record.playerCardInfo : [];
        record.enemyPlayerCardInfo = [];
        (record.AttackTeamCount, record.DefenceTeamCount) = ([0, 0, 0], [0, 0, 0]);
        var battle = new Battles(record);
        battle.RunToEnd(0.1);
        Assert.Equal((result, 0), (battle.Result, battle.Turns.Count));
    }

    /// <summary>A server may know looks that the tables lack.</summary>
    [Fact]
    public void A_hero_in_an_unknown_look_fights_in_the_first()
    {
        GameData.Load();
        var record = Battles.Arena();
        record.enemyPlayerCardInfo![0].Avatar = 7;
        Battles? battle = null;
        NGlobal.MGame = new() { SelectLevelID = record.levelid };
        // StartGame hands the record to this callback, which is how the test gets hold of the
        // battle. Nothing is asserted afterwards: the test passes if the battle reaches its end
        // without an exception.
        NGlobal.MScene = new() { Fight = start => battle = new(start) };
        NRequest.StartGame(record);
        battle!.RunToEnd(0.1);
    }

    [Fact]
    public void Of_two_equal_heroes_one_can_tell_who_has_brought_them()
    {
        NGlobal.MGame = new();
        var record = Battles.Level(300101);
        (record.gameType, record.userid) = (EGameType.EGT_MPVE, 7);
        (record.userids, record.zoneIds, record.usernames) = ([7, 8], [1, 1], ["Ann", "Ben"]);
        // The two cards differ in their UserId alone, so the instance ID has to keep them apart.
        record.playerCardInfo = [Battles.Card(1, 110001, 1, 1, 1), Battles.Card(1, 110001, 1, 1, 1)];
        (record.playerCardInfo[0].UserId, record.playerCardInfo[1].UserId) = (7, 8);

        var room = (NMPVEState)new Battles(record).Field.BattleFieldState;
        Assert.Equal(["Ann", "Ben"], record.playerCardInfo.Select(card => room.OwnerOf(room.InstanceID(card))));
    }

    [Fact]
    public void A_report_is_signed_over_the_heroes_that_fought()
    {
        var game = NGlobal.MGame = new();
        game.PrivateKey = -5;
        OwnedCardInfo own = Battles.Card(1, 110001, 1, 1, 1), empty = Battles.Card(2, NConstValue.EmptyActorID, 1, 1, 1), hired = Battles.Card(3, 110003, 1, 1, 1);
        game.CardInfoPackage.SetData(new object[] { new List<OwnedCardInfo> { own, empty }, new List<WantedCardInfo>() });
        game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, new() { PlayerCardIds = "1;2;;3;" });
        var record = Battles.Level(300101);
        record.playerCardInfo = [own, empty, hired];

        var signed = new Battles(record).Field.BattleFieldState.CreateMD5(EBattleRes.EBR_Win, "317");
        // The empty hero is left out although it stands in the record. The text behind the heroes
        // ends with the "317" handed in and the private key -5.
        Assert.Equal(NUtils.MD5([.. Google.Protobuf.MessageExtensions.ToByteArray(own), .. Google.Protobuf.MessageExtensions.ToByteArray(hired), .. "1317-5"u8]), signed);
    }
}
