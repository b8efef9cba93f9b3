namespace Client.Features;

/// <summary>What one hero of the team gains by his bonds.</summary>
public sealed class HeroGains : Component
{
    [Authored] public NActorIcon face { get; set; } = null!;
    [Authored] public Label gains { get; set; } = null!;

    public void Show(OwnedCardInfo hero, IEnumerable<string> lines)
    {
        face.SetActorInfo(hero);
        gains.Text = string.Join('\n', lines);
    }
}
