/*
 * Reports a message that can't be written or read; as an IOException, it is also caught by
 * handlers of failed input and output.
 */
namespace Protocol;

public sealed class MalformedMessageException(string message, string reason, Exception? inner = null)
    : IOException($"{message}: {reason}", inner);
