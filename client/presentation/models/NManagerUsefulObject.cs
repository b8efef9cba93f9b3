namespace Client.Presentation;

/// <summary>What all figures of a scene share: shaders, and the marks on the ground while a hero is aimed.</summary>
public sealed class NManagerUsefulObject : Component
{
    private static readonly Color Rim = new(0xFF, 0xC6, 0x5A);

    /// <summary>What the table of models can dress figures with.</summary>
    public static IReadOnlyDictionary<string, Shader> ShaderDict { get; } =
        ((string[])["JQ/Character/Silhouette", "JQ/Character/Shadow", "JQ/Character/Blinn"]).ToDictionary(static name => name, Shaders.Find);

    public Shader m_pAttackShader { get; } = Shaders.Find("JQ/Character/Silhouette");
    public Shader m_pDefenceShader { get; } = Shaders.Find("JQ/Character/Blinn");
    public Shader m_pShadowShader { get; } = Shaders.Find("JQ/Character/Shadow");
    public Shader m_pAngerShader { get; } = Shaders.Find("JQ/Character/Anger");
    public Shader m_pMeltShader { get; } = Shaders.Find("JQ/Character/Melt");
    public Shader m_pSimpleMeltShader { get; } = Shaders.Find("JQ/Character/SimpleMelt");
    public Color m_pAngerRimCol { get; } = Rim;
    public Texture? m_pMeltTex { get; } = Texture.Load("Mark/smoke");

    [Authored(Optional = true)] public NASkillHint? m_pHint { get; set; }
    [Authored(Optional = true)] public NTrackHint? m_pTrackHint { get; set; }

    protected override void Awake() => NGlobal.MUsefulObject = this;

    protected override void OnDestroy() => NGlobal.MUsefulObject = null;
}
