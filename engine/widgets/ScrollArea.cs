using System.Numerics;

namespace Engine;

/// <summary>Lets a scroll view be dragged by its empty parts. It stands above the view's node, which moves with the content.</summary>
[Requires(typeof(Hitbox))]
public sealed class ScrollArea : ScrollForwarder
{
    /// <summary>Over the ground of the panel around it, and under its buttons. What lies in the view is in a panel of its own.</summary>
    private const int OverGround = 1;

    protected internal override void OnEnable() => Fit();

    protected internal override void LateUpdate() => Fit();

    private void Fit()
    {
        if (Get<Hitbox>() is not { } hitbox || ScrollView is not { } view || view.Get<Panel>() is not { } panel)
            return;

        var area = panel.ClipArea;
        hitbox.Center = area.Center + new Vector2((float)view.Node.LocalPosition.X, (float)view.Node.LocalPosition.Y);
        hitbox.Size = area.Size;
        hitbox.Depth = OverGround;
        hitbox.Enabled = view.Running;
    }
}
