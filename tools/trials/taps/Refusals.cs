using Client.Net;
using Protocol;

namespace Trials;

/// <summary>Tells once what the server has refused, and for which reason.</summary>
internal sealed class Refusals(IHandleNetError next, Action<string> tell) : IHandleNetError
{
    private readonly HashSet<(string, int)> _told = [];

    public bool HandleNetError(int error, string name, Connection type, NRpcParams results)
    {
        if (error != 0 && _told.Add((name, error)))
            tell($"{name} was refused: {(ErrorCode)error}");
        return next.HandleNetError(error, name, type, results);
    }
}
