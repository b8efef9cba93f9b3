namespace Client.Ui;

/// <summary>Stays through all scenes for those who look for it by name.</summary>
public sealed class NEventKeyDown : Component
{
    public static void Initialize()
    {
        var node = new Node("EventKeyDown");
        node.Add<NEventKeyDown>();
        node.Keep();
    }
}
