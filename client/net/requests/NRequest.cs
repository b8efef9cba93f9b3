using Google.Protobuf;

namespace Client.Net;

/// <summary>
/// All that the client can ask of its servers. An operation says what it asks and what becomes of the answer;
/// <see cref="NManagerNet.Send{TRequest, TReply}"/> sees to everything between.
/// </summary>
public static partial class NRequest
{
    public static void StartWait() => NViewContainerBase.StartWait();

    public static void StopWait() => NViewContainerBase.StopWait();

    private static void Send<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request, Action<TReply>? answered = null)
        where TRequest : IMessage<TRequest>, new()
        where TReply : class, IMessage<TReply>, new() =>
        NManagerNet.Instance.Send(rpc, request, answered);

    private static void Tip(string key) => NViewContainerBase.Instance?.OpenTips(NManagerLanguage.TextByKeyAndValue(key));
}
