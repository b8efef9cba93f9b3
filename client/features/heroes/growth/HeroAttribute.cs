namespace Client.Features;

/// <summary>One of the numbers that say what a hero can do.</summary>
/// <param name="Parts">What the hero has by itself, and what is added by what it wears.</param>
/// <param name="IsWhole">Players see no fractions of it.</param>
internal sealed record HeroAttribute(Func<OwnedCardInfo, (float Own, float Worn)> Parts, bool IsWhole = false)
{
    public float Of(OwnedCardInfo hero)
    {
        var (own, worn) = Parts(hero);
        return own + worn;
    }
}
