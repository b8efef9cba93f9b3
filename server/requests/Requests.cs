/*
 * Builds the table in which the dispatcher looks up who answers a request: a name leads to a
 * function that decodes the payload and returns the reply message. The dispatcher calls All once,
 * while it is constructed, and reads the table only while it holds its gate. A name that no
 * subject has added gives null there, which becomes the refusal NotInTheDemo.
 */
namespace Server;

/// <summary>The subjects of the demo. Each adds its own requests, so a new one is written in one place. They stand here by folders.</summary>
internal static class Requests
{
    /// <summary>
    /// Each call fills a new table in place, subject by subject. No name may be added twice, even
    /// by different subjects: the dictionary beneath throws an ArgumentException at the second, and
    /// then no dispatcher can be constructed. Since nothing is overridden, the order of these lines
    /// doesn't decide who answers.
    /// </summary>
    public static RequestTable All()
    {
        var table = new RequestTable();
        LoginRequests.Add(table);
        LobbyRequests.Add(table);

        TeamRequests.Add(table);
        LevelRequests.Add(table);
        FlightRequests.Add(table);
        ChapterRequests.Add(table);

        TrialRequests.Add(table);
        TowerRequests.Add(table);
        RoadRequests.Add(table);
        TryOutRequests.Add(table);
        CloisterRequests.Add(table);
        SurpriseRequests.Add(table);
        AncientRequests.Add(table);

        HeroRequests.Add(table);
        DressingRequests.Add(table);
        RebirthRequests.Add(table);
        HabitRequests.Add(table);
        SkinRequests.Add(table);
        BeastRequests.Add(table);
        WeaponRequests.Add(table);
        TreasureRequests.Add(table);
        ExpeditionRequests.Add(table);
        RuneRequests.Add(table);
        TalentRequests.Add(table);
        ItemRequests.Add(table);
        ComposeRequests.Add(table);

        PackRequests.Add(table);
        VipShopRequests.Add(table);
        MonthPacketRequests.Add(table);
        WheelRequests.Add(table);
        ShopRequests.Add(table);
        PurchaseRequests.Add(table);
        StoreRequests.Add(table);
        VipRequests.Add(table);
        CodeRequests.Add(table);

        MailRequests.Add(table);

        // Only the requests depend on this line. NewDay calls EndDay and LeftOfPasses directly.
        TaskRequests.Add(table);

        SignInRequests.Add(table);

        ShareRequests.Add(table);
        InvitationRequests.Add(table);
        MonthRequests.Add(table);
        EventRequests.Add(table);
        GoalRequests.Add(table);
        GoalWeekRequests.Add(table);
        GrowthRequests.Add(table);
        WellRequests.Add(table);
        WishBoxRequests.Add(table);
        HeroDrawRequests.Add(table);
        LastingEventRequests.Add(table);

        ArenaRequests.Add(table);
        // The dispatcher calls Rank itself after an answer to somebody logged in, so ranking
        // doesn't go through the table.
        RankingRequests.Add(table);
        RankingAwardRequests.Add(table);
        TeamArenaRequests.Add(table);
        HourlyRewardRequests.Add(table);

        AbroadRequests.Add(table);

        ChatRequests.Add(table);

        FriendRequests.Add(table);
        HeartRequests.Add(table);
        GiftRequests.Add(table);

        GuildRequests.Add(table);
        GuildOfficeRequests.Add(table);
        GuildGiftRequests.Add(table);
        GuildPacketRequests.Add(table);
        GuildSpendingRequests.Add(table);
        GuildErrandRequests.Add(table);
        GuildHelperRequests.Add(table);
        GuildBossRequests.Add(table);

        WarSignUpRequests.Add(table);
        WarRequests.Add(table);

        RoomRequests.Add(table);
        RoomBattleRequests.Add(table);
        VersusRequests.Add(table);
        TogetherRewardRequests.Add(table);

        FairRequests.Add(table);

        // Rest, too, is reached without the table, when a player's day begins.
        RemainsRequests.Add(table);
        return table;
    }
}
