using System.Numerics;

namespace Client.Ui;

/// <summary>Tells the panel which link of the label on its node was clicked, and passes clicks on to the nodes within the text.</summary>
public sealed class NClickLabelUrlEvent : Component
{
    [Authored] public string eventKey { get; set; } = "_onLabelUrlClick";

    /// <summary>A click anywhere on the label counts for its first link.</summary>
    [Authored] public bool clickAll { get; set; } = true;

    [Authored(Optional = true)] public NTreeRoot? treeRoot { get; set; }

    private static Double3? Finger => Pointer.Touch is { } touch ? Pointer.Camera?.ScreenToWorld(new(touch.Position, 0)) : null;

    /// <summary>A link lies under the finger.</summary>
    public bool IsClickUrl() => LinkUnderFinger() != null;

    /// <summary>The target of a text's first link.</summary>
    public string? GetTextUrl(string text) => QuillRichText.FirstLink(text);

    internal void OnClick()
    {
        if ((clickAll ? GetTextUrl(Get<Label>()?.Text ?? "") : LinkUnderFinger()) is { } target)
            treeRoot?.Push(eventKey, target);
        if (Get<Hitbox>() is null || Finger is not { } place)
            return;

        foreach (var child in Node.Children.ToArray())
        {
            if (child.Get<Hitbox>()?.Contains(place) == true)
                child.Send("OnClick");
        }
    }

    private string? LinkUnderFinger()
    {
        if (Finger is not { } finger)
            return null;

        var place = Node.ToLocal(finger);
        return Get<Label>()?.LinkAt(new Vector2((float)place.X, (float)place.Y));
    }
}
