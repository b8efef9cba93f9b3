/*
 * Checks how NRequest turns replies into the state of NGlobal.MGame, with a Peer on real sockets
 * that plays the servers. A test sets up the state it needs, says what comes back for a request
 * name, asks through Do, and then reads the packages, the notice or the names that the peer has
 * recorded. Line's constructor replaces the global managers, so each test begins with a new
 * NManagerGame; where feature packages are needed, InitDataPackage must run before they are
 * filled. Handlers such as HandleLogin are also called directly with a response, without the
 * sockets.
 */
using Google.Protobuf;

namespace Client.Tests.Net;

public sealed class PlayerRequestTests : IDisposable
{
    private readonly Line _line = new();

    private static NManagerGame Game => NGlobal.MGame;

    public void Dispose() => _line.Dispose();

    [Fact]
    public void A_guest_signs_in_chooses_a_name_and_gets_the_heroes()
    {
        Answer(new()
        {
            ["ZorqLogin"] = new ZorqLoginResponse
            {
                LoginResponse = new()
                {
                    PlayerInfo = new() { UserId = 1001, Gold = 500 },
                    SyncHeart = new() { Heart = 60, CurrentTime = 1_700_000_000 },
                    Token = "key",
                    ZoneGameAddr = "games",
                    ZoneGamePort = 7,
                },
            },
            ["UpdateNickName"] = new UpdateNickNameResponse { NickName = "Ann", PlayerINfo = new() { UserId = 1001, NickName = "Ann", NickNameCount = 1 } },
            ["PlayerActorListOwnedCardAfter"] = new PlayerActorListOwnedCardAfterResponse
            {
                OwnedCardInfo = { new OwnedCardInfoAfter { ActorId = 2, Blood = 80, PayGold = 9, SkinIdList = { 5 } }, new OwnedCardInfoAfter { ActorId = 3 } },
            },
        });
        NGameConfig.MyIpUrl = "http://127.0.0.1:1/nobody-answers";

        Do(done => NRequest.RequestZorqLogin("guest", "ticket", () => done()));
        Assert.Equal((1001, 60, "key", "games"), (Game.UserID, Game.syncHeart.Heart, Game.UserToken, Game.GamePackage.GameAddress));

        Do(done => NRequest.UpdateNickName("Ann", accepted =>
        {
            Assert.True(accepted);
            done();
        }));
        Assert.Equal(("Ann", 1), (Game.NickName, Game.playerInfo.NickNameCount));

        // A hero's record comes in two halves that are joined by ActorId. For actor 2 the level 9
        // is from this half, while blood 80 and skin 5 are from the reply above.
        NRequest.HandleCardInfo(new() { OwnedCardInfoBefore = { new OwnedCardInfoBefore { ActorId = 1, Level = 1 }, new OwnedCardInfoBefore { ActorId = 2, Level = 9 } } });
        Do(done => NRequest.RequestCardInfoList(() => done()));
        // The second call must call back too but send nothing: the list of names at the end holds
        // this request once.
        Do(done => NRequest.RequestCardInfoList(() => done()));
        var strongest = Game.CardInfoPackage.GetOwnedCards()[0];
        // The reply carried PayGold 9, but the joined record must not take it over: it reads 0 and
        // counts as not set.
        Assert.Equal((2, 9, 80, 0, 5), (strongest.ActorId, strongest.Level, strongest.Blood, strongest.PayGold, strongest.SkinIdList[0]));
        // Results are signed over the record's bytes, which tell a 0 from nothing.
        Assert.Equal((true, true, true, false), (strongest.HasCrown, strongest.HasSpeed, strongest.EquipedItemSeq != null, strongest.HasPayGold));
        // The peer notes requests in the order in which they arrive, so this also proves that
        // nothing else was sent.
        Assert.Equal(["ZorqLogin", "UpdateNickName", "PlayerActorListOwnedCardAfter"], _line.Peer.Names);
    }

    /// <summary>
    /// The two named codes lead to texts 441 and 440. The cast one, 699, leads to the text of its
    /// own number.
    /// </summary>
    [Theory]
    [InlineData(UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT, "441")]
    [InlineData(UpdateNickNameErrorCode.UpdateNickName_IS_EMPTY, "440")]
    [InlineData((UpdateNickNameErrorCode)699, "699")]
    public void A_refused_name_says_why(UpdateNickNameErrorCode code, string text)
    {
        Answer(new() { ["UpdateNickName"] = new UpdateNickNameResponse { ErrorCode = code, NickName = "Bob" } });
        Do(done => NRequest.UpdateNickName("Bob", accepted =>
        {
            Assert.False(accepted);
            done();
        }));
        // The reply contains "Bob", but a refused name must not be stored, so NickName stays
        // empty.
        Assert.Equal((NManagerLanguage.TextByKeyAndValue(text), ""), (_line.Notice, Game.NickName));
    }

