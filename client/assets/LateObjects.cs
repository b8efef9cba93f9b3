namespace Client.Assets;

/// <summary>Instances come when their template is loaded. By then whoever wanted one may be gone, and it must not stand about in the next scene.</summary>
public static class LateObjects
{
    public static Node? KeptIf(this Node? made, bool wanted)
    {
        if (wanted)
            return made;

        made?.Destroy();
        return null;
    }

    public static T? KeptIf<T>(this T? made, bool wanted) where T : Component => made?.Node.KeptIf(wanted) is null ? null : made;
}
