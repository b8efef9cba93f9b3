namespace Client.Net;

/// <summary>The mailbox, and the gifts of the calendar.</summary>
public static partial class NRequest
{
    private const string AttachmentsTaken = "202";

    /// <summary>Fetches the letters and opens them.</summary>
    public static void ShowMailReq() => ShowMailReq(() => NContainerLobby.Instance?.ReplaceView("UILuaLobbyMailAndNotice"));

    public static void ShowMailReq(Callback callback) => Send(Rpcs.ShowMail, new(), reply =>
    {
        NGlobal.MGame.MailPackage.SetData(reply);
        callback();
    });

    /// <summary>The player has read a letter.</summary>
    public static void ClickCloseRequst(int id, Callback? callback) => Send(Rpcs.LookMail, new() { Id = id }, _ =>
    {
        NGlobal.MGame.MailPackage.RefreshAcceptMail([id]);
        NForestRoot.Broadcast("_mailResponse");
        callback?.Invoke();
    });

    /// <summary>Takes what is in some letters.</summary>
    public static void ClickAcceptMailRequst(int[] id, Callback? callback) => Send(Rpcs.AcceptMail, new() { Id = { id } }, reply =>
    {
        Take(reply.PlayerInfo, reply.OwnedStuffInfo, reply.OwnedCardInfo, reply.SyncHeart);
        Celebrate(reply.ShowNewCard);
        Views.Tip(AttachmentsTaken);
        NGlobal.MGame.MailPackage.RefreshAcceptMail(id);
        NForestRoot.Broadcast("_mailResponse");
        callback?.Invoke();
    });

    /// <summary>Takes the gift of a day of the calendar.</summary>
    public static void SendSignMessage(int id, Callback callback) =>
        Send(Rpcs.GetMonthRegisterReward, new() { SysMonthRegisterId = id }, reply =>
        {
            switch (reply.RegisterErrorCode)
            {
                case RegisterErrorCode.NONE_REGISTER_ERROR:
                    Take(reply.PlayerInfo, reply.OwnedStuffInfo, reply.OwnedCardInfo);
                    Celebrate(reply.ShowNewCard);
                    callback();
                    break;
                case RegisterErrorCode.HAVE_GET_REGISTER_BEFORE:
                    Views.Tip("signin_have_get");
                    break;
                case RegisterErrorCode.REGISTER_CONFIGURATION_ERROR:
                    Views.Tip("signin_configuration_error");
                    break;
                case RegisterErrorCode.NOT_HAVE_THIS_SYS_REGISTER:
                    Views.Tip("signin_configuration_error2");
                    break;
            }
        });
}
