/*
 * Checks what the game remembers about the player: levels won, features opened, the bag, skill
 * points, heroes, teams and the lobby's marks. The constructor loads the tables and fills the
 * packages with empty lists, so a test starts from a player who owns nothing. Tests then feed in
 * data as replies would, through SetData, NRequest.Take or plain properties, and ask the game for
 * its conclusions. The game is also NGlobal.MGame, so code that goes by way of the static sees the
 * same state.
 */
using Google.Protobuf;

namespace Client.Tests.Core;

public sealed class PlayerStateTests
{
    private const int PlateItem = 10, Buckle = 11, Leather = 12, LeatherScrap = 13;

    private readonly Loop _loop = new();
    private readonly NManagerGame _game = NGlobal.MGame = new();

    public PlayerStateTests()
    {
        GameData.Load();
        _game.InitDataPackage();
        _game.StuffInfoPackage.SetData(new List<StuffInfo>());
        _game.CardInfoPackage.SetData(new object[] { new List<OwnedCardInfo>(), new List<WantedCardInfo>() });
    }

    [Fact]
    public void A_login_leaves_nothing_of_the_player_before()
    {
        // The count stays at 1 after the second reward, which shows that InitDataPackage has
        // dropped the listener along with the player's data.
        var heard = 0;
        NGlobal.MEventSystem.AddListener("SystemStuff", "EventStuffChanged", _ => heard++);
        Reward(new StuffInfo { Id = 1, ItemId = 5, Count = 3 });
        _game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, "1;2;", 1, null, 0);
        (_game.RoomID, _game.ComposeItemId) = ("77", 5);
        // The zone is the exception: it must outlast InitDataPackage, as the 4 further down shows.
        _game.ZoneID = 4;
        NGlobal.SysStoryLevelInfoList.ClickPanel = 1;
        Assert.Equal((1, 3), (heard, _game.StuffInfoPackage.ItemCount(5)));

