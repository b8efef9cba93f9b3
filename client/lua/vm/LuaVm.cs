using System.Runtime.InteropServices;
using static Client.Lua.LuaApi;

namespace Client.Lua;

/// <summary>
/// The machine that runs the scripts. There is one at a time, for the main thread only. What goes to and fro lies on its
/// stack, whose places are counted from 1 for a call's first argument, or from -1 for the last value.
/// </summary>
public sealed unsafe partial class LuaVm : IDisposable
{
    /// <summary>Whom the engine's calls back are meant for.</summary>
    private static LuaVm? _current;

    private readonly nint _main;
    private readonly int _wrap;
    private readonly int _trace;
    private readonly int _newClass;

    /// <summary>The routine that runs now. A script that waits has one of its own.</summary>
    private nint _state;

    /// <exception cref="DllNotFoundException">The engine isn't installed.</exception>
    public LuaVm()
    {
        Open(Library);
        _current = this;
        _state = _main = luaL_newstate();
        luaL_openlibs(_main);
        // It needs memory near its library. Where other libraries leave none, it would search again at each call to the game.
        luaJIT_setmode(_main, 0, COMPILER_OFF);
        Delegates = new(this);

        _known = NewTable(weak: true);
        _failed = NewTable(weak: false);
        LoadOwn("classes.lua");
        lua_rawgeti(_state, REGISTRY, _failed);
        PushBare(FindMember);
        lua_pushcclosure(_state, (nint)(delegate* unmanaged[Cdecl]<nint, int>)&Collect, 0);
        Check(lua_pcall(_state, 3, 3, 0));
        _newClass = Keep();
        _trace = Keep();
        _wrap = Keep();
    }

    internal DelegateFactory Delegates { get; }

    public void Dispose()
    {
        if (_state == 0)
            return;

        var other = _current == this ? null : _current;
        _current = this;
        lua_close(_main);
        _state = 0;
        _current = other;
    }

    /// <summary>From now on scripts get each other only from the loader, and nothing that leads out of the game.</summary>
    public void Confine(LuaCall loader)
    {
        LoadOwn("sandbox.lua");
        PushFunction(loader);
        Check(lua_pcall(_state, 1, 0, 0));
    }

    /// <summary>Leaves a script on the stack as a function.</summary>
    /// <exception cref="LuaException">The text is no script.</exception>
    public void Load(ReadOnlySpan<byte> text, string name)
    {
        fixed (byte* start = text, chunk = Text(name), mode = "t\0"u8)
            Check(luaL_loadbufferx(_state, start, (nuint)text.Length, chunk, mode));
    }

    /// <summary>Runs a script and returns its first result.</summary>
    /// <exception cref="LuaException"/>
    public T? Run<T>(ReadOnlySpan<byte> text, string name)
    {
        int top = Prepare();
        Load(text, name);
        return Finish<T>(top, 0);
    }

    /// <summary>Lets scripts require a native module of the engine.</summary>
    public void AddModule(string name, string library, string opener)
    {
        lua_pushcclosure(_state, Find(Open(library), opener), 0);
        Check(lua_pcall(_state, 0, 1, 0));
        AddModule(name);
    }

    /// <summary>Lets scripts require a module that comes with the program.</summary>
    internal void AddOwnModule(string name)
    {
        LoadOwn(name + ".lua");
        Check(lua_pcall(_state, 0, 1, 0));
        AddModule(name);
    }

    /// <summary>Lets scripts require the value on top of the stack.</summary>
    public void AddModule(string name)
    {
        Push("_LOADED");
        lua_rawget(_state, REGISTRY);
        Push(name);
        lua_pushvalue(_state, -3);
        lua_rawset(_state, -3);
        lua_settop(_state, -3);
    }

    /// <summary>Frees everything that the scripts have left.</summary>
    public void Clean() => lua_gc(_state, GC_COLLECT, 0);

    /// <summary>
    /// A frame's share of the work on memory. The scripts' collector sees only the small handles of the game's objects and
    /// would let their large remains lie for long.
    /// </summary>
    public void Tidy()
    {
        while (_released.TryDequeue(out int number))
            Release(number);
        ForgetDestroyed();
        lua_gc(_state, GC_STEP, 1);
    }

    /// <summary>A list that comes with the program; lines with # are remarks.</summary>
    internal static IEnumerable<string> OwnLines(string file) =>
        OwnText(file).Split('\n').Where(line => line.Length > 0 && line[0] != '#');

    /// <summary>Loads a script that comes with the program.</summary>
    private void LoadOwn(string file) => Load(Text(OwnText(file)).AsSpan()[..^1], "=" + file);

    private static string OwnText(string file)
    {
        using var reader = new StreamReader(typeof(LuaVm).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }

    private int NewTable(bool weak)
    {
        lua_createtable(_state, 0, 0);
        if (weak)
        {
            lua_createtable(_state, 0, 1);
            Push("__mode");
            Push("v");
            lua_rawset(_state, -3);
            lua_setmetatable(_state, -2);
        }

        return Keep();
    }

    /// <summary>Takes the value on top of the stack into the engine's keeping.</summary>
    private int Keep() => luaL_ref(_state, REGISTRY);

    private void Check(int fault)
    {
        if (fault == 0)
            return;

        var message = TextAt(-1) ?? "a script failed with a value that is no text";
        lua_settop(_state, -2);
        throw new LuaException(message);
    }
}
