namespace Engine;

/// <summary>What was read from files and is kept, since others may ask for it too.</summary>
public static class AssetMemory
{
    /// <summary>Lets everything be read anew, because the files have changed. What is in use stays as it is.</summary>
    public static void Forget()
    {
        var loop = Loop.Current;
        loop.Forget<Dictionary<string, Texture>>();
        loop.Forget<Dictionary<string, AudioClip?>>();
        loop.Forget<Dictionary<string, Task<ModelAsset>>>();
        loop.Forget<SpriteAtlas>();
        loop.Forget<TemplateStore>();
    }
}
