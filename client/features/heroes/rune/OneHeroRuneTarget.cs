namespace Client.Features;

/// <summary>What a hero's runes are to reach, for each line.</summary>
public sealed class OneHeroRuneTarget
{
    public int ActorId { get; set; }
    public Dictionary<int, OneQualityRuneTarget> TargetForOneHero { get; } = [];

    public OneQualityRuneTarget? GetOneQulaityRuneTarget(int quality) => TargetForOneHero.GetValueOrDefault(quality);

    /// <summary>The lines in their order, nothing for none.</summary>
    public List<OneQualityRuneTarget>? GetOneHeroAllQualityRuneTarget() =>
        NDataRunePackage.Lines.Where(HasQuality).Select(quality => TargetForOneHero[quality]).ToList() is { Count: > 0 } all ? all : null;

    private bool HasQuality(int quality)
    {
        bool has = TargetForOneHero.ContainsKey(quality);
        if (!has)
            Log.Warning($"Can't find quality {quality} in hero {ActorId}");
        return has;
    }
}
