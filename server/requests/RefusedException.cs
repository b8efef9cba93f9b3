namespace Server;

/// <summary>The request can't be met. The client hears the code, and nothing changes.</summary>
internal sealed class RefusedException(ErrorCode code, string reason = "") : Exception($"{code} {reason}".TrimEnd())
{
    public ErrorCode Code => code;
}
