namespace Client.Presentation;

/// <summary>Lets the sprite or the text on its node breathe.</summary>
public sealed class NAlphaChange : Component
{
    private const int OfText = 1;

    private Widget? _widget;

    /// <summary>How fast; one breath takes 2π / <see cref="time"/> seconds.</summary>
    [Authored] public float time { get; set; } = 4;

    /// <summary>How far the alpha swings to either side of <see cref="rightvalue"/>.</summary>
    [Authored] public float leftvalue { get; set; } = 0.4f;
    [Authored] public float rightvalue { get; set; } = 0.6f;

    /// <summary>0 for a sprite, 1 for a text.</summary>
    [Authored] public int type { get; set; }

    protected override void Start() => _widget = type == OfText ? Get<Label>() : Get<Sprite>();

    protected override void Update() => _widget?.Alpha = (float)(leftvalue * Math.Sin(Time.Now * time) + rightvalue);
}
