namespace Server;

/// <summary>What answers a request: its message, and sometimes a notice that has nothing to do with it.</summary>
internal sealed record Reply(byte[] Message, byte[]? Notice = null);
