namespace Client.Features;

/// <summary>Lets light rise around a hero whose quality has risen, in the new quality's colour. The value is the hero's id.</summary>
public sealed class NEventCardInfoEffect : NTreeLeaf
{
    private const int FirstRisen = 2;

    private NEffectAssemble?[] _made = [];

    /// <summary>One for each quality from the second on.</summary>
    [Authored] public string[] effects { get; set; } = [];

    protected override async void TreeData(string? eventKey, object? data)
    {
        if (effects.Length == 0 || data.AsInt() is not { } actorId || NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actorId) is not { } hero)
            return;

        int band = hero.Quality / 10 - FirstRisen;
        if (band < 0 || band >= effects.Length)
            band = 0;
        if (_made.Length == 0)
            _made = new NEffectAssemble?[effects.Length];

        _made[band] ??= (await NManagerAssets.CreatObject<NEffectAssemble>("Effect/" + effects[band])).KeptIf(this.Alive());
        if (_made[band] is not { } light)
            return;

        light.Node.SetParent(Node, keepWorld: false);
        NManagerEffect.PlayLobbyEffect(light, Node);
    }
}
