/*
 * Takes width and height at the current language's index; an unlisted language or lists of unequal
 * length leave the sprite as it is.
 */
namespace Client.Ui;

/// <summary>Gives a sprite another size.</summary>
public sealed class NI18Dimensions : NI18ByLanguage
{
    [Authored] public List<int> DimensionsX { get; set; } = [];
    [Authored] public List<int> DimensionsY { get; set; } = [];

    protected override void Awake()
    {
        if (Place(DimensionsX.Count, DimensionsY.Count) is >= 0 and var at && Get<Sprite>() is { } sprite)
            (sprite.Width, sprite.Height) = (DimensionsX[at], DimensionsY[at]);
    }
}
