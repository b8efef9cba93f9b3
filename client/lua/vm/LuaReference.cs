namespace Client.Lua;

/// <summary>Keeps a value of the scripts alive for the game.</summary>
public abstract class LuaReference : IDisposable
{
    private protected LuaReference(LuaVm vm, int number, nint address) => (Vm, Number, Address) = (vm, number, address);

    ~LuaReference() => Vm.ReleaseLater(Number);

    internal LuaVm Vm { get; }

    /// <summary>Where the engine keeps the value; 0 once it was given back.</summary>
    internal int Number { get; private set; }

    /// <summary>Tells values apart while they live.</summary>
    internal nint Address { get; }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Vm.Release(Number);
        Number = 0;
    }
}
