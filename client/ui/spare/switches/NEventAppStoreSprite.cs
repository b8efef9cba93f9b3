namespace Client.Ui;

/// <summary>Takes away a sprite that leads to payments from another node while a store looks at the game.</summary>
public sealed class NEventAppStoreSprite : NEventAppStore
{
    [Authored] public Sprite m_sprite { get; set; } = null!;

    protected override void Start()
    {
        if (IsReview())
            m_sprite.Enabled = false;
    }
}