        _game.InitDataPackage();
        _game.StuffInfoPackage.SetData(new List<StuffInfo>());
        Reward(new StuffInfo { Id = 2, ItemId = 6, Count = 1 });
        Assert.Equal((1, 0), (heard, _game.StuffInfoPackage.ItemCount(5)));
        Assert.Equal((0, "", 0, 4), (_game.GetPlayerTeamCards(1).Count, _game.RoomID, _game.ComposeItemId, _game.ZoneID));
        // The same story is told to the next one.
        Assert.Equal(0, NGlobal.SysStoryLevelInfoList.ClickPanel);
    }

    [Fact]
    public void The_campaign_goes_on_after_the_last_level_won()
    {
        Assert.Equal(300101, Progress());
        Assert.Equal(300102, Progress((300101, 3)));
        // Level 300102 has no stars and so isn't won, but 300103 after it is. The last level won
        // decides, and a gap before it doesn't hold the player back.
        Assert.Equal(300104, Progress((300101, 3), (300102, 0), (300103, 2)));
        Assert.True(_game.LevelIsComplete(300103));
        Assert.False(_game.LevelIsComplete(300102));

        var campaign = _game.LevelInfoPackage;
        campaign.ReplaceLevelData(new() { LevelId = 300103, Star = 3 });
        // oldLevel keeps what stood there before the replacement, here 2 stars, and lastaddLevelId
        // is -1 because the level was known already. A level that is new, as 300104 below, leaves
        // 0 stars and its own id.
        Assert.Equal((300103, 2, -1), (campaign.oldLevel.levelid, campaign.oldLevel.starcount, campaign.lastaddLevelId));
        campaign.ReplaceLevelData(new() { LevelId = 300104, Star = 1 });
        Assert.Equal((300104, 0, 300104), (campaign.oldLevel.levelid, campaign.oldLevel.starcount, campaign.lastaddLevelId));

        // Turns pairs of level and stars into a server's reply, stores it and returns the level
        // that comes next.
        int Progress(params (int Level, int Stars)[] won)
        {
            var reply = new LevelDataResponse();
            reply.MapData.AddRange(won.Select(level => new LevelData { LevelId = level.Level, Star = level.Stars }));
            _game.LevelInfoPackage.SetData(reply);
            return _game.GetCurLevelId((int)LevelType.ELTypeOrdinary);
        }
    }

    [Fact]
    public void Features_open_with_the_players_level_and_with_a_level_won()
    {
        // Feature 6 opens at level 10 and is visible from level 5; feature 8 needs level 1 and a
        // victory in 300101.
        var features = GameData.Table<NFunctionInfoList>("ID@FUNCTION_ID@RANK_LIMIT@LEVEL_LIMIT@LEVEL_VISIBLE\n1@6@10@0@5\n2@8@1@300101@1");
        // Feature 99 has no row. It counts as closed while there is no player and as open once
        // playerInfo is set.
        Assert.False(features.IsOpenByFunctionType(99));

        _game.playerInfo = new() { UserId = 1, Level = 9 };
        // At level 9 the player sees feature 6, since 9 is at least 5, but can't open it before
        // 10.
        Assert.Equal((true, false, true), (features.IsOpenByFunctionType(99), features.IsOpenByFunctionType(6), features.IsDisplayByFunctionType(6)));
        Assert.False(features.IsOpenByFunctionType(8));

        var reply = new LevelDataResponse();
        reply.MapData.Add(new LevelData { LevelId = 300101, Star = 1 });
        _game.LevelInfoPackage.SetData(reply);
        Assert.True(features.IsOpenByFunctionType(8));

        _game.playerInfo = new() { UserId = 1, Level = 4 };
        // Level 4 is below both limits of feature 6, so it is OpenEarly that makes it visible and
        // open. Reaching rank 10 then has nothing to report for it.
        _game.OpenEarly = [6];
        Assert.Equal((true, true), (features.IsOpenByFunctionType(6), features.IsDisplayByFunctionType(6)));
        Assert.Empty(features.OpenIdsByRank(10));
    }

    /// <summary>
    /// The plate needs a buckle and a leather, and ten scraps stand in for one leather: 10 are
    /// enough, 9 aren't. Owning the plate itself will do as well, while two leathers don't replace
    /// the buckle.
    /// </summary>
    [Theory]
    [InlineData(true, PlateItem, 1)]
    [InlineData(true, Buckle, 1, Leather, 1)]
    [InlineData(true, Buckle, 1, LeatherScrap, 10)]
    [InlineData(false, Buckle, 1, LeatherScrap, 9)]
    [InlineData(false, Leather, 2)]
    public void Things_can_be_worn_when_the_bag_has_their_parts(bool can, params int[] bag)
    {
        NGlobal.SysItemInfoList = GameData.Table<NSysItemInfoList>($"ID@TYPE@COMPOSE_TO@CHIP_REQ\n{LeatherScrap}@4@{Leather}@10\n{LeatherScrap + 1}@4@{Buckle}@");
        NGlobal.SysItemConfigList = GameData.Table<NSysItemConfigList>($"ITEM_ID@SUB_ITEM_1@SUB_ITEM_2\n{PlateItem}@{Buckle}@{Leather}");
        // The bag comes as pairs of item and count, which are cut into stacks here.
        Reward([.. bag.Chunk(2).Select((stack, i) => new StuffInfo { Id = i, ItemId = stack[0], Count = stack[1] })]);
        Assert.Equal(can, _game.ItemCanEquip(PlateItem));
    }

    /// <summary>
    /// A point takes 300 seconds. From 20, which is full, 3 points need 900 and the old end time no
    /// longer matters. From 10 the 500 seconds still running are added. With 2 points left,
    /// spending 5 takes just those 2, hence 600 + 500.
    /// </summary>
    [Theory]
    [InlineData(20, 3, 17, 900)]
    [InlineData(10, 3, 7, 900 + 500)]
    [InlineData(2, 5, 0, 600 + 500)]
    public void Spent_skill_points_take_time_to_grow_back(int points, int spent, int left, int untilFull)
    {
        // Twenty points are all that a player without VIP levels can have.
        _game.syncSkill = new() { SkillPoint = points, CurrentTime = 1000, SkillFullTime = 1500 };
        _game.SubSkillPoint(spent);
        Assert.Equal((left, 1000 + untilFull), (_game.syncSkill.SkillPoint, _game.syncSkill.SkillFullTime));
    }

    [Fact]
    public void A_treasure_strengthens_the_heroes_that_it_is_for()
    {
        NGlobal.SysTreasurePropertyList = GameData.Table<NSysTreasurePropertyInfoList>(
            "ID@ITEM_ID@LEVEL@EFFECT_ACTOR_ID@TYPE@PHYSICAL_ATTACK\n1@7@1@999@0@10\n2@7@1@77@1@10");
        _game.CardInfoPackage.ReplaceOwnedCardInfo(new() { Id = 1, ActorId = 110001, PhysicalAttack = 5, FightNum = 100 }, cacheOld: false);
        _game.UpdateOwnerCardInfoByTreasure(new TreasureUnit { ItemId = 7, Level = 1 }.ToByteArray());

        var hero = _game.CardInfoPackage.GetOwnedCardInfo(110001)!;
        // Both rows of the treasure give 10, so 15 instead of 25 shows that one of them counts for
        // this hero.
        Assert.Equal(15, hero.PhysicalAttack);
        Assert.Equal(149.49997, hero.FightNum, 0.0001);
        // The card was stored with cacheOld off, so the old copy with 5 stems from the treasure's
        // update.
        Assert.Equal(5, _game.CardInfoPackage.GetOldOwnCardInfo(110001)!.PhysicalAttack);
    }

    [Fact]
    public void Teams_are_kept_as_the_server_writes_them()
    {
        // Of the last three entries, an empty one, a negative one and one that is no number, a
        // single 0 remains.
        Assert.Equal([1001, 1002, 0], NManagerGame.ParsePlayerTeam("1001;1002;;-1;x"));

        _game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, "1001;1002;", 1, "3;5;", 7);
        _game.SetPlayerTeamStance(1, [2, 0]);
        // Null means unchanged: cards and stance stay, and the last number alone goes from 7 to 8.
        _game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, null, 1, null, 8);
        Assert.Equal([1001, 1002], _game.GetPlayerTeamCards(1));
        Assert.Equal([2, 0], _game.GetPlayerTeamStance(1));
        // Despite its name, ChangePlayerTeam gives true for the team as it is kept and false for
        // one that differs, here by the 7.
        Assert.Equal((true, false), (_game.ChangePlayerTeam("1001;1002;", 1, 8), _game.ChangePlayerTeam("1001;1002;", 1, 7)));

        // Type 1 is the attack and 2 the defence. What is stored by type and number must be found
        // again under the matching PlayerTeamIndex.
        _game.APvpPackage.UpdatePlayerTeam(1, 2, "7;8;");
        _game.APvpPackage.UpdatePlayerStance(2, 3, "4;");
        Assert.Equal([7, 8], _game.GetPlayerTeamCards((int)PlayerTeamIndex.PlayerTeam_APVP_Attack_team2));
        Assert.Equal([4], _game.GetPlayerTeamStance((int)PlayerTeamIndex.PlayerTeam_APVP_Defence_team3));
    }

    [Fact]
    public void The_lobby_marks_what_waits_for_the_player()
    {
        // Without a table every feature is open.
        NGlobal.FunctionList = new();
        _game.playerInfo = new() { UserId = 1, Level = 5 };
        _game.SignInPackage.SignTimes = 1;
        // One state changes at a time, and the steps build on each other: the mark goes out when
        // RewardVipDaily becomes 0, so nothing else was causing it, and then the wish box and the
        // sign-in light it separately.
        Assert.True(_game.GetHorizontalPoint());

        _game.RewardVipDaily = 0;
        Assert.False(_game.GetHorizontalPoint());

        _game.wishBoxState = true;
        Assert.True(_game.GetHorizontalPoint());

        _game.wishBoxState = false;
        _game.SignInPackage.SignTimes = 0;
        Assert.True(_game.GetHorizontalPoint());
    }

    private void Reward(params StuffInfo[] stacks) => NRequest.Take(stacks: stacks);
}
