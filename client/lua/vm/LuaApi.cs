/*
 * Binds the C interface of LuaJIT for LuaVm, along with the system's loader for native libraries.
 * Most functions take L, the routine whose stack they work on, and LuaVm passes the one that runs
 * at the moment. A call pushes a function and its arguments, goes through lua_pcall, reads what
 * lies on top and cuts the stack back with lua_settop. Native modules come in by Open and then
 * Find, whose address LuaVm pushes as a function.
 */
using System.Runtime.InteropServices;

namespace Client.Lua;

/// <summary>
/// The script engine's own functions. Those that can neither allocate nor call back are called without the switch that
/// lets the garbage collector run meanwhile, which would cost more than they do. An allocation may collect the scripts'
/// memory, which calls managed code: such a function must never be marked so.
/// </summary>
internal static unsafe class LuaApi
{
    /// <summary>
    /// LuaVm opens this library through Open before its first call here, so that its names are
    /// already global when modules are loaded.
    /// </summary>
    public const string Library = "libluajit-5.1.so.2";

    /// <summary>
    /// REGISTRY and GLOBALS stand where a stack index is expected but name tables outside the
    /// stack. The values bound to a native function follow below GLOBALS, so Dispatch finds its
    /// first at -10002 - 1 = -10003.
    /// </summary>
    public const int REGISTRY = -10000;
    public const int GLOBALS = -10002;
    public const int GC_COLLECT = 2;
    public const int GC_STEP = 5;
    public const int COMPILER_OFF = 0;

    /// <summary>
    /// Within this class the name hides the System namespace, which is why Text has to write
    /// global::System.
    /// </summary>
    private const string System = "libc.so.6";

    [DllImport(Library)] public static extern nint luaL_newstate();
    [DllImport(Library)] public static extern void luaL_openlibs(nint L);
    [DllImport(Library)] public static extern int luaJIT_setmode(nint L, int index, int mode);
    [DllImport(Library)] public static extern void lua_close(nint L);
    /// <summary>
    /// Returns 0 and leaves the script as a function, or another number and leaves a message. The
    /// text goes by its length, while name and mode must end with a zero.
    /// </summary>
    [DllImport(Library)] public static extern int luaL_loadbufferx(nint L, byte* text, nuint length, byte* name, byte* mode);
    /// <summary>
    /// Takes the function and its arguments off the stack. On failure one error value replaces
    /// them, whatever number of results was asked for. The handler is a stack index, with 0 for
    /// none.
    /// </summary>
    [DllImport(Library)] public static extern int lua_pcall(nint L, int arguments, int results, int handler);
    [DllImport(Library)] public static extern int lua_gc(nint L, int what, int data);
    [DllImport(Library)] public static extern int lua_checkstack(nint L, int count);
    [DllImport(Library)] public static extern void lua_pushcclosure(nint L, nint function, int upvalues);
    [DllImport(Library)] public static extern void lua_pushlstring(nint L, byte* text, nuint length);
    /// <summary>
    /// Turns a number into text in place, which allocates. The bytes belong to the engine.
    /// </summary>
    [DllImport(Library)] public static extern byte* lua_tolstring(nint L, int index, nuint* length);
    [DllImport(Library)] public static extern void lua_createtable(nint L, int items, int fields);
    [DllImport(Library)] public static extern nint lua_newuserdata(nint L, nuint size);
    [DllImport(Library)] public static extern void lua_rawset(nint L, int index);
    [DllImport(Library)] public static extern void lua_rawseti(nint L, int index, int n);
    [DllImport(Library)] public static extern int lua_setmetatable(nint L, int index);
    /// <summary>
    /// Pops the value and returns the number it is kept under; luaL_unref makes that number free
    /// for reuse.
    /// </summary>
    [DllImport(Library)] public static extern int luaL_ref(nint L, int table);
    [DllImport(Library)] public static extern void luaL_unref(nint L, int table, int reference);

    /// <summary>
    /// Replaces the key on top with its value. Raw access skips metamethods, so no script code can
    /// run in it.
    /// </summary>
    [DllImport(Library), SuppressGCTransition] public static extern void lua_rawget(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_rawgeti(nint L, int index, int n);
    [DllImport(Library), SuppressGCTransition] public static extern int lua_gettop(nint L);
    /// <summary>
    /// A negative top counts from the end: -2 drops one value, -3 drops two.
    /// </summary>
    [DllImport(Library), SuppressGCTransition] public static extern void lua_settop(nint L, int top);
    [DllImport(Library), SuppressGCTransition] public static extern LuaType lua_type(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern double lua_tonumber(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern int lua_toboolean(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern nint lua_touserdata(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern nint lua_topointer(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern nuint lua_objlen(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_pushnumber(nint L, double number);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_pushboolean(nint L, int value);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_pushnil(nint L);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_pushvalue(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_insert(nint L, int index);
    [DllImport(Library), SuppressGCTransition] public static extern void lua_remove(nint L, int index);

    /// <summary>
    /// Loads a native library whose names later ones can use. The engine's own modules are linked to no engine and find
    /// it only that way.
    /// </summary>
    public static nint Open(string library)
    {
        // With now, a name that can't be resolved fails at once and not at some later call.
        const int now = 2, global = 0x100;
        fixed (byte* name = Text(library))
        {
            // The reason for a failure has to be fetched before the next call to the loader
            // replaces it.
            nint opened = dlopen(name, now | global);
            return opened != 0 ? opened : throw new DllNotFoundException($"{library}: {Marshal.PtrToStringUTF8((nint)dlerror())}");
        }
    }

    public static nint Find(nint library, string function)
    {
        // An address of 0 counts as not found.
        fixed (byte* name = Text(function))
            return dlsym(library, name) is not 0 and var found ? found : throw new EntryPointNotFoundException(function);
    }

    /// <summary>A text as native functions want it: with a zero at its end.</summary>
    public static byte[] Text(string text) => global::System.Text.Encoding.UTF8.GetBytes(text + '\0');

    [DllImport(System)] private static extern nint dlopen(byte* file, int flags);
    [DllImport(System)] private static extern nint dlsym(nint library, byte* name);
    [DllImport(System)] private static extern byte* dlerror();
}
