namespace Content;

/// <summary>The clips of each kind of skeleton; the kind is the second word of a figure's first line.</summary>
public static class Clips
{
    public static Clip[] Of(Line recipe) => recipe.Words.ElementAtOrDefault(1) switch
    {
        "human" => HumanClips.All,
        "beast" => BeastClips.All,
        "blob" => BlobClips.All,
        "barrier" => BarrierClips.All,
        "prop" => PropClips.All,
        null => [],
        var other => throw recipe.Fault($"unknown kind '{other}': human, beast, blob, barrier or prop"),
    };
}
