using static Client.Lua.LuaApi;

namespace Client.Lua;

/// <summary>Tables on the stack.</summary>
public sealed unsafe partial class LuaVm
{
    internal void PushTable() => lua_createtable(_state, 0, 0);

    /// <summary>Puts the value on top of the stack into the table below it.</summary>
    internal void SetField(string name)
    {
        Push(name);
        lua_insert(_state, -2);
        lua_rawset(_state, -3);
    }

    internal void SetItem(int number) => lua_rawseti(_state, -2, number);

    /// <summary>Pushes a table's value and returns its place.</summary>
    internal int PushField(int table, string name)
    {
        Push(name);
        lua_rawget(_state, table);
        return lua_gettop(_state);
    }

    /// <summary>Hands over the place of each numbered entry.</summary>
    internal void ForEachItem(int table, Action<int> use)
    {
        int count = Type(table) == LuaType.Table ? (int)lua_objlen(_state, table) : throw new ArgumentException("a table was expected");
        for (int i = 1; i <= count; i++)
        {
            lua_rawgeti(_state, table, i);
            use(lua_gettop(_state));
            Pop();
        }
    }

    /// <summary>Hands over the place of a value that lies on the stack only meanwhile.</summary>
    internal T With<T>(object? value, Func<int, T> use)
    {
        Push(value);
        try
        {
            return use(lua_gettop(_state));
        }
        finally
        {
            Pop();
        }
    }

    internal void Pop() => lua_settop(_state, -2);

    /// <summary>Makes sure that so many more values have a place on the stack.</summary>
    internal void Reserve(int places)
    {
        if (lua_checkstack(_state, places) == 0)
            throw new LuaException("the scripts' stack is full");
    }
}
