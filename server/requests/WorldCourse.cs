namespace Server;

/// <summary>Lets wars and talk go on while nobody asks, so that whoever is there sees everything when it happens.</summary>
internal static class WorldCourse
{
    public static bool IsDue(World world) => world.AtWar.Count > 0 || world.Talk.IsDue(world.Clock.GetUtcNow());

    public static void Look(Call call)
    {
        // Only what is kept counts: the request that has ended a war, or begun one, may have failed in the end.
        call.World.AtWar.RemoveWhere(guild => call.Wars.Of(guild) is not { War.IsOver: false });
        foreach (int guild in call.World.AtWar)
            call.Wars.CatchUp(guild);
        GuildTalk.SayWhatIsDue(call);
    }
}
