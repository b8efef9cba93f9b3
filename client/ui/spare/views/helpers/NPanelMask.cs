/*
 * On waking, loads the texture at NConstValue.maskPath and gives it, at 1024x1536, to the node's
 * Picture, if any.
 */
namespace Client.Ui;

/// <summary>Darkens what lies below a panel.</summary>
public sealed class NPanelMask : Component
{
    protected override void Awake() => NManagerAssets.LoadAsset<Texture>(NConstValue.maskPath, texture =>
    {
        if (Get<Picture>() is { } mask)
            (mask.Texture, mask.Width, mask.Height) = (texture, 1024, 1536);
    });
}
