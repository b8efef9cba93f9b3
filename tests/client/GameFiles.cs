using System.Text;

namespace Client.Tests;

/// <summary>The game's texts, templates and scripts as they are in the repository, with the list that the build makes of the scripts.</summary>
internal sealed class GameFiles : IFiles
{
    private const string ScriptList = "Lua/LuaFiles.bytes";

    private readonly FolderFiles _folders = new(GameData.Built, GameData.Folder, Path.Combine(GameData.Folder, "ui"));

    public Stream? Open(string address) => address == ScriptList
        ? new MemoryStream(Encoding.UTF8.GetBytes(string.Join('\n', Directory.GetFiles(Path.Combine(GameData.Folder, "Lua"), "*.lua", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(GameData.Folder, file), ".bytes")))))
        : _folders.Open(address);
}
