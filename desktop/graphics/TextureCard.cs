using Raylib_cs;

namespace Desktop;

/// <summary>The graphics card's copy of a texture; of a file only once it is decoded and taken up.</summary>
internal sealed unsafe class TextureCard : IDisposable
{
    private const int Wraps = Rlgl.TEXTURE_WRAP_REPEAT;
    private const int Clamps = Rlgl.TEXTURE_WRAP_CLAMP;

    private readonly int _width;
    private readonly int _height;
    private Task<Image>? _decoding;

    private TextureCard(Texture texture) => (Version, _width, _height) = (texture.Version, texture.Width, texture.Height);

    public uint Id { get; private set; }

    /// <summary>For what cameras draw into.</summary>
    public uint Framebuffer { get; private set; }

    /// <summary>The texture's version when it was last copied.</summary>
    public int Version { get; private set; }

    /// <summary>When it was first to be drawn.</summary>
    public double Wanted { get; } = Time.Unscaled;

    public bool IsDecoded => _decoding is { IsCompleted: true };

    public static TextureCard Make(Texture texture)
    {
        var card = new TextureCard(texture);
        if (texture.IsTarget)
            card.MakeTarget(texture);
        else if (texture.Pixels is { } pixels)
            card.Load(texture, pixels);
        else
            card._decoding = Task.Run(() => Decode(texture));
        return card;
    }

    /// <summary>Takes up what was decoded; call it on the window's thread.</summary>
    public void Finish(Texture texture)
    {
        var image = _decoding!.Result;
        _decoding = null;
        // The file may have changed since its size was read.
        if (image.Data == null || image.Width != texture.Width || image.Height != texture.Height)
        {
            Raylib.UnloadImage(image);
            Log.Error($"The picture '{texture.Name}' can't be read.");
            Load(Texture.Missing, Texture.Missing.Pixels);
            return;
        }

        Load(texture, new(image.Data, image.Width * image.Height * 4), image.Mipmaps);
        Raylib.UnloadImage(image);
    }

    /// <summary>Copies the rows that have changed; false when the card needs to be made anew.</summary>
    public bool Update(Texture texture)
    {
        if (texture.Pixels is not { } pixels || texture.Width != _width || texture.Height != _height)
            return false;

        var (first, count) = texture.ChangedRows.GetOffsetAndLength(_height);
        fixed (byte* data = &pixels[first * _width * texture.BytesPerPixel])
            Rlgl.UpdateTexture(Id, 0, first, _width, count, FormatOf(texture), data);
        Version = texture.Version;
        return true;
    }

    public void Dispose()
    {
        _decoding?.ContinueWith(t => Raylib.UnloadImage(t.Result));
        if (Framebuffer != 0)
            Rlgl.UnloadFramebuffer(Framebuffer);
        if (Id != 0)
            Rlgl.UnloadTexture(Id);
    }

    private static Image Decode(Texture texture)
    {
        if (Read(texture) is not { } file)
            return default;

        var image = Raylib.LoadImageFromMemory(".png", file);
        if (image.Data != null)
        {
            Raylib.ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
            Raylib.ImageFlipVertical(&image);
            // Large pictures are often shown small. Software that stands in for a graphics card would stop all drawing to shrink them.
            if (texture.Smooth)
                Raylib.ImageMipmaps(&image);
        }

        return image;
    }

    private static byte[]? Read(Texture texture)
    {
        try
        {
            return texture.ReadFile();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private static PixelFormat FormatOf(Texture texture) => texture.BytesPerPixel == 1 ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;

    private void Load(Texture texture, ReadOnlySpan<byte> pixels, int levels = 1)
    {
        fixed (byte* data = pixels)
            Id = Rlgl.LoadTexture(data, texture.Width, texture.Height, FormatOf(texture), levels);

        int smooth = texture.Smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        SetUp(texture, levels > 1 ? Rlgl.TEXTURE_FILTER_MIP_LINEAR : smooth, smooth);
    }

    private void MakeTarget(Texture texture)
    {
        Id = Rlgl.LoadTexture(null, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        SetUp(texture, Rlgl.TEXTURE_FILTER_LINEAR, Rlgl.TEXTURE_FILTER_LINEAR);
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Framebuffer);
        // Unloading the framebuffer unloads the depth with it.
        uint depth = Rlgl.LoadTextureDepth(texture.Width, texture.Height, true);
        Rlgl.FramebufferAttach(Framebuffer, Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(Framebuffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        Rlgl.DisableFramebuffer();
    }

    private void SetUp(Texture texture, int smaller, int larger)
    {
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, smaller);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, larger);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, texture.Repeats ? Wraps : Clamps);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, texture.Repeats ? Wraps : Clamps);
    }
}
