using System.Runtime.InteropServices;

namespace Content;

/// <summary>Reads scripts as the game does, but runs none.</summary>
internal static partial class ScriptCheck
{
    private const string Library = "libluajit-5.1.so.2";

    /// <param name="shownAs">The script's name in the fault: "Lua/Game/Main.lua:3: unexpected symbol near '='".</param>
    public static string? Fault(byte[] script, string shownAs)
    {
        var state = luaL_newstate();
        var fault = luaL_loadbuffer(state, script, (nuint)script.Length, "@" + shownAs) == 0 ? null : Marshal.PtrToStringUTF8(lua_tolstring(state, -1, 0));
        lua_close(state);
        return fault;
    }

    [LibraryImport(Library)] private static partial nint luaL_newstate();
    [LibraryImport(Library)] private static partial void lua_close(nint state);
    [LibraryImport(Library)] private static partial nint lua_tolstring(nint state, int index, nint length);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial int luaL_loadbuffer(nint state, byte[] text, nuint length, string name);
}
