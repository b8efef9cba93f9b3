namespace Client.Presentation;

/// <summary>Gives the parts of an effect the pictures of models.</summary>
public sealed class NChangeTextureFromVfx : Component
{
    [Authored] public Renderer[] renders { get; set; } = [];

    /// <summary>One for each of <see cref="renders"/>; an empty one leaves the picture as it is.</summary>
    [Authored] public string[] textureNames { get; set; } = [];

    protected override void Awake()
    {
        foreach (var (renderer, name) in renders.Zip(textureNames))
        {
            if (renderer.Alive() && !string.IsNullOrEmpty(name))
                Dress(renderer, name);
        }
    }

    private static void Dress(Renderer renderer, string name) => NManagerAssets.LoadAsset<Texture>($"ModelTexture/{name}.tga", picture =>
    {
        if (renderer.Alive())
            renderer.Material?.MainTexture = picture;
    });
}
