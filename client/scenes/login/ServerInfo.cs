namespace Client.Scene;

/// <summary>A server that developers know by name.</summary>
public sealed record ServerInfo(string Name, string Ip, string Port, string ZoneId)
{
    public string GetAddress() => $"{Ip}:{Port}";

    public bool IsSameAddress(string ipAndPort) => ipAndPort == GetAddress();
}
