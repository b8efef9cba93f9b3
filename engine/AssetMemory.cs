namespace Engine;

/// <summary>What was read from files and is kept, since others may ask for it too.</summary>
public static class AssetMemory
{
    /// <summary>More than are ever waiting.</summary>
    private const int Drawings = 16;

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

        FillQueue();
        loop.Part<FileCache<Task<ModelAsset>>>().Clean(static model =>
        {
            foreach (var part in model.Result.Parts)
                part.Mesh.Unload();
        });
        loop.Part<FileCache<Task<AudioClip?>>>().Clean(static sound =>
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
        loop.Forget<FileCache<Task<AudioClip?>>>();
        loop.Forget<FileCache<Task<ModelAsset>>>();
        loop.Forget<SpriteAtlas>();
        loop.Forget<TemplateStore>();
    }

    /// <summary>
    /// Software that stands in for a graphics card keeps what a drawing shows until its place in the queue is taken again. The hindmost
    /// places are only taken while much is drawn at once, and would keep the last scene's pictures: a row of small drawings takes them all.
    /// </summary>
    private static void FillQueue()
    {
        if (Screen.Canvas is not { } canvas)
            return;

        var copy = new Material("Image/Copy");
        var targets = Array.ConvertAll(["one", "other"], static name => Texture.Target(name, 256, 256));
        for (int i = 0; i < Drawings; i++)
            canvas.Copy(Texture.White, targets[i % 2], copy);
        foreach (var target in targets)
            target.Unload();
    }
}