    [Fact]
    public void A_login_leaves_nothing_of_the_player_before_but_the_way_to_the_chat()
    {
        // Fills the old player's state by hand and by a full config, so that each value checked
        // below was different from its default before the login.
        Game.playerInfo = new() { Gold = 5 };
        Game.ManagerChatPackage.ChatAddress = "chats";
        NRequest.HandleSyncConfig(new()
        {
            SyncPoint = new() { IsNewMail = true }, PracticeParameter = new() { GoldMaxCount = 2 }, SyncBuyGold = new() { Cost = 10 },
            BecomeDailyCount = { new BecomeDailyCount { BecomeId = 1, BecomeDailyCount_ = 2 } },
        });
        NRequest.HandleLogin(new() { Token = "key" });
        // This config lacks all the parts that the first one had. Their defaults below show that
        // nothing of the old values was kept, while the chat address, which no reply here
        // contains, is still there.
        NRequest.HandleSyncConfig(new() { ClientConfig = 1 });
        Assert.Equal((0, "chats", true), (Game.playerInfo.Gold, Game.ManagerChatPackage.ChatAddress, Game.ClientConfigState(1)));
        Assert.Equal((false, 0, 0, 0), (Game.MailPackage.sync_isNewMail, Game.sync_practiceParameter.GoldMaxCount,
            ((SyncBuyGoldResponse)Game.rmbChangeGoldPackage.m_pData!).Cost, Game.BecomePackage.GetBecomeDailyPlayedCount(1)));
    }

    [Fact]
    public void One_reply_brings_the_state_of_all_features()
    {
        Game.InitDataPackage();
        // The time until which one can play is built from this: 1000 and the reply's LastTime of
        // 60 give 1060. The range checked below leaves 20 more for time that passes during the
        // test.
        Game.syncHeart = new() { CurrentTime = 1000 };
        // Set so that it can be seen to go: the reply says nothing of it, and it must be null
        // afterwards.
        Game.ChristmasData = new();
        Answer(new()
        {
            ["LoginChat"] = new LoginChatResponse { CanLogin = true },
            ["CommonUserData"] = new CommonUserDataResponse
            {
                LevelInfos = new() { RandomValue = 7, LastTime = 60 },
                FairBattaleMes = new() { FairBattaleMaxCount = 5, FairBattaleUseCount = 2 },
                SyncPlayerRuneMsg = new()
                {
                    SyncPlayerRuneMsg = { new SyncPlayerRuneMsg { OwnerCardId = 1, SlotQuality = 20, SlotSeq = 3, RuneStuffInfo = new() { ItemId = 501, Exp = 9 } } },
                },
                SyncCeremony = new() { CeremonyStates = { new CeremonyState { ActivityType = ActivityType.BUY_HEART, State = 4, RewardCeremonyIds = { 11 } } } },
                AncientStatus = { new AncientStatus { Difficulty = 2, Status = "3_5" }, new AncientStatus { Difficulty = 3, Status = "3" } },
            },
        });
        Do(done => NRequest.RequestCommonUserData(() => done()));

        // The 3 is what remains of the fair battles: at most 5, of which 2 are used.
        Assert.Equal((true, 7, 3, null), (Game.canPlay, Game.randomNum, Game.FPVPRewardNum, Game.ChristmasData));
        Assert.InRange(Game.canPlayTime, 1060, 1080);
        Assert.Equal((501, 9), (Game.RunePackage.GetRuneInfo(1, 20, 3)!.ItemId, Game.RunePackage.GetRuneInfo(1, 20, 3)!.TotalExp));
        Assert.Equal((4, true), (Game.CeremonyPackage.GetCeremonyStateByType((int)ActivityType.BUY_HEART), Game.CeremonyPackage.GetCeremonyAward(11)));
        // A status of "3_5" is split into chapter 3 and level 5. The one for difficulty 3 has no
        // second part, and its chapter progress stays 0.
        Assert.Equal((3, 5, 0), (Game.AncientPackage.chapterDifficultProgress, Game.AncientPackage.LevelDifficultProgress, Game.AncientPackage.chapterHellProgress));
        // The common data also starts the login to the chat, which goes on after the callback and
        // is answered from the same table.
        _line.Until(() => Game.IsOpenChat);
    }

