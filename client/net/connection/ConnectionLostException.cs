/*
 * Carries the kind of loss beside its cause, whose message it repeats.
 */
namespace Client.Net;

internal sealed class ConnectionLostException(DisType type, Exception cause) : IOException(cause.Message, cause)
{
    public DisType Type => type;
}
