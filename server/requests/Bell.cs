namespace Server;

/// <summary>Lets wars and talk go on while nobody asks, so that whoever is there sees everything when it happens.</summary>
internal sealed class Bell(World world, Desk desk) : IDisposable
{
    private static readonly TimeSpan Often = TimeSpan.FromSeconds(1);

    private readonly Timer _timer = new(_ => _ = Ring(world, desk), null, Often, Often);

    public void Dispose() => _timer.Dispose();

    private static Task Ring(World world, Desk desk) => world.AtWar.Count == 0 && !world.Talk.IsDue(world.Clock.GetUtcNow()) ? Task.CompletedTask : desk.Do(call =>
    {
        world.AtWar.RemoveWhere(guild => call.Wars.Of(guild) == null);
        GuildTalk.SayWhatIsDue(call);
    });
}
