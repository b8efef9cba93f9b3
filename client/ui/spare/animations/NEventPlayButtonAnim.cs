namespace Client.Ui;

/// <summary>Plays when its node is clicked.</summary>
public sealed class NEventPlayButtonAnim : Component
{
    public enum Trigger
    {
        OnClick,
        OnMouseOver,
        OnMouseOut,
        OnPress,
        OnRelease,
        Custom,
    }

    /// <summary>The first one on the node or below it unless it is set.</summary>
    [Authored(Optional = true)] public ClipPlayer? mAnim { get; set; }

    /// <summary>Only clicks play anything.</summary>
    [Authored] public Trigger trigger { get; set; }

    protected override void Start() => mAnim ??= Node.GetBelow<ClipPlayer>();

    internal void OnClick()
    {
        if (trigger == Trigger.OnClick)
            mAnim?.Play();
    }
}
