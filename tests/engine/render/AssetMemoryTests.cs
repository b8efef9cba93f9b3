/*
 * Checks what AssetMemory.Release lets go of and what it keeps. Textures that were not drawn
 * lately lose their uploaded copy but stay loaded; a model is dropped once it goes unused between
 * two releases. Files.Source is static, so each test sets its own.
 */
namespace Engine.Tests;

public class AssetMemoryTests
{
    private sealed class Copy : IDisposable
    {
        public bool Gone { get; private set; }

        /// <summary>
        /// Stands for the uploaded copy and notes that it was let go.
        /// </summary>
        public void Dispose() => Gone = true;
    }

    private sealed class OnePicture : IFiles
    {
        public int Opened { get; private set; }

        public Stream Open(string address)
        {
            Opened++;
            return new MemoryStream([0x89, 0x50, 0x4E, 0x47, .. new byte[15], 2, 0, 0, 0, 3]);
        }
    }

    [Fact]
    public void Only_what_is_on_the_screen_stays_with_the_card()
    {
        var files = new OnePicture();
        Files.Source = files;
        var loop = new Loop();
        Copy seen = new(), unseen = new();
        Texture shown = Texture.Load("shown"), hidden = Texture.Load("hidden");
        Assert.Equal((2, 3), (shown.Width, shown.Height));
        (shown.Uploaded, hidden.Uploaded) = (seen, unseen);

        for (int i = 0; i < 5; i++)
        {
            loop.Step(0.03);
            // Marks the texture as drawn in this frame. At the release the mark is one frame old
            // and must still count.
            shown.DrawnAt = Time.Frame;
        }

        loop.Step(0.03);
        AssetMemory.Release();
        Assert.Equal((false, true), (seen.Gone, unseen.Gone));
        Assert.Same(hidden, Texture.Load("hidden"));
        // One opening per texture: loading "hidden" again read nothing.
        Assert.Equal(2, files.Opened);
    }

    [Fact]
    public void A_model_that_one_scene_does_without_is_read_again_for_the_next()
    {
        _ = new Loop();
        Files.Source = new FolderFiles();
        Log.Write = (_, _) => { };
        var model = ModelAsset.Load("figure");
        AssetMemory.Release();
        Assert.Same(model, ModelAsset.Load("figure"));
        // The Load just before counts as use, so this release keeps the model and the next one
        // drops it.
        AssetMemory.Release();
        AssetMemory.Release();
        Assert.NotSame(model, ModelAsset.Load("figure"));
    }
}
