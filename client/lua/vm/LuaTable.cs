namespace Client.Lua;

/// <summary>A table of the scripts. The game only hands it back to them.</summary>
public sealed class LuaTable : LuaReference
{
    internal LuaTable(LuaVm vm, int number, nint address) : base(vm, number, address) { }
}
