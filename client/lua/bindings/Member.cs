namespace Client.Lua;

/// <summary>What a name of a class stands for.</summary>
internal abstract record Member;

/// <param name="HasMany">It may have several results.</param>
internal sealed record Method(LuaCall Call, bool HasMany = false) : Member;

internal sealed record Variable(LuaCall? Get, LuaCall? Set) : Member;

internal sealed record Constant(object? Value) : Member;
