namespace Engine;

/// <summary>Looks for names in a template that lead nowhere but break nothing.</summary>
internal static class TemplateCheck
{
    public static void Look(string address, Node top, Faults faults)
    {
        foreach (var widget in top.GetAllBelow<Widget>(alsoInactive: true))
        {
            var text = widget switch
            {
                Sprite { SpriteName.Length: > 0, Art: null } sprite => $"there is no sprite '{sprite.SpriteName}'",
                Label { TextKey.Length: > 0 } label when label.Text.Length == 0 => $"there is no text '{label.TextKey}'",
                _ => null,
            };
            if (text != null)
                faults.All.Add(new($"{address}.ui {widget.Node.FullPath}", text, LogLevel.Warning));
        }
    }
}
