namespace Client.Presentation;

/// <summary>Gives particles a picture that may differ from language to language.</summary>
public sealed class NEffectLoadTextrue : Component
{
    [Authored] public string mTextrueName { get; set; } = "";
    [Authored] public ParticleSystem mTextrueParticle { get; set; } = null!;

    protected override void Awake() => NManagerAssets.LoadAsset<Texture>($"UITexture/Effect/{mTextrueName}.png", supportMultiLanguages: true, picture =>
    {
        if (mTextrueParticle.Alive())
            mTextrueParticle.Material?.MainTexture = picture;
    });
}
