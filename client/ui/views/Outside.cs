using System.Numerics;

namespace Client.Ui;

/// <summary>All around something small that is open, such as a menu or a tip. A touch there closes it, and so does the back key with the panel.</summary>
public sealed class Outside : Component
{
    /// <summary>Closes what is open in that way on top of everything else. False if nothing is.</summary>
    public static bool Close()
    {
        // The edge of the screen, where nothing else can be touched while it is there.
        if (Pointer.At(new Vector2(1, Screen.Height / 2))?.Get<Outside>() is not { } outside)
            return false;

        outside.Node.Send("OnPress", true);
        outside.Node.Send("OnPress", false);
        outside.Node.Send("OnClick");
        return true;
    }
}
