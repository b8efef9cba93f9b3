namespace Server;

/// <summary>Refusals that only this server knows. A new one needs its text, such as "ErrorCode_9000", in both languages.</summary>
internal static class OwnError
{
    public const ErrorCode NotInTheDemo = (ErrorCode)9000;
    public const ErrorCode TooFast = (ErrorCode)9001;
    public const ErrorCode NotInPrivate = (ErrorCode)9002;
    public const ErrorCode DiskFull = (ErrorCode)9003;
    public const ErrorCode UnreadableRecord = (ErrorCode)9004;
    public const ErrorCode NobodyNew = (ErrorCode)9005;
    public const ErrorCode Nameless = (ErrorCode)9006;
    public const ErrorCode MissedMatch = (ErrorCode)9007;
    public const ErrorCode GuildsFounded = (ErrorCode)9008;
    public const ErrorCode BroughtByYou = (ErrorCode)9010;
    public const ErrorCode ShopIsNew = (ErrorCode)9011;
}
