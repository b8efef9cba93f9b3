namespace Client.Features;

/// <summary>A thing that a hero has worn, on its way into the hero.</summary>
public sealed class NCardQualityParticle : Component
{
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node targetObj { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float movetime { get; set; } = 1;

    /// <summary>It flies to the target, and is gone there.</summary>
    public bool IsMove
    {
        get;
        set
        {
            field = value;
            Move.Stop(Node);
            if (value)
                Move.To(Node, targetObj.LocalPosition, movetime, Ease.Linear, local: true, done: End);
        }
    }

    public void Init(string iconname, string qualityname)
    {
        Node.SetActive(true);
        NManagerGame.LoadStuffIcon(iconname, picture => icon.Texture = picture);
        quality.SpriteName = qualityname;
    }

    private void End()
    {
        IsMove = false;
        Node.SetActive(false);
    }
}
