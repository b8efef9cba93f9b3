namespace Client.Features;

/// <summary>A line that tells who has given what to the guild.</summary>
public sealed record NGuildLogExtension(string NickName, int Step)
{
    public NGuildLogExtension() : this("", 0) { }

    public NGuildLogExtension(GuildOneDonateExpLog log) : this(log.NickName, log.Step) { }

    public NGuildLogExtension(GuildOneDonateBuffLog log) : this(log.NickName, log.Step) { }
}
