namespace Client.Ui;

/// <summary>The same for a sprite elsewhere.</summary>
public sealed class NEventAppStoreSprite : NEventAppStore
{
    [Authored] public Sprite m_sprite { get; set; } = null!;

    protected override void Start()
    {
        if (IsReview())
            m_sprite.Enabled = false;
    }
}
