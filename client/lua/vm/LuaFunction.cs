namespace Client.Lua;

/// <summary>A function of the scripts.</summary>
public sealed class LuaFunction : LuaReference
{
    internal LuaFunction(LuaVm vm, int number, nint address) : base(vm, number, address) { }

    /// <summary>Returns the first result.</summary>
    /// <exception cref="LuaException"/>
    public object? Call(params ReadOnlySpan<object?> arguments) => Vm.Call<object>(this, arguments);

    /// <summary>For what is called in every frame: it allocates nothing.</summary>
    /// <exception cref="LuaException"/>
    public void Run(params ReadOnlySpan<double> arguments) => Vm.Run(this, arguments);
}
