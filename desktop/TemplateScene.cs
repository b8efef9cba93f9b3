namespace Desktop;

/// <summary>Shows one template by itself, for whoever writes it.</summary>
internal static class TemplateScene
{
    public static void Open(string address)
    {
        var stage = Templates.Create("Frame/Interface")!;
        Templates.Create(address, stage.Descendant("middle"));
        Sprites.ShowMissing = true;
    }
}
