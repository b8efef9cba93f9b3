/*
 * Draws one treasure or part from its item row and from the level reached in TreasureInfoPackage.
 * Whether it can rise is decided by the caller and handed in; panels then use ItemId to tell which
 * item was tapped.
 */
namespace Client.Features;

/// <summary>A treasure or one of its parts: its face, its level, and whether it can rise.</summary>
public sealed class TreasurePart : NUIWidget
{
    private static readonly Color Asleep = new(190, 200, 204);

    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node badge { get; set; } = null!;
    [Authored] public Label level { get; set; } = null!;

    /// <summary>Seen on what can't be woken yet.</summary>
    [Authored] public Node locked { get; set; } = null!;
    [Authored] public Node dot { get; set; } = null!;

    public int ItemId { get; private set; }

    public void Show(int itemId, bool canRise)
    {
        // An unknown item returns before ItemId is set, so the widget keeps its former id and
        // look.
        if (NGlobal.SysItemInfoList[itemId] is not { } item)
            return;

        ItemId = itemId;
        int reached = NGlobal.MGame.TreasureInfoPackage.GetTreasureUnitLevelByItemId(itemId);
        bool awake = reached > 0;
        NManagerGame.LoadStuffIcon(item.ResourceName, picture => icon.Texture = picture);
        icon.Color = awake ? Color.White : Asleep;
        quality.SpriteName = NManagerGame.QualityNameByInt(item.Quality);
        badge.SetActive(awake);
        level.Text = awake ? reached.AsText() : "";
        // At level 0 an item shows either the lock or, when it can rise, the dot; from level 1 on
        // there is no lock.
        locked.SetActive(!awake && !canRise);
        dot.SetActive(canRise);
    }
}
