/*
 * Moves its node at Start to the x and y listed for the current language, with z at 0; unlisted
 * languages keep the old place.
 */
namespace Client.Ui;

public sealed class NI18PositionByLanguage : NI18ByLanguage
{
    [Authored] public List<float> PositionX { get; set; } = [];
    [Authored] public List<float> PositionY { get; set; } = [];

    protected override void Start()
    {
        if (Place(PositionX.Count, PositionY.Count) is >= 0 and var at)
            Node.LocalPosition = new(PositionX[at], PositionY[at], 0);
    }
}
