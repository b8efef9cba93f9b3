namespace Client.Ui;

/// <summary>Shows the seal of a hero or of a guardian beast, whose id the value is.</summary>
public sealed class NEventTextureByActorId : NTreeLeaf
{
    [Authored(Optional = true)] public Picture? m_Texture { get; set; }

    protected override void TreeData(string? eventKey, object? data) =>
        m_Texture?.Load(Seal(data.AsInt() ?? 0) is { Length: > 0 } name ? $"UITexture/{name}.png" : "", overseas: false, ownSize: true);

    private static string? Seal(int id)
    {
        if (NGlobal.HeroInfoList[id] is { } hero)
            return hero.Authorization;

        return NGlobal.SysShenShouList[id]?.Default_Qualification switch
        {
            3 => "iplogo04",
            4 => "iplogo05",
            _ => null,
        };
    }
}
