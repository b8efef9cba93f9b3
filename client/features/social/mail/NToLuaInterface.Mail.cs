namespace Client.Lua;

/// <summary>The mailbox.</summary>
public static partial class NToLuaInterface
{
    public static void ShowMailReq(Callback callback) => NRequest.ShowMailReq(callback);

    /// <summary>Takes what is in some letters.</summary>
    public static void AllAcceptMailRequest(List<int> mailIds, Callback callback) => NRequest.ClickAcceptMailRequst([.. mailIds], callback);
}
