using Client.Features;

namespace Desktop;

/// <summary>Opens the editor that writes the remains' maps into this project's tables.</summary>
internal static class MapEditorScene
{
    /// <exception cref="IOException">The program runs without its project.</exception>
    public static void Open()
    {
        if (ContentFolders.Tables is not { } tables)
            throw new IOException("Maps can only be drawn where the game's project is.");

        CreatMapRect.TableFolder = tables;
        CreatMapRect.PictureFolder = Path.Combine(ContentFolders.Built!, "MapEditor");
        TemplateScene.LoadTables();
        Scenes.Load("SMapEditor");
    }
}
