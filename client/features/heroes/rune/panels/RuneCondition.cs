namespace Client.Features;

/// <summary>Something that a hero must have reached for a place to open. A touch leads to him.</summary>
public sealed class RuneCondition : Component
{
    private int _hero;

    [Authored] public NActorIcon face { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label word { get; set; } = null!;
    [Authored] public Node done { get; set; } = null!;
    [Authored] public Node go { get; set; } = null!;

    /// <param name="isReached">Asked only of a hero whom the player has.</param>
    public void Show(int hero, string needed, Func<OwnedCardInfo, bool> isReached)
    {
        _hero = hero;
        face.SetInspireActorInfo(hero);
        title.Text = NManagerGame.HeroName(hero);
        word.Text = needed;
        bool reached = NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(hero) is { } card && isReached(card);
        done.SetActive(reached);
        go.SetActive(!reached);
    }

    public void Open() => NContainerLobby.Instance?.OpenHero(_hero);
}