    [Fact]
    public void A_server_that_refuses_what_only_red_points_need_lets_the_player_in()
    {
        Game.InitDataPackage();
        // One request is refused, and the others get an empty message, which serves as a reply
        // with nothing in it.
        _line.Peer.Answer = (request, _) =>
            request.Name == Rpcs.ShenShouInfo.Name ? Envelope.Reply(request, (int)ErrorCode.ILLEGAL_REQUEST) : Envelope.Reply(request, 0, new SyncHeartResponse());
        Do(done => NRequest.RequestLoadCacheData(() => done()));
        // The callback may come while further requests are still queued, so the test waits for the
        // empty queue. Only then is the last recorded name the end of the whole chain.
        _line.Until(() => _line.Net.NetMessageList[(int)ENetType.Lobby].Count == 0);
        Assert.Equal((Rpcs.SyncRankingAward.Name, ""), (_line.Peer.Names[^1], _line.Notice));
    }

    [Fact]
    public void Only_the_campaign_tells_of_its_levels_and_leads_to_a_flight()
    {
        Game.InitDataPackage();
        NGlobal.MBattleField = new();
        Game.SelectLevelType = LevelType.ELTypeOrdinary;
        Game.LevelInfoPackage.SetData(new LevelDataResponse());
        // Both requests get this same result, so any difference in what is told comes from how the
        // client handles the two modes.
        var won = new LevelEndResponse { NightmareDailyCount = 3, CanEnterSmallGame = true, RandomValue = 7, MapData = new() { LevelId = 1, Star = 2 } };
        Answer(new() { ["BecomeEnd"] = new BecomeEndResponse { LevelEndResponse = won }, ["LevelEnd"] = won });

        bool flies = false;
        Do(done => NRequest.BecomeEnd(EBattleRes.EBR_Win, "", Ended(done)));
        // The other mode must ignore the level, the nightmare count and the flight, though the
        // reply offers all three.
        Assert.Equal((false, 0, null), Told());
        Do(done => NRequest.LevelEnd(EBattleRes.EBR_Win, "", "", "", Ended(done)));
        Assert.Equal((true, 3, 2), Told());

        (bool, int, int?) Told() => (flies, Game.LevelNightmarePackage.NightmareDailyCount, Game.LevelInfoPackage.GetLevelData(1)?.Star);
        // Notes CanPlay before it calls done, since Told is read as soon as Do returns.
        Callback<LevelEndData> Ended(Action done) => end =>
        {
            flies = end.CanPlay;
            done();
        };
    }

    [Fact]
    public void Sweeps_of_nightmares_are_counted_together_and_for_each_level()
    {
        Game.InitDataPackage();
        Game.SelectLevelType = LevelType.ELTypeNightmare;
        Game.LevelNightmarePackage.SetData(new LevelDataResponse { MapData = { new LevelData { LevelId = 5, Star = 3 } } });
        Answer(new() { ["LevelMopUp"] = new LevelMopUpResponse { MapData = new() { LevelId = 5, Star = 3, DailyCount = 2 } } });
        Do(done => NRequest.LevelMopUp(5, 2, () => done()));
        // The reply has a count for level 5 only. The count for all nightmares is kept by the
        // client, which adds the 2 sweeps to 0.
        Assert.Equal((2, 2), (Game.LevelNightmarePackage.NightmareDailyCount, Game.LevelNightmarePackage.GetLevelData(5)!.DailyCount));
    }

