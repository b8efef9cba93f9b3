namespace Engine;

/// <summary>Moves all players of a loop on, after components have had their update.</summary>
internal sealed class ClipPlayers
{
    private readonly TickList _all = new(static p => ((ClipPlayer)p).Advance());

    public ClipPlayers()
    {
        var loop = Loop.Current;
        loop.Every(Phase.Animate, () => _all.Run(loop));
    }

    public void Add(ClipPlayer player) => _all.Add(player);

    public void Remove(ClipPlayer player) => _all.Remove(player);
}
