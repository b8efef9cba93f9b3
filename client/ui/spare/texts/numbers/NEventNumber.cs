/*
 * Splits the pushed number for ordinary, elite and nightmare levels: the tens say how many sprites
 * show, and a last digit of 1 leaves the name alone. The other listed types show just the centred
 * name, and an unlisted type changes nothing.
 */
namespace Client.Ui;

/// <summary>Shows the place of a stage within its level beside the level's name.</summary>
public sealed class NEventNumber : NTreeLeaf
{
    private const int NameHeight = 359;
    private const int NameLeft = -206;

    [Authored] public List<Sprite> eventSprite { get; set; } = [];
    [Authored] public Label levelName { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        int place = data.AsInt() ?? 0;
        switch (NGlobal.MGame.SelectLevelType)
        {
            case LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare:
                // 35 shows three sprites with the name at the left; 31 also counts three, but
                // shows the name alone.
                Show(place / 10, alone: place % 10 == 1);
                break;
            case LevelType.ELTypeDefault or LevelType.ELTypePVP or LevelType.ELTypeSociaty or LevelType.ELTypeBecome or LevelType.ELTypePractice:
                Show(0, alone: true);
                break;
        }
    }

    private void Show(int count, bool alone)
    {
        for (int i = 0; i < eventSprite.Count; i++)
        {
            eventSprite[i].Node.SetActive(i < count);
            // Hiding the parent hides a sprite that the line above has just switched on.
            eventSprite[i].Node.Parent?.SetActive(!alone);
        }

        levelName.Pivot = alone ? Pivot.Center : Pivot.Left;
        levelName.Node.LocalPosition = new(alone ? 0 : NameLeft, NameHeight, 0);
    }
}
