namespace Server;

/// <summary>Lets wars and talk go on while nobody asks, so that whoever is there sees everything when it happens.</summary>
internal sealed class WorldTimer(World world, Dispatcher dispatcher) : IDisposable
{
    private static readonly TimeSpan Often = TimeSpan.FromSeconds(1);

    private readonly Timer _timer = new(_ => _ = Ring(world, dispatcher), null, Often, Often);

    public void Dispose() => _timer.Dispose();

    private static Task Ring(World world, Dispatcher dispatcher)
    {
        bool isQuiet = world.AtWar.Count == 0 && !world.Talk.IsDue(world.Clock.GetUtcNow());
        return isQuiet ? Task.CompletedTask : dispatcher.Do(call =>
        {
            world.AtWar.RemoveWhere(guild => call.Wars.Of(guild) == null);
            GuildTalk.SayWhatIsDue(call);
        });
    }
}
