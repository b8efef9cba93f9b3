namespace Client.Platform;

/// <summary>The publisher's customer service, which a computer doesn't have.</summary>
public sealed class NManagerHelpshift
{
    public static NManagerHelpshift Instance { get; } = new();

    public void Init() { }

    public void UpdateMetaData() { }

    public void ShowFAQs() { }

    public void ShowConversation() { }

    public int getMessageCount() => 0;
}
