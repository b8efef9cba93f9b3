namespace Client.Scene;

/// <summary>Lets a place of the lobby shine for as long as the pointer is on it.</summary>
public sealed class UILobbyButtonAlphaTween : Component
{
    [Authored] public Sprite m_sprite { get; set; } = null!;
    [Authored] public float startAlpha { get; set; } = 0.2f;
    [Authored] public float endAlpha { get; set; } = 0.5f;

    /// <summary>Seconds from one to the other.</summary>
    [Authored] public float duration { get; set; } = 0.7f;

    protected override void Start() => m_sprite.Alpha = 0;

    internal void OnHover(bool over) => Shine(over);

    internal void OnPress(bool pressed) => Shine(pressed);

    private void Shine(bool on)
    {
        if (on)
            m_sprite.Alpha = startAlpha;
        AlphaTween.Begin(m_sprite.Node, duration, on ? endAlpha : 0).Wrap = on ? Wrap.PingPong : Wrap.Once;
    }
}
