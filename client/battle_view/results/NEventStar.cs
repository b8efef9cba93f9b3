namespace Client.BattleView;

/// <summary>A star of a result, which falls into its place when it is called.</summary>
public sealed class NEventStar : NTreeLeaf
{
    /// <summary>Seconds after which its clip has brought it down.</summary>
    private const float Fall = 0.1f;

    [Authored] public Node starObject { get; set; } = null!;
    [Authored(Optional = true)] public ParticleSystem? system { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        starObject.SetActive(true);
        starObject.Get<ClipPlayer>()?.Play();
        Invoke(Land, Fall);
    }

    private void Land()
    {
        if (system is null)
            return;

        NManagerSoundEffect.Instance?.PlaySound("levelstar");
        system.Play();
    }
}
