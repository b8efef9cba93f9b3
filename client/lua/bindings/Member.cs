namespace Client.Lua;

/// <summary>What a name of a class stands for.</summary>
internal abstract record Member;

internal sealed record Method(LuaCall Call) : Member;

internal sealed record Variable(LuaCall? Get, LuaCall? Set) : Member;

internal sealed record Constant(object? Value) : Member;
