namespace Client.BattleView;

/// <summary>A phrase that can be called to the others.</summary>
public sealed class NBarrageSelectItem : Component
{
    [Authored] public Label label { get; set; } = null!;

    /// <summary>It was tapped; tells the key of its text.</summary>
    public event Action<string>? Chosen;

    public void OnClick() => Chosen?.Invoke(label.TextKey);
}
