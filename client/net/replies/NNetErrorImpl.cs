/*
 * Turns a reply's code into what the player sees. Scripts are asked first, then timeouts go to the
 * handling of their connection, and every other failure is looked up in Reactions and shown by
 * Show.
 */
namespace Client.Net;

/// <summary>Tells the player why a request was refused, and mends what the client had wrong. Scripts may do that first.</summary>
public sealed class NNetErrorImpl : IHandleNetError
{
    private const int Success = 0;

    public bool HandleNetError(int error, string name, ENetType type, NRpcParams results)
    {
        // Scripts are asked even about code 0, so a successful reply can also end here with true.
        if (AskScripts(error, name, type))
            return true;
        if (error == Success)
            return false;

        if (error == NRpcNetwork.TimedOut)
            OnTimeOut(type);
        else
            Show(Reactions.To(error), error);
        return true;
    }

    /// <returns>The scripts have dealt with the reply.</returns>
    public static bool AskScripts(int error, string name, ENetType type) =>
        LuaScriptMgr.IsStarted && LuaScriptMgr.Instance is { } scripts && scripts.CallLuaFunction<bool>("RpcError", error, name, (int)type);

    private static void OnTimeOut(ENetType type)
    {
        // The local close notice is given only when the manager doesn't report that it handles the
        // closed game socket itself; the chat registers its pushes again under the same condition.
        if (type == ENetType.Game && !NManagerNet.Instance.IsHandleGameSocketClose())
            NViewContainerBase.Instance?.GameSocketCloseLocalPush(null, null);
        else if (type == ENetType.Chat && !NManagerNet.Instance.IsHandleChatSocketClose())
            NGlobal.MGame.ManagerChatPackage.RegisterPush();
    }

    private static void Show(Reaction reaction, int code)
    {
        bool inReview = NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW);
        // The review text needs both the review setting and an entry that has one; otherwise the
        // normal key is used.
        string text = NManagerLanguage.TextByKeyAndValue(inReview && reaction.ReviewText is { } other ? other : reaction.Text, code);
        var container = NViewContainerBase.Instance;
        switch (reaction.Notice)
        {
            case Notice.Info:
                // The box gets the follow-up for its button, so this returns before the call
                // below, which would run it a second time.
                container?.CreateInfo(text, EMessageType.EMT_ONEBTN, reaction.Then);
                return;
            case Notice.Error:
                container?.CreateError(text, EMessageType.EMT_ONEBTN, reaction.Then);
                return;
            case Notice.Tip:
                container?.OpenTips(text);
                break;
        }

        // Only tips and silent reactions get here. Nothing waits for a button, so the follow-up
        // runs at once.
        reaction.Then?.Invoke();
    }
}
