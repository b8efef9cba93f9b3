namespace Engine;

/// <summary>What was read from files and is kept, since others may ask for it too.</summary>
public static class AssetMemory
{
    /// <summary>
    /// Gives back what the last scenes have left. Pictures that aren't on the screen now come back when they are drawn again;
    /// sounds and models that nobody has asked for since the last call are forgotten.
    /// </summary>
    public static void Release()
    {
        var loop = Loop.Current;
        foreach (var picture in loop.Part<Dictionary<string, Texture>>().Values)
        {
            if (picture.DrawnAt < Time.Frame - 1)
                picture.Unload();
        }

        loop.Part<Shelf<Task<ModelAsset>>>().Clean(static model =>
        {
            foreach (var part in model.Result.Parts)
                part.Mesh.Unload();
        });
        loop.Part<Shelf<Task<AudioClip?>>>().Clean(static sound =>
        {
            if (sound.Result is { } clip && !Loop.Current.Part<Voices>().Plays(clip))
                clip.Unload();
        });
        // What the heap has kept free for the last scene goes back to the system too.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>Lets everything be read anew, because the files have changed. What is in use stays as it is.</summary>
    public static void Forget()
    {
        var loop = Loop.Current;
        loop.Forget<Dictionary<string, Texture>>();
        loop.Forget<Shelf<Task<AudioClip?>>>();
        loop.Forget<Shelf<Task<ModelAsset>>>();
        loop.Forget<SpriteAtlas>();
        loop.Forget<TemplateStore>();
    }
}
