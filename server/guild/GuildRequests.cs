/*
 * Lists, searches, founds, joins and leaves guilds, and builds the guild page. Joining goes
 * through Admit and leaving through Part; both change the guild and its member list but not the
 * player's own Guild number, which the caller must set or clear. Requests check first and change
 * the guild list afterwards, refusing by RefusedException. Describe, CheckNote and CheckName hold
 * the rules for what a guild may show of itself.
 */
namespace Server;

/// <summary>Finding a guild, founding one, coming and going.</summary>
internal static class GuildRequests
{
    /// <summary>
    /// Counted in UTF-16 units after trimming, so a sign outside the basic plane takes two.
    /// </summary>
    private const int LongestName = 14;
    private const int LongestNote = 200;
    private const int LongestPicture = 64;
    private const int Shown = 20;
    private const int MostApplicants = 50;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ShowGuildList, (call, _) =>
        {
            GuildLife.CatchUpAll(call);
            return Guilds(call);
        });
        table.Add(Rpcs.SearchGuild, (call, request) =>
        {
            GuildLife.CatchUpAll(call);
            return call.Guilds.Find(request.Id) is { } guild
                ? new SearchGuildResponse { GuildInfo = { call.Record(guild) } }
                : throw new RefusedException(ErrorCode.GUILD_SEARCH_NOT_EXIST);
        });
        table.Add(Rpcs.CreateGuild, Found);
        table.Add(Rpcs.UserGuildApply, Apply);
        table.Add(Rpcs.QuitGuild, Quit);
        table.Add(Rpcs.ShowGuildPage, (call, _) =>
        {
            GuildLife.CatchUpAll(call);
            // Comes before Page, so that the red dot for errands is worked out on what was drawn.
            call.DrawErrands();
            return Page(call);
        });
        table.Add(Rpcs.GuildMemberList, (call, _) => new GuildMemberListResponse { GuildMember = { Members(call) } });
        table.Add(Rpcs.GuildLog, (call, _) => new GuildLogResponse { GuildLog = { call.Guilds.Mine.News.Select(Record) } });
    }

    /// <summary>What others read in the list; nothing in it may be out of bounds.</summary>
    public static void Describe(Guild guild, string icon, string frame, string note, GuildApplyType entry, int fromLevel)
    {
        guild.Icon = icon.Within(LongestPicture);
        guild.Frame = frame.Within(LongestPicture);
        guild.Note = CheckNote(note);
        // An enum variable can hold a number that the enum doesn't name, so the value has to be
        // checked.
        guild.Entry = Enum.IsDefined(entry) ? entry : throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR);
        // Out-of-range levels are moved to the nearest bound, not refused: -5 becomes 0 and 1200
        // becomes 999.
        guild.FromLevel = Math.Clamp(fromLevel, 0, 999);
    }

    /// <summary>
    /// Trimmed first, so that blanks at the ends don't use up the permitted length.
    /// </summary>
    public static string CheckNote(string note) => note.Trim().Within(LongestNote).InOneLine();

    /// <summary>
    /// Gives back the trimmed name, which is the one to store. The name that the guild has now goes
    /// into the last parameter.
    /// </summary>
    public static string CheckName(Call call, string wanted, string now = "")
    {
        var name = wanted.Trim();
        // A name of blanks is trimmed to length 0 and refused here, with the same code as one that
        // is too long or not lawful.
        if (name.Length is 0 or > LongestName || !PlayerName.IsLawful(name))
            throw new RefusedException(ErrorCode.GUILD_NAME_OVER_LENGTH);
        // A name that folds to the present one skips the search, or a guild that changes only its
        // spelling would collide with itself.
        if (PlayerName.Fold(name) != PlayerName.Fold(now) && (call.World.Players.IsGuildNamed(name) || IsServersGuild(call, name)))
            throw new RefusedException(ErrorCode.GUILD_NAME_REPEAT);
        return name;
    }

    /// <summary>
    /// Refuses a full guild before anything is changed. It notes the last packet number, so that
    /// the newcomer can't open what players sent earlier.
    /// </summary>
    public static void Admit(Call call, Guild guild, Member member, long now)
    {
        if (guild.Members.Count >= call.Rules.Setting("guild_most_members"))
            throw new RefusedException(ErrorCode.GUILD_OVER_MAXNUM);

        (member.Joined, member.PacketBefore) = (now, guild.LastPacket);
        member.Wake(call.Today);
        // The member has to be in the list before the welcome, which belongs to a guild that
        // already counts them.
        guild.Members.Add(member);
        guild.Tell(now, GuildLogType.Join, call.FaceOf(member).Name);
        // Members whom the server plays get no greeting.
        if (member.Villager == null)
            GuildTalk.Welcome(call, guild, member);
    }

    /// <summary>Lets a member go, with the heroes whom others have hired.</summary>
    /// <returns>The gold that the member had still to get.</returns>
    public static int Part(Call call, Guild guild, Member member)
    {
        // This must come before the removal: it adds up the spending of all members, and the one
        // who leaves has to be among them.
        call.KeepSpending(guild, member);
        guild.KeepWelfare(call.Rules);
        guild.Members.Remove(member);
        call.Wars.Of(guild.Id)?.TakeOver(member.Id);
        // The gold is handed back, not paid, so the caller has to credit it.
        return GuildHelperRequests.Settle(call, member);
    }

    /// <summary>Nothing is left of the guild but what its members have still to get, also for a war that ends with it.</summary>
    public static void End(Call call, Guild guild)
    {
        GuildBosses.Reward(call, guild.Boss);
        // A guild without a war, or with one that is already over, has nothing to share here. This
        // and the boss reward run while the guild can still be found.
        if (call.Wars.Of(guild.Id) is { War.IsOver: false } war)
            WarSpoils.Share(call, war);
        call.Guilds.Remove(guild);
    }

    /// <summary>A guild of this name is founded by the server. Others read it in another language than the one that is kept.</summary>
    private static bool IsServersGuild(Call call, string name) =>
        call.Economy.Guilds.Founded.Any(seed => seed.Name.Values.Any(known => PlayerName.Fold(known) == PlayerName.Fold(name)));

    private static ShowGuildListResponse Guilds(Call call)
    {
        var guilds = call.World.Cache.Get((nameof(GuildInfo), call.Player.Language),
            () => call.Guilds.All().Where(static guild => guild.Entry != GuildApplyType.FORBIDDEN_JOIN)
                .Select(guild => (Info: call.Record(guild), Household: HouseholdOf(call, guild))).ToArray());
        // Both the grouping and the sorting below keep the order of equals, so this shuffle
        // decides who comes first among them. If household A has three guilds and B and C one
        // each, the first round holds one of each, then come A's second and third. Guilds that ask
        // for a higher level than the player's go behind all others.
        call.World.Dice.Shuffle(guilds);
        // A household can found some every day. So its second one comes after the first of everybody else.
        var open = guilds.GroupBy(static guild => guild.Household, static guild => guild.Info).SelectMany(static own => own.Index())
            .OrderBy(guild => guild.Item.RankLimit > call.Player.Level).ThenBy(static guild => guild.Index)
            .Take(Shown).Select(static guild => guild.Item).OrderByDescending(static guild => guild.GuildLv);
        // The guild level sorts the chosen 20 for display but has no say in which are chosen.
        var list = new ShowGuildListResponse { GuildInfo = { open } };
        if (call.Player.Guild != 0)
            list.PlayerInfo = call.Profile();
        return list;
    }

    /// <summary>That of the player who is in the guild for the longest time. Each of the server's stands for itself.</summary>
    private static string HouseholdOf(Call call, Guild guild) =>
        !IsServersGuild(call, guild.Name) && guild.Members.Find(static member => member.Villager == null) is { } first && call.World.Players.Find(first.Id) is { } player
            ? player.Household()
            : guild.Name;

    private static CreateGuildResponse Found(Call call, CreateGuildRequest request)
    {
        var player = call.Player;
        if (player.Guild != 0)
            throw new RefusedException(ErrorCode.GUILD_CREATE_BUT_USER_IN_ORTHER);

        // Their names are taken, also if nobody has seen them yet.
        GuildLife.CatchUpAll(call);
        // The guild stays out of the guild list until name, description, price and the household's
        // limit have all passed, so a refusal leaves no half-made guild in it.
        var guild = new Guild { Name = CheckName(call, request.Name), Founded = call.Now, Lived = call.Now };
        Describe(guild, request.Icon, request.IconKuang, request.Note, request.GuildApplyType, request.RankLimit);
        player.PayDiamonds(call.Rules.Setting("guild_create_rmb"));
        if (!call.World.Foundings.TryTake(player.Household(), 1, call.Now))
            throw new RefusedException(OwnError.GuildsFounded);

        // The number is read from the guild after this call, as the initializer above sets none.
        call.Guilds.Add(guild);
        player.Guild = guild.Id;
        Admit(call, guild, new Member { Id = player.Id, Role = GuildRole.Leader }, call.Now);
        GuildLife.Welcome(call, guild);
        call.Count(ActivityType.JOIN_GUILD);
        return new CreateGuildResponse { PlayerInfo = call.Profile() };
    }

    private static UserGuildApplyResponse Apply(Call call, UserGuildApplyRequest request)
    {
        var player = call.Player;
        if (player.Guild != 0)
            throw new RefusedException(ErrorCode.GUILD_CREATE_BUT_USER_IN_ORTHER);

        var guild = call.Guilds.Find(request.GuildId) ?? throw new RefusedException(ErrorCode.GUILD_SEARCH_NOT_EXIST);
        // Brings the guild up to date before its level limit, its entry rule and its members are
        // looked at.
        GuildLife.CatchUp(call, guild);
        if (player.Level < guild.FromLevel || guild.Entry == GuildApplyType.FORBIDDEN_JOIN)
            throw new RefusedException(ErrorCode.GUILD_USER_LIMIT_THIS_GUILD_APPLY);

        // Whoever went round all guilds would open all their red packets.
        if (player.Today.Guild.Joined >= call.Rules.Setting("guild_joins_a_day"))
            throw new RefusedException(ErrorCode.GUILD_USER_LIMIT_APPLY);

        var member = new Member { Id = player.Id };
        // An applicant isn't a member yet: the player's Guild number and the count of today's
        // joins stay as they are. The count is checked above all the same.
        if (guild.ChoosesMembers)
        {
            if (guild.Applicants.Exists(other => other.Id == player.Id))
                throw new RefusedException(ErrorCode.GUILD_APPLY_OVER_1_TIME);
            // A full list doesn't turn the newcomer away. One earlier applicant, picked by
            // household, gives up the place, so the list stays at 50.
            if (guild.Applicants.Count >= MostApplicants)
                guild.Applicants.Remove(guild.Applicants.FirstOfMost(other => call.World.Players.Find(other.Id)?.Household()));
            guild.Applicants.Add(member);
            return new UserGuildApplyResponse { Result = (int)GuildApplyType.NOTIFY_JOIN };
        }

        // Has to come before Admit, which refuses a guild that is full.
        GuildOfficeRequests.MakeRoom(call, guild);
        Admit(call, guild, member, call.Now);
        player.Guild = guild.Id;
        // Counted after Admit, so a refused attempt doesn't use up one of the day's joins.
        player.Today.Guild.Joined++;
        call.Count(ActivityType.JOIN_GUILD);
        // The result reuses the entry types: ALL_JOIN means that the player is in, NOTIFY_JOIN
        // above that the guild has still to decide.
        return new UserGuildApplyResponse { Result = (int)GuildApplyType.ALL_JOIN, PlayerInfo = call.Profile() };
    }

    private static QuitGuildResponse Quit(Call call, QuitGuildRequest request)
    {
        var guild = call.Guilds.Mine;
        // A leader has to hand over the office first, so no guild is left without one by this way.
        if (call.Guilds.Me.Role == GuildRole.Leader)
            throw new RefusedException(ErrorCode.GUILD_LEADER_CAN_NOT_QUIT);

        // C# reads the old gold before it runs Part, so gold that Part added to the player itself
        // would be overwritten. It has to come back as the result.
        call.Player.Gold += Part(call, guild, call.Guilds.Me);
        guild.Tell(call.Now, GuildLogType.Quit, call.Player.Name);
        call.Player.Guild = 0;
        // The list would fill with guilds that nobody is in.
        if (guild.Members.TrueForAll(static member => member.Villager != null) && !IsServersGuild(call, guild.Name))
            End(call, guild);
        return new QuitGuildResponse { PlayerInfo = call.Profile() };
    }

    /// <summary>
    /// The red dots and flags are numbers, 1 for something to do and 0 for nothing. Applicants are
    /// reported to those with an office, as ordinary members can't act on them.
    /// </summary>
    private static ShowGuildPageResponse Page(Call call)
    {
        var guild = call.Guilds.Mine;
        var me = call.Guilds.Me;
        var today = call.Player.Today.Guild;
        return new ShowGuildPageResponse
        {
            GuildInfo = call.Record(guild),
            GuildMember = { Members(call) },
            DonatedUserId = { today.GivenTo },
            GuildRole = me.Role,
            IsApply = me.Role > GuildRole.Normal && guild.Applicants.Count > 0,
            MyActive = call.MyActivity(),
            TodayHasDonateExpTime = today.Donations,
            MyGuildBuffInfo = GuildGiftRequests.Buffs(call),
            DonateExpLog = GuildGiftRequests.Donations(guild),
            TodayGainWelfareInfo = new() { Steps = { today.Welfare } },
            GuildWelfare = GuildGiftRequests.HasWelfare(call) ? 1 : 0,
            OpenWelfare = guild.OpenWelfare(call.Today, call.Rules),
            GuildLevelRedDot = GuildBossRequests.Waits(call) ? 1 : 0,
            GuildTaskRedDot = GuildErrandRequests.HasReward(call) ? 1 : 0,
            GuildFoundtion = GuildSpendingRequests.CanTakeShare(call) ? 1 : 0,
        };
    }

    /// <summary>
    /// Runs when the message is filled, not when it is called.
    /// </summary>
    private static IEnumerable<GuildMember> Members(Call call) => call.Guilds.Mine.Members.Select(member => call.Record(call.Guilds.Mine, member));

    private static GuildLog Record(GuildNews news) =>
        new() { LogTime = (int)news.Time, LogType = news.What, Param1 = news.Who, Param2 = news.Whom, Param3 = news.Number };
}
