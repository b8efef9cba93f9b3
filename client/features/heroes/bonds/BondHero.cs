namespace Client.Features;

/// <summary>A hero of a bond. A touch opens his page, or tells how to get him.</summary>
public sealed class BondHero : Component
{
    private int _hero;

    [Authored] public NActorIcon face { get; set; } = null!;

    /// <param name="hero">0 for nobody.</param>
    public void Show(int hero)
    {
        _hero = hero;
        Node.SetActive(hero != 0);
        if (hero != 0)
            face.SetInspireActorInfo(hero);
    }

    protected override void Awake() => face.SetClickDelegate(Open);

    private void Open() => NContainerLobby.Instance?.OpenHero(_hero);
}
