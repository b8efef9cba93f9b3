using System.Collections.Frozen;

namespace Protocol;

/// <summary>
/// Every request that the client can send. The rows stand beside the messages, in the folder of their subject: the same folders
/// that the server has, `common` for what all use, and `spare` for features that the demo doesn't have.
/// </summary>
public static partial class Rpcs
{
    public static Rpc? Named(string name) => Rows.ByName.GetValueOrDefault(name);

    private static class Rows
    {
        public static readonly FrozenDictionary<string, Rpc> ByName = typeof(Rpcs).GetFields()
            .Select(field => (Rpc)field.GetValue(null)!).ToFrozenDictionary(rpc => rpc.Name);
    }
}
