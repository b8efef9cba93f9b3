namespace Client.Lua;

/// <summary>What a callback of the game calls when a script has given it: the script's function, with its table first if it named one.</summary>
internal sealed class LuaTarget(LuaFunction function, LuaTable? self)
{
    public LuaFunction Function => function;
    public LuaTable? Self => self;

    public object? Call(params object?[] arguments) => self is null ? function.Call(arguments) : function.Call([self, .. arguments]);

    public void Call0() => Call();
    public void Call1<T>(T value) => Call(value);
    public void Call2<T1, T2>(T1 first, T2 second) => Call(first, second);
    public void Call3<T1, T2, T3>(T1 first, T2 second, T3 third) => Call(first, second, third);
    public void Call4<T1, T2, T3, T4>(T1 first, T2 second, T3 third, T4 fourth) => Call(first, second, third, fourth);
}