    /// <summary>
    /// With one hired hero on offer, number 90 takes level 7 from the reply. With two of the same
    /// actor, 90 and 91, the first keeps level 0.
    /// </summary>
    [Theory]
    [InlineData(1, 7)]
    [InlineData(2, 0)]
    public void A_hired_hero_never_joins_the_players_own(int offered, int level)
    {
        Game.InitDataPackage();
        NGlobal.MBattleField = new();
        NRequest.HandleCardInfo(new() { OwnedCardInfoBefore = { new OwnedCardInfoBefore { Id = 1, ActorId = 4, Level = 2 } } });
        for (int id = 90; id < 90 + offered; id++)
            Game.AddDemonTowerMercenaryInfo(new() { OwnedCardInfo = new() { Id = id, ActorId = 4 } });
        Answer(new()
        {
            ["DemonTowerEnd"] = new DemonTowerEndResponse { OwnedCardInfo = { new OwnedCardInfo { Id = 1, ActorId = 4, Level = 3 }, new OwnedCardInfo { Id = 90, ActorId = 4, Level = 7 } } },
        });
        Do(done => NRequest.RequestDemonTowerEnd(EBattleRes.EBR_Win, "", new("", "", "", ""), _ => done()));
        // Own and hired hero share actor 4, so they can be told apart only by Id: the own one
        // rises from 2 to 3, and the hired one is not added to the list.
        Assert.Equal([(1, 3)], Game.CardInfoPackage.GetOwnedCards().Select(static hero => (hero.Id, hero.Level)));
        Assert.Equal(level, Game.demonTowerMercenaryInfo[0].OwnedCardInfo.Level);
    }

    [Fact]
    public void A_battle_begins_when_the_server_has_the_team_that_the_mode_wants()
    {
        Game.InitDataPackage();
        Game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Pve, "1;2;", 1, "", 0);
        // The team that the server has is "1;2;" with number 40, and the start of the ancient
        // level falls to the last arm. Its refusal does no harm here, as only the order of
        // requests is checked.
        _line.Peer.Answer = (request, _) => request.Name switch
        {
            "PlayerTeam" => Envelope.Reply(request, 0, new PlayerTeamResponse { PlayerCardIds = "1;2;", TeamId = 40 }),
            "UpdatePlayerTeam" => Envelope.Reply(request, 0, new UpdatePlayerTeamResponse()),
            "GodRoadStart" => Envelope.Reply(request, 0, new GodRoadStartResponse { Result = false }),
            _ => Envelope.Reply(request, (int)ErrorCode.ILLEGAL_REQUEST),
        };

        NRequest.GodRoadStart("1;2;", 1, (int)PlayerTeamIndex.PlayerTeam_GodRoad, 0);
        _line.Until(() => _line.Peer.Names.Contains("GodRoadStart"));
        // This battle wants "3;", which differs from the server's "1;2;". So the client asks for
        // the team, updates it and only then starts, whereas the first battle was started at once.
        NRequest.AncientStart("3;", (int)PlayerTeamIndex.PlayerTeam_Ancient_team1, 0);
        _line.Until(() => _line.Peer.Names.Contains("AncientLevelStart"));

        Assert.Equal(["GodRoadStart", "PlayerTeam", "UpdatePlayerTeam", "AncientLevelStart"], _line.Peer.Names);
        // The stored team is put together from both sides: the heroes from the call and the number
        // 40 from the server's reply.
        Assert.Equal(("3;", 40), Game.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_Ancient_team1) is { } team ? (team.PlayerCardIds, team.TeamId) : default);
    }

    [Fact]
    public void Only_a_purchase_of_skill_points_tells_by_silence_that_there_are_none()
    {
        Game.syncSkill = new() { SkillPoint = 5 };
        // Both replies leave out the skill points. After a skill-up that means no change, so 5
        // stays; after a purchase it means 0.
        Answer(new() { ["SkillUp"] = new SkillUpResponse(), ["BuySkillPoint"] = new BuySkillPointResponse() });
        Do(done => NRequest.RequestSkillUp(1, 1, 1, () => done()));
        Assert.Equal(5, Game.syncSkill.SkillPoint);
        Do(done => NRequest.RequestBuySkill(() => done()));
        Assert.Equal(0, Game.syncSkill.SkillPoint);
    }

    /// <summary>
    /// Chooses the reply by the request's name alone. A name that is not in the table throws inside
    /// the peer's reading task, so that request gets no answer and the waiting Do fails when Line's
    /// patience ends.
    /// </summary>
    private void Answer(Dictionary<string, IMessage> replies) =>
        _line.Peer.Answer = (request, _) => Envelope.Reply(request, 0, replies[request.Name]);

    /// <summary>
    /// Waits with Until, so no game time passes meanwhile. What is asked here must be able to
    /// finish by traffic over the sockets alone, unlike in HomeServer.Do, where time goes on.
    /// </summary>
    private void Do(Action<Action> ask)
    {
        bool done = false;
        ask(() => done = true);
        _line.Until(() => done);
    }
}
