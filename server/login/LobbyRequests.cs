/*
 * Answers the requests with which a client fills its lobby. Add ties each request to a handler;
 * the handlers run later, with the call of the player who asks, and keep their state in that
 * player, since the class holds none. The first load brings the player up to date and then has
 * Everything gather one large answer from Settings, Bag, Outline, Wanted, Campaign and other
 * features. Settings and Bag also answer requests of their own, so a change to either shows in
 * both places. Heroes travel in two halves: Outline in the first load, Strengths on a later
 * request.
 */
namespace Server;

/// <summary>What a client loads before it opens the lobby, and what the lobby asks for by itself.</summary>
internal static class LobbyRequests
{
    /// <summary>Far more than all steps of the tutorial take.</summary>
    public const int LongestGuide = 4000;

    /// <summary>
    /// Holds for the icon and for the frame, each by itself.
    /// </summary>
    private const int LongestPicture = 64;
    private const int LongestNumber = 10;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CommonUserData, (call, _) =>
        {
            // Has to come before Everything, because AllWeapons lists only heroes who hold at
            // least one weapon. Repeating it at each load does no harm: Arm uses TryAdd, so a
            // weapon already held keeps its quality, rank and stars.
            call.ArmAll();
            call.NoteMastered();
            ExpeditionRequests.FollowClock(call);
            ScoreGame.BeginWeek(call);
            // Built before the welcome is marked, because IsPopUpUserReturn is true only while
            // IsWelcomed is false. With the two steps swapped, no returning player would be shown
            // the way; in this order the first load says true and the next one false.
            var everything = Everything(call);
            // Whoever comes back is led to his goals once.
            call.Comeback()?.IsWelcomed = true;
            return everything;
        });
        table.Add(Rpcs.SyncConfig, (call, _) => Settings(call));
        // The drop-out precedes the reading of the hearts, so the reply shows the state after it.
        // A player without a battle, or with one whose People is 0, fails the pattern and just
        // gets the hearts.
        table.Add(Rpcs.SyncHeart, (call, _) =>
        {
            // Whoever comes home from a lost room asks for what the battle has cost.
            if (call.Player.Battle is { People: > 0 } && !call.IsInRoomBattle())
                call.Player.DropOut();
            return new SyncHeartResponse { SyncHeart = call.Hearts() };
        });
        table.Add(Rpcs.StuffInfoList, (call, _) => Bag(call));
        // Asks for each hero's card anew, so the strengths are those of this moment and not of the
        // first load.
        table.Add(Rpcs.PlayerActorListOwnedCardAfter, (call, _) => Strengths(call));
        // The new text replaces the old one whole, with no merging, and Welcome hands it back as
        // UserGuide at the next login.
        table.Add(Rpcs.UpdateUserGuide, (call, request) =>
        {
            call.Player.Guide = request.UserGuide.Within(LongestGuide);
            return new UpdateUserGuideResponse();
        });
        table.Add(Rpcs.UpdateUserIcon, (call, request) =>
        {
            // One request sets both icon and frame, so a client that changes one has to send the
            // other along.
            call.Player.Icon = request.Icon.Within(LongestPicture);
            call.Player.Frame = request.IconKuang.Within(LongestPicture);
            return new UpdateUserIconResponse { Result = true };
        });
        table.Add(Rpcs.SetPushState, (call, request) =>
        {
            // Kept as text and returned unread in IsFirstPushStr at the next load.
            call.Player.Reminders = request.IsFirstPushStr.Within(LongestNumber);
            return new SetPushStateResponse();
        });
        table.AddSilent(
            Rpcs.AdInfo,
            Rpcs.Setting, Rpcs.ClientLog, Rpcs.MaiDian, Rpcs.MallTrack, Rpcs.RecordScreenCount, Rpcs.GlobalTtl);
    }

    /// <summary>
    /// Some values are bent to what the client is to see. Without an early week CeremonyType is 1,
    /// as Math.Max lifts the 0 that stands for none. FairBattaleUseCount stops at the daily
    /// maximum: with 3 paid matches and 5 played it says 3. Gifts and wishes share one list, so
    /// IsWish tells them apart, and those that are Done count for neither flag.
    /// </summary>
    private static CommonUserDataResponse Everything(Call call) => new()
    {
        ConfigInfos = Settings(call),
        StuffInfos = Bag(call),
        ActorWeaponInfo = call.AllWeapons(),
        CardInfos = new()
        {
            OwnedCardInfoBefore = { call.Player.Heroes.Select(hero => Outline(call.Card(hero))) },
            WantedCardInfo = { Wanted(call) },
        },
        TaskInfos = TaskRequests.States(call),
        PlayerCurrentActivity = call.Player.Today.Points,
        WishingWellInfo = WellRequests.State(call),
        GrowthPlanData = GrowthRequests.Plan(call),
        GrowthFoundationData = { GrowthRequests.Funds(call) },
        CeremonyInfo = new() { CeremonyType = (CeremonyType)Math.Max(1, (int)(call.EarlyWeek()?.Kind ?? 0)), CeremonyLastTime = (int)call.EndOf(call.EarlyWeek()) },
        CeremonyActivity = new() { LoginDay = call.DayOf(call.EarlyWeek()) },
        SyncCeremony = new() { CeremonyStates = { call.States(call.EarlyWeek()) } },
        UserReturnLastTime = call.EndOf(call.Comeback()),
        SyncReturn = new() { CeremonyStates = { call.States(call.Comeback()) } },
        IsPopUpUserReturn = call.Comeback() is { IsWelcomed: false },
        LevelInfos = Campaign(call),
        ProductInfo = { call.Player.Store.Bought.Select(bought => new ProductInfo { ProductId = bought.Key, BuyCount = bought.Value }) },
        MonthlyCardInfo = StoreRequests.MonthlyCard(call),
        LifeLongCard = call.Player.Store.LifePass,
        CrossServerPvpStartTime = 1,
        CrossServerPvpEndTime = ScoreGame.EndOfWeek(call) * 1000,
        ZhengbaGameStartTime = 1,
        ZhengbaGameEndTime = ScoreGame.EndOfWeek(call) * 1000,
        InvitationStatus = ScoreGame.IsInvitedToMasters(call) ? 2 : 0,
        HistoryHightestMasterPvpRank = Arena.Masters.Record(call.Player).Best,
        UserMercenaryCount = call.Player.Today.Guild.HeroesLent,
        ThreeStarData = TrialRequests.ThatCanBeSwept(call),
        SyncVipShop = call.VipShop(),
        RewardedVipDaily = call.Player.Today.VipGift,
        IsOpenInspire = true,
        IsResetSenvenStar = true,
        IsMonthOperActivity = call.MonthNow() != null,
        IsFirstPushStr = call.Player.Reminders,
        MaxCompetitionShenShouInfo = call.ArenaBeast(call.Player),
        IsHasGift = call.Player.Circle.Gifts.Exists(static gift => gift is { IsWish: false, Done: false }),
        IsHasAskForGift = call.Player.Circle.Gifts.Exists(static gift => gift is { IsWish: true, Done: false }),
        FairBattaleMes = new()
        {
            FairBattaleMaxCount = call.Economy.Fair.PaidEachDay,
            FairBattaleUseCount = Math.Min(call.Economy.Fair.PaidEachDay, call.Player.Today.FairMatches),
        },
        JunglingEndTime = { ExpeditionRequests.Ends(call) },
        SyncPlayerRuneMsg = call.AllRunes(),
        TalentInfo = call.AllTalents(),
        NightmareDailyCount = call.Nightmares(),
        AncientStatus = { AncientRequests.Progress(call) },
        OpenEarly = { call.OpenEarly() },
    };

    private static LevelDataResponse Campaign(Call call)
    {
        var levels = LevelRequests.Progress(call, LevelType.ELTypeOrdinary);
        // Only an open flight fills these four fields; otherwise they stay as Progress left them.
        // LastTime is the time that remains, not the end: an End of 1000 at a Now of 940 gives 60.
        if (call.OpenFlight() is { } flight)
            (levels.RandomValue, levels.LastTime, levels.CanGetGold, levels.CanGetRmb) = (flight.Value, flight.End - call.Now, flight.Gold, flight.Diamonds);
        return levels;
    }

    /// <summary>
    /// Built afresh for each request, so SyncConfig can renew these parts without another full
    /// load.
    /// </summary>
    private static SyncConfigResponse Settings(Call call) => new()
    {
        SyncLottoTime = WheelRequests.State(call),
        SyncPoint = call.Player.News(),
        RegisterDays = SignInRequests.State(call),
        SyncBuyGold = PurchaseRequests.GoldExchange(call),
        ChapterStarAwardData = ChapterRequests.Boxes(call),
        PracticeParameter = TrialRequests.State(call),
        SyncDemonTower = TowerRequests.State(call),
        BecomeDailyCount = { SurpriseRequests.Plays(call) },
        VipInfo = call.Vip(),
        PrivateKey = (int)call.Player.Id,
    };

    private static StuffInfoListResponse Bag(Call call) => new() { OwnedStuffInfo = { call.Player.Items.Keys.Select(call.Stack) } };

    /// <summary>
    /// Copied field by field, so a new field of the card reaches the first load only if it is added
    /// here too.
    /// </summary>
    private static OwnedCardInfoBefore Outline(OwnedCardInfo card) => new()
    {
        Id = card.Id,
        UserId = card.UserId,
        ActorId = card.ActorId,
        Level = card.Level,
        Exp = card.Exp,
        Skill1Level = card.Skill1Level,
        Skill2Level = card.Skill2Level,
        Skill3Level = card.Skill3Level,
        Skill4Level = card.Skill4Level,
        Star = card.Star,
        Quality = card.Quality,
        SkinId = card.SkinId,
        FightNum = card.FightNum,
    };

    /// <summary>
    /// Complements the owned heroes: with kinds 1, 2 and 3 in the rules and 2 owned, it yields 1
    /// and 3. Such a hero has no record yet, so his kind serves as Id as well, and the stones are
    /// those for star 1.
    /// </summary>
    private static IEnumerable<WantedCardInfo> Wanted(Call call) =>
        from kind in call.Rules.HeroKinds
        where !call.Player.Heroes.Exists(hero => hero.Kind == kind)
        select new WantedCardInfo { Id = kind, ActorId = kind, Star = 1, GhostStone = call.Rules.StonesOfStar(1), IsShow = true };

    /// <summary>The record of strengths is the hero's record without the outline: its fields have the same numbers.</summary>
    private static PlayerActorListOwnedCardAfterResponse Strengths(Call call) => new()
    {
        OwnedCardInfo = { call.Player.Heroes.Select(hero => Wire.Decode<OwnedCardInfoAfter>(Wire.Encode(call.Card(hero)))) },
    };
}
