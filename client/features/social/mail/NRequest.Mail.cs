/*
 * Sends the mailbox requests and brings their answers into MailPackage. Reading and taking end
 * alike: RefreshAcceptMail, then the _mailResponse broadcast, then the callback, so that listeners
 * and callers find the letters already updated.
 */
namespace Client.Net;

/// <summary>The mailbox.</summary>
public static partial class NRequest
{
    private const string AttachmentsTaken = "202";

    /// <summary>Fetches the letters and opens them.</summary>
    public static void ShowMailReq() => ShowMailReq(() => NContainerLobby.Instance?.ReplaceView("UILuaLobbyMailAndNotice"));

    /// <summary>
    /// The callback runs after SetData, so a view opened by it finds the new letters in place.
    /// </summary>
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
}
