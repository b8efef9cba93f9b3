/*
 * Puts the mask texture and a fixed size on its node's picture at waking.
 */
namespace Client.Ui;

/// <summary>Darkens what lies below a panel.</summary>
public sealed class NPanelMask : Component
{
    protected override void Awake()
    {
        // Lacking either, it leaves texture and size untouched.
        if (Get<Picture>() is not { } mask || Texture.Load(NConstValue.maskPath) is not { } texture)
            return;

        mask.Texture = texture;
        (mask.Width, mask.Height) = (1024, 1536);
    }
}
