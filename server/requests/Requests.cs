namespace Server;

/// <summary>The subjects of the demo. Each adds its own requests, so a new one is written in one place.</summary>
internal static class Requests
{
    public static RequestTable All()
    {
        var table = new RequestTable();
        LoginRequests.Add(table);
        LobbyRequests.Add(table);
        TeamRequests.Add(table);
        LevelRequests.Add(table);
        FlightRequests.Add(table);
        PackRequests.Add(table);
        ShareRequests.Add(table);
        InvitationRequests.Add(table);
        MonthPacketRequests.Add(table);
        MonthRequests.Add(table);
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
        Habits.Add(table);
        Skins.Add(table);
        BeastRequests.Add(table);
        WeaponRequests.Add(table);
        TreasureRequests.Add(table);
        ExpeditionRequests.Add(table);
        RuneRequests.Add(table);
        TalentRequests.Add(table);
        ItemRequests.Add(table);
        ComposeRequests.Add(table);
        WheelRequests.Add(table);
        ShopRequests.Add(table);
        PurchaseRequests.Add(table);
        StoreRequests.Add(table);
        MailRequests.Add(table);
        TaskRequests.Add(table);
        SignInRequests.Add(table);
        EventRequests.Add(table);
        GoalRequests.Add(table);
        GoalWeekRequests.Add(table);
        GrowthRequests.Add(table);
        WellRequests.Add(table);
        HeroDraws.Add(table);
        LastingEvents.Add(table);
        RankingAwardRequests.Add(table);
        ArenaRequests.Add(table);
        RankingRequests.Add(table);
        TeamArenaRequests.Add(table);
        RemainsRequests.Add(table);
        ChatRequests.Add(table);
        GuildRequests.Add(table);
        GuildOffice.Add(table);
        GuildGifts.Add(table);
        GuildPackets.Add(table);
        GuildSpending.Add(table);
        GuildHelpers.Add(table);
        FriendRequests.Add(table);
        HeartRequests.Add(table);
        GiftRequests.Add(table);
        GuildBossRequests.Add(table);
        WarSignUp.Add(table);
        WarRequests.Add(table);
        RoomRequests.Add(table);
        RoomBattleRequests.Add(table);
        FairRequests.Add(table);
        TogetherRewards.Add(table);
        return table;
    }
}
