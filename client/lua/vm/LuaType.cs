namespace Client.Lua;

/// <summary>What a value of a script is, as the engine numbers it.</summary>
internal enum LuaType
{
    None = -1,
    Nil,
    Boolean,
    LightObject,
    Number,
    String,
    Table,
    Function,
    Object,
    Thread,
}
