namespace Client.Ui;

/// <summary>Stops animations and hides their sprites when its own node disappears.</summary>
public sealed class NEventStopAnimation : Component
{
    [Authored(Optional = true)] public Node[] m_animation { get; set; } = [];

    protected override void OnDisable()
    {
        foreach (var node in m_animation)
        {
            if (node.Get<ClipPlayer>() is not { } player)
                continue;

            player.Stop();
            node.Get<Sprite>()?.Alpha = 0;
        }
    }
}
