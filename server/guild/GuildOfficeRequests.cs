/*
 * Handles what officers do with a guild: answering applicants, naming roles, removing members,
 * changing the description, writing to everybody and dissolving it. The handlers begin with Led,
 * which fetches the guild and checks the caller's role. Membership is kept twice, in the guild's
 * list and in the player's Guild number, and both must change together; SendAway does this for a
 * removal by way of Part and Release, then tells the player's chat. Members with a Villager have
 * no player record, hence the many tests for it.
 */
namespace Server;

/// <summary>What leaders and elders decide.</summary>
internal static class GuildOfficeRequests
{
    public const int RefusalLetter = 21;

    private const int PayLetter = 22;
    private const int LongestTitle = 40;
    private const int LongestLetter = 500;
    private const int RoomOpened = 1, RoomClosed = 2;
    private const int SilentDays = 7;

    /// <summary>So many players of a household may be a family with its friends. They take no more than half of the places that any guild has for players.</summary>
    private const int Family = 8;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GuildApplyList, (call, _) =>
        {
            // Those who have found another guild meanwhile don't wait any more.
            var guild = Led(call, GuildRole.Elder);
            // A player who isn't found or has any guild drops out, since neither matches Guild: 0;
            // villagers stay.
            guild.Applicants.RemoveAll(applicant => applicant.Villager == null && call.World.Players.Find(applicant.Id) is not { Guild: 0 });
            return new GuildApplyListResponse { ApplyInfos = { guild.Applicants.Select(applicant => Record(call, applicant)) } };
        });
        table.Add(Rpcs.ApproveApply, Answer);
        table.Add(Rpcs.UpdateGuildRole, Appoint);
        table.Add(Rpcs.RemoveGuildMember, Remove);
        table.Add(Rpcs.UpdateGuildInfo, Change);
        table.Add(Rpcs.GuildUpdateNote, (call, request) =>
        {
            var guild = Led(call, GuildRole.Elder);
            guild.Note = GuildRequests.CheckNote(request.Note);
            guild.Tell(call.Now, GuildLogType.Notice, call.Player.Name);
            return new GuildUpdateNoteResponse { Result = true };
        });
        table.Add(Rpcs.SendGuildMail, Write);
        table.Add(Rpcs.GuildDismiss, Dismiss);
    }

    /// <summary>
    /// Officers whom the server plays part with somebody when their guild is full, or a few players who never come back would keep everybody else out.
    /// Whoever is here stays, and so does whoever has done something for the guild lately, unless his household is more than a family and has more seats
    /// than the newcomer's will have.
    /// </summary>
    public static void MakeRoom(Call call, Guild guild)
    {
        if (guild.IsLedByPlayers || guild.Members.Count < call.Rules.Setting("guild_most_members"))
            return;

        // Villagers aren't counted. A member whose record isn't found falls under the null
        // household, which a lookup allows.
        var seats = guild.Members.Where(static member => member.Villager == null).ToLookup(member => call.World.Players.Find(member.Id)?.Household());
        // The seats of the newcomer's household once the newcomer is in. A household without
        // members gives an empty group, so 1.
        int own = seats[call.Player.Household()].Count() + 1;
        // Idle members come first, then those of the largest household, then the least active,
        // then whoever was seen longest ago. If the newcomer's household would have 3 seats, an
        // active member can only go from one with at least 9; if it would have 10, from one with
        // at least 11.
        var leaving = from household in seats
                      from member in household
                      where !call.World.Presence.IsHere(member.Id)
                      let done = member.Today.Sum + member.Past.Between(call.Today - SilentDays, call.Today)
                      where done == 0 || household.Count() > Math.Max(own, Family)
                      orderby done > 0, household.Count() descending, done, call.FaceOf(member).Seen
                      select member;
        // At most one member goes for each call; if nobody qualifies, the guild stays full.
        if (leaving.FirstOrDefault() is { } first)
            SendAway(call, guild, first, call.FaceOf(guild.Members.Find(static member => member.Role == GuildRole.Leader)!).Name);
    }

    /// <summary>The player's guild, if the player has this role in it.</summary>
    private static Guild Led(Call call, GuildRole role)
    {
        var guild = call.Guilds.Mine;
        // The result isn't used, so the call itself has to stop a player without the role.
        guild.Officer(call.Player.Id, role);
        return guild;
    }

    private static ApplyInfo Record(Call call, Member applicant)
    {
        var face = call.FaceOf(applicant);
        return new() { UserId = applicant.Id, Name = face.Name, Rank = face.Level, Icon = face.Icon, IconKuang = face.Frame };
    }

    private static ApproveApplyResponse Answer(Call call, ApproveApplyRequest request)
    {
        var guild = Led(call, GuildRole.Elder);
        var applicant = guild.Applicants.Find(other => other.Id == request.UserId) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nobody asked");
        // Removed before the verdict is read, so yes and no both use the application up.
        guild.Applicants.Remove(applicant);
        if (!request.Result)
        {
            if (applicant.Villager == null && call.World.Players.Find(applicant.Id) is { Guild: 0 } refused)
                call.Write(refused, new Letter { Text = RefusalLetter });
            return new();
        }

        if (applicant.Villager == null)
        {
            var player = call.World.Players.Find(applicant.Id);
            // Checked again, because the list is only tidied when an officer opens it and the
            // player may have joined another guild since.
            if (player is not { Guild: 0 })
                throw new RefusedException(ErrorCode.GUILD_APPLYOPER_BUT_USER_IN_ORTHER);
            player.Guild = guild.Id;
            player.Today.Guild.Joined++;
            // The applicant isn't the one who calls, so the record is saved here, as Release does.
            call.World.Players.Save(player);
            TellRoom(call, RoomOpened, guild, player.Id);
        }

        GuildRequests.Admit(call, guild, applicant, call.Now);
        return new ApproveApplyResponse { GuildMember = call.Record(guild, applicant) };
    }

    /// <summary>There is one leader: whoever names another one becomes a plain member.</summary>
    private static UpdateGuildRoleResponse Appoint(Call call, UpdateGuildRoleRequest request)
    {
        var guild = Led(call, GuildRole.Leader);
        // An enum can hold any number, so an undefined role is refused before it is stored.
        if (!Enum.IsDefined(request.GuildRole))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no role {request.GuildRole}");

        var member = Other(call, guild, request.MemberUserId);
        var name = call.FaceOf(member).Name;
        // Only a promotion to elder is limited: with a MAX_ELDER of 2 it passes while there is one
        // elder and fails at two. The limit is that of the guild's present level.
        if (request.GuildRole == GuildRole.Elder && guild.Members.Count(other => other.Role == GuildRole.Elder) >= Level(call, guild).Number("MAX_ELDER"))
            throw new RefusedException(ErrorCode.GUILD_UPDATE_ROLE_OVER_NUMBER);

        guild.Tell(call.Now, request.GuildRole switch
        {
            GuildRole.Leader => GuildLogType.ChangeLeader,
            GuildRole.Elder => GuildLogType.AddElder,
            _ => GuildLogType.RemoveElder,
        }, call.Player.Name, name);
        member.Role = request.GuildRole;
        if (member.Role == GuildRole.Leader)
            call.Guilds.Me.Role = GuildRole.Normal;
        GuildTalk.TellOfOffice(call, guild, member.Role, name);
        return new UpdateGuildRoleResponse { Result = true };
    }

    private static RemoveGuildMemberResponse Remove(Call call, RemoveGuildMemberRequest request)
    {
        var guild = Led(call, GuildRole.Elder);
        var member = Other(call, guild, request.MemberUserId);
        // Ranks are compared by enum value, so the order of GuildRole matters: an elder can't
        // remove another elder or the leader, but the leader can remove elders.
        if (member.Role >= call.Guilds.Me.Role)
            throw new RefusedException(ErrorCode.GUILD_NOT_HAVE_RIGHT);

        SendAway(call, guild, member, call.Player.Name);
        return new RemoveGuildMemberResponse { Result = true };
    }

    private static void SendAway(Call call, Guild guild, Member member, string officer)
    {
        guild.Tell(call.Now, GuildLogType.RemoveMem, officer, call.FaceOf(member).Name);
        // Part runs first, as an argument, and its gold is what Release pays; the player's own
        // record is cleared after that.
        Release(call, member, GuildRequests.Part(call, guild, member));
        TellRoom(call, RoomClosed, guild, member.Id);
    }

    private static UpdateGuildInfoResponse Change(Call call, UpdateGuildInfoRequest request)
    {
        var guild = Led(call, GuildRole.Leader);
        var wanted = request.GuildInfo ?? new();
        var name = GuildRequests.CheckName(call, wanted.Name, guild.Name);
        // Compared before the new name is stored, so that only a real change reaches the log.
        if (name != guild.Name)
            guild.Tell(call.Now, GuildLogType.Name, call.Player.Name, name);
        guild.Name = name;
        GuildRequests.Describe(guild, wanted.Icon, wanted.IconKuang, wanted.Note, wanted.GuildApplyType, wanted.RankLimit);
        return new UpdateGuildInfoResponse { PlayerInfo = call.Profile() };
    }

    private static SendGuildMailResponse Write(Call call, SendGuildMailRequest request)
    {
        var guild = Led(call, GuildRole.Elder);
        var pause = call.Rules.Setting("guild_mail_seconds");
        // With a pause of 600 and a last letter at 1000, times from 1000 to 1599 are refused and
        // 1600 passes. A time before 1000, as after the clock was set back, isn't held up.
        if (call.Now >= guild.LastLetter && call.Now < guild.LastLetter + pause)
            throw new RefusedException(ErrorCode.GUILD_CANNOT_SEND_MAIL);

        guild.LastLetter = call.Now;
        string title = request.Title.Within(LongestTitle), text = request.Content.Within(LongestLetter);
        // Villagers have no record to write to. The sender is among the members and gets the
        // letter too.
        foreach (var member in guild.Members.Where(member => member.Villager == null))
        {
            if (call.World.Players.Find(member.Id) is { } player)
                call.Write(player, new Letter { Title = title, Content = text, Sender = call.Player.Name });
        }

        return new SendGuildMailResponse { ToNextSendSecs = pause };
    }

    private static GuildDismissResponse Dismiss(Call call, GuildDismissRequest request)
    {
        var guild = Led(call, GuildRole.Leader);
        // Only other players stand in the way; villagers don't.
        if (guild.Members.Exists(member => member.Villager == null && member.Id != call.Player.Id))
            throw new RefusedException(ErrorCode.GUILD_CANNOT_DISMISS);

        // Settled while the player is still a member, since Guilds.Me is needed for it; only then
        // does the guild end.
        call.Player.Gold += GuildHelperRequests.Settle(call, call.Guilds.Me);
        GuildRequests.End(call, guild);
        call.Player.Guild = 0;
        return new GuildDismissResponse { Result = true, PlayerInfo = call.Profile() };
    }

    /// <summary>
    /// Oneself and people outside the guild are refused, each with its own code, so callers get
    /// another member of this guild.
    /// </summary>
    private static Member Other(Call call, Guild guild, long id) =>
        id == call.Player.Id ? throw new RefusedException(ErrorCode.GUILD_ISSELF)
        : guild.Member(id) ?? throw new RefusedException(ErrorCode.GUILD_REMOVE_MEM_DIFFGUILD);

    private static void Release(Call call, Member member, int gold)
    {
        if (member.Villager != null || call.World.Players.Find(member.Id) is not { } player)
            return;

        player.Guild = 0;
        call.World.Players.Save(player);
        // The player asks for nothing just now, so the game would go on without coins that simply came.
        if (gold > 0)
            call.Write(player, new Letter { Text = PayLetter, Gifts = [new(CommonAwardType.GOLD, 0, gold)] });
    }

    /// <summary>By the guild's room in the chat a player learns what others have decided.</summary>
    private static void TellRoom(Call call, int what, Guild guild, long player) =>
        call.Tell(Pushes.ChangeChatRoomPush, new ChangeChatRoomPush { Type = what, RoomId = ChatNames.Guild(guild.Id) }, player);

    private static Row Level(Call call, Guild guild) => call.Rules.GuildLevels[guild.Level];
}
