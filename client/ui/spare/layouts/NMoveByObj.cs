namespace Client.Ui;

/// <summary>Keeps its node on the left of a widget whose width changes, or its sprite as wide as the widget.</summary>
public sealed class NMoveByObj : Component
{
    private const float Pause = 0.1f;
    private const int Margin = 70;

    private float timer;
    private Sprite? bg;

    [Authored] public Widget widget { get; set; } = null!;

    /// <summary>The gap to the widget.</summary>
    [Authored] public int moveValue { get; set; } = 10;

    /// <summary>0 moves the node, anything else widens its sprite.</summary>
    [Authored] public int type { get; set; }

    protected override void Start() => bg = Get<Sprite>();

    protected override void Update()
    {
        if (type != 0)
        {
            bg?.Width = widget.Width + Margin;
            return;
        }

        timer -= Time.Delta;
        if (timer > 0)
            return;

        timer = Pause;
        Node.LocalPosition = Node.LocalPosition with { X = widget.Node.LocalPosition.X - widget.Width - moveValue };
    }
}
