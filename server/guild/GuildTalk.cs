namespace Server;

/// <summary>What the members whom the server plays say to the others.</summary>
internal static class GuildTalk
{
    private const int QuickestAnswer = 2, SlowestAnswer = 7;

    /// <summary>Nobody else joins in while so many are about to speak. Otherwise they would double whatever one address says.</summary>
    private const int MostAtOnce = 3;

    public static void Welcome(Call call, Guild guild, Member newcomer) => Answer(call, guild, Sayings(call).Welcome, call.FaceOf(newcomer).Name);

    public static void Answer(Call call, Guild guild) => Answer(call, guild, Sayings(call).Answers, call.Player.Name);

    /// <summary>Something that was said while nobody listened.</summary>
    public static void TellOfPacket(Call call, Guild guild, Member sender, long time)
    {
        if (Choose(call, guild, Sayings(call).Packet) is { } words)
            call.World.Players.Keep(Line(guild, sender, words, time));
    }

    public static void CallToArms(Call call, Guild guild, int seconds) => CallOut(call, guild, Sayings(call).ToArms, seconds);

    public static void CallForHelp(Call call, Guild guild, string fort) => CallOut(call, guild, Sayings(call).Help, fort);

    /// <summary>Whoever has a new office learns it by this, too.</summary>
    public static void TellOfOffice(Call call, Guild guild, GuildRole role, string name)
    {
        if (role != GuildRole.Normal)
            CallOut(call, guild, role == GuildRole.Leader ? Sayings(call).Leader : Sayings(call).Elder, name);
    }

    /// <summary>Everybody hears at once what the player has called for.</summary>
    private static void CallOut(Call call, Guild guild, string what, object detail)
    {
        string words = Fill(what, $"{detail}");
        var line = new Msg
        {
            RoomId = ChatNames.Guild(guild.Id),
            UserId = ChatNames.Of(call.Player.Id),
            Time = call.Now * 1000,
            Content = call.CardOf(call.Player, ("content", words), ("msgType", GameLines.Kind)),
        };
        call.World.Players.Keep(line);
        call.Tell(Pushes.Msg, line, [.. guild.Members.Select(static member => member.Id)]);
    }

    public static void SayWhatIsDue(Call call)
    {
        foreach (var coming in call.World.Talk.TakeDue(call.Time))
        {
            if (call.Guilds.Find(coming.Guild) is not { } guild || guild.Member(coming.Speaker) is not { } speaker)
                continue;

            var line = Line(guild, speaker, coming.Words, call.Now);
            call.World.Players.Keep(line);
            call.Tell(Pushes.Msg, line, [.. guild.Members.Select(member => member.Id)]);
            speaker.Villager!.Seen = call.Now;
        }
    }

    /// <summary>Somebody finds words after a while, as people do.</summary>
    private static void Answer(Call call, Guild guild, string[] lines, string whom)
    {
        if (call.World.Talk.Coming(guild.Id).Count() >= MostAtOnce)
            return;

        var dice = call.World.Dice;
        if (guild.Members.FindAll(member => member.Villager != null) is { Count: > 0 } villagers && Choose(call, guild, lines) is { } words)
            call.World.Talk.Plan(new(call.Time.AddSeconds(dice.Next(QuickestAnswer, SlowestAnswer)), guild.Id, villagers[dice.Next(villagers.Count)].Id, Fill(words, whom)));
    }

    private static Sayings Sayings(Call call) => call.InOwnLanguage(call.Economy.Guilds.Talk);

    private static string Fill(string words, string gap) => words.Replace("{0}", gap);

    /// <summary>Something that hasn't just been said and that nobody is about to say; null where there is nothing to say.</summary>
    private static string? Choose(Call call, Guild guild, string[] lines)
    {
        if (lines.Length == 0)
            return null;

        string[] lately = [.. call.World.Players.LinesIn(ChatNames.Guild(guild.Id)).TakeLast(3).Select(static said => said.Content), .. call.World.Talk.Coming(guild.Id)];
        string[] fresh = [.. lines.Where(line => !Array.Exists(lately, said => said.Contains(line))).DefaultIfEmpty(lines[0])];
        return fresh[call.World.Dice.Next(fresh.Length)];
    }

    private static Msg Line(Guild guild, Member speaker, string words, long time) => new()
    {
        RoomId = ChatNames.Guild(guild.Id),
        UserId = ChatNames.Of(speaker.Id),
        Time = time * 1000,
        Content = PlayerCard.Of(guild, speaker.Id, speaker.Villager!, ("content", words), ("msgType", 1)),
    };
}

/// <summary>A line that a member whom the server plays is still typing.</summary>
internal sealed record ComingLine(DateTimeOffset Time, int Guild, long Speaker, string Words);
