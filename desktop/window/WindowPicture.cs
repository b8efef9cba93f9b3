using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Saves what the window shows as a file.</summary>
internal static unsafe partial class WindowPicture
{
    // OpenGL's own numbers, which the library doesn't name.
    private const uint DrawFramebuffer = 0x8CA9;
    private const int Colours = 0x4000;

    public static void Save(string path)
    {
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        var image = new Image
        {
            Data = Read(width, height),
            Width = width,
            Height = height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        if (!Raylib.ExportImage(image, path))
            Log.Error($"The picture {path} can't be written.");
        Raylib.UnloadImage(image);
    }

    /// <summary>
    /// Edges are smooth only once the samples of each pixel are put together. The window does that when it shows the picture,
    /// and a copy does it as well.
    /// </summary>
    private static byte* Read(int width, int height)
    {
        uint copy = Rlgl.LoadFramebuffer(), colours = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(copy, colours, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
        Rlgl.DisableScissorTest();
        Rlgl.BindFramebuffer(DrawFramebuffer, copy);
        Blit(0, 0, width, height, 0, 0, width, height, Colours);
        Rlgl.EnableFramebuffer(copy);
        var pixels = Rlgl.ReadScreenPixels(width, height);
        Rlgl.DisableFramebuffer();
        Rlgl.UnloadFramebuffer(copy);
        Rlgl.UnloadTexture(colours);
        return pixels;
    }

    /// <summary>The binding has it without its arguments.</summary>
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void Blit(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int what);
}
