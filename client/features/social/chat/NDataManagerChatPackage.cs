namespace Client.Features;

public sealed class NDataManagerChatPackage : NDataPackage
{
    public string ChatAddress { get; set; } = "";
    public int ChatPort { get; set; }
}
