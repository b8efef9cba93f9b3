namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Joins the chat with the player's card. It calls back whether the chat lets the player in or not.</summary>
    public static void StartLoginChatRequest(string userId, Callback callback)
    {
        var game = NGlobal.MGame;
        var chat = game.ManagerChatPackage;
        game.IsOpenChat = false;
        chat.SetData(null);
        Send(Rpcs.LoginChat, new() { UserId = userId, Data = chat.GetMsgJsonByContent("", "", isSystem: false) }, reply =>
        {
            chat.SetData(reply);
            game.IsOpenChat = reply.CanLogin;
            if (reply.CanLogin)
            {
                chat.lastLogoutTime = reply.LastLogoutTime;
                LuaScriptMgr.Instance?.CallLuaFunction("OnEnterChatRoom", (int)JqChatType.JqChatType_WORLD);
            }

            callback();
        });
    }
}
