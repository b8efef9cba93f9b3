using System.Net;

namespace Server;

internal static class LoginRequests
{
    /// <summary>Who begins at this level or a higher one has all heroes, and good ones.</summary>
    public const int GrownUp = 15;

    private const int RenamePrice = 100;

    /// <summary>Those of games have half as many letters.</summary>
    private const int LongestNumber = 64;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.ZorqLogin, LogIn);
        table.Add(Rpcs.GuestLogin, (call, request) => Enter(call, request.Uuid));
        table.Add(Rpcs.Login, LogInByName);
        // Nobody here could tell whose an account elsewhere is, so players stay the guests that they are.
        table.Add(Rpcs.BindingAccount, static (_, _) => new BindingAccountResponse { Result = false });
        table.Add(Rpcs.CheckBindingAccount, static (_, _) => new CheckBindingAccountResponse { CanBind = false });
        table.Add(Rpcs.BindingFBAccount, static (_, _) => new BindingFBAccountResponse { Result = false });
        table.Add(Rpcs.UpdateNickName, Rename);
    }

    private static ZorqLoginResponse LogIn(Call call, ZorqLoginRequest request)
    {
        if (!Seal.Same(call.World.Seal.Ticket(request.ZorqId), request.Ext))
            throw new RefusedException(ErrorCode.ZORQLOGIN_EXT_NOT_RIGHT);

        return new ZorqLoginResponse { LoginResponse = Enter(call, request.ZorqId, (SystemLanguage)request.Language) };
    }

    /// <summary>The way in that skips the login service. A newcomer gets the name at once, if it will do.</summary>
    private static LoginResponse LogInByName(Call call, LoginRequest request)
    {
        var response = Enter(call, request.ZorqId);
        if (call.Player.TimesNamed == 0)
            response.PlayerInfo = Rename(call, new UpdateNickNameRequest { NickName = request.NickName }).PlayerINfo;
        return response;
    }

    /// <param name="guest">The number of the guest's installation, which nobody else knows.</param>
    private static LoginResponse Enter(Call call, string guest, SystemLanguage? language = null)
    {
        if (guest.Within(LongestNumber) == "")
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nobody wants in");

        bool isCompanion = call.World.Companions.ContainsKey(guest);
        if (!isCompanion && guest.StartsWith(Invitation.Companion, StringComparison.Ordinal))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "nobody has asked for this companion");

        if (call.World.Players.Find(guest) is { } known)
        {
            call.LetIn(known);
            // The game before may hang in a room, where others wait for it, or look for an opponent, who would meet nobody.
            if (!call.World.Logins.IsLatest(known.Id, call.Token))
            {
                call.Leave(known.Id);
                call.World.Fair.StopWaiting(known.Id);
                call.Player.DropOut();
            }
        }
        else if (call.World.Players.Knows(guest))
            throw new RefusedException(OwnError.UnreadableRecord);
        else
        {
            CheckNewcomer(call);
            Begin(call, call.World.Players.Create(guest), Math.Max(call.World.StartLevel, call.World.Companions.GetValueOrDefault(guest)));
        }

        if (isCompanion)
        {
            call.World.CompanionPlayers.Add(call.Player.Id);
            // Companions join again and again, and buy no hearts.
            call.Player.Hearts.Points = Math.Max(call.Player.Hearts.Points, call.MostHearts);
        }

        if (language is { } spoken)
        {
            call.Player.Language = spoken;
            // What this request has read of it so far is in the language of the last login.
            if (call.Guilds.MineOrNone is { } guild)
                GuildLife.Translate(call, guild);
        }

        call.KeepLevels();
        return Welcome(call);
    }

    /// <summary>Nothing else ends how many players strangers can make up. Those who are known already shall find room for what they do.</summary>
    private static void CheckNewcomer(Call call)
    {
        if (call.From is not { } address)
            return;

        if (!call.World.Players.HasSpaceForNewcomers)
            call.World.Log.Write("little space", "The disk is nearly full. Newcomers from elsewhere have to wait until there is more room.");
        else if (call.World.Newcomers.TryTake(address, 1, call.Now))
            return;
        throw new RefusedException(OwnError.NobodyNew);
    }

    private static void Begin(Call call, Player player, int level)
    {
        var start = call.Economy.Start;
        player.Since = call.Now;
        player.Guide = call.World.Guide ?? start.Guide;
        (player.Icon, player.Frame) = (start.Icon, start.Frame);
        player.Gold = start.Gold;
        player.Diamonds = start.Diamonds;
        player.Hearts = new Refilling { Points = start.Hearts, Counted = call.Now };
        player.SkillPoints = new Refilling { Points = start.SkillPoints, Counted = call.Now };
        player.Items = new(start.Items);
        call.LetIn(player);

        foreach (var (kind, quality) in start.Heroes)
            call.AddHero(kind, quality);

        if (start.Mail > 0)
            call.Write(start.Mail);
        if (level > 1)
            Advance(call, level);
    }

    private static void Advance(Call call, int level)
    {
        const int gold = 10_000, diamonds = 200, practice = 1_000_000, things = 50, quality = 40;
        if (level >= GrownUp)
        {
            foreach (int kind in call.Rules.HeroKinds.Except(call.Player.Heroes.Select(static hero => hero.Kind)).ToArray())
                call.AddHero(kind, quality);
            call.Player.Heroes.ForEach(static hero => hero.Quality = quality);
        }

        level = Math.Min(level, call.Rules.PlayerLevels.Last().Id);
        call.Learn(call.Rules.PlayerLevels[level].Number("EXP"));
        call.Player.Gold += level * gold;
        call.Player.Diamonds += level * diamonds;
        foreach (var hero in call.Player.Heroes)
            call.Learn(hero, practice);
        // Such heroes are weaker than those who have fought for their level, so they have come less far.
        var campaign = call.Rules.Levels.Where(static won => won.Kind() == LevelType.ELTypeOrdinary).ToArray();
        foreach (var won in campaign.Take(campaign.Length * level / call.Rules.PlayerLevels.Last().Id))
            call.Player.Stars[won.Id] = 3;
        foreach (var item in call.Rules.Items.Where(item => item.ItemKind() is not (ItemType.Innate or ItemType.Wearable or ItemType.Stone)))
            call.Player.Add(item.Id, things);
        if (level < GrownUp)
            return;

        // Enough for the next stars of each hero, and for all of a beast.
        foreach (var stone in call.Rules.Items)
        {
            if (stone.ItemKind() is ItemType.Stone or ItemType.BeastStone)
                call.Player.Add(stone.Id, 3 * things);
        }
    }

    private static LoginResponse Welcome(Call call)
    {
        var player = call.Player;
        var addresses = call.World.Addresses;
        string token = call.World.Logins.Begin(player.Id, call.Token);
        // Only the client knows by which name it gets through a router, or a tunnel that ends on this machine. But a game that was led on from where its own
        // server was must learn where this one listens.
        string host = call.From is null && addresses.Host != $"{IPAddress.Loopback}" ? addresses.Host : "";
        return new LoginResponse
        {
            PlayerInfo = call.Profile(),
            SyncHeart = call.Hearts(),
            SyncSkillPoint = call.SkillPoints(),
            SyncCouragePoint = call.Courage(),
            ServerTimeZoneSeconds = call.ZoneSeconds,
            IsCompetitionChampion = call.HasMastered(ActivityType.SELF_COMPETITION_COUNT),
            ZoneGameAddr = host,
            ZoneGamePort = addresses.Game,
            ZoneChatAddr = host,
            ZoneChatPort = addresses.Chat,
            ZoneId = ChatNames.Zone,
            Token = token,
            UserGuide = player.Guide,
            OvernightSecs = (int)call.Midnight,
            RoleCreateTimestamp = (int)player.Since,
        };
    }

    private static UpdateNickNameResponse Rename(Call call, UpdateNickNameRequest request)
    {
        var player = call.Player;
        var name = request.NickName.Trim();
        var refusal = name switch
        {
            "" => UpdateNickNameErrorCode.UpdateNickName_IS_EMPTY,
            { Length: > PlayerName.Longest } => UpdateNickNameErrorCode.UpdateNickName_IS_LARGE,
            _ when !PlayerName.IsLawful(name) => UpdateNickNameErrorCode.UpdateNickName_NOT_LAW,
            _ when PlayerName.Fold(name) != PlayerName.Fold(player.Name) && call.World.Players.IsNamed(name) => UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT,
            _ => UpdateNickNameErrorCode.UpdateNickName_NONE,
        };
        if (refusal == UpdateNickNameErrorCode.UpdateNickName_NONE)
        {
            // The first name is free.
            if (player.TimesNamed > 0)
                player.PayDiamonds(RenamePrice);
            player.Name = name;
            player.TimesNamed++;
        }

        return new UpdateNickNameResponse { ErrorCode = refusal, NickName = player.Name, PlayerINfo = call.Profile() };
    }
}
